// How the heroes can stand. trace.ts draws the outline of each pose into outlines.ts.
import { motion } from '../../../kit/motions';
import type { Clip, Moves } from '../../../stage/clip';

export const heroes = ['zhangFei', 'guanYu', 'liuBei'];
export const heroHeight = 268;

type Places = Partial<
  Record<'handL' | 'handR' | 'footL' | 'footR', [x: number, y: number, angle?: number]>
>;

/** Where hands and feet go from their rest, and how the others lean. */
function pose(mood: string, places: Places, more: Record<string, Moves> = {}): Clip {
  const limbs = Object.entries(places).map(([part, [x, y, angle = 0]]) => [
    part,
    { x: [x], y: [y], angle: [angle] },
  ]);
  return motion(1, { face: { picture: [mood] }, ...Object.fromEntries(limbs), ...more });
}

const blade = (x: number, y: number, angle: number): Record<string, Moves> => ({
  held: { picture: ['crescent-blade'], x: [x], y: [y], angle: [angle] },
});

/** Each by the hero's number and a letter. */
export const poses: Record<string, Clip> = {
  // Zhang Fei is loud, also when he hides.
  '0a': pose(
    'laugh',
    { handL: [-36, 112, 200], handR: [36, 112, 160], footL: [-26, 0], footR: [26, 0] },
    { body: { y: [-8] } },
  ),
  '0b': pose('angry', { handL: [-58, 62, -90], handR: [58, 62, 90], footR: [44, 34, 40] }),
  '0c': pose(
    'wow',
    { handL: [20, 14], handR: [44, 118, 160], footL: [-34, 0], footR: [30, 0] },
    { body: { y: [-14], angle: [-12] } },
  ),
  '0d': pose('sly', { handL: [26, 20], handR: [-26, 20], footR: [42, 26, 40] }),
  // Guan Yu never parts with his blade.
  '1a': pose('blink', { handL: [22, 66], handR: [24, 50, 40] }, blade(2, 40, 0)),
  '1b': pose(
    'angry',
    { handL: [-54, 66, -90], handR: [-10, 50, 60], footL: [-20, 0], footR: [26, 0] },
    { ...blade(10, 30, -52), body: { y: [-8] } },
  ),
  '1c': pose('smile', { handL: [-40, 108, 200], handR: [10, 20] }, blade(14, 34, -24)),
  // Liu Bei is polite to everybody.
  '2a': pose('smile', { handL: [-44, 30, -40], handR: [44, 30, 40] }),
  '2b': pose(
    'dizzy',
    { handL: [-30, 60, -60], handR: [30, 60, 60] },
    { all: { scaleX: [1.26], scaleY: [0.58] } },
  ),
  '2c': pose('wow', { handL: [-4, 138, 180], handR: [4, 138, 180] }),
  '2e': pose('wow', { handL: [-4, 138, 180], handR: [42, 66, 90] }),
  '2d': pose('love', { handL: [-50, 72, -90], handR: [-50, 66] }, { body: { angle: [10] } }),
};
