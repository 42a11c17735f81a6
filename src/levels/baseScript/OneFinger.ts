// One finger counts on a node. A second one is ignored until it is lifted, and a touch whose start was
// refused to its end.
import { Component } from '../../stage/component';
import { TouchEvent } from '../../stage/touch';

type Hears = (event: TouchEvent) => void;

export class OneFinger extends Component {
  accepts: (event: TouchEvent) => boolean = () => true;
  begins: Hears = () => {};
  moves: Hears = () => {};
  ends: Hears = () => {};
  private id: number | null = null;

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

  private begin(event: TouchEvent): void {
    if (this.isDown || !this.accepts(event)) return;
    this.id = event.id;
    this.begins(event);
  }
  private move(event: TouchEvent): void {
    // One event tells of all fingers; the first of them may be another one.
    const own = event.touches.find(({ id }) => id === this.id);
    if (!own) return;
    const news = new TouchEvent(event.kind, own, event.touches);
    this.moves(news);
    if (news.stopped) event.stopPropagation();
  }
  private end(event: TouchEvent): void {
    if (event.id !== this.id) return;
    this.id = null;
    this.ends(event);
  }
}
