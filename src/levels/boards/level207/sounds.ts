import { say } from '../../../kit/sounds';

/** Five signs at most: a longer bubble would lie over the dots. */
export const sounds = {
  opens: say('连成句子！', 'grandma'),
  late: say('饭凉了……', 'grandma'),
  opened: say('我投进了！', 'grandma'),
};
