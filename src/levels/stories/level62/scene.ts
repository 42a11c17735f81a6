/*
 * Builds the village square with the bully, the three women and the figure they become. The bully
 * and the union are ensembles of separate parts, each with clips that level62 starts by name. The
 * women are persons, each with a sign as a child node, and that sign carries the drag rules. A
 * sign dropped on the bully's tag 1 starts a fight, while the union depends on the women's
 * positions alone.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure, person } from '../../../kit/figures';
import { faint, feeling, idle, shake, startle } from '../../../kit/motions';
import { brush } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, prefab, size, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragFuNv } from './dragFuNv';
import { level62 } from './level62';

/**
 * Shared by the three pieces of the character, so that they look like one until it breaks.
 */
const red = '#8c1a24*18';

/** 霸 as a whole: rain on top, below it leather and moon. */
const whole = (moves: Moves, eyes = 'angry'): Clip['parts'] => ({
  yu: moves,
  ge: moves,
  yue: moves,
  eyes: { ...moves, picture: [`eyes:${eyes}`] },
});

/**
 * The character is cut by stroke, counted from 0: 8 strokes of rain, 9 of leather and 4 of moon
 * make its 21. In most clips whole gives the three pieces and the eyes the same moves, which keeps
 * them together. Ba_Sui moves each by itself, and so he falls apart. It starts in the colour that
 * Ba_Pa ends on, so there is no jump between fear and collapse. Where a clip lists eyes after
 * whole, that entry replaces the shared one entirely, which is why Ba_Pa repeats the trembling x
 * for them.
 */
const bully = ensemble(
  {
    fistL: { picture: 'right-facing-fist', at: [-142, -20], width: 76 },
    fistR: { picture: 'left-facing-fist', at: [142, -20], width: 76 },
    yu: `part:霸/0-7${red}`,
    ge: `part:霸/8-16${red}`,
    yue: `part:霸/17-20${red}`,
    eyes: { picture: 'eyes:angry', at: [0, 112], width: 100 },
    loot: { picture: 'nest-with-eggs', at: [-142, 20], width: 76, hidden: true },
  },
  {
    Ba_Stand: {
      seconds: 1.6,
      loop: true,
      parts: {
        ...whole({ y: [0, 5, 0] }),
        fistL: { y: [0, 16, 0] },
        fistR: { y: [16, 0, 16] },
      },
    },
    Ba_Da: {
      seconds: 0.7,
      parts: {
        ...whole({ times: [0, 0.3, 0.55, 1], x: [0, 20, [-26, 'faster'], 0] }),
        fistL: {
          times: [0, 0.3, 0.55, 1],
          x: [0, 60, [-90, 'faster'], 0],
          scaleX: [1, 1, 1.5, 1],
          scaleY: [1, 1, 1.5, 1],
        },
      },
    },
    Ba_Pu: {
      seconds: 0.9,
      parts: {
        ...whole({ times: [0, 0.3, 0.6, 1], y: [0, 60, [-20, 'faster'], 0], x: [0, 0, -60, 0] }),
        fistL: { times: [0, 0.3, 0.6, 1], y: [0, 150, [40, 'faster'], 0], x: [0, 20, -50, 0] },
        fistR: { times: [0, 0.3, 0.6, 1], y: [0, 150, [40, 'faster'], 0], x: [0, -20, -110, 0] },
      },
    },
    Ba_Qiang: {
      seconds: 1.1,
      parts: {
        ...whole({ times: [0, 0.4, 1], x: [0, -22, 0] }, 'sly'),
        fistL: { times: [0, 0.45, 1], x: [0, -80, 0] },
        loot: { times: [0, 0.44, 0.46, 1], x: [-80, -80, -80, 0], opacity: [0, 0, 1, 1] },
      },
    },
    Ba_ShuoHua: {
      seconds: 0.5,
      loop: true,
      parts: {
        ...whole({ y: [0, 12, 0], angle: [-2, 2, -2] }, 'laugh'),
        fistL: { y: [10, 0, 10] },
        fistR: { y: [0, 10, 0] },
      },
    },
    Ba_Pa: {
      seconds: 1,
      parts: {
        ...whole({ colour: ['#ffffff', '#7b4d91'], x: [0, -5, 5, -5, 5, -5, 5, 0] }, 'wow'),
        eyes: {
          picture: ['eyes:wow'],
          x: [0, -5, 5, -5, 5, -5, 5, 0],
          scaleX: [1, 1.2],
          scaleY: [1, 1.2],
        },
      },
    },
    Ba_Sui: {
      seconds: 1.2,
      parts: {
        yu: {
          colour: ['#7b4d91'],
          x: [0, -110, -150],
          y: [0, 110, [-150, 'faster']],
          angle: [0, 60, 160],
        },
        ge: {
          colour: ['#7b4d91'],
          x: [0, -60, -80],
          y: [0, 40, [-70, 'faster']],
          angle: [0, -30, -74],
        },
        yue: {
          colour: ['#7b4d91'],
          x: [0, 90, 130],
          y: [0, 70, [-70, 'faster']],
          angle: [0, 40, 96],
        },
        eyes: { picture: ['eyes:dizzy'], x: [0, 20, 40], y: [0, 60, [-230, 'faster']] },
        fistL: { x: [0, -90, -110], y: [0, 50, -110], angle: [0, 180] },
        fistR: { x: [0, 90, 110], y: [0, 50, -110], angle: [0, -180] },
      },
    },
  },
);

