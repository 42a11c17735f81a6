// The steps of a player who has a surname, or a card, in mind.

import { goesOn, type Play, type Step, sees, tap, wait, wins } from '../../play/script';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';

const readSeconds = 0.5;

/** Looks for a surname on the cloth, and says whether it is there. */
export const searches = (surname: string): Step => ({
  words: `look for ${surname}`,
  async run(player) {
    const cells = (player.find('wordLayer') as Node).children;
    const isThere = cells.some((cell) => cell.child('Label').get(Label)?.text === surname);
    await tap(isThere ? 'btnt' : 'btnf').run(player);
    await player.pass(readSeconds);
  },
});

export const begins = [tap('prePage/btn'), wait(0.8)];
export const times = (count: number, step: Step): Step[] =>
  Array.from({ length: count }, () => step);

const answers = (button: string) => times(7, tap(button, 1, 0.6));

/** Two surnames that a player has in mind: one is looked for in peace, the other in a hurry. */
export const surnamePlays = (surname: string, hurried: string): Play[] => [
  wins(
    'a surname in mind',
    begins,
    times(7, searches(surname)),
    wait(4),
    wait(4),
    sees('resultPage/Label', 5),
  ),
  wins('in a hurry', begins, times(7, searches(hurried)), tap('resultPage/place', 12, 0.4)),
  wins('never there', begins, answers('btnf'), wait(9), sees('resultPage2/wordNode6', 1)),
  wins('always there', begins, answers('btnt')),
  goesOn(
    'looking around',
    wait(6),
    tap('teller'),
    wait(0.6),
    tap('ball'),
    wait(0.6),
    tap('wordLayer'),
    wait(0.5),
    tap('btnt', 2, 0.05),
    wait(1),
  ),
];
