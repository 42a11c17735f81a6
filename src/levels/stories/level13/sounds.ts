/*
 * Gives each sound name used by the level either a line spoken by the demon or a noise, so the
 * rules elsewhere need to know just the name.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  found: say('糟糕，亮了一个！', 'demon'),
  ready: say('糟了，阵摆对了！', 'demon'),
  heavy: say('想拖我？没门！', 'demon'),
  picked: noise('pop'),
  swap: noise('whoosh'),
  noFear: say('照我没用，嘻嘻！', 'demon'),
  yaobeijing: noise('owl'),
  zhenyanWin: noise('bell'),
  fzjh: noise('spell'),
  yaoJiao: say('出来玩呀！', 'demon'),
  cj: noise('hiss'),
  gx: say('哈哈，白忙一场！', 'demon'),
  yaobeida: noise('hit'),
  yaoDie: say('我认输！', 'demon'),
  fzps: noise('shatter'),
  zhuhuo: noise('ignite'),
};
