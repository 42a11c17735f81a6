// One finger counts on a node. A second one is ignored until it is lifted, and a touch whose start was
// refused to its end.
import { Component } from '../../stage/component';
import { stage } from '../../stage/stage';
import { liftKinds, type TouchEvent } from '../../stage/touch';

type Hears = (event: TouchEvent) => void;

export class OneFinger extends Component {
  accepts: (event: TouchEvent) => boolean = () => true;
  begins: Hears = () => {};
  moves: Hears = () => {};
  ends: Hears = () => {};
  /**
   * Undoes what a finger has begun that nobody has lifted: the touch was taken away, or a thumb that only
   * rests there gives way to the next finger.
   */
  givesWay: () => void = () => {};
  private id: number | null = null;

  override onLoad(): void {
    this.node.on('touchstart', (event) => this.begin(event), this);
    this.node.on('touchmove', (event) => this.move(event), this);
    for (const kind of liftKinds) this.node.on(kind, (event) => this.end(event), this);
    this.node.on('touchgone', ({ id }) => id === this.id && this.giveWay(), this);
  }

  get isDown(): boolean {
    return this.id !== null;
  }
  /** It only lies there, and gives way to the next one. */
  get isResting(): boolean {
    return stage.touch.rests(this.id);
  }
  /** Forgets the finger that is still down. */
  letGo(): void {
    this.id = null;
  }

  private giveWay(): void {
    this.letGo();
    this.givesWay();
  }

  private begin(event: TouchEvent): void {
    if (this.isResting) this.giveWay();
    if (this.isDown || !this.accepts(event)) return;
    this.id = event.id;
    this.begins(event);
  }
  private move(event: TouchEvent): void {
    const own = event.of(this.id);
    if (own) this.moves(own);
  }
  private end(event: TouchEvent): void {
    if (event.id !== this.id) return;
    this.id = null;
    this.ends(event);
  }
}
