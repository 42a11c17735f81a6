/*
 * Plays the six messages through, once straight and once after mistakes, and then a game of mere
 * poking and dragging.
 */
import { drag, goesOn, tap, wait, wins } from '../../../play/script';
import { ready, solver } from '../solve';
import { questions, tiles } from './questions';

/**
 * One solver serves all six answers, because faces such as the rose occur twice among the tiles.
 */
const solve = () => {
  const tapped = solver(tiles);
  return questions.flatMap(({ answer }) => tapped(answer));
};

/**
 * The cut at 3 falls after the first message, so it depends on that answer having two faces.
 */
export const plays = [
  wins('six messages', ...solve()),
  wins(
    'after wrong ones',
    ready,
    drag('swan', 'slot1'),
    drag('cow-face', 'slot2'),
    wait(1),
    ready,
    tap('frog'),
    tap('frog'),
    ...solve().slice(0, 3),
    ready,
    ...['tiger-face', 'horse-face', 'tiger-face 2', 'horse-face 2'].map((face) => tap(face)),
    wait(1),
    ...solve().slice(3),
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
