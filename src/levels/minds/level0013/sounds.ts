/*
 * Turns the level's words into sounds through the shared tellerSounds, in grandpa's voice except
 * for three keys that share one chirp.
 */
import { noise } from '../../../kit/sounds';
import { tellerSounds } from '../sounds';
import { words } from './words';

const chirps = noise('chirp');

/** The bird speaks for itself. */
export const sounds = tellerSounds(words, 'grandpa', {
  show4: chirps,
  show5: chirps,
  sorry4: chirps,
});
