/*
 * Builds the evening scene: two poodles on the bridge, a third dog looking on below, and the
 * characters 花, 锅 and 竹 to be tapped, held or dragged. What these turn into is already here,
 * hidden, and the level class shows it by name when its time comes. Each piece with `dragHua2`
 * finds its gestures under its own node name, and the small flowers share one common rule.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, effect, figure } from '../../../kit/figures';
import { adore, coloured, cry, idle, left, motion, refuse } from '../../../kit/motions';
import { brush } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import {
  at,
  hidden,
  layer,
  node,
  opacity,
  prefab,
  scale,
  size,
  tint,
  use,
} from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { aroundFlower, tower } from '../flowers/FlowerPiece';
import { dragHua2 } from './dragHua2';
import { between, level20 } from './level20';

/**
 * The dull tint of flowers not yet in bloom; the level class later brings all five to white, which
 * lets the brush colour through.
 */
const bud = '#c4a4b4';
/**
 * The height at which both poodles stand, and how tall they are.
 */
const [bridge, tall] = [-8, 240];

/**
 * Both poodles are the same actor; the colour tells him from her.
 */
const brown = (clip: Clip) => coloured('#c98a5a', clip);

/**
 * Two hops, 26 and then 16 high, tilting 6 degrees one way and then the other.
 */
const hello = motion(1, { icon: { y: [0, 26, 0, 16, 0], angle: [0, -6, 0, 6, 0] } });

/**
 * The halves of 竹 turn a quarter apart, then fade while the slats unroll from nothing to full
 * height. The clip lasts one second, as long as the level class waits before it puts `Zhu1` in its
 * place.
 */
const curtain = ensemble(
  {
    left: 'part:竹/0-2#4f9a4a',
    right: 'part:竹/3-5#4f9a4a',
    slats: { picture: 'bamboo-curtain', at: [0, 0], width: 340, hidden: true },
  },
  {
    stand: { seconds: 1, parts: {} },
    Zhu_Lian: {
      seconds: 1,
      parts: {
        left: { angle: [0, 90, 90], opacity: [1, 1, 0] },
        right: { angle: [0, -90, -90], opacity: [1, 1, 0] },
        slats: { times: [0, 0.5, 1], scaleY: [0, 0, 1], opacity: [0, 1, 1] },
      },
    },
  },
);

/**
 * The first number of a `box` is the group that the `drop` rules of `dragHua2` are keyed by: 0 for
 * the characters and meat, 1 for the poodles, 2 for small flowers, 3 for bunch and curtain, 4 for
 * the space between the two. A changed number sends a drop to another rule. `meat` and `HuaShu`
 * wait at the place of `Hua`, tiny and transparent, so they seem to grow out of it. `Broken`
 * speaks as the girl because `GouGirl` has faded out by then.
 */
export const scene = prefab(
  'Level_20',
  use(level20, { md }),
  size(750, 1334),
  node('backdrop', backdrop('lovers-bridge')),
  node('between', at(between.x, between.y), box(4, 500, 330)),
  node(
    'Gou',
    at(70, -335),
    shadow(150),
    speaks('dog'),
    figure(
      actor('dog', {
        Gou_Stand: idle(),
        talk: cry(1.2),
        Gou_XianQi: refuse(),
        full: adore(),
      }),
      'Gou_Stand',
      190,
    ),
    button(click(level20, 'clickSingle')),
  ),
  node(
    'GouMan',
    at(-165, bridge),
    shadow(180),
    figure(
      actor('poodle', {
        Gou_Stand: brown(idle()),
        Gou_XianQi: brown(refuse()),
        NanGou_DaZhaoHu: brown(hello),
      }),
      'Gou_Stand',
      tall,
    ),
    button(click(level20, 'clickGou')),
    box(1),
    node('heat', hidden, at(0, 262), picture('red-heart', 70)),
  ),
  node(
    'GouGirl',
    at(165, bridge),
    shadow(180),
    speaks('girl'),
    figure(
      actor('poodle', {
        Gou_Stand: left(idle()),
        Gou_XianQi: left(refuse()),
        NvGou_DaZhaoHu: left(hello),
      }),
      'Gou_Stand',
      tall,
    ),
    button(click(level20, 'clickGou1')),
    box(1),
    node('hudiejie', hidden, at(-40, 232), picture('ribbon', 80)),
  ),
  node('Aixin', hidden, layer(3), at(0, 260), figure(effect('hearts'), 'animation', 340)),
  node('dust', hidden, layer(3), at(0, 120), figure(effect('dust'), 'animation', 420)),
  node('Broken', hidden, layer(3), at(0, 120), speaks('girl'), picture('broken-heart', 170)),
  node('bowl', at(170, -330), picture('dog-bowl', 90)),
  node(
    'Hua',
    at(-190, -385),
    tint(bud),
    brush('花#e0568a', 140),
    box(0, 90, 90),
    dragHua2,
    ...aroundFlower.map(([x, y], i) =>
      node(
        `h${i + 1}`,
        hidden,
        opacity(0),
        tint(bud),
        at(x, y),
        // Small enough that a thumb still finds the one in the middle.
        brush('花#e0568a', 104),
        box(2, 50, 50),
        dragHua2,
      ),
    ),
  ),
  node(
    'Guo',
    at(285, -445),
    brush('锅#4a5a70', 140),
    box(0, 110, 110),
    dragHua2,
    ...tower.map(([y, width], i) =>
      node(`g${i + 1}`, hidden, opacity(0), at(0, y), brush('锅#4a5a70', width)),
    ),
  ),
  ...tower.map((_, i) =>
    node(`GuoEf${i + 1}`, hidden, at(285, -370), figure(effect('poof', undefined, 'Guo'))),
  ),
  node('Zhu', at(85, -445), brush('竹#4f9a4a', 150), box(0, 110, 110), dragHua2),
  node('ZhuLian', hidden, at(85, -445), figure(curtain, 'stand', 150)),
  node(
    'Zhu1',
    hidden,
    layer(2),
    at(85, -430),
    picture('bamboo-curtain', 190),
    box(3, 120, 120),
    dragHua2,
  ),
  node(
    'meat',
    hidden,
    opacity(0),
    scale(0.1),
    at(-190, -385),
    brush('肉', 210),
    box(0, 130, 130),
    dragHua2,
  ),
  node(
    'HuaShu',
    hidden,
    opacity(0),
    scale(0.1),
    layer(1),
    at(-190, -385),
    picture('sticker:bouquet', 230),
    box(3, 130, 130),
    dragHua2,
  ),
  guangGuang,
);
