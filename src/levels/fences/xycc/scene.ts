import { hop, swing, wobble } from '../../../kit/motions';
import { PowerType } from '../FenceGrid';
import { beast, fenceScene, thing } from '../fenceScene';
import { board } from './board';
import { QMZ_xycc } from './QMZ_xycc';

export const scene = fenceScene({
  name: 'QMZ_xycc',
  level: QMZ_xycc,
  board,
  place: 'blossom-river',
  ready: '开饭',
  cast: {
    [PowerType.LANG]: {
      figure: beast('grey-wolf', 'poultry-leg', hop()),
      size: 98,
      thinks: 'thinks-sheep',
      voice: 'demon',
    },
    [PowerType.YANG]: {
      figure: beast('ewe', 'leafy-green'),
      size: 90,
      thinks: 'thinks-cabbage',
      voice: 'tiny',
    },
    [PowerType.BAICAI]: { figure: thing('leafy-green', wobble()), size: 66 },
    [PowerType.SHIP]: { figure: thing('canoe', swing()), size: 92 },
  },
});
