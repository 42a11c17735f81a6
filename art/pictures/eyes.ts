// Where the eyes of animals are, for who draws them and for who keeps clear of them.

/** Where the eyes of an icon are, the colour around them, and half their height. */
export const fromTheSide: Record<string, string> = {
  dog: '35.5 40.5 #ffd2b1 5 | 65 39 #d27856 5',
  cat: '42 39.5 #ffb800 5',
  pig: '23 60 #ffd2b1 5 | 52.7 66 #ffd2b1 5',
  bird: '32 43.6 #36b4e1 5',
  rabbit: '56.8 58.8 #dfdfdf 5',
  mouse: '43 57.5 #dfdfdf 5',
  ox: '26 36 #865b52 5',
  rooster: '37 34.5 #ff6157 5',
  'guide-dog': '21.9 20.8 #ffb903 2.9',
  'service-dog': '20.9 28.3 #855a51 2.6',
  'black-cat': '41.8 38.5 #5d6265 4.6',
  tiger: '19.8 54.5 #ff9613 3.4',
  'horse-face': '53.5 54 #feaf5f 5.1',
  horse: '20.5 36.3 #feaf5f 2.6',
  zebra: '29 27.8 #dfdfe0 2.9',
  deer: '44.1 40.5 #d17856 2.6',
  cow: '27.6 39.3 #dfdfdf 3.8',
  goat: '51.6 47.5 #fff3dd 3.9',
  elephant: '40.3 50 #bebebe 3.4',
  chipmunk: '26.4 54.9 #ffeac6 4',
  chicken: '50.5 52.9 #ff615e 6.3',
  'baby-chick': '35.3 38.4 #ffb903 5.3',
  duck: '46.8 19.8 #01ab46 3.6',
  parrot: '39.8 24.4 #fbd3b3 4.5',
  goose: '39.8 12.5 #f1f6f7 2.6',
  fish: '31.6 69 #51b5df 3.8',
  'tropical-fish': '28.8 64.1 #ffd61c 6.1',
  'water-buffalo': '25.3 50.1 #adadb7 3.8 | 45.8 53.1 #adadb7 4',
  ewe: '26.3 43.8 #b1b1b1 3.9 | 49.5 47.3 #b1b1b1 4.1',
  hippopotamus: '19.1 61.3 #b89379 3.4 | 40.6 66.8 #b89379 3.6',
  beaver: '13.6 16.3 #b38a6d 2.6 | 36.3 17.6 #b38a6d 3',
  turtle: '18.1 66 #bdcf47 5.1 | 36.5 66.5 #bdcf47 5.1',
  snake: '40.6 12.6 #bed04a 4 | 52.4 23.4 #bed04a 4.5',
  monkey: '53 44 #ffcf8c 5.6 | 34 47.8 #ffcf8c 5.9',
  poodle: '37.9 32.5 #989899 3',
};

export const fromTheFront: Record<string, string> = {
  'dog-face': '42.1 70.9 #ffeac8 7.3 | 85.5 70.8 #d27856 7.1',
  'cat-face': '88.6 66.1 #ffc022 8.5 | 38.9 67.3 #ffc022 8.4',
  'tiger-face': '88.5 41.8 #ff8e01 6.6 | 41.3 42.1 #ff8e01 6.4',
  'cow-face': '49.5 57.1 #bc8954 6.8 | 83.5 57.6 #dfdfdf 6.8',
  'pig-face': '36.5 69.3 #ffd3b0 7.4 | 89.6 69.4 #ffd3b0 7.5',
  'mouse-face': '42.3 77.5 #b0b0b0 6.9 | 85.6 77.6 #b0b0b0 7',
  'rabbit-face': '48.3 75.9 #b5c2c8 6.3 | 79.9 76.5 #b5c2c8 6.4',
  bear: '86.1 59.4 #855b52 7.8 | 41.8 59.6 #855b52 7.8',
  'polar-bear': '37 46.5 #ffffff 5.1 | 91.5 46.5 #ffffff 5.1',
  koala: '38.1 60.4 #b0b0b0 8.3 | 89.9 60.6 #b0b0b0 8.3',
  'hatching-chick': '53.1 31.4 #ffb903 5.3 | 87.1 38.1 #ffb903 5.3',
  frog: '33.9 41.9 #b7d019 9.5 | 95 42.1 #b7d019 9.5',
  'monkey-face': '78 60 #ffcd88 7.1 | 48.9 60.6 #ffcd88 7.3',
  owl: '49.4 41 #fffeff 6.3 | 79 41.9 #fffeff 6.1',
};

/** Heads in other pictures: the middle, and how far they reach around it. */
const otherHeads: Record<string, [x: number, y: number, reach: number]> = {
  'person-in-bed': [41, 78, 12],
  'grey-wolf': [77, 44, 36],
};

/**
 * The head in a picture as it is drawn, with animals that look to the right: its middle, measured
 * from the lower left corner, and how far it reaches around that. All in parts of the width.
 */
export function headOf(picture: string): { x: number; y: number; reach: number } | null {
  const other = otherHeads[picture];
  if (other) return { x: other[0] / 128, y: 1 - other[1] / 128, reach: other[2] / 128 };
  const fromSide = fromTheSide[picture];
  const eyes = (fromSide ?? fromTheFront[picture])
    ?.split(' | ')
    .map((eye) => eye.split(' ').map(Number));
  if (!eyes) return null;
  const [x, y] = [0, 1].map((i) => eyes.reduce((sum, eye) => sum + eye[i], 0) / eyes.length / 128);
  return fromSide ? { x: 1 - x, y: 1 - y, reach: 0.22 } : { x, y: 1 - y, reach: 0.4 };
}
