// What nodes hear of fingers and of the wheel.
import type { Point } from './geometry';
import type { Node } from './node';

/** How a finger is lifted: on the node where it came down, or beside it. A list that scrolls takes it over. */
export const liftKinds = ['touchend', 'touchcancel'] as const;
/** How a touch ends. "touchgone": it was taken away, and nobody has let go. */
export const endKinds = [...liftKinds, 'touchgone'] as const;
export const touchKinds = ['touchstart', 'touchmove', ...endKinds] as const;
export type TouchKind = (typeof touchKinds)[number];

/** A thumb that only holds the phone: it has lain there for some seconds and moved less than this. */
export const resting = { seconds: 0.4, travel: 20 };

/** A finger on the screen. Places are in design units from the lower left corner, y up. */
export interface Touch {
  readonly id: number;
  readonly startLocation: Point;
  /** When it came down, on the clock of the stage. */
  readonly startTime: number;
  /** How far from there it has been. */
  farthest: number;
  location: Point;
  /** Movement since the last event. */
  delta: Point;
  /** Where it has been since the last event, `location` being the end: at few frames a second it turns
   * corners between two of them. */
  way: Point[];
  target: Node;
}

/** Whether a finger came down on a node, or on what lies in it. */
export function isOn({ target }: Touch, node: Node): boolean {
  for (let one: Node | null = target; one; one = one.parent) if (one === node) return true;
  return false;
}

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
  /** A move is told once of all fingers, by the first that moved. This is the same of the one with this id. */
  of(id: number | null): TouchEvent | undefined {
    const own = this.touches.find((touch) => touch.id === id);
    if (!own) return undefined;
    const event = new TouchEvent(this.kind, own, this.touches);
    event.stopPropagation = () => this.stopPropagation();
    return event;
  }
  /**
   * The fingers that play with a node or with what lies in it. A palm beside a picture is none, and neither
   * is a thumb that had rested on it for a while when another finger came.
   */
  touchesOn(node: Node): Touch[] {
    const all = this.touches.filter((touch) => isOn(touch, node));
    const latest = Math.max(...all.map(({ startTime }) => startTime));
    return all.filter(
      ({ farthest, startTime }) =>
        farthest > resting.travel || latest - startTime <= resting.seconds,
    );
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
