// A piece of a story scene. What fingers do to it stands in a table, one entry a node name:
//   rules = { shui: { drop: { 1: () => …, 2: () => … }, tap: () => … }, sheng_3: { swipe: … } }
// What changes with the story is asked anew with each touch: `get rules() { return { … } }`.
import { Drag, slip } from '../../Game/Base/Drag';
import { fit, isLoose, loosen } from '../../kit/pieces';
import { Collider } from '../../stage/contacts';
import { awayFrom, clamp, corners, distance, middleOf, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { type TouchEvent, touchKinds } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';
import { catching, refuse, thumb } from './catching';
import { type Gestures, passes } from './gestures';
import { comeInReach, lieInFront } from './lying';
import { StoryLevel } from './StoryLevel';

const none: Point = { x: 0, y: 0 };

export abstract class ScenePiece<L extends StoryLevel = StoryLevel> extends Drag {
  /** By the name of the node; "*" for all others. */
  protected abstract readonly rules: Record<string, Gestures>;
  startPos: Point = { x: 0, y: 0 };
  /** The tag of the area it was last in. */
  otherTag = 0;
  private area: Collider | undefined;
  /** Where the finger took it, and the middle of its picture then. */
  private taken: Point[] = [];
  /** From the finger to the piece as it was taken; none where that comes to the finger at once. */
  private grip = none;
  private pressed = 0;
  private isTouched = false;
  private isHolding = false;
  private isLifted = false;
  private isReturning = false;
  /** A finger has carried it away, and it has not gone home since. */
  private isAway = false;
  /** What has been raised so that a finger finds it where it lies, and by how much. */
  private raised: [Node, number][] = [];

  get level(): L {
    const level = this.node.getAbove(StoryLevel);
    if (!level) throw new Error(`"${this.node.name}" is in no level`);
    return level as L;
  }

  /** Whose area it lies in; the nearest one. */
  get under(): Node | undefined {
    return this.area?.node;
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
    this.isReturning = true;
    this.isAway = false;
    const arrive = () => {
      this.isReturning = false;
      this.lift(false);
      if (this.isInPlace) fit(carried);
    };
    tween(carried).to(0.2, prePos).call(arrive).start();
  }

  protected override takesTouch(): boolean {
    return this.canMove && this.level.canMove && !this.level.hadEnd;
  }

  protected override get keepsFinger(): boolean {
    return this.isTouched && this.isHolding;
  }

  override start(): void {
    super.start();
    // A finger on a piece makes no ripple, also on one that is locked.
    for (const kind of touchKinds) this.node.on(kind, (event) => event.stopPropagation());
  }

  override moveComponentStart(event: TouchEvent): void {
    const { location } = event;
    this.startPos = location;
    this.taken = this.places(location);
    this.pressed = 0;
    this.isTouched = true;
    tweens.giveWay(this.carried);
    this.isReturning = false;
    this.lift(true);
    this.gestures.grab?.();
    // What it did may decide about it.
    this.isHolding = this.gestures.hold !== undefined;
    const { carried, gestures, node } = this;
    const finger = this.placeOf(location);
    // The story may have moved it away from a finger that came too early.
    const isHeld = !gestures.leaps && node.hit(location);
    this.grip = isHeld ? { x: carried.x - finger.x, y: carried.y - finger.y } : none;
    if (gestures.leaps) this.moveComponent(event);
  }

  /** A finger that has begun elsewhere holds it nowhere. */
  override takeOver(event: TouchEvent): void {
    super.takeOver(event);
    this.grip = none;
  }

  /** Where a finger is, in the space of what it carries. */
  private placeOf(finger: Point): Point {
    return this.carried.parent?.fromWorld(finger) ?? this.carried;
  }

  override update(dt: number): void {
    if (!this.isTouched) {
      this.staysInReach();
      return;
    }
    this.pressed += dt;
    const { hold } = this.gestures;
    if (!hold || !this.isHolding || !this.takesTouch()) return;
    if (this.pressed < hold.seconds) return;
    this.pressed = 0;
    this.isHolding = hold.repeats ?? false;
    hold.run();
  }

  /** What a finger carries lies on top, also on its way home. */
  private lift(isLifted: boolean): void {
    if (!isLifted) this.lower();
    if (this.gestures.fixed || isLifted === this.isLifted) return;
    this.isLifted = isLifted;
    this.carried.zIndex += isLifted ? 1 : -1;
  }

  /** What it lay over there is no reason to lie over anything elsewhere. */
  private lower(): void {
    for (const [node, by] of this.raised.splice(0)) node.zIndex -= by;
  }

  override moveComponent({ location, touch }: TouchEvent): void {
    if (!this.isTouched || !this.takesTouch()) return;
    const { gestures, carried } = this;
    const { hold, tapTravel = slip } = gestures;
    if (!hold?.steady && distance(location, this.startPos) > tapTravel) this.isHolding = false;
    if (this.swiped(location, false)) return;
    if (gestures.fixed || gestures.stuck?.()) return;
    loosen(carried);
    // A tap moves it no farther than the finger slips. After that it comes to the finger, and stays there.
    const firm = clamp((3 * slip - touch.farthest) / (2 * slip), 0, 1);
    const { x, y } = this.placeOf(location);
    carried.position = { x: x + firm * this.grip.x, y: y + firm * this.grip.y };
    this.isAway = true;
  }

  private swiped(location: Point, released: boolean): boolean {
    for (const swipe of [this.gestures.swipe ?? []].flat()) {
      if ((swipe.atRelease ?? false) !== released || !passes(swipe, this.startPos, location))
        continue;
      if (swipe.repeats) this.startPos = location;
      else this.isTouched = false;
      swipe.run(location);
      return true;
    }
    return false;
  }

  override moveComponentEnd({ location }: TouchEvent): void {
    this.isLeft(() => this.release(location));
  }
  override moveComponentGone(): void {
    this.isLeft(() => this.comeToRest());
  }

  /** No finger has it any more. A lock that came in the middle of a drag leaves it where it is. */
  private isLeft(ends: () => void): void {
    const wasDown = this.isTouched;
    this.isTouched = false;
    this.isHolding = false;
    if (wasDown && this.takesTouch()) ends();
    if (!this.isReturning) this.lift(false);
  }

  private comeToRest(): void {
    if (!this.gestures.stays) this.goHome();
  }

  private release(location: Point): void {
    if (this.swiped(location, true)) return;
    this.judgeArea(location);
    const { drop, stuck, tap, tapTravel, tapSeconds = Number.POSITIVE_INFINITY } = this.gestures;
    // An area that trembles may have come to a piece that can't be carried.
    const act = this.isInArea && !stuck?.() ? drop?.[this.otherTag] : undefined;
    if (act) {
      this.lower();
      act();
      return;
    }
    const travel = distance(location, this.startPos);
    const isTap = travel < (tapTravel ?? Number.POSITIVE_INFINITY) && this.pressed < tapSeconds;
    this.comeToRest();
    const isAnswered =
      this.answer(location, travel > slip ? thumb : 0) || (tap && isTap) || this.gestures.stays;
    if (!isAnswered && travel > slip) refuse(this.level, this.carried, location);
    if (isTap) tap?.();
  }

  /** It can be carried off and stays where it is let go, or a finger has it already. */
  private get canBeCarriedOff(): boolean {
    const { fixed, stuck, stays } = this.gestures;
    const isFree = this.isLifted || this.isAway || stays === true;
    return this.canMove && !fixed && !stuck?.() && isFree;
  }

  /** What lies somewhere else can be taken again, whatever comes over it or becomes of the screen. */
  private staysInReach(): void {
    const { carried, level } = this;
    const isMoving = (node: Node) => tweens.of(node).length > 0;
    if (!this.isAway || !level.canMove || level.hadEnd || isMoving(carried)) return;
    // A cabinet that has been broken still has a drawer.
    const felt = carried.allBelow(ScenePiece).filter((piece) => piece.canMove && piece.node.live);
    if (felt.length === 0 || carried.opacity === 0) return;
    // It does not follow what a finger takes out of it.
    if (felt.some((piece) => piece.isTouched || isMoving(piece.node))) return;
    comeInReach(carried, felt[0].node);
    const isFree = (node: Node) => node.get(ScenePiece)?.canBeCarriedOff === true;
    for (const { node } of felt) this.raised.push(...lieInFront(carried, node, level.node, isFree));
  }

  /** Who there has something to say about this piece. */
  private answerAt(place: Point, reach: number): string | undefined {
    const { level, gestures, node } = this;
    const others = Object.entries(gestures.answers ?? {}).flatMap(([name, clip]) => {
      const other = level.child(name);
      const away = awayFrom(place, corners(other.worldBox));
      return other === node || !other.live || away > reach ? [] : [{ clip, away }];
    });
    return others.sort((a, b) => a.away - b.away)[0]?.clip;
  }
  private answer(place: Point, reach: number): boolean {
    const clip = this.answerAt(place, reach);
    if (clip) this.level.sound(clip);
    return clip !== undefined;
  }

  /** What a player would call its place: the finger, and the middle of the picture that it carries. */
  private places(finger: Point): Point[] {
    const { fixed, stuck } = this.gestures;
    if (fixed) return [finger];
    return stuck?.() ? [middleOf(this.node.ownBox)] : [finger, middleOf(this.node.ownBox)];
  }

  private judgeArea(finger?: Point): void {
    const own = this.node.getBelow(Collider);
    const { drop, joins } = this.gestures;
    const now = finger ? this.places(finger) : [middleOf(this.node.ownBox)];
    const before = finger ? this.taken : now;
    // Whoever lies under the finger is meant, and not a character beside.
    const isAlone = finger === undefined || this.answerAt(finger, 0) === undefined;
    const canJoin = joins === true && isAlone;
    this.area = own?.isRunning && drop ? catching({ own, before, now, canJoin }, drop) : undefined;
    this.isInArea = this.area !== undefined;
    if (this.area) this.otherTag = this.area.tag;
  }

  override onCollisionEnter(other: Collider): void {
    const { contact } = this.gestures;
    this.judgeArea();
    if (!this.level.hadEnd) contact?.[other.tag]?.(other);
  }

  override onCollisionExit(other: Collider): void {
    const { leave } = this.gestures;
    this.judgeArea();
    if (!this.level.hadEnd) leave?.[other.tag]?.(other);
  }
}
