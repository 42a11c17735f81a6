import { animals } from '../../../../art/pictures/animals';
import type { Drawing } from '../../../../art/pictures/draw';
import { icon } from '../../../../art/pictures/icons';
import { standing } from '../../../../art/pictures/people/standing';
import { common, plants, tree } from '../drawings';
import { PowerType } from '../FenceGrid';
import { answer, field, type Look } from '../field';
import { board } from './board';

const look: Look = {
  ground: ['#efd07c', '#e6c46c'],
  lies: plants('#c99a3e', '#e8703a', '#fff6dc'),
  around: ['#a8642a', '#d9822f', '#e8a83c'],
  grows: tree,
  water: '#6bbfcf',
  bank: '#b98a4e',
};

export const drawings: Record<string, Drawing> = {
  ...common,
  'backdrop-autumn-field': field(board, look),
  'autumn-field/answer': answer(board, look, {
    [PowerType.LIEREN]: standing('peasant/smile'),
    [PowerType.LANG]: common['grey-wolf'],
    [PowerType.YANG]: animals.ewe(),
    [PowerType.BAICAI]: icon('leafy-green'),
  }),
};
