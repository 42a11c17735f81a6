// An answer that is tapped, or given away: it follows the finger, and its button clicks wherever it is
// let go. Who puts it back has not chosen.
import { Component } from '../../stage/component';
import { distance, type Point } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import { endKinds, type TouchEvent } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';

/** A finger that travels less taps. */
const tapTravel = 30;
/** Further away it has left its place. */
const away = 90;

export class Given extends Component {
  /** Picked up, and let go at its place again. */
  isPutBack = false;
  private home: Point = { x: 0, y: 0 };
  private farthest = 0;
  private isHeld = false;
  private finger: number | null = null;

  override onLoad(): void {
    const { node } = this;
    node.on('touchstart', (event) => this.take(event), this);
    node.on('touchmove', (event) => this.carry(event), this);
    for (const kind of endKinds) {
      node.on(kind, (event) => this.letGo(event), this);
    }
  }

  private take({ id }: TouchEvent): void {
    // A thumb that only rests there gives way.
    if (this.finger !== null && !stage.touch.rests(this.finger)) return;
    this.finger = id;
    // Caught on its way back, it still belongs where it was going.
    if (!this.isHeld) this.home = this.node.position;
    this.farthest = 0;
    this.isPutBack = false;
    tweens.stop(this.node);
  }

  private carry(event: TouchEvent): void {
    const own = event.of(this.finger);
    if (own?.target !== this.node || !this.node.parent) return;
    const { location, startLocation } = own;
    const travel = distance(location, startLocation);
    this.farthest = Math.max(this.farthest, travel);
    if (this.farthest < tapTravel) return;
    this.lift(true);
    const { parent } = this.node;
    const [from, to] = [parent.fromWorld(startLocation), parent.fromWorld(location)];
    this.node.position = { x: this.home.x + to.x - from.x, y: this.home.y + to.y - from.y };
  }

  private letGo({ id }: TouchEvent): void {
    if (id !== this.finger) return;
    this.finger = null;
    this.isPutBack = this.farthest > away && distance(this.node.position, this.home) < away / 2;
    tween(this.node)
      .to(0.2, this.home, 'quadOut')
      .call(() => this.lift(false))
      .start();
  }

  /** What is carried lies on top. */
  private lift(isHeld: boolean): void {
    if (isHeld === this.isHeld) return;
    this.isHeld = isHeld;
    this.node.zIndex += isHeld ? 1 : -1;
  }
}
