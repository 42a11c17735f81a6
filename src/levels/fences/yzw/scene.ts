import { wobble } from '../../../kit/motions';
import { anchor, at, layer, node } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { PowerType } from '../FenceGrid';
import { beast, fenceScene, thing } from '../fenceScene';
import { board } from './board';
import { level_yzw } from './level_yzw';

export const scene = fenceScene({
  name: 'level_yzw',
  level: level_yzw,
  board,
  place: 'lake-island',
  cast: {
    [PowerType.YANG]: {
      figure: beast('phone-sheep', 'leafy-green'),
      size: 270,
      voice: 'tiny',
      // It turns about her middle, and lies before her.
      with: [node('jiantou', layer(3), at(0, 44), anchor(-1.5, 0.5), picture('ahead-arrow', 40))],
    },
    [PowerType.BAICAI]: { figure: thing('leafy-green', wobble()), size: 190 },
  },
});
