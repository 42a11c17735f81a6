// A mosquito flies its two paths over and over, until somebody stops it.
import { Bezier } from '../../../Game/Obj/Bezier';
import { Component } from '../../../stage/component';
import type { Point } from '../../../stage/geometry';
import { tween, tweens } from '../../../stage/tween';

export class wenZi extends Component {
  /**
   * Asked before each new leg, so a callback that still arrives after stopMove starts nothing.
   */
  isStop = false;
  prePos: Point = { x: 0, y: 0 };
  private be1?: Bezier;
  private be2?: Bezier;

  override start(): void {
    const path = (n: number) =>
      this.node.parent?.child(`Bezier${this.node.name}_${n}`).get(Bezier) ?? undefined;
    this.be1 = path(1);
    this.be2 = path(2);
    this.prePos = this.node.position;
    this.startMove();
  }

  /**
   * The paths chain through their callbacks: the first leads to the second, and the second back
   * here.
   */
  startMove(): void {
    if (this.isStop) return;
    this.be1?.startMove(this.node, 1, () => {
      if (!this.isStop) this.be2?.startMove(this.node, 1, () => this.startMove());
    });
  }

  stopMove(): void {
    this.isStop = true;
    tweens.stop(this.node);
  }

  /**
   * Wandering stays off after the arrival, because stopMove has set isStop and nothing here clears
   * it.
   */
  doMove(to: Point, seconds: number): Promise<void> {
    this.stopMove();
    return tween(this.node).to(seconds, to).play();
  }

  /** Home first: its path begins there. */
  async restartMove(): Promise<void> {
    await this.doMove(this.prePos, 0.3);
    // This must come before startMove, which returns at once while the flag is set.
    this.isStop = false;
    this.startMove();
  }

  /**
   * Hovers 50 up and down once a second until isStop is set; clearing the flag first lets it
   * follow doMove.
   */
  upAndDown(): void {
    this.isStop = false;
    tween(this.node)
      .by(0.5, { y: 50 })
      .by(0.5, { y: -50 })
      .call(() => this.isStop || this.upAndDown())
      .start();
  }
}
