/*
 * Samples one small clip through poseOf and checks how colour, picture and x each move between the
 * same keys.
 */
import { expect, test } from 'vitest';
import { type Clip, poseOf } from './clip';

const clip: Clip = {
  seconds: 1,
  parts: {
    lamp: {
      times: [0.2, 0.6, 1],
      colour: ['#000000', '#ff8040', '#ff8040'],
      picture: ['off', 'on', 'on'],
      x: [0, [100, 'faster'], 100],
    },
  },
};

// At 0.4, halfway from 0.2 to 0.6, "faster" gives 0.5 * 0.5 = 0.25 of 100.
test.each([
  [0, '#000000', 'off', 0],
  [0.4, '#804020', 'off', 25],
  [0.6, '#ff8040', 'on', 100],
  [1, '#ff8040', 'on', 100],
])(
  'at %d colours have faded, pictures changed at once, falls speed up',
  (time, colour, picture, x) => {
    const pose = poseOf(clip, 'lamp', time);
    expect(pose).toMatchObject({ colour, angle: 0, scaleX: 1 });
    // Before the first key poseOf sets no picture.
    expect(pose.picture ?? 'off').toBe(picture);
    expect(pose.x).toBeCloseTo(x);
  },
);
