import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level6 } from './level6';

/** A peach, and the second brother's name. */
export class dragTao extends ScenePiece<level6> {
  protected get rules(): Record<string, Gestures> {
    const { level, node } = this;
    const feeds = { 1: () => void this.feed() };
    const name = { ...feeds, 2: () => void level.playerWin(node) };
    return {
      // It waits behind the brother whose place it takes.
      guan_6: { drop: node.active ? name : {} },
      '*': { drop: feeds, tap: () => level.sound('pitch') },
    };
  }

  private async feed(): Promise<void> {
    const { level, node, under } = this;
    if (!under) return;
    void level.eatPitch(under);
    await level.move(node, 0.2, { opacity: 0 });
    level.hide(node);
  }
}
