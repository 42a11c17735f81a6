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

/** He does not want it, and then he does. */
const twice = (pill: string) => [drag(pill, 'Ren'), wait(1.5), drag(pill, 'Ren')];

export const plays = [
  wins(
    'three months make a bar of gold',
    toLeft,
    shakes,
    waitFor('jinTiao'),
    drag('jinTiao', 'Ren'),
  ),
  wins(
    'who tries the pills first may still push the lid to the left, and a small hand shakes too',
    toRight,
    drag('Yao1', 'Ren'),
    wait(1),
    sees('Yao1'),
    swipe('HuCao', -80, 90),
    wait(1),
    [1, 2, 3].flatMap(() => [swipe('Yue', 50, 0), wait(1.2)]),
    drag('jinTiao', ['Ren', 0, 215]),
  ),
  wins(
    'after the pills the lid comes along with whatever part of 葫 is pushed to the left',
    toRight,
    drag({ x: -60, y: -520 }, { x: -260, y: -520 }),
    swipe({ x: 86, y: 107 }, -160, 0),
    wait(1),
    tap({ x: -60, y: 110 }),
    shakes,
    waitFor('jinTiao'),
    drag('jinTiao', 'Ren'),
  ),
  loses('the first pill makes him thin', toRight, twice('Yao1')),
  loses('the second one makes him fall', toRight, twice('Yao2')),
  loses('the third one makes him shiver', toRight, twice('Yao3')),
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
    swipe('Yue', 20, 20),
    wait(0.5),
    shake,
    drag('jinTiao', { x: -200, y: -400 }),
    wait(0.5),
    sees('jinTiao'),
    seesNo('Yao1', 0.1),
  ),
  goesOn(
    'after the pills the doctor says where the gold is',
    tap('doctor'),
    toRight,
    swipe('HuCao', 130, 0),
    wait(2.2),
    tap('HuClick'),
    sees('Yao1'),
    seesNo('jinTiao', 0.1),
  ),
];
