// What a finger can do to a piece, as data.
import type { Collider } from '../../stage/contacts';
import type { Point } from '../../stage/geometry';

type Direction = 'left' | 'right' | 'up' | 'down' | 'any';

export interface Swipe {
  to: Direction;
  /** How far the finger has to travel that way, and how little aside. */
  over: number;
  drift?: number;
  /** How far it has to be from its start in all. */
  far?: number;
  /** Further that way than aside. */
  straight?: boolean;
  /** Counts only when the finger is lifted. */
  atRelease?: boolean;
  /** One long gesture can do it again and again. */
  repeats?: boolean;
  /** Told where the finger is by then. */
  run(finger: Point): void;
}

export interface Hold {
  seconds: number;
  repeats?: boolean;
  /** Goes on when the finger travels. */
  steady?: boolean;
  run(): void;
}

export interface Gestures {
  /** Stays where it is; only taps, swipes and holds count. */
  fixed?: boolean;
  /** The piece is part of another that is carried as a whole. */
  carries?: 'parent';
  /** Not to be moved now. */
  stuck?: () => boolean;
  /** Its middle comes under the finger at once, and not with the first move. */
  leaps?: boolean;
  /** What happens as soon as a finger takes it. */
  grab?: () => void;
  /** Where it can be let go: by the tag of the area. */
  drop?: Record<number, () => void>;
  /** It becomes one with a character that it is let go on, and so also beside it. */
  joins?: boolean;
  /** What is said when it is let go over somebody who has no use for it: a clip by the node's name. */
  answers?: Record<string, string>;
  /** What happens on the mere touch of an area. */
  contact?: Record<number, (other: Collider) => void>;
  /** What leaving an area does. */
  leave?: Record<number, (other: Collider) => void>;
  tap?: () => void;
  /** A finger that travels further carries. Any release outside an area is a tap without it. */
  tapTravel?: number;
  /** A finger that rests longer does not tap. */
  tapSeconds?: number;
  swipe?: Swipe | Swipe[];
  hold?: Hold;
  /** Let go beside every area it goes home, unless it stays. */
  stays?: boolean;
}

/** Whether the finger has come far enough that way. */
export function passes(swipe: Swipe, from: Point, now: Point) {
  const { to, over, drift = Number.POSITIVE_INFINITY, straight, far = 0 } = swipe;
  const [dx, dy] = [now.x - from.x, now.y - from.y];
  const away = Math.hypot(dx, dy);
  if (to === 'any') return away > over;
  if (away < far) return false;
  const [along, across] = {
    left: [-dx, dy],
    right: [dx, dy],
    up: [dy, dx],
    down: [-dy, dx],
  }[to];
  return along > over && Math.abs(across) < Math.min(drift, straight ? along : drift);
}
