import type { Drawing } from '../../../../art/pictures/draw';
import { common, field, plants, tree } from '../drawings';
import { board } from './board';

export const drawings: Record<string, Drawing> = {
  ...common,
  'backdrop-autumn-field': field(board, {
    ground: ['#efd07c', '#e6c46c'],
    lies: plants('#c99a3e', '#e8703a', '#fff6dc'),
    around: ['#a8642a', '#d9822f', '#e8a83c'],
    grows: tree,
    water: '#6bbfcf',
    bank: '#b98a4e',
  }),
};
