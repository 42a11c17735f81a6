/*
 * Builds the workshop with a press made of the strokes of 压, and 力 waiting beside it. The lower
 * strokes are a figure with clips, while the upper ones hang on touchNode, which the finger and
 * the level move up and down. 力 has clips for four heats, and level15 puts their names together
 * from its own list of heats. The pieces that can be touched share dragLi, which picks its rules
 * by node name.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure } from '../../../kit/figures';
import { strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, nearer } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { anchor, at, hidden, layer, node, prefab, size, turn, use } from '../../../stage/scene';
import { area, box, picture } from '../../../stage/words';
import { dragLi } from './dragLi';
import { level15, pressures, shut } from './level15';

/** 压 stands here; its upper part is a piece of its own. */
const [x, y, width] = [-145, -65, 340];
/**
 * Colour and thickness, added to the strokes of both halves so that they look like one character.
 */
const iron = '#4d5a68*20';

/**
 * Only the lower strokes move in these clips; the upper ones are moved by level15 at the same
 * time, through touchNode.
 */
const ya = ensemble(
  { lower: `part:压/2-5${iron}` },
  {
    Ya_Stand: { seconds: 1, parts: {} },
    Ya_Shang: { seconds: 0.4, parts: { lower: { y: [0, -6, 0], scaleY: [1, 0.95, 1] } } },
    Ya_Xia: { seconds: 0.6, parts: { lower: { scaleY: [1, 0.82, 1.05, 1], x: [0, -5, 5, 0] } } },
  },
);

// ---- 力 at four heats, each with its own face

const heat = {
  Hei: ['#4a3b3b', 'smile'],
  Huang: ['#e8ab1c', 'sad'],
  Cheng: ['#f2722c', 'angry'],
  Hong: ['#df3b2a', 'cry'],
} as const;
type Heat = keyof typeof heat;
/**
 * Object.keys gives plain strings, so the cast brings back the four names. Their spelling must
 * match the heats in level15, or it will ask for a clip that does not exist.
 */
const names = Object.keys(heat) as Heat[];

/** 力, its rim and the face of that heat move as one. */
const moves = (name: Heat, body: Moves): Clip['parts'] => ({
  rim: body,
  li: { ...body, colour: [heat[name][0]] },
  [`${name}Face`]: body,
});
/**
 * It begins and ends at 0, so 力 is back in its place when the clip is over.
 */
const tremble = [0, -7, 7, -7, 7, -7, 7, 0];
/**
 * Leads from one heat to the next. Of the four colours the first two are the old one and the last
 * two the new one, so the change happens in the middle, while the two faces fade across each
 * other.
 */
const warmer = (from: Heat, to: Heat): Clip => {
  const swells = { x: tremble, scaleX: [1, 1.1, 1], scaleY: [1, 1.1, 1] };
  return {
    seconds: 0.9,
    parts: {
      rim: swells,
      li: { ...swells, colour: [from, from, to, to].map((name) => heat[name][0]) },
      [`${from}Face`]: { ...swells, opacity: [1, 1, 0, 0] },
      [`${to}Face`]: { ...swells, opacity: [0, 0.5, 1, 1] },
    },
  };
};
/**
 * The hotter, the quicker the breath: the callers give 2 seconds, then 1.2, then 0.7.
 */
const stand = (name: Heat, seconds: number): Clip => ({
  seconds,
  parts: moves(name, { scaleY: [1, 1.04, 1], y: [0, 2, 0] }),
});
/**
 * The face entry after the spread replaces the one from moves, so the order counts. The body ends
 * at 0.44 of its height but the face at 1.2, which keeps its look readable on the flat 力.
 */
const crushed = (name: Heat): Clip => {
  const flat = { scaleX: [1, 2.6, 2.4], scaleY: [1, 0.2, 0.44], y: [0, -112, -96] };
  return {
    seconds: 0.4,
    parts: {
      ...moves(name, flat),
      [`${name}Face`]: { scaleX: [1, 2.2, 2], scaleY: [1, 0.5, 1.2], y: [0, -112, -92] },
    },
  };
};

