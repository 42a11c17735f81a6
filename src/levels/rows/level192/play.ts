/*
 * Plays the level to its win, and checks that a tap marks nothing.
 */
import { goesOn, hold, sees, seesNo, swipe, tap, wins } from '../../../play/script';
import { view } from '../board';

/**
 * Nine boards make content 870 high in a view of 560: 310 to scroll, hence two swipes.
 */
const down = swipe({ x: 0, y: view.y }, 0, 240, 0.4);
const correct = (...boards: number[]) => boards.map((i) => hold(`${i}`, 0.6));

export const plays = [
  wins(
    'everything that was crossed out is true',
    correct(1, 2, 3, 4, 5, 6),
    down,
    down,
    correct(7, 8, 9),
  ),
  goesOn(
    'a tap corrects nothing, and twice is once',
    tap('1'),
    seesNo('1/quan'),
    correct(2, 2),
    sees('2/quan'),
    tap('teacher'),
    tap('pupil'),
  ),
];
