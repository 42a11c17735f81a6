/*
 * Turns touches on three pieces of level 50 into calls of the level. The rookie can be dropped in
 * the door, and a tap on him or on the ear sends that one off to the wall. The ear must first be
 * held and then pulled right, for which a press keeps its state in `isHeld` and `finger`. The dot
 * answers a swipe only after the door has become 闪.
 */
import { distance, type Point } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level50 } from './level50';

/** The rookie (人), the ear of the squad (队), and the dot of 闪. */
export class dragDuiRen extends ScenePiece<level50> {
  private isHeld = false;
  private finger: Point = { x: 0, y: 0 };

  /**
   * Built anew at each reading, so the swipe of ShouLei follows the present `isChangeShan`; a
   * plain field would keep the empty list from the beginning.
   */
  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    const tap = () => this.rushes();
    return {
      RenChild: {
        carries: 'parent',
        drop: { 1: () => level.changeShan() },
        answers: { Dui: 'rookie', Fei1: 'guard', Fei2: 'guard' },
        tap,
        tapTravel: 30,
        tapSeconds: 0.3,
      },
      DuiChild: {
        fixed: true,
        hold: { seconds: 0.6, steady: true, run: () => this.holds() },
        tap,
        tapTravel: 30,
        tapSeconds: 0.3,
      },
      // Without somebody in the door it is only a dot.
      ShouLei: {
        fixed: true,
        swipe: level.isChangeShan
          ? { to: 'any', over: 60, run: () => void level.fireTheHall() }
          : [],
      },
    };
  }

  override moveComponentStart(event: TouchEvent): void {
    super.moveComponentStart(event);
    // Without this, a quick pull after an earlier long press would count as held.
    this.isHeld = false;
    this.finger = event.location;
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    // Must be set before `pulls`, which measures from it.
    this.finger = event.location;
    this.pulls();
  }

  private holds(): void {
    this.isHeld = true;
    // The finger may be far enough already, and then no further move needs to come.
    this.pulls();
  }

  /** An ear that is held comes along to the right. */
  private pulls(): void {
    if (!this.isHeld || !this.takesTouch()) return;
    // The distance counts in all directions, but the finger must be right of the start: 20 right
    // and 25 up makes 32 and is enough, 40 to the left is not.
    if (this.finger.x <= this.startPos.x || distance(this.finger, this.startPos) <= 30) return;
    // Locks the piece first, so the next move of the same finger does not call `changeDui` again.
    this.canMove = false;
    void this.level.changeDui();
  }

  private rushes(): void {
    // A long press that is let go is no tap, and with 人 in the door a tap here no longer spoils
    // the plan.
    if (!this.isHeld && !this.level.isChangeShan) void this.level.clickRen(this.node);
  }
}
