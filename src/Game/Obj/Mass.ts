import { data_control } from '../../engines/libs/data_control';
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';

/** A point with a mass, moved by forces and slowed by the air. */
export class Mass extends Component {
  /** What a force counts: the inverse of the mass. */
  iMass = 1;
  position: Point = { x: 0, y: 0 };
  velocity: Point = { x: 0, y: 0 };
  airRatio = 0;
  /** Those of this frame; they have to be added anew in each. */
  private allForce: Point[] = [];

  override onLoad(): void {
    this.position = this.node.position;
  }

  AddForce(force: Point): void {
    this.allForce.push(force);
  }
  SetVelocity({ x, y }: Point): void {
    this.velocity = { x, y };
  }
  SetPosition({ x, y }: Point): void {
    this.position = { x, y };
    this.node.position = this.position;
  }

  override update(dt: number): void {
    const force = data_control.AllArraySum(this.allForce);
    const drag = this.airRatio ** 2;
    const { velocity, position, iMass } = this;
    this.velocity = {
      x: velocity.x + (force.x - drag * velocity.x) * iMass * dt,
      y: velocity.y + (force.y - drag * velocity.y) * iMass * dt,
    };
    this.SetPosition({
      x: position.x + this.velocity.x * dt,
      y: position.y + this.velocity.y * dt,
    });
  }
  override lateUpdate(): void {
    this.allForce = [];
  }
}
