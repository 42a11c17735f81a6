/*
 * Plays the bubble level once: strokes, handing in, a wipe, then new bubbles before the fish is
 * tapped.
 */
import { goesOn, swipe, tap } from '../../../play/script';

export const plays = [
  goesOn(
    'a character of bubbles, wiped away and written again',
    swipe(['tianZiGe', -160, 100], 320, 10, 0.8),
    swipe(['tianZiGe', 0, 200], -150, -380, 0.9),
    swipe(['tianZiGe', 10, 90], 170, -270, 0.7),
    tap('submit'),
    tap('octopus'),
    tap('restart'),
    swipe('tianZiGe', 340, 0, 0.2),
    tap('fish'),
  ),
];
