import type { Drawing } from '../../../../art/pictures/draw';
import { common, field, plants, tree } from '../drawings';
import { board } from './board';

export const drawings: Record<string, Drawing> = {
  ...common,
  'backdrop-blossom-river': field(board, {
    ground: ['#c4e6a0', '#b8dd92'],
    lies: plants('#96c270', '#ff9ec4', '#ffffff'),
    around: ['#7fae6a', '#f59ab8', '#ffc2d6'],
    grows: tree,
    water: '#5fb4e6',
    bank: '#f0dfb0',
  }),
};
