// Four tricks against homework, in any order. Each is tried out at once.
import { services } from '../../../engines/gameEngine';
import { SlotsLevel } from '../SlotsLevel';
import type { SlotTile } from '../SlotTile';
import { tricks } from './tricks';

export class level209 extends SlotsLevel {
  readonly questions = tricks;
  /**
   * The plans may be filled in any order, so `asked` tells which one was just solved.
   */
  protected override readonly asksAllAtOnce = true;
  /**
   * By the tips three plans need 计, so one tile has to serve more than once.
   */
  protected override readonly copiesTiles = true;

  override start(): void {
    super.start();
    this.node.scale = services().miniGameSrv.getAppApiInstance().IsTest() ? 0.8 : 1;
  }

  protected override opens(): void {
    this.sound('order');
  }
  /** Every plan has its own line. */
  protected override lay(): void {}

  protected override async solved(): Promise<void> {
    // `asked` counts from 0, while the sounds, pictures and replies are numbered from 1.
    const number = this.asked + 1;
    this.sound('mainSound/pvb1');
    this.sound(`trick${number}`);
    // The scene plays beside the picture and is not awaited. `call(this)` is needed because a
    // method taken out of an array would otherwise get the array as `this`.
    void [this.praises, this.hides, this.begs, this.leaves][number - 1].call(this);
    // The longest scene, `leaves`, takes 0.5 + 0.6 + 1 + 0.8 = 2.9 seconds, so it is over when the
    // ending starts at 3.
    if (this.isLast) this.scheduleOnce(() => this.isCaught(), 3);
    await this.wait(0.3);
    this.sound('sound/Red');
    const picture = `comsps/trick${number}`;
    this.show(picture);
    await this.wait(3);
    this.hide(picture);
    // By now `isCaught` has set the closing clips, and going back to `rest` would wipe them out.
    if (this.isLast) return;
    this.loop('mother', 'rest');
    this.loop('boy', 'rest');
  }

  /**
   * The mother's half of each trick: her clip, her reply and a second to take it in.
   */
  private async answers(number: number, clip: string): Promise<void> {
    this.loop('mother', clip);
    this.sound(`reply${number}`);
    await this.wait(1);
  }

  private async praises(): Promise<void> {
    this.loop('boy', 'praise');
    await this.wait(1.6);
    await this.answers(1, 'flattered');
  }

  private async hides(): Promise<void> {
    await this.wait(0.9);
    this.sound('hide');
    // Faded and not hidden, so the same move can bring him back.
    await this.move('boy', 0.3, { opacity: 0 });
    await this.answers(2, 'searches');
    await this.move('boy', 0.3, { opacity: 255 });
  }

  private async begs(): Promise<void> {
    this.loop('boy', 'beg');
    await this.wait(1.6);
    await this.answers(3, 'amazed');
  }

  private async leaves(): Promise<void> {
    // Kept before he runs, so that he comes back to where he stood; 520 lies beyond the scene's
    // right edge at 375.
    const { x } = this.child('boy');
    await this.wait(0.5);
    this.loop('boy', 'run');
    this.sound('run');
    await this.move('boy', 0.6, { x: 520 }, 'quadIn');
    await this.answers(4, 'angry');
    this.loop('boy', 'back');
    await this.move('boy', 0.8, { x });
  }

  /** All four are used up. */
  private isCaught(): void {
    this.sound('sound/OHOHOH');
    this.show('ohohoh');
    this.Win(4);
    this.loop('boy', 'cries');
    this.loop('mother', 'wins');
  }

  protected override async missed(tiles: SlotTile[]): Promise<void> {
    this.refuse(tiles);
    this.sound('mainSound/error');
    // Looks for both signs anywhere among the tiles, whatever their order.
    const isHard = ['苦', '肉'].every((sign) => tiles.some(({ face }) => face === sign));
    this.sound(isHard ? 'hurts' : 'lost');
    await this.wait(0.5);
    // The signs stay for half a second, so the player sees what was refused.
    this.sendHome(tiles);
  }
}
