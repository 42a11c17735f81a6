import type { Gestures } from '../../baseScript/gestures';
import { most } from '../flowers/FlowerLevel';
import { FlowerPiece, tapTravel } from '../flowers/FlowerPiece';
import type { level20 } from './level20';

/** What can be given to the two in love, and what can be made of it. */
export class dragHua2 extends FlowerPiece<level20> {
  /** How many small flowers 花 has taken in. */
  huaCount = 0;

  protected readonly rules: Record<string, Gestures> = {
    Hua: { ...this.grows, drop: { 1: () => this.offer(3) } },
    Guo: { drop: { 1: () => this.offer(3) }, tap: () => void this.multiply() },
    Zhu: {
      drop: { 1: () => this.offer(2) },
      hold: { seconds: 0.5, steady: true, run: () => void this.level.showZhuLian() },
    },
    meat: { drop: { 1: () => this.offer(1) } },
    HuaShu: {
      drop: { 1: () => void this.level.HuaShuGo(), 4: () => void this.level.HuaShuGo() },
      stays: true,
    },
    Zhu1: {
      drop: { 1: () => void this.level.ZhuLianGo(), 4: () => void this.level.ZhuLianGo() },
    },
    // The small flowers
    '*': {
      drop: {
        0: () => (this.under?.name === 'Hua' ? this.join() : this.goHome()),
        2: () => this.join(),
      },
      joins: true,
      tap: () => this.join(),
      tapTravel,
    },
  };

  protected override async addFlower(): Promise<void> {
    this.canMove = false;
    const grown = super.addFlower();
    if (this.addHuaNum === most) void this.level.changeHuaColor();
    await grown;
    this.canMove = true;
  }

  private async multiply(): Promise<void> {
    this.canMove = false;
    await this.level.showGuo();
    this.canMove = true;
  }

  /** Meat is gone; all else comes back. */
  private offer(kind: 1 | 2 | 3): void {
    const { under: dog, level, node } = this;
    if (kind === 1) void level.move(node, 0.2, { opacity: 0 });
    else this.goHome();
    if (dog) void level.feedGou(kind, dog);
  }

  /** A small flower goes to the one in the middle, when all are there. */
  private join(): void {
    const { node, level } = this;
    const flower = level.piece('Hua') as dragHua2;
    if (!flower.isBunch) {
      this.goHome();
      return;
    }
    this.canMove = false;
    void level.tie(node, ++flower.huaCount);
  }
}
