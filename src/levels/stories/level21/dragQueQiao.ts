import type { Point } from '../../../stage/geometry';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level21 } from './level21';

/** The bird (鸟) of 鹊, which is carried as a whole, and the ladder in its 日. */
export class dragQueQiao extends ScenePiece<level21> {
  protected readonly rules: Record<string, Gestures> = {
    niaoMove: { carries: 'parent', drop: { 1: () => void this.level.changeNiao() } },
    TiNode: { fixed: true, swipe: { to: 'any', over: 50, run: (finger) => this.pull(finger) } },
  };

  /** However it is pulled, it comes down; only upwards it goes up again. */
  private pull({ y }: Point): void {
    if (!this.level.isShowTz) void this.level.showTizi();
    else if (y > this.startPos.y) void this.level.hideTizi();
  }
}
