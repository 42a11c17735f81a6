/*
 * Gives the level its spoken lines.
 */
import { type Sound, say } from '../../../kit/sounds';
import { luggage } from './luggage';

export const sounds: Record<string, Sound> = {
  begin: say('这么多行李，挤死啦！', 'tiny'),
  rabbit: say('我在这儿住几千年了！', 'tiny'),
  astronaut: say('都是妈妈让带的……', 'man'),
};
// Keys count from 0, like the index passed to `marked`.
for (const [i, [, , why]] of luggage.entries()) sounds[`why${i}`] = say(why, 'tiny');
