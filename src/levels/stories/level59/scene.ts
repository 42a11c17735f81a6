/*
 * Builds the lake of level59: first the clips for the people, the ring and the cap, then the tree
 * of nodes that uses them. The level plays clips and finds nodes by name, so `Gai_Gua01` or
 * `Ping3` must be the same in both places. Things that can be dragged or rubbed carry dragSave,
 * which picks their gestures by node name, while the people answer taps through clickRen. Gai,
 * Ping2, Ping3 and ef_Jin start hidden and are shown by the level as the cap gives up its prize.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, effect, figure, person } from '../../../kit/figures';
import { feeling, idle, motion } from '../../../kit/motions';
import { brush, strokes, strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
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
import { box, picture } from '../../../stage/words';
import { dragSave } from './dragSave';
import { level59 } from './level59';

/** Both arms beat the water. */
const splashes: Clip = {
  ...motion(0.9, {
    all: { y: [0, 20, 0], angle: [-5, 5, -5] },
    handL: { x: [-34, -20, -34], y: [128, 84, 128] },
    handR: { x: [34, 20, 34], y: [84, 128, 84] },
    mark: { picture: ['sweat-droplets'], scaleX: [0.8, 1.2, 0.8], scaleY: [0.8, 1.2, 0.8] },
  }),
  loop: true,
};
/**
 * The height is -74 at two times in a row, which keeps her under for a while instead of letting
 * her bob straight up again.
 */
const gurgles: Clip = {
  ...motion(1.1, {
    all: { times: [0, 0.3, 0.7, 1], y: [0, -74, -74, 0] },
    handL: { x: [-24], y: [136, 120, 136] },
    handR: { x: [24], y: [120, 136, 120] },
  }),
  loop: true,
};
/**
 * Calmer than the splashing: a rise of 10 within 1.8 seconds, against 20 within 0.9.
 */
const floats: Clip = {
  ...motion(1.8, {
    all: { y: [6, 16, 6], angle: [-3, 3, -3] },
    handL: { x: [-30], y: [70, 76, 70] },
    handR: { x: [24], y: [70, 76, 70] },
  }),
  loop: true,
};

/**
 * Both people share the three states that level59 switches between: waiting, going under and
 * holding a bottle.
 */
const swimmer = (who: string) =>
  person(who, {
    Ren_NiShui_01: feeling('cry', splashes),
    Ren_NiShui_02: feeling('dizzy', gurgles),
    Ren_DeJiu: feeling('laugh', floats),
  });

/**
 * Leaking takes one second, as long as addQuan waits before the ring sinks, so by then it has
 * shrunk to half its width and about a third of its height.
 */
const ring = actor('patched-ring', {
  Quan_Stand: idle(),
  Quan_LouQi: motion(1, {
    icon: {
      angle: [0, -16, 14, -18, 12, -8],
      scaleX: [1, 1.08, 0.9, 0.8, 0.66, 0.5],
      scaleY: [1, 0.95, 0.8, 0.66, 0.5, 0.36],
    },
    mouth1: { picture: ['dashing-away'], x: [30, 90], y: [0, 20], opacity: [1, 0.2] },
  }),
});

/** What each scratch takes away: a third of the foil, and the strokes on it. */
const thirds = [
  ['foil1', 'min1'],
  ['foil2', 'min2'],
  ['foil3', 'min3'],
];
/**
 * A single value, so the part is invisible for the whole clip.
 */
const gone: Moves = { opacity: [0] };
/**
 * Each clip also hides the thirds taken by earlier scratches, so that they don't come back. With n
 * = 2, foil1 and min1 are gone, foil2 and min2 fade out, and the coin moves 66 to the right, its x
 * running -4, 16, -14, 20, 0. With n = 1 the slice is empty.
 */
const scratch = (n: number): Clip => ({
  seconds: 0.7,
  parts: {
    ...Object.fromEntries(
      thirds.slice(0, n - 1).flatMap((names) => names.map((name) => [name, gone])),
    ),
    ...Object.fromEntries(thirds[n - 1].map((name) => [name, { opacity: [1, 1, 0.4, 0] }])),
    coin: {
      x: [-70, -50, -80, -46, -66].map((x) => x + (n - 1) * 66),
      y: [-18, -86, -24, -92, -40],
      angle: [0, 30, 0, 30, 0],
      opacity: [1],
    },
  },
});
/**
 * All three thirds gone, for the cap as it stays after the last scratch.
 */
