/*
 * Holds the spoken lines by key, fixed ones and one per board.
 */
import { type Sound, say } from '../../../kit/sounds';
import { opposites } from './opposites';

export const sounds: Record<string, Sound> = {
  begin: say('它老跟我唱反调！', 'boy'),
  boy: say('我说东，它说西！', 'boy'),
  parrot: say('我从来不顶嘴！', 'tiny'),
  won: say('你输了！你输了！', 'tiny'),
  lost: say('你赢了！你赢了！', 'tiny'),
};
// Keys count from 0: the first pair adds back0.
for (const [i, [, [back]]] of opposites.entries()) sounds[`back${i}`] = say(`${back}！`, 'tiny');
