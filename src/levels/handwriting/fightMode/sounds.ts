import { noise, type Sound, say } from '../../../kit/sounds';
import { verdicts } from '../verdict';

export const sounds: Record<string, Sound> = {
  win1: noise('applause'),
  brush: noise('brush', { volume: 0.35 }),
  ask: say('添一笔，叫帮手！', 'girl'),
  ...verdicts('girl'),
  also: say('也对！再变一个！', 'girl'),
  again: say('它已经来啦！', 'girl'),
  wrong: say('没有这个字！', 'girl'),
  boast: say('来几个打几个！', 'demon'),
  more0: say('还有完没完？', 'demon'),
  more1: say('多一个也不怕！', 'demon'),
  more2: say('怎么又来一个？', 'demon'),
  last: say('太多啦，我认输！', 'demon'),
};
