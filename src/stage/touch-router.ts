// Brings fingers to nodes. The topmost listening node takes a touch and keeps it to its end.
import { distance, type Point } from './geometry';
import type { Node } from './node';
import { resting, type Touch, TouchEvent, type TouchKind, touchKinds, WheelEvent } from './touch';

/** Phones report jitter: up to here a finger that moves still rests. */
const slop = 3;

type Finger = Touch & {
  moved: boolean;
  travelling: boolean;
  /** Lifted or taken away while the game stood still. */
  lost: boolean;
  /** Its place is one on the screen as it was before. */
  isOld: boolean;
  /** The target and its ancestors, as they last heard of it. */
  path: Node[];
};

/** Nodes that mask their children also hide them from the finger. */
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

/** Those above a node that was destroyed still hear how its touch ends. */
function pathOf({ target, path }: Finger): Node[] {
  if (!target.isValid) return path.filter((node) => node.isValid);
  const found: Node[] = [];
  for (let node: Node | null = target; node; node = node.parent) found.push(node);
  return found;
}

export class TouchRouter {
  /** Off: a second finger is ignored until it is lifted. */
  multiTouch = true;
  /** While the whole game stands still nothing is told. */
  frozen = false;
  private readonly fingers: Finger[] = [];

  constructor(
    private readonly world: () => Node,
    private readonly now: () => number,
  ) {}

  get touches(): readonly Touch[] {
    return this.fingers;
  }

  private finger(id: number | null): Finger | undefined {
    return this.fingers.find((one) => one.id === id);
  }

  /** Whether a finger only lies there: it gives way to one that plays. */
  rests(id: number | null): boolean {
    const finger = this.finger(id);
    if (!finger) return false;
    const { farthest, startTime } = finger;
    return farthest <= resting.travel && this.now() - startTime > resting.seconds;
  }

  down(id: number, location: Point): void {
    if (this.frozen) return;
    // A window of the browser can take the end of a touch away.
    this.cancel(id);
    this.sweep();
    if (!this.multiTouch && this.fingers.length > 0) return;
    const target = topmost(this.world(), location, (node) =>
      touchKinds.some((kind) => node.listeners.has(kind)),
    );
    if (!target) return;
    const finger: Finger = {
      id,
      location,
      startLocation: location,
      startTime: this.now(),
      farthest: 0,
      delta: { x: 0, y: 0 },
      way: [],
      target,
      moved: false,
      travelling: false,
      lost: false,
      isOld: false,
      path: [],
    };
    this.fingers.push(finger);
    this.tell('touchstart', finger);
  }

  /** Remembered, and told once a frame. */
  move(id: number, location: Point): void {
    const finger = this.finger(id);
    if (!finger || this.frozen) return;
    const dx = location.x - finger.location.x;
    const dy = location.y - finger.location.y;
    if (finger.isOld) {
      const { x, y } = finger.startLocation;
      Object.assign(finger, { location, startLocation: { x: x + dx, y: y + dy }, isOld: false });
      return;
    }
    if (dx === 0 && dy === 0) return;
    if (!finger.travelling && distance(location, finger.startLocation) < slop) return;
    finger.travelling = true;
    finger.moved = true;
    finger.delta.x += dx;
    finger.delta.y += dy;
    finger.location = location;
    finger.farthest = Math.max(finger.farthest, distance(location, finger.startLocation));
    finger.way.push(location);
  }

  /** Where fingers are next on a screen that has changed, a turned phone for example, is no movement. */
  changeScreen(): void {
    for (const finger of this.fingers) finger.isOld = true;
  }

  /** Lifted: an end on the node where it began, a cancel anywhere else. */
  up(id: number, location: Point): void {
    this.move(id, location);
    this.flush();
    const finger = this.finger(id);
    if (finger) this.end(finger, finger.target.hit(finger.location) ? 'touchend' : 'touchcancel');
  }

  /** The system has taken the touch: a call comes in, or the phone means a gesture of its own. */
  cancel(id: number): void {
    const finger = this.finger(id);
    if (finger) this.end(finger, 'touchgone');
  }

  /** Takes away all touches on a node and on what lies in it. */
  takeFrom(node: Node): void {
    for (const finger of [...this.fingers]) {
      if (pathOf(finger).includes(node)) this.end(finger, 'touchgone');
    }
  }

  /** Gives a touch to another node, for example to a list that begins to scroll. */
  takeOver(id: number, node: Node): void {
    const finger = this.finger(id);
    if (!finger || finger.target === node) return;
    this.tell('touchcancel', finger);
    finger.target = node;
  }

  /** Tells what has moved since the last frame, each listener once. */
  flush(): void {
    if (this.frozen) return;
    this.sweep();
    const told = new Set<object>();
    const moved = this.fingers.filter((finger) => finger.moved);
    for (const finger of moved) this.tell('touchmove', finger, told);
    for (const finger of moved) {
      finger.moved = false;
      finger.delta = { x: 0, y: 0 };
      finger.way = [];
    }
  }

  wheel(location: Point, scrollY: number): void {
    if (this.frozen) return;
    const event = new WheelEvent(location, scrollY);
    let node = topmost(this.world(), location, (one) => one.listeners.has('wheel'));
    for (; node && !event.stopped; node = node.parent) node.listeners.tell('wheel', [event]);
  }

  /** Nobody has let go of what was hidden or destroyed under the finger, or has a page before it now. */
  private sweep(): void {
    for (const finger of [...this.fingers]) {
      const { lost, target } = finger;
      if (lost || !target.live || target.sleeps) this.end(finger, 'touchgone');
    }
  }

  private end(finger: Finger, kind: TouchKind): void {
    if (this.frozen) {
      finger.lost = true;
      return;
    }
    this.tell(kind, finger);
    const at = this.fingers.indexOf(finger);
    if (at >= 0) this.fingers.splice(at, 1);
  }

  /** From the node up; listeners for "capture-…" hear it first, from the root down. */
  private tell(kind: TouchKind, finger: Finger, told?: Set<object>): void {
    const event = new TouchEvent(kind, finger, [...this.fingers]);
    const { target } = finger;
    const path = pathOf(finger);
    finger.path = path;
    for (const node of [...path].reverse()) {
      event.currentTarget = node;
      node.listeners.tell(`capture-${kind}`, [event], told);
    }
    // Taken over on the way down: the node below has had its cancel.
    if (finger.target !== target) return;
    for (const node of path) {
      event.currentTarget = node;
      node.listeners.tell(kind, [event], told);
      if (event.stopped) return;
    }
  }

  clear(): void {
    this.fingers.length = 0;
    this.frozen = false;
    this.multiTouch = true;
  }
}
