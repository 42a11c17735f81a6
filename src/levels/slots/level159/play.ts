/*
 * Scripted games try the photo puzzle: two end in a win, and one pokes about without solving
 * anything.
 */
import { drag, goesOn, tap, wins } from '../../../play/script';
import { ready } from '../solve';
import { pieces } from './pieces';

/**
 * The second game taps piece2 before piece1, so these two lie swapped until piece1 is dragged to
 * slot1.
 */
export const plays = [
  wins('piece by piece', ...pieces.map((name, i) => drag(name, `slot${i + 1}`))),
  wins(
    'two of them changed places',
    ready,
    ...['piece2', 'piece1', ...pieces.slice(2)].map((name) => tap(name)),
    drag('piece1', 'slot1'),
  ),
  goesOn('the cat knows nothing', tap('cat'), tap('grandma'), drag('piece3', 'cat')),
];
