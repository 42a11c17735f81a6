/*
 * Maps the level's sound names to lines in the boy's voice and to noises for marking and writing.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  begs: say('老师，轻点批！', 'boy'),
  poked: say('我写得可认真了！', 'boy'),
  happy1: say('耶！', 'boy'),
  happy2: say('对吧！', 'boy'),
  sad1: say('啊？', 'boy'),
  sad2: say('又错？', 'boy'),
  checks: say('校长来检查了！', 'boy'),
  'sound/bingo': noise('stamp'),
  'sound/error': noise('wobble'),
  writes: noise('pencil'),
};
