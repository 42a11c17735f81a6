/*
 * Builds the level as one prefab: a sleepless boy on his bed, 几 above him, three mosquitoes on
 * looping paths and pegs on a line. The figures are ensembles of named parts, and the clips move
 * parts by these names, so a part and its moves must be renamed together. The characters are cut
 * by stroke ranges: the legs 8-9 of 蚊 and the blades 2-3 of 风 are nodes of their own with dragXFC,
 * apart from the figures they belong to.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { figure, person } from '../../../kit/figures';
import { motion } from '../../../kit/motions';
import { path } from '../../../kit/paths';
import { strokes } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  size,
  thumb,
  use,
} from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragXFC } from './dragXFC';
import { level30 } from './level30';
import { wenZi } from './wenZi';

const body = '#ffb3c4*14';
/**
 * Shared by the frame and by feng_1, which together are the strokes 0 to 3 of 风 and must look like
 * one character.
 */
const wood = '#f0b45a*26';
/**
 * One size for the mosquito, its loose strokes and the peg; wen_tou and wen_tui are separate nodes
 * and fit the body because they are drawn equally large.
 */
const large = 200;

// ---- the mosquitoes

const flap = (from: number): Moves => ({ angle: [from, from - 46, from], scaleY: [1, 0.5, 1] });
/**
 * Both wings swing by 46 and back from different rests: wingL goes -26, -72, -26 and wingR goes
 * -62, -108, -62.
 */
const wings = { wingL: flap(-26), wingR: flap(-62) };
/**
 * The extra parts are what tells two clips apart: Wen_Stand is Chong_Stand plus an empty entry for
 * wen, a part that is hidden by default.
 */
const hovering = (more: Clip['parts'] = {}): Clip => ({
  seconds: 0.16,
  loop: true,
  parts: { ...wings, ...more },
});

/** A peg closes on its nose. */
const pinched = (more: Clip['parts'] = {}): Clip => {
  // Times are shares of the clip. In 0.6 seconds the shaking starts at 0.3, just after the flying
  // peg of Jia_Jia, a clip of the same length, lands at 0.27. The mosquito's own peg stays
  // transparent until 0.98 and takes over at the very end.
  const shaken: Moves = { times: [0, 0.5, 0.6, 0.75, 0.9, 1], x: [0, 0, -8, 8, -5, 0] };
  return {
    seconds: 0.6,
    parts: {
      ...wings,
      chong: shaken,
      eyes: { ...shaken, picture: ['eyes:wow', 'eyes:wow', 'eyes:dizzy'] },
      peg: { times: [0, 0.98, 1], opacity: [0, 0, 1] },
      ...more,
    },
  };
};

/**
 * chong has the strokes 0 to 5 of 蚊 and wen has 6 to 9. wen starts hidden because flies adds the
 * same four strokes as the nodes wen_tou and wen_tui; shown together they would be drawn twice.
 */
const mosquito = ensemble(
  {
    wingL: { picture: 'mosquito-wing', at: [-40, 84], width: 110 },
    wingR: { picture: 'mosquito-wing', at: [0, 100], width: 110 },
    chong: `part:蚊/0-5${body}`,
    wen: { picture: `part:蚊/6-9${body}`, hidden: true },
    eyes: { picture: 'eyes:sly', at: [-68, 66], width: 76 },
    peg: { picture: 'clothes-peg', at: [-88, 0], width: 50, hidden: true },
  },
  {
    Chong_Stand: hovering(),
    Wen_Stand: hovering({ wen: {} }),
    Chong_Jia: pinched(),
    Wen_Jia: pinched({ wen: {} }),
  },
  large,
);

/**
 * The name is a key: wenZi on Wen2 looks among its siblings for BezierWen2_1 and BezierWen2_2,
 * which loop(2, ...) makes. x and y must equal the first spot of that loop, because restartMove
 * flies back to where the node stood at the start and begins the path from there.
 */
const flies = (k: number, x: number, y: number): NodeData =>
  node(
    `Wen${k}`,
    at(x, y),
    speaks('tiny'),
    figure(mosquito, 'Chong_Stand'),
    wenZi,
    button(click(level30, 'clickWen')),
    node('wen_tou', strokes('蚊', `6-7${body}`, large)),
    node('wen_tui', strokes('蚊', `8-9${body}`, large), box(0, 70, 70), thumb(110), dragXFC),
  );

