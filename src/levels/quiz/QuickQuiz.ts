// An answered question flies off while the next one is already being written.
import { managers } from '../../engines/gameEngine';
import { QuizLevel } from './QuizLevel';
import { type Answer, loseTextOf } from './questions';

/** Seconds for a letter of the question; then its answers come. */
const letterTime = 0.05;

export class QuickQuiz extends QuizLevel {
  private audioId: Promise<number | undefined> | undefined;

  override start(): void {
    super.start();
    this.audioId = managers().soundMgr.playSound(this.pathOf('music_1'));
  }

  protected override asks(): void {
    super.asks();
    void this.showAnswer();
  }

  async showAnswer(): Promise<void> {
    const { quest, options, question } = this;
    const mask = quest.child('mask');
    const { width } = mask;
    mask.width = 0;
    for (const option of options) option.active = false;
    await this.move(mask, letterTime * question.asks.length, { width });
    this.showOptions();
  }

  async hideAnswer(): Promise<void> {
    const { quest } = this;
    await this.move(quest, 0.5, { y: 600, opacity: 0 });
    quest.active = false;
  }

  private async stopMusic(): Promise<void> {
    managers().soundMgr.stopSound(await this.audioId);
  }

  protected override async right(answer: Answer): Promise<void> {
    this.sound('mainSound/pvb1');
    this.hostTakes(answer);
    await this.mark(this.optionOf(answer), 'dui', 0.2);
    const gone = this.hideAnswer();
    if (this.isLast) {
      void this.stopMusic();
      this.sound('mainSound/win');
      this.Win(1);
      return;
    }
    this.currentTiMuNum++;
    this.asks();
    await gone;
    this.isPlaySound = false;
  }

  protected override async wrong(answer: Answer): Promise<void> {
    void this.stopMusic();
    this.sound('mainSound/lose');
    this.hostTakes(answer);
    void this.mark(this.optionOf(answer), 'cuo', 0.2);
    this.Lose(1, loseTextOf(this.question, answer, this.quiz.loseText));
  }
}
