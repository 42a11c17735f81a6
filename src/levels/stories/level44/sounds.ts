/*
 * Gives each clip name that level44 plays its content, either a spoken line with a speaker or a
 * noise. The speakers match those passed to speaks in the scene, so a changed voice must be
 * changed there too.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  late: say('要迟到啦！', 'woman'),
  snore: noise('snore'),
  clickMian: say('天黑着呢，不起！', 'boy'),
  stillDark: say('天没亮，别吵！', 'boy'),
  awake: say('可算醒啦！', 'woman'),
  clickNight: say('嘘，都半夜啦！', 'hero'),
  dawn: say('喔喔喔！', 'hero'),
  jiJiao: noise('rooster'),
  zhuaShow: noise('pop'),
  clickZhong: noise('alarm'),
  zhongXiang: noise('alarm'),
  zhongSui: noise('shatter'),
  clickJiao: say('我嗓门大！', 'man'),
  jiao: say('起床！起床啦！', 'man'),
  clickYao: say('我摇，我摇！', 'girl'),
  yao: say('醒醒，醒醒！', 'girl'),
  kick: noise('kick'),
  fei: noise('slide-up'),
  win: noise('ta-da'),
};
