// A circus of sayings: every act is four characters.
import { comSpSkeleton } from '../../../engines/components/comSpSkeleton';
import { Captions } from '../../../kit/captions';
import type { Node } from '../../../stage/node';
import { RoundsLevel } from '../RoundsLevel';
import type { SlotTile } from '../SlotTile';
import { shuffle } from '../shuffle';
import { acts } from './acts';

/** Seconds after its beginning at which an act is heard. */
const heard: number[][] = [[1.3], [1], [1], [1.2, 1.4, 1.6, 1.8], [1]];

export class level218 extends RoundsLevel {
  readonly questions = acts;

  override start(): void {
    shuffle(this.fuHaoKuang);
    super.start();
  }

  protected override opens(): void {
    if (this.asked === 0) this.sound('ask');
  }

  protected override asks(): void {
    // Who has performed takes the own words along.
    const before = this.node.find(`comSpses/act${this.asked}`);
    if (before) this.node.getBelow(Captions)?.takeAll(before);
    super.asks();
    this.loop('host', 'shows');
    if (this.asked === 0) void this.holdsStill(this.child('comSpses/act1'));
    void this.makeNoise(this.asked);
  }

  /** Until everybody looks. */
  private async holdsStill(act: Node): Promise<void> {
    const actors = act.allBelow(comSpSkeleton);
    for (const actor of actors) actor.timeScale = 0;
    await this.wait(1);
    for (const actor of actors) actor.timeScale = 1;
  }

  private async makeNoise(act: number): Promise<void> {
    let now = 0;
    for (const [i, seconds] of heard[act].entries()) {
      await this.wait(seconds - now);
      now = seconds;
      if (this.asked !== act || this.hadEnd) return;
      if (act === 3) this.show(`comSpses/act4/foot${i + 1}`);
      const end = this.hears(`${act + 1}`);
      if (act === 0) void end.then(() => this.sound('sound/1_1'));
    }
  }

  protected override solved(tiles: SlotTile[]): Promise<void> {
    this.loop('host', 'glad');
    this.sound('bow');
    this.sound(`found${this.asked + 1}`);
    return super.solved(tiles);
  }
}
