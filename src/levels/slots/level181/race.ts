/** Who came in, first to last. */
export const order = [
  'mouse-face',
  'cow-face',
  'tiger-face',
  'rabbit-face',
  'dragon-face',
  'snake',
];
/** The cat never ran. */
export const tiles = [
  'tiger-face',
  'snake',
  'cat-face',
  'cow-face',
  'dragon-face',
  'mouse-face',
  'rabbit-face',
];
