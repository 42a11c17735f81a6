/*
 * Builds scripted play-throughs of a word grid from its data alone. The paths of the phrases
 * become cells to trace, in an order in which each phrase touches when its turn comes. A grid with
 * `seconds` also gets a play that is lost: one phrase is swiped, then the clock runs out.
 */
import { afterFall, isChain } from '../../../art/grids/dead-ends';
import { loses, on, type Play, type Step, trace, wait, wins } from '../../play/script';
import { pathsOf, phrasesOf } from './read';
import type { GridData } from './types';
import { wordGridLevel } from './wordGridLevel';

/** Swipes one phrase as soon as the grid listens. */
export function swipe(data: GridData, index: number, secondsEach = 0.03): Step {
  const { text } = phrasesOf(data)[index];
  const cells = pathsOf(data)[index].map(({ column, row }) => `cell ${column},${row}`);
  return {
    words: `swipe ${text}`,
    async run(player) {
      await player.until(
        () => {
          // A cell that is still selected counts as busy too, or a new swipe would run into the
          // one before.
          const level = player.find('LevelNode')?.get(wordGridLevel);
          return !level?.isInPlaySound && !level?.cells.some(({ isSelect }) => isSelect);
        },
        () => 'the grid still rests',
      );
      await trace(cells, secondsEach).run(player);
    },
  };
}

/** Where characters fall, a phrase can be swiped once its cells touch. */
function orderOf(data: GridData): number[] {
  // `gone` keeps one bit for each phrase: after phrases 0 and 2 it is 1 + 4 = 5. Paths are looked
  // at anew each round, because every phrase that goes can move the rest.
  const paths = pathsOf(data);
  if (!data.falls) return [...paths.keys()];
  const order: number[] = [];
  let gone = 0;
  while (order.length < paths.length) {
    const places = afterFall(paths, gone);
    const next = places.findIndex((path) => path.length > 0 && isChain(path));
    order.push(next);
    gone += 2 ** next;
  }
  return order;
}

export function plays(data: GridData): Play[] {
  const all = wins('every phrase', ...orderOf(data).map((index) => swipe(data, index)));
  const { seconds } = data;
  if (!seconds) return [all];
  return [all, on('tt', loses('the time is up', swipe(data, 0), wait(seconds)))];
}