type Spot = [x: number, y: number];
/** There and back in a loop. */
const loop = (k: number, [x, y]: Spot, [toX, toY]: Spot): NodeData[] => [
  path(`BezierWen${k}_1`, [x, y], [x, y + 90], [toX, toY + 90], [toX, toY]),
  path(`BezierWen${k}_2`, [toX, toY], [toX, toY - 70], [x, y - 70], [x, y]),
];

// ---- 几, and what it becomes

const breathing: Moves = { scaleY: [1, 1.02, 1] };
/**
 * The bites swell in turn: bite1 grows from 0.2 to 0.35 of the clip, bite3 from 0.6 to 0.75. The
 * keys must match the parts of table.
 */
const bites: Clip['parts'] = Object.fromEntries(
  [1, 2, 3].map((i): [string, Moves] => [
    `bite${i}`,
    { times: [0, i * 0.2, i * 0.2 + 0.15], scaleX: [0, 0, 1], scaleY: [0, 0, 1] },
  ]),
);
/**
 * Two punches, the second one higher. With late 0 the left fist is back from its first punch at
 * 0.25, and that is when the right one, with late 0.25, sets out and ends at 0.75. A late above
 * 0.5 would run past the end of the clip.
 */
const jab = (way: number, late: number): Moves => ({
  times: [0, late, late + 0.12, late + 0.25, late + 0.37, late + 0.5],
  x: [0, 0, way * 90, 0, way * 90, 0],
  y: [0, 0, 40, 0, 70, 0],
});

/**
 * The frame is 风 without its inner strokes, which reads as 几. In Ji_Bian the guard and foot stay
 * at scale 0 until 0.24 of the 0.6 seconds, while the frame is squashed, then overshoot to 1.1 and
 * settle. Feng_Stand names them again with empty moves, since both parts are hidden by default.
 */
const table = ensemble(
  {
    guard: { picture: 'fan-guard', at: [0, -8], width: 176, hidden: true },
    frame: `part:风/0-1${wood}`,
    eyes: { picture: 'eyes:sad', at: [2, 70], width: 92 },
    foot: { picture: 'fan-foot', at: [0, -128], width: 190, hidden: true },
    cord: { picture: 'fan-cord', at: [92, -74], width: 40, hidden: true },
    fistL: { picture: 'flip:boxing-glove', at: [-130, 30], width: 84, hidden: true },
    fistR: { picture: 'boxing-glove', at: [130, 30], width: 84, hidden: true },
    bite1: { picture: 'mosquito-bite', at: [-72, 70], width: 60, hidden: true },
    bite2: { picture: 'mosquito-bite', at: [84, 30], width: 70, hidden: true },
    bite3: { picture: 'mosquito-bite', at: [-84, -50], width: 64, hidden: true },
  },
  {
    Ji_Stand: { seconds: 2, loop: true, parts: { frame: breathing } },
    Ji_Da: {
      seconds: 1.2,
      parts: { eyes: { picture: ['eyes:angry'] }, fistL: jab(-1, 0), fistR: jab(1, 0.25) },
    },
    Ji_Bao: {
      seconds: 0.6,
      parts: { frame: { x: [0, -6, 6, 0] }, eyes: { picture: ['eyes:dizzy'] }, ...bites },
    },
    Ji_Bian: {
      seconds: 0.6,
      parts: {
        frame: { scaleX: [1, 1.1, 0.95, 1], scaleY: [1, 0.86, 1.08, 1] },
        eyes: { picture: ['eyes:wow', 'eyes:laugh'] },
        guard: { times: [0, 0.4, 0.8, 1], scaleX: [0, 0, 1.1, 1], scaleY: [0, 0, 1.1, 1] },
        foot: { times: [0, 0.4, 0.8, 1], scaleX: [0, 0, 1.1, 1], scaleY: [0, 0, 1.1, 1] },
      },
    },
    Feng_Stand: {
      seconds: 1.6,
      loop: true,
      parts: {
        eyes: { picture: ['eyes:laugh'] },
        guard: {},
        foot: {},
        cord: { y: [0, -10, 0], angle: [-3, 3, -3] },
      },
    },
  },
);

// ---- wind, and pegs from the line

