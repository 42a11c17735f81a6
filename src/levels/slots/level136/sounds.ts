import { noise, say } from '../../../kit/sounds';

export const sounds = {
  light: noise('ignite'),
  ask: say('看图，念出声来！', 'grandpa'),
  'poke-master': say('谐音也算哦！', 'grandpa'),
  'poke-girl': say('灯笼我全都要！', 'girl'),
  'sound/1': say('着火的车，火车！', 'girl'),
  'sound/2': say('神医李时珍！', 'grandpa'),
  'sound/3': say('石头一颗，鸟两只！', 'girl'),
  'sound/4': say('哎哟，一针见血！', 'grandpa'),
  'sound/5': say('火眼金睛，说你呢！', 'grandpa'),
  lost: say('再念念看！', 'grandpa'),
  order: say('字都对，换换顺序！', 'grandpa'),
  hint1: say('火，加车！', 'girl'),
  hint2: say('梨，石，针！', 'girl'),
  hint3: say('几颗石头几只鸟？', 'girl'),
  hint4: say('一根针，看见血！', 'girl'),
  hint5: say('火，眼，金，睛！', 'girl'),
  late: say('灯会散场喽！', 'grandpa'),
};
