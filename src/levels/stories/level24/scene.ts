/*
 * Builds the gorge with everybody in it, and the clips that level24 plays by name. The parts that
 * change roles, such as the running dog, the flying stone and Ga, lie hidden until the level shows
 * them. Three curves carry the actors over the bridge, and their ends have to agree with the
 * straight moves in level24 before and after them. Taps go to the level through buttons, and the
 * stone has its own piece, dragWoDian.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, figure, letter } from '../../../kit/figures';
import type { LivingCharacter } from '../../../kit/living';
import {
  bark,
  cheer,
  feeling,
  hop,
  idle,
  left,
  ouch,
  run,
  stamp,
  tremble,
  walk,
} from '../../../kit/motions';
import { path } from '../../../kit/paths';
import { strokes } from '../../../kit/pieces';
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
  thumb,
  use,
} from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { dragWoDian } from './dragWoDian';
import { level24 } from './level24';

/** 我 has two legs and two arms; its dot is a stone to throw. */
const me: LivingCharacter = {
  colour: '#d9572f',
  weight: 34,
  face: [-22, 34],
  limbs: [
    { role: 'legL', strokes: '2', joint: [-47, 42] },
    { role: 'legR', strokes: '4', joint: [-4, 90] },
    { role: 'armL', strokes: '3', joint: [-50, -20] },
    { role: 'armR', strokes: '5', joint: [24, -22] },
    { role: 'body', strokes: '0-1', joint: [-20, 30] },
  ],
};

/**
 * The limbs use strokes 0 to 5 only. Stroke 6, the dot, is a node of its own in the scene, so that
 * it can be dragged and hidden alone.
 */
const wo = letter(
  '我',
  {
    Wo_Stand: idle(),
    Wo_DianJi: feeling('angry', hop()),
    Wo_Pao: feeling('sly', hop(0.5)),
    Wo_Zou: feeling('laugh', walk()),
    Wo_Xiao: cheer(),
    Wo_Pa: feeling('wow', tremble()),
    Wo_Teng: feeling('cry', stamp(0.5)),
  },
  { strokes: me },
);

/** Its mouth (口) grows about its own middle. */
const [mouthX, mouthY] = [-84, 17];
/**
 * Scaling works from the figure's origin, so the mouth is shifted back to keep its middle in
 * place. At size 2.6 the middle would go from x -84 to -218.4, and the shift of 134.4 brings it
 * back to -84.
 */
const mouth = (sizes: number[]) => ({
  scaleX: sizes,
  scaleY: sizes,
  x: sizes.map((size) => mouthX * (1 - size)),
  y: sizes.map((size) => mouthY * (1 - size)),
});
/**
 * One walking cycle for Ga_Zou and Ga_Bao: the feet swing against each other, while body, mouth
 * and eyes dip together.
 */
const steps: Clip['parts'] = {
  body: { y: [0, 7, 0, 7, 0], angle: [-3, 0, 3, 0, -3] },
  kou: { y: [0, 7, 0, 7, 0] },
  eyes: { y: [0, 7, 0, 7, 0] },
  footL: { x: [-14, 14, -14], y: [0, 0, 12, 0, 0] },
  footR: { x: [14, -14, 14], y: [12, 0, 0, 0, 12] },
};

/**
 * In Ga_Bao the mouth comes after the spread steps and replaces their kou, so it stays open at
 * size 2 and does not bob. The dog's face sits close to the middle of the mouth and dips in step
 * with the body.
 */
const ga = ensemble(
  {
    footL: { picture: 'quack-foot', at: [-10, -112], width: 50 },
    footR: { picture: 'quack-foot', at: [52, -112], width: 50 },
    body: 'loose:嘎/3-13#2f8f4a*30',
    kou: 'loose:嘎/0-2#f08a24*34',
    dog: { picture: 'dog-face', at: [mouthX + 12, mouthY + 4], width: 92, hidden: true },
    eyes: { picture: 'eyes:smile', at: [24, 60], width: 74 },
  },
  {
    Ga_Stand: { seconds: 0.9, loop: true, parts: { kou: mouth([1, 1.25, 1, 1]) } },
    Ga_Zou: { seconds: 0.5, loop: true, parts: steps },
    Ga_Gou: { seconds: 0.8, parts: { kou: mouth([1, 2.6]) } },
    Ga_Bao: {
      seconds: 0.5,
      loop: true,
      parts: { ...steps, kou: mouth([2]), dog: { y: [0, 5, 0, 5, 0] } },
    },
  },
);

/**
 * Both ducks are drawn from this one actor; Ya_Ga_01 is the ordinary quack, Ya_Ga_02 the one that
 * brings out Ga.
 */
const duck = actor('duck', {
  Ya_Stand: idle(),
  Ya_Ga_01: bark(0.45),
  Ya_Ga_02: hop(0.7),
});

/** A duck on the water. */
const quacking = (name: string, x: number, y: number, method: 'clickYazi' | 'clickYazi2') =>
  node(
    name,
    at(x, y),
    figure(duck, 'Ya_Stand', 215),
    button(click(level24, method)),
    node('ripples', layer(1), at(-12, 20), picture('duck-ripples', 220)),
  );

/**
 * Ga starts at opacity 0 and scale 0.1, from which becomes lets him grow. His guest node speaks as
 * the dog and is shown once Gou1 is hidden, so the dog's line has a place to come from. WoDian
 * takes its colour, weight and width from the same values as Wo, so that the dot looks like part
 * of the character.
 */
export const scene = prefab(
  'Level_24',
  use(level24, { md }),
  size(750, 1334),
  node('backdrop', backdrop('duck-gorge')),
  node('qiao', at(-5, -60), picture('gorge-bridge', 460)),
  path('Bezier_Stone', [-200, 60], [-80, 320], [170, 320], [285, 20]),
  path('Bezier_Dog', [185, -112], [60, 40], [-70, 40], [-195, -112]),
  path('Bezier_Man', [-195, -20], [-70, 132], [60, 132], [185, -20]),
  node(
    'Gou1',
    at(293, -112),
    shadow(130),
    speaks('dog'),
    figure(actor('dog', { Gou_Stand: left(idle()), Gou_JiZhong: left(ouch()) }), 'Gou_Stand', 170),
    button(click(level24, 'clickGou')),
  ),
  quacking('Ya1', -20, -366, 'clickYazi'),
  quacking('Ya2', 230, -490, 'clickYazi2'),
  node(
    'Wo',
    layer(1),
    at(-268, -10),
    speaks('boy'),
    figure(wo, 'Wo_Stand', 230),
    button(click(level24, 'clickWo')),
    node('WoDian', strokes('我', `6${me.colour}*${me.weight}`, 230), thumb(88), dragWoDian),
  ),
  node(
    'Gou_Tiao',
    hidden,
    layer(2),
    at(293, -112),
    figure(actor('dog', { Gou_Move: left(run()) }), 'Gou_Move', 170),
  ),
  node(
    'Gou3',
    hidden,
    layer(2),
    at(-160, -130),
    figure(actor('dog', { Gou_Yao: left(tremble()) }), 'Gou_Yao', 170),
  ),
  node('wo_3', hidden, layer(2), picture('dot-stone', 50)),
  node(
    'Ga',
    hidden,
    layer(3),
    opacity(0),
    scale(0.1),
    speaks('hero'),
    figure(ga, 'Ga_Stand', 210),
    button(click(level24, 'clickGaZi')),
    node('guest', hidden, at(-70, 40), size(60, 190), speaks('dog')),
  ),
  guangGuang,
);
