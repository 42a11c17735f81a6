/*
 * What the sheep says, in her tiny voice.
 */
import { say } from '../../../kit/sounds';

export const sounds = {
  opens: say('再刷一条……', 'tiny'),
  YANG: say('再刷一条……', 'tiny'),
};
