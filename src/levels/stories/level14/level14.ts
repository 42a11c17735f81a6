// 电脑 taken at its word: 凶 becomes the monitor, 月 the case, and the hook of 电 the cable.
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** Where 亠 stands in 脑. */
const inBrain = { x: 232, y: 103, scale: 0.79 };

export class level14 extends StoryLevel {
  canClickWord = true;
  clickZjNum = 0;
  canClickZj = true;
  clickXsqNum = 0;
  canClickXsq = true;
  canClickKj = true;
  isChangeZhuji = false;
  isChangeXianShi = false;

  override start(): void {
    super.start();
    for (const name of ['diandian', 'yue/yue_nao', 'xiong/xiong_nao'])
      this.child(name).on('touchcancel', (event) => void this.clickWord(event), this);
  }

  protected override opens(): void {
    if (!this.isChangeXianShi) this.sound('noPiece');
  }

  /** 亠 completes 脑, and then becomes the foot of the monitor. */
  async changeXianshiqi(piece: Node): Promise<void> {
    this.isChangeXianShi = true;
    // What was missing is there, and nobody goes on asking for it.
    this.cutShort();
    await this.move(piece, 0.15, inBrain);
    this.sound('brain');
    await this.wait(0.9);
    await this.move(piece, 0.5, { x: 232, y: -108 });
    this.sound('change');
    this.hide(piece);
    await this.play('xiong', 'Xiong_PinMu');
    this.hide('xiong/xiong_nao');
    this.show('xiong/xiong_nao1', 'xiong/xiong_key');
    this.checkCanWin();
    if (this.isChangeZhuji) return;
    this.sound('dark');
    await this.wait(2.8);
    if (!this.isChangeZhuji && !this.hadEnd) this.sound('noPower');
  }

  async changeZhuji(): Promise<void> {
    this.isChangeZhuji = true;
    this.cutShort();
    // Into the socket at the foot of the case, out of the way of its keys.
    this.child('yue').zIndex = 3;
    await this.move('dianxian', 0.15, { width: 148, angle: 0 });
    this.sound('change');
    await this.play('yue', 'Yue_ZhuJi');
    this.hide('yue/yue_nao');
    this.show('yue/yue_nao1', 'yue/yue_key');
    this.checkCanWin();
  }

  checkCanWin(): void {
    if (this.isChangeZhuji && this.isChangeXianShi) this.show('yue/yue_nao2');
  }

  /** What looks like a key is one, also on the screen, and to press it is no blow. */
  clickKey({ target }: TouchEvent): void {
    if (this.hadEnd) return;
    if (this.child('yue/yue_nao2').live) void this.clickKj();
    else if (target.name === 'yue_key') this.knock('noScreen');
    else this.knock(this.isChangeZhuji ? 'pressThere' : 'dark');
  }

  async clickKj(_event?: TouchEvent): Promise<void> {
    if (!this.canClickKj || this.hadEnd) return;
    this.canClickKj = false;
    this.canMove = false;
    this.sound('kaiji');
    void this.play('yue', 'ZhuJi_KaiJi');
    void this.play('xiong', 'Xiong_KaiJi');
    this.Win();
    await this.wait(1);
    this.sound('kaijiYx');
  }

  /** A case says what is missing, then that it hurts; hit once more it is no case any more. */
  async clickZhuji(_event?: TouchEvent): Promise<void> {
    if (!this.canClickZj || this.hadEnd) return;
    this.clickZjNum++;
    if (this.isWarned(this.isChangeXianShi ? ['press', 'smoking'] : ['noScreen', 'dents'])) return;
    this.canClickZj = false;
    this.sound('zjBroke');
    this.hide('yue');
    this.show('zjbroke', 'zjSmoke');
    this.sound('belly');
    await this.lost(2);
  }

  async clickXianshiqi(_event?: TouchEvent): Promise<void> {
    if (!this.canClickXsq || this.hadEnd) return;
    this.clickXsqNum++;
    if (this.isWarned(this.isChangeZhuji ? ['pressThere', 'glass'] : ['dark', 'cracks'])) return;
    this.canClickXsq = false;
    this.sound('broke');
    this.hide('xiong/xiong_nao1', 'xiong/xiong_key');
    this.loop('xiong', 'Weg');
    this.show('xiong/broke');
    this.sound('face');
    await this.lost(3);
  }

  private async lost(delay: number): Promise<void> {
    this.canMove = false;
    this.Lose(delay);
    await this.wait(2);
    this.sound('broke2');
  }

  /** What has changed since has answers of its own. */
  private isWarned(answers: string[]): boolean {
    this.sound('clickNao');
    return answers.some((answer) => this.warnsFirst(answer));
  }

  /** Whoever is knocked at says what is missing. */
  private knock(answer: string): void {
    this.sound('clickNao');
    this.sound(answer);
  }

  async clickWord({ target }: TouchEvent): Promise<void> {
    if (!this.canClickWord || this.hadEnd) return;
    if (target.name.includes('nao')) this.knock(target.name === 'yue_nao' ? 'noPower' : 'noPiece');
    if (!target.name.includes('dian')) return;
    this.canClickWord = false;
    this.sound('clickDian');
    if (!this.isChangeZhuji) this.sound('tail');
    this.show('ef_dian');
    await this.play('ef_dian', 'animation');
    this.hide('ef_dian');
    this.canClickWord = true;
  }
}
