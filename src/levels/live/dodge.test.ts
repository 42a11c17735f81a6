import { describe, expect, test } from 'vitest';
import { distance } from '../../stage/geometry';
import { makeRandom } from '../../stage/random';
import { crosses, Dodge, type DodgeRules } from './Dodge';
import { area, rules as chase, track } from './level224/chase';
import { rules as flight } from './level225/flight';
import { careless, newcomer, Runner, type Skill, thought } from './Runner';

/** Plays until the end, at so many frames a second; who does not play stands still. */
function playOut(rules: DodgeRules, seed: number, plays: Skill | null, frames = 60): Dodge {
  const game = new Dodge(rules, makeRandom(seed));
  const runner = new Runner(game, plays ?? newcomer, makeRandom(seed + 1000));
  const step = newcomer.pace / frames;
  game.begin();
  let way = { x: 0, y: 0 };
  for (let i = 0; game.state === 'runs'; i++) {
    if (plays && i % Math.round(thought * frames) === 0) way = runner.decide();
    if (rules.moveSpeed) game.heading = way;
    else game.drag(way.x * step, way.y * step);
    game.update(1 / frames);
  }
  return game;
}

const games = (rules: DodgeRules, plays: Skill | null) =>
  Array.from({ length: 10 }, (_, seed) => playOut(rules, seed, plays));
const safe = (all: Dodge[]) => all.filter(({ state }) => state === 'safe').length;

describe.each([
  ['224', chase, 'a newcomer', newcomer],
  ['225', flight, 'a careless player', careless],
] as const)('level %s', (_, rules, who, skill) => {
  test(`${who} gets through now and then, one who stands still never`, () => {
    const won = safe(games(rules, skill));
    expect(won).toBeGreaterThanOrEqual(3);
    expect(won).toBeLessThan(10);
    expect(safe(games(rules, null))).toBe(0);
  });

  test('who stands still is caught at the same moment on a slow phone and on a fast one', () => {
    const [slow, fast] = [20, 120].map((frames) => playOut(rules, 5, null, frames));
    expect(slow.caughtBy).toMatchObject({ x: fast.caughtBy?.x, y: fast.caughtBy?.y });
  });
});

test('the first worry that hits only warns, and is spent', () => {
  const game = new Dodge(flight, makeRandom(5));
  game.begin();
  while (game.warned === 0) game.update(1 / 60);
  const first = game.caughtBy;
  expect(game.state).toBe('runs');
  expect(game.enemies).not.toContain(first);
  while (game.state === 'runs') game.update(1 / 60);
  expect([game.state, game.caughtBy === first]).toEqual(['caught', false]);
});

test('no homework grows right before whoever follows the arrows', () => {
  const game = new Dodge(chase, makeRandom(2));
  game.begin();
  for (let i = 0; game.time > 1; i++) {
    const place = (turn: number) => ({
      x: area.x + track.x * Math.cos(turn),
      y: area.y + track.y * Math.sin(turn),
    });
    Object.assign(game.player, place(-i / 10));
    game.enemies = [];
    game.update(0.1);
    for (const sheet of game.enemies) {
      const ahead = [0.3, 0.7, 1.1].map((turn) => place(-i / 10 - turn));
      expect(Math.min(...ahead.map((point) => distance(point, sheet)))).toBeGreaterThan(80);
    }
  }
});

test('at the upper fence, too, worries come into sight below title and clock', () => {
  const random = makeRandom(3);
  // On a long phone; the park ends 400 above the middle of the screen.
  const screen = { side: 375, clock: 390, room: 400 };
  const player = flight.limit({ x: 0, y: 1e6 }, { x: 0, y: 0 });
  const game = new Dodge(flight, random);
  game.begin();
  for (let i = 0; i < 100; i++) {
    Object.assign(game.player, player);
    game.enemies = [];
    while (game.enemies.length === 0) game.update(0.1);
    const [{ x, y }] = game.enemies;
    const atSide = y > player.y ? ((y - player.y) / Math.abs(x)) * screen.side : 0;
    expect(player.y - screen.room + atSide).toBeLessThan(screen.clock - 50);
    if (game.time < 10) break;
  }
});

test.each([
  ['right through', { x: -300, y: 4 }, { x: 300, y: -4 }, true],
  ['past it', { x: -300, y: 30 }, { x: 300, y: 30 }, false],
  ['short of it', { x: -300, y: 0 }, { x: -50, y: 0 }, false],
  ['around the corner', { x: 0, y: 50 }, { x: 50, y: 0 }, false],
  ['at rest inside', { x: 1, y: 1 }, { x: 1, y: 1 }, true],
])('a jump %s', (_, from, to, hits) => {
  expect(crosses(from, to, { x: 20, y: 20 })).toBe(hits);
});
