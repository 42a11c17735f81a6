// One finger counts on a node. A second one is ignored until it is lifted, and a touch whose start was
// refused to its end.
import { Component } from '../../stage/component';
import { distance } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';

/** A resting finger moves less. */
const still = 20;
/** Seconds after which it is taken to rest. */
export const rest = 0.4;

type Hears = (event: TouchEvent) => void;

export class OneFinger extends Component {
  accepts: (event: TouchEvent) => boolean = () => true;
  begins: Hears = () => {};
  moves: Hears = () => {};
  ends: Hears = () => {};
  /** Undoes what a thumb has begun that only rests there: it gives way to the next finger. */
  givesWay: (() => void) | undefined;
  private id: number | null = null;
  private since = 0;
  private hasMoved = false;

  override onLoad(): void {
    this.node.on('touchstart', (event) => this.begin(event), this);
    this.node.on('touchmove', (event) => this.move(event), this);
    this.node.on('touchend', (event) => this.end(event), this);
    this.node.on('touchcancel', (event) => this.end(event), this);
  }

  get isDown(): boolean {
    return this.id !== null;
  }
  /** Forgets the finger that is still down. */
  letGo(): void {
    this.id = null;
  }

  private get isResting(): boolean {
    return this.isDown && !this.hasMoved && stage.time - this.since > rest;
  }

  private begin(event: TouchEvent): void {
    if (this.givesWay && this.isResting) {
      this.letGo();
      this.givesWay();
    }
    if (this.isDown || !this.accepts(event)) return;
    this.id = event.id;
    this.since = stage.time;
    this.hasMoved = false;
    this.begins(event);
  }
  private move(event: TouchEvent): void {
    const own = event.of(this.id);
    if (!own) return;
    this.hasMoved ||= distance(own.location, own.startLocation) > still;
    this.moves(own);
  }
  private end(event: TouchEvent): void {
    if (event.id !== this.id) return;
    this.id = null;
    this.ends(event);
  }
}
