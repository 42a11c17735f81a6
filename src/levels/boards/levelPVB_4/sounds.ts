import { say } from '../../../kit/sounds';

export const sounds = {
  opens: say('十个零件，五个字！', 'man'),
  stuck: say('剩下的拼不了，重来！', 'man'),
};
