// 亠, and the hook of 电 that stretches into a cable.
import { Sprite } from '../../../stage/looks';
import type { TouchEvent } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level14 } from './level14';

const restLength = 147;

export class dragDianNao extends ScenePiece<level14> {
  /** What is at the far end: a hook, and a plug once it is pulled. */
  gou = 'cable-hook';
  tou = 'cable-plug';

  protected readonly rules: Record<string, Gestures> = {
    xsq: { drop: { 3: () => this.placed(() => this.level.changeXianshiqi(this.node)) } },
    dianxian: { fixed: true, drop: { 1: () => this.placed(() => this.level.changeZhuji()) } },
  };

  override start(): void {
    super.start();
    if (this.isCable) this.feelWholeTail();
  }

  /** A finger finds it anywhere along its stroke, also at the tip that points up, and leaves 电 alone. */
  private feelWholeTail(): void {
    const { node } = this;
    const end = node.child('dianXianCollider');
    node.touchSize = 88;
    end.touchSize = 88;
    const isOnWire = node.hit.bind(node);
    node.hit = (finger) => isOnWire(finger) || end.hit(finger);
  }

  private placed(then: () => Promise<void>): void {
    this.canMove = false;
    void then();
  }

  private get isCable(): boolean {
    return this.node.name === 'dianxian';
  }

  override moveComponentStart(event: TouchEvent): void {
    // Its length is what the finger changes.
    if (this.isCable) tweens.stop(this.node);
    super.moveComponentStart(event);
  }
  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (this.isCable && this.takesTouch()) this.stretch(event);
  }

  private stretch({ location }: TouchEvent): void {
    const { node } = this;
    if (!node.parent) return;
    const finger = node.parent.fromWorld(location);
    const [dx, dy] = [finger.x - node.x, finger.y - node.y];
    const length = Math.hypot(dx, dy);
    this.showEnd(this.tou);
    if (length > restLength) node.width = length;
    node.angle = (Math.atan2(dy, dx) * 180) / Math.PI;
  }

  private showEnd(picture: string): void {
    const end = this.node.child('dianXianCollider').get(Sprite);
    if (end && end.picture !== picture) end.picture = picture;
  }

  override goHome(): void {
    if (!this.isCable) {
      super.goHome();
      return;
    }
    tween(this.node)
      .to(0.2, { width: restLength, angle: 0 })
      .call(() => this.showEnd(this.gou))
      .start();
  }

  override lateUpdate(): void {
    // Without a gap between them.
    if (this.isCable) this.node.child('dianXianCollider').x = this.node.width - 6;
  }
}