/**
 * There is no crushed clip for Hong: the third poke that leads there ends in the explosion, so
 * only the first three heats can be pressed.
 */
const li = ensemble(
  {
    rim: 'loose:力/0-1#ffffff*34',
    // White takes every colour.
    li: 'part:力/0-1#ffffff*34',
    ...Object.fromEntries(
      names.map((name) => [
        `${name}Face`,
        { picture: `look:${heat[name][1]}`, at: [14, 12], hidden: true },
      ]),
    ),
  },
  {
    Hei_Stand: stand('Hei', 2),
    Hei_Huang: warmer('Hei', 'Huang'),
    Huang_Stand: stand('Huang', 1.2),
    Huang_Cheng: warmer('Huang', 'Cheng'),
    Cheng_Stand: stand('Cheng', 0.7),
    Cheng_Hong: warmer('Cheng', 'Hong'),
    Hong_Zha: {
      seconds: 0.5,
      parts: moves('Hong', { scaleX: [1, 0.8, 1.8], scaleY: [1, 0.8, 1.8], opacity: [1, 1, 0] }),
    },
    Hei_JiYa: crushed('Hei'),
    Huang_JiYa: crushed('Huang'),
    Cheng_JiYa: crushed('Cheng'),
  },
);

/**
 * The upper strokes sit at y - shut, which is -115, inside a node at 50. That makes -65, the
 * height of the lower half, so the two join when the press is shut. Opening it moves the node to
 * 250 and lifts strokes, rod and flange by 200 together. The needle starts at pressures[0], the
 * angle that level15 takes for a 力 nobody has poked. liArea has box 1, the number under which
 * dragLi keeps the drop of 力.
 */
export const scene = prefab(
  'Level_15',
  use(level15, { md }),
  size(750, 1334),
  nearer(
    1.1,
    -60,
    node('backdrop', at(-25, 0), backdrop('workshop')),
    node('gauge', at(275, 324), size(130, 130), button(click(level15, 'clickGauge'))),
    node('needle', at(275, 324), anchor(0.5, 10 / 48), turn(pressures[0]), picture('gauge-needle')),
    node('toolbox', at(-150, -368), picture('toolbox', 120)),
    node('bolt', at(-48, -400), turn(25), picture('nut-and-bolt', 52)),
    // The bench on which 土 stands.
    ...[-125, 125].map((aside) =>
      node(
        'leg',
        at(x + aside, -262),
        area(44, 110, '#4d5a68', 6),
        node('foot', at(0, -54), area(78, 16, '#3d4854', 6)),
      ),
    ),
    node(
      'bench',
      at(x, -197),
      area(370, 36, '#7d8c97', 10),
      node('edge', at(0, 10), area(354, 8, '#a9b7c0', 4)),
    ),
    node('Ya', at(x, y), figure(ya, 'Ya_Stand', width), dragLi),
    // The upper part when it is open, and what is under it.
    node('YaKill', hidden, at(x, 145), size(340, 290), dragLi),
    node('liArea', at(x, 60), size(300, 380), box(1)),
    node(
      'touchNode',
      at(x, shut),
      // Just around the level stroke; the rest of 压 is there to be swiped.
      size(274, 80),
      anchor(0.62, 0.5),
      dragLi,
      node('upper', at(0, y - shut), strokesInSquare('压', `0,1${iron}`, width)),
      node('rod', at(18, 41 - shut), anchor(0.5, 0), area(22, 900, '#8fa3ad')),
      node('flange', at(18, 39 - shut), anchor(0.5, 0), area(92, 20, '#66747f', 8)),
    ),
    node(
      'Li',
      layer(1),
      at(200, -300),
      figure(li, 'Hei_Stand', 230),
      box(0, 90, 90),
      dragLi,
      // Its words never hide the press.
      node('mouth', at(0, 115), size(2, 2), speaks('robot')),
    ),
    node('boom', hidden, layer(2), at(200, -300), figure(effect('explosion'), 'animation')),
    node('stars', hidden, layer(2), at(x, 60), figure(effect('stars'), 'animation')),
  ),
  guangGuang,
);
