/*
 * Pairs cue names with what is heard: a named noise, in two cases at another speed, or a spoken
 * line with its speaker. The keys are plain strings, so a misspelt one still compiles.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  compose: noise('merge'),
  changeDui: noise('slide-up'),
  lakai: noise('pop'),
  beforeBoom: noise('charge'),
  boom: noise('camera', { speed: 0.7 }),
  shake: say('我的眼睛！花了！', 'demon'),
  jingKick: noise('kick'),
  feiDie: noise('boing'),
  gogogo: say('冲啊！', 'hero'),
  feiAlert: say('谁？看我水枪！', 'demon'),
  feiShoot: noise('splash', { speed: 1.4 }),
  jingDie: say('咕噜……成落汤鸡了。', 'hero'),
  dizzy: say('哎呀，我也花眼了！', 'hero'),
  want: say('墙上有贼，有水枪！', 'hero'),
  rookie: say('我是新来的！', 'tiny'),
  cool: say('墨镜！酷不酷？', 'hero'),
  guard: say('月饼都归我们啦！', 'demon'),
};
