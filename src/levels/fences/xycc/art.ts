/*
 * Makes the pictures of this board from its map and one palette, and adds a canoe for the kind
 * SHIP.
 */
import { icon } from '../../../../art/pictures/icons';
import { PowerType } from '../BaseUnit';
import { plants, tree } from '../drawings';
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

export const drawings = drawingsOf('blossom-river', board, look, {
  [PowerType.SHIP]: icon('canoe'),
});
