import type { Collider } from '../../../stage/contacts';
import type { Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { ChaseActor, type Leg } from '../chase/ChaseActor';
import { dragXFG } from './dragXFG';
import type { level29 } from './level29';

const runs = (x: number, seconds: number, more: Partial<Leg> = {}): Leg => ({
  x,
  seconds,
  clip: 'Shu_Pao',
  sound: 'shuMove',
  ...more,
});

/** Down the pipes, every three seconds one, and out at the end of the last. */
export class mouseGo extends ChaseActor<level29> {
  protected readonly legs = [
    runs(-305, 1.5, { y: 120, says: 'shuJiao' }),
    runs(300, 2, { y: -20, says: 'shuJiao' }),
    runs(-305, 2, { y: -165, says: 'shuJiao' }),
    runs(stage.visible.width / 2 + 150, 2.5),
  ];
  protected readonly idle = 'Shu_Stand';
  protected readonly first = 1;
  protected readonly interval = 3;
  protected readonly meets = {
    1: (tao: Node) => this.takes(() => this.level.touchTao(tao)),
    2: () => this.takes(() => this.level.touchMi()),
    3: () => this.takes(() => this.level.touchYao()),
  };

  override onCollisionEnter(other: Collider): void {
    if (!other.node.get(dragXFG)?.isOverlooked) super.onCollisionEnter(other);
  }

  private takes(act: () => Promise<void>): void {
    // Somebody who is busy with the trap has no eyes for the mouse.
    if (!this.level.canMove) return;
    this.stopTween();
    void act();
  }

  looksTo(x: number): void {
    this.node.scaleX = x < this.node.x ? -1 : 1;
  }

  override start(): void {
    this.setsOut(this.legs[0]);
    super.start();
  }
  override doMove(): Promise<void> {
    const leg = this.legs[this.curMoveInde];
    if (leg) this.setsOut(leg);
    return super.doMove();
  }
  private setsOut({ x, y = this.node.y }: Leg): void {
    this.looksTo(x);
    this.slope = (y - this.node.y) / (x - this.node.x);
  }
  /** Of the pipe under its feet. */
  private slope = 0;
  /** How high that pipe is there. */
  heightAt(x: number): number {
    return this.node.y + this.slope * (x - this.node.x);
  }

  protected override arrive(): void {
    if (this.curMoveInde === this.legs.length) this.level.escapes();
  }

  /** To the trap. */
  async comeToJia({ x, y }: Point): Promise<void> {
    const { level, node } = this;
    const side = node.x < x ? -50 : 50;
    this.looksTo(x);
    level.loop(node, 'Shu_Pao');
    // Its words hang above the trap.
    node.child('mouth').height = 250;
    await level.move(node, 0.5, { x: x + side, y: y - 70 });
    level.sound('shuToJia');
    level.loop(node, 'Shu_Stand');
    await level.wait(0.5);
  }
}
