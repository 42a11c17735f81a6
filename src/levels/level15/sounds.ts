/*
 * Pairs the level's clip names with three robot lines and five plain noises.
 */
import { noise, say } from '../../kit/sounds';

export const sounds = {
  li1: say('别戳我！', 'robot'),
  li2: say('我要生气了！', 'robot'),
  li3: say('忍不住了！！', 'robot'),
  hiss: noise('steam'),
  boom: noise('explosion'),
  jg: noise('machine'),
  sj: noise('squish'),
  over: noise('ta-da'),
};
