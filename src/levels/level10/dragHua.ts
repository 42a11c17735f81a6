// The four characters that can be given to the dog.
import { managers } from '../../engines/gameEngine';
import { Drag } from '../../Game/Base/Drag';
import type { Collider } from '../../stage/contacts';
import { distance, type Point } from '../../stage/geometry';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { level10 } from './level10';

/** Where the pigs stand on each other's backs. */
const pigHeights = [111, 202, 275, 334];
/** A finger that travels further carries; it does not tap. */
const tapTravel = 30;

/**
 * One class for flower, pot, pig and meat; the name of the node decides what a touch does. A touch
 * can become a tap, a hold or a carry: update measures the hold, moveComponent rules out tap and
 * hold for the flower once it travels, and moveComponentEnd settles the rest.
 */
export class dragHua extends Drag {
  /**
   * False once the flower has been carried, so that letting go does not count as a tap.
   */
  canAddHua = true;
  addHuaNum = 0;
  startTouchPos: Point = { x: 0, y: 0 };
  startTimeCur = 0;
  /**
   * How long a hold must last: 0.5 for the pig, 1 for the flower, which start sets.
   */
  startTimeSpr = 0.5;
  startTimeCount = false;
  addZhuNum = 0;

  private get level(): level10 {
    return level10._instance;
  }
  private is(name: string): boolean {
    return this.node.name === name;
  }

  override start(): void {
    super.start();
    if (this.is('Hua')) this.startTimeSpr = 1;
  }

  protected override takesTouch(): boolean {
    return this.canMove && !this.level.hadEnd;
  }

  override moveComponentStart(event: TouchEvent): void {
    event.stopPropagation();
    this.startTouchPos = event.location;
    this.startTimeCur = 0;
    this.startTimeCount = this.is('Hua') || this.is('Zhu');
  }

  /**
   * The clock starts again after each full span, so a pig held for 1.2 gets two more on its back.
   * For the flower merge stops the clock, and it acts once per touch.
   */
  override update(dt: number): void {
    if (!this.startTimeCount) return;
    this.startTimeCur += dt;
    if (this.startTimeCur < this.startTimeSpr) return;
    this.startTimeCur = 0;
    if (this.is('Zhu')) this.addPig();
    else this.merge();
  }

  private stopTiming(): void {
    this.startTimeCount = false;
    this.startTimeCur = 0;
  }

  private addPig(): void {
    // The number goes on past 4 while holding; this check keeps it from reaching for a fifth
    // height or child.
    if (++this.addZhuNum > pigHeights.length) return;
    const { node, addZhuNum } = this;
    this.level.sound('zhu');
    tween(node).to(0.2, { scaleX: 0.8, scaleY: 1.2 }).to(0.2, { scaleX: 0.9, scaleY: 0.9 }).start();
    const pig = node.child(`z${addZhuNum}`);
    pig.active = true;
    tween(pig)
      .wait(0.2)
      .to(0.2, { y: pigHeights[addZhuNum - 1], opacity: 255 })
      .start();
  }

  private merge(): void {
    this.stopTiming();
    // Four added flowers and the one that was there make five. A hold with fewer does nothing
    // until the next touch.
    if (this.addHuaNum < 4) return;
    this.canMove = false;
    void managers().soundMgr.playSound('level7/compose');
    this.level.changeRou(() => {
      this.canMove = true;
    });
  }

  override moveComponent(event: TouchEvent): void {
    event.stopPropagation();
    if (!this.canMove) return;
    // Only the flower loses its hold by travelling; a pig goes on piling up while it is carried.
    // Coming back near the start does not make it a tap again.
    if (this.is('Hua') && distance(event.location, this.startTouchPos) > tapTravel) {
      this.canAddHua = false;
      this.stopTiming();
    }
    super.moveComponent(event);
  }

  override moveComponentEnd(event: TouchEvent): void {
    event.stopPropagation();
    // Comes before the check of canMove, so the clock stops even for a piece that is locked.
    this.stopTiming();
    if (!this.canMove) return;
    // A busy dog takes nothing, or its next clip would cut off what it owes to the last piece.
    if (this.isInArea && !this.level.isBusy) this.feed();
    else {
      this.goHome();
      if (this.is('Hua')) this.tapped();
    }
  }

  /**
   * Meat is kind 1, which wins, and fades where it was dropped. The others go home first: the pig
   * is kind 2, which loses, flower and pot are kind 3, which the dog refuses.
   */
  private feed(): void {
    this.canMove = false;
    const { level, node } = this;
    if (this.is('meat')) {
      tween(node).to(0.2, { opacity: 0 }).start();
      level.feedGou(1, () => {});
      return;
    }
    this.goHome();
    level.feedGou(this.is('Zhu') ? 2 : 3, () => {
      this.canMove = true;
      this.canAddHua = true;
    });
  }

  private tapped(): void {
    if (!this.canAddHua) {
      this.canAddHua = true;
      return;
    }
    if (++this.addHuaNum > 4) return;
    this.level.sound('flower');
    const flower = this.node.child(`h${this.addHuaNum}`);
    flower.active = true;
    tween(flower).to(0.3, { opacity: 255 }).start();
  }

  /**
   * In the scene 1 marks the area of the dog and 2 that of the pot. The dog is fed on release, but
   * a pot multiplies as soon as it enters, without being let go.
   */
  override onCollisionEnter(other: Collider): void {
    if (other.tag === 1) this.isInArea = true;
    if (other.tag === 2 && this.is('Guo')) this.level.showGuo();
  }
  override onCollisionExit(other: Collider): void {
    if (other.tag === 1) this.isInArea = false;
  }
}
