/*
 * Scripted runs of the level: one that finds all twelve things and wins, and two after which the
 * game must still be going on.
 */
import { goesOn, hold, pinch, swipe, tap, wait, waitFor, wins } from '../../../play/script';

const find = (...names: string[]) => names.map((name) => hold(name, 0.7));
/**
 * The toilet is the last to appear, so once it is there the shoe can be found too.
 */
const open = [tap('guizi/guizi'), waitFor('matong')];

/**
 * Six, four and two names make the twelve that are needed; the last two come after the cabinet is
 * opened.
 */
export const plays = [
  wins(
    'everything is held, also in the cabinet',
    wait(2),
    find('shoubiao', 'buguangdeng', 'mianmo', 'wawaji', 'hanbao', 'zireguo'),
    find('jiqiren', 'yanjing', 'jiqigou', 'pinghengche'),
    open,
    find('paoxie', 'matong'),
  ),
  goesOn(
    'a finger that pans finds nothing, and neither does a tap',
    swipe('coop-counter', 60, 40),
    pinch('wawaji', 1.5),
    swipe('wawaji', 60, 40),
    swipe('hanbao', -60, 10),
    tap('hanbao'),
    wait(1),
  ),
  goesOn('nothing is found in a closed cabinet', find('matong', 'paoxie'), wait(1)),
];
