/** Who came in, first to last. */
export const order = [
  'mouse-face',
  'cow-face',
  'tiger-face',
  'rabbit-face',
  'dragon-face',
  'snake',
];
/** One of them never ran. */
export const sleeper = 'cat-face';
export const tiles = [
  'tiger-face',
  'snake',
  sleeper,
  'cow-face',
  'dragon-face',
  'mouse-face',
  'rabbit-face',
];
