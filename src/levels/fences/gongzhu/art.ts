import type { Drawing } from '../../../../art/pictures/draw';
import { common, field, plants, tree } from '../drawings';
import { board } from './board';

export const drawings: Record<string, Drawing> = {
  ...common,
  'backdrop-wolf-meadow': field(board, {
    ground: ['#a5d468', '#99cb5c'],
    lies: plants('#86b84e', '#ffffff', '#ff9ec4', '#ffe27a'),
    around: ['#3f7a3a', '#4c9143', '#5fa64e'],
    grows: tree,
    water: '#6cc4ee',
    bank: '#ecd9a0',
  }),
};
