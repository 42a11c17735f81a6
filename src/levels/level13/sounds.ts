/*
 * Gives each clip name of the level its sound, either a line spoken in the demon's voice or a
 * plain noise, all made once when the module loads.
 */
import { noise, say } from '../../kit/sounds';

export const sounds = {
  hid: say('四个字，藏好喽！', 'demon'),
  short: say('才照一下？不够！', 'demon'),
  wrong: say('阵里两字站错啦！', 'demon'),
  heavy: say('想拖我？没门！', 'demon'),
  daring: say('你贴不着我！', 'demon'),
  picked: noise('pop'),
  swap: noise('whoosh'),
  noFear: say('照我没用，嘻嘻！', 'demon'),
  yaobeijing: noise('owl'),
  zhenyanWin: noise('bell'),
  fzjh: noise('spell'),
  yaoJiao: say('去，吹灭蜡烛！', 'demon'),
  cj: noise('hiss'),
  gx: say('哈哈，白忙一场！', 'demon'),
  yaobeida: noise('hit'),
  yaoDie: say('我认输！', 'demon'),
  fzps: noise('shatter'),
  zhuhuo: noise('ignite'),
};
