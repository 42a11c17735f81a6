// Brings fingers to nodes. The topmost listening node takes a touch and keeps it to its end.
import { distance, type Point } from './geometry';
import type { Node } from './node';

export type TouchKind = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel';
const kinds: TouchKind[] = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];

/** A finger on the screen. Places are in design units from the lower left corner, y up. */
export interface Touch {
  readonly id: number;
  readonly startLocation: Point;
  location: Point;
  /** Movement since the last event. */
  delta: Point;
  target: Node;
}

/** Phones report jitter: up to here a finger that moves still rests. */
const slop = 3;

export class TouchEvent {
  currentTarget: Node;
  stopped = false;
  constructor(
    readonly kind: TouchKind,
    readonly touch: Touch,
    /** All fingers on the screen, the oldest first. */
    readonly touches: Touch[],
  ) {
    this.currentTarget = touch.target;
  }
  get id(): number {
    return this.touch.id;
  }
  get target(): Node {
    return this.touch.target;
  }
  get location(): Point {
    return this.touch.location;
  }
  get startLocation(): Point {
    return this.touch.startLocation;
  }
  get delta(): Point {
    return this.touch.delta;
  }
  /** Keeps the event from the ancestors; other listeners of the same node still hear it. */
  stopPropagation(): void {
    this.stopped = true;
  }
}

export class WheelEvent {
  stopped = false;
  constructor(
    readonly location: Point,
    /** About 500 for one notch, positive away from the player. */
    readonly scrollY: number,
  ) {}
  stopPropagation(): void {
    this.stopped = true;
  }
}

type Finger = Touch & {
  moved: boolean;
  travelling: boolean;
  /** Given up: its target is gone or another node took it over with nothing to tell. */
  lost: boolean;
};

/** A node that masks its children also hides them from the finger. */
export const maskers = new WeakSet<Node>();

function topmost(node: Node, point: Point, listens: (node: Node) => boolean): Node | null {
  if (!node.live) return null;
  if (maskers.has(node) && !node.hit(point)) return null;
  const children = node.drawOrder;
  for (let i = children.length - 1; i >= 0; i--) {
    const found = topmost(children[i], point, listens);
    if (found) return found;
  }
  return listens(node) && node.hit(point) ? node : null;
}

/** From the node up; listeners for "capture-…" hear it first, from the root down. */
function dispatch(event: TouchEvent, told?: Set<object>): void {
  const path: Node[] = [];
  for (let node: Node | null = event.target; node; node = node.parent) path.push(node);
  for (const node of [...path].reverse()) {
    event.currentTarget = node;
    node.listeners.tell(`capture-${event.kind}`, [event], told);
  }
  // Taken over on the way down: the node below has had its cancel.
  if (event.target !== path[0]) return;
  for (const node of path) {
    event.currentTarget = node;
    node.listeners.tell(event.kind, [event], told);
    if (event.stopped) return;
  }
}

export class TouchRouter {
  /** Off: a second finger is ignored until it is lifted. */
  multiTouch = true;
  /** While the whole game stands still nothing is told. */
  frozen = false;
  private readonly fingers: Finger[] = [];

  constructor(private readonly world: () => Node) {}

  get touches(): readonly Touch[] {
    return this.fingers;
  }

  down(id: number, location: Point): void {
    if (this.frozen || this.fingers.some((finger) => finger.id === id)) return;
    if (!this.multiTouch && this.fingers.length > 0) return;
    this.sweep();
    const target = topmost(this.world(), location, (node) =>
      kinds.some((kind) => node.listeners.has(kind)),
    );
    if (!target) return;
    const still = { moved: false, travelling: false, lost: false };
    const finger = {
      id,
      location,
      startLocation: location,
      delta: { x: 0, y: 0 },
      target,
      ...still,
    };
    this.fingers.push(finger);
    dispatch(new TouchEvent('touchstart', finger, this.fingers));
  }

  /** Remembered, and told once a frame. */
  move(id: number, location: Point): void {
    const finger = this.fingers.find((one) => one.id === id);
    if (!finger || this.frozen) return;
    if (!finger.travelling && distance(location, finger.startLocation) < slop) return;
    finger.travelling = true;
    finger.moved = true;
    const { delta } = finger;
    delta.x += location.x - finger.location.x;
    delta.y += location.y - finger.location.y;
    finger.location = location;
  }

  /** Lifted: an end on the node where it began, a cancel anywhere else. */
  up(id: number, location: Point): void {
    this.move(id, location);
    this.flush();
    const finger = this.fingers.find((one) => one.id === id);
    if (!finger) return;
    if (this.frozen) {
      finger.lost = true;
      return;
    }
    this.end(finger, finger.target.hit(finger.location) ? 'touchend' : 'touchcancel');
  }

  cancel(id: number): void {
    const finger = this.fingers.find((one) => one.id === id);
    if (finger) this.end(finger, 'touchcancel');
  }

  /** Gives a touch to another node, for example to a list that begins to scroll. */
  takeOver(id: number, node: Node): void {
    const finger = this.fingers.find((one) => one.id === id);
    if (!finger || finger.target === node) return;
    dispatch(new TouchEvent('touchcancel', finger, this.fingers));
    finger.target = node;
  }

  /** Tells what has moved since the last frame, each listener once. */
  flush(): void {
    if (this.frozen) return;
    this.sweep();
    const told = new Set<object>();
    const moved = this.fingers.filter((finger) => finger.moved);
    for (const finger of moved) {
      if (this.fingers.includes(finger)) {
        dispatch(new TouchEvent('touchmove', finger, this.fingers), told);
      }
    }
    for (const finger of moved) {
      finger.moved = false;
      finger.delta = { x: 0, y: 0 };
    }
  }

  wheel(location: Point, scrollY: number): void {
    if (this.frozen) return;
    const event = new WheelEvent(location, scrollY);
    let node = topmost(this.world(), location, (one) => one.listeners.has('wheel'));
    for (; node && !event.stopped; node = node.parent) node.listeners.tell('wheel', [event]);
  }

  /** A touch whose node was hidden or destroyed ends with one cancel. */
  private sweep(): void {
    for (const finger of [...this.fingers]) {
      if (finger.lost || !finger.target.live) this.end(finger, 'touchcancel');
    }
  }

  private end(finger: Finger, kind: TouchKind): void {
    const at = this.fingers.indexOf(finger);
    if (at < 0) return;
    dispatch(new TouchEvent(kind, finger, [...this.fingers]));
    if (this.fingers.includes(finger)) this.fingers.splice(this.fingers.indexOf(finger), 1);
  }

  clear(): void {
    this.fingers.length = 0;
    this.frozen = false;
    this.multiTouch = true;
  }
}
