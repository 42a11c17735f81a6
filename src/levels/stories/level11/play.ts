/*
 * Plays the level by script to its wins, its losses and the states where it simply goes on. The
 * shared steps in dian bring 绳 down to 电, and many plays start from there.
 */
import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

/**
 * Each pull is 140 long, over the 100 that dragLou asks for, and the pause of 0.6 outlasts the 0.3
 * in which a part flies off.
 */
const dian = [
  swipe('sheng_3', -140, 0),
  wait(0.6),
  swipe('sheng_4', 0, 140),
  seesNo('sheng_4', 0.6),
];

/**
 * The first play taps the lift after each stage, and only the last tap counts, since clickDianTi
 * returns until both parts are off. The slanting pull of 90 and 110 is about 142 long and passes;
 * the short pulls of 80 and 90 stay under 100.
 */
export const plays = [
  wins(
    'what is left of 绳 drives the lift',
    drag('Ti2', 'liftPlace'),
    wait(0.5),
    tap('DianTi'),
    swipe('sheng_3', -140, 0),
    wait(0.6),
    tap('DianTi'),
    swipe('sheng_4', 90, 110),
    wait(0.6),
    tap('DianTi'),
  ),
  wins(
    'a complete lift comes for a tap on its button',
    dian,
    tap('call'),
    drag('Ti2', 'liftPlace'),
    wait(0.6),
    tap('call'),
  ),
  ...[drag('Sheng3', 'Ti2'), drag('Sheng3', ['Ti2', -175, 0]), drag('Ti2', ['Sheng3', -30, 0])].map(
    (joins) =>
      wins(`the lift comes when you ${joins.words}`, dian, joins, wait(0.6), tap('DianTi')),
  ),
  loses('the ladder shakes', drag('Ti2', 'wrongWay')),
  loses('also right under his feet', drag('Ti2', { x: 132, y: -50 })),
  loses('the rope tears', drag('Sheng3', 'wrongWay')),
  loses('the ladder shakes beside 电 too', dian, drag('Ti2', 'wrongWay')),
  goesOn(
    'a rope is no lift, and what is left of it no rope',
    drag('Sheng3', 'liftPlace'),
    drag('Sheng3', 'Ti2'),
    tap('call'),
    drag('He', 'liftPlace'),
    swipe('sheng_4', 0, 140),
    wait(0.6),
    drag('Sheng3', 'wrongWay'),
  ),
  goesOn(
    'nothing but the lift itself brings it',
    dian,
    drag('Ti2', 'liftPlace'),
    wait(0.6),
    tap('He'),
    tap('Sheng3'),
  ),
  goesOn(
    'a short pull takes nothing off',
    swipe('sheng_3', -80, 0),
    sees('sheng_3'),
    swipe('sheng_4', 0, 90),
    sees('sheng_4'),
  ),
];
