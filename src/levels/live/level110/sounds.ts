/*
 * Grandpa's spoken lines and the noises of level 110, by clip name; a joke and an animal with the
 * same number belong together, as joke4 and animal4 do for the sheep.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  opens: say('三个凑一群！', 'grandpa'),
  second: say('三个一样的，回家！', 'grandpa'),
  full: say('挤不下啦！', 'grandpa'),
  home: say('全都回家喽！', 'grandpa'),
  joke0: say('三头牛，奔！', 'grandpa'),
  joke1: say('三条狗，飙！', 'grandpa'),
  joke2: say('三匹马，也飙！', 'grandpa'),
  joke3: say('又又又来了！', 'grandpa'),
  joke4: say('三只羊，真膻！', 'grandpa'),
  animal0: noise('moo'),
  animal1: noise('bark'),
  animal2: noise('neigh'),
  animal3: noise('boing'),
  animal4: noise('baa'),
  lands: noise('thud', { volume: 0.4 }),
};
