/*
 * Builds the stage on which level23 acts: the bull, the dressed man and his undressed double.
 * Clips are defined first and handed to figures, which the level then plays by node and clip name.
 * Node names and nesting therefore have to agree with the paths in level23, such as 'Ren/ren_5'.
 * Buttons lead taps straight to its methods, while the clothes and shorts take touches through
 * dragRen.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { figure, letter } from '../../../kit/figures';
import { feeling, laugh, motion, startle, tremble } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import { at, hidden, layer, node, prefab, size, use } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { dragRen } from './dragRen';
import { level23 } from './level23';

const width = 370;
/**
 * Shared by Ren and Ren1, so that the double appears exactly where the body is hidden.
 */
const man = at(-178, -315);

/** Under his clothes he keeps still. */
const blink: Clip = {
  ...motion(3, { face: { times: [0, 0.9, 0.95], picture: ['', 'blink', ''] } }),
  loop: true,
};
/**
 * One figure serves both nodes: Ren's body uses Ren_Stand, and Ren1 the other clips.
 */
const bare = letter(
  '人',
  {
    Ren_Stand: blink,
    Dou_01: feeling('wow', startle()),
    Dou_02: feeling('sad', tremble()),
    Xiao: laugh(),
  },
  { mood: 'smile' },
);

const again = (clip: Clip): Clip => ({ ...clip, loop: true });
/**
 * Once Bian has turned the character into an animal, each later clip keeps ink and eyes at opacity
 * 0, so that only the bull part is seen.
 */
const asBull = (moves: Clip['parts'][string], seconds: number): Clip => ({
  seconds,
  parts: { bull: moves, ink: { opacity: [0] }, eyes: { opacity: [0] } },
});

/** 牛 is patient until somebody calls him. */
const bull = ensemble(
  {
    ink: 'part:牛/0-3#7a4326*56',
    eyes: { picture: 'eyes:sly', at: [-8, 66], width: 80 },
    bull: { picture: 'flip:ox', at: [0, 0], width: 250, hidden: true },
  },
  {
    Niu_Stand: again({
      seconds: 1.6,
      parts: { ink: { angle: [-2, 2, -2] }, eyes: { x: [2, -2, 2], y: [0, 2, 0] } },
    }),
    Bian: {
      seconds: 0.8,
      parts: {
        ink: { times: [0, 0.3, 0.5], scaleX: [1, 1.25, 0], scaleY: [1, 1.25, 0] },
        eyes: {
          times: [0, 0.3, 0.5],
          picture: ['eyes:angry'],
          scaleX: [1, 1.4, 0],
          scaleY: [1, 1.4, 0],
        },
        bull: { times: [0.4, 0.7, 1], scaleX: [0, 1.2, 1], scaleY: [0, 1.2, 1] },
      },
    },
    Pao: again(asBull({ angle: [0, 8, 0], x: [0, 12, 0], y: [0, -4, 0] }, 0.5)),
    Zhuang_01: again(asBull({ angle: [8, -4, 8], y: [0, 14, 0] }, 0.35)),
    Zhuang_02: asBull({ x: [0, -60, 20, 0], angle: [0, 14, -8, 0], scaleX: [1, 0.8, 1.1, 1] }, 0.6),
    Yun: again(asBull({ angle: [-5, 5, -5], x: [-8, 8, -8] }, 1.2)),
  },
);

/**
 * Within Ren the order is that of dressing: shorts, then trousers, then jacket, each drawn over
 * the one before. The boxes of ren_3 and ren_1 cover only their half of the body; each look is
 * shifted back by the same amount, -75 and 75 or 90 and -90, so that both pictures are centred on
 * the man.
 */
export const scene = prefab(
  'Level_23',
  use(level23, { md }),
  size(750, 1334),
  node('backdrop', backdrop('arena')),
  node(
    'Niu',
    at(200, -310),
    speaks('pig'),
    shadow(230, 0, -125),
    figure(bull, 'Niu_Stand', 320),
    button(click(level23, 'clickNiu')),
  ),
  node(
    'Ren1',
    hidden,
    man,
    shadow(260, 0, -150),
    speaks('man'),
    figure(bare, 'Dou_01', width),
    button(click(level23, 'clickRen1')),
  ),
  node(
    'Ren',
    layer(1),
    man,
    node(
      'body',
      shadow(260, 0, -150),
      speaks('man'),
      figure(bare, 'Ren_Stand', width),
      button(click(level23, 'clickRen')),
    ),
    node('ren_5', at(-8, -6), picture('lucky-shorts', 160), dragRen),
    node(
      'ren_3',
      size(330, 150),
      at(0, -75),
      dragRen,
      node('look', at(0, 75), picture('matador-trousers', (width * 300) / 256)),
    ),
    node(
      'ren_1',
      size(230, 200),
      at(0, 90),
      dragRen,
      node('look', at(0, -90), picture('matador-jacket', width)),
    ),
  ),
  guangGuang,
);
