import { goesOn, loses, tap, wait, wins } from '../../../play/script';
import { ready } from '../solve';

export const plays = [
  wins('twenty-four', ready, tap('×'), tap('−'), tap('÷'), tap('submit')),
  wins(
    'the first wrong sum is stopped, and signs make way for others',
    ready,
    tap('×'),
    tap('−'),
    tap('+'),
    tap('submit'),
    ready,
    tap('÷'),
    tap('submit'),
  ),
  loses(
    'twenty-six, twice',
    ready,
    tap('×'),
    tap('+'),
    tap('÷'),
    tap('submit'),
    ready,
    tap('submit'),
  ),
  goesOn('an empty slot costs nothing', tap('bomb'), tap('dog'), tap('×'), tap('submit'), wait(2)),
];
