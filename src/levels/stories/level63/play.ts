/*
 * Describes plays of the level as lists of finger movements and pauses, each wrapped in the result
 * it should end with. The shared steps at the top open the lid to one side or shake the moon three
 * times, and the plays put them together with drags and checks.
 */
import type { Target } from '../../../play/player';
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
  waitFor,
  wins,
} from '../../../play/script';

/**
 * The pause outlasts the half second in which the lid slides.
 */
const toLeft = [swipe('HuCao', -130, 10), wait(1)];
const shake = [1, 2, 3].flatMap(() => [swipe('Yue', 70, -70), wait(1.2)]);
/** Without lifting the finger. */
const shakes = [
  trace(['Yue', ...[120, -120, 120, -120, 120].map((x): Target => ({ x: 86 + x, y: 107 }))], 0.9),
  wait(1),
];
/**
 * Pouring takes 0.5 + 0.3 + 3 × 0.3 + 0.8 + 0.8 + 0.5 = 3.8 seconds, so 4 are enough.
 */
const toRight = [swipe('HuCao', 130, -10), wait(4)];

export const plays = [
  wins(
    'three months make a bar of gold',
    toLeft,
    shakes,
    waitFor('jinTiao'),
    drag('jinTiao', 'Ren'),
  ),
  loses('the first pill makes him thin', toRight, drag('Yao1', 'Ren')),
  loses('the second one makes him fall', toRight, drag('Yao2', 'Ren')),
  loses('the third one makes him shiver', toRight, drag('Yao3', 'Ren')),
  goesOn(
    'the lid moves to the sides only, and what is let go stays there',
    tap('HuClick', 2, 0.4),
    tap('doctor'),
    wait(1),
    tap('Ren'),
    swipe('HuCao', -90, 0),
    swipe('HuCao', -130, 60),
    swipe('HuCao', 0, 160),
    wait(0.5),
    seesNo('HuYue/Yue'),
    toLeft,
    shake,
    drag('jinTiao', { x: -200, y: -400 }),
    wait(0.5),
    sees('jinTiao'),
    seesNo('Yao1', 0.1),
  ),
  goesOn(
    'after the pills there is no way to the gold',
    toRight,
    swipe('HuCao', -130, 0),
    wait(1),
    swipe('HuYue', 120, 0),
    sees('Yao1'),
    seesNo('HuYue/Yue'),
  ),
];
