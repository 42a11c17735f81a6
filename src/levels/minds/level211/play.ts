/*
 * Plays the level by script to see that it can be won. The winning plays share one way through the
 * intro and then answer six pages, either by looking for a card among the pictures or by a fixed
 * pattern. The last play taps around instead and watches the curtain and the notice.
 */
import type { Step } from '../../../play/script';
import { goesOn, sees, seesNo, tap, wait, waitFor, wins } from '../../../play/script';
import { Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { times } from '../play';

/**
 * The waits outlast the changes they follow: going from one view to the next takes 0.5 + 0.5 + 0.5
 * seconds, and leaving the rules 0.5 + 1, both just under 1.6.
 */
const begins = [
  waitFor('selectPlace'),
  wait(1),
  tap('selectPlace/btn'),
  wait(1.6),
  tap('popup/btn'),
  wait(1.6),
];

const searches = (card: number): Step => ({
  words: `look for card ${card}`,
  async run(player) {
    // A new page takes no answer for 0.3 seconds, so the tap has to come later than that.
    await player.pass(0.5);
    const cells = (player.find('wordLayer') as Node).children;
    const isThere = cells.some((cell) => cell.get(Sprite)?.picture === `card-${card}`);
    await tap(isThere ? 'btnt' : 'btnf').run(player);
  },
});
/**
 * Each character is one page, '1' for yes and others for no.
 */
const answers = (yes: string) => [...yes].map((one) => tap(one === '1' ? 'btnt' : 'btnf', 1, 0.8));

/**
 * Card 25 is the queen of hearts and 54 the big joker. In the last play the second of the two
 * quick taps falls into the lock and does not count, so with '100' there are four answers, which
 * is just when the notice comes up.
 */
export const plays = [
  wins('the queen of hearts', begins, times(6, searches(25)), waitFor('resultPage/applause', 18)),
  wins('the big joker', begins, times(6, searches(54))),
  wins('always there', begins, answers('111111'), waitFor('endNode', 9)),
  wins('never there', begins, answers('000000')),
  wins('at random', begins, answers('111011')),
  goesOn(
    'looking around',
    tap('prePage'),
    sees('prePage'),
    waitFor('selectPlace'),
    wait(1),
    tap('selectPlace/sprites'),
    tap('teller'),
    wait(1),
    tap('selectPlace/btn', 1, 2),
    tap('popup/btn', 1, 2),
    tap('wordLayer'),
    tap('btnt', 2, 0.05),
    wait(0.5),
    answers('100'),
    sees('popupPlace', 0.4),
    seesNo('popupPlace', 4),
  ),
];
