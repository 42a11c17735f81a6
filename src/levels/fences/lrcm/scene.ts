/*
 * Sets up the autumn scene: the hunter is cast here, while wolf, sheep and cabbage come from the
 * shared cast.
 */
import { walk } from '../../../kit/motions';
import { PowerType } from '../BaseUnit';
import { cabbage, human, sheep, wolf } from '../cast';
import { fenceScene } from '../fenceScene';
import { duck } from '../life';
import { lieRenNode } from '../walkers';
import { board } from './board';
import { QMZ_lrcm } from './QMZ_lrcm';

/**
 * The ducks keep to the upper river on either side of its gap in column 5, which spans x from 40
 * to 120. Moving that gap in the map means moving them too.
 */
export const scene = fenceScene({
  name: 'QMZ_lrcm',
  level: QMZ_lrcm,
  board,
  place: 'autumn-field',
  ready: '出发',
  life: [duck(-330, 180, -80), duck(190, 180, 320)],
  cast: {
    [PowerType.LIEREN]: {
      figure: human('peasant', walk()),
      view: lieRenNode,
      size: 104,
      thinks: 'thinks-wolf',
      voice: 'man',
    },
    [PowerType.LANG]: wolf,
    [PowerType.YANG]: sheep,
    [PowerType.BAICAI]: cabbage,
  },
});
