// A poor devil (穷鬼) is hungry. The cabinet (柜) has a drawer, and money makes him turn the mill.
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { ChaseLevel } from '../chase/ChaseLevel';
import { mogui } from './mogui';

/** As far as the demon reaches. */
const arms = 170;

export class level19 extends ChaseLevel {
  protected readonly chaser = 'Mogui';
  /** The money has come out. */
  isOpen = false;
  private isCalled = false;

  override start(): void {
    super.start();
    this.alsoByDragging(() => this.canMove && this.sound('pulled'), 'Mogui');
  }

  protected override async opens(): Promise<void> {
    if (this.hadEnd) return;
    if (this.isOpen || this.isCalled) return this.sound(this.isOpen ? 'give' : 'drawer');
    this.isCalled = true;
    this.sound('help');
    await this.wait(1.9);
    if (!this.isOpen && !this.hadEnd) this.sound('look');
  }

  isNearDemon({ x }: Node): boolean {
    return x < this.child('Mogui').x + arms;
  }
  /** As near as the demon comes to a man with money. */
  get besideMan(): number {
    return this.child('Ren').x - arms;
  }
  /** Whoever tries the cabinet is not eaten meanwhile. */
  holdsBack(): void {
    this.child('Mogui').get(mogui)?.holdsBack();
  }

  clickRen(): void {
    const sound = this.isOpen ? 'give' : 'clickRen';
    void this.react('Ren', { sound, rearm: 3 });
  }

  clickGuiZi(): void {
    this.holdsBack();
    void this.react('Gui', { sound: 'clickGuiZi', rearm: 3 });
    if (!this.isOpen) this.sound('drawer');
  }

  /** The drawer opens and shuts again; what was in it falls out. */
  async showQian(): Promise<void> {
    this.holdsBack();
    this.sound('dragGuiZi');
    const shut = this.child('Gui/guiMen').x;
    // One that is broken stays so.
    if (this.piece('Gui').canMove) void this.play('Gui', 'Gui_La');
    await this.move('Gui/guiMen', 0.3, { x: shut + 90 }, 'quadOut');
    const { x, y } = this.child('Gui').position;
    this.child('Qian').position = { x: x + 130, y };
    this.show('Qian');
    this.sound('gold');
    this.isOpen = true;
    // It falls to the floor between the two.
    await this.move('Qian', 0.35, { x: this.child('Ren').x - 135, y: -405 }, 'quadIn');
    if (!this.hadEnd) this.sound('give');
    await this.move('Gui/guiMen', 0.2, { x: shut });
  }

  /** A cabinet in his way only makes him angry. */
  async killGuiZi(): Promise<void> {
    if (!this.piece('Gui').canMove) return;
    this.piece('Gui').canMove = false;
    this.sound('guiziLie');
    this.sound('smash');
    await this.play('Gui', 'Gui_Lie');
  }

  async playerDead(): Promise<void> {
    this.canMove = false;
    this.Lose(3);
    this.sound('eat');
    this.loop('Ren', 'scared');
    void this.play('Mogui', 'MoGui_Chi');
    await this.wait(0.3);
    await this.move('Ren', 0.5, {
      ...this.child('Mogui').position,
      angle: 90,
      opacity: 0,
      scale: 0,
    });
    this.loop('Mogui', 'MoGui_YiDong_02_2');
    this.sound('full');
  }

  async touchMoney(): Promise<void> {
    this.canMove = false;
    this.Win(6);
    const { x, y } = this.child('Mogui').position;
    await this.move('Qian', 0.3, { x: x + 55, y: y - 28 });
    this.cutShort();
    this.sound('getMoney');
    this.loop('Ren', 'cheer');
    await this.play('Mogui', 'Gui_JianQian');
    this.hide('Qian');
    const stone = this.child('Mo');
    stone.position = { x: -100, y: y - 10 };
    this.show(stone);
    this.sound('work');
    void this.play('Mogui', 'Gui_TuiDong');
    await this.move('Mogui', 0.5, { x: 45 });
    this.sound('push');
    this.loop('Mogui', 'Gui_TuiDong_02');
    this.scheduleOnce(() => this.sound('proverb'), 1.7);
    const way = -stage.visible.width / 2 - 200;
    await this.together(
      this.shift('Mogui', 2.4, { x: way }, 'quadIn'),
      this.shift(stone, 2.4, { x: way, angle: -way * 0.5 }, 'quadIn'),
    );
  }
}
