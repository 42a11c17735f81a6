// Seven peaches a day. Three in the morning and four at night make monkeys angry, four and three do not.
import { tween } from '../../../stage/tween';
import type { SlotTile } from '../SlotTile';
import { SubmitLevel } from '../SubmitLevel';

export const peaches = 7;
const monkeys = ['monkey1', 'monkey2', 'monkey3'];

export class level176 extends SubmitLevel {
  /** Any two that make seven, with more in the morning. */
  readonly questions = [{ answer: ['4', '3'], or: ['52', '61'] }];

  protected override opens(): void {
    this.sound('ask');
  }
  protected override lay(): void {}

  private all(clip: string): void {
    for (const name of monkeys) this.loop(name, clip);
  }

  protected override async solved([morning]: SlotTile[]): Promise<void> {
    this.deal(Number(morning.face));
    this.all('glad');
    this.sound('many');
    await this.hears('mainSound/pvb1');
    this.sound('mainSound/zaojuwin');
    this.Win(2);
  }

  /** The morning's peaches on the left, the others on the right. */
  private deal(early: number): void {
    for (const [i, peach] of this.child('peaches').children.entries()) {
      peach.x = (i - 3) * 64 + (i < early ? -36 : 36);
      Object.assign(peach, { active: true, scale: 0 });
      tween(peach)
        .wait(0.1 * i)
        .call(() => this.sound('peach'))
        .to(0.2, { scale: 1 }, 'backOut')
        .start();
    }
  }

  protected override async missed(tiles: SlotTile[]): Promise<void> {
    this.all('angry');
    this.sound('wrong');
    await super.missed(tiles);
    this.all('rest');
  }
}