const gust = (x: number, y: number, late: number): Moves => ({
  times: [0, late, late + 0.2, late + 0.5, late + 0.6],
  x: [0, 0, x * 0.4, x, x * 1.1],
  y: [0, 0, y * 0.4, y, y * 1.1],
  opacity: [0, 0, 1, 1, 0],
});
/**
 * The three breezes start at 0, 0.15 and 0.3 and take 0.6 each, so the last has faded at 0.9,
 * before the clip ends.
 */
const wind = ensemble(
  {
    left: { picture: 'flip:fan-breeze', at: [-90, 40], width: 130, hidden: true },
    right: { picture: 'fan-breeze', at: [90, 40], width: 130, hidden: true },
    high: { picture: 'fan-breeze', at: [0, 110], width: 120, hidden: true },
  },
  {
    blow: {
      seconds: 1,
      parts: { left: gust(-110, 70, 0), right: gust(120, 80, 0.15), high: gust(40, 120, 0.3) },
    },
  },
);

/**
 * The peg comes from 90 to the side and 230 above and lands at 0.45. Moving evenly across but ever
 * faster down bends its way into a fall; then it opens to 1.4 and snaps to 0.8.
 */
const peg = ensemble(
  { peg: { picture: 'clothes-peg', at: [0, 0], width: 50 } },
  {
    Jia_Jia: {
      seconds: 0.6,
      parts: {
        peg: {
          times: [0, 0.45, 0.55, 0.7, 1],
          x: [90, [0, 'even'], 0, 0, 0],
          y: [230, [0, 'faster'], 0, 0, 0],
          angle: [300, 0, 0, 0, 0],
          scaleX: [1, 1.4, 0.8, 1, 1],
        },
      },
    },
  },
  large,
);

// ---- who can't sleep

const lying = { angle: [90], x: [110], y: [52] };
/**
 * lying is spread first, so the y after it replaces the single 52 with a rocking body, while the
 * turn by 90 and the x stay. These moves end on the values they begin with, which keeps the loops
 * free of jumps.
 */
const boy = person('boy', {
  tosses: {
    ...motion(1.6, {
      all: { ...lying, y: [52, 58, 52, 56, 52] },
      head: { angle: [-6, 8, -6] },
      face: { picture: ['angry', 'sad'] },
      handL: { x: [-20, 0, -20], y: [60, 90, 60] },
      handR: { x: [-10, 10, -10], y: [50, 20, 50] },
    }),
    loop: true,
  },
  sleeps: {
    ...motion(2.6, {
      all: { ...lying, y: [52, 55, 52] },
      face: { picture: ['blink'] },
      handL: { x: [-14], y: [30] },
      handR: { x: [-14], y: [30] },
    }),
    loop: true,
  },
});

/**
 * feng_1 is drawn at 290 like the table, so once shown it completes 几 to 风. The paths are siblings
 * of the mosquitoes because wenZi looks for them under its own parent. breeze gets no clip at
 * first and JiaZi starts hidden: both wait for the level to use them.
 */
export const scene = prefab(
  'Level_30',
  use(level30, { md }),
  size(750, 1334),
  node('backdrop', backdrop('summer-roof')),
  node('peg1', at(-150, 372), picture('clothes-peg', 30)),
  node('peg2', at(140, 372), picture('clothes-peg', 30)),
  node('peg3', at(0, 362), picture('clothes-peg', 30)),
  node('bed', at(0, -420), picture('bamboo-bed', 520)),
  node(
    'Ren',
    at(10, -380),
    size(340, 180),
    speaks('boy'),
    figure(boy, 'tosses', 370),
    button(click(level30, 'clickRen')),
  ),
  node(
    'Ji',
    at(20, -10),
    speaks('man'),
    shadow(250, 0, -140),
    figure(table, 'Ji_Stand', 290),
    box(1, 250, 250),
    node('btn', size(250, 250), button(click(level30, 'clickJi'))),
    node('feng_1', hidden, layer(1), strokes('风', `2-3${wood}`, 290), thumb(320), dragXFC),
  ),
  ...loop(1, [-225, 190], [-110, 250]),
  ...loop(2, [225, 250], [130, 190]),
  ...loop(3, [235, -90], [240, 10]),
  flies(1, -225, 190),
  flies(2, 225, 250),
  flies(3, 235, -90),
  node('breeze', at(20, 20), figure(wind, undefined, 290)),
  node('JiaZi', hidden, layer(1), figure(peg, 'Jia_Jia')),
  guangGuang,
);
