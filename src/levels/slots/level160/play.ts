/*
 * Plays the bun sum to the end by taps and by drags, with wrong sums before the right one, and
 * once without handing anything in.
 */
import { drag, goesOn, type Step, tap, wins } from '../../../play/script';
import { ready } from '../solve';

/**
 * With no signs given, it goes straight to the submit button.
 */
const handIn = (...signs: string[]): Step[] => [
  ready,
  ...signs.map((sign) => tap(sign)),
  tap('submit'),
];

/**
 * With the numbers of the hint, ×, + and − make 6×3+2−1 = 19, too many buns.
 */
export const plays = [
  wins('ten buns', ...handIn('×', '÷', '+')),
  wins(
    'none, too many, half a bun, then ten',
    ...handIn(),
    ...handIn('×', '+', '−'),
    ready,
    drag('÷', 'slot1'),
    tap('submit'),
    ready,
    drag('×', 'slot1'),
    drag('÷', 'slot2'),
    drag('+', 'slot3'),
    tap('submit'),
  ),
  goesOn(
    'a sum that is never handed in',
    tap('aunt'),
    tap('boy'),
    tap('−'),
    tap('slot3'),
    tap('+'),
  ),
];
