import { Component } from '../../../stage/component';
import { distance } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';

export enum Axis {
  PositiveX,
  PositiveY,
  NegativeX,
  NegativeY,
}
const facing = [180, 90, 0, -90];

/** Circles around another node of the same parent. */
export class dragonBall extends Component {
  target: Node | null = null;
  clockwise = false;
  /** Seconds for a full circle. */
  timePerRound = 3;
  faceToTarget = false;
  faceAxis = Axis.PositiveX;
  autoStart = false;
  /** Degrees, and units from the target. */
  angle = 0;
  radius = 0;
  isRotating = false;

  override start(): void {
    if (this.autoStart) this.run();
  }

  /** Goes on from where it is, or from another point of its circle. */
  run(angle?: number): void {
    const { node, target } = this;
    if (!target) return;
    this.radius = distance(node, target);
    this.angle = angle ?? (Math.atan2(node.y - target.y, node.x - target.x) * 180) / Math.PI;
    this.isRotating = true;
  }
  stop(): void {
    this.isRotating = false;
  }

  override update(dt: number): void {
    const { node, target, radius } = this;
    if (!this.isRotating || !target) return;
    const turn = (this.angle * Math.PI) / 180;
    node.x = target.x + radius * Math.cos(turn);
    node.y = target.y + radius * Math.sin(turn);
    if (this.faceToTarget) node.angle = this.angle + facing[this.faceAxis];
    const step = (dt * 360) / this.timePerRound;
    this.angle = (this.angle + (this.clockwise ? -step : step)) % 360;
  }
}
