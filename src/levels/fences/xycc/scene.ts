import { swing } from '../../../kit/motions';
import { cabbage, sheep, wolf } from '../cast';
import { PowerType } from '../FenceGrid';
import { fenceScene, thing } from '../fenceScene';
import { duck } from '../life';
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
    [PowerType.SHIP]: { figure: thing('canoe', swing()), size: 112 },
  },
});
