/*
 * Spoken lines for the opening, the taps and the win.
 */
import { say } from '../../../kit/sounds';

export const sounds = {
  ask: say('前六名，上来领奖！', 'grandpa'),
  hint: say('谁都说自己是第一！', 'grandpa'),
  snore: say('呼噜……别叫我……', 'cat'),
  late: say('喵？比赛几点开始？', 'cat'),
};
