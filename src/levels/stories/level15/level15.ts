// 压力: open 压, put 力 inside, press. Whoever only pokes 力 makes it boil.
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** Where the upper part of 压 is when it is shut, and when it is open. */
export const shut = 50;
export const open = 250;

const heats = ['Hei', 'Huang', 'Cheng', 'Hong'];
/** What the gauge shows at each heat, and when it is over: degrees from the middle. */
export const pressures = [40, 5, -35, -75];
const relief = 80;

export class level15 extends StoryLevel {
  clickLiNum = 0;
  canClickLi = true;
  /** It has been inside, wherever it is now. */
  isLiInArea = false;
  /** Opened by a swipe. */
  isYaUp = false;

  protected override opens(): void {
    this.sound('help');
  }

  /** Even the gauge is tense. */
  async clickGauge(_event?: TouchEvent): Promise<void> {
    if (!this.canMove) return;
    const angle = pressures[this.clickLiNum];
    this.sound('hiss');
    await this.move('needle', 0.12, { angle: angle - 25 });
    await this.move('needle', 0.3, { angle }, 'backOut');
  }

  getIsYaUp(): boolean {
    return this.child('touchNode').y > 200;
  }

  /** One more poke: from black to yellow to orange, and then it is too much. */
  async clickLi(): Promise<void> {
    if (!this.canMove || !this.canClickLi) return;
    this.canMove = false;
    this.canClickLi = false;
    const [now, next] = heats.slice(this.clickLiNum++);
    this.sound(`li${this.clickLiNum}`);
    void this.move('needle', 0.5, { angle: pressures[this.clickLiNum] }, 'backOut');
    await this.play('Li', `${now}_${next}`);
    if (next !== 'Hong') {
      this.canMove = true;
      this.canClickLi = true;
      this.loop('Li', `${next}_Stand`);
      return;
    }
    await this.wait(0.5);
    this.Lose(4);
    this.sound('boom');
    this.show('boom');
    void this.play('boom', 'animation');
    await this.play('Li', 'Hong_Zha');
  }

  /** Its upper part has been pulled up and stays there. */
  async stayUp(): Promise<void> {
    this.show('YaKill');
    await this.move('touchNode', 0.2, { y: open });
  }

  upYa(): Promise<void> {
    return this.locked(async () => {
      void this.move('touchNode', 0.3, { y: open }, 'backOut');
      await this.play('Ya', 'Ya_Shang');
      this.show('YaKill');
      this.isYaUp = true;
    });
  }

  /** 力 makes itself small in there. */
  scaleLi(): Promise<void> {
    return this.locked(async () => {
      await this.move('Li', 1, { x: -145, y: 75, scale: 0.5 });
      this.isLiInArea = true;
    });
  }

  async killLi(): Promise<void> {
    this.canMove = false;
    this.hide('YaKill');
    void this.move('touchNode', 0.22, { y: shut }, 'quadIn');
    if (this.isLiInArea) {
      this.sound('sj');
      void this.play('Li', `${heats[this.clickLiNum]}_JiYa`);
    }
    await this.play('Ya', 'Ya_Xia');
    if (!this.isLiInArea) {
      this.canMove = true;
      this.isYaUp = false;
      this.sound('empty');
      return;
    }
    this.sound('over');
    // Its words hide no press.
    this.child('Li/mouth').y = 300;
    this.sound('flat');
    this.show('stars');
    this.Win();
    // As flat as a pancake, for all to see.
    void this.move('needle', 0.8, { angle: relief }, 'backOut');
    await this.move('touchNode', 0.4, { y: shut + 120 }, 'backOut');
  }
}
