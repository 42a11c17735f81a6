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

const toLeft = [swipe('HuCao', -130, 10), wait(1)];
const shake = [1, 2, 3].flatMap(() => [swipe('Yue', 70, -70), wait(1.2)]);
/** Without lifting the finger. */
const shakes = [
  trace(['Yue', ...[120, -120, 120, -120, 120].map((x): Target => ({ x: 86 + x, y: 107 }))], 0.9),
  wait(1),
];
const toRight = [swipe('HuCao', 130, -10), wait(0.95), wait(3.5)];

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
    'the lid moves to the sides only, and a moon that is hardly moved returns',
    drag('HuClick', 'Ren'),
    wait(1.5),
    tap('HuClick', 2, 0.4),
    wait(1),
    tap('Ren'),
    swipe('HuCao', 0, 160),
    wait(0.5),
    toLeft,
    swipe('Yue', 40, 40),
    wait(0.5),
    shake,
    drag('jinTiao', { x: -200, y: -400 }),
    wait(0.5),
    sees('jinTiao'),
    seesNo('Yao1', 0.1),
  ),
  goesOn(
    'after the pills the lid stays where it is, and the doctor says where the gold was',
    tap('doctor'),
    toRight,
    swipe('HuCao', -130, 0),
    wait(2.2),
    tap('HuGu'),
    sees('Yao1'),
    seesNo('jinTiao', 0.1),
  ),
];
