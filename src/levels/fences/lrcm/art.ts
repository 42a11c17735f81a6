/*
 * Gives the autumn board its colours and plants, and adds a standing hunter to the shared
 * drawings; the place name is the one that the scene uses.
 */
import { standing } from '../../../../art/pictures/people/standing';
import { PowerType } from '../BaseUnit';
import { plants, tree } from '../drawings';
import { drawingsOf } from '../field';
import type { Look } from '../land';
import { board } from './board';

/**
 * Ground colours alternate by (x + y) % 2. The bank is drawn before the water and wider, so it
 * stays visible as a rim.
 */
const look: Look = {
  ground: ['#efd07c', '#e6c46c'],
  lies: plants('#c99a3e', '#e8703a', '#fff6dc'),
  around: ['#a8642a', '#d9822f', '#e8a83c'],
  grows: tree,
  water: '#6bbfcf',
  bank: '#b98a4e',
};

export const drawings = drawingsOf('autumn-field', board, look, {
  [PowerType.LIEREN]: standing('peasant/smile'),
});
