import { drag, goesOn, tap, wait, wins } from '../../../play/script';
import { ready, solver } from '../solve';
import { alike, questions, tiles } from './questions';

const solve = (means = (face: string) => face) => {
  const tapped = solver(tiles);
  return questions.flatMap(({ answer }) => tapped(answer.map(means)));
};
const other = (face: string) =>
  alike.find((pair) => pair.includes(face))?.find((one) => one !== face) ?? face;

export const plays = [
  wins('six messages', ...solve()),
  wins('all that means the same changes places', ...solve(other)),
  wins(
    'the piano before the cow',
    ready,
    tap('musical-keyboard'),
    tap('cow-face'),
    ...solve().slice(3),
  ),
  wins(
    'after wrong ones',
    ready,
    drag('swan', 'slot1'),
    drag('cow-face', 'slot2'),
    wait(1),
    ready,
    tap('frog'),
    tap('frog'),
    ...solve(),
  ),
  goesOn(
    'playing around',
    tap('grandma'),
    tap('grandpa'),
    drag('rose', 'grandma'),
    drag('swan', 'slot2'),
    drag('swan', 'slot1'),
    drag('swan', 'backdrop'),
    wait(1),
  ),
];
