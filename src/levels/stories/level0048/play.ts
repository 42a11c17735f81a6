/*
 * Plays the toy through to its end, with a tap on the goose that is ignored during the quack and
 * more taps once the reeds are gone.
 */
import { goesOn, sees, seesNo, tap, wait } from '../../../play/script';

export const plays = [
  goesOn(
    'one tap quacks, the second lets the eggs drop and opens the reeds, the beak breathes out its character',
    tap('mouth', 2, 0.9),
    sees('shuiEr/left'),
    tap('er'),
    // Too early for a second one.
    tap('er'),
    wait(0.9),
    sees('shuiEr/left'),
    tap('er'),
    wait(1.8),
    seesNo('shuiEr/left'),
    tap('er'),
    tap('mouth'),
  ),
];
