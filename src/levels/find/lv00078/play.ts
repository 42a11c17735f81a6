/*
 * Plays the sale by script, once to the full sum, once short of it, and once with drags and swipes
 * that must sell nothing.
 */
import { drag, goesOn, loses, swipe, tap, wait, waitFor, wins } from '../../../play/script';

const write = [drag('siwa', 'dasao'), waitFor('yuanweisiwa/yuanweisiwa')];
const dig = [drag('hammer', 'floor'), waitFor('jinzhuan')];
const sell = (...names: string[]) => names.map((name) => tap(name, 1, 0.7));
/**
 * Together these bring 5000. With the gold at 4000 and the written fan at 1000 that is exactly
 * 10000; with the plain fan at 5 it is only 9005, and the level is lost.
 */
const others = sell(
  'paomian',
  'shuiping',
  'kongtiao',
  'bingxiang',
  'dianshi',
  'dongyu',
  'huaping',
  'guhua',
);

export const plays = [
  wins(
    'the fan is written on, the gold dug up',
    wait(2),
    write,
    sell('yuanweisiwa/yuanweisiwa'),
    others,
    dig,
    sell('jinzhuan'),
  ),
  loses('a plain fan is worth little', sell('siwa'), others, wait(1), dig, sell('jinzhuan')),
  goesOn(
    'a finger that pans sells nothing',
    swipe('bingxiang', 90, 10),
    swipe('huaping', -60, 40),
    drag('siwa', 'huaping'),
  ),
];
