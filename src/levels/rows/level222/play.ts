/*
 * Scripts three plays of this level: one that wins, one that hands in too early and loses, and one
 * whose taps let it go on.
 */
import { goesOn, loses, swipe, tap, wait, wins } from '../../../play/script';
import { view } from '../board';

const down = swipe({ x: 0, y: view.y }, 0, 240, 0.4);
/**
 * Taps go by node name, counted from 1: turn(1, 2) taps '1', then '2'.
 */
const turn = (...boards: number[]) => boards.map((i) => tap(`${i}`));

export const plays = [
  wins(
    'all boards are turned, also those further down',
    turn(1, 2, 3, 4, 5, 6),
    down,
    down,
    down,
    wait(0.4),
    turn(7, 8, 9, 10),
    // Handed in while the last one still turns.
    tap('11', 1, 0.05),
    tap('submitBtn'),
  ),
  loses(
    'who believes the parrot hands in too early',
    turn(1, 2, 3, 4, 5, 6),
    wait(2),
    tap('submitBtn'),
  ),
  goesOn('who taps everybody', tap('parrot'), tap('boy'), turn(1, 1), down, tap('parrot')),
];
