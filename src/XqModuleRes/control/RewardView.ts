/*
 * Fills in title and amount, lets the box pop in on load, and shrinks it again once the player
 * confirms.
 */
import { Reward } from '../../engines/modules/uiModule/popUps';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { tween } from '../../stage/tween';

/** Shows what the player has been given. */
export class RewardView extends Reward {
  /** What pops in, on top of the veil. */
  detail: Node | null = null;
  lbTitle: Label | null = null;
  lbCount: Label | null = null;

  OnShowReward(count: number, title = '恭喜'): void {
    if (this.lbTitle) this.lbTitle.text = title;
    // Rounds down, so 5.9 is shown as "+5".
    if (this.lbCount) this.lbCount.text = `+${Math.floor(count)}`;
  }

  override onLoad(): void {
    this.OnIn();
  }
  OnIn(): void {
    if (!this.detail) return;
    this.detail.scale = 0.1;
    tween(this.detail).to(0.3, { scale: 1 }, 'backOut').start();
  }

  OnBtnKnow(): void {
    this.OnOut();
  }
  OnOut(): void {
    if (!this.detail) return;
    // The node is destroyed only after the 0.3 seconds of shrinking; doing it at once would cut
    // the animation off.
    tween(this.detail)
      .to(0.3, { scale: 0.1 }, 'backIn')
      .call(() => this.node.destroy())
      .start();
  }
}
