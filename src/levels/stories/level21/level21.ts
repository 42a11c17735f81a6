// She is in heaven, he is on earth. 鹊 has all they need: a bird that calls others, and a ladder.
import { wiggle } from '../../../kit/wiggle';
import { stage } from '../../../stage/stage';
import { tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';

const posList = [-56, 26, 109, 192];
/** People look smaller up there. */
const far = 0.68;

export class level21 extends StoryLevel {
  /** The ladder is down. */
  isShowTz = false;
  /** The bird has gone to call the others. */
  isChangeQue = false;
  isQueQiao = false;

  override start(): void {
    super.start();
    this.schedule(() => void this.chirp(), 4);
    this.alsoByDragging(() => this.clickNiuLang(), 'NiuLang');
  }

  protected override async opens(): Promise<void> {
    if (!this.canMove) return;
    if (this.isChangeQue) return this.sound(this.next);
    this.sound('wide');
    await this.wait(2.4);
    if (this.canMove && !this.isChangeQue) this.sound('noBridge');
  }

  /** What is still missing. */
  private get next(): string {
    if (!this.isChangeQue) return 'bird';
    return this.isShowTz ? 'go' : 'pull';
  }

  private async chirp(): Promise<void> {
    if (this.isChangeQue || !this.canMove) return;
    this.sound('startBird');
    await this.play('Niao', 'Que_NiaoJiao');
    if (!this.isChangeQue) this.loop('Niao', 'Niao_Stand');
  }

  showTizi(): Promise<void> {
    return this.stretch(true);
  }
  hideTizi(): Promise<void> {
    return this.stretch(false);
  }
  private async stretch(isDown: boolean): Promise<void> {
    this.isShowTz = isDown;
    this.sound('dragTi');
    tweens.stop(this.child('TiNode'));
    await this.move('TiNode', 1, { height: isDown ? 575 : 40 }, 'quadInOut');
    if (isDown && this.canMove) this.sound(this.isQueQiao ? 'go' : 'ladder');
  }

  /** Where she weaves, the bird becomes the first stone of a bridge. */
  async changeNiao(): Promise<void> {
    this.isChangeQue = true;
    this.hide('Niao/niaoMove');
    this.sound('alive');
    await this.play('Niao', 'Niao_Bian');
    this.loop('Niao', 'Niao_Fly');
    await this.move('Niao', 0.5, { x: -140, y: 190 });
    this.loop('Niao', 'Niao_FuDong');
    this.sound('wings1');
    this.sound('friends');
    await this.together(
      ...posList.map(async (x, i) => {
        await this.move(`Niao${i + 1}`, 2, { x, y: 190 }, 'quadOut');
        this.loop(`Niao${i + 1}`, 'Niao_FuDong');
      }),
    );
    if (this.hadEnd) return;
    this.isQueQiao = true;
    this.sound('queQiaoOver');
    if (this.canMove) this.sound(this.next);
  }

  clickNiuLang(): void {
    if (!this.canMove) return;
    // Birds that are still on their way ask him to wait.
    if (this.isShowTz && this.isChangeQue && !this.isQueQiao) this.sound('early');
    // From below he sees that there is nothing to step on.
    else if (this.isShowTz && !this.isQueQiao && this.warnsFirst('noWay')) return;
    else if (this.isShowTz) void this.climbs();
    else {
      const sound = this.isChangeQue ? 'high' : 'clickLang';
      void this.react('NiuLang', { sound, clip: 'NiuLang_DianJi', idle: 'NiuLang_Stand' });
    }
  }

  private async climbs(): Promise<void> {
    this.canMove = false;
    const isSafe = this.isQueQiao;
    if (isSafe) void this.comesToMeet();
    this.loop('NiuLang', 'NiuLang_Zou');
    await this.move('NiuLang', 0.5, { x: -200 });
    this.loop('NiuLang', 'NiuLang_Shang');
    this.sound('upStep');
    await this.move('NiuLang', 2, { y: 324, scale: far });
    await (isSafe ? this.meets() : this.falls());
  }

  private async meets(): Promise<void> {
    this.loop('NiuLang', 'NiuLang_Tiao');
    await this.wait(0.3);
    await this.move('NiuLang', 0.5, { x: -110, y: 276 });
    await this.wait(0.3);
    await this.move('NiuLang', 0.5, { x: 5 });
    this.loop('NiuLang', 'NiuLang_Ai');
    this.show('ef_YanHua');
    this.loop('ef_YanHua', 'YanHua');
    this.sound('fireBoom');
    this.sound('over');
    this.Win(5);
    await this.wait(2.8);
    this.sound('late');
  }

  private async comesToMeet(): Promise<void> {
    await this.wait(2.5);
    this.loop('ZhiNv', 'ZhiNv_Tiao');
    await this.wait(0.3);
    await this.move('ZhiNv', 0.5, { x: 167, y: 276 });
    await this.wait(0.3);
    await this.move('ZhiNv', 0.5, { x: 98 });
    this.loop('ZhiNv', 'ZhiNv_Ai');
  }

  private async falls(): Promise<void> {
    this.loop('NiuLang', 'NiuLang_Qian');
    await this.move('NiuLang', 0.5, { x: -100 });
    this.sound('fullDown');
    this.sound('noStep');
    this.loop('NiuLang', 'NiuLang_Diao');
    const y = -stage.visible.height / 2 - 100;
    await this.move('NiuLang', 1, { x: 185, y, angle: -1080 });
    this.Lose(1.5);
  }

  clickZhiNv(): void {
    if (!this.canMove) return;
    const sound = this.isChangeQue ? 'come' : 'clickZhinv';
    void this.react('ZhiNv', { sound, clip: 'ZhiNv_DianJi', idle: 'ZhiNv_DaiJi', locks: true });
  }

  clickXi(): void {
    if (!this.canMove) return;
    wiggle(this.child(this.isChangeQue ? 'Ri' : 'Niao'), 10);
    this.sound(this.next);
  }

  clickLaoNiu(): void {
    if (!this.canMove) return;
    void this.react('LaoNiu', { clip: 'Jiao', idle: 'Stand' });
    this.sound(this.next);
  }
}
