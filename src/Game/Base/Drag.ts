// A piece that the player drags to where it belongs.
import { Component } from '../../stage/component';
import { distance, type Point } from '../../stage/geometry';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { endKinds, TouchEvent, touchKinds } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';

/** A finger that slips no farther may still tap. */
export const slip = 30;

export class Drag extends Component {
  /** Where it returns when it is let go outside its area. */
  prePos: Point | null = null;
  isInArea = false;
  /** Where it settles when it is let go inside. */
  targetPos: Point | null = null;
  speakLabelPref: NodeData | null = null;
  speakLabel: Node | null = null;
  canMove = true;
  isSpeak = false;
  /** The one finger it follows, from a start that it took. */
  #finger: number | null = null;
  /** One that came down while no touch counted. */
  #early: number | null = null;
  /** How far that one has to go to count later; up to there it is a tap. */
  protected readonly lateTravel: number = slip;

  setPrePos(position: Point): void {
    this.prePos = position;
  }
  setIsInArea(isInArea: boolean): void {
    this.isInArea = isInArea;
  }
  setTargetPos(position: Point): void {
    this.targetPos = position;
  }
  setCanMove(canMove: boolean): void {
    this.canMove = canMove;
  }

  override start(): void {
    this.node.touchSize ||= 100;
    this.node.on('touchstart', (event) => {
      if (stage.touch.rests(this.#finger) && !this.keepsFinger) {
        this.#finger = null;
        this.moveComponentGone();
      }
      if (this.#finger !== null) return;
      if (this.takesTouch()) this.#begin(event);
      else this.#early = event.id;
    });
    this.node.on('touchmove', (event) => {
      if (this.#finger === null) this.#beginLate(event);
      const own = event.of(this.#finger);
      if (own?.target === this.node) this.moveComponent(own);
    });
    for (const kind of endKinds) {
      this.node.on(kind, (event) => {
        if (event.id === this.#early) this.#early = null;
        if (event.id !== this.#finger) return;
        this.#finger = null;
        if (kind === 'touchgone') this.moveComponentGone();
        else this.moveComponentEnd(event);
      });
    }
  }

  #begin(event: TouchEvent): void {
    this.#finger = event.id;
    this.#early = null;
    // Caught on its way home, it must not pull against the finger.
    tweens.giveWay(this.node);
    this.moveComponentStart(event);
  }

  /** A drag that came too early counts as soon as touches do, as if it had only begun now. A tap does not. */
  #beginLate(event: TouchEvent): void {
    const early = event.of(this.#early);
    if (!early || distance(early.startLocation, early.location) <= this.lateTravel) return;
    if (!this.takesTouch()) return;
    const { touch, touches, startLocation: location } = early;
    this.#begin(new TouchEvent('touchstart', { ...touch, location }, touches));
  }

  /** Goes on with a finger that has begun on another piece. */
  takeOver(event: TouchEvent): void {
    stage.touch.takeOver(event.id, this.node);
    this.#finger = event.id;
    this.moveComponentStart(event);
  }

  /** A finger presses it on purpose until something happens, and gives way to no other. */
  protected get keepsFinger(): boolean {
    return false;
  }

  /** Whether a new touch counts. */
  protected takesTouch(): boolean {
    return this.canMove;
  }

  moveComponentStart(_event: TouchEvent): void {}

  moveComponent({ location }: TouchEvent): void {
    if (this.canMove && this.node.parent) {
      this.node.position = this.node.parent.fromWorld(location);
    }
  }

  moveComponentEnd(_event: TouchEvent): void {
    if (!this.canMove) return;
    if (this.isInArea) this.goTargetPos();
    else this.goHome();
  }

  /** Nobody has let go, and yet no finger counts any more: nothing is dropped, tapped or judged. */
  moveComponentGone(): void {
    if (this.canMove) this.goHome();
  }

  goHome(): void {
    if (this.prePos) tween(this.node).to(0.2, this.prePos).start();
  }

  /** Settles for good. */
  goTargetPos(): void {
    if (this.targetPos) tween(this.node).to(0.1, this.targetPos).start();
    for (const kind of touchKinds) this.node.off(kind);
  }

  /** Shows a text in a bubble above the piece. */
  speak(text: string): void {
    this.speakLabel?.destroy();
    if (!this.speakLabelPref) return;
    this.isSpeak = true;
    const bubble = instantiate(this.speakLabelPref);
    this.speakLabel = bubble;
    const label = bubble.getBelow(Label);
    if (label) label.text = text;
    bubble.opacity = 0;
    this.node.addChild(bubble);
    tween(bubble)
      .to(0.2, { opacity: 255 })
      .wait(2)
      .to(0.2, { opacity: 0 })
      .call(() => {
        this.isSpeak = false;
        this.speakLabel = null;
        bubble.destroy();
      })
      .start();
  }
}
