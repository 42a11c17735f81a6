/*
 * Names the level's clips: two lines in a boy's voice, two noises.
 */
import { inSoundFolder, noise, say } from '../../../kit/sounds';

export const sounds = inSoundFolder({
  opens: say('烦恼飞来啦！', 'boy'),
  safe: say('我就是我！', 'boy'),
  baozha: noise('explosion', { speed: 1.3 }),
  laughs: noise('evil-laugh'),
});
