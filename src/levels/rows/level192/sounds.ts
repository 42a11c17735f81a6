/*
 * Gives the level its spoken lines.
 */
import { type Sound, say } from '../../../kit/sounds';
import { facts } from './facts';

export const sounds: Record<string, Sound> = {
  begin: say('老师，怎么全是叉？', 'girl'),
  pupil: say('我可是查过书的！', 'girl'),
  teacher: say('胡说八道！……真的？', 'woman'),
};
// `more0` belongs to board "1": keys count from 0.
for (const [i, [, , more]] of facts.entries()) sounds[`more${i}`] = say(more, 'girl');
