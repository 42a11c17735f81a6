/*
 * Scripted runs of the chase: circling wins, standing still or hiding in a corner loses, and
 * waiting untouched ends nothing.
 */
import { goesOn, loses, sees, swipe, tap, wait, wins } from '../../../play/script';
import { survive } from '../survive';

const anywhere = { x: 0, y: -200 };

export const plays = [
  wins('runs in circles', survive(1.25)),
  loses('stands still', tap(anywhere), wait(20)),
  loses('hides in a corner', swipe(anywhere, -300, -200), wait(25)),
  goesOn('nothing happens before the first touch', wait(15), sees('clock')),
];
