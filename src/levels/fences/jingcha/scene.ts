/*
 * Builds the police scene from the shared fence scene. The police take the LANG part and the thief
 * the YANG part, so the common rules for walkers serve both. The corners drawn with rides come
 * from the same list that the chase searches, so picture and escape stay together.
 */
import { walk } from '../../../kit/motions';
import { shadow } from '../../../kit/scenery';
import { at, node, scale } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { PowerType } from '../BaseUnit';
import { human, police } from '../cast';
import { FenceGrid } from '../FenceGrid';
import { fenceScene } from '../fenceScene';
import { stroller } from '../life';
import { centreOf } from '../space';
import { langNode, yangNode } from '../walkers';
import { board } from './board';
import { taoPaoPoint } from './chase';
import { QMZ_Jingcha } from './QMZ_Jingcha';

/**
 * One ride for each corner, matched by index: the motor-scooter stands at (0, 0), the corner that
 * thieves try first. A further corner would need a further ride.
 */
const rides = ['motor-scooter', 'kick-scooter', 'bicycle', 'skateboard'];
/**
 * This grid only gives the size of the board.
 */
const { ceilxy } = new FenceGrid(board);

export const scene = fenceScene({
  name: 'QMZ_Jingcha',
  level: QMZ_Jingcha,
  board,
  place: 'canal-town',
  ready: '行动',
  post: 'road-post',
  rail: [
    { colour: '#6b2a1c', width: 13 },
    { colour: '#ffd23f', width: 9 },
    { colour: '#fff3b8', width: 2 },
  ],
  cast: {
    [PowerType.LANG]: {
      figure: police,
      view: langNode,
      size: 100,
      thinks: 'thinks-thief',
      voice: 'hero',
    },
    [PowerType.YANG]: {
      figure: human('thief', walk()),
      view: yangNode,
      size: 100,
      thinks: 'thinks-away',
      voice: 'boy',
    },
  },
  life: [
    stroller('black-cat', -230, 344, 230),
    ...taoPaoPoint(ceilxy).map((cell, i) => {
      // With 9 columns and 10 rows a cell is 80 wide, so corner (0, 0) has its middle at (-320,
      // -360). Rides on the right are mirrored.
      const { x, y } = centreOf(ceilxy, cell);
      return node(
        `exit${i}`,
        at(x, y - 4),
        scale(x < 0 ? 1 : -1, 1),
        shadow(64, 0, -28),
        node('ride', picture(rides[i], 70)),
      );
    }),
  ],
});
