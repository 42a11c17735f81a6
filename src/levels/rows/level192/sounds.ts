import { type Sound, say } from '../../../kit/sounds';
import { facts } from './facts';

export const sounds: Record<string, Sound> = {
  begin: say('老师，这些都没错！', 'girl'),
  pupil: say('按住叉，改成勾！', 'girl'),
  teacher: say('胡说八道！……真的？', 'woman'),
};
for (const [i, [, , more]] of facts.entries()) sounds[`more${i}`] = say(more, 'girl');
