/*
 * Gives the three figures of level 64 their gestures: a tap pokes the one touched, and a drop on
 * the area with number 1 makes 女 sit down. Once she sits, her own rules hold her in place while
 * taps still count.
 */
import { distance } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level64 } from './level64';

const tapTravel = 30;

/** The three who are still at work. */
export class dragHHG extends ScenePiece<level64> {
  /** A tap is a tap on the chair as well. */
  private isTapped = false;

  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    const tapped: Gestures = { tap: () => level.clickObject(this.node), tapTravel };
    const anybody = this.isTapped
      ? tapped
      : { ...tapped, drop: { 1: () => void level.changeNv() } };
    const sitting = { ...tapped, stuck: () => true, stays: true };
    return { '*': anybody, Nv: level.isChangeNv ? sitting : anybody };
  }

  override moveComponentEnd(event: TouchEvent): void {
    // Decided before the base class ends the gesture, so that rules already leaves out the drop
    // when a tap happens over the chair.
    this.isTapped = distance(event.location, this.startPos) < tapTravel;
    super.moveComponentEnd(event);
  }
}
