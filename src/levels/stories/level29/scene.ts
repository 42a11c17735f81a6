/*
 * Builds the kitchen in which 套 hides a trap, and gives level29 the nodes and clips it works with.
 * Characters are cut into strokes here, so that 大 can leave 套, lose its first stroke and turn into
 * 夹 by swapping parts within one figure. The level finds nodes by path and starts clips by name,
 * both plain strings, so renaming one here means changing it in level29 and mouseGo too. What
 * appears later is already in the tree, but hidden.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, figure } from '../../../kit/figures';
import {
  eat,
  feeling,
  idle,
  laugh,
  left,
  ouch,
  pour,
  refuse,
  run,
  sleep,
  talk,
  tremble,
} from '../../../kit/motions';
import { brush, strokes, strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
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
  use,
} from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragXFG, trapTag } from './dragXFG';
import { level29 } from './level29';
import { mouseGo } from './mouseGo';

/**
 * Shared by the two halves of 套, strokes 0-2 in DaZi and 3-9 in its parent. With the same width
 * they join into one character until DaZi is pulled out.
 */
const width = 230;
const steel = '#6f86ad*34';
const ice = '#7fd0ff*24';
const grain = '#d99a2b*20';

/**
 * The walking clip is named in the legs of mouseGo, the other ones mostly in level29, which also
 * picks Shu_Zhuang_L or Shu_Zhuang_R by the side on which 套 stands.
 */
const mouse = actor('mouse', {
  Shu_Stand: idle(1.2),
  Shu_Pao: run(0.35),
  Shu_Chi: eat(1, 'cooked-rice'),
  Shu_Xiu: refuse(0.9),
  Shu_Zhuang_L: left(ouch()),
  Shu_Zhuang_R: ouch(),
  Shu_Jia: feeling('cry', tremble()),
});

/**
 * Copies the clip and adds the loop, leaving the one it was given unchanged.
 */
const again = (clip: Clip): Clip => ({ ...clip, loop: true });
/**
 * The state after the change: the legs of 大 are invisible, while jaws and board take part without
 * a movement of their own. The trap's later clips spread this first and may then name `jaws`
 * again, as Jia_Dou and Jia_Jia do. In the other order the empty entry would win and the jaws
 * would stand still.
 */
const open: Clip['parts'] = { legs: { opacity: [0] }, jaws: {}, board: {} };

/** 大 without its first stroke, which is a piece of its own, until it is a trap. */
const da = ensemble(
  {
    board: { picture: 'trap-board', at: [0, -104], width: 230, hidden: true },
    legs: `loose:大/1-2${ice}`,
    jaws: { picture: `loose:夹/0-5${steel}`, hidden: true },
  },
  {
    Tao_Stand: { seconds: 1, parts: {} },
    Da_Bian: {
      seconds: 0.4,
      parts: { legs: { scaleX: [0.6, 1.15, 1], scaleY: [0.4, 1.2, 1] } },
    },
    Da_Jia: {
      seconds: 0.45,
      parts: {
        legs: { times: [0, 0.4], opacity: [1, 0] },
        jaws: { times: [0.2, 0.7, 1], scaleX: [0, 1.25, 1], scaleY: [0, 1.25, 1] },
        board: { times: [0.2, 0.8], scaleX: [0, 1], scaleY: [0, 1] },
      },
    },
    Jia_Stand: again({ seconds: 1, parts: open }),
    Jia_Dou: { seconds: 0.6, parts: { ...open, jaws: { angle: [0, 5, -5, 3, 0] } } },
    Jia_Jia: {
      seconds: 0.4,
      parts: { ...open, jaws: { scaleX: [1, [0.5, 'faster'], 0.72], scaleY: [1, 1.1, 1] } },
    },
  },
);

/** Two strokes at a time. */
const bites = ensemble(
  { a: `loose:米/0-1${grain}`, b: `loose:米/2,5${grain}`, c: `loose:米/3-4${grain}` },
  {
    Mi_Chi1: {
      seconds: 1,
      parts: { a: { scaleX: [1, 0], scaleY: [1, 0] }, b: { angle: [0, 9, 0] } },
    },
    Mi_Chi2: {
      seconds: 0.9,
      parts: {
        a: { opacity: [0] },
        b: { times: [0, 0.5], scaleX: [1, 0], scaleY: [1, 0] },
        c: { times: [0.3, 1], scaleX: [1, 0], scaleY: [1, 0] },
      },
    },
  },
);

/**
 * The first number of a box is its tag, and the keys of mouseGo.meets refer to it: 1 is 套, 2 the
 * rice and 3 the 药, while the mouse itself has 0. A changed tag would lead the mouse to the wrong
 * reaction or to none. The trap has a tag of its own that is not among those keys. Position and
 * layer count as well: the mouse, the rice and 药 are direct children, so level29 can compare and
 * set their positions without converting them.
 */
export const scene = prefab(
  'Level_29',
  use(level29, { md }),
  size(750, 1334),
  node('backdrop', backdrop('mouse-kitchen')),
  node('sign', at(208, -200), picture('day-off-sign', 150)),
  node(
    'Mao',
    at(214, -500),
    shadow(210),
    speaks('cat'),
    figure(
      actor('cat', { Mao_Shui: left(sleep()), Mao_Kan: left(talk()), Mao_Xiao: left(laugh()) }),
      'Mao_Shui',
      230,
    ),
    button(click(level29, 'clickMao')),
  ),
  node(
    'Tao',
    at(-130, 356),
    strokesInSquare('套', `3-9${ice}`, width),
    box(1, 170, 150, 4, 56),
    size(220, 210),
    dragXFG,
    node('DaZi', strokes('套', `0-2${ice}`, width), thumb(110), dragXFG),
    node(
      'Tao_Da',
      hidden,
      layer(1),
      figure(da, 'Tao_Stand', 230),
      // The board as well.
      box(trapTag, 240, 270, 0, -30),
      dragXFG,
      node('JiaShang', hidden, layer(1), strokes('大', `0${ice}`, 230), thumb(130), dragXFG),
      node(
        'Mi',
        hidden,
        layer(1),
        at(0, -70),
        picture('cooked-rice', 84),
        // Above the whole trap.
        node('mouth', at(0, 170), size(2, 2), speaks('boy')),
      ),
    ),
  ),
  node(
    'Shu',
    layer(2),
    at(286, 182),
    figure(mouse, 'Shu_Stand', 120),
    box(0, 80, 70, 0, 40),
    mouseGo,
    node('mouth', size(100, 120), anchor(0.5, 0), speaks('tiny')),
  ),
  node(
    'Mi',
    layer(3),
    at(-30, -400),
    speaks('boy'),
    brush(`米${grain}`, 170),
    box(2, 110, 110),
    dragXFG,
    node('poisoned', hidden, opacity(0), brush('米#8f4fd0*20', 170)),
  ),
  node('Mi1', hidden, figure(bites, undefined, 170)),
  node('Yao', layer(3), at(-236, -400), brush('药#5fae4a*20', 170), box(3, 110, 110), dragXFG),
  node(
    'Yao1',
    hidden,
    layer(4),
    figure(actor('test-tube', { Yao_Shui: pour(1, 'droplet', 'none') }), 'Yao_Shui', 110),
  ),
  guangGuang,
);
