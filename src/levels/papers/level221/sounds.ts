/*
 * Maps the level's sound names to the man's lines and to noises for marking and writing.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  greets: say('过了，管饭！', 'man'),
  collects: say('我来批！', 'man'),
  hires: say('明天来上班！', 'man'),
  regrets: say('这……不太行。', 'man'),
  'sound/bingo': noise('stamp'),
  'sound/error': noise('wobble'),
  writes: noise('pencil'),
};
