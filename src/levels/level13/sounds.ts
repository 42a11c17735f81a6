import { noise, say } from '../../kit/sounds';

export const sounds = {
  yaobeijing: noise('ghost'),
  zhenyanWin: noise('bell'),
  fzjh: noise('spell'),
  yaoJiao: say('出来玩呀！', 'demon'),
  cj: noise('hiss'),
  gx: say('哈哈，灯灭喽！', 'demon'),
  yaobeida: noise('hit'),
  yaoDie: say('我认输！', 'demon'),
  fzps: noise('shatter'),
  zhuhuo: noise('ignite'),
};
