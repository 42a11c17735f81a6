// 我 is afraid of the dog, and the dog of noise. Five quacks of a duck make a 嘎 that can walk.

import { Bezier } from '../../../Game/Obj/Bezier';
import { wiggle } from '../../../kit/wiggle';
import { awayFrom, corners } from '../../../stage/geometry';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { thumb } from '../../baseScript/catching';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** So many quacks of one duck become somebody. */
const enough = 5;
const ducks = ['Ya1', 'Ya2'];

/**
 * Two roads lead through the level. Quacks bring out Ga, whose walk in clickGaZi ends in crosses
 * and a win; clickWo and dragDian both end in attack and a loss. Each road clears canMove at its
 * start, so the other cannot begin meanwhile.
 */
export class level24 extends StoryLevel {
  /**
   * Each duck has its own count: four quacks of one and four of the other bring nobody out.
   */
  clickYa1 = 0;
  clickYa2 = 0;
  isShowGazi = false;
  /** Somebody has sent 嘎 off while it was still growing. */
  private isAwaited = false;
  /** Quacks that still sound. */
  private quacking = 0;

  override start(): void {
    super.start();
    const isOver = (name: string, { location }: TouchEvent) =>
      awayFrom(location, corners(this.child(name).ownBox)) <= thumb;
    this.alsoByDragging((event) => {
      if (ducks.some((duck) => isOver(duck, event))) this.isGoose();
    }, 'Wo');
    this.alsoByDragging(() => this.clickGaZi(), 'Ga');
    for (const duck of ducks) {
      // A duck let go over Wo makes the goose joke; anywhere else the pull counts as one more
      // quack.
      this.alsoByDragging((event) => {
        if (isOver('Wo', event)) this.isGoose();
        else if (duck === 'Ya1') this.clickYazi();
        else this.clickYazi2();
      }, duck);
    }
  }

  /** 我 and a bird (鸟) are 鹅, who makes a poem and no noise. */
  private isGoose(): void {
    if (!this.canMove) return;
    this.sound('goose');
    wiggle(this.child('Wo'), 8);
  }

  protected override opens(): void {
    this.sound('how');
  }

  /**
   * The curve is only started here, and the wait of equal length stands for its end. Without a
   * Bezier on the path the actor stays put, but the time still passes.
   */
  private along(path: string, actor: string, seconds: number): Promise<void> {
    this.child(path).get(Bezier)?.startMove(this.child(actor), seconds);
    return this.wait(seconds);
  }

  clickYazi(): void {
    if (this.canMove) this.quack('Ya1', ++this.clickYa1);
  }
  clickYazi2(): void {
    if (this.canMove) this.quack('Ya2', ++this.clickYa2);
  }

  /** It keeps pace with the fastest finger. */
  private quack(duck: string, count: number): void {
    // Nothing here waits for the clip, so quick taps all count. The fifth on one duck calls
    // comesOut; later ones are plain quacks, because isShowGazi is already set.
    this.sound('clickYa');
    if (count >= enough && !this.isShowGazi) void this.comesOut(duck);
    else void this.quacks(duck);
    if (count === 2 && !this.isShowGazi) this.sound('stop');
  }

  private async quacks(duck: string): Promise<void> {
    // A count and not a flag, because quick taps overlap: the first clip to end must not report
    // quiet while another still plays.
    this.quacking++;
    await this.play(duck, 'Ya_Ga_01');
    this.quacking--;
  }
  /** While a duck quacks, neither 我 nor the dog does anything. */
  private get isQuiet(): boolean {
    return this.canMove && this.quacking === 0;
  }

  private async comesOut(duck: string): Promise<void> {
    await this.locked(() => this.becomes(duck));
    // A tap on Ga during the lock only sets isAwaited. It is made good here, after the lock is
    // released, since clickGaZi gives up without canMove.
    if (this.isAwaited) await this.clickGaZi();
  }

  private async becomes(duck: string): Promise<void> {
    // Set before the first wait, so that no further quack can bring out a second Ga.
    this.isShowGazi = true;
    await this.play(duck, 'Ya_Ga_02');
    this.sound('gaZiShow');
    const ga = this.child('Ga');
    const { x, y } = this.child(duck).position;
    ga.position = { x, y: y + 90 };
    this.show(ga);
    await this.move(ga, 0.5, { x: -255, opacity: 255, scale: 1 }, 'backOut');
    this.sound('called');
    wiggle(ga, 6);
  }

