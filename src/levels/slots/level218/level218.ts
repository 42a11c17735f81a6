// A circus of sayings: every act is four characters.
import type { Label } from '../../../stage/looks';
import { tween } from '../../../stage/tween';
import { SlotsLevel } from '../SlotsLevel';
import type { SlotTile } from '../SlotTile';
import { shuffle } from '../shuffle';
import { acts } from './acts';

/** Seconds after its beginning at which an act is heard. */
const heard: [clip: string, seconds: number[]][] = [
  ['1', [1.3]],
  ['2', [1]],
  ['3', [1]],
  ['4', [1.2, 1.4, 1.6, 1.8]],
  ['5', [1]],
];

export class level218 extends SlotsLevel {
  readonly questions = acts;
  protected override readonly copiesTiles = true;
  protected override readonly winDelay = 2;
  count!: Label;

  override start(): void {
    shuffle(this.tray);
    super.start();
  }

  protected override opens(): void {
    if (this.asked === 0 && this.canMove) this.sound('ask');
  }

  protected override asks(): void {
    this.count.text = `( ${this.asked + 1} / ${acts.length} )`;
    for (const i of acts.keys()) this.child(`act${i + 1}`).active = i === this.asked;
    const act = this.child(`act${this.asked + 1}`);
    const { y } = act;
    Object.assign(act, { y: y + 420 });
    tween(act).to(0.5, { y }, 'bounceOut').start();
    this.loop('host', 'shows');
    void this.makeNoise();
  }

  private async makeNoise(): Promise<void> {
    const { asked } = this;
    const [clip, times] = heard[asked];
    let now = 0;
    for (const [i, seconds] of times.entries()) {
      await this.wait(seconds - now);
      now = seconds;
      if (this.asked !== asked || this.hadEnd) return;
      if (asked === 3) this.show(`act4/foot${i + 1}`);
      if (asked === 0)
        void this.hears(clip).then(() => this.asked === asked && this.sound('sound/1_1'));
      else this.sound(`sound/${clip}`);
    }
  }

  protected override async solved(): Promise<void> {
    // What the animals were saying goes with them.
    this.cutShort();
    this.loop('host', 'glad');
    this.sound('bow');
    this.sound(`found${this.asked + 1}`);
    const act = this.child(`act${this.asked + 1}`);
    const { y } = act;
    await this.wait(1.7);
    if (this.asked === acts.length - 1) return;
    await this.move(act, 0.4, { y: y + 420 }, 'quadIn');
  }

  protected override missed(tiles: SlotTile[]): void {
    const remark = this.replyTo(tiles);
    this.sound(remark);
    if (remark === 'lost') void this.makeNoise();
  }

  override poke(): void {
    if (this.canMove) this.sound(`hint${this.asked + 1}`);
  }
}
