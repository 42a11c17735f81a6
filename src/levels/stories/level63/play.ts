import {
  drag,
  goesOn,
  loses,
  sees,
  seesNo,
  swipe,
  tap,
  wait,
  waitFor,
  wins,
} from '../../../play/script';

const toLeft = [swipe('HuCao', -130, 10), wait(1)];
const shake = [1, 2, 3].flatMap((n) => [swipe(`Yue${n}`, 70, -70), wait(1.2)]);
const toRight = [swipe('HuCao', 130, -10), wait(0.95), wait(3.5)];

export const plays = [
  wins(
    'three months make a bar of gold',
    toLeft,
    shake,
    waitFor('jinTiao'),
    drag('jinTiao', 'Ren'),
  ),
  loses('the first pill makes him thin', toRight, drag('Yao1', 'Ren')),
  loses('the second one makes him fall', toRight, drag('Yao2', 'Ren')),
  loses('the third one makes him shiver', toRight, drag('Yao3', 'Ren')),
  goesOn(
    'the lid moves to the sides only, and a moon that is hardly moved returns',
    tap('HuClick', 2, 0.4),
    wait(1),
    tap('Ren'),
    swipe('HuCao', 0, 160),
    wait(0.5),
    toLeft,
    swipe('Yue1', 40, 40),
    wait(0.5),
    shake,
    drag('jinTiao', { x: -200, y: -400 }),
    wait(0.5),
    sees('jinTiao'),
    seesNo('Yao1', 0.1),
  ),
];
