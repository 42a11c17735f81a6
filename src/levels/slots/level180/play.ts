/*
 * Playthroughs of the one-try sum, with a change of mind and an unfinished board.
 */
import { goesOn, loses, tap, wait, wins } from '../../../play/script';
import { ready } from '../solve';

/**
 * 5×5−5÷5 makes 24 and wins; with + in the middle it makes 26 and loses.
 */
export const plays = [
  wins('twenty-four', ready, tap('×'), tap('−'), tap('÷'), tap('submit')),
  wins(
    'changed before it is handed in',
    ready,
    tap('×'),
    tap('−'),
    tap('+'),
    tap('+'),
    tap('÷'),
    tap('submit'),
  ),
  loses('twenty-six', ready, tap('×'), tap('+'), tap('÷'), tap('submit')),
  goesOn('an empty slot costs nothing', tap('bomb'), tap('dog'), tap('×'), tap('submit'), wait(2)),
];
