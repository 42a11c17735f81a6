import type { Node } from '../../../stage/node';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** How many more flowers, pots and pigs there can be. */
export const most = 4;

/** A scene in which 花 grows to a bunch, and 锅 has little ones. */
export class FlowerLevel extends StoryLevel {
  curShowGuo = 0;

  /** One more of something springs up. */
  pop(one: Node): Promise<void> {
    one.scale = 0.2;
    this.show(one);
    return this.move(one, 0.3, { opacity: 255, scale: 1 }, 'backOut');
  }

  /** The pot multiplies. */
  async showGuo(): Promise<void> {
    if (++this.curShowGuo > most) return;
    const count = this.curShowGuo;
    this.sound('guo');
    this.show(`GuoEf${count}`);
    await this.play(`GuoEf${count}`, 'Guo');
    this.hide(`GuoEf${count}`);
    void this.pop(this.child(`Guo/g${count}`));
  }

  /** Five flowers (五花) become a piece of streaky pork (五花肉). */
  async changeRou(): Promise<void> {
    for (const flower of this.child('Hua').children) void this.move(flower, 0.3, { x: 0, y: 0 });
    await this.move('Hua', 0.3, { scale: 0.1, opacity: 0 });
    this.hide('Hua');
    this.show('meat');
    await this.move('meat', 0.3, { opacity: 255, scale: 0.7 });
  }
}
