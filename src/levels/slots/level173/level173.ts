// She and he sit far apart and only send emoji. With every message one of them moves up.
import { EmojiLevel } from '../EmojiLevel';
import type { SlotTile } from '../SlotTile';
import { questions } from './questions';

const others = { grandma: 'grandpa', grandpa: 'grandma' } as const;

export class level173 extends EmojiLevel {
  readonly questions = questions;

  private get message() {
    return questions[this.asked];
  }

  protected override opens(): void {
    if (this.asked === 0) this.sound('poke-grandma');
  }

  protected override asks(): Promise<void> {
    const { says, from } = this.message;
    this.loop(from, 'type');
    if (this.asked > 0) this.sound(`ask${this.asked + 1}`);
    return this.think(says, from === 'grandma' ? 'left' : 'right');
  }

  /** The emoji fly into the other one's phone, who has an answer to that. */
  protected override async solved(tiles: SlotTile[]): Promise<void> {
    const { from } = this.message;
    const to = others[from];
    const reader = this.child(to);
    this.loop(from, 'rest');
    this.send(tiles, { x: reader.x, y: reader.y + 130 });
    await this.hears('mainSound/pvb1');
    if (this.isLast) void this.makePeace();
    else {
      this.loop(to, this.asked < 2 ? 'cross' : 'glad');
      void this.move(to, 0.5, { x: reader.x * 0.72 }, 'quadInOut');
    }
    await this.hears(`${this.asked + 1}`);
    if (this.isLast) this.Win(1);
    else this.loop(to, 'rest');
  }

  /** The moon is up, and nothing is left to be said. */
  private async makePeace(): Promise<void> {
    void this.play('backdrop', 'nightfall');
    for (const name of ['thought', 'slotBoard', 'slots']) void this.move(name, 0.3, { opacity: 0 });
    const embraces = (name: string, x: number) => {
      this.loop(name, 'love');
      return this.move(name, 0.8, { x, y: -420, scale: 1.75 }, 'quadInOut');
    };
    await this.together(embraces('grandma', -100), embraces('grandpa', 100));
    this.show('hearts');
  }

  protected override missed(tiles: SlotTile[]): Promise<void> {
    this.sound(`lost-${others[this.message.from]}`);
    return super.missed(tiles);
  }
}
