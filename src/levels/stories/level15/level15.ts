// 压力: open 压, put 力 inside, press. Whoever only pokes 力 makes it boil.
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** The upper part of 压 when it is open. */
const open = 250;

const heats = ['Hei', 'Huang', 'Cheng', 'Hong'];
/** What the gauge shows at each heat, and when it is over: degrees from the middle. */
export const pressures = [40, 5, -35, -75];
const relief = 80;
/** How much an open press takes off it. */
const ease = 25;
/** How far above 力 its words stand once it is in the open press, and when that has come down. */
const overPress = { open: 560, shut: 300 };

export class level15 extends StoryLevel {
  clickLiNum = 0;
  canClickLi = true;
  isLiInArea = false;
  isYaUp = false;

  override start(): void {
    super.start();
    const unlessHeld = () => void (stage.touch.touches.length > 0 || this.nudge());
    this.schedule(unlessHeld, 6, undefined, 2);
  }

  protected override opens(): void {
    this.sound('help');
  }

  /** 压 shows now and then that it goes up and down. */
  async nudge(): Promise<void> {
    const { y } = this.child('touchNode');
    // A finger may already be at it.
    if (this.isYaUp || !this.canMove || y !== this.piece('touchNode').prePos?.y) return;
    await this.move('touchNode', 0.25, { y: y + 60 }, 'backOut');
    await this.move('touchNode', 0.2, { y }, 'quadIn');
  }

  /** A tap moves no press, but 力 has something to say about it. */
  clickPress(): void {
    if (!this.isYaUp) {
      void this.nudge();
      this.sound('shut');
    } else this.sound(this.isLiInArea ? 'cosy' : 'notYet');
  }

  /** Even the gauge is tense. */
  async clickGauge(_event?: TouchEvent): Promise<void> {
    if (!this.canMove) return;
    const angle = this.pressure;
    this.sound('hiss');
    await this.move('needle', 0.12, { angle: angle - 25 });
    await this.move('needle', 0.3, { angle }, 'backOut');
  }

  private get pressure(): number {
    return pressures[this.clickLiNum] + (this.isYaUp ? ease : 0);
  }
  private showPressure(): void {
    void this.move('needle', 0.5, { angle: this.pressure }, 'backOut');
  }

  getIsYaUp(): boolean {
    return this.isYaUp;
  }

  /** 力 can't get into a shut press: it gets angry as well, but says what has to be done. */
  async bumpLi(): Promise<void> {
    await this.clickLi('shut');
    await this.nudge();
  }

  /** One more poke: from black to yellow to orange, and then it is too much. */
  async clickLi(answer?: 'shut'): Promise<void> {
    if (!this.canMove || !this.canClickLi) return;
    this.canMove = false;
    this.canClickLi = false;
    const [now, next] = heats.slice(this.clickLiNum++);
    this.sound(next === 'Hong' ? 'li3' : (answer ?? `li${this.clickLiNum}`));
    this.showPressure();
    await this.play('Li', `${now}_${next}`);
    if (next !== 'Hong') {
      this.canMove = true;
      this.canClickLi = true;
      this.loop('Li', `${next}_Stand`);
      return;
    }
    await this.wait(0.5);
    this.Lose(4, answer && '力：压都没抬起来，叫我往哪儿钻？');
    this.sound('boom');
    this.show('boom');
    await this.play('Li', 'Hong_Zha');
  }

  /** However it is opened, by a swipe or by its upper part. */
  upYa(): Promise<void> {
    if (this.isYaUp) return Promise.resolve();
    return this.locked(async () => {
      this.sound('jg');
      tweens.stop(this.child('touchNode'));
      void this.play('Ya', 'Ya_Shang');
      await this.move('touchNode', 0.3, { y: open }, 'backOut');
      this.show('YaKill');
      this.isYaUp = true;
      this.showPressure();
      if (!this.isLiInArea) this.sound('notYet');
    });
  }

  /** 力 makes itself small in there. */
  async scaleLi(): Promise<void> {
    this.isLiInArea = true;
    this.child('Li/mouth').y = overPress.open;
    const piece = this.piece('Li');
    piece.canMove = false;
    await this.move('Li', 0.45, { x: -145, y: 75, scale: 0.5 });
    piece.canMove = true;
    // Taken out again, it jumps back.
    piece.settle();
    if (this.canMove) this.sound('cosy');
  }

  async killLi(): Promise<void> {
    if (!this.isYaUp || !this.canMove) return;
    this.canMove = false;
    this.isYaUp = false;
    this.hide('YaKill');
    if (this.isLiInArea) this.child('Li/mouth').y = overPress.shut;
    this.sound('jg');
    const home = this.piece('touchNode').prePos ?? { y: 0 };
    void this.move('touchNode', 0.22, { y: home.y }, 'quadIn');
    await this.wait(0.15);
    if (this.isLiInArea) {
      this.sound('sj');
      void this.play('Li', `${heats[this.clickLiNum]}_JiYa`);
    }
    await this.play('Ya', 'Ya_Xia');
    if (!this.isLiInArea) {
      this.canMove = true;
      this.showPressure();
      this.sound('empty');
      return;
    }
    this.sound('over');
    this.sound('flat');
    this.show('stars');
    this.Win();
    // As flat as a pancake, for all to see.
    void this.move('needle', 0.8, { angle: relief }, 'backOut');
    await this.move('touchNode', 0.4, { y: home.y + 120 }, 'backOut');
  }
}
