// The 54 cards, drawn by their number: four suits from ace to king, then the two jokers.
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import { at, box, line, shape, standing } from '../../../../art/pictures/things/shapes';

/**
 * Card faces and the back share this size. The grids in the scene rely on its ratio of 1.4: a card
 * 97 wide is about 136 high and fits the 141 from row to row.
 */
const [width, height] = [140, 196];

/** The strokes of the ranks, each 20 wide and 30 high. */
const ranks = [
  'M0 30L10 0L20 30M4 20H16',
  'M1 8Q2 0 10 0T19 8Q19 15 1 30H20',
  'M1 4Q4 0 10 0Q18 0 18 7T9 14Q19 14 19 22T9 30Q2 30 0 25',
  'M15 30V0L0 21H20',
  'M18 0H4L2 13Q6 10 11 10Q19 11 19 20T9 30Q3 30 0 26',
  'M16 1Q1 8 1 21Q1 30 10 30T19 21T10 13Q3 13 1 20',
  'M0 0H19L7 30',
  'M10 14Q2 13 2 7T10 0T18 7T10 14Q0 15 0 22T10 30T20 22T10 14z',
  'M4 29Q19 22 19 9Q19 0 10 0T1 9T10 17Q17 17 19 10',
  'M0 5L5 0V30M18 0Q11 0 11 15T18 30T25 15T18 0z',
  'M16 0V21Q16 30 8 30T0 22',
  'M10 0Q0 0 0 15T10 30T20 15T10 0zM12 21L21 31',
  'M2 0V30M19 0L2 18M8 12L20 30',
];
/**
 * Found by rank - 10, so in the order jack, queen, king.
 */
const court = ['rabbit-face', 'cat-face', 'lion'];

const black = '#2d2a3a';
const red = '#dc3545';
/** Each around its middle, 40 wide. */
const suits = [
  {
    colour: black,
    path: 'M0-21Q4-12 14-5Q22 2 17 9Q11 15 3 9Q4 17 9 20H-9Q-4 17-3 9Q-11 15-17 9Q-22 2-14-5Q-4-12 0-21z',
  },
  { colour: red, path: 'M0 20Q-20 5-20-7Q-18-18-8-18Q-2-17 0-10Q2-17 8-18Q18-18 20-7Q20 5 0 20z' },
  {
    colour: black,
    path: 'M0-20Q10-20 10-10Q10-6 7-3Q19-5 19 5Q18 14 9 13Q5 13 2 9Q4 17 8 20H-8Q-4 17-2 9Q-5 13-9 13Q-18 14-19 5Q-19-5-7-3Q-10-6-10-10Q-10-20 0-20z',
  },
  { colour: red, path: 'M0-22L17 0L0 22L-17 0z' },
];

/**
 * The pale sheet starts 2 inside the dark one and is 5 shorter, which leaves a rim of 2 at the top
 * and sides but 3 below, like a slight thickness.
 */
const sheet = (...shapes: string[]): Drawing =>
  drawing(
    width,
    height,
    box(0, 0, width, height, '#a58f86', 16) +
      box(2, 2, width - 4, height - 5, '#ffffff #fbf4e8', 14) +
      shapes.join(''),
  );

/**
 * Suit and rank both count from 0. Up to the ten, which is rank 9, a card gets one large suit
 * sign; from rank 10 on the sign shrinks and moves up to make room for a face.
 */
const plain = (suit: number, rank: number): Drawing => {
  const { colour, path } = suits[suit];
  // Suit paths are 40 wide around their middle, so the large sign at scale 2 is 80 wide and takes
  // x 48 to 128 of the 140.
  const sign = (x: number, y: number, scale: number) => at(x, y, shape(path, colour), scale);
  return sheet(
    at(20, 20, line(ranks[rank], colour, 5), 1.75),
    ...(rank < 10
      ? [sign(88, 138, 2)]
      : [sign(106, 44, 1.1), standing(court[rank - 10], 74, 188, 104)]),
  );
};

/**
 * The name is written downwards, the size above 王.
 */
const joker = (size: string, colour: string): Drawing =>
  sheet(
    written(size, 38, 42, 60, colour),
    written('王', 38, 104, 60, colour),
    standing('clown-face', 94, 188, 78),
  );

/**
 * Repeats the size and insets of sheet() in other colours, so that a back covers a face exactly
 * when a page is turned.
 */
const back = (): Drawing =>
  drawing(
    width,
    height,
    box(0, 0, width, height, '#7a1f2c', 16) +
      box(2, 2, width - 4, height - 5, '#fff6e6', 14) +
      box(12, 12, width - 24, height - 25, '#e0475a #a8283f', 9) +
      at(
        70,
        98,
        shape('M0-62L38 0L0 62L-38 0z', '#ffd45c') + shape('M0-46L28 0L0 46L-28 0z', '#a8283f'),
      ) +
      standing('rabbit-face', 70, 126, 50),
  );

/**
 * Names count from 1 but i from 0: card 25 has i = 24, which gives suit 1 and rank 11, the queen
 * of hearts. The level class finds its pictures by the same numbers.
 */
export const cards: Record<string, Drawing> = {
  'card-back': back(),
  ...Object.fromEntries(
    Array.from({ length: 52 }, (_, i) => [`card-${i + 1}`, plain(Math.floor(i / 13), i % 13)]),
  ),
  'card-53': joker('小', black),
  'card-54': joker('大', red),
};
