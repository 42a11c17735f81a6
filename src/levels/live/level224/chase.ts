// Homework walks after the player, slowly, and never gives up.
import type { Point } from '../../../stage/geometry';
import type { DodgeRules, Enemy } from '../Dodge';
import { inRoom } from '../room';

/** The play area, from the middle of the screen. */
export const area = { x: 0, y: -66, width: 736, height: 920 };
/** What enemies have to touch; smaller than the picture, so that a near miss is one. */
const player = { width: 36, height: 40 };
const picture = { width: 70, height: 84 };

/** What homework wants; the last tag is the last one. */
export const wants = ['抄', '背', '算', '写', '默', '读', '改', '考'];

const [minMoveSpeed, maxMoveSpeed] = [30, 80];
export const growing = 0.7;

export class enemyMove_224 implements Enemy {
  isStartMove = false;
  age = 0;
  x: number;
  y: number;

  constructor(
    { x, y }: Point,
    readonly tag: number,
    readonly moveSpeed: number,
    /** Beside the middle of the player, so that they do not all walk in one another. */
    private readonly deviation: Point,
  ) {
    this.x = x;
    this.y = y;
  }

  step(dt: number, player: Point): void {
    this.age += dt;
    this.isStartMove = this.age >= growing;
    if (this.isStartMove) this.trackTarget(dt, player);
  }

  private trackTarget(dt: number, player: Point): void {
    const dx = player.x + this.deviation.x - this.x;
    const dy = player.y + this.deviation.y - this.y;
    const left = Math.hypot(dx, dy);
    const share = left > 0 ? Math.min(1, (this.moveSpeed * dt) / left) : 0;
    this.x += dx * share;
    this.y += dy * share;
  }
}

const room = {
  ...area,
  width: area.width - picture.width,
  height: area.height - picture.height,
};

export const rules: DodgeRules = {
  reach: { x: player.width / 2, y: player.height / 2 },
  limit: (place) => inRoom(place, room),
  apart: 200,
  randomQuPos: (random) => ({
    x: area.x + (random() - 0.5) * area.width,
    y: area.y + (random() - 0.5) * area.height,
  }),
  enemy: (point, _, random) =>
    new enemyMove_224(
      point,
      Math.floor(random() * wants.length),
      minMoveSpeed + random() * (maxMoveSpeed - minMoveSpeed),
      { x: (random() - 0.5) * player.width, y: (random() - 0.5) * player.height },
    ),
  chains: [2],
  every: 0.5,
  moveSpeed: 0,
};
