// Worries fly straight at the place where the player was when they set out.
import { distance, type Point } from '../../../stage/geometry';
import type { DodgeRules, Enemy } from '../Dodge';
import { inRoom } from '../room';

/** The play area, around the zero point. */
export const area = { width: 900, height: 1250 };
/** What the middle of an enemy has to touch; they are large. */
const player = { width: 120, height: 130 };
const picture = { width: 100, height: 120 };

/** By the tag of an enemy. */
export const worries = ['矮', '丑', '矬', '肥', '穷', '秃', '土', '圆'];

const [minMoveSpeed, maxMoveSpeed] = [250, 280];
/** They come from this many times as far as the area reaches. */
const farther = 6;
/** Nothing appears where the player could see it. */
const outOfSight = 1000;
const range = 3000;

export class enemyMove_225 implements Enemy {
  readonly isStartMove = true;
  x: number;
  y: number;
  private readonly forWard: Point;

  constructor(
    private readonly initPosition: Point,
    readonly tag: number,
    private readonly moveSpeed: number,
    player: Point,
  ) {
    this.x = initPosition.x;
    this.y = initPosition.y;
    const way = distance(initPosition, player);
    this.forWard = {
      x: (player.x - initPosition.x) / way,
      y: (player.y - initPosition.y) / way,
    };
  }

  /** Degrees, for whoever draws it. */
  get angle(): number {
    return (Math.atan2(this.forWard.y, this.forWard.x) * 180) / Math.PI;
  }
  /** How far it still goes. */
  get left(): number {
    return range - distance(this, this.initPosition);
  }
  get isGone(): boolean {
    return this.left < 0;
  }

  step(dt: number): void {
    this.x += this.forWard.x * this.moveSpeed * dt;
    this.y += this.forWard.y * this.moveSpeed * dt;
  }
}

const room = {
  x: 0,
  y: 0,
  width: area.width - picture.width,
  height: area.height - picture.height,
};

export const rules: DodgeRules = {
  reach: { x: player.width / 2, y: player.height / 2 },
  limit: (place) => inRoom(place, room),
  apart: outOfSight,
  randomQuPos: (random) => ({
    x: farther * (random() - 0.5) * area.width,
    y: farther * (random() - 0.5) * area.height,
  }),
  enemy: (point, player, random) =>
    new enemyMove_225(
      point,
      Math.floor(random() * worries.length),
      minMoveSpeed + random() * (maxMoveSpeed - minMoveSpeed),
      player,
    ),
  // Two more from the thirtieth second on: twice as many.
  chains: [1, 2, 32, 34],
  every: 2,
  moveSpeed: 250,
};
