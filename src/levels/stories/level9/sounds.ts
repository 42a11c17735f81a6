import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  xc: noise('gasp'),
  tc: say('退朝！', 'hero'),
  cczc: say('臣有话要说！', 'grandpa'),
  dhl: noise('snore'),
  hq: noise('yawn'),
  bya: say('不要啊——', 'grandpa'),
  silie: noise('crack'),
  hei: say('嘿！当值呢！', 'man'),
  want: say('困不着，快裂开了！', 'grandpa'),
  candles: say('吹灯也没用，困不着！', 'grandpa'),
  half: say('哎哟，裂了一半！', 'grandpa'),
  apart: say('往两边拉才舒服！', 'grandpa'),
  across: say('目里有横，闭不上！', 'grandpa'),
  empty: say('哈——口里空空的！', 'grandpa'),
  out: noise('pop'),
  early: say('有事早奏，无事退朝！', 'hero'),
  hush: say('再嚷，拖出去！', 'hero'),
  sleepy: say('朕……也困了……', 'hero'),
};
