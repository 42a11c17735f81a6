// Riddles on a night of lanterns. Every right answer lights one.
import { mainRoot } from '../../../Game/MainRoot';
import { InGamePage } from '../../../Game/Page/inGame/InGamePage';
import type { Label } from '../../../stage/looks';
import { SlotsLevel } from '../SlotsLevel';
import type { SlotTile } from '../SlotTile';
import { riddles } from './riddles';

export class level136 extends SlotsLevel {
  readonly questions = riddles;
  /**
   * Answers share words: 火 is in the first and the last, 石 in the second and the third, yet each
   * lies in the tray once.
   */
  protected override readonly reusesTiles = true;
  protected override readonly placeSound = 'mainSound/clickWord';
  /** What a right answer means. */
  zhengqueDaAn!: Label;

  protected override opens(): void {
    if (this.asked === 0) this.sound('ask');
  }

  protected override asks(): void {
    const { kind } = riddles[this.asked];
    const title = mainRoot.UIRoot.getBelow(InGamePage)?.tipsShow;
    if (kind && title) title.text = kind;
    // All picture groups lie at the same spot, so just the one that is asked may be active.
    for (const i of riddles.keys()) this.child(`riddle/pictures${i + 1}`).active = i === this.asked;
    this.zhengqueDaAn.text = '';
    this.loop('girl', 'thinks');
    void this.move('riddle', 0.2, { opacity: 255 });
  }

  protected override async solved(): Promise<void> {
    const number = this.asked + 1;
    this.sound('mainSound/pvb1');
    this.zhengqueDaAn.text = `(${riddles[this.asked].means})`;
    this.sound('light');
    void this.move(`lantern${number}`, 0.4, { opacity: 255, scale: 1.25 }, 'backOut');
    this.loop('girl', 'glad');
    this.loop('master', 'glad');
    this.sound(`sound/${number}`);
    // The last riddle returns here, so its pictures stay. The others fade out before the next one
    // is asked, as asks swaps the pictures and fades them in again.
    if (this.isLast) return this.Win(2);
    await this.wait(2);
    this.loop('master', 'rest');
    await this.move('riddle', 0.2, { opacity: 0 });
  }

  protected override async missed(tiles: SlotTile[]): Promise<void> {
    this.refuse(tiles);
    this.sound('mainSound/error');
    this.sound('lost');
    // The wrong row can be seen for two seconds before its tiles go home.
    await this.wait(2);
    this.sendHome(tiles);
  }

  override timeIsUp(): void {
    // Closed at once, so that no answer can still be completed during the three seconds before the
    // loss.
    this.canMove = false;
    this.sound('late');
    this.Lose(3);
  }
}
