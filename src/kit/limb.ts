// An arm or a leg: two tubes and an end (hand or shoe). Told where it begins and ends, it finds
// its own elbow or knee.
import type { Point } from '../stage/geometry';
import type { Node } from '../stage/node';
import { group, Piece } from './puppet';

const degrees = 180 / Math.PI;

export class Limb {
  readonly node: Node;
  private readonly lower: Piece;
  private readonly upper: Piece;
  private readonly end: Piece;

  constructor(
    parent: Node,
    name: string,
    private readonly kinds: [upper: string, lower: string, end: string],
    private readonly length: number,
  ) {
    this.node = group(parent, name);
    this.lower = new Piece(this.node, 'lower');
    this.upper = new Piece(this.node, 'upper');
    this.end = new Piece(this.node, 'end');
  }

  wear(pictures: string): void {
    const [upper, lower, end] = this.kinds;
    this.upper.show(pictures + upper);
    this.lower.show(pictures + lower);
    this.end.show(pictures + end);
  }

  /** `bend` says how far the joint is pushed out, from -1 to 1; 0 keeps the limb straight. */
  place(from: Point, to: Point, bend: number, endAngle: number, mirrored: boolean): void {
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    const distance = Math.hypot(dx, dy) || 1;
    // A joint pushed out far looks like a wing; from the front the limb rather looks shorter.
    const slack = Math.min(20, Math.sqrt(Math.max(0, this.length ** 2 - distance ** 2)) / 2);
    const push = (slack * bend) / distance;
    const joint = { x: from.x + dx / 2 - dy * push, y: from.y + dy / 2 + dx * push };
    this.stretch(this.upper.node, from, joint);
    this.stretch(this.lower.node, joint, to);
    const end = this.end.node;
    end.x = to.x;
    end.y = to.y;
    end.angle = endAngle;
    end.scaleX = mirrored ? -1 : 1;
  }

  /** Lays a hanging tube along a line. A little longer or shorter than drawn looks natural. */
  private stretch(tube: Node, from: Point, to: Point): void {
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    tube.x = from.x;
    tube.y = from.y;
    tube.angle = Math.atan2(dx, -dy) * degrees;
    tube.scaleY = Math.hypot(dx, dy) / (this.length / 2);
  }
}
