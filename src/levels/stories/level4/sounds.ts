/*
 * Adds three sounds to the shared noises; an equal key here would win.
 */
import { noise, type Sound, say } from '../../../kit/sounds';
import { noises } from '../suns/sounds';

export const sounds: Record<string, Sound> = {
  ...noises,
  drop: noise('pop'),
  single: say('少一撇，少一箭！', 'pig'),
  crab: say('晒晒壳，真舒服！', 'pig'),
};
