/*
 * Builds the hall of level 141 and hands its nodes to the level class. The refs find nodes by the
 * names given further down, so the two must agree. Ground, door, girl and roof take their heights
 * from one floor value, and the roof shares its x with the light, so they stay together when a
 * number changes.
 */
import { speaks } from '../../../kit/captions';
import { actor, effect, figure } from '../../../kit/figures';
import { idle, motion } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import type { Clip } from '../../../stage/clip';
import {
  anchor,
  at,
  hidden,
  layer,
  node,
  prefab,
  ref,
  scale,
  size,
  turn,
  use,
} from '../../../stage/scene';
import { picture, plate } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import { level141 } from './level141';
import { moveLeft, moveRight } from './moveLeft';
import { play_141 } from './play_141';

const floor = -310;
const roof = 10;

/**
 * Two hops and one full sway around the lean in 0.4 seconds; the first and last values match, so
 * the loop has no jump.
 */
const walks = (lean: number): Clip => ({
  ...motion(0.4, {
    icon: { y: [0, 9, 0, 9, 0], angle: [lean - 6, lean, lean + 6, lean, lean - 6] },
  }),
  loop: true,
});
const girl = actor('nv', {
  Stand: idle(),
  Zuo: walks(6),
  You: walks(-6),
  die: { ...motion(1, { icon: { picture: ['ouch'] } }), loop: true },
});

/**
 * A side of -1 mirrors the left arrow, so one picture serves both buttons.
 */
const walkButton = (name: string, x: number, side: 1 | -1, type: typeof moveLeft) =>
  node(
    name,
    at(x, -440),
    plate(230, 130, paints.orange, { radius: 36, depth: 12 }),
    node('arrow', at(0, 2), scale(side, 1), picture('left-arrow-sign', 92)),
    type,
  );

/**
 * The spikes are 900 high and placed by their middle, hence the 450: their tips go from 320 to
 * -310 + 225 = -85, which is 405 units in 4.5 seconds.
 */
export const scene = prefab(
  'Level_141',
  size(750, 1334),
  use(level141, {
    md,
    moveSpeed: 125,
    ciMoveTime: 4.5,
    play: ref('play'),
    groundNode: ref('ground'),
    ciNode: ref('ci'),
    ciMoveTargetNode: ref('ciTarget'),
    titleNode: ref('title'),
    menNode: ref('men'),
  }),
  node('backdrop', backdrop('trap-hall')),
  node('ground', at(0, floor - 50), size(1000, 100)),
  node('men', at(272, floor), anchor(0.5, 0), picture('way-out', 200)),
  node('light', hidden, at(roof, floor + 110), figure(effect('light'), 'animation', 420)),
  node(
    'play',
    at(-318, floor + 160),
    size(110, 0),
    play_141,
    shadow(120),
    node('nv', figure(girl, 'Stand', 150)),
    node('mouth', size(150, 172), anchor(0.5, 0), speaks('girl')),
  ),
  node('title', at(roof, floor + 206), turn(-8), picture('golden-roof', 300)),
  node('ciTarget', at(0, floor + 225 + 450)),
  node('ci', layer(1), at(0, 320 + 450), picture('ceiling-spikes', 1000)),
  walkButton('left', -200, 1, moveLeft),
  walkButton('right', 200, -1, moveRight),
  guangGuang,
);
