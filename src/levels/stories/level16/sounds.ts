/*
 * Gives the level its noises and the lines of ghost and hero, under the keys it plays them by.
 */
import { noise, say } from '../../../kit/sounds';

/**
 * The blow keys must stay numbered 1 to 3, since playerWin builds their names.
 */
export const sounds = {
  clickGu: say('嘻嘻，来抓我呀！', 'ghost'),
  clickWu: say('俺老孙来也！', 'hero'),
  blow1: say('一打！', 'hero'),
  blow2: say('二打！', 'hero'),
  blow3: say('三打！', 'hero'),
  ball: noise('coin'),
  light: noise('charge'),
  shoot: noise('whoosh'),
  hit: noise('hit'),
  kill: noise('scream'),
  dragUp: noise('stretch'),
  toWan: noise('boing'),
  zx: say('我的棍子弯了！', 'hero'),
  cj1: noise('crumble'),
  dragDown: noise('grow'),
  wolk: noise('stomp'),
  kick: noise('kick'),
  cj2: say('哎——呀——', 'hero'),
  gx: say('嘻嘻，慢走不送！', 'ghost'),
};
