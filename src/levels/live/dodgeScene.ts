// What both levels among enemies have: the player, the clock, the model of the enemies.

import { speaks } from '../../kit/captions';
import { actor, effect, figure } from '../../kit/figures';
import { cheer, feeling, idle, motion } from '../../kit/motions';
import { shadow } from '../../kit/scenery';
import type { Clip } from '../../stage/clip';
import { at, hidden, layer, type NodeData, node, type Trait } from '../../stage/scene';
import { plate, text } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';

/** Leans the way it runs; a mirrored character could not be read. */
const runs = (lean: number): Clip => ({
  ...motion(0.32, {
    icon: {
      y: [0, 16, 0, 16, 0],
      angle: [lean - 7, lean, lean + 7, lean, lean - 7],
      picture: ['wow'],
    },
  }),
  loop: true,
});

/**
 * Each run sways by 7 about its lean: between 2 and 16 for Zuo, between -16 and -2 for You, so
 * neither tips over to the other's side.
 */
const me = actor('wo', {
  Stand: idle(),
  Zuo: runs(9),
  You: runs(-9),
  Huan: feeling('laugh', cheer()),
});

/**
 * Sizes and offsets follow from width: at 100 the figure and its shadow are set 55 below the
 * origin, and the explosion is 260 wide.
 */
export const playNode = (width: number, ...more: (Trait | NodeData)[]): NodeData =>
  node(
    'playNode',
    shadow(width * 0.8, 0, -width * 0.55),
    node('wo', at(0, -width * 0.55), figure(me, 'Stand', width), speaks('boy')),
    node('comsps', hidden, layer(2), figure(effect('explosion'), undefined, width * 2.6)),
    ...more,
  );

/**
 * The number is a node apart from the caption, so it can change alone.
 */
export const clock = (x: number, y: number): NodeData =>
  node(
    'clock',
    at(x, y),
    plate(270, 68, paints.cream, { radius: 30, depth: 7 }),
    node('caption', at(-36, 3), text('倒计时：', 34)),
    node('timeLabel', at(78, 3), text('60', 46, { ink: '#d1442c' })),
  );