  /** He is louder than any dog, and makes way for the others. */
  async clickGaZi(): Promise<void> {
    // Noted before the check, so that a tap that comes too early is remembered.
    this.isAwaited = true;
    if (!this.canMove) return;
    this.canMove = false;
    this.loop('Ga', 'Ga_Zou');
    await this.move('Ga', 1, { x: -255, y: -20 });
    this.sound('gaZi');
    // Ga has to stand at (-195, -20), the first point of Bezier_Man, or he would jump when the
    // curve starts.
    await this.move('Ga', 0.5, { x: -195 });
    this.sound('gaMove');
    await this.along('Bezier_Man', 'Ga', 2);
    await this.move('Ga', 0.3, { x: 245 });
    this.sound('gouDog');
    await this.play('Ga', 'Ga_Gou');
    await this.move('Gou1', 0.3, { x: 114, y: 0, scale: 0.1, opacity: 0, angle: -90 });
    this.hide('Gou1');
    this.loop('Ga', 'Ga_Bao');
    this.show('Ga/guest');
    this.sound('cosy');
    await this.wait(0.2);
    // Places are measured from the middle of the stage, so a full width to the right is well out
    // of sight; only then does Wo set off.
    await this.move('Ga', 1, { x: stage.visible.width });
    await this.crosses();
  }

  private async crosses(): Promise<void> {
    this.sound('woMove');
    this.loop('Wo', 'Wo_Zou');
    await this.move('Wo', 0.5, { x: -195 });
    await this.along('Bezier_Man', 'Wo', 2);
    await this.move('Wo', 0.5, { x: 232, y: -20 });
    this.loop('Wo', 'Wo_Xiao');
    this.sound('over');
    this.Win(2);
  }

  clickGou(): void {
    if (!this.isQuiet) return;
    void this.react('Gou1', { sound: 'dogShoot', rearm: 0.6, locks: true });
    wiggle(this.child('Gou1'), 6);
  }

  // ---- what only brings the dog over

  async clickWo(): Promise<void> {
    if (!this.isQuiet) return;
    this.canMove = false;
    this.sound('clickRen');
    await this.play('Wo', 'Wo_DianJi');
    await this.wait(1);
    await this.attack();
  }

  /** A stone for the dog. */
  async dragDian(): Promise<void> {
    if (!this.isQuiet) return;
    // The dragging finger calls this again with each further move; without canMove those calls end
    // at the check above.
    this.canMove = false;
    this.sound('take');
    await this.play('Wo', 'Wo_Pao');
    this.hide('Wo/WoDian');
    this.show('wo_3');
    await this.along('Bezier_Stone', 'wo_3', 0.5);
    this.hide('wo_3');
    this.sound('gouCj');
    this.sound('angry');
    // Not awaited: the fixed two seconds below decide when the dog sets off.
    void this.play('Gou1', 'Gou_JiZhong');
    await this.wait(2);
    await this.attack();
  }

  /**
   * Three nodes share the part of the dog: Gou1 stands, Gou_Tiao runs and Gou3 bites. Each is
   * hidden before the next is shown. Gou_Tiao begins where Gou1 stood and reaches x 185 first,
   * where Bezier_Dog starts.
   */
  private async attack(): Promise<void> {
    this.hide('Gou1');
    this.show('Gou_Tiao');
    this.sound('dogShoot');
    this.loop('Gou_Tiao', 'Gou_Move');
    this.loop('Wo', 'Wo_Pa');
    await this.move('Gou_Tiao', 0.5, { x: 185 });
    await this.along('Bezier_Dog', 'Gou_Tiao', 2);
    await this.move('Gou_Tiao', 0.5, { x: -275 });
    this.hide('Gou_Tiao');
    this.show('Gou3');
    this.sound('bit');
    this.Lose();
    this.loop('Wo', 'Wo_Teng');
    await this.wait(1);
    this.sound('woCj');
  }
}
