/*
 * Names the level's sounds: noises for things, spoken lines for the man.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  arrive: noise('ding'),
  tz: noise('wobble'),
  sz: noise('rope'),
  off: noise('pop'),
  want: say('腿软，想下楼！', 'man'),
  full: say('哎哟，我的腰！', 'man'),
  win: say('还是电梯舒服！', 'man'),
};
