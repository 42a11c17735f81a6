/*
 * Gives each sound name of the level either a noise or a line spoken in a certain voice.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

/**
 * The 'candles' key answers the remark on the candles in the scene.
 */
export const sounds: Record<string, Sound> = {
  xc: noise('gasp'),
  tc: say('退朝！', 'hero'),
  cczc: say('臣有话要说！', 'grandpa'),
  dhl: noise('snore'),
  hq: noise('yawn'),
  bya: say('不要啊——', 'grandpa'),
  silie: noise('crack'),
  hei: say('嘿！当值呢！', 'man'),
  want: say('困不着呀！', 'grandpa'),
  candles: say('吹灯也没用，困不着！', 'grandpa'),
  out: noise('pop'),
  sleepy: say('朕……也困了……', 'hero'),
};
