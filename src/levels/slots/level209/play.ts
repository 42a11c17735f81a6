/*
 * Playthroughs of the four plans, in order, with the last one first, and with a plan that is
 * refused.
 */
import { drag, goesOn, tap, wait, wins } from '../../../play/script';
import { ready } from '../solve';
import { tricks } from './tricks';

const write = (words: string[]) => [ready, ...words.map((word) => tap(word, 1, 0.25))];
const solve = tricks.map(({ answer }) => write(answer));

/**
 * The first three plans take 3 + 3 + 4 slots, so the fourth begins at `slot11`.
 */
export const plays = [
  wins('four tricks', ...solve),
  wins(
    'the last one first',
    ready,
    tap('slot11'),
    tap('走'),
    tap('slot12'),
    tap('为'),
    tap('slot13'),
    tap('上'),
    tap('slot14'),
    tap('计'),
    ...solve.slice(0, 3),
  ),
  goesOn(
    'one that hurts',
    ...write([...'苦肉计']),
    wait(2),
    ready,
    drag('美', 'slot1'),
    drag('人', 'slot5'),
    tap('copy of 美'),
    tap('mother'),
    tap('boy'),
  ),
];
