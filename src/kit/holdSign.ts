// A ring that fills around a finger which has to rest, and a word for whoever lifts it too early.
import { Component } from '../stage/component';
import type { Point } from '../stage/geometry';
import { Pen } from '../stage/looks';
import { hidden, layer, node } from '../stage/scene';
import { stage } from '../stage/stage';
import { tween, tweens } from '../stage/tween';
import { pen, plate, text } from '../stage/words';
import { bright, paints } from '../XqModuleRes/frame/paints';

/** Wide enough to be seen beside a thumb. */
const radius = 74;
/** The words stand over the finger, but below the title of the level. */
const words = { over: 112, below: 240 };

export class HoldSign extends Component {
  private get ring(): Pen | null {
    return this.node.child('filling').get(Pen);
  }

  fill(place: Point, share: number): void {
    const { ring } = this;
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
    this.ring?.clear();
  }

  tellToWait(): void {
    const sign = this.node.child('wait');
    const { x, y } = this.node.worldPosition;
    const { visible, safe } = stage;
    const room = sign.width / 2 + 16;
    sign.x = Math.max(room, Math.min(visible.width - room, x)) - x;
    sign.y = Math.min(words.over, visible.height - safe.top - words.below - y);
    tweens.stop(sign);
    sign.active = true;
    sign.opacity = 255;
    tween(sign).wait(0.9).to(0.2, { opacity: 0 }).start();
  }
}

/** Belongs above all that is held. */
export const holdSign = node(
  'holdSign',
  layer(2),
  HoldSign,
  node('filling', pen({ lineWidth: 13, strokeColour: '#ffb51f' })),
  node(
    'wait',
    hidden,
    plate(210, 58, paints.dusk, { radius: 29, depth: 4 }),
    node('words', text('按久一点！', 32, { ink: bright })),
  ),
);
