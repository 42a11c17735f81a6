// What can be sold. The ticket wins while the draw is on television, and only until that is sold.
import { MoneyThing } from '../MoneyThing';
import type { lv00079 } from './lv00079';

const [losingTicket, winningTicket] = [9, 10];

export class lv00079Item extends MoneyThing<lv00079> {
  private isWinning = false;

  protected override find(): void {
    if (!this.isOk) this.isWinning = this.tagNum === losingTicket && this.levelScript.IsWinning();
    super.find();
  }

  protected override playOwnClip(): void {
    const isLost = this.tagNum === losingTicket && !this.isWinning;
    this.levelScript.say(isLost ? 'cp_no' : this.sound);
  }

  protected override get soldAs(): number {
    return this.isWinning ? winningTicket : this.tagNum;
  }
}
