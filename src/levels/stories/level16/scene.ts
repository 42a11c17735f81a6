/*
 * Builds the picture of the level and the moving figures in it. Demon, staff and hero are
 * ensembles whose clips level16 plays by name, while dragGuKou finds its gestures by the name of
 * the node it sits on. A 口 dropped on wuArea makes the level show the next ball, which circles
 * WuRight until it is let go and a trail takes its place. Node and clip names are therefore shared
 * with the level's code and have to change in both places.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure } from '../../../kit/figures';
import { strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, nearer } from '../../../kit/scenery';
import type { Moves } from '../../../stage/clip';
import {
  anchor,
  at,
  hidden,
  layer,
  node,
  opacity,
  prefab,
  ref,
  size,
  thumb,
  tint,
  turn,
  use,
} from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragGuKou } from './dragGuKou';
import { dragonBall } from './dragonBall';
import { disguise, level16 } from './level16';

/** The middle of 悟 and of 骨. */
const wu: [number, number] = [-211, -34];
/**
 * BaiGu and aura share this point, and GuTui hangs 120 below it. The four 口 have numbers of their
 * own, 102 to either side, so they do not follow when this point is moved.
 */
const gu: [number, number] = [210, 165];

/**
 * Appended to both part strings, so that head and legs keep one look.
 */
const bone = '#f6f0df*24';
/**
 * Shakes 8 to either side for the first 30 percent, then drops by 300 while fading out.
 */
const breaks: Moves = {
  times: [0, 0.15, 0.3, 1],
  x: [0, -8, 8, 0],
  y: [0, 0, 0, [-300, 'faster']],
  opacity: [1, 1, 1, 0],
};
/**
 * The face gets the very moves of the head, otherwise it would slide off the skull in each clip.
 */
const skeleton = (head: Moves, legs: Moves) => ({ head, legs, face: head });

/** Whom she pretends to be, one after the other, and how each blow shakes them. */
const disguises = ['maid', 'grandma', 'grandpa'];
/**
 * Three disguises of 1.35 seconds and one more second for the fall: 5.05 in all.
 */
const seconds = disguise * 3 + 1;
/**
 * The blow lands at share 0.55, because playerWin spends 0.4 and 0.15 of a disguise on the swing
 * before it plays the hit. The squash to 0.7 starts right there. Changing one side alone puts
 * sound and picture out of step.
 */
const pretends = (i: number): Moves => {
  // Turns a share of disguise i into a share of the whole clip. For the second one (i = 1) and
  // share 0.55 that is 1.55 * 1.35 / 5.05, about 0.41, or 2.09 seconds in.
  const at = (share: number) => ((i + share) * disguise) / seconds;
  return {
    times: [at(0), at(0.1), at(0.2), at(0.55), at(0.65), at(0.8), at(0.95), at(1)],
    opacity: [0, 1, 1, 1, 1, 1, 1, 0],
    scaleY: [0.3, 1.12, 1, 1, 0.7, 1.08, 1, 1],
    angle: [0, 0, 0, 0, -14, 12, 0, 0],
  };
};
/**
 * The share at which the last disguise is over: 4.05 / 5.05, about 0.80.
 */
const unmasked = (disguise * 3) / seconds;
/**
 * The bones vanish at once, stay away behind the disguises, come back when the third is gone,
 * shake and fall. The sideways end is half the angle the other way: 70 gives -35 for the head, -50
 * gives 25 for the legs, so the two part.
 */
const fallsApart = (angle: number): Moves => ({
  times: [0, 0.01, unmasked - 0.01, unmasked, unmasked + 0.05, 1],
  opacity: [1, 0, 0, 1, 1, 1],
  x: [0, 0, 0, -8, 8, -angle / 2],
  y: [0, 0, 0, 0, 0, [-285, 'faster']],
  angle: [0, 0, 0, 0, 0, angle],
});

/**
 * The disguises start hidden and get their opacity from Gu_Sui alone. In Gu_Chang the head rises
 * by 28 in the end, to make room for legs stretched to 1.3.
 */
const demon = ensemble(
  {
    legs: `part:骨/5-8${bone}`,
    head: `part:骨/0-4${bone}`,
    face: { picture: 'look:sly', at: [0, 96] },
    ...Object.fromEntries(
      disguises.map((who) => [
        who,
        { picture: `standing:${who}/sly`, at: [0, -100], width: 110, foot: 0, hidden: true },
      ]),
    ),
  },
  {
    Gu_Stand: { seconds: 2, parts: skeleton({ y: [0, 5, 0] }, {}) },
    Gu_Chang: {
      seconds: 0.5,
      parts: skeleton({ y: [0, 34, 28] }, { scaleY: [1, 1.35, 1.3], y: [0, -10, -8] }),
    },
    Gu_YiDong: { seconds: 0.5, parts: skeleton({ angle: [-6, 6, -6] }, { angle: [8, -8, 8] }) },
    Gu_Ti: { seconds: 0.8, parts: skeleton({ angle: [0, 14, 0] }, { angle: [0, -46, 0] }) },
    Gu_Sui: {
      seconds,
      parts: {
        ...skeleton(fallsApart(70), fallsApart(-50)),
        ...Object.fromEntries(disguises.map((who, i) => [who, pretends(i)])),
      },
    },
  },
);

