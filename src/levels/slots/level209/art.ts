import { type Drawing, drawing, later } from '../../../../art/pictures/svg';
import { box, times } from '../../../../art/pictures/things/shapes';
import { pictures } from './ohohoh';

const colours = ['#e8604c', '#f2b134', '#4fa3d9', '#6dbb63'];
const [width, height, thick] = [190, 236, 27];
/** One exercise book after the other comes down on the pile, in so many pictures. */
const fall = 11;

const book = (i: number, y: number): string => {
  const x = 14 + ((i * 7) % 4) * 5;
  return (
    box(x, y, 146, thick - 3, colours[i % 4], 5) +
    box(x + 8, y + 5, 138, thick - 13, '#fff8e6') +
    box(x + 8, y + 11, 138, 2, '#d9c7a0')
  );
};

function pile(shown: number): Drawing {
  const fallen = Math.floor(shown / fall);
  const down = (i: number) => height - (i + 1) * thick;
  const share = ((shown % fall) / fall) ** 2;
  const next = shown % fall ? book(fallen, 2 + (down(fallen) - 2) * share) : '';
  const all = times(fallen, (i) => book(i, down(i))) + next;
  return later({ ...drawing(width, height, all), pixels: 1 });
}

export const drawings: Record<string, Drawing> = Object.fromEntries(
  pictures.map((name, i) => [name, pile(i + 1)]),
);
