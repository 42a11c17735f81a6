// A recorder plays a clip; then somebody asks about it, and the answers come.
import { managers, modules } from '../../engines/gameEngine';
import { data_control } from '../../engines/libs/data_control';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { QuizLevel } from './QuizLevel';
import { type Answer, loseTextOf } from './questions';

/** Seconds for a letter of the question. */
const letterTime = 0.07;
/** Seconds of a long clip after which the question can be called. */
const enough = 2.5;

export class RecorderQuiz extends QuizLevel {
  /** How long the clip of each question lasts. */
  times: number[] = [];
  /** Shows that something plays; the needle jitters meanwhile. */
  soundEffect!: Node;
  stab!: Node;
  reels: Node[] = [];
  /** False while a question is played for the first time. */
  canHandler = true;
  /** The question was played to its end. */
  clicked = false;
  /** Whoever has heard enough of a long clip need not hear the rest. */
  private canCall = false;
  private soundId: Promise<number | undefined> | undefined;
  private timeCount = 0;
  private target = 0;
  /** Every tap on the recorder begins anew; what an earlier one still had to do is dropped. */
  private round = 0;

  private get written(): Label {
    return this.quest.child('TiMu/words').get(Label) as Label;
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.soundEffect.active) return;
    if (++this.timeCount % 20 === 0) {
      this.target = data_control.getRandNumberOfArrayTwo([-150, -50]);
    }
    this.stab.x += (this.target - this.stab.x) * 0.1;
    for (const reel of this.reels) reel.angle -= 3;
  }

  protected override asks(): void {
    super.asks();
    for (const option of this.options) option.active = false;
  }

  async OnClickSound(): Promise<void> {
    if (this.isPlaySound || this.hadEnd) return;
    if (this.canCall) {
      this.silence();
      await this.asksAloud();
      return;
    }
    if (!this.canHandler) return;
    const round = ++this.round;
    const isOld = () => round !== this.round;
    const clip = this.times[this.currentTiMuNum - 1];
    this.soundEffect.active = true;
    this.canHandler = this.clicked;
    if (!this.clicked) this.written.text = '嘘，仔细听……';
    void this.playSound(`clip${this.currentTiMuNum}`);
    await this.wait(enough);
    if (isOld()) return;
    if (!this.clicked && clip > 2 * enough) {
      this.canCall = true;
      this.written.text = '听够了？再点一下！';
    }
    await this.wait(clip - enough);
    if (isOld()) return;
    this.soundEffect.active = false;
    if (!this.clicked) await this.asksAloud();
  }

  /** The answers come with the last letter of the question. */
  private async asksAloud(): Promise<void> {
    this.canCall = false;
    const { round } = this;
    const isOld = () => round !== this.round;
    this.written.text = '';
    await this.wait(0.4);
    if (isOld()) return;
    this.sound(`question${this.currentTiMuNum}`);
    const { asks } = this.question;
    for (let i = 1; i <= asks.length; i++) {
      this.written.text = asks.slice(0, i);
      await this.wait(letterTime);
      if (isOld()) return;
    }
    this.clicked = true;
    this.canHandler = true;
    this.showOptions();
  }

  private async playSound(clip: string): Promise<void> {
    const { soundMgr } = managers();
    const earlier = this.soundId;
    this.soundId = soundMgr.playSound(this.pathOf(`sound/${clip}`));
    soundMgr.stopSound(await earlier);
  }

  /** Whatever plays ends, and whatever was still to come of it. */
  private silence(): void {
    this.round++;
    this.canCall = false;
    this.soundEffect.active = false;
    managers().soundMgr.stopAllEffects();
  }

  protected override async right(answer: Answer): Promise<void> {
    this.silence();
    this.sound('mainSound/pvb1');
    this.hostTakes(answer);
    if (this.isLast) {
      this.Win();
      return;
    }
    await this.wait(1);
    modules().uiControlModule.showMessageBox('点击录音机听下一题');
    await this.wait(0.5);
    this.quest.active = false;
    this.currentTiMuNum++;
    this.clicked = false;
    this.asks();
    this.isPlaySound = false;
  }

  protected override async wrong(answer: Answer): Promise<void> {
    this.silence();
    this.sound('mainSound/error');
    this.hostTakes(answer);
    this.Lose(0, loseTextOf(this.question, answer, this.quiz.loseText));
  }

  /** The clip would be missed under the tips: the recorder plays it again from its start. */
  override OnTips(): void {
    super.OnTips();
    this.silence();
    this.canHandler = true;
  }
}