/**
 * The straight staff stretches for 0.6 seconds, then both pictures swap their opacity between 0.5
 * and 0.55 of the clip, so that one seems to become the other.
 */
const staff = ensemble(
  {
    straight: 'part:悟/0-2#c8870f*30',
    bent: { picture: 'golden-staff-bent', at: [-62, 0], width: 110, hidden: true },
  },
  {
    Bang_Stand: { seconds: 1, parts: {} },
    Bang_Wan: {
      seconds: 1.2,
      parts: {
        straight: { times: [0, 0.5, 0.55], scaleY: [1, 1.35, 1.35], opacity: [1, 1, 0] },
        bent: { times: [0, 0.5, 0.55, 1], opacity: [0, 0, 1, 1], angle: [0, 0, -10, 0] },
      },
    },
  },
);

/**
 * Body and face bob by the same amount to stay together; in WuKong_Sui only the face also spins,
 * by 200 degrees.
 */
const hero = ensemble(
  { wu: 'part:悟/3-9#c0432b*24', face: { picture: 'look:smile', at: [30, 98] } },
  {
    WuKong_Stand: { seconds: 1.8, parts: { wu: { y: [0, 5, 0] }, face: { y: [0, 5, 0] } } },
    WuKong_Sui: { seconds: 1, parts: { wu: breaks, face: { ...breaks, angle: [0, 0, 0, 200] } } },
  },
);

/** In the corners, as 嚣 has them. */
const mouth = (number: number, x: number, y: number) =>
  node(
    `gu_${number}`,
    layer(1),
    at(x, y),
    strokesInSquare('口', '0-2#f6f0df*50', 108),
    thumb(116),
    box(0, 60, 60),
    dragGuKou,
  );
/**
 * Same order as the shots in level16, within two units of where each ball stops, because trail i
 * replaces ball i there. Trails are children of WuRight, so its position is taken off: the first
 * becomes (111, -112).
 */
const corners = [
  [-100, -146],
  [-100, 78],
  [-324, 78],
  [-324, -146],
];

/** The balls go around behind him, and stay on the screen. */
const circle = [
  [85, -85],
  [85, 85],
  [-85, 85],
  [-85, -85],
];

/**
 * The balls and WuRight need the same parent, as dragonBall sets its node's x and y straight from
 * those of its target. Starting 85 aside and 85 up or down gives each a radius of about 120. The
 * box number 1 of wuArea is the one that the drop rule of the 口 asks for.
 */
export const scene = prefab(
  'Level_16',
  use(level16, { md }),
  size(750, 1334),
  nearer(
    1.05,
    -100,
    node('backdrop', backdrop('peaks')),
    node('rock', at(235, -164), anchor(0.5, 0), picture('demon-rock', 700)),
    // Where the rock meets the meadow.
    node('bush', at(352, -196), tint('#8fb3ad'), picture('bush', 170)),
    node('bush', at(-38, -188), tint('#8fb3ad'), picture('bush', 110)),
    node('cloud', at(-211, -185), picture('ride-cloud', 330)),
    node('bush', at(330, -470), tint('#8fb3ad'), picture('bush', 330)),
    node('bush', at(-345, -400), tint('#8fb3ad'), picture('bush', 260)),
    node('wuArea', at(...wu), size(230, 240), box(1)),
    // Something dark is about her, and before the sun.
    node('gloom', at(136, 362), picture('ride-cloud', 250), tint('#7a6aa8')),
    node('aura', at(...gu), picture('ef-glow', 520), tint('#3f2f78'), opacity(210)),
    node('BaiGu', at(...gu), figure(demon, 'Gu_Stand', 330), speaks('ghost'), dragGuKou),
    node('GuTui', at(gu[0], gu[1] - 120), size(130, 130), dragGuKou),
    node('WuTexiao', hidden, at(...wu), figure(effect('light'), 'animation', 420)),
    ...circle.map(([x, y], i) =>
      node(
        `dragonBall${i + 1}`,
        hidden,
        at(wu[0] + x, wu[1] + y),
        picture('dragon-pearl', 80),
        use(dragonBall, { target: ref('near/WuRight'), timePerRound: 3 }),
      ),
    ),
    node('WuLeft', at(...wu), figure(staff, 'Bang_Stand', 270), size(260, 250), dragGuKou),
    node('Bang', at(wu[0] - 80, wu[1]), size(90, 250), dragGuKou),
    node(
      'WuRight',
      at(...wu),
      figure(hero, 'WuKong_Stand', 270),
      speaks('hero'),
      ...corners.map(([x, y], i) =>
        node(`tw${i + 1}`, hidden, at(x - wu[0], y - wu[1]), turn(-60), picture('comet', 110)),
      ),
    ),
    mouth(1, 108, 278),
    mouth(2, 312, 278),
    mouth(3, 108, 82),
    mouth(4, 312, 82),
  ),
  guangGuang,
);
