/*
 * Builds the stage of level 49: a bomb with two painted characters, a clock, two wires that can be
 * cut and two onlookers. 炸 and 计 are each split over several nodes, so that one piece can be
 * dragged while the rest stays. Animated figures stand on the same spots as the painted pieces or
 * wait hidden until the level shows them. The wires get a `line` with their course, and the
 * draggable pieces get `dragYanHuo`. Nodes are found by name or path, so a renamed node breaks the
 * level and its plays.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure, person } from '../../../kit/figures';
import { cheer, explode, idle, tremble } from '../../../kit/motions';
import { strokes } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Moves } from '../../../stage/clip';
import { BoxCollider } from '../../../stage/contacts';
import { at, hidden, layer, node, off, opacity, prefab, size, use } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { dragYanHuo } from './dragYanHuo';
import { level49 } from './level49';
import { line } from './line';

/**
 * One paint for all the pieces, so that strokes in different nodes still look like one character,
 * also in 诈.
 */
const paint = '#ffe9b0*18';
/** 炸 is painted on the sticks, 计 on the clock. */
const [zhaX, zhaY, zhaWidth] = [-3, 12, 270];
/**
 * Shared by the strokes 0-1 in Ji_Yan and the figure `ten` with strokes 2-3; a different width in
 * one of them would pull 计 apart.
 */
const [jiX, jiY, jiWidth] = [6, -197, 150];

/**
 * Ends on the values it starts with, so a looping clip joins without a jump.
 */
const burning: Moves = { angle: [-3, 3, -3], scaleY: [1, 1.06, 1] };
/**
 * Squashed and low at 0.3, stretched and high at 0.6, then at rest again. The times are shares of
 * the clip: in the 0.5 seconds of Huo_KaiShi_01 the top comes after 0.3 seconds.
 */
const toss: Moves = { times: [0, 0.3, 0.6, 1], scaleY: [1, 0.7, 1.25, 1], y: [0, -10, 30, 0] };
/**
 * Spreads the moves into a new object, so the shared `burning` and `toss` stay as they are. The
 * picture comes last and wins over one in the moves.
 */
const eyes = (mood: string, moves: Moves): Moves => ({ ...moves, picture: [`eyes:${mood}`] });
/**
 * Both parts start hidden and Huo_Stand names neither, so at first only the painted strokes in
 * HuoChild are seen. Eyes and fire get the same moves in the burning and tossing clips, which
 * keeps the face on the flame.
 */
const flame = ensemble(
  {
    huo: { picture: 'part:火/0-3#ff5a2a*40', at: [0, 0], width: 195, hidden: true },
    eyes: { picture: 'eyes:laugh', at: [-4, 20], width: 84, hidden: true },
  },
  {
    Huo_Stand: { seconds: 1, parts: {} },
    Huo_Bian: {
      seconds: 0.4,
      parts: { huo: { scaleX: [0.4, 1.2, 1], scaleY: [0.8, 1.2, 1] }, eyes: eyes('wow', {}) },
    },
    Huo_Wan: { seconds: 1, loop: true, parts: { huo: burning, eyes: eyes('laugh', burning) } },
    Huo_Hong: {
      seconds: 0.9,
      parts: {
        huo: { ...burning, colour: ['#ffffff', '#ffd0a0'] },
        eyes: eyes('sly', burning),
      },
    },
    Huo_KaiShi_01: { seconds: 0.5, parts: { huo: toss, eyes: eyes('laugh', toss) } },
    Huo_KaiShi_02: { seconds: 0.4, parts: { huo: toss, eyes: eyes('love', toss) } },
  },
);

/**
 * Shi_Bian spins 十 once around while it shrinks to nothing, and 0_Stand keeps it invisible and has
 * the zero in its place.
 */
const ten = ensemble(
  {
    shi: { picture: `part:计/2-3${paint}`, at: [0, 0], width: 137 },
    zero: { picture: 'led-0', at: [0, 0], width: 220, hidden: true },
  },
  {
    Shi_Stand: { seconds: 1, parts: {} },
    Shi_Bian: {
      seconds: 0.7,
      parts: { shi: { angle: [0, 360], scaleX: [1, 1.2, 0], scaleY: [1, 1.2, 0] } },
    },
    '0_Stand': { seconds: 1, parts: { shi: { opacity: [0] }, zero: {} } },
  },
  jiWidth,
);

/**
 * The clip names come in as arguments because the two wires are played under different names. When
 * cut, the upper half swings one way and rises, the lower one swings the other way and sinks; both
 * go a little too far and settle back, the upper one from -20 to -14.
 */
const wire = (colour: string, stand: string, cut: string, side = '') =>
  ensemble(
    {
      upper: { picture: `${side}wire-upper-${colour}`, at: [0, 0], width: 220 },
      lower: { picture: `${side}wire-lower-${colour}`, at: [0, 0], width: 220 },
    },
    {
      [stand]: { seconds: 1, parts: {} },
      [cut]: {
        seconds: 0.5,
        parts: {
          upper: { angle: [0, -20, -14], y: [0, 12] },
          lower: { angle: [0, 22, 16], y: [0, -14] },
        },
      },
    },
  );
/** The same way as its picture. */
const way: [number, number][] = [
  [98, 94],
  [20, 100],
  [-50, 74],
  [-90, 2],
  [-72, -60],
  [-10, -94],
  [90, -102],
];
/**
 * Side -1 mirrors the way for the flipped picture: (98, 94) becomes (-98, 94), which is (52, 294)
 * on the stage for the wire at (150, 200). The order of the points must stay, since `metAfter`
 * takes neighbours as the ends of one piece of wire.
 */
