// Seven peaches a day. Three in the morning and four at night make monkeys angry, four and three do not.
import { tween } from '../../../stage/tween';
import type { SlotTile } from '../SlotTile';
import { SubmitLevel } from '../SubmitLevel';

export const peaches = 7;
const monkeys = ['monkey1', 'monkey2', 'monkey3'];

export class level176 extends SubmitLevel {
  /** Any two that make seven, with more in the morning. */
  readonly questions = [{ answer: ['4', '3'] }];

  protected override opens(): void {
    if (this.canMove) this.sound('ask');
  }
  protected override asks(): void {}
  protected override lay(): void {}

  protected override isRight([morning, evening]: string[]): boolean {
    return this.isSeven(morning, evening) && morning > evening;
  }
  private isSeven(morning: string, evening: string): boolean {
    return Number(morning) + Number(evening) === peaches;
  }

  private all(clip: string): void {
    for (const name of monkeys) this.loop(name, clip);
  }

  protected override async solved([morning]: SlotTile[]): Promise<void> {
    await this.deal(Number(morning.face));
    this.all('glad');
    this.sound('many');
    await this.wait(2);
    this.sound('same');
    await this.wait(1.8);
  }

  /** The morning's peaches on the left, the others on the right. */
  private async deal(early: number): Promise<void> {
    for (const [i, peach] of this.child('peaches').children.entries()) {
      peach.x = (i - 3) * 64 + (i < early ? -36 : 36);
      Object.assign(peach, { active: true, scale: 0.2 });
      this.sound('peach');
      tween(peach).to(0.2, { scale: 1 }, 'backOut').start();
      await this.wait(0.1);
    }
  }

  protected override async missed([morning, evening]: SlotTile[]): Promise<void> {
    if (this.isSeven(morning.face, evening.face)) await this.isTooFew(Number(morning.face));
    else {
      this.all('angry');
      this.sound('wrong');
      await this.wait(1.2);
    }
    this.all('rest');
  }

  /** Nobody goes without a peach, but breakfast comes first. */
  private async isTooFew(early: number): Promise<void> {
    await this.deal(early);
    this.all('angry');
    this.sound('few');
    await this.wait(2);
    this.sound('swap');
    await this.wait(1.4);
    for (const peach of this.child('peaches').children) this.hide(peach);
  }
}
