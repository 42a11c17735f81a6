// An answered question flies off while the next one is already coming.
import { managers } from '../../engines/gameEngine';
import { QuizLevel } from './QuizLevel';
import type { Answer } from './questions';

/**
 * The next question starts to appear while the answered one is still flying off, so two questions
 * move at once and each method has to hold on to its own nodes.
 */
export class QuickQuiz extends QuizLevel {
  protected override readonly rippleBelow = 62;
  protected override readonly hasClick = false;

  override start(): void {
    super.start();
    managers().soundMgr.playMusic(this.pathOf('music_1'));
  }

  protected override reNewLevel(): void {
    super.reNewLevel();
    void this.showAnswer();
  }

  /** The question is uncovered from left to right, then its answers come. */
  async showAnswer(): Promise<void> {
    const { quest, options } = this;
    const mask = quest.child('mask');
    const { width } = mask;
    // The full width was read just before, since it is where the move has to end.
    mask.width = 0;
    for (const option of options) option.active = false;
    await this.move(mask, 2.5, { width });
    this.showOptions();
  }

  async hideAnswer(): Promise<void> {
    // Taken once, because right raises currentTiMuNum during the move: read again afterwards,
    // quest would be the new question, and that one would vanish.
    const { quest } = this;
    await this.move(quest, 0.5, { y: 600, opacity: 0 });
    quest.active = false;
  }

  protected override async right(answer: Answer): Promise<void> {
    this.hostTakes(answer);
    void this.mark(this.optionOf(answer), 'dui');
    // Has to start before the number goes up. The flight lasts 0.5 seconds and the uncovering 2.5,
    // so isPlaySound is false again before the new answers show.
    const gone = this.hideAnswer();
    if (this.isLast) {
      managers().soundMgr.stopMusic();
      this.sound('mainSound/win');
      this.Win(1);
      return;
    }
    this.sound('mainSound/pvb1');
    this.currentTiMuNum++;
    this.reNewLevel();
    await gone;
    this.isPlaySound = false;
  }

  protected override async wrong(answer: Answer): Promise<void> {
    managers().soundMgr.stopMusic();
    this.sound('mainSound/lose');
    this.hostTakes(answer);
    void this.mark(this.optionOf(answer), 'cuo');
    this.Lose(1);
  }
}
