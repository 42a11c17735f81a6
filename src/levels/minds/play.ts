// The steps of a player who has a surname, or a card, in mind.

import { goesOn, type Play, type Step, sees, tap, wait, waitFor, wins } from '../../play/script';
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

export const times = (count: number, step: Step): Step[] =>
  Array.from({ length: count }, () => step);

const answers = (button: string) => times(7, tap(button, 1, 0.6));

export const surnamePlays = (surname: string): Play[] => [
  wins(
    'a surname in mind',
    tap('prePage/btn'),
    wait(0.8),
    times(7, searches(surname)),
    waitFor('resultPage/verdict', 15),
  ),
  wins('never there', answers('btnf'), waitFor('resultPage2/wordNode8', 13)),
  wins('always there', answers('btnt')),
  goesOn(
    'looking around',
    sees('prePage'),
    tap('btnt', 1, 1),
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
