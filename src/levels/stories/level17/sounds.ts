import { noise, say } from '../../../kit/sounds';

export const sounds = {
  ren: say('嘘！别让狗听见！', 'man'),
  paws: say('完了，别碰狗呀！', 'man'),
  chibie: noise('merge'),
  dogShout: noise('bark'),
  longTu: noise('spit'),
  laugh: say('铃铛到手，哈哈！', 'man'),
  pricks: say('嘘！先捂住狗耳朵！', 'man'),
  now: say('听不见了！拿铃！', 'man'),
  notMine: say('捂我没用，捂狗！', 'man'),
  hasEars: say('得让它听不见！', 'man'),
  noEars: say('铃铛又没耳朵！', 'man'),
  done: say('龙字送你了！', 'grandpa'),
  brave: say('狗又不怕龙！', 'man'),
  unfinished: say('没画完呢，点我几笔！', 'grandpa'),
  horn: say('角呢？再点一笔！', 'grandpa'),
  eye: say('就差点睛啦！', 'grandpa'),
  longYin: noise('roar'),
  ling: noise('bell'),
  compose: noise('magic'),
  beBit: say('哎哟！我的裤子！', 'man'),
};
