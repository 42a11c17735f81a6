import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, figure, person } from '../../../kit/figures';
import { cheer, faint, idle, left, talk, walk, wobble } from '../../../kit/motions';
import { brush, looseInSquare, strokes, strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, nearer } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { anchor, at, hidden, layer, node, prefab, size, use } from '../../../stage/scene';
import { area, box, glyph, picture } from '../../../stage/words';
import { dragLou } from './dragLou';
import { level11 } from './level11';

/**
 * One size for the strokes of 绳, its parts, its rims and the humming 电, so that they lie exactly
 * over each other. The list below is read by index: rim() adds 1 when 纟 is gone and 2 when 口 is
 * gone, so 3 is 电 alone and the order must stay.
 */
const rope = 184;
/** What can be left of 绳: all of it, without 纟, without 口, and 电. */
const remains = ['绳', '绳/3-10', '绳/0-2,6-10', '绳/6-10'];

/**
 * level11 plays these clips by name. Both falls look the same, but each wrong way asks for its
 * own.
 */
const man = person('clerk', {
  stand: idle(),
  talk: talk(),
  walk: walk(),
  level_11_ren1: left(faint(1.4)),
  level_11_ren2: left(faint(1.4)),
  level_11_ren3: cheer(),
});

/** 电 hums, glows and sends its spark over to the lift. */
const current = ensemble(
  {
    dian: 'loose:绳/6-10',
    spark: { picture: 'high-voltage', at: [60, -20], width: 70, hidden: true },
  },
  {
    Dian: {
      seconds: 1.8,
      parts: {
        dian: {
          x: [0, -3, 3, -3, 3, -3, 3, 0],
          colour: ['#ffd94a', '#ffffff', '#ffd94a', '#ffffff'],
        },
        spark: { x: [0, 60, 0, 60, 0, 60, 0], opacity: [0, 1, 0, 1, 0, 1, 0] },
      },
    },
  },
);

/** Tied to the eaves; its loose end swings. */
const hangingRope = ensemble(
  { rope: { picture: 'hanging-rope', at: [0, 414], width: 76, foot: 1 } },
  { Sheng: { seconds: 0.9, loop: true, parts: { rope: { angle: [0, -7, 7, 0] } } } },
);

/**
 * The numbers in box are the keys of the drop rules in dragLou: 0 is another piece, 1 the wall
 * below the man, 2 the place of the lift. Sheng2 stands at the very position of Sheng3, because
 * clickDianTi hides one and shows the other in the same moment. Of the rims only the first starts
 * visible, matching a 绳 that is still whole.
 */
export const scene = prefab(
  'Level_11',
  use(level11, { md }),
  size(750, 1334),
  nearer(
    1.2,
    -80,
    node('backdrop', backdrop('flats')),
    node('lamp', at(278, -190), anchor(0.5, 0), picture('street-lamp', 90)),
    node('bench', at(-190, -290), anchor(0.5, 0), picture('bench', 230)),
    // All of the wall below him.
    node('wrongWay', at(208, 0), size(254, 200), box(1)),
    node('liftPlace', at(-45, -70), size(90, 200), box(2)),
    node('Sheng1', hidden, at(184, 20), figure(hangingRope)),
    node(
      'Ti1',
      hidden,
      at(250, -120),
      figure(actor('long-ladder', { Ti: wobble(0.9) }), undefined, 110),
    ),
    node(
      'DianTi',
      hidden,
      at(-45, -122),
      area(108, 100, '#eef3f6', 10),
      anchor(0.5, 0),
      button(click(level11, 'clickDianTi')),
      node('word', at(0, 50), glyph('梯', 92)),
    ),
    node('call', at(33, 0), size(88, 130), button(click(level11, 'callLift'))),
    node('Sheng2', hidden, at(-205, -30), figure(current, undefined, rope)),
    node(
      'Sheng3',
      at(-205, -30),
      strokesInSquare('绳', '6-10', rope),
      box(0, 90, 90),
      dragLou,
      node(
        'rims',
        layer(-1),
        ...remains.map((strokes, i) =>
          node(`${i}`, ...(i ? [hidden] : []), looseInSquare(strokes, rope)),
        ),
      ),
      node('sheng_3', strokes('绳', '0-2', rope), dragLou),
      node('sheng_4', strokes('绳', '3-5', rope), dragLou),
    ),
    node(
      'He',
      at(110, 133),
      figure(man, 'stand', 230),
      speaks('man'),
      button(click(level11, 'clickHe')),
    ),
    node('Ti2', at(150, -275), brush('梯', 180), box(0, 90, 90), dragLou),
  ),
  guangGuang,
);
