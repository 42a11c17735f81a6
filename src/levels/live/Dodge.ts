// A minute among enemies: the rules alone. What differs from level to level comes as a table.
import { distance, type Point } from '../../stage/geometry';
import { Ticks } from './Ticks';

export interface Enemy extends Point {
  /** Which one of its kind it is. */
  tag: number;
  /** One that is still growing neither moves nor hits. */
  isStartMove: boolean;
  step(dt: number, player: Point): void;
  /** It has flown by and will not come back. */
  isGone?: boolean;
}

export interface DodgeRules {
  /** Half of the box in which an enemy's middle hits the player. */
  reach: Point;
  /** The walls: where a step ends that begins at `from`. */
  limit(to: Point, from: Point): Point;
  /** No enemy begins nearer to the player than this. */
  apart: number;
  /** Where an enemy could begin. */
  randomQuPos(random: () => number): Point;
  enemy(point: Point, player: Point, random: () => number): Enemy;
  /** When the chains of enemies begin, in seconds from the first touch. */
  chains: number[];
  /** Seconds from one enemy of a chain to the next. */
  every: number;
  /** Units in a second, for a player who runs by himself. */
  moveSpeed: number;
}

const minute = 60;

/** Whether the way from `a` to `b` meets the box around the zero point, however long the way is. */
export function crosses(a: Point, b: Point, reach: Point): boolean {
  let [first, last] = [0, 1];
  for (const axis of ['x', 'y'] as const) {
    const way = b[axis] - a[axis];
    if (way === 0) {
      if (Math.abs(a[axis]) > reach[axis]) return false;
      continue;
    }
    const times = [(-reach[axis] - a[axis]) / way, (reach[axis] - a[axis]) / way];
    first = Math.max(first, Math.min(...times));
    last = Math.min(last, Math.max(...times));
  }
  return first <= last;
}

export class Dodge {
  state: 'waits' | 'runs' | 'caught' | 'safe' = 'waits';
  readonly player: Point = { x: 0, y: 0 };
  enemies: Enemy[] = [];
  caughtBy: Enemy | null = null;
  /** The direction in which the player runs, one unit long. */
  heading: Point | null = null;
  /** How far a finger has pulled the player since the last step. */
  private pull: Point = { x: 0, y: 0 };
  private clock = 0;
  private readonly next: number[];
  private readonly ticks = new Ticks((dt) => this.step(dt));

  constructor(
    readonly rules: DodgeRules,
    private readonly random: () => number,
  ) {
    this.next = [...rules.chains];
  }

  /** Seconds left, as the clock shows them. */
  get time(): number {
    return Math.ceil(minute - this.clock - 1e-6);
  }

  /** The first touch. */
  begin(): void {
    if (this.state === 'waits') this.state = 'runs';
  }

  drag(dx: number, dy: number): void {
    this.pull = { x: this.pull.x + dx, y: this.pull.y + dy };
  }

  update(dt: number): void {
    this.ticks.run(dt);
  }

  private step(dt: number): void {
    if (this.state !== 'runs') return;
    this.clock += dt;
    for (const [i, time] of this.next.entries()) {
      if (this.clock < time) continue;
      this.next[i] += this.rules.every;
      this.creatorEnemy();
    }
    const from = { ...this.player };
    this.movePlayer(dt);
    for (const enemy of this.enemies) {
      const before = { x: enemy.x - from.x, y: enemy.y - from.y };
      enemy.step(dt, this.player);
      if (!enemy.isStartMove || !this.testIsCollision(before, enemy)) continue;
      this.caughtBy = enemy;
      this.state = 'caught';
      return;
    }
    this.enemies = this.enemies.filter((enemy) => !enemy.isGone);
    if (this.time <= 0) this.state = 'safe';
  }

  private movePlayer(dt: number): void {
    const { player, pull, heading, rules } = this;
    const way = heading ? rules.moveSpeed * dt : 0;
    const to = {
      x: player.x + pull.x + way * (heading?.x ?? 0),
      y: player.y + pull.y + way * (heading?.y ?? 0),
    };
    this.pull = { x: 0, y: 0 };
    Object.assign(player, rules.limit(to, player));
  }

  private creatorEnemy(): void {
    const { rules, random, player } = this;
    let point = rules.randomQuPos(random);
    while (distance(point, player) < rules.apart) point = rules.randomQuPos(random);
    this.enemies.push(rules.enemy(point, player, random));
  }

  /** Seen from the player, so that neither can jump over the other. */
  private testIsCollision(before: Point, enemy: Enemy): boolean {
    const after = { x: enemy.x - this.player.x, y: enemy.y - this.player.y };
    return crosses(before, after, this.rules.reach);
  }
}
