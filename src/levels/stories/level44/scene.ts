/*
 * Builds the prefab that level44 plays on. Small keyframe tables are combined into clips, the
 * clips into figures, and the figures are placed as nodes. Buttons send taps straight to level44,
 * while the dots and the three movable characters carry dragWenJi. Node names, clip names and box
 * tags tie the files together: level44 addresses nodes and clips by these strings, so renaming one
 * here means renaming it there.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { faced } from '../../../kit/faced';
import { figure, person } from '../../../kit/figures';
import { cheer, stamp } from '../../../kit/motions';
import { strokes } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, opacity, prefab, scale, size, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragWenJi } from './dragWenJi';
import { level44 } from './level44';

// ---- the night, which is a rooster

const black = '#1d1a33*16';
/**
 * The body takes strokes 0 to 7 of 黑 and the two dots take 8-9 and 10-11. They are drawn apart but
 * at this one width; with different widths the dots would no longer sit in their places under the
 * body.
 */
const heiWidth = 270;

/**
 * Times are fractions of the clip. In the 2.2 second Hei_Jiao the part stays at nothing until 0.44
 * seconds, overshoots to 1.2 at 0.77 and settles at about 0.99.
 */
const pop: Moves = { times: [0, 0.2, 0.35, 0.45], scaleX: [0, 0, 1.2, 1], scaleY: [0, 0, 1.2, 1] };
const stretch: Moves = { times: [0, 0.2, 0.4, 0.8, 1], scaleY: [1, 0.88, 1.14, 1.1, 1] };
/**
 * Tail, comb and beak start hidden and belong to Hei_Jiao alone, so the night gives nothing away
 * while it stands. The eyes turn to laughing at 0.2, the moment the other parts begin to grow.
 */
const rooster = ensemble(
  {
    tail: { picture: 'rooster-tail', at: [96, 30], width: 120, hidden: true },
    hei: `part:黑/0-7${black}`,
    comb: { picture: 'rooster-comb', at: [0, 122], width: 96, hidden: true },
    beak: { picture: 'flip:rooster-beak', at: [-92, 66], width: 62, hidden: true },
    eyes: { picture: 'eyes:blink', at: [0, 74], width: 92 },
  },
  {
    Hei_Stand: { seconds: 2.4, loop: true, parts: { eyes: { y: [0, -3, 0] } } },
    Hei_Jiao: {
      seconds: 2.2,
      parts: {
        hei: stretch,
        tail: pop,
        comb: pop,
        beak: {
          ...pop,
          picture: ['', '', 'flip:rooster-beak-open', 'flip:rooster-beak-open'],
        },
        eyes: { times: [0, 0.2], picture: ['eyes:wow', 'eyes:laugh'] },
      },
    },
  },
);

/**
 * One figure serves both feet; the scene mirrors the first with a scale of -1. Dian_Bian starts
 * from no height, so the foot seems to grow out of the dot that was just hidden.
 */
const foot = ensemble(
  { toes: { picture: 'rooster-toes', at: [0, 0], width: 84, foot: 1 } },
  {
    Dian_Stand: { seconds: 1, parts: {} },
    Dian_Bian: {
      seconds: 0.5,
      parts: { toes: { scaleY: [0, 1.25, 0.9, 1], scaleX: [0.4, 1.1, 0.95, 1] } },
    },
  },
);

// ---- who sleeps

const breathing: Moves = { scaleY: [1, 1.04, 1] };
/**
 * The first and last keys are equal, as in the other looping moves of the body, so the loop
 * repeats without a jump.
 */
const snoring: Moves = { scaleY: [1, 1.12, 0.95, 1], scaleX: [1, 0.97, 1.03, 1] };
const hit: Moves = { times: [0, 0.35, 0.55, 1], x: [0, -10, 20, 0], angle: [0, 8, -14, 0] };
const shaken: Moves = { x: [0, -12, 12, -12, 12, 0], angle: [0, 7, -7, 7, -7, 0] };
/**
 * Ends at y 84, where jumping begins and ends. Change one and the other must follow, or he jerks
 * when the second clip takes over.
 */
const rising: Moves = { times: [0, 0.3, 0.7, 1], y: [0, -14, 110, 84], scaleY: [1, 0.8, 1.1, 1] };
const jumping: Moves = { y: [84, 112, 84] };
/**
 * The limb has no size at either end, so it shows only in mid-clip. In a 0.7 second clip it is
 * fully out at 0.55, about 0.39 seconds in, close to the 0.3 that level44 waits before the blow
 * takes effect. The argument sets the height: 60 for the fist, 30 for the leg.
 */
const limb = (y: number): Moves => ({
  times: [0, 0.3, 0.55, 0.8, 1],
  x: [0, 20, 150, 130, 0],
  y: [0, 0, y, y, 0],
  scaleX: [0, 1, 1.2, 1.1, 0],
  scaleY: [0, 1, 1.2, 1.1, 0],
});
/**
 * Fades in and out while drifting up, so the return to the start of the loop is not seen.
 */
const zzz: Moves = {
  y: [0, 46],
  x: [0, 18],
  scaleX: [0.5, 1.1],
  scaleY: [0.5, 1.1],
  opacity: [0, 1, 1, 0],
};

/**
 * Body and eyes get the same moves, which keeps the face in place on the character.
 */
const sleeping = (seconds: number, moves: Moves): Clip => ({
  seconds,
  loop: true,
  parts: { mian: moves, eyes: moves, zzz },
});
/**
 * Plays once unless the caller adds loop, as Mian_Yao and Mian_QiShen_02 do. The extra parts are
 * spread last, so an entry for mian or eyes there would replace the one built here.
 */
