import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level6 } from './level6';

/** A peach, and the second brother's name. */
export class dragTao extends ScenePiece<level6> {
  protected readonly rules: Record<string, Gestures> = {
    guan_6: {
      drop: { 2: () => void this.level.playerWin(this.node) },
      tap: () => this.level.sound('me'),
      tapTravel: 30,
      answers: { btnLiu: 'lordGuan', btnZhang: 'whom' },
    },
    '*': {
      drop: { 1: () => void this.feed() },
      tap: () => this.level.sound('pitch'),
      answers: { Gong: 'offer', altar: 'offer' },
    },
  };

  private async feed(): Promise<void> {
    const { level, node, under } = this;
    if (!under) return;
    if (level.hasHadEnough(under)) {
      this.goHome();
      return;
    }
    void level.eatPitch(under);
    await level.move(node, 0.2, { opacity: 0 });
    level.hide(node);
  }
}
