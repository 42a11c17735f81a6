// A gorge in the morning mist, the bridge over its river, and the feet of a quack.
import { growth, pillar } from '../../../../art/pictures/places/land';
import { water } from '../../../../art/pictures/places/nature';
import { place } from '../../../../art/pictures/places/place';
import { mist, sky, sun } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { plank } from '../../../../art/pictures/things/parts';
import { at, cut, line, lit, oval, shape, times } from '../../../../art/pictures/things/shapes';

const fall =
  shape('M-26-250Q-14-60-44 70H64Q30-60 34-250z', '#f4fffb #cfeee8') +
  line('M-8-240Q-2-60-18 60M14-240Q12-60 30 60', '#a9d9d4', 5, 'opacity=".7"');

/** Rock with grass on it, from the middle of the picture to its edge. */
const leftBank =
  'M-500 96Q-330 74-186 104Q-168 150-196 214Q-230 300-176 410Q-130 520-190 640Q-230 780-180 900H-500z';
const rightBank = 'M500 92Q340 78 176 104Q166 150 232 184Q330 216 500 236z';
const ground = (path: string, lower: string): string =>
  at(0, 26, shape(path, '#6f8f86 #56766f')) +
  shape(path, '#b5d873 #86b552 #5f9446') +
  line(lower, '#eaf7a8', 8, 'opacity=".8"');

const gorge = place(
  sky('#9fd3cf #d3ecdc #fbf3d2', 60),
  sun(170, -330, '#fff0b0', 44),
  pillar(-80, 70, 240, 330, '#a9cfc6 #d9ecda') + pillar(120, 70, 220, 420, '#9cc7c0 #d3e9d8'),
  fall,
  mist(-40, 190),
  pillar(-420, 110, 420, 560, '#5f9c8a #a3ccae') + pillar(420, 110, 400, 620, '#579482 #9cc8aa'),
  mist(40, 130),
  water(66, 900, '#c4ece2 #6fc2c4 #3f95a9 #2f7f98', '#effff8', 6),
  ground(leftBank, 'M-500 96Q-330 74-186 104') + ground(rightBank, 'M500 92Q340 78 176 104'),
  cut(leftBank, growth(110, '#4f8638', ['#fff', '#ffd0dc', '#ffe27a'], 7, 170)),
);

const boards = 13;
/** Where the bridge is, from its left end (0) to its right one (1). */
const arch = (t: number): [number, number] => [30 + t * 400, 190 - 4 * 104 * t * (1 - t)];

/** Boards on a beam, with a rail behind them. */
const bridge = drawing(
  460,
  240,
  line('M44 134Q230-74 416 134', '#a5492f', 10) +
    times(7, (i) => {
      const [x, y] = arch(0.05 + i * 0.15);
      return line(`M${x} ${y}V${y - 54}`, '#c25a38', 12);
    }) +
    line('M30 204Q230-4 430 204', '#7a3524', 26) +
    times(boards, (i) => {
      const [x, y] = arch((i + 0.5) / boards);
      return at(x, y, plank(-18, -12, 35, 25, '#e0834f', 5), 1, (i - 6) * 6.2);
    }),
);

/** What hides the feet of whoever swims. */
const ripples = drawing(
  220,
  70,
  oval(110, 38, 84, 27, '#6cbdc2 #5fb3ba') +
    line('M30 30Q110 74 190 30', '#f2fffb', 6, 'opacity=".9"') +
    line('M8 34Q110 92 212 34', '#f2fffb', 4, 'opacity=".45"'),
);

const foot = drawing(
  90,
  100,
  line('M44 4V66', '#e8862a', 15) +
    shape('M44 56Q14 72 6 92 24 88 30 95 42 86 54 95 66 86 86 92 76 66 44 56z', lit('#ffa53a')),
);

const pebble = drawing(56, 44, oval(28, 23, 27, 20, '#7a2f2a') + oval(27, 20, 25, 18, '#e2574c'));

export const drawings: Record<string, Drawing> = {
  'backdrop-duck-gorge': gorge,
  'gorge-bridge': bridge,
  'quack-foot': foot,
  'duck-ripples': ripples,
  'dot-stone': pebble,
};
