/*
 * Spoken lines and noises; the rooster's remarks on its parts are taken from `parts`.
 */
import { noise, say } from '../../../kit/sounds';
import { parts } from './parts';

/**
 * `part0` to `part6` follow the order of `parts`, which the level counts on when it builds the key
 * from a child's index.
 */
export const sounds = {
  ask: say('把名字贴到它身上！', 'man'),
  'poke-cook': say('认准了再下刀……笔！', 'man'),
  'poke-ji': say('别点菜，我是模特！', 'tiny'),
  'poke-boy': say('我要鸡腿！', 'boy'),
  'label-cook': say('我是大厨，不是大菜！', 'man'),
  'label-boy': say('我属鸡，不是鸡！', 'boy'),
  wrong1: say('哎，那儿痒！', 'tiny'),
  wrong2: say('贴错啦，大厨！', 'tiny'),
  shiver: noise('squeak'),
  ...Object.fromEntries(parts.map(({ says }, i) => [`part${i}`, say(says, 'tiny')])),
  'sound/jiWin': noise('rooster'),
};
