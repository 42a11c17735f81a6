// Somebody quick who plays a minute among enemies, for tests and play scripts.
import { distance, type Point } from '../../stage/geometry';
import type { Dodge, Enemy } from './Dodge';

/** Units in a second, where the player's own hand decides. */
export const pace = 300;
/** How much room is left between the player and an enemy. */
const care = 9;
/** Seconds from one decision to the next. */
export const thought = 0.1;
const looksAhead = [0.06, 0.12, 0.18, 0.24, 0.3, 0.4, 0.5, 0.6, 0.8];
const directions = Array.from({ length: 16 }, (_, i) => ({
  x: Math.cos((i * Math.PI) / 8),
  y: Math.sin((i * Math.PI) / 8),
}));
const slowly = directions.map(({ x, y }) => ({ x: 0.4 * x, y: 0.4 * y }));

interface Danger extends Point {
  dx: number;
  dy: number;
}

export class Runner {
  private last = new Map<Enemy, Point>();
  private readonly ways: Point[];
  private readonly pace: number;

  constructor(private readonly game: Dodge) {
    const { moveSpeed } = game.rules;
    this.pace = moveSpeed || pace;
    this.ways = [{ x: 0, y: 0 }, ...directions, ...(moveSpeed ? [] : slowly)];
  }

  /** Where to go until the next thought: one unit long, or less. */
  decide(): Point {
    const { ways } = this;
    const dangers = this.look();
    const round = this.roundTheMiddle();
    let best = ways[0];
    let least = Infinity;
    for (const way of ways) {
      const risk = this.risk(way, dangers) + 5 * (1 - way.x * round.x - way.y * round.y);
      if (risk < least) [best, least] = [way, risk];
    }
    return best;
  }

  /** Who is near, and how fast they come. */
  private look(): Danger[] {
    const { last, game } = this;
    this.last = new Map(game.enemies.map((enemy) => [enemy, { x: enemy.x, y: enemy.y }]));
    const near = game.enemies.filter((enemy) => distance(enemy, game.player) <= 600);
    return near.map((enemy) => {
      const { x, y } = enemy;
      const before = last.get(enemy) ?? enemy;
      return { x, y, dx: (x - before.x) / thought, dy: (y - before.y) / thought };
    });
  }

  /** Who runs in circles gathers all enemies behind them. */
  private roundTheMiddle(): Point {
    const { player, rules } = this.game;
    const far = rules.limit({ x: 1e6, y: 1e6 }, player);
    const near = rules.limit({ x: -1e6, y: -1e6 }, player);
    const middle = { x: (far.x + near.x) / 2, y: (far.y + near.y) / 2 };
    const [wide, high] = [(far.x - near.x) / 2, (far.y - near.y) / 2];
    const turn = Math.atan2((player.y - middle.y) / high, (player.x - middle.x) / wide) + 0.5;
    const x = middle.x + 0.6 * wide * Math.cos(turn) - player.x;
    const y = middle.y + 0.6 * high * Math.sin(turn) - player.y;
    const length = Math.hypot(x, y) || 1;
    return { x: x / length, y: y / length };
  }

  private risk(way: Point, dangers: Danger[]): number {
    const { player, rules } = this.game;
    let sum = 0;
    for (const ahead of looksAhead) {
      const run = this.pace * ahead;
      const wish = { x: player.x + run * way.x, y: player.y + run * way.y };
      const { x, y } = rules.limit(wish, player);
      for (const one of dangers) {
        const apart = Math.max(
          Math.abs(one.x + one.dx * ahead - x) - rules.reach.x,
          Math.abs(one.y + one.dy * ahead - y) - rules.reach.y,
        );
        sum += apart < care ? 50 * (1 - ahead / 1.2) + (care - apart) / 2 : 90 / apart ** 2;
      }
    }
    return sum;
  }
}
