import { goesOn, loses, on, sees, seesNo, tap, trace, wait, wins } from '../../../play/script';
import { rows } from './chain';

const characters = rows.join('');
/** Over the dots of some characters, each the first one that is still free. */
export const spell = (words: string, secondsEach = 0.12) => {
  const places: number[] = [];
  for (const one of words) {
    places.push([...characters].findIndex((other, i) => other === one && !places.includes(i)));
  }
  return trace(
    places.map((i) => `dot${i}/bg`),
    secondsEach,
  );
};

export const plays = [
  wins('the sentence', spell('小红穿短裙和我打球')),
  wins('another sentence of the same nine', spell('我和小红穿短裙打球')),
  wins('a longer one', spell('小红穿短裙和我奶奶打球')),
  wins('whose phone it is', spell('奶奶的')),
  wins('one dot too far', spell('小红穿短裙和我打球的')),
  wins(
    'at once after a wrong try, in a hurry',
    spell('红小打球'),
    sees('key1', 0),
    seesNo('key2', 0),
    spell('小红穿短裙和我打球', 0.04),
  ),
  loses(
    'three chains that say nothing',
    spell('红小打球'),
    sees('key1'),
    seesNo('key2'),
    spell('的奶'),
    wait(2),
    spell('和红的穿'),
  ),
  on('tt', loses('the food gets cold', tap('dot0/bg'), wait(61))),
  goesOn('too many dots', spell('小红穿短裙和我打球奶奶的'), wait(2), sees('key1')),
  goesOn(
    'shorter sentences are no try',
    ...['小红和我打球', '我打球', '小红穿裙和我打球', '奶奶打我'].map((one) => spell(one)),
    wait(1),
    sees('key2'),
  ),
  goesOn('half of the sentence is no try', spell('小红穿短裙'), wait(1), sees('key2')),
  goesOn('a tap is no try', tap('dot3/bg', 4), wait(1), sees('key2'), tap('grandma')),
];
