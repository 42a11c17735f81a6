// She and he sit far apart and only send emoji. With every message one of them moves up.
import type { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import { SlotsLevel } from '../SlotsLevel';
import type { SlotTile } from '../SlotTile';
import { questions } from './questions';

const others = { grandma: 'grandpa', grandpa: 'grandma' } as const;

export class level173 extends SlotsLevel {
  readonly questions = questions;
  /** What shall be said in emoji. */
  thought!: Node;
  words!: Label;

  private get message() {
    return questions[this.asked];
  }

  protected override opens(): void {
    if (this.asked === 0 && this.canMove) this.sound('poke-grandma');
  }

  protected override asks(): void {
    const { says, from } = this.message;
    const side = from === 'grandma' ? -1 : 1;
    this.words.text = says;
    this.thought.width = this.words.node.width + 90;
    this.thought.child('dots').scaleX = -side;
    Object.assign(this.thought, { x: side * 30, scale: 0.3, opacity: 0 });
    tween(this.thought).to(0.3, { scale: 1, opacity: 255 }, 'backOut').start();
    this.loop(from, 'type');
    if (this.asked > 0) this.sound(`ask${this.asked + 1}`);
  }

  /** The emoji fly into the other one's phone, who has an answer to that. */
  protected override async solved(tiles: SlotTile[]): Promise<void> {
    const { from } = this.message;
    const to = others[from];
    const reader = this.child(to);
    this.loop(from, 'rest');
    this.sound('send');
    const goal = { x: reader.x, y: reader.y + 130 };
    await Promise.all(
      tiles.map(({ node }, i) =>
        tween(node)
          .wait(i * 0.08)
          .to(0.4, { ...goal, scale: 0.25, angle: 360 }, 'quadIn')
          .set({ opacity: 0 })
          .play(),
      ),
    );
    const isLast = this.asked === questions.length - 1;
    this.loop(to, this.asked < 2 ? 'cross' : 'glad');
    if (isLast) void this.play('backdrop', 'nightfall');
    void this.move(to, 0.5, { x: reader.x * 0.72 }, 'quadInOut');
    await this.hears(`${this.asked + 1}`);
    if (isLast) await this.makePeace();
    else this.loop(to, 'rest');
  }

  /** The moon is up, and nothing is left to be said. */
  private async makePeace(): Promise<void> {
    for (const name of ['thought', 'slotBoard', 'slots']) void this.move(name, 0.3, { opacity: 0 });
    const embraces = (name: string, x: number) => {
      this.loop(name, 'love');
      return this.move(name, 0.8, { x, y: -420, scale: 1.75 }, 'quadInOut');
    };
    await this.together(embraces('grandma', -100), embraces('grandpa', 100));
    this.show('hearts');
    await this.wait(1);
  }

  protected override missed(): void {
    const { from } = this.message;
    if (this.misses % 2) this.sound(`lost-${others[from]}`);
    else this.sound(`hint${this.asked + 1}`);
  }

  poke(_event: TouchEvent, name: string): void {
    if (this.canMove) this.sound(`poke-${name}`);
  }
}
