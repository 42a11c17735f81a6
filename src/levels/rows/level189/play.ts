/*
 * Plays the level through to its win, and checks that taps and scrolling mark nothing.
 */
import { goesOn, hold, sees, seesNo, swipe, tap, wins } from '../../../play/script';
import { view } from '../board';

const down = swipe({ x: 0, y: view.y }, 0, 240, 0.4);
/**
 * 0.8 s is longer than the 0.6 s the level asks for.
 */
const give = (...boards: number[]) => boards.map((i) => hold(`${i}`, 0.8));

export const plays = [
  wins('nothing of it is of any use', give(3, 1, 2, 4, 5, 6), down, down, give(7, 8, 9, 10)),
  goesOn(
    'a finger that taps or scrolls gives nothing back',
    tap('1'),
    seesNo('1/quan'),
    down,
    give(5, 5),
    sees('5/quan'),
    tap('rabbit'),
    tap('astronaut'),
  ),
];
