// 锅 has somebody in it who is hungry. Out of the pot, fire under it, and then to its mouth (口).
import { StoryLevel } from '../../baseScript/StoryLevel';

export class level5 extends StoryLevel {
  isClickKongguo = false;
  /** The man has left 锅. */
  isChangeGuo = false;
  isChangeHuo = false;
  /** The soup is ready. */
  isShou = false;

  override start(): void {
    super.start();
    this.alsoByDragging(() => this.clickKongGuo(), 'guoclick');
    this.alsoByDragging(() => this.isShou && this.sound('heavy'), 'HG2/push');
  }

  protected override opens(): void {
    if (this.isShou) this.sound('heavy');
    else this.sound(this.isChangeGuo ? 'cold' : 'hungry');
  }

  /** Out of the pot he waits for his soup. */
  asks(): void {
    if (!this.isChangeHuo) this.sound(this.isShou ? 'ready' : 'cold');
  }

  /** Somebody is in there. */
  async clickKongGuo(): Promise<void> {
    if (this.isClickKongguo) return;
    this.isClickKongguo = true;
    this.sound('zaguo');
    this.sound('inside');
    await this.wait(3);
    this.isClickKongguo = false;
  }

  changeManAndGuo(): void {
    this.isChangeGuo = true;
    this.hide('guoclick', 'Guo', 'Ren1/part');
    this.show('HG2', 'Ren1/alive');
    this.sound('out');
    void this.play('HG2', 'Guo_01');
  }

  async changeFire(): Promise<void> {
    if (this.isChangeHuo || this.isShou) return;
    this.isChangeHuo = true;
    await this.move('Huo', 0.5, { ...this.child('HG1').position, scale: 0.2, opacity: 0 });
    this.hide('Huo');
    this.show('HG1');
    this.sound('burn');
    await this.play('HG1', 'Huo_01');
    this.loop('HG1', 'Huo_02');
    await this.wait(1.5);
    this.isChangeHuo = false;
    if (this.hadEnd) return;
    this.isShou = true;
    this.loop('HG2', 'Guo_02');
    this.sound('zhu');
    this.sound('ready');
  }

  async playerEat(): Promise<void> {
    this.sound('eat');
    this.Win(5);
    this.piece('Ren1').canMove = false;
    const { x, y } = this.child('ren').position;
    await this.move('Ren1', 0.5, { x, y: y + 60, angle: 51 });
    this.hide('Ren1');
    this.show('ren');
    this.loop('ren', 'Eat');
    await this.wait(1.5);
    this.sound('rink');
  }

  async burnRen(): Promise<void> {
    this.sound('burn');
    if (this.warnsFirst('hot')) {
      await this.move('Ren1', 0.3, { x: -180, y: -330 }, 'quadOut');
      if (this.isShou) this.sound('ready');
      return;
    }
    this.sound('hot');
    this.piece('Ren1').canMove = false;
    this.Lose(3.5, '人是来吃火锅的，不是来当柴火的！');
    this.show('smoke');
    void this.play('smoke', 'animation');
    await this.move('Ren1', 1.5, { scale: 0, opacity: 0 });
  }

  /** A pot stands; who keeps pushing it turns it over. */
  async clickGuo(): Promise<void> {
    if (this.isChangeHuo || !this.canMove || !this.isChangeGuo) return;
    if (this.isShou) {
      this.sound('heavy');
      return;
    }
    if (this.warnsFirst('careful')) {
      this.sound('zaguo');
      await this.play('HG2', 'Shake');
      if (this.canMove) this.loop('HG2', this.isShou ? 'Guo_02' : 'Stand');
      return;
    }
    this.canMove = false;
    this.hide('HG1');
    await this.play('HG2', 'Kou_Dao');
    this.sound('broke');
    this.Lose(2, '锅都推翻了，还吃什么火锅呀！');
    await this.play('HG2', 'Kou_Za');
  }
}
