/*
 * Gives each sound key of level 49 a noise or a spoken line. The voice named in `say` is one that
 * a node in the scene has in `speaks`.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

/**
 * The type accepts any string as a key, so a key renamed here brings no compile error.
 */
export const sounds: Record<string, Sound> = {
  count: noise('time-bomb'),
  quickCount: noise('time-bomb-short'),
  startCount: noise('switch-on'),
  cutLine: noise('cut'),
  boom: noise('explosion'),
  clickZha: noise('pan'),
  changeZha: say('骗你的！我是诈弹！', 'robot'),
  dianran: noise('ignite'),
  fire: noise('firework'),
  slide: noise('slide-up'),
  help: say('快拆炸弹！', 'man'),
  which: say('剪哪根呀？', 'man'),
  panting: noise('gasp'),
  hot: say('别碰！我火大着呢！', 'robot'),
  faster: say('更快了！', 'man'),
  free: say('出来玩喽！', 'tiny'),
  scared: say('吓死奶奶啦！', 'grandma'),
  party: say('跟过年一样！', 'grandma'),
};
