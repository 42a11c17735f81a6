/*
 * Sounds by key; `poke-police` serves both the opening and a tap on him.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  tick: noise('clock-tick'),
  cut: noise('cut'),
  party: noise('ta-da'),
  'poke-police': say('只有一次机会！', 'man'),
  'poke-dog': say('汪！好香呀！', 'dog'),
  'poke-bomb': say('别碰！线还没算好！', 'man'),
  surprise: say('汪！生日快乐！', 'dog'),
};
