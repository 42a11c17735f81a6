/*
 * Lays out level 67 and attaches its script to the root. The tree stands hidden with its twigs at
 * scale 0, and the beans are hidden beside it, ready for the script to bring out. The people are
 * hidden children of their characters, both called XiangSi, so they move along when a character is
 * dragged and are told apart by path, as in jun/XiangSi.
 */
import { speaks } from '../../../kit/captions';
import { effect, figure, person } from '../../../kit/figures';
import { feeling, holding, idle, laugh, left, talk } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { anchor, at, hidden, node, prefab, scale, size, thumb, use } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { font, goal, inscription } from '../../baseScript/poemWords';
import { level67 } from './level67';

/** Where the crown grows, twig by twig, and what hangs from it. */
const twigs: [x: number, y: number, width: number][] = [
  [-126, 286, 300],
  [122, 330, 300],
  [-66, 414, 300],
  [56, 450, 290],
];
/**
 * Counted from the middle of the scene, since the beans are not children of the tree. The first
 * twig, at -126, 286 in a tree at -140, -310, comes to -266, -24, and the first bean at -288, -38
 * hangs beside it. If the tree is moved, the beans have to be moved with it.
 */
const beans: [x: number, y: number][] = [
  [-288, -38],
  [-190, 40],
  [-76, 22],
  [0, 128],
];

const tall = 330;
/**
 * The script starts these clips by name, so the keys here must agree with the strings in
 * level67.ts. Both clips after the gift hold the bean.
 */
const scholar = person('scholar', {
  Jun_Stand: feeling('sad', idle()),
  Jun_TanQi: feeling('sad', talk(1.4)),
  Jun_NaDou: holding('red-bean', feeling('love', idle())),
  Jun_Xiao: holding('red-bean', laugh(1.6)),
});
const lady = person('lady', { Nv_TieTie: left(feeling('love', idle())) });

export const scene = prefab(
  'Level_67',
  use(level67, { md }),
  size(750, 1334),
  node('backdrop', backdrop('golden-silk')),
  goal('treeCreateTrigger', [-140, -250], [750, 460], [0.31, 0.5]),
  goal('treeRightTrigger', [60, 60], [620, 460], [0.7, 0.5]),
  goal('treeRightDownTrigger', [86, -210], [750, 430], [0.61, 0.5]),
  goal('junRightTrigger', [268, -210], [540, 430], [0.7, 0.5]),
  node(
    'treeNode',
    hidden,
    at(-140, -310),
    speaks('tiny'),
    node('trunk', anchor(0.5, 0.03), picture('bean-trunk', 350)),
    ...twigs.map(([x, y, width], i) =>
      node(`twig${i + 1}`, at(x, y), scale(0), picture(`bean-leaves-${1 + (i % 2)}`, width)),
    ),
  ),
  ...beans.map(([x, y], i) =>
    node(`ormosia${i + 1}`, hidden, at(x, y), thumb(104), picture('red-bean', 78)),
  ),
  font('chun', '春', -264, -452),
  font(
    'nv',
    '女',
    -88,
    -452,
    node(
      'XiangSi',
      hidden,
      at(0, -150),
      speaks('woman'),
      shadow(130),
      figure(lady, 'Nv_TieTie', tall),
    ),
  ),
  font('nan', '南', 88, -452),
  font(
    'jun',
    '君',
    264,
    -452,
    node(
      'XiangSi',
      hidden,
      at(0, -150),
      speaks('man'),
      shadow(130),
      figure(scholar, 'Jun_Stand', tall),
    ),
  ),
  inscription(['红豆生南国', '春来发几枝', '愿君多采撷', '此物最相思'], 'woman'),
  node('xinNode', hidden, at(180, 10), figure(effect('hearts'), 'animation', 330)),
  guangGuang,
);
