import { type Sound, say } from '../../../kit/sounds';
import { luggage } from './luggage';

export const sounds: Record<string, Sound> = {
  begin: say('用不上的，按住退掉！', 'tiny'),
  rabbit: say('我在这儿住几千年了！', 'tiny'),
  astronaut: say('都是妈妈让带的……', 'man'),
};
for (const [i, [, , why]] of luggage.entries()) sounds[`why${i}`] = say(why, 'tiny');
