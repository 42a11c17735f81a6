// A ring that fills around a finger which has to rest.
import { Component } from '../stage/component';
import type { Point } from '../stage/geometry';
import { Pen } from '../stage/looks';
import { layer, node } from '../stage/scene';
import { pen } from '../stage/words';

/** Wide enough to be seen beside a thumb. */
const radius = 74;

export class HoldSign extends Component {
  fill(place: Point, share: number): void {
    const ring = this.node.get(Pen);
    if (!ring) return;
    this.node.worldPosition = place;
    ring.clear();
    const steps = Math.ceil(Math.min(1, share) * 36);
    for (let i = 0; i <= steps; i++) {
      const turn = (i / 36) * 2 * Math.PI;
      ring.lineTo(Math.sin(turn) * radius, Math.cos(turn) * radius);
    }
    ring.stroke();
  }

  clear(): void {
    this.node.get(Pen)?.clear();
  }
}

/** Belongs above all that is held. */
export const holdSign = node(
  'holdSign',
  layer(2),
  pen({ lineWidth: 13, strokeColour: '#ffb51f' }),
  HoldSign,
);
