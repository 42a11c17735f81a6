// A picture twice as large as its window, under one finger, two fingers and the wheel.
import { beforeEach, expect, test } from 'vitest';
import { node, size, use } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { find, from, run } from '../../stage/test-fingers';
import { levelFindSpriteItemBase } from './levelFindSpriteItemBase';

const picture = () => find('window/picture');
const place = () => ({ x: picture().x, y: picture().y, scale: picture().scaleX });
const step = () => stage.step(0.02);

beforeEach(() => {
  run(
    node(
      'window',
      size(400, 400),
      node('picture', size(800, 800), use(levelFindSpriteItemBase, { maxScale: 1.6 })),
    ),
  );
});

/**
 * Lets one frame pass while the finger is still down, so that the move and the lift don't fall
 * together.
 */
function drag(dx: number, dy: number): void {
  stage.touch.down(1, from(0, 0));
  stage.touch.move(1, from(dx, dy));
  step();
  stage.touch.up(1, from(dx, dy));
}

// The picture is 800 wide in a window of 400, so x may reach 200. The second drag would lead to
// 220: x stays at 120 and is not moved up to the limit, while y still goes on to -100.
test('one finger pans it, and it slides along its edges', () => {
  drag(120, -50);
  expect(place()).toEqual({ x: 120, y: -50, scale: 1 });
  drag(100, -50);
  expect(place()).toEqual({ x: 120, y: -100, scale: 1 });
});

/**
 * The x of the first finger before and after, then that of the second. Both start at height 0 and
 * end at y.
 */
type Fingers = [from: number, to: number, second: number, to: number, y?: number];
const unchanged = { x: 0, y: 0, scale: 1 };

// In the second row the middle of the fingers stays at 100, and so does the point under it: -50 +
// 1.5 * 100 = 100. A spread past 1.6 is refused as a whole, not cut down to 1.6. The last two rows
// have a gap of zero, before or after the move.
test.each<[string, Fingers, object]>([
  ['spread', [-50, -100, 50, 100], { x: 0, scale: 1.5 }],
  ['spread about a point', [50, 0, 150, 200], { x: -50, scale: 1.5 }],
  ['spread too far', [-25, -100, 25, 100], unchanged],
  ['pinched below its size', [-50, -40, 50, 40], unchanged],
  ['on one point', [20, 20, 20, 20, 40], unchanged],
  ['meeting on one point', [20, 30, 40, 30], unchanged],
])('two fingers %s', (_, [a, toA, b, toB, y = 0], result) => {
  stage.touch.down(1, from(a, 0));
  stage.touch.down(2, from(b, 0));
  stage.touch.move(1, from(toA, y));
  stage.touch.move(2, from(toB, y));
  step();
  // The rows that zoom leave out y, so it is not checked there.
  expect(place()).toMatchObject(result);
});

test('as many steps back as forth lead to the first size', () => {
  for (const step of [1500, -1500]) stage.touch.wheel(from(0, 0), step);
  expect(place().scale).toBeCloseTo(1);
});

test('the wheel zooms about the pointer, within its limits, and the window stays covered', () => {
  stage.touch.wheel(from(100, 0), 5000);
  expect(place()).toEqual({ x: -50, y: 0, scale: 1.5 });
  // A step of 5000 added 0.5, so 1001 would lead just past 1.6 and is refused, while 1000 lands on
  // the limit.
  stage.touch.wheel(from(100, 0), 1001);
  expect(place().scale).toBe(1.5);
  stage.touch.wheel(from(100, 0), 1000);
  expect(place().scale).toBe(1.6);
  drag(-370, 0);
  // Zooming about the pointer alone would put x near -343. At size 1 the window is covered only
  // down to -200, so the picture is brought back to there.
  stage.touch.wheel(from(-199, 0), -6000);
  expect(place()).toEqual({ x: -200, y: 0, scale: 1 });
});
