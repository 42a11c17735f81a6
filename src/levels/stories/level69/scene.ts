/*
 * Builds the shop as a tree of nodes for level69 to show, hide and move by name. The names also
 * choose the behaviour: dragJingShang has its rules under 'he_1', 'shi', 'gaoCopy1' and so on.
 * Boxes are seen from the start, and what they hold is hidden at the same spots until the level
 * lets it out.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure, person } from '../../../kit/figures';
import {
  cry,
  feeling,
  idle,
  kick,
  laugh,
  left,
  refuse,
  run,
  stamp,
  talk,
  think,
} from '../../../kit/motions';
import { brush } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import {
  anchor,
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  scale,
  size,
  thumb,
  use,
} from '../../../stage/scene';
import { alsoUses, box, picture, text } from '../../../stage/words';
import { dragJingShang } from './dragJingShang';
import { jade, level69 } from './level69';

/** Where boxes stand and things lie. */
const [top, wide] = [-262, 164];
/**
 * One place serves a box and its content: the stone is in the first, the gold in the second, the
 * cake in the third.
 */
const places = [-290, -120, 50];

/**
 * Times are shares of the clip. In He_XianKai the base squashes and springs back by 0.6, while the
 * lid flies up and stays solid until 0.7, then fades. The base is still there at the end, and
 * `appears` fades it out with the whole box.
 */
const blindBox = (i: number) =>
  ensemble(
    { base: `blind-base-${i}`, lid: `blind-lid-${i}` },
    {
      He_Stand: { seconds: 1, parts: {} },
      He_Huang: {
        seconds: 0.4,
        parts: {
          base: { angle: [0, -4, 4, 0] },
          lid: { angle: [0, -9, 8, 0], y: [0, 16, 4, 0] },
        },
      },
      He_XianKai: {
        seconds: 1,
        parts: {
          base: { times: [0, 0.2, 0.4, 0.6], scaleY: [1, 0.86, 1.06, 1] },
          lid: {
            times: [0, 0.2, 0.7, 1],
            y: [0, -6, [190, 'slower'], 230],
            x: [0, 0, 50, 70],
            angle: [0, 0, -50, -80],
            opacity: [1, 1, 1, 0],
          },
        },
      },
    },
  );

/** What it costs now. */
const price = (name: string, sum: string, ...more: Parameters<typeof node>[1][]): NodeData =>
  node(
    name,
    ...more,
    at(0, -96),
    picture('sweet-tag', 136),
    // Beside the hole of the tag.
    node('sum', at(12, 1), text(sum, sum.length > 4 ? 26 : 30, { ink: '#9a3a1c' })),
  );

/**
 * The keys are the names level69 plays. 'animation' is his refusal of the gold. All but the run
 * are wrapped in `left`; he runs off to the right.
 */
const clips = {
  Shang_Stand: left(idle()),
  Shang_DianJi: left(stamp()),
  Shang_YiHuo: left(think(1.4)),
  Shang_Ti: left(kick()),
  Shang_Heng: left(feeling('sly', laugh())),
  Shang_Pao: run(),
  animation: left(refuse(1.2)),
  Shang_Die: left(feeling('dizzy', idle())),
  Shang_Ku: left(cry()),
};

/**
 * The order matters: 'TestDot' comes after the girl and the bench but before the merchant, the
 * boxes and the things, so the knife gets the fingers that these do not take. The first number of
 * the merchant's box, 3, is the one dragJingShang waits to touch. Stone, gold and cake start at
 * scale 0 because `appears` makes them grow, while the halves have full size, as they take the
 * place of a cake already there. Of two prices, 'dear' stays hidden until a cut swaps it with
 * 'cheap'.
 */
export const scene = prefab(
  'Level_69',
  use(level69, { md }),
  size(750, 1334),
  node('backdrop', backdrop('box-shop')),
  node(
    'seller',
    at(-122, -384),
    speaks('girl'),
    figure(person('student', { stand: idle(), talk: talk(1.4), glad: laugh() }), 'stand', 480),
  ),
  node('bench', at(-122, -396), picture('shop-bench', 545)),
  // A finger that begins beside all things holds the knife.
  node('TestDot', size(1000, 1100)),
  node(
    'shang',
    at(262, -480),
    speaks('man'),
    shadow(150),
    figure(person('boss', clips), 'Shang_Stand', 370),
    box(3, 116, 300, 0, 170),
    button(click(level69, 'shangBtnEvent')),
    node('cream', hidden, layer(1), at(12, 258), picture('cream-splash', 130)),
  ),
  ...places.map((x, i) =>
    node(
      `he_${i + 1}`,
      at(x, top),
      figure(blindBox(i + 1), 'He_Stand', wide),
      thumb(150),
      dragJingShang,
    ),
  ),
  node(
    'shi',
    hidden,
    at(places[0], top),
    scale(0),
    brush('石#7f8794*26', 150),
    box(4, 100, 100),
    dragJingShang,
    price('cheap', '1元'),
    price('dear', '8000元', hidden),
    alsoUses(jade),
  ),
  node(
    'jin',
    hidden,
    at(places[1], top),
    scale(0),
    brush('金#e09a12*26', 150),
    box(5, 100, 100),
    dragJingShang,
    price('cheap', '500元'),
  ),
  node(
    'gao',
    hidden,
    at(places[2], top),
    scale(0),
    brush('糕#b5562e*22', 168),
    box(6, 110, 110),
    dragJingShang,
    price('cheap', '10元'),
    price('dear', '1000元', hidden),
  ),
  ...(
    [
      ['gaoCopy1', '糕/0-5#b5562e*22', 12, -44],
      ['gaoCopy2', '糕/6-15#b5562e*22', 13, 26],
    ] as const
  ).map(([name, part, tag, x]) =>
    node(
      name,
      hidden,
      at(places[2] + x, top),
      brush(part, 168),
      thumb(110),
      box(tag, 80, 100),
      dragJingShang,
      price('dear', '10万元', scale(0.76)),
    ),
  ),
  node('ef', hidden, layer(2), figure(effect('sparks'), 'animation', 260)),
  node('knife', layer(3), at(-318, -452), anchor(0.2, 0.2), picture('kitchen-knife', 96)),
  guangGuang,
);
