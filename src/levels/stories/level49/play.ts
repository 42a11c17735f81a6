/*
 * Plays level 49 through to its wins and losses, and once through touches that must settle
 * nothing. The shared moves carry their own waits, so the plays can chain them in any order. The
 * drop of 讠 on the rest of 炸 has none, because a play may end with it.
 */
import {
  drag,
  goesOn,
  loses,
  sees,
  seesNo,
  swipe,
  tap,
  trace,
  wait,
  wins,
} from '../../../play/script';

const pullYan = [drag('Ji_Yan/Yan', { x: 60, y: -400 }), wait(0.8)];
const slideHuo = [swipe('Huo/HuoChild', -140, 0), wait(1.3)];
const speak = drag('Ji_Yan/Yan', 'zhadan2');
/**
 * Side 1 strokes from (330, 300) to (120, 235), through the outer bend of the green wire, and -1
 * mirrors that onto the yellow one. It stops inside the bend, so the wire is crossed once.
 */
const across = (side: number) =>
  trace(
    [
      { x: side * 330, y: 300 },
      { x: side * 120, y: 235 },
    ],
    0.3,
  );

/**
 * The tap at (-235, 200) in the last play aims at the yellow wire, whose outermost point lies at x
 * = -150 - 90 = -240.
 */
export const plays = [
  wins('fire goes, words come', pullYan, slideHuo, speak),
  wins('the fire may go first', slideHuo, pullYan, speak),
  wins(
    'the fire goes out on the right as well',
    swipe('HuoChild', 110, -60),
    wait(2),
    pullYan,
    speak,
  ),
  wins(
    'the fire is pulled down more than aside, and words wait where it was',
    pullYan,
    speak,
    swipe('Huo/HuoChild', -20, -60),
    wait(1.3),
  ),
  ...[-150, 155].map((x) =>
    wins(
      `let go at ${x}, beside its new place`,
      slideHuo,
      pullYan,
      drag('Ji_Yan/Yan', { x, y: 10 }),
    ),
  ),
  wins('a green wire leaves a little time', slideHuo, pullYan, across(1), wait(0.6), speak),
  wins('words that come with the bang', pullYan, slideHuo, wait(9.5), speak),
  loses('the yellow wire', across(-1)),
  loses('the yellow wire without the fire', slideHuo, across(-1)),
  loses('the green wire takes the words along', across(1)),
  loses('a clock that runs out', pullYan, wait(12)),
  loses('cut in panic at zero', pullYan, wait(11.2), across(1)),
  loses('words that first come out fall, wherever they are let go', slideHuo, speak, wait(6)),
  goesOn(
    'nothing begins by a tap, and a fire pushed right comes back',
    tap('bomb'),
    tap('Ji_Yan/Yan'),
    tap({ x: -235, y: 200 }),
    swipe('Huo/HuoChild', 60, 0),
    wait(0.4),
    tap('police'),
    tap('grandma'),
    sees('Ji_Shi'),
    seesNo('Ji_Shi10'),
  ),
];
