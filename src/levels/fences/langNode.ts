// Somebody who walks on a board: a node with a figure "body" that turns to where it goes.
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { tween, tweens } from '../../stage/tween';

export class langNode extends Component {
  /** Others sit in it. */
  isBoat = false;
  private hasRefused = false;

  private get body(): comSpSkeleton | null {
    return this.node.child('body').get(comSpSkeleton);
  }

  /** Things have no such clips. */
  act(clip: string, loop = true): void {
    const { body } = this;
    if (body && clip in (body.figure?.clips ?? {}) && body.animation !== clip) {
      body.playAnimation(clip).start(loop);
    }
  }

  /** Once, and then quiet again, unless something else came in between. */
  async once(clip: string): Promise<void> {
    const { body } = this;
    if (!body || !(clip in (body.figure?.clips ?? {}))) return;
    await body.play(clip);
    this.act('stand');
  }

  turn(): void {
    this.node.child('body').scaleX *= -1;
  }
  face(x: number): void {
    if (Math.abs(x - this.node.x) > 1) this.node.child('body').scaleX = x < this.node.x ? -1 : 1;
  }

  moveNode({ x, y }: Point, seconds: number): void {
    const { node } = this;
    this.face(x);
    this.act('walk');
    tweens.stop(node);
    // The next step comes a moment later, and who goes on does not stop in between.
    tween(node)
      .to(seconds, { x, y })
      .wait(0.08)
      .call(() => this.act('stand'))
      .start();
  }

  /** Once: who has seen that there is no way does not look again. */
  baiTouAni(): boolean {
    if (this.hasRefused) return false;
    this.hasRefused = true;
    tweens.stop(this.node);
    void this.once('refuse');
    return true;
  }

  override lateUpdate(): void {
    const order = Math.round((this.isBoat ? 1020 : 1000) - this.node.y);
    if (this.node.zIndex !== order) this.node.zIndex = order;
  }
}
