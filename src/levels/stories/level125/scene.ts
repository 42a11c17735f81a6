/*
 * Builds the park of level 125 and its living characters. The four seasons are panels inside bgs,
 * of which the first is visible at the start; level125 reveals the others in turn. Telephone and
 * YuanNode stand outside bgs and so stay while the seasons change. Panels, air and seasons are
 * joined by index, and all three touchable parts share dragJiJie, so a push may begin on any of
 * them.
 */
import { speaks } from '../../../kit/captions';
import { effect, figure, letter } from '../../../kit/figures';
import { flurry } from '../../../kit/flurry';
import type { LivingCharacter } from '../../../kit/living';
import {
  cry,
  feeling,
  float,
  idle,
  laugh,
  stamp,
  sway,
  talk,
  tremble,
  walk,
} from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import type { Clip } from '../../../stage/clip';
import { at, hidden, layer, node, opacity, prefab, size, use } from '../../../stage/scene';
import { area, picture } from '../../../stage/words';
import { dragJiJie } from './dragJiJie';
import { level125, seasons } from './level125';

/**
 * Puts the receiver into the front part of a copied clip and leaves the given clip as it was. A
 * front part that the clip already had is replaced.
 */
const phoning = (clip: Clip): Clip => ({
  ...clip,
  parts: { ...clip.parts, front: { picture: ['park-receiver'], angle: [62], x: [-6], y: [22] } },
});

/**
 * Shifts the face to the left and keeps its other tracks. YuanNode stands left of the telephone,
 * so he looks away from it while he talks.
 */
const lookingAway = (clip: Clip): Clip => ({
  ...clip,
  parts: { ...clip.parts, face: { ...clip.parts.face, x: [-24] } },
});

/**
 * Strokes count from 0, and the limbs of a character together use each stroke once: 袁 has 0-5, 6,7
 * and 8,9, ten in all. A stroke left out of the lists would belong to no limb.
 */
const looks: Record<string, LivingCharacter> = {
  袁: {
    colour: '#3f4aa8',
    weight: 40,
    face: [-6, 4],
    limbs: [
      { role: 'body', strokes: '0-5', joint: [-8, -20] },
      { role: 'legL', strokes: '6,7', joint: [-18, -18] },
      { role: 'legR', strokes: '8,9', joint: [-10, -20] },
    ],
  },
  冬: {
    colour: '#3f8fd0',
    weight: 44,
    face: [-6, 48],
    limbs: [
      { role: 'legL', strokes: '0,1', joint: [-12, 60] },
      { role: 'legR', strokes: '2', joint: [-12, 60] },
      { role: 'spark', strokes: '3' },
      { role: 'spark', strokes: '4' },
    ],
  },
  春: {
    colour: '#e0508f',
    weight: 36,
    face: [-6, -58],
    limbs: [{ role: 'body', strokes: '0-8', joint: [0, -90] }],
  },
  夏: {
    colour: '#f0601c',
    weight: 36,
    face: [-8, 34],
    limbs: [
      { role: 'body', strokes: '0-6', joint: [-8, -10] },
      { role: 'legL', strokes: '7,8', joint: [-18, -12] },
      { role: 'legR', strokes: '9', joint: [-20, -24] },
    ],
  },
  秋: {
    colour: '#b8321f',
    weight: 38,
    face: [-50, 26],
    limbs: [
      { role: 'body', strokes: '0-4', joint: [-50, -90] },
      { role: 'spark', strokes: '5' },
      { role: 'spark', strokes: '6' },
      { role: 'body', strokes: '7,8', joint: [30, -90] },
    ],
  },
};
/**
 * Looks up the limbs by the character itself, so a new one needs an entry in looks first.
 */
const alive = (character: string, clips: Record<string, Clip>) =>
  letter(character, clips, { strokes: looks[character] });

const tall = 310;
/**
 * The four seasons share this place. YuanNode uses the same y, so they stand on one ground and she
 * can land beside him.
 */
const [x, y] = [206, -190];

/**
 * In the order of seasons; the scene puts place and shadow in front of each panel's own words. 夏
 * and 秋 have more clips because they take part in the phone calls, while 冬 and 春 just stand,
 * wiggle and shrink away.
 */
const panels = [
  node(
    'DongNode',
    speaks('grandpa'),
    figure(alive('冬', { Dong_Stand: idle() }), 'Dong_Stand', tall),
  ),
  node(
    'ChunNode',
    speaks('woman'),
    figure(alive('春', { Chun_Stand: sway() }), 'Chun_Stand', tall),
  ),
  node(
    'XiaNode',
    speaks('hero'),
    figure(
      alive('夏', {
        Xia_Stand: feeling('laugh', idle(1.4)),
        Xia_Cai: stamp(0.5),
        Xia_Jie: laugh(),
        Xia_Ting: phoning(laugh()),
        Xia_ShuoHua: phoning(talk(1)),
      }),
      'Xia_Stand',
      tall,
    ),
  ),
  node(
    'QiuNode',
    speaks('girl'),
    figure(
      alive('秋', {
        Qiu_Stand: idle(),
        Qiu_Jie: phoning(talk(1.4)),
        Qiu_Piao: feeling('love', float(1.6)),
        Qiu_Zou: feeling('love', walk(2.4)),
      }),
      'Qiu_Stand',
      tall,
    ),
  ),
];
/**
 * One entry for each season, drawn in front of its character. The empty still node fills summer's
 * place; without it the leaves would move to index 2 and autumn would have none.
 */
const air = [
  node('XueHua', flurry('season-flake', { count: 70, begun: true })),
  node('petals', flurry('season-petal', { count: 22, turns: 30, begun: true })),
  node('still'),
  node('leaves', flurry('season-leaf', { count: 26, turns: 40, begun: true })),
];

/**
 * AiXin and ShanPing wait hidden for the happy end. The white sheet is 6000 wide and high on a
 * stage of 750 by 1334, so the flash also fills wide windows, and its layer 3 is the highest
 * number given here.
 */
export const scene = prefab(
  'Level_125',
  use(level125, { md }),
  size(750, 1334),
  node(
    'bgs',
    // The edges are for the thumbs that hold the phone.
    size(690, 1334),
    dragJiJie,
    ...seasons.map((season, i) =>
      node(
        `bg${i + 1}`,
        ...(i ? [hidden] : []),
        backdrop(`season-${season}`),
        { ...panels[i], words: [at(x, y), shadow(200, 0, -120), ...panels[i].words] },
        air[i],
      ),
    ),
  ),
  node(
    'HuaNode',
    at(-6, -400),
    size(170, 180),
    speaks('girl'),
    picture('park-phone', 180),
    dragJiJie,
    node('node1', layer(1), at(0, 60), picture('park-receiver', 142)),
  ),
  node(
    'YuanNode',
    at(-212, y),
    speaks('boy'),
    shadow(200, 0, -120),
    figure(
      alive('袁', {
        Yuan_Stand: idle(),
        Yuan_Jie: tremble(0.5),
        Yuan_Ting: phoning(tremble(0.5)),
        Yuan_ShuoHua: phoning(lookingAway(talk(1.4))),
        Yuan_Gui: cry(),
        Yuan_Bian: feeling('dizzy', {
          ...idle(),
          loop: false,
          parts: { icon: { scaleY: [0.25] } },
        }),
      }),
      'Yuan_Stand',
      tall,
    ),
    dragJiJie,
  ),
  node('AiXin', hidden, layer(2), at(-100, 40), figure(effect('hearts'), 'animation', 420)),
  node('ShanPing', hidden, layer(3), area(6000, 6000, '#ffffff'), opacity(200)),
  guangGuang,
);
