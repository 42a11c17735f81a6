// 梯, 绳, and the two parts that can be pulled off 绳.
import type { TouchEvent } from '../../stage/touch';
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
    sheng_3: { swipe: { to: 'any', over: 100, run: () => void this.pullOff('isSiOut') } },
    sheng_4: { swipe: { to: 'any', over: 100, run: () => void this.pullOff('isKouOut') } },
  };

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (this.node.name.startsWith('sheng_') && this.takesTouch()) this.level.hide('Sheng3/whole');
  }

  private pullOff(isOut: 'isSiOut' | 'isKouOut'): Promise<void> {
    const { level, node } = this;
    return level.locked(async () => {
      await level.move(node, 0.3, { scale: 1.5, opacity: 0 });
      level[isOut] = true;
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
