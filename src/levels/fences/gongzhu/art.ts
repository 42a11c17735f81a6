import { animals } from '../../../../art/pictures/animals';
import type { Drawing } from '../../../../art/pictures/draw';
import { common, plants, tree } from '../drawings';
import { PowerType } from '../FenceGrid';
import { answer, field, type Look } from '../field';
import { board } from './board';

const look: Look = {
  ground: ['#a5d468', '#99cb5c'],
  lies: plants('#86b84e', '#ffffff', '#ff9ec4', '#ffe27a'),
  around: ['#3f7a3a', '#4c9143', '#5fa64e'],
  grows: tree,
  water: '#6cc4ee',
  bank: '#ecd9a0',
};

export const drawings: Record<string, Drawing> = {
  ...common,
  'backdrop-wolf-meadow': field(board, look),
  'wolf-meadow/answer': answer(board, look, {
    [PowerType.LANG]: common['grey-wolf'],
    [PowerType.YANG]: animals.ewe(),
  }),
};
