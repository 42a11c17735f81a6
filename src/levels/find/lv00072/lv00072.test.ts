/*
 * Plays the real room through a simulated player and checks the three things special to this
 * level: the timed cabinet, the limits of the zoom and the closing move. Each test gets a freshly
 * opened room, and time is moved on by hand with pass.
 */
import { beforeEach, expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { pinch } from '../../../play/script';
import type { Node } from '../../../stage/node';
import type { levelFindSpriteBase } from '../levelFindSpriteBase';
import { openRoom } from '../open-room';

const player = new Player();
let level: levelFindSpriteBase;
let picture: Node;

beforeEach(async () => {
  level = await openRoom('lv00072');
  picture = level.AMPNode as Node;
  await player.pass(0.1);
});

/**
 * Presses, waits 0.55 seconds and lets go at the same place, which is long enough to find a thing
 * that can be seen.
 */
async function hold(name: string): Promise<void> {
  const place = await player.down(name);
  await player.pass(0.55);
  await player.up(place);
}

// The values are the count found, then the opacity of the cabinet, its right half and the toilet.
// The first hold lands on the closed cabinet and only opens it.
test('the cabinet opens in two steps, and what is in it can be found only then', async () => {
  const cabinet = picture.child('bg/guizi/guizi');
  const seen = () => [cabinet, ...cabinet.children].map(({ opacity }) => opacity);
  await hold('matong');
  expect([level.currentOkNum, ...seen()]).toEqual([0, 255, 0, 0]);
  await player.pass(0.5);
  expect(seen()).toEqual([255, 255, 0]);
  await player.pass(0.5);
  expect(seen()).toEqual([255, 255, 255]);
  await hold('matong');
  expect(level.currentOkNum).toBe(1);
});

// From 0.75 a pinch of 2 gives 1.5. Then 0.2 would give 0.3, which the lower limit stops.
test('two fingers make the small shop big in one go, and no smaller than it was', async () => {
  await pinch('coop-counter', 2).run(player);
  expect(picture.scaleX).toBeCloseTo(1.5, 1);
  await pinch('coop-counter', 0.2).run(player);
  expect(picture.scaleX).toBeGreaterThanOrEqual(0.75);
});

// The picture rests for 2 seconds and then moves for 1, since 0.5 of scale at 0.5 a second takes
// that long. So nothing has changed at 1.9, and all is done at 3.1.
test('at the end the shopkeepers are seen close up', async () => {
  void level.winAni();
  await player.pass(1.9);
  expect(picture.scaleX).toBe(0.75);
  await player.pass(1.2);
  expect([picture.scaleX, picture.x, picture.y]).toEqual([1.25, 35.427, -88.457]);
});
