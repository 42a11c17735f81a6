/*
 * Maps the names under which sounds are played, such as zhuan in QMZ_Gongzhu, to noises and spoken
 * lines.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  zhuan: noise('thud'),
  eat: noise('munch'),
  lose: noise('howl'),
  win1: noise('baa'),
  LANG: say('今晚吃羊！', 'demon'),
  onBridge: say('桥上不行！', 'tiny'),
  opens: say('快拦住狼！', 'tiny'),
  YANG: say('快拦住狼！', 'tiny'),
};
