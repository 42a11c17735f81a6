import { say } from '../../../kit/sounds';

/** Five signs at most: a longer bubble would lie over the dots. */
export const sounds = {
  opens: say('连成句子！', 'grandma'),
  drag: say('别抬手指！', 'grandma'),
  hint2: say('先找小红！', 'grandma'),
  hint1: say('去打球呀！', 'grandma'),
  near: say('开头对了！', 'grandma'),
  longer: say('再长一点！', 'grandma'),
  other: say('换一句话！', 'grandma'),
  enough: say('不用全连！', 'grandma'),
  late: say('饭凉了……', 'grandma'),
  opened: say('我投进了！', 'grandma'),
};
