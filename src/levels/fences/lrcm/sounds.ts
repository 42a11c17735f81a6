/*
 * What the figures say, with the sheep's line used for the opening too.
 */
import { say } from '../../../kit/sounds';

export const sounds = {
  onBridge: say('桥上不行！', 'tiny'),
  opens: say('我要吃白菜！', 'tiny'),
  YANG: say('我要吃白菜！', 'tiny'),
  LANG: say('我要吃羊！', 'demon'),
  LIEREN: say('狼在哪儿？', 'man'),
};
