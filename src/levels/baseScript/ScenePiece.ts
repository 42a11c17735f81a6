// A piece of a story scene. What fingers do to it stands in a table, one entry a node name:
//   rules = { shui: { drop: { 1: () => …, 2: () => … }, tap: () => … }, sheng_3: { swipe: … } }
import { Drag } from '../../Game/Base/Drag';
import { fit, isLoose, loosen } from '../../kit/pieces';
import type { Collider } from '../../stage/contacts';
import { boxContains, distance, type Point } from '../../stage/geometry';
import type { TouchEvent } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';
import { StoryLevel } from './StoryLevel';

type Direction = 'left' | 'right' | 'up' | 'down' | 'any';

export interface Swipe {
  to: Direction;
  /** How far the finger has to travel that way, and how little aside. */
  over: number;
  drift?: number;
  /** Further that way than aside. */
  straight?: boolean;
  /** Counts only when the finger is lifted. */
  atRelease?: boolean;
  /** One long gesture can do it again and again. */
  repeats?: boolean;
  run(): void;
}

export interface Hold {
  seconds: number;
  repeats?: boolean;
  /** Goes on when the finger travels. */
  steady?: boolean;
  /** Told how much of the time has passed, from 0 to 1, and 0 when the finger gives up. */
  shows?(share: number): void;
  run(): void;
}

export interface Gestures {
  /** Stays where it is; only taps, swipes and holds count. */
  fixed?: boolean;
  /** The piece is part of another that is carried as a whole. */
  carries?: 'parent';
  /** Not to be moved now. */
  stuck?: () => boolean;
  /** What happens as soon as a finger takes it. */
  grab?: () => void;
  /** Where it can be let go: by the tag of the area. */
  drop?: Record<number, () => void>;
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

function passes(swipe: Swipe, from: Point, now: Point) {
  const { to, over, drift = Number.POSITIVE_INFINITY, straight } = swipe;
  const [dx, dy] = [now.x - from.x, now.y - from.y];
  if (to === 'any') return Math.hypot(dx, dy) > over;
  const [along, across] = {
    left: [-dx, dy],
    right: [dx, dy],
    up: [dy, dx],
    down: [-dy, dx],
  }[to];
  return along > over && Math.abs(across) < Math.min(drift, straight ? along : drift);
}

export abstract class ScenePiece<L extends StoryLevel = StoryLevel> extends Drag {
  /** By the name of the node; "*" for all others. */
  protected abstract readonly rules: Record<string, Gestures>;
  startPos: Point = { x: 0, y: 0 };
  /** The tag of the area it was last in. */
  otherTag = 0;
  private pressed = 0;
  private isDown = false;
  private isHolding = false;

  get level(): L {
    const level = this.node.getAbove(StoryLevel);
    if (!level) throw new Error(`"${this.node.name}" is in no level`);
    return level as L;
  }

  get gestures(): Gestures {
    return this.rules[this.node.name] ?? this.rules['*'] ?? {};
  }

  /** The node that follows the finger. */
  private get carried() {
    const { node, gestures } = this;
    return gestures.carries === 'parent' && node.parent ? node.parent : node;
  }

  /** Where it lies now is where it returns to. */
  settle(): void {
    // A part of a character loses its rim at home, but not at a home outside the character.
    this.isInPlace = this.prePos === null && !isLoose(this.carried);
    this.setPrePos(this.carried.position);
    if (!this.isInPlace) loosen(this.carried);
  }
  private isInPlace = true;

  override goHome(): void {
    const { carried, prePos } = this;
    if (!prePos) return;
    tween(carried)
      .to(0.2, prePos)
      .call(() => this.isInPlace && fit(carried))
      .start();
  }

  protected override takesTouch(): boolean {
    return this.canMove && this.level.canMove && !this.level.hadEnd;
  }

  override start(): void {
    super.start();
    // A finger on a piece makes no ripple, also on one that is locked.
    for (const kind of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const) {
      this.node.on(kind, (event) => event.stopPropagation());
    }
  }

  override moveComponentStart({ location }: TouchEvent): void {
    this.startPos = location;
    this.pressed = 0;
    this.isDown = true;
    this.isHolding = this.gestures.hold !== undefined;
    tweens.stop(this.carried);
    this.gestures.grab?.();
  }

  override update(dt: number): void {
    if (!this.isDown) return;
    this.pressed += dt;
    const { hold } = this.gestures;
    if (!hold || !this.isHolding || !this.takesTouch()) return;
    hold.shows?.(Math.min(1, this.pressed / hold.seconds));
    if (this.pressed < hold.seconds) return;
    this.pressed = 0;
    this.isHolding = hold.repeats ?? false;
    hold.run();
  }

  private giveUpHold(): void {
    if (this.isHolding) this.gestures.hold?.shows?.(0);
    this.isHolding = false;
  }

  override moveComponent({ location }: TouchEvent): void {
    if (!this.isDown || !this.takesTouch()) return;
    const { gestures, carried } = this;
    const { hold, tapTravel = 30 } = gestures;
    if (!hold?.steady && distance(location, this.startPos) > tapTravel) this.giveUpHold();
    if (this.swiped(location, false)) return;
    if (gestures.fixed || gestures.stuck?.()) return;
    loosen(carried);
    if (carried.parent) carried.position = carried.parent.fromWorld(location);
  }

  private swiped(location: Point, released: boolean): boolean {
    for (const swipe of [this.gestures.swipe ?? []].flat()) {
      if ((swipe.atRelease ?? false) !== released || !passes(swipe, this.startPos, location))
        continue;
      if (swipe.repeats) this.startPos = location;
      else this.isDown = false;
      swipe.run();
      return true;
    }
    return false;
  }

  override moveComponentEnd({ location }: TouchEvent): void {
    const wasDown = this.isDown;
    this.isDown = false;
    this.giveUpHold();
    // A lock that came in the middle of a drag leaves the piece where it is.
    if (!wasDown || !this.takesTouch() || this.swiped(location, true)) return;
    const { drop, tap, tapTravel, tapSeconds = Number.POSITIVE_INFINITY, stays } = this.gestures;
    const act = this.isInArea ? drop?.[this.otherTag] : undefined;
    if (act) {
      act();
      return;
    }
    const travel = distance(location, this.startPos);
    if (!stays) this.goHome();
    this.answer(location);
    if (tap && travel < (tapTravel ?? Number.POSITIVE_INFINITY) && this.pressed < tapSeconds) tap();
  }

  private answer(place: Point): void {
    const { level, gestures, node } = this;
    for (const [name, clip] of Object.entries(gestures.answers ?? {})) {
      const other = level.child(name);
      if (other === node || !other.live || !boxContains(other.worldBox, place)) continue;
      level.sound(clip);
      return;
    }
  }

  override onCollisionEnter(other: Collider): void {
    const { drop, contact } = this.gestures;
    if (drop && other.tag in drop) {
      this.isInArea = true;
      this.otherTag = other.tag;
    }
    if (!this.level.hadEnd) contact?.[other.tag]?.(other);
  }

  override onCollisionExit(other: Collider): void {
    const { drop, leave } = this.gestures;
    if (drop && other.tag in drop) this.isInArea = false;
    if (!this.level.hadEnd) leave?.[other.tag]?.(other);
  }
}
