import { goesOn, loses, sees, swipe, tap, wait, wins } from '../../../play/script';
import { survive } from '../survive';

const anywhere = { x: 0, y: -200 };

export const plays = [
  wins('steps aside', survive()),
  loses('stands still', tap(anywhere), wait(20)),
  loses('runs into a corner and stays', swipe(anywhere, -200, 200, 4), wait(25)),
  goesOn('nothing happens before the first touch', wait(15), sees('clock')),
];
