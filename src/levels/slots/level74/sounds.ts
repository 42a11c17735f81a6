/*
 * Pairs each clip name of the level with a spoken line and 'cat' or 'tiny'.
 */
import { say } from '../../../kit/sounds';

export const sounds = {
  ask: say('呜呜，它走得好早！', 'cat'),
  wrong: say('哭错人啦！', 'tiny'),
  mourner: say('我是真伤心……真香！', 'cat'),
  late: say('我还活着呢！', 'tiny'),
  win: say('别哭，我先走一步！', 'tiny'),
};
