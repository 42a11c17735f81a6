// A recorder plays a clip; then somebody asks about it, and the answers come.
import { managers, modules } from '../../engines/gameEngine';
import { data_control } from '../../engines/libs/data_control';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { QuizLevel } from './QuizLevel';
import type { Answer } from './questions';
import type { Clip } from './types';

/** Seconds for a letter of the question. */
const letterTime = 0.2;
/** All of these levels answer with the clips of the first one. */
const judges = 'levelWDN_2';

export class RecorderQuiz extends QuizLevel {
  protected override readonly rippleBelow = 62;
  protected override readonly hasClick = false;
  /** Shows that something plays; the needle jitters meanwhile. */
  soundEffect!: Node;
  stab!: Node;
  reels: Node[] = [];
  /** False while a question is played for the first time. */
  canHandler = true;
  /** The clip of the question was heard to its end. */
  clicked = false;
  private soundId: Promise<number | undefined> | undefined;
  private timeCount = 0;
  private target = 0;
  /** Every tap on the recorder begins anew; what an earlier one still had to do is dropped. */
  private round = 0;

  override onLoad(): void {
    super.onLoad();
    void managers().soundMgr.loadSoundBundle(judges);
  }

  /** Nobody talks into the recording. */
  protected override opens(): void {
    if (!this.soundEffect.active) super.opens();
  }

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

  protected override reNewLevel(): void {
    super.reNewLevel();
    for (const option of this.options) option.active = false;
  }

  async OnClickSound(): Promise<void> {
    if (this.isPlaySound || this.hadEnd || !this.canHandler) return;
    const round = ++this.round;
    const waits = async (seconds: number) => {
      await this.wait(seconds);
      return round === this.round;
    };
    const { TSoundName, TTime, QsoundName, QTime } = this.clip;
    this.soundEffect.active = true;
    this.canHandler = this.clicked;
    void this.playSound(TSoundName);
    if (!(await waits(TTime))) return;
    this.soundEffect.active = false;
    if (this.clicked) return;
    this.clicked = true;
    if (!(await waits(2))) return;
    this.sound(`sound/${QsoundName}`);
    const { asks } = this.question;
    this.show(this.quest.child('TiMu'));
    for (let i = 1; i <= asks.length; i++) {
      if (!(await waits(letterTime))) return;
      this.written.text = asks.slice(0, i);
    }
    if (!(await waits(Math.max(0, QTime - letterTime * asks.length)))) return;
    this.canHandler = true;
    this.showOptions();
  }

  private get clip(): Clip {
    return (this.quiz.clips as Clip[])[this.currentTiMuNum - 1];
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
    this.soundEffect.active = false;
    managers().soundMgr.stopAllEffects();
  }

  protected override async right(answer: Answer): Promise<void> {
    if (this.isLast) this.silence();
    this.sound(`${judges}/sound/Right`);
    this.hostTakes(answer);
    if (this.isLast) {
      this.Win();
      return;
    }
    await this.wait(1);
    modules().uiControlModule.showMessageBox('点击录音机听下一题');
    await this.wait(0.5);
    this.silence();
    this.quest.active = false;
    this.currentTiMuNum++;
    this.clicked = false;
    this.canHandler = true;
    this.reNewLevel();
    this.isPlaySound = false;
  }

  protected override async wrong(answer: Answer): Promise<void> {
    this.silence();
    this.sound(`${judges}/sound/Error`);
    this.hostTakes(answer);
    this.Lose();
  }

  /** Who looks at the tips hears the clip and the question from their start. */
  override OnTips(): void {
    super.OnTips();
    this.silence();
    this.clicked = false;
    this.canHandler = true;
  }
}
