import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import { type level8, lower, upper } from './level8';

/** The needle, and the two who get it: these slide between an upper and a lower place. */
export class dragZhen extends ScenePiece<level8> {
  protected readonly rules: Record<string, Gestures> = {
    Zhen: {
      drop: { 0: () => void this.stab() },
      tap: () => this.level.sound('zhen'),
      tapTravel: 30,
    },
    '*': { stays: true, tap: () => void this.snap() },
  };

  override moveComponent(event: TouchEvent): void {
    const { node } = this;
    const { x } = node;
    super.moveComponent(event);
    if (node.name !== 'Zhen') node.x = x;
  }

  /** Who slides stops nowhere in between. */
  override moveComponentGone(): void {
    super.moveComponentGone();
    if (this.node.name !== 'Zhen' && this.takesTouch()) this.goHome();
  }

  private async stab(): Promise<void> {
    const { level, node, under, prePos } = this;
    if (!under || !prePos) return;
    this.canMove = false;
    // Its tip is on the crown, clear of the eyes.
    await level.move(node, 0.3, { x: under.x + 12, y: under.y + 102, angle: -45 });
    await level.zhaZhen(node, under, async () => {
      await level.move(node, 0.3, { ...prePos, angle: 0 });
      this.canMove = true;
    });
  }

  private async snap(): Promise<void> {
    const { level, node, prePos } = this;
    const y = Math.abs(node.y - upper) > Math.abs(node.y - lower) ? lower : upper;
    if (y === prePos?.y) void level.clickWord();
    else level.sound('slide');
    this.canMove = false;
    await level.move(node, 0.2, { y });
    this.setPrePos(node.position);
    // At home there, and so behind the needle and the stitches.
    this.goHome();
    level.checkIsWin(() => {
      this.canMove = true;
    });
  }
}
