/*
 * Lays out level 66 as one tree of nodes, with the level66 script attached at its root. The ink
 * pictures sit inside masks, and the masks of the mountains and the path begin with no width or no
 * height, so nothing of either shows until its mask grows. Boat, fisher, snow bank and seal start
 * hidden. The plays reach the nodes by the names given here, so a node renamed here must be
 * renamed there too.
 */
import { speaks } from '../../../kit/captions';
import { effect, figure } from '../../../kit/figures';
import { flurry } from '../../../kit/flurry';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { Mask } from '../../../stage/looks';
import {
  anchor,
  at,
  hidden,
  layer,
  type NodeData,
  node,
  opacity,
  prefab,
  scale,
  size,
  use,
} from '../../../stage/scene';
import { area, picture } from '../../../stage/words';
import { font, goal, inscription, written } from '../../baseScript/poemWords';
import { level66 } from './level66';

/** What two of them hold: the breath of the cold and where it meets the rain, and the snow. */
const within: Record<string, NodeData[]> = {
  han: [
    goal('hanTrigger', [136, 0], [330, 200], [0.7, 0.5]),
    node('ef_Qi', hidden, at(76, -30), figure(effect('smoke'), 'animation', 260)),
  ],
  yu: [node('Xue', hidden, opacity(0), written('雪', 170))],
};
/**
 * The tray does not follow the order of the poem. The first character of a string is what the
 * player sees and the rest is the node name: '舟zhou' shows 舟 on a node called zhou.
 */
const tray = ['舟zhou', '绝jue', '寒han', '山shan', '灭mie', '雨yu', '翁weng', '径jing'].map(
  (word, i) => {
    const name = word.slice(1);
    // Two rows of four, 176 apart. For weng i is 6, so 6 % 4 = 2 gives x = -264 + 352 = 88, and
    // the lower row gives y = -450. Only han and yu have an entry in within; for the others the
    // empty list keeps the spread from throwing.
    return font(name, word[0], -264 + (i % 4) * 176, i < 4 ? -318 : -450, ...(within[name] ?? []));
  },
);

/**
 * A picture in a mask is placed from the mask's own point: mountains at 500 in a mask at -500 lies
 * at 0 in the scene, and stays there while the mask widens rightward from its left edge. The mask
 * of the path is anchored at its top, so it opens downward.
 */
export const scene = prefab(
  'Level_66',
  use(level66, { md }),
  size(750, 1334),
  node('backdrop', backdrop('rice-paper')),
  node(
    'mountainMask',
    at(-500, 190),
    anchor(0, 0.5),
    size(0, 560),
    Mask,
    node('mountains', at(500, 0), picture('ink-mountains')),
  ),
  node('edge', hidden, at(-500, 190), picture('wet-edge')),
  node('winter', hidden, opacity(0), picture('winter')),
  goal('painterMountain', [-290, 200], [750, 420], [0.11, 0.5]),
  goal('painterBriedTrigger', [292, 176], [440, 260], [0.86, 0.5]),
  goal('jingTrigger', [236, 20], [750, 380], [0.81, 0.8]),
  goal('peopleTrigger', [236, -196], [472, 450], [0.5, 0.36]),
  goal('sinkTrigger', [-130, -130], [750, 400], [0.33, 0.65]),
  goal('skyTrigger', [-110, 366], [740, 280], [0.35, 0.5]),
  node(
    'jingMask',
    at(236, -20),
    anchor(0.5, 1),
    size(260, 0),
    Mask,
    node('path', at(0, -105), picture('ink-path')),
  ),
  node(
    'renMask',
    hidden,
    at(236, 44),
    anchor(0.5, 1),
    size(260, 200),
    Mask,
    node('painterPeople', at(0, -100), picture('ink-people')),
    // Over their heads, so that the words keep off the path.
    node('voice', at(50, -3), size(60, 6), speaks('boy')),
  ),
  node(
    'briedMask',
    hidden,
    at(-60, 176),
    anchor(0, 0.5),
    size(260, 180),
    Mask,
    node('painterBried', at(130, 0), picture('ink-birds')),
  ),
  // On the tallest phones the snow goes on below its picture.
  node(
    'bank',
    hidden,
    at(0, -900),
    picture('snow-bank'),
    node('more', at(0, -420), area(1000, 400, '#fdfcf9')),
  ),
  node(
    'boat',
    hidden,
    opacity(0),
    at(-130, -130),
    scale(0.86),
    node(
      'GuZhou',
      node('hull', picture('ink-boat')),
      node('rod', hidden, at(-128, 58), picture('ink-rod')),
      node(
        'Weng',
        hidden,
        at(24, 66),
        speaks('grandpa'),
        picture('ink-fisher'),
        node('snow', opacity(0), picture('snow-hat')),
      ),
    ),
    goal('sinkShipTrigger', [24, 60], [420, 260]),
  ),
  inscription(['千山鸟飞绝', '万径人踪灭', '孤舟蓑笠翁', '独钓寒江雪'], 'grandpa'),
  node('seal', hidden, at(134, 246), scale(2.6), picture('snow-seal', 54)),
  ...tray,
  node(
    'ice',
    hidden,
    layer(2),
    flurry('ink-flake'),
    node('near', flurry('ink-flake', { count: 30, size: 1.8 })),
  ),
  guangGuang,
);
