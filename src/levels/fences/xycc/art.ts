import { icon } from '../../../../art/pictures/icons';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { oval, times } from '../../../../art/pictures/things/shapes';
import { plants, tree } from '../drawings';
import { PowerType } from '../FenceGrid';
import { drawingsOf } from '../field';
import type { Look } from '../land';
import { board } from './board';

const look: Look = {
  ground: ['#c4e6a0', '#b8dd92'],
  lies: plants('#96c270', '#ff9ec4', '#ffffff'),
  around: ['#7fae6a', '#f59ab8', '#ffc2d6'],
  grows: tree,
  water: '#5fb4e6',
  bank: '#f0dfb0',
};

export const drawings: Record<string, Drawing> = {
  ...drawingsOf('blossom-river', board, look, { [PowerType.SHIP]: icon('canoe') }),
  'eyes-in-the-dark': drawing(
    60,
    28,
    times(
      2,
      (i) => oval(15 + i * 30, 14, 12, 11, '#ffe27a') + oval(17 + i * 30, 15, 4, 7, '#2c1a12'),
    ),
  ),
};
