import { noise, say } from '../../../kit/sounds';

export const sounds = {
  peach: noise('pop'),
  ask: say('一天七个桃，怎么分？', 'grandpa'),
  'poke-monkeys': say('早上要多！', 'tiny'),
  wrong: say('不是七个，不干！', 'tiny'),
  few: say('早上这么少？不干！', 'tiny'),
  swap: say('那早晚换一换？', 'grandpa'),
  many: say('早上多！好耶！', 'tiny'),
  same: say('不也是七个吗？', 'grandpa'),
};
