/*
 * Gives the lines and the purr that the level and its poke buttons call by key.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  ask: say('猫抓碎的！', 'grandma'),
  'poke-grandma': say('它装没事猫呢！', 'grandma'),
  'poke-cat': say('照片里没有我！喵！', 'cat'),
  found: say('缺了谁都不行！', 'grandma'),
  purr: noise('purr'),
};
