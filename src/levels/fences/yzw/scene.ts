/*
 * Builds the island scene: the sheep with her walk, a collision box and four hidden arrows, then
 * the cabbage, and a node on each trap. They meet through collisions, where the sheep's
 * onCollisionEnter goes by tag and node name.
 */
import { idle, walk } from '../../../kit/motions';
import { anchor, at, hidden, layer, node, size, turn, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { PowerType } from '../BaseUnit';
import { beast } from '../cast';
import { FenceGrid } from '../FenceGrid';
import { fenceScene } from '../fenceScene';
import { board } from './board';
import { Direct, level_yzw, yangZhuanwanNode } from './level_yzw';

/**
 * Serves here to find the traps and to turn their cells into places.
 */
const grid = new FenceGrid(board);
const { Up, Down, Left, Right } = Direct;
/**
 * Degrees for a picture that points right. The nodes are named by the enum's number, Up jiantou1
 * and Right jiantou4, as pointsTo looks them up.
 */
const arrows: [Direct, number][] = [
  [Up, 90],
  [Down, -90],
  [Left, 180],
  [Right, 0],
];

export const scene = fenceScene({
  name: 'level_yzw',
  level: level_yzw,
  board,
  place: 'lake-island',
  cast: {
    [PowerType.YANG]: {
      figure: beast('phone-sheep', walk()),
      size: 270,
      voice: 'tiny',
      with: [
        use(yangZhuanwanNode, { speed: 50 }),
        box(0, 70, 70, 0, 40),
        ...arrows.map(([direct, angle]) =>
          // Each turns about her middle, and lies before her.
          node(
            `jiantou${direct}`,
            hidden,
            layer(3),
            at(0, 44),
            anchor(-1.5, 0.5),
            turn(angle),
            picture('ahead-arrow', 40),
          ),
        ),
      ],
    },
    [PowerType.BAICAI]: {
      figure: beast('leafy-green', idle()),
      size: 190,
      with: [box(1, 50, 50, 0, 25)],
    },
  },
  life: grid.all(PowerType.XIANJING).map(({ m_MapPos }) => {
    const { x, y } = grid.getMapPos(m_MapPos);
    // All traps share this name: onCollisionEnter knows a trap by it, and she falls towards the
    // node's x and y.
    return node('xianjing1', at(x, y), size(40, 40), box(0));
  }),
});
