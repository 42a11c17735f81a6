/*
 * Builds the node tree of the level and binds it to the level class, whose clickYang and clickNiu
 * the buttons call. The animals are figures made from the strokes of their own characters, and
 * each figure gets a table that turns clip names into motions. Whatever appears later is already
 * in the tree, hidden or at opacity 0. The names given to nodes and clips are the handles by which
 * other code reaches them.
 */
import { speaks } from '../../../kit/captions';
import { effect, figure, letter, person } from '../../../kit/figures';
import {
  feeling,
  flush,
  idle,
  laugh,
  lunge,
  run,
  shatter,
  startle,
  strike,
  walk,
  wobble,
} from '../../../kit/motions';
import { strokes } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import {
  anchor,
  at,
  hidden,
  layer,
  node,
  opacity,
  prefab,
  size,
  thumb,
  turn,
  use,
} from '../../../stage/scene';
import { glyph, picture } from '../../../stage/words';
import { hole } from './hole';
import { level65 } from './level65';

/**
 * Shared by the sheep and the loose pieces, so that both look like the same wool. It is pasted
 * straight into the stroke text of the bones, as in "0-2#fff6e6*36", and must therefore stay a
 * colour with a leading hash.
 */
const wool = '#fff6e6';
/** The ground on which the fence stands, and the middle of its hole. */
const ground = -160;
/**
 * The drop target, the four pieces and the mended sheep all sit at this height, so moving the
 * fence or its hole moves them together.
 */
const middle = ground + hole.y;

const clips = {
  Yang_Stand: idle(),
  Yang_Jiao: laugh(0.8),
  Yang_Pao: run(),
  Yang_Mang: feeling('dizzy', wobble(0.9)),
  Yang_SanJia: shatter(0.5),
  Yang_KanMen: feeling('laugh', idle()),
};
/**
 * The limbs split the character into strokes 0-2, 3, 4 and 5, the same four groups that the bones
 * use. Change one split and the other must follow, or the pieces no longer match the sheep.
 */
const sheep = letter('羊', clips, {
  strokes: {
    colour: wool,
    weight: 62,
    face: [0, 34],
    limbs: [
      { role: 'legL', strokes: '5', joint: [0, 40] },
      { role: 'body', strokes: '4', joint: [0, -90] },
      { role: 'body', strokes: '3', joint: [0, -90] },
      { role: 'body', strokes: '0-2', joint: [0, -90] },
    ],
  },
});
/**
 * The charging clip spreads both the parts and the icon again, because a plain override would drop
 * the remaining movement of the run and leave nothing but the colour.
 */
const bull = letter(
  '牛',
  {
    Niu_Stand: idle(1.4),
    Bian: flush('#ff8a70', 0.8),
    Zhuang_01: {
      ...run(0.4),
      parts: { ...run(0.4).parts, icon: { ...run().parts.icon, colour: ['#ff8a70'] } },
    },
    Zhuang_02: lunge(0.5),
  },
  {
    mood: 'angry',
    strokes: {
      colour: '#8a4a2c',
      weight: 56,
      face: [0, 10],
      limbs: [
        { role: 'legL', strokes: '3', joint: [0, 40] },
        { role: 'body', strokes: '1,2', joint: [0, -90] },
        { role: 'ear', strokes: '0', joint: [-40, 60] },
      ],
    },
  },
);

/**
 * An idle stance with both hands drawn to the middle, 34 from either side. The other parts of idle
 * are spread in again, since naming parts anew replaces the whole object.
 */
const shy = {
  ...idle(),
  parts: { ...idle().parts, handL: { x: [34], y: [4] }, handR: { x: [-34], y: [4] } },
};

/**
 * The red shorts exist in several copies: worn on the man, loose as peopleBrief, one on each sheep
 * and one on the bull. Only the worn copy shows at the start.
 */
export const scene = prefab(
  'Level_65',
  use(level65, { md }),
  size(750, 1334),
  node('backdrop', backdrop('sheepfold')),
  ...[
    [-240, 262],
    [236, 268],
  ].map(([x, y], i) =>
    node(
      `Sheep${i + 1}`,
      at(x, y),
      figure(sheep, 'Yang_Stand', 200),
      button(click(level65, 'clickYang')),
      node('cleat', layer(1), at(0, 40), turn(180), opacity(0), picture('red-shorts', 150)),
    ),
  ),
  node('hut', at(36, 390), size(170, 150)),
  node('mouth', size(200, 200), speaks('tiny')),
  node('gate', layer(1), at(0, ground), anchor(0.5, 0.026), picture('sheep-fence', 1000)),
  node('gateSheldNode', at(0, middle), size(330, 330)),
  ...['0-2', '3', '4', '5'].map((part, i) =>
    node(
      `bone${i + 1}`,
      hidden,
      layer(3),
      thumb(110),
      strokes('羊', `${part}${wool}*36`, hole.width, 0, middle),
    ),
  ),
  node(
    'winNode',
    hidden,
    layer(3),
    at(0, middle),
    figure(sheep, 'Yang_KanMen', hole.width),
    node(
      'sign',
      at(-250, -20),
      picture('fold-sign', 130),
      node('lao', at(0, -26), glyph('牢', 84)),
    ),
    node('stars', figure(effect('stars'), 'animation', 420)),
  ),
  node(
    'Ren',
    layer(2),
    at(-210, -500),
    speaks('man'),
    shadow(140),
    figure(
      person('peasant', {
        Ren_Stand: idle(),
        animation: walk(),
        qiao: strike(0.8, 'hammer'),
        Tuo: startle(),
        Tuo_Stand: feeling('sad', shy),
        Ren_Le: laugh(),
      }),
      'Ren_Stand',
      340,
    ),
    node('worn', layer(1), at(0, 116), picture('red-shorts', 150)),
  ),
  node(
    'DouNiu',
    layer(2),
    at(205, -390),
    speaks('demon'),
    shadow(200, 0, -100),
    figure(bull, 'Niu_Stand', 270),
    button(click(level65, 'clickNiu')),
    node('prize', hidden, at(-30, 90), turn(160), picture('red-shorts', 120)),
  ),
  node('peopleBrief', hidden, layer(3), thumb(120), picture('sticker:red-shorts', 170)),
  guangGuang,
);