/**
 * The bobbing part of FuLian_Tiao, to which the clip adds a sway.
 */
const team: Moves = { y: [0, 8, 0] };
/**
 * Gives the same moves to all five parts, so the three women and the two characters act as one
 * body. The names must match the parts of the ensemble below, and a part added there has to be
 * added here too.
 */
const crew = (moves: Moves): Clip['parts'] =>
  Object.fromEntries(['nai', 'shen', 'gu', 'fu', 'lian'].map((part) => [part, moves]));

/** Two hold up the third, and the name stands before them. */
const federation = ensemble(
  {
    nai: { picture: 'standing:grandma/laugh', at: [0, 62], width: 96 },
    shen: { picture: 'standing:aunt/angry', at: [-58, -8], width: 96 },
    gu: { picture: 'standing:motherInLaw/angry', at: [58, -8], width: 96 },
    fu: { picture: 'loose:妇#d8341f*20', at: [-56, -74], width: 112 },
    lian: { picture: 'loose:联#d8341f*20', at: [56, -74], width: 112 },
  },
  {
    FuLian_ChuXian: {
      seconds: 0.7,
      parts: crew({ scaleX: [0.2, 1.15, 1], scaleY: [0.2, 1.15, 1], opacity: [0, 1, 1] }),
    },
    FuLian_Tiao: { seconds: 1, parts: crew({ ...team, angle: [0, -4, 4, 0] }) },
  },
);

type Motions = Record<string, Clip>;

/**
 * Puts together a woman and the sign she holds. The name is used throughout: 'Gu' gives the node
 * Gu, the clips Gu_Stand and Gu_Dou, and the child GuChild, by which dragFuNv picks its rule. The
 * sign's box is 200 high with its centre 40 up, so it spans -60 to 140 around the sign. Extra
 * nodes become children of the woman and travel with her, as the basket does.
 */
const woman = (
  name: string,
  who: string,
  x: number,
  voice: 'woman' | 'girl' | 'grandma',
  sign: string,
  clips: Motions,
  ...more: ReturnType<typeof node>[]
) =>
  node(
    name,
    layer(1),
    at(x, -455),
    shadow(140),
    speaks(voice),
    figure(
      person(who, { [`${name}_Stand`]: idle(), [`${name}_Dou`]: shake(0.8), ...clips }),
      `${name}_Stand`,
      300,
    ),
    ...more,
    node(
      `${name}Child`,
      layer(1),
      at(0, 40),
      brush(sign, 156),
      size(150, 230),
      box(0, 110, 200, 0, 40),
      dragFuNv,
    ),
  );

/**
 * The women start 235 apart, well over the 80 that would join them, so nothing happens before a
 * drag. FuLian has no place here because changeFuLian sets one before showing it. Its layer is
 * above the women, and the stars of the kick are above both.
 */
export const scene = prefab(
  'Level_62',
  use(level62, { md }),
  size(750, 1334),
  node('backdrop', backdrop('village-square')),
  node('fulianbeijin', hidden, at(7, 60), picture('ef-rays', 1300)),
  node('shade', at(7, -130), picture('ef-shadow', 330)),
  node(
    'Bar',
    at(7, 35),
    figure(bully, 'Ba_Stand', 350),
    button(click(level62, 'clickBar')),
    // Who only stands below him does not fight him yet.
    node('reach', size(250, 280), box(1)),
    // Who has lost does not stand on the page after it.
    node('mouth', at(0, 190), size(2, 2), speaks('demon')),
  ),
  woman('Shen', 'aunt', -235, 'woman', '婶#2c8f80', { Shen_Dao: faint(1.1) }),
  woman('Gu', 'motherInLaw', 0, 'girl', '姑#8a3f9c', { Gu_JianJiao: feeling('wow', startle(0.8)) }),
  woman(
    'Nai',
    'grandma',
    235,
    'grandma',
    '奶#4d6fa8',
    { Nai_Dao: faint(1.1) },
    node('Nai_1', layer(1), at(74, 86), picture('nest-with-eggs', 66)),
  ),
  node('FuLian', hidden, layer(2), speaks('woman'), figure(federation, 'FuLian_Tiao', 400)),
  node('ef', hidden, layer(3), at(7, 0), figure(effect('stars'), 'animation', 420)),
  guangGuang,
);
