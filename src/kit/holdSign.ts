// A ring that fills around a finger which has to rest. Whoever lifts it too early is told, and a hand
// shows how.
import { managers } from '../engines/gameEngine';
import { Component } from '../stage/component';
import type { Point } from '../stage/geometry';
import { Pen } from '../stage/looks';
import type { Node } from '../stage/node';
import { at, hidden, layer, node } from '../stage/scene';
import { stage } from '../stage/stage';
import { tween, tweens } from '../stage/tween';
import { pen, picture, plate, text } from '../stage/words';
import { bright, paints } from '../XqModuleRes/frame/paints';
import { wiggle } from './wiggle';

/** Wide enough to be seen beside a thumb. */
const radius = 74;
/** The words stand over the finger, but below the title of the level. */
const words = { over: 112, below: 240 };

export class HoldSign extends Component {
  private get ring(): Pen | null {
    return this.node.child('filling').get(Pen);
  }

  fill(place: Point, share: number): void {
    this.hand.active = false;
    this.node.worldPosition = place;
    this.draw(share);
  }

  private get hand(): Node {
    return this.node.child('hand');
  }

  private draw(share: number): void {
    const { ring } = this;
    if (!ring) return;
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

  /** The thing trembles, as if it gave way a little. */
  tellToWait(thing: Node, place = this.node.worldPosition): void {
    this.node.worldPosition = place;
    void managers().soundMgr.playSound('mainSound/selceterror');
    // It may still be on its way home.
    this.scheduleOnce(() => wiggle(thing, 7), 0.25);
    this.showHow();
    const sign = this.node.child('wait');
    const { x, y } = this.node.worldPosition;
    const { visible, safe } = stage;
    const room = sign.width / 2 + 16;
    sign.x = Math.max(room, Math.min(visible.width - room, x)) - x;
    sign.y = Math.min(words.over, visible.height - safe.top - words.below - y);
    tweens.stop(sign);
    sign.active = true;
    sign.opacity = 255;
    tween(sign).wait(1.3).to(0.2, { opacity: 0 }).start();
  }

  /** A hand comes, presses and stays until the ring is full. */
  private showHow(): void {
    const { hand } = this;
    tweens.stop(hand);
    Object.assign(hand, { active: true, opacity: 0, scale: 1.15 });
    tween(hand)
      .to(0.2, { opacity: 255, scale: 1 })
      .during(0.9, (_, share) => this.draw(share))
      .call(() => this.clear())
      .to(0.2, { opacity: 0, scale: 1.15 })
      .set({ active: false })
      .start();
  }
}

/** Belongs above all that is held. */
export const holdSign = node(
  'holdSign',
  layer(2),
  HoldSign,
  node('filling', pen({ lineWidth: 13, strokeColour: '#ffb51f' })),
  node('hand', hidden, node('finger', at(14, -62), picture('backhand-index-pointing-up', 116))),
  node(
    'wait',
    hidden,
    plate(210, 58, paints.dusk, { radius: 29, depth: 4 }),
    node('words', text('按久一点！', 32, { ink: bright })),
  ),
);
