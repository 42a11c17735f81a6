/*
 * Makes the meadow's pictures from its board and its colours. The name given here is the one by
 * which scene.ts finds the backdrop and the answer.
 */
import { plants, tree } from '../drawings';
import { drawingsOf } from '../field';
import type { Look } from '../land';
import { board } from './board';

const look: Look = {
  ground: ['#a5d468', '#99cb5c'],
  lies: plants('#86b84e', '#ffffff', '#ff9ec4', '#ffe27a'),
  around: ['#3f7a3a', '#4c9143', '#5fa64e'],
  grows: tree,
  water: '#6cc4ee',
  bank: '#ecd9a0',
};

export const drawings = drawingsOf('wolf-meadow', board, look);
