/*
 * Draws the late office with its three characters, the empty chair and the marks of laughter. The
 * figures carry clips named after their node, such as Nan_Dou and Nan_Stand, because level64 puts
 * those names together from the node's name. 男 and 鬼 share one node, and the clip being played
 * decides which of them is seen. The characters get their gestures from dragHHG, and the drop on
 * the chair goes by the number of Area.
 */
import { speaks } from '../../../kit/captions';
import { effect, figure, letter } from '../../../kit/figures';
import { living } from '../../../kit/living';
import { cry, dance, feeling, idle, laugh, motion, shake, talk } from '../../../kit/motions';
import { brush } from '../../../kit/pieces';
import type { SizedFigure } from '../../../kit/puppet';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import type { Clip } from '../../../stage/clip';
import { Node } from '../../../stage/node';
import { at, hidden, layer, node, opacity, prefab, scale, size, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragHHG } from './dragHHG';
import { level64 } from './level64';

/** Two figures on one place: whose clip it is can be seen. */
const disguised = (first: SizedFigure, second: SizedFigure): SizedFigure => ({
  ...first,
  clips: { ...first.clips, ...second.clips },
  // Builds both puppets under the same parent, each in a body of its own, so that one can be
  // switched off without touching the other.
  make(parent, width) {
    const both = [first, second].map((one) => {
      const body = parent.addChild(new Node('body'));
      return { body, puppet: one.make(body, width), clips: Object.values(one.clips) };
    });
    return {
      pose(clip, time) {
        for (const { body, puppet, clips } of both) {
          // Clips are compared as objects, not by name. Each must therefore belong to one figure
          // only: a clip object shared by both would show them on top of each other, and one known
          // to neither would hide both.
          body.active = clips.includes(clip);
          if (body.active) puppet.pose(clip, time);
        }
      },
    };
  },
});

/** Something comes right at the player. */
const strikes = (what: string, seconds = 1.5): Clip =>
  feeling(
    'angry',
    motion(seconds, {
      icon: { times: [0, 0.4, 0.62, 0.7, 1], x: [0, -14, 10, 0, 0], angle: [0, 12, -12, 0, 0] },
      bit1: {
        times: [0, 0.4, 0.64, 0.7, 1],
        picture: [what],
        scaleX: [0, 0.8, [6, 'faster'], 5.6, 5.8],
        scaleY: [0, 0.8, [6, 'faster'], 5.6, 5.8],
        angle: [0, -20, 0, 0, 0],
      },
    }),
  );

/**
 * The keys of these clips must differ from those of the ghost, since disguised merges both sets
 * and the second would win.
 */
const man = letter(
  '男',
  {
    Nan_Stand: idle(),
    // He is ticklish, for jokes too.
    Nan_Dou: feeling('laugh', shake(0.9)),
    Nan_Quan: strikes('oncoming-fist'),
  },
  {
    strokes: {
      colour: '#63b8ff',
      weight: 24,
      face: [0, 110],
      limbs: [
        { role: 'body', strokes: '0-4', joint: [0, 0] },
        { role: 'legR', strokes: '5-6', joint: [0, 0] },
      ],
    },
  },
);
/**
 * Uses the strokes that living keeps for 鬼, but the weight and face position of 男, so the change
 * does not shift the face.
 */
const ghost = letter(
  '鬼',
  { Gui_Stand: feeling('laugh', dance(1.2)), Gui_LianHong: feeling('love', laugh(1)) },
  { strokes: { ...living.鬼, weight: 24, face: [0, 110] } },
);
/**
 * Nv_ShuoHua loops while she tells a joke. Nv_Zhang is reached only by a third poke before she
 * sits.
 */
const woman = letter(
  '女',
  { Nv_Stand: idle(), Nv_Dou: shake(0.9), Nv_ShuoHua: talk(1), Nv_Zhang: strikes('raised-hand') },
  {
    strokes: {
      colour: '#ff86b0',
      weight: 30,
      face: [0, 110],
      limbs: [{ role: 'body', strokes: '0-2', joint: [0, -90] }],
    },
  },
);
/**
 * The clip Tong_Ku goes with the longest rest of the three, 1.5 seconds between pokes.
 */
const child = letter(
  '童',
  { Tong_Stand: idle(), Tong_Dou: shake(1), Tong_Ku: cry(1.8) },
  {
    strokes: {
      colour: '#ffd24a',
      weight: 18,
      face: [0, 116],
      limbs: [{ role: 'body', strokes: '0-11', joint: [0, -90] }],
    },
  },
);

/**
 * Used by both 男 and 女. The level hides hers by the path Nv/shade once she is on the chair, so the
 * name has to stay.
 */
const shade = node('shade', layer(-1), at(0, -112), picture('night-shadow', 180));

/**
 * Starts small and transparent at y 60. showHa lifts it to 160 at full size and fades it out
 * again. Two are enough, as the third joke leads to the smoke.
 */
const mark = (name: string, x: number) =>
  node(name, layer(2), at(x, 60), opacity(0), scale(0.3), brush('哈#f5a623', 120));

/**
 * Area is a separate node over the chair picture, and its box number 1 is the key under drop in
 * dragHHG. The smoke lies at x -25, where 男 ends up after moving closer, and not at his first
 * place.
 */
export const scene = prefab(
  'Level_64',
  use(level64, { md }),
  size(750, 1334),
  node('backdrop', backdrop('late-office')),
  node('chair', at(232, -292), picture('swivel-chair', 230)),
  node('Area', at(232, -300), size(220, 300), box(1)),
  node(
    'Nan',
    at(0, -310),
    shade,
    speaks('man'),
    figure(disguised(man, ghost), 'Nan_Stand', 240),
    box(0, 90, 90),
    dragHHG,
  ),
  node(
    'Nv',
    at(-240, -310),
    shade,
    speaks('woman'),
    figure(woman, 'Nv_Stand', 230),
    box(0, 90, 90),
    dragHHG,
  ),
  node(
    'Tong',
    at(20, 55),
    speaks('boy'),
    figure(child, 'Tong_Stand', 180),
    box(0, 90, 90),
    dragHHG,
  ),
  mark('Ha1', -170),
  mark('Ha2', 200),
  node('ef_YanWu', hidden, layer(2), at(-25, -300), figure(effect('smoke'), 'animation', 420)),
  guangGuang,
);
