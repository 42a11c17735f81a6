/*
 * Plays the level from start to end by script, each play with the outcome it must have. Words
 * become a path over the dots, and a wait follows a wrong chain where the next one has to count.
 */
import { goesOn, loses, on, sees, seesNo, tap, trace, wait, wins } from '../../../play/script';
import { rows } from './chain';

const characters = rows.join('');
/** Over the dots of some characters, each the first one that is still free. */
export const spell = (words: string, secondsEach = 0.12) => {
  const places: number[] = [];
  for (const one of words) {
    // For 奶奶的 this gives 9, 10, 11: the second 奶 skips the place already used.
    places.push([...characters].findIndex((other, i) => other === one && !places.includes(i)));
  }
  return trace(
    places.map((i) => `dot${i}/bg`),
    secondsEach,
  );
};
/** Until the red dots are dark again. */
const pause = wait(1.1);

/**
 * Dots 9 and 10 both carry 19, so either order of them spells 191921.
 */
export const plays = [
  wins('the sentence', spell('小红穿短裙和我打球')),
  wins('what she mutters', spell('奶奶的')),
  wins('the other 奶 first', trace(['dot10/bg', 'dot9/bg', 'dot11/bg'])),
  wins('after two wrong chains', spell('红小'), pause, spell('的奶'), pause, spell('奶奶的', 0.04)),
  loses(
    'three wrong chains: a dot, half of the sentence, another sentence',
    tap('dot3/bg'),
    sees('key1'),
    seesNo('key2'),
    pause,
    spell('小红穿短裙'),
    pause,
    spell('我和小红穿短裙打球'),
  ),
  on('tt', loses('the food gets cold', tap('dot0/bg'), wait(61))),
  goesOn('one dot too many', spell('小红穿短裙和我打球的'), seesNo('key2')),
  goesOn(
    'nothing is taken while the dots are red',
    spell('红小'),
    spell('奶奶的', 0.04),
    seesNo('key2'),
    sees('key1'),
    tap('grandma'),
  ),
];
