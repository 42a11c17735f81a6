import { hop, wobble } from '../../../kit/motions';
import { PowerType } from '../FenceGrid';
import { beast, fenceScene, human, thing } from '../fenceScene';
import { board } from './board';
import { QMZ_lrcm } from './QMZ_lrcm';

export const scene = fenceScene({
  name: 'QMZ_lrcm',
  level: QMZ_lrcm,
  board,
  place: 'autumn-field',
  ready: '出发',
  cast: {
    [PowerType.LIEREN]: {
      figure: human('peasant', 'roasted-sweet-potato'),
      size: 104,
      thinks: 'thinks-wolf',
      voice: 'man',
    },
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
  },
});
