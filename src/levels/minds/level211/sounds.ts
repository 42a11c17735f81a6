import { noise, say } from '../../../kit/sounds';
import { words } from './words';

export const sounds = {
  ...Object.fromEntries(Object.entries(words).map(([clip, line]) => [clip, say(line, 'tiny')])),
  opens: noise('drum-roll'),
  turns: noise('paper'),
  bagua: noise('magic'),
  zaZi: noise('stomp'),
  xipai: noise('rattle'),
  chuxian: noise('ta-da'),
};
