import { cabbage, sheep, wolf } from '../cast';
import { PowerType } from '../FenceGrid';
import { fenceScene, human } from '../fenceScene';
import { duck } from '../life';
import { board } from './board';
import { QMZ_lrcm } from './QMZ_lrcm';

export const scene = fenceScene({
  name: 'QMZ_lrcm',
  level: QMZ_lrcm,
  board,
  place: 'autumn-field',
  ready: '出发',
  life: [duck(-330, 180, -80), duck(190, 180, 320)],
  cast: {
    [PowerType.LIEREN]: {
      figure: human('peasant', 'roasted-sweet-potato'),
      size: 104,
      thinks: 'thinks-wolf',
      voice: 'man',
    },
    [PowerType.LANG]: wolf,
    [PowerType.YANG]: sheep,
    [PowerType.BAICAI]: cabbage,
  },
});
