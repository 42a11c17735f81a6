// A poor devil (穷鬼) is hungry. The cabinet (柜) has a drawer, and money makes him turn the mill.
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';

const floor = -405;

export class level19 extends StoryLevel {
  override start(): void {
    super.start();
    this.alsoByDragging(() => this.canMove && this.sound('pulled'), 'Mogui');
  }

  protected override opens(): void {
    this.sound('help');
  }

  clickRen(): void {
    void this.react('Ren', { sound: 'clickRen', rearm: 3 });
  }
  clickGuiZi(): void {
    void this.react('Gui', { sound: 'clickGuiZi', rearm: 3 });
  }

  /** The drawer opens, and what was in it falls to the floor. */
  async showQian(): Promise<void> {
    this.sound('dragGuiZi');
    const drawer = this.piece('Gui/guiMen');
    void this.move(drawer.node, 0.3, { x: (drawer.prePos?.x ?? 0) + 90 }, 'quadOut');
    // One that is broken stays so.
    if (this.piece('Gui').canMove) await this.play('Gui', 'Gui_La');
    else await this.wait(0.5);
    drawer.goHome();
    this.sound('gold');
    const { x, y } = this.child('Gui').position;
    const coin = this.child('Qian');
    coin.position = { x: x + 50, y: y - 100 };
    this.show(coin);
    void this.move(coin, 0.3, { y: Math.min(coin.y, floor) }, 'quadIn');
  }

  /** A cabinet in his way only makes him angry. */
  killGuiZi(): Promise<void> {
    return this.locked(async () => {
      this.sound('guiziLie');
      this.sound('smash');
      await this.play('Gui', 'Gui_Lie');
      this.piece('Gui').canMove = false;
    });
  }

  async playerDead(): Promise<void> {
    this.canMove = false;
    this.Lose(2.5);
    this.cutShort();
    this.sound('eat');
    const mouth = this.child('Mogui').position;
    await this.together(
      this.play('Mogui', 'MoGui_Chi'),
      this.move('Ren', 0.5, { ...mouth, angle: 90, opacity: 0, scale: 0 }),
    );
    this.loop('Mogui', 'MoGui_Stand');
    this.sound('full');
  }

  async touchMoney(): Promise<void> {
    this.canMove = false;
    this.Win();
    const { x, y } = this.child('Mogui').position;
    await this.move('Qian', 0.3, { x: x + 55, y: y - 28 });
    this.cutShort();
    this.sound('getMoney');
    this.loop('Ren', 'cheer');
    // The whole millstone is seen, and he pushes from its other side.
    const behind = Math.max(x, -55);
    const stone = this.child('Mo');
    stone.position = { x: behind - 145, y: y - 10 };
    this.show(stone);
    await this.play('Mogui', 'Gui_JianQian');
    this.hide('Qian');
    void this.play('Mogui', 'Gui_TuiDong');
    await this.move('Mogui', 0.3, { x: behind - 18 });
    this.sound('push');
    this.loop('Mogui', 'Gui_TuiDong_02');
    const way = -stage.visible.width / 2 - 150 - behind;
    await this.together(
      this.shift('Mogui', 2, { x: way }, 'quadIn'),
      this.shift(stone, 2, { x: way, angle: -way * 0.5 }, 'quadIn'),
    );
  }
}
