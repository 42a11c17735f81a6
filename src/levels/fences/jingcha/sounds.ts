/*
 * What the figures say, in the voices that the scene's cast gives them.
 */
import { say } from '../../../kit/sounds';

export const sounds = {
  onBridge: say('桥上不行！', 'hero'),
  opens: say('我要溜啦！', 'boy'),
  YANG: say('我要溜啦！', 'boy'),
  LANG: say('站住！', 'hero'),
};
