/*
 * Draws the growing pile of exercise books, one drawing for each name in `pictures`. The index of
 * a name is its moment in the film.
 */
import { type Drawing, drawing, later } from '../../../../art/pictures/svg';
import { box, times } from '../../../../art/pictures/things/shapes';
import { pictures } from './ohohoh';

const colours = ['#e8604c', '#f2b134', '#4fa3d9', '#6dbb63'];
const [width, height, thick] = [190, 238, 26];
/** One exercise book after the other comes down on the pile, in so many pictures. */
const fall = 11;

const book = (i: number, y: number): string => {
  // Shifts the books so the pile looks untidy: x runs 12, 30, 24, 18 and starts again.
  const x = 12 + ((i * 7) % 4) * 6;
  return (
    box(x, y, 148, thick, '#7a3f22', 6) +
    box(x + 2, y + 2, 144, thick - 4, colours[i % 4], 5) +
    box(x + 16, y + 7, 130, thick - 14, '#fff8e6')
  );
};

function pile(shown: number): Drawing {
  const lie = 1 + Math.floor(shown / fall);
  const down = (i: number) => height - (i + 1) * thick;
  // Squared, so a book speeds up as it falls. At 14 two books lie and the third has come (3/11)²,
  // about 7%, of its way.
  const share = ((shown % fall) / fall) ** 2;
  const falls = shown % fall ? book(lie, down(lie) * share) : '';
  const all = times(lie, (i) => book(i, down(i))) + falls;
  return later({ ...drawing(width, height, all), pixels: 1 });
}

/**
 * The 89 pictures are eight falls of 11 and a last one at rest, with nine books.
 */
export const drawings: Record<string, Drawing> = Object.fromEntries(
  pictures.map((name, i) => [name, pile(i)]),
);