const felt = (side: 1 | -1) => use(line, { points: way.map(([x, y]) => ({ x: x * side, y })) });

/**
 * While it talks, the eyes hop in the same rhythm as the character stretches: both lists have
 * seven values, with their peaks at the second, fourth and sixth.
 */
const bluff = ensemble(
  {
    zha: `part:诈/0-6${paint}`,
    eyes: { picture: 'eyes:sly', at: [44, 92], width: 92 },
  },
  {
    Zha_Stand: { seconds: 1, parts: {} },
    Zha_ShuoHua: {
      seconds: 2.4,
      parts: {
        zha: { scaleY: [1, 1.06, 0.96, 1.06, 0.96, 1.05, 1], angle: [0, 3, -3, 3, -3, 0] },
        eyes: { picture: ['eyes:laugh'], y: [0, 10, -4, 10, -4, 6, 0] },
      },
    },
  },
);

/**
 * The trail climbs for 0.4 of the 1.5 seconds, thus 0.6 seconds, and is gone at 0.42. The burst
 * has scale 0 until the trail arrives, so its rising opacity does not show before.
 */
const rocket = ensemble(
  {
    trail: { picture: 'sparkles', at: [0, 0], width: 50, hidden: true },
    burst: { picture: 'sky-burst', at: [0, 0], width: 300, hidden: true },
  },
  {
    animation: {
      seconds: 1.5,
      parts: {
        trail: { times: [0, 0.4, 0.42], y: [-240, [0, 'slower'], 0], opacity: [1, 1, 0] },
        burst: {
          times: [0, 0.4, 0.6, 0.8, 1],
          scaleX: [0, 0, [1, 'slower'], 1.1, 1.15],
          scaleY: [0, 0, [1, 'slower'], 1.1, 1.15],
          opacity: [0, 1, 1, 1, 0],
        },
      },
    },
  },
);

/**
 * Both onlookers know the same four clips, so the level can play any of them on either one.
 */
const onlooker = (who: string) =>
  person(who, {
    scared: tremble(),
    stand: idle(),
    relieved: cheer(),
    burnt: explode(1),
  });

/**
 * HuoChild sits at (66, -13) inside Huo at (-69, 25), which adds up to (-3, 12), the place of 炸;
 * move one and the other must follow. The colliders of zhadan2 and Yan start switched off. The
 * eleven digits lie on one spot, so two shown together would overlap. Zha is hidden and also has
 * opacity 0: it takes both a show and a fade to see it.
 */
export const scene = prefab(
  'Level_49',
  use(level49, { md }),
  size(750, 1334),
  node('backdrop', layer(-2), backdrop('dusk-square')),
  node('YanHua', hidden, at(-215, 260), figure(rocket, 'animation')),
  node('clock', at(0, 222), picture('alarm-clock', 156)),
  node(
    'line1',
    at(-150, 200),
    figure(wire('yellow', 'Yellow_Stand', 'Yellow_Duan'), 'Yellow_Stand'),
    felt(1),
  ),
  node(
    'line2',
    at(150, 200),
    figure(wire('green', 'Green_Stand', 'Green_Duan', 'flip:'), 'Green_Stand'),
    felt(-1),
  ),
  node(
    'bomb',
    at(0, -72),
    speaks('robot'),
    shadow(420, 0, -232),
    picture('dynamite', 350),
    button(click(level49, 'clickZha')),
  ),
  node(
    'police',
    at(-262, -490),
    shadow(130),
    speaks('man'),
    figure(onlooker('policeman'), 'scared', 310),
    button(click(level49, 'clickPolice')),
  ),
  node(
    'grandma',
    at(264, -490),
    shadow(130),
    speaks('grandma'),
    figure(onlooker('grandma'), 'stand', 290),
    button(click(level49, 'clickGrandma')),
  ),
  node(
    'zhadan2',
    strokes('炸', `4-8${paint}`, zhaWidth, zhaX, zhaY),
    // As wide as 炸 was: 讠 comes where the fire has made room.
    off(BoxCollider, { tag: 1, width: 250, height: 200, offsetX: -34 }),
  ),
  node(
    'Huo',
    at(-69, 25),
    speaks('tiny'),
    figure(flame, 'Huo_Stand'),
    node('HuoChild', strokes('炸', `0-3${paint}`, zhaWidth, 66, -13), dragYanHuo),
  ),
  node('Ji_Shi', at(33, -196), figure(ten, 'Shi_Stand')),
  ...Array.from({ length: 11 }, (_, n) =>
    node(`Ji_Shi${n}`, hidden, at(0, -190), picture(`led-${n}`, 142)),
  ),
  node(
    'Ji_Yan',
    layer(1),
    strokes('计', `0-1${paint}`, jiWidth, jiX, jiY),
    node('Yan', size(100, 140), off(BoxCollider, { tag: 0, width: 80, height: 120 }), dragYanHuo),
  ),
  node('Zha', hidden, opacity(0), speaks('robot'), figure(bluff, 'Zha_Stand', 280)),
  node('HuoHua', hidden, layer(2), figure(effect('sparks'), 'animation', 160)),
  node('ef_Boom1', hidden, layer(2), at(0, -40), figure(effect('explosion'), 'animation', 640)),
  node('scissors', hidden, layer(3), picture('scissors', 90)),
  guangGuang,
);
