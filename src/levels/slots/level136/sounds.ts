/*
 * Names the noises and lines of the level. The keys "sound/1" to "sound/5" follow the order of the
 * riddles, as solved builds them from that number.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  light: noise('ignite'),
  ask: say('看图，念出声来！', 'grandpa'),
  'poke-master': say('猜对一盏，亮一盏！', 'grandpa'),
  'poke-girl': say('灯笼我全都要！', 'girl'),
  'sound/1': say('着火的车，火车！', 'girl'),
  'sound/2': say('神医李时珍！', 'grandpa'),
  'sound/3': say('石头一颗，鸟两只！', 'girl'),
  'sound/4': say('哎哟，一针见血！', 'grandpa'),
  'sound/5': say('火眼金睛，说你呢！', 'grandpa'),
  lost: say('再念念看！', 'grandpa'),
  late: say('灯会散场喽！', 'grandpa'),
};
