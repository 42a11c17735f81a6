// The steps of a player who has a surname, or a card, in mind.

import type { Step } from '../../play/script';
import { tap, wait } from '../../play/script';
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
