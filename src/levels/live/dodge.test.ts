/*
 * Plays two levels among enemies by their rules alone and checks who survives, when enemies come
 * and what counts as a hit. Random numbers come from fixed seeds, so a failing run can be
 * repeated. A Runner stands in for the player: it picks a direction, and the loop carries that out
 * frame by frame until the game no longer runs.
 */
import { describe, expect, test } from 'vitest';
import { distance } from '../../stage/geometry';
import { makeRandom } from '../../stage/random';
import { crosses, Dodge, type DodgeRules } from './Dodge';
import { rules as chase } from './level224/chase';
import { rules as flight } from './level225/flight';
import { pace, Runner, thought } from './Runner';

/** Plays until the end, at so many frames a second; who does not play stands still. */
function playOut(rules: DodgeRules, seed: number, plays: boolean, frames = 60): Dodge {
  const game = new Dodge(rules, makeRandom(seed));
  const runner = new Runner(game);
  const step = pace / frames;
  game.begin();
  let way = { x: 0, y: 0 };
  for (let i = 0; game.state === 'runs'; i++) {
    // The last decision holds until the next, so reactions take about the same seconds at any
    // frame rate. The product must not round to 0: i % 0 is NaN, and nobody would ever decide.
    if (plays && i % Math.round(thought * frames) === 0) way = runner.decide();
    if (rules.moveSpeed) game.heading = way;
    else game.drag(way.x * step, way.y * step);
    game.update(1 / frames);
  }
  return game;
}

const safe = (rules: DodgeRules, plays: boolean) =>
  Array.from({ length: 10 }, (_, seed) => playOut(rules, seed, plays).state).filter(
    (state) => state === 'safe',
  ).length;

describe.each([
  ['224', chase],
  ['225', flight],
])('level %s', (_, rules) => {
  test('somebody quick gets through most of the time, one who stands still never', () => {
    expect(safe(rules, true)).toBeGreaterThanOrEqual(7);
    expect(safe(rules, false)).toBe(0);
  });

  test('who stands still is caught at the same moment on a slow phone and on a fast one', () => {
    const [slow, fast] = [20, 120].map((frames) => playOut(rules, 5, false, frames));
    expect(slow.caughtBy).toMatchObject({ x: fast.caughtBy?.x, y: fast.caughtBy?.y });
  });
});

/** How many have come by then. */
test.each([
  ['224', chase, { 1.9: 0, 2.1: 1, 2.6: 2, 3.1: 3, 50.1: 97 }, 200],
  ['225', flight, { 0.9: 0, 1.1: 1, 2.1: 2, 3.1: 3, 31.9: 31, 32.1: 33, 33.1: 34, 34.1: 37 }, 1000],
])('enemies of level %s come in time, and from far enough', (_, rules, counts, apart) => {
  const game = new Dodge({ ...rules, reach: { x: 0, y: 0 } }, makeRandom(4));
  let [count, now] = [0, 0];
  game.begin();
  for (const [time, wanted] of Object.entries(counts).sort(([a], [b]) => Number(a) - Number(b))) {
    // The slack of 0.01 absorbs the rounding of the added tenths; without it a sum just below 1.9
    // would bring one update too many.
    for (; now < Number(time) - 0.01; now += 0.1) {
      // Emptied before the update, so whatever is in the list afterwards is new and is counted
      // once.
      game.enemies = [];
      game.update(0.1);
      count += game.enemies.length;
      for (const enemy of game.enemies) {
        expect(distance(enemy, game.player)).toBeGreaterThan(apart - 30);
      }
    }
    expect([time, count]).toEqual([time, wanted]);
  }
});

// Around the corner the path keeps to x + y = 50, outside the corner (20, 20) with its sum of 40,
// though a box drawn around the path would overlap the target.
test.each([
  ['right through', { x: -300, y: 4 }, { x: 300, y: -4 }, true],
  ['past it', { x: -300, y: 30 }, { x: 300, y: 30 }, false],
  ['short of it', { x: -300, y: 0 }, { x: -50, y: 0 }, false],
  ['around the corner', { x: 0, y: 50 }, { x: 50, y: 0 }, false],
  ['at rest inside', { x: 1, y: 1 }, { x: 1, y: 1 }, true],
])('a jump %s', (_, from, to, hits) => {
  expect(crosses(from, to, { x: 20, y: 20 })).toBe(hits);
});
