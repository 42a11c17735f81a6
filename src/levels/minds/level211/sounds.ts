/*
 * Turns each entry of the words into a spoken clip under its own key and adds the noises beside
 * them.
 */
import { noise, say } from '../../../kit/sounds';
import { words } from './words';

export const sounds = {
  ...Object.fromEntries(Object.entries(words).map(([clip, line]) => [clip, say(line, 'tiny')])),
  opens: noise('drum-roll'),
  turns: noise('paper'),
  'sound/bagua': noise('magic'),
  'sound/zaZi': noise('stomp'),
  'sound/xipai': noise('rattle'),
  'sound/chuxian': noise('ta-da'),
};
