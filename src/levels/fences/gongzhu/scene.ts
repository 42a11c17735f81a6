import { hop } from '../../../kit/motions';
import { PowerType } from '../FenceGrid';
import { beast, fenceScene } from '../fenceScene';
import { duck } from '../life';
import { board } from './board';
import { QMZ_Gongzhu } from './QMZ_Gongzhu';

export const scene = fenceScene({
  name: 'level_gongzhu_1',
  level: QMZ_Gongzhu,
  board,
  place: 'wolf-meadow',
  ready: '围好了',
  life: [duck(-180, 56, -72), duck(232, -262, 322)],
  cast: {
    [PowerType.LANG]: {
      figure: beast('grey-wolf', 'poultry-leg', hop()),
      size: 104,
      thinks: 'thinks-sheep',
      voice: 'demon',
    },
    [PowerType.YANG]: {
      figure: beast('ewe', 'herb'),
      size: 92,
      thinks: 'thinks-wolf',
      voice: 'tiny',
    },
  },
});
