// She is in heaven, he is on earth. 鹊 has all they need: a bird that calls others, and a ladder.
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';

/**
 * Where the four called birds stop. With the first one at -140 they make a row at y 190 with gaps
 * of 82 to 84.
 */
const posList = [-56, 26, 109, 192];
/** People look smaller up there. */
const far = 0.68;

/**
 * Bird and ladder may come in either order, and the flags remember how far each has got. The man
 * climbs as soon as the ladder is down; whether he meets her or falls depends on the bridge being
 * complete at that moment.
 */
export class level21 extends StoryLevel {
  /** The ladder is down. */
  isShowTz = false;
  /** The bird has gone to call the others. */
  isChangeQue = false;
  /**
   * Follows `isChangeQue` only when the last of the four birds has arrived, so for some two
   * seconds the bridge is begun but does not yet carry.
   */
  isQueQiao = false;
  /**
   * Down while he answers a tap; once he climbs it stays down.
   */
  canClickNiuLang = true;

  override start(): void {
    super.start();
    this.schedule(() => void this.chirp(), 4);
    // Nobody falls by a finger that only slipped over him.
    this.alsoByDragging(() => this.isShowTz && this.isQueQiao && this.clickNiuLang(), 'NiuLang');
  }

  protected override async opens(): Promise<void> {
    if (this.isChangeQue) return;
    this.sound('wide');
    await this.wait(2.4);
    // Asked again, since the player may have sent the bird off, or started something else, during
    // the wait.
    if (!this.isChangeQue && this.canMove) this.sound('noBridge');
  }

  private async chirp(): Promise<void> {
    if (this.isChangeQue) return;
    this.sound('startBird');
    await this.play('Niao', 'Que_NiaoJiao');
    // The bird may have left while it chirped; without this check it would stop flying and stand
    // in the air.
    if (!this.isChangeQue) this.loop('Niao', 'Niao_Stand');
  }

  showTizi(): Promise<void> {
    return this.stretch(true);
  }
  hideTizi(): Promise<void> {
    return this.stretch(false);
  }
  private stretch(isDown: boolean): Promise<void> {
    return this.locked(() => {
      // Turned at the start of the movement, not at its end. He cannot climb a ladder on its way,
      // because `clickNiuLang` also asks for `canMove`.
      this.isShowTz = isDown;
      this.sound('dragTi');
      return this.move('TiNode', 1, { height: isDown ? 575 : 40 }, 'quadInOut');
    });
  }

  /** Where she weaves, the bird becomes the first stone of a bridge. */
  async changeNiao(): Promise<void> {
    // Only the first bird's own flight is locked. While the others come, the ladder can be pulled
    // and he can be sent up too early.
    await this.locked(async () => {
      this.isChangeQue = true;
      this.hide('Niao/niaoMove');
      this.sound('alive');
      void this.play('Niao', 'Niao_Bian').then(() => this.loop('Niao', 'Niao_Fly'));
      await this.move('Niao', 0.5, { x: -140, y: 190 });
      this.loop('Niao', 'Niao_FuDong');
    });
    this.sound('wings1');
    this.sound('friends');
    await this.together(
      ...posList.map(async (x, i) => {
        await this.move(`Niao${i + 1}`, 2, { x, y: 190 }, 'quadOut');
        this.loop(`Niao${i + 1}`, 'Niao_FuDong');
      }),
    );
    this.isQueQiao = true;
    this.sound('queQiaoOver');
  }

  async clickNiuLang(): Promise<void> {
    if (!this.canMove || !this.canClickNiuLang) return;
    this.canClickNiuLang = false;
    if (this.isShowTz) {
      await this.climbs();
      return;
    }
    this.sound('clickLang');
    await this.play('NiuLang', 'NiuLang_DianJi');
    this.loop('NiuLang', 'NiuLang_Stand');
    this.canClickNiuLang = true;
  }

  private async climbs(): Promise<void> {
    this.canMove = false;
    // Read once, before he sets off: birds that land while he climbs no longer save him.
    const isSafe = this.isQueQiao;
    // Not awaited, as she moves alongside him. Her wait of 2.5 seconds equals his walk of 0.5 and
    // climb of 2, so both jump at once.
    if (isSafe) void this.comesToMeet();
    this.loop('NiuLang', 'NiuLang_Zou');
    await this.move('NiuLang', 0.5, { x: -200 });
    this.loop('NiuLang', 'NiuLang_Shang');
    this.sound('upStep');
    await this.move('NiuLang', 2, { y: 324, scale: far });
    await (isSafe ? this.meets() : this.falls());
  }

  /**
   * His pauses and moves, 0.3, 0.5, 0.3 and 0.5, are the same as hers in `comesToMeet`. Change one
   * and the other must follow, or they no longer arrive together, he at x 5 and she at 98.
   */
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
    // He says it before he falls: it leaves with him.
    this.sound('noStep');
    this.loop('NiuLang', 'NiuLang_Qian');
    await this.move('NiuLang', 0.5, { x: -100 });
    this.sound('fullDown');
    this.loop('NiuLang', 'NiuLang_Diao');
    // Measured from the visible height, so he leaves a tall screen too: at 1334 high, y is -667 -
    // 330 = -997. The angle of -1080 makes three full turns.
    const y = -stage.visible.height / 2 - 330;
    await this.move('NiuLang', 1, { x: 185, y, angle: -1080 });
    this.Lose(1.5);
  }

  clickZhiNv(): void {
    void this.react('ZhiNv', {
      sound: 'clickZhinv',
      clip: 'ZhiNv_DianJi',
      idle: 'ZhiNv_DaiJi',
      locks: true,
    });
  }

  /** What is left of 鹊 has no answer. */
  clickXi(): void {}
}
