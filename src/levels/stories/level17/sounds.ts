/*
 * Gives each sound name of the level a noise or a spoken line; every spoken line is given to
 * 'man'.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  ren: say('嘘！小声点！', 'man'),
  chibie: noise('merge'),
  dogShout: noise('bark'),
  longTu: noise('spit'),
  laugh: say('铃铛到手，哈哈！', 'man'),
  noEars: say('铃铛又没耳朵！', 'man'),
  brave: say('狗又不怕龙！', 'man'),
  longYin: noise('roar'),
  ling: noise('bell'),
  compose: noise('magic'),
  beBit: say('哎哟！我的裤子！', 'man'),
};
