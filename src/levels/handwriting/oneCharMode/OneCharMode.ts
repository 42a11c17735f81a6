// An old teacher asks for one more stroke. What is handed in and right comes to life.
import { modules } from '../../../engines/gameEngine';
import { handwritingMode } from '../handwritingMode';
import { hops } from '../hops';
import { isCharacter } from '../nineSpace';
import { norMalConfig, type Topic } from '../norMalConfig';

/**
 * Judges a stroke only when it is handed in: the pad keeps its result in m_currWriteOverZi, and
 * onBtnOk picks one of three outcomes from it.
 */
export class OneCharMode extends handwritingMode {
  protected topics(): Topic[] {
    return norMalConfig();
  }

  protected override onLevel(): void {
    super.onLevel();
    this.lbDesc.text = `${this.getCurrZi().id} + 一笔 = ？`;
  }

  /**
   * A character wins. "have" only brings a message, and the stroke stays on the pad. With no
   * result the pad is cleared for another try. Once the level has ended, further taps do nothing.
   */
  onBtnOk(): void {
    if (this.hadEnd) return;
    this.sound('mainSound/anNiu');
    const { m_currWriteOverZi: result } = this;
    if (isCharacter(result)) {
      this.sound('win1');
      this.onWin(result);
    } else if (result) modules().uiControlModule.showMessageBox('书写不规范');
    else {
      this.ziCom.clearGdi();
      this.sound('lose');
      this.onLose();
    }
  }

  private onLose(): void {
    modules().uiControlModule.showMessageBox('不是这个字，再想想');
  }

  private onWin(id: string): void {
    this.Win();
    // Locks the pad before the answer is shown, so no new stroke can change the result meanwhile.
    // Nothing in this class unlocks it again.
    this.ziCom.isPlaySound = true;
    void this.ziCom.showOver(id, () => this.comesToLife(id));
  }

  private comesToLife(id: string): void {
    const { lbAnswer } = this.ziCom;
    lbAnswer.show(id, this.colourOf(id));
    lbAnswer.wake('laugh');
    this.sound('giggle');
    this.sound('alive');
    this.loop('teacher', 'shock');
    void hops(lbAnswer.node, 3);
  }

  pokeCat(): void {
    void this.react('cat', { sound: 'paw', clip: 'glad', idle: 'rest' });
  }
}
