/*
 * Builds the scene from the board, its place, a duck and a figure for each kind in the cast. The
 * boat starts on layer 2, the number that shipNode sets as zIndex again with each move.
 */
import { swing } from '../../../kit/motions';
import { layer } from '../../../stage/scene';
import { PowerType } from '../BaseUnit';
import { beast, cabbage, sheep, wolf } from '../cast';
import { fenceScene } from '../fenceScene';
import { duck } from '../life';
import { shipNode } from '../walkers';
import { board } from './board';
import { QMZ_xycc } from './QMZ_xycc';

export const scene = fenceScene({
  name: 'QMZ_xycc',
  level: QMZ_xycc,
  board,
  place: 'blossom-river',
  ready: '开饭',
  life: [duck(94, 24, 186)],
  cast: {
    [PowerType.LANG]: wolf,
    [PowerType.YANG]: sheep,
    [PowerType.BAICAI]: cabbage,
    [PowerType.SHIP]: {
      figure: beast('canoe', swing()),
      view: shipNode,
      size: 112,
      with: [layer(2)],
    },
  },
});
