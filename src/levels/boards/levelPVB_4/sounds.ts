/*
 * Gives each spoken line a short name, all in one voice.
 */
import { say } from '../../../kit/sounds';

export const sounds = {
  opens: say('十个零件，五个字！', 'man'),
  none: say('这俩拼不成字！', 'man'),
};
