/*
 * Scripts whole games of level58, each with the outcome it must have: won by shutting the door,
 * lost by a fifth night, or still going on.
 */
import {
  drag,
  goesOn,
  loses,
  pinch,
  sees,
  seesNo,
  swipe,
  tap,
  wait,
  wins,
} from '../../../play/script';

const night = [tap('guan'), wait(1.6), tap('dark/kai'), wait(1.2)];
/**
 * Four nights bring darkShowTime to 4, which frees the door; one more tap on guan makes it 5 and
 * loses.
 */
const allNights = [night, night, night, night].flat();

export const plays = [
  wins('four ghosts, and two fingers shut the door', allNights, pinch('Men', 0.25)),
  wins('a mouse pushes one leaf', allNights, drag(['Men', 280, 0], ['Men', 100, 0])),
  loses('the fifth ghost is no joke', allNights, tap('guan')),
  goesOn('a switch may be flipped', swipe('guan', 0, -120), sees('dark/Ghost1')),
  goesOn(
    'the door stands open until the fourth ghost has come',
    pinch('Men', 0.25),
    wait(0.5),
    drag(['Men', 280, 0], ['Men', 60, 0]),
    tap('Boy'),
    night,
    night,
    night,
    pinch('Men', 0.25),
    tap('note'),
    seesNo('dark'),
    tap('guan'),
    tap('dark/Ghost4'),
    pinch('dark/men_9', 0.25),
    sees('dark/Ghost4'),
  ),
];