const bare = Object.fromEntries(thirds.flat().map((name) => [name, gone]));

/**
 * The pieces of foil are 67 wide and 66 apart, so they overlap by 1 and leave no gap. Together
 * they reach from -99.5 to 99.5 and hide the prize, which is 200 wide. Strokes 0 to 5 of 盖 belong
 * to the cap and stay, while 6 to 10 go with the foil.
 */
const cap = ensemble(
  {
    disc: { picture: 'bottle-cap', at: [0, 0], width: 256 },
    sheep: 'part:盖/0-5#c8321c*16',
    prize: { picture: 'cap-prize', at: [0, -50], width: 200 },
    foil1: { picture: 'cap-foil', at: [-66, -52], width: 67 },
    foil2: { picture: 'cap-foil', at: [0, -52], width: 67 },
    foil3: { picture: 'cap-foil', at: [66, -52], width: 67 },
    min1: 'part:盖/6,8#4a5a6e*16',
    min2: 'part:盖/9#4a5a6e*16',
    min3: 'part:盖/7,10#4a5a6e*16',
    coin: { picture: 'coin', width: 74, hidden: true },
  },
  {
    Gai_Stand_01: { seconds: 1, parts: {} },
    Gai_Gua01: scratch(1),
    Gai_Gua02: scratch(2),
    Gai_Gua03: scratch(3),
    Gai_Stand_02: {
      seconds: 0.5,
      parts: { ...bare, disc: { scaleX: [1, 1.08, 1], scaleY: [1, 1.08, 1] } },
    },
  },
);

/**
 * Shared by the body of 瓶 and its loose stroke 6, so that the cap looks like part of the character
 * until it is pulled.
 */
const green = '#1f8f6a*16';
/** The jetty, where things lie. */
const jetty = -412;

/**
 * PingChild is a child of Ping, so the cap travels with the bottle, yet has its own dragSave and
 * can be pulled alone. Gai starts at opacity 0 and scale 0.3, and Ping3 at scale 0.3, because the
 * level only names the values they grow to. The names Ren1 and Ren2 must match the keys of `lines`
 * in level59.
 */
export const scene = prefab(
  'Level_59',
  use(level59, { md }),
  size(750, 1334),
  node('backdrop', backdrop('noon-lake')),
  ...[['Ren1', 'grandma', -150, 'grandma'] as const, ['Ren2', 'woman', 185, 'woman'] as const].map(
    ([name, who, x, voice]) =>
      node(
        name,
        at(x, -265),
        speaks(voice),
        figure(swimmer(who), 'Ren_NiShui_01', 340),
        button(click(level59, 'clickRen')),
        box(1, 190, 340),
      ),
  ),
  node('Shui', at(0, -200), picture('lake-surface', 1200, { endless: 'aside' })),
  node('jetty', at(0, -570), picture('lake-jetty', 1000, { endless: 'aside' })),
  node(
    'Gai',
    hidden,
    at(10, jetty),
    opacity(0),
    scale(0.3),
    figure(cap, 'Gai_Stand_01', 240),
    node('GuaArea', at(0, -50), size(220, 130), dragSave),
  ),
  node(
    'Ping',
    layer(1),
    at(-235, jetty),
    strokesInSquare('瓶', `0-5,7-9${green}`, 210),
    size(190, 200),
    box(0, 110, 110),
    dragSave,
    node('PingChild', strokes('瓶', `6${green}`, 210), thumb(110), dragSave),
  ),
  node(
    'Quan',
    layer(1),
    at(240, jetty - 80),
    speaks('tiny'),
    figure(ring, 'Quan_Stand', 170),
    box(0, 110, 110),
    dragSave,
  ),
  node('Ping2', hidden, layer(2), at(88, jetty - 52), brush('瓶#1f8f6a', 84), dragSave),
  node(
    'Ping3',
    hidden,
    layer(2),
    at(60, jetty),
    scale(0.3),
    brush('瓶#1f8f6a', 200),
    box(0, 110, 110),
    dragSave,
  ),
  node('ef_Jin', hidden, layer(2), at(10, jetty), figure(effect('glitter'), 'animation', 300)),
  guangGuang,
);
