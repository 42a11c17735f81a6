// 梯, 绳, and the two parts that can be pulled off 绳.
import { loosen } from '../../kit/pieces';
import { type Gestures, ScenePiece } from '../baseScript/ScenePiece';
import type { level11 } from './level11';

export class dragLou extends ScenePiece<level11> {
  protected readonly rules: Record<string, Gestures> = {
    Ti2: {
      drop: {
        1: () => void this.level.showTiOrSheng(this.node),
        2: () => void this.level.showDianTi(this.node),
      },
    },
    Sheng3: { drop: { 1: () => void this.level.showTiOrSheng(this.node) } },
    sheng_3: { fixed: true, swipe: { to: 'left', over: 100, run: () => void this.pullOff('x') } },
    sheng_4: {
      fixed: true,
      swipe: { to: 'up', over: 100, drift: 50, run: () => void this.pullOff('y') },
    },
  };

  private pullOff(way: 'x' | 'y'): Promise<void> {
    const { level, node } = this;
    return level.locked(async () => {
      loosen(node);
      const goal = way === 'x' ? { x: node.x - 150 } : { y: node.y + 150 };
      await level.move(node, 0.3, { ...goal, opacity: 0 });
      if (way === 'x') level.isSiOut = true;
      else level.isKouOut = true;
      (level.piece('Sheng3') as dragLou).goBack();
      level.hide(node);
    });
  }

  /** 绳 that lacks a part is no rope any more: it returns and stays. */
  goBack(): void {
    this.goHome();
    this.canMove = false;
  }
}