const busy = (seconds: number, moves: Moves, mood: string, more: Clip['parts'] = {}): Clip => ({
  seconds,
  parts: { mian: moves, eyes: { ...moves, picture: [`eyes:${mood}`] }, ...more },
});

const sleeper = ensemble(
  {
    mian: 'part:眠/0-9#45c4ea*24',
    eyes: { picture: 'eyes:blink', at: [-60, 84], width: 84 },
    zzz: { picture: 'zzz', at: [96, 130], width: 70, hidden: true },
    fist: { picture: 'oncoming-fist', at: [60, 20], width: 84, hidden: true },
    leg: { picture: 'flip:foot', at: [60, -20], width: 90, hidden: true },
  },
  {
    Mian_Stand: sleeping(2.8, breathing),
    Mian_HuLu: sleeping(1.2, snoring),
    Mian_Da: busy(0.7, hit, 'angry', { fist: limb(60) }),
    Mian_Ti: busy(0.7, hit, 'angry', { leg: limb(30) }),
    Mian_Yao: { ...busy(0.6, shaken, 'angry'), loop: true },
    Mian_QiShen_01: busy(0.8, rising, 'wow'),
    Mian_QiShen_02: { ...busy(0.7, jumping, 'laugh'), loop: true },
  },
);

// ---- who tries to wake him

const calm: Moves = { y: [0, 5, 0] };
const rattle: Moves = { angle: [0, -12, 12, -12, 12, 0], y: [0, 14, 0, 14, 0] };
const loud: Moves = { scaleX: [1, 1.2, 1, 1.2, 1], scaleY: [1, 1.16, 1, 1.16, 1] };
const sway: Moves = { x: [0, -26, 26, -26, 0], angle: [0, 10, -10, 10, 0] };
/**
 * Ends flattened to 0.36 and 60 lower. Zhong_Sui does not loop, unlike the other two clips of the
 * clock.
 */
const broken: Moves = { angle: [0, 24], scaleY: [1, 0.3, 0.36], y: [0, -60] };

const clock = faced(
  { zi: 'loose:钟#e0a02a*22', eyes: { picture: 'eyes:smile', at: [46, 46], width: 84 } },
  {
    Zhong_Stand: [calm, 'smile', 2, true],
    Zhong: [rattle, 'wow', 0.4, true],
    Zhong_Sui: [broken, 'dizzy', 0.4],
  },
);
/**
 * The clip Jiao must be called like its node, because kicked in level44 passes one name for both.
 * The same holds for Yao.
 */
const caller = faced(
  { zi: 'loose:叫#e8563f*24', eyes: { picture: 'eyes:smile', at: [-52, 40], width: 84 } },
  {
    Jiao_Stand: [calm, 'smile', 2.2, true],
    Jiao_Jiao: [loud, 'laugh', 1],
    Jiao: [loud, 'angry', 0.7, true],
  },
);
const shaker = faced(
  { zi: 'loose:摇#4fae6a*20', eyes: { picture: 'eyes:smile', at: [30, 84], width: 84 } },
  { Yao_Stand: [calm, 'smile', 2.4, true], Yao: [sway, 'laugh', 0.6, true] },
);

const mother = person('aunt', { late: stamp(1.1), glad: cheer() });

/** Where the pieces stand. */
const [row, width] = [-415, 165];

/**
 * Order is depth: the dawn lies over the night backdrop but behind everything else, and the
 * sleeper comes between headboard and quilt. The dawn starts at opacity 0, and level44 raises it
 * to 255. The first number of each box is its tag: 0 for the sleeper as the drop target, 1 to 3
 * for the pieces.
 */
export const scene = prefab(
  'Level_44',
  use(level44, { md }),
  size(750, 1334),
  node('backdrop', backdrop('oversleeper')),
  node('daylight', opacity(0), backdrop('oversleeper-dawn')),
  node('btnYe', at(0, 225), size(440, 330), button(click(level44, 'clickHeiYe'))),
  node(
    'HeiAn',
    at(0, 244),
    figure(rooster, 'Hei_Stand', heiWidth),
    // Words stand above the comb, not before it.
    node('voice', at(0, 150), size(10, 10), speaks('hero')),
    node('JiJiao1', hidden, at(-62, -40), scale(-1, 1), figure(foot, 'Dian_Stand')),
    node('JiJiao2', hidden, at(52, -40), figure(foot, 'Dian_Stand')),
    node('dian1', strokes('黑', `8-9${black}`, heiWidth), dragWenJi),
    node('dian2', strokes('黑', `10-11${black}`, heiWidth), dragWenJi),
  ),
  node('bed', at(50, -165), picture('sleepy-headboard', 430)),
  node(
    'Mian',
    at(50, -105),
    size(230, 220),
    speaks('boy'),
    figure(sleeper, 'Mian_Stand', 240),
    button(click(level44, 'clickMian')),
    box(0, 360, 260, 0, -40),
  ),
  node('quilt', at(50, -245), picture('sleepy-quilt', 430)),
  node(
    'Ma',
    at(-275, -505),
    shadow(130),
    speaks('woman'),
    figure(mother, 'late', 310),
    button(click(level44, 'clickMa')),
  ),
  node(
    'Zhong',
    layer(1),
    at(-95, row),
    figure(clock, 'Zhong_Stand', width),
    box(1, 90, 90),
    dragWenJi,
  ),
  node(
    'Jiao',
    layer(1),
    at(88, row),
    speaks('man'),
    figure(caller, 'Jiao_Stand', width),
    box(2, 90, 90),
    dragWenJi,
  ),
  node(
    'Yao',
    layer(1),
    at(268, row),
    speaks('girl'),
    figure(shaker, 'Yao_Stand', width),
    box(3, 90, 90),
    dragWenJi,
  ),
  guangGuang,
);
