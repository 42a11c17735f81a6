import { swing } from '../../../kit/motions';
import { at, hidden, node, use } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { cabbage, sheep, wolf } from '../cast';
import { PowerType } from '../FenceGrid';
import { fenceScene, thing } from '../fenceScene';
import { Blinks, duck } from '../life';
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
    // All that is seen of them in the pit.
    [PowerType.LANG]: {
      ...wolf,
      with: [node('eyes', hidden, at(0, 34), picture('eyes-in-the-dark', 34), use(Blinks))],
    },
    [PowerType.YANG]: sheep,
    [PowerType.BAICAI]: cabbage,
    [PowerType.SHIP]: { figure: thing('canoe', swing()), size: 112 },
  },
});
