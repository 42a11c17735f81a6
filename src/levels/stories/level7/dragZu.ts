import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level7 } from './level7';

/** The soldiers, and what one of them becomes beside the stone. */
export class dragZu extends ScenePiece<level7> {
  private readonly beside = { 1: () => void this.level.showSui(this.node) };
  /** The stone goes back, and the soldier whom it has met comes along. */
  private comes(): void {
    const soldier = this.under;
    this.goHome();
    if (soldier) void this.level.showSui(soldier);
  }
  private readonly grumble = () => this.level.clickZu(this.node);

  protected readonly rules: Record<string, Gestures> = {
    zu1: {
      drop: this.beside,
      answers: { zu2: 'crowd2', pin: 'hug' },
      tap: this.grumble,
      tapTravel: 30,
    },
    zu2: {
      drop: this.beside,
      answers: { zu1: 'crowd1', pin: 'hug2' },
      tap: this.grumble,
      tapTravel: 30,
    },
    ShiBig: {
      drop: { 0: () => this.comes() },
      answers: { pin: 'hard' },
      tap: () => this.level.clickRock(),
      tapTravel: 30,
    },
    Sui: {
      drop: {
        0: () => this.under && void this.level.suiZu(this.under),
        3: () => void this.level.suiPing(),
      },
      tap: () => this.level.asksForBottle(),
      tapTravel: 30,
    },
  };
}
