import type { Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { ChaseActor, type Leg } from '../chase/ChaseActor';
import type { level29 } from './level29';

const runs = (x: number, y: number, seconds: number): Leg => ({
  x,
  y,
  seconds,
  clip: 'Shu_Pao',
  says: 'shuJiao',
});

/** Down the pipes, every three seconds one, and out at the end of the last. */
export class mouseGo extends ChaseActor<level29> {
  protected readonly legs = [
    runs(-305, 120, 1.5),
    runs(300, -20, 2),
    runs(-305, -165, 2),
    { x: stage.visible.width / 2 + 150, seconds: 2.5, clip: 'Shu_Pao' },
  ];
  protected readonly idle = 'Shu_Stand';
  /** It looks around first. */
  protected readonly first = 4;
  protected readonly interval = 3;
  protected readonly meets = {
    1: (tao: Node) => this.takes(() => this.level.touchTao(tao)),
    2: () => this.takes(() => this.level.touchMi()),
    3: () => this.takes(() => this.level.touchYao()),
  };

  private home: Point = { x: 0, y: 0 };

  override start(): void {
    this.home = this.node.position;
    super.start();
  }

  private takes(act: () => Promise<void>): void {
    // Somebody who is busy with the trap has no eyes for the mouse.
    if (!this.level.canMove) return;
    this.stopTween();
    void act();
  }

  /** Back into its hole, and from there all over again. */
  async goesHome(): Promise<void> {
    const { level, node, home } = this;
    this.looksTo(home.x);
    level.loop(node, 'Shu_Pao');
    await level.move(node, 0.9, { ...home });
    level.loop(node, this.idle);
    this.curMoveInde = 0;
    this.stopMove = false;
    this.autoMove();
  }

  looksTo(x: number): void {
    this.node.scaleX = x < this.node.x ? -1 : 1;
  }

  override doMove(): Promise<void> {
    const leg = this.legs[this.curMoveInde];
    if (leg) {
      this.looksTo(leg.x);
      this.level.sound('shuMove');
    }
    return super.doMove();
  }

  protected override arrive(): void {
    if (this.curMoveInde === this.legs.length) this.level.escapes();
  }
}
