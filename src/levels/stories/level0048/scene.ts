import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, effect, figure } from '../../../kit/figures';
import { hop, sway } from '../../../kit/motions';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, opacity, prefab, size, turn, use } from '../../../stage/scene';
import { picture, text } from '../../../stage/words';
import { level0048 } from './level0048';
import { poem } from './poem';

const beaks = (...frames: number[]) => frames.map((frame) => `goose-head-${frame}`);
const paddles = (far: number): Clip['parts'] => ({
  footL: { angle: [0, far, 0, -far, 0] },
  footR: { angle: [0, -far, 0, far, 0] },
});
const bobs: Moves = { y: [0, 7, 0] };

/** Its neck sings, its body floats, its feet paddle. */
const goose = ensemble(
  {
    footL: { picture: 'goose-foot', at: [-34, -66], width: 78, foot: 1 },
    footR: { picture: 'goose-foot', at: [54, -66], width: 78, foot: 1 },
    head: { picture: 'goose-head-0', at: [158, -50], width: 260, foot: 0 },
    body: { picture: 'goose-body', width: 400 },
  },
  {
    Er_Stand: {
      seconds: 2.4,
      loop: true,
      parts: { head: { ...bobs, angle: [0, 2, 0] }, body: bobs, ...paddles(16) },
    },
    Er_Zhang: {
      seconds: 0.34,
      parts: {
        head: {
          times: [0, 0.3, 0.44, 0.59, 1],
          picture: beaks(0, 0, 1, 2, 2),
          angle: [0, -5, -5, 4, 0],
        },
        body: { scaleY: [1, 0.96, 1.03, 1] },
      },
    },
    Er_Le: {
      seconds: 0.9,
      parts: {
        head: { angle: [0, -8, 8, -8, 8, 0], picture: beaks(2) },
        body: { angle: [0, 3, -3, 3, 0] },
        ...paddles(30),
      },
    },
    Er_Ge: {
      seconds: 1.3,
      parts: {
        head: {
          angle: [0, 16, 22, 20, 0],
          scaleY: [1, 1.12, 1.2, 1.16, 1],
          picture: beaks(1, 2, 2, 2, 1),
        },
        body: { angle: [0, 4, 5, 4, 0] },
      },
    },
    Er_Fu: {
      seconds: 1.3,
      parts: {
        head: { y: [0, 26, -6, 18, 0], angle: [0, -4, 4, 0], picture: beaks(1) },
        body: { y: [0, 26, -6, 18, 0], scaleX: [1, 1.04, 0.98, 1] },
        ...paddles(10),
      },
    },
    Er_Bo: {
      seconds: 1.3,
      parts: {
        head: { x: [0, 12, -6, 12, 0], picture: beaks(1) },
        body: { x: [0, 12, -6, 12, 0] },
        footL: { angle: [0, 50, -50, 50, -50, 0] },
        footR: { angle: [0, -50, 50, -50, 50, 0] },
      },
    },
    Er_Pai: {
      seconds: 0.5,
      parts: {
        head: { y: [0, 30, 0], angle: [0, -6, 0], picture: beaks(2) },
        body: { y: [0, 30, 0], scaleY: [1, 1.14, 0.94, 1], angle: [0, -4, 0] },
        ...paddles(40),
      },
    },
  },
);

const child = actor('goose-child', { Xiao_Stand: sway(1.6), Xiao_Tiao: hop(0.4) });

/** Written from right to left and from top to bottom, as it always was. */
const letters = poem.flatMap(({ words }, column) =>
  [...words].map((word, row) => {
    const [x, y] = [98 - column * 65, 130 - row * 64];
    return node(
      `zi${column + 1}-${row + 1}`,
      at(x, y),
      text(word, 54, { ink: '#b8342c' }),
      opacity(38),
    );
  }),
);

export const scene = prefab(
  'Level_48',
  use(level0048, { md }),
  size(750, 1334),
  node('backdrop', backdrop('goose-pond')),
  node(
    'luoZi',
    at(-206, 300),
    size(310, 150),
    button(click(level0048, 'clickNest')),
    ...[-104, -52, 0, 52, 104].map((x, i) =>
      node(`egg${i + 1}`, at(x, 12 + (i % 2) * 10), turn(x / -12), picture('goose-egg', 62)),
    ),
  ),
  node('nest', at(-206, 266), picture('goose-nest', 320)),
  node(
    'shi',
    at(214, 274),
    picture('goose-paper', 290),
    button(click(level0048, 'clickPaper')),
    node('words', ...letters),
  ),
  node('splash', hidden, at(-100, -270), figure(effect('splash'), 'animation', 460)),
  node(
    'er',
    at(-100, -176),
    figure(goose, 'Er_Stand', 256),
    size(380, 250),
    button(click(level0048, 'clickEr')),
    ...[1, 2, 3, 4].map((i) =>
      node(`label${i}`, hidden, layer(2), at(250, 200), picture('loose:鹅#f2711c*24', 120)),
    ),
    node(
      'gagaga',
      hidden,
      layer(2),
      at(-112, 200),
      turn(8),
      text('嘎嘎嘎！', 74, { ink: '#f2711c' }),
    ),
    node('voice', at(40, 270), size(120, 40), speaks('girl')),
  ),
  node('mouth', at(74, 34), size(210, 180), button(click(level0048, 'clickMouth'))),
  node('ripples', at(-100, -318), picture('goose-water', 460)),
  node('notes', hidden, layer(1), at(90, 170), figure(effect('notes'), 'animation', 260)),
  node('petals', hidden, layer(2), at(0, 120), figure(effect('petals'), 'animation', 620)),
  node(
    'children',
    speaks('tiny'),
    ...[-264, -132, 0, 132, 264].map((x, i) =>
      node(
        `xiao${i + 1}`,
        hidden,
        at(x, -476 + (i % 2) * 26),
        figure(child, 'Xiao_Stand', 118),
        button(click(level0048, 'clickChild', `${i + 1}`)),
      ),
    ),
  ),
  node(
    'shuiEr',
    node(
      'left',
      at(-178, -410),
      picture('goose-reeds-1', 400),
      button(click(level0048, 'clickReeds')),
    ),
    node(
      'right',
      at(178, -410),
      picture('goose-reeds-2', 400),
      button(click(level0048, 'clickReeds')),
    ),
  ),
  guangGuang,
);
