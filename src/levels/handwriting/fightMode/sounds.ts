/*
 * Maps the names that the mode plays to noises and spoken lines; more0 to more2 take turns.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  win1: noise('applause'),
  brush: noise('brush', { volume: 0.35 }),
  ask: say('添一笔，叫帮手！', 'girl'),
  boast: say('来几个打几个！', 'demon'),
  more0: say('还有完没完？', 'demon'),
  more1: say('多一个也不怕！', 'demon'),
  more2: say('怎么又来一个？', 'demon'),
};
