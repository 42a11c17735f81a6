// 锅 has somebody in it who is hungry. Out of the pot, fire under it, and then to its mouth (口).
import { StoryLevel } from '../../baseScript/StoryLevel';

export class level5 extends StoryLevel {
  isClickKongguo = false;
  /** The man has left 锅. */
  isChangeGuo = false;
  /** The fire is being lit. */
  isChangeHuo = false;
  /** The soup is ready. */
  isShou = false;
  clickGuoNum = 0;

  override start(): void {
    super.start();
    this.alsoByDragging(() => this.clickKongGuo(), 'guoclick');
    this.scheduleOnce(() => this.sound('hungry'), 2);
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
    if (this.isChangeHuo) return;
    this.isChangeHuo = true;
    await this.move('Huo', 0.5, { ...this.child('HG1').position, scale: 0.2, opacity: 0 });
    this.hide('Huo');
    this.show('HG1');
    this.sound('burn');
    await this.play('HG1', 'Huo_01');
    this.loop('HG1', 'Huo_02');
    await this.wait(1.5);
    this.foodShou();
    this.isChangeHuo = false;
    this.sound('zhu');
  }

  foodShou(): void {
    this.isShou = true;
    this.loop('HG2', 'Guo_02');
  }

  async playerEat(): Promise<void> {
    if (!this.isShou) {
      this.sound('raw');
      return;
    }
    this.canMove = false;
    this.sound('eat');
    this.scheduleOnce(() => this.sound('rink'), 2);
    const { x, y } = this.child('ren').position;
    await this.move('Ren1', 0.5, { x, y: y + 60, angle: 51 });
    this.hide('Ren1');
    this.show('ren');
    this.loop('ren', 'Eat');
    await this.wait(1.5);
    this.Win();
  }

  async burnRen(): Promise<void> {
    this.sound('burn');
    this.scheduleOnce(() => this.sound('hot'), 3);
    this.Lose(5);
    this.show('smoke');
    void this.play('smoke', 'animation');
    await this.move('Ren1', 1.5, { scale: 0, opacity: 0 });
  }

  /** The second push turns the pot over, full or empty. */
  async clickGuo(): Promise<void> {
    if (this.isChangeHuo || !this.canMove || ++this.clickGuoNum !== 2) return;
    this.canMove = false;
    this.hide('HG1');
    await this.play('HG2', 'Kou_Dao');
    this.scheduleOnce(() => this.sound('broke'), 0.5);
    await this.play('HG2', 'Kou_Za');
    await this.wait(0.2);
    this.Lose();
  }
}
