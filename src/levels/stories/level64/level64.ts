// One of three is a ghost in disguise, and it loves to laugh. 女 tells jokes to whoever sits beside her.
import type { Node } from '../../../stage/node';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** Who is poked a third time has had enough. */
const patience = 3;
/** Side by side, once she sits. */
const seats = { Nan: { x: -25 }, Nv: { x: 232, y: -300 } };

/**
 * How one figure reacts to pokes: the pause between two of them, and the clip and sounds of the
 * third, which loses the level.
 */
interface Temper {
  /** Seconds until the next poke counts. */
  rest: number;
  clip: string;
  /**
   * The second one follows the first after one second.
   */
  sounds: [now: string, later: string];
}
const tempers: Record<string, Temper> = {
  Nan: { rest: 1, clip: 'Nan_Quan', sounds: ['nanQuan', 'nanQuan2'] },
  Nv: { rest: 1, clip: 'Nv_Zhang', sounds: ['nvBaZhang', 'nvBaZhang2'] },
  Tong: { rest: 1.5, clip: 'Tong_Ku', sounds: ['tongKu', 'wah'] },
};

/**
 * Every tap comes in through clickObject and is counted for its figure. Until 女 sits, a third poke
 * of anyone loses. After changeNv her taps tell jokes instead, and the third of those wins, while
 * the other two still lose the level as before.
 */
export class level64 extends StoryLevel {
  clickNanTime = 0;
  clickNvTime = 0;
  clickTongTime = 0;
  canClickNan = true;
  canClickNv = true;
  canClickTong = true;
  /** 女 sits beside 男. */
  isChangeNv = false;
  protected override readonly clipFolder = 'sound/';

  protected override opens(): void {
    if (this.isChangeNv) return;
    this.sound('spy');
    // Checked when the time is up and not now, so the line is left out if play is locked or over
    // by then.
    this.scheduleOnce(() => this.canMove && this.sound('notMe'), 1.8);
  }

  clickObject({ name }: Node): void {
    if (!this.canMove) return;
    if (name === 'Nan') this.clickNan();
    if (name === 'Nv') this.clickNv();
    if (name === 'Tong') this.clickTong();
  }

  clickNan(): void {
    if (!this.canMove || !this.canClickNan) return;
    this.canClickNan = false;
    // Counted before the call, so the first poke arrives as 1 and the third as 3.
    void this.isPoked('Nan', ++this.clickNanTime, () => {
      this.canClickNan = true;
    });
  }

  clickTong(): void {
    if (!this.canMove || !this.canClickTong) return;
    this.canClickTong = false;
    void this.isPoked('Tong', ++this.clickTongTime, () => {
      this.canClickTong = true;
    });
  }

  clickNv(): void {
    if (!this.canMove || !this.canClickNv) return;
    this.canClickNv = false;
    this.clickNvTime++;
    const again = () => {
      this.canClickNv = true;
    };
    // She has three outcomes: beside nobody she is poked like the others, beside 男 her first and
    // second taps are jokes, and the third exposes him.
    if (!this.isChangeNv) void this.isPoked('Nv', this.clickNvTime, again);
    else if (this.clickNvTime < patience) void this.jokes(again);
    else void this.isFound();
  }

  private async isPoked(name: string, times: number, again: () => void): Promise<void> {
    const { rest, clip, sounds } = tempers[name];
    // A second poke of Nan plays clickNan and nan2, then he shivers. On the third, again is not
    // called, so that figure stays closed to taps.
    if (times < patience) {
      this.scheduleOnce(again, rest);
      this.sound(`click${name}`);
      this.sound(`${name.toLowerCase()}${times}`);
      await this.play(name, `${name}_Dou`);
      // Goes back to standing only if the shiver is still running, since another clip may have
      // begun during it.
      if (this.actor(name).animation === `${name}_Dou`) this.loop(name, `${name}_Stand`);
      return;
    }
    this.canMove = false;
    this.sound(sounds[0]);
    this.scheduleOnce(() => this.sound(sounds[1]), 1);
    await this.play(name, clip);
    this.Lose(3);
  }

  /** Whoever is brought to the empty chair, she takes it, and he moves closer. */
  async changeNv(): Promise<void> {
    await this.locked(async () => {
      this.isChangeNv = true;
      this.hide('Nv/shade');
      await this.together(this.move('Nv', 0.3, seats.Nv), this.move('Nan', 0.3, seats.Nan));
      // His piece must learn the new place, or letting go of him would still refer to the old one
      // at x 0.
      this.piece('Nan').setPrePos(this.child('Nan').position);
      // Pokes from before do not count as jokes: after two of them the next tap is joke1, not the
      // end.
      this.clickNvTime = 0;
    });
  }

  /**
   * Leaves 男 laughing at 1.8 times the speed. The caller decides how that ends: jokes calms him
   * down, isFound turns him into the ghost.
   */
  private async tells(): Promise<void> {
    this.sound('jigua');
    this.sound(`joke${this.clickNvTime}`);
    this.loop('Nv', 'Nv_ShuoHua');
    await this.wait(1.5);
    this.loop('Nv', 'Nv_Stand');
    this.actor('Nan').timeScale = 1.8;
    this.loop('Nan', 'Nan_Dou');
    this.sound('laugh');
    this.sound(`haha${this.clickNvTime}`);
  }

  private async jokes(again: () => void): Promise<void> {
    await this.locked(async () => {
      await this.tells();
      await this.wait(0.6);
      this.actor('Nan').timeScale = 1;
      this.loop('Nan', 'Nan_Stand');
      // Not awaited, as the mark may fade while play goes on. It reads the count before its first
      // pause, so a later tap cannot change which mark it moves.
      void this.showHa();
      await this.wait(0.3);
    });
    again();
  }

  /** Each laugh leaves a mark. */
  async showHa(): Promise<void> {
    const mark = `Ha${this.clickNvTime}`;
    await this.move(mark, 0.3, { y: 160, opacity: 255, scale: 1 }, 'backOut');
    await this.move(mark, 0.3, { opacity: 0 });
  }

  /** Whoever laughs too much shows what he is. */
  private async isFound(): Promise<void> {
    // Stays off to the end, so no tap can disturb the long scene that follows.
    this.canMove = false;
    await this.tells();
    await this.wait(2);
    this.sound('smoke');
    this.show('ef_YanWu');
    // The smoke runs beside the steps below and hides itself when done. The change of figure 0.2
    // seconds later happens behind it.
    void this.play('ef_YanWu', 'animation').then(() => this.hide('ef_YanWu'));
    await this.wait(0.2);
    this.loop('Nan', 'Gui_Stand');
    this.sound('bgm');
    // The first line comes after 0.6 seconds and the other three 1.9 apart, 6.3 seconds in all.
    for (const line of ['caught', 'oops', 'why', 'lonely']) {
      await this.wait(line === 'caught' ? 0.6 : 1.9);
      this.sound(line);
    }
    await this.wait(1.5);
    this.loop('Nan', 'Gui_LianHong');
    this.Win(2);
  }
}
