/*
 * Lays out the pond and gives the goose its two clips, one for floating and one for opening the
 * beak. The level class finds the nodes by name and starts the clips by name, so a name changed
 * here must change there as well. Taps on the body and on the separate mouth area go to two
 * different methods of that class.
 */
import { ensemble } from '../../../kit/ensemble';
import { figure } from '../../../kit/figures';
import { backdrop } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, prefab, size, turn } from '../../../stage/scene';
import { picture, text } from '../../../stage/words';
import { level0048 } from './level0048';

/**
 * In Er_Zhang the four frames 0, 0, 1, 2 belong to the four times: the beak stays shut for 0.1 of
 * the 0.2 seconds, then opens in two steps.
 */
const beaks = (...frames: number[]) => frames.map((frame) => `goose-head-${frame}`);
/**
 * The feet swing against each other: at 16, one is at 16 while the other is at -16. Both start and
 * end at 0, so the loop closes without a jerk.
 */
const paddles = (far: number): Clip['parts'] => ({
  footL: { angle: [0, far, 0, -far, 0] },
  footR: { angle: [0, -far, 0, far, 0] },
});
/**
 * Head and body share these moves, or the neck would come apart from the body.
 */
const bobs: Moves = { y: [0, 7, 0] };

/** Its body floats, its feet paddle, and its beak opens in three steps. */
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
      seconds: 0.2,
      parts: { head: { times: [0, 0.5, 0.75, 1], picture: beaks(0, 0, 1, 2) } },
    },
  },
);

/**
 * The eggs drop in the order of their nodes, from left to right. There are two labels because a
 * breath floats for 1 second while the next can begin after 0.8, so the level uses them in turn.
 */
export const scene = prefab(
  'Level_48',
  level0048,
  size(750, 1334),
  node('backdrop', backdrop('goose-pond')),
  node(
    'luoZi',
    at(-206, 300),
    size(310, 150),
    ...[-104, -52, 0, 52, 104].map((x, i) =>
      node(`egg${i + 1}`, at(x, 12 + (i % 2) * 10), turn(x / -12), picture('goose-egg', 62)),
    ),
  ),
  node('nest', at(-206, 266), picture('goose-nest', 320)),
  node(
    'er',
    at(-100, -176),
    figure(goose, 'Er_Stand', 256),
    size(380, 250),
    button(click(level0048, 'clickEr')),
    ...[1, 2].map((i) =>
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
  ),
  node('mouth', at(74, 34), size(210, 180), button(click(level0048, 'clickMouth'))),
  node('ripples', at(-100, -318), picture('goose-water', 460)),
  node(
    'shuiEr',
    node('left', at(-178, -410), picture('goose-reeds-1', 400)),
    node('right', at(178, -410), picture('goose-reeds-2', 400)),
  ),
);
