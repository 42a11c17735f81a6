/*
 * Gives the story its lines, spoken in the robot voice, and its noises, each under a short key.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  help: say('压力好大，救我！', 'robot'),
  li1: say('别戳我！', 'robot'),
  li2: say('我要生气了！', 'robot'),
  li3: say('忍不住了！！', 'robot'),
  empty: say('嘻，压了个空！', 'robot'),
  flat: say('扁了，好轻松！', 'robot'),
  hiss: noise('steam'),
  boom: noise('explosion'),
  jg: noise('machine'),
  sj: noise('squish'),
  over: noise('ta-da'),
};
