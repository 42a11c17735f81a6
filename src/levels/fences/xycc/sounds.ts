/*
 * What is said on this board, and in which voice.
 */
import { say } from '../../../kit/sounds';

export const sounds = {
  onBridge: say('桥上不行！', 'tiny'),
  opens: say('两棵都是我的！', 'tiny'),
  YANG: say('两棵都是我的！', 'tiny'),
  LANG: say('羊在对岸！', 'demon'),
};
