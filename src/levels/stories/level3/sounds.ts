/*
 * Adds the fire, the burnt hero and the rooster to the shared noises.
 */
import { noise, type Sound, say } from '../../../kit/sounds';
import { noises } from '../suns/sounds';

export const sounds: Record<string, Sound> = {
  ...noises,
  burning: noise('fire'),
  houyiHule: say('热……热熟了！', 'hero'),
  rooster: say('喔喔！天亮啦！', 'tiny'),
};
