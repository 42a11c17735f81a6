/*
 * Noises and spoken lines, under the keys the level and scene play.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  peach: noise('pop'),
  ask: say('一天七个桃，怎么分？', 'grandpa'),
  'poke-monkeys': say('我们只吃桃！', 'tiny'),
  wrong: say('这么分？不干！', 'tiny'),
  many: say('早上多！好耶！', 'tiny'),
};
