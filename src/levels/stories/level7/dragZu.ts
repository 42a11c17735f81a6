import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level7 } from './level7';

/** The soldiers, and what one of them becomes beside the stone. */
export class dragZu extends ScenePiece<level7> {
  protected get rules(): Record<string, Gestures> {
    const { level, node } = this;
    const grumble = () => void level.clickZu(node);
    // Once one of them has met the stone, it is gone.
    const beside: Gestures['drop'] = level.child('Sui').active
      ? {}
      : { 1: () => void level.showSui(node) };
    return {
      zu1: { drop: beside, joins: true, answers: { zu2: 'crowd2', pin: 'hug' }, tap: grumble },
      zu2: { drop: beside, joins: true, answers: { zu1: 'crowd1', pin: 'hug2' }, tap: grumble },
      ShiBig: {
        drop: { 0: () => this.comes() },
        joins: true,
        answers: { pin: 'hard' },
        tap: () => level.clickRock(),
        tapTravel: 30,
      },
      Sui: {
        drop: {
          0: () => this.under && void level.suiZu(this.under),
          3: () => void level.suiPing(),
        },
      },
    };
  }

  /** The stone goes back, and the soldier whom it has met comes along. */
  private comes(): void {
    const soldier = this.under;
    this.goHome();
    if (soldier) void this.level.showSui(soldier);
  }
}
