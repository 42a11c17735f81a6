/*
 * Makes the sounds from the level's words in the cat's voice, with no exceptions.
 */
import { tellerSounds } from '../sounds';
import { words } from './words';

export const sounds = tellerSounds(words, 'cat');
