/*
 * Builds the plays that riddle levels share: two that win and one that stops with the row one
 * short. The second win fills a row whose first emoji is wrong, waits until tiles are taken again,
 * and frees the first slot with recall before it answers.
 */
import { goesOn, type Play, sees, tap, wait, wins } from '../../play/script';
import { ready } from './solve';

const pick = (faces: string[]) => faces.map((face) => tap(face, 1, 0.1));

/** The answer, and one emoji that is none. */
export const riddlePlays = (answer: string[], wrong: string): Play[] => [
  wins('each emoji in its hole', ready, pick(answer)),
  wins(
    'after a wrong row, and one that was taken back',
    tap('recall'),
    pick([wrong, ...answer.slice(1)]),
    wait(1.5),
    ready,
    tap(wrong),
    tap('recall'),
    pick(answer),
  ),
  goesOn('the row is not full', pick(answer.slice(1)), tap('recall', 3), sees(answer[0])),
];
