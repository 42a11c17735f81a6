// The base of the levels in which a fence is drawn first, and then everybody walks.
import { managers } from '../../engines/gameEngine';
import type { BaseUnit } from './BaseUnit';
import { BoardLevel } from './BoardLevel';
import { woodNode } from './woodNode';

export abstract class FenceLevel extends BoardLevel {
  /** Seconds until they set out, beside a moment for each stake. */
  protected readonly pause: number = 0.8;
  protected readonly okVibrates: boolean = true;
  /** The stakes that are seen to hold. */
  protected get okStakeList(): BaseUnit[] {
    return [...this.grid.newWoodUnitArr, ...this.grid.woodUnitArr];
  }

  async OnOkBtn(): Promise<void> {
    if (!this.isOpen) return;
    this.gameEnd = true;
    this.uiBtnsNode.active = false;
    if (this.okVibrates) managers().soundMgr.playVibrate();
    const stakes = this.okStakeList;
    for (const [i, { m_item }] of stakes.entries()) m_item?.get(woodNode)?.playAni(0.05 * i);
    await this.wait(this.pause + 0.05 * stakes.length);
    this.forgetWords();
    this.setsOut();
  }

  protected abstract setsOut(): void;
}
