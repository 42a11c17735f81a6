import { drag, goesOn, tap, wait, wins } from '../../../play/script';
import { ready } from '../solve';

export const plays = [
  wins('ten buns', ready, tap('×'), tap('÷'), tap('+'), tap('submit')),
  wins(
    'too many, half a bun, then ten',
    ready,
    tap('submit'),
    tap('×'),
    tap('+'),
    tap('−'),
    tap('submit'),
    wait(1),
    ready,
    drag('÷', 'slot1'),
    tap('submit'),
    wait(1),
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
