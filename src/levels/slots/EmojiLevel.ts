// Words that somebody would like to say in emoji.
import type { Point } from '../../stage/geometry';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { tween } from '../../stage/tween';
import { SlotsLevel } from './SlotsLevel';
import type { SlotTile } from './SlotTile';

export abstract class EmojiLevel extends SlotsLevel {
  protected override readonly rippleBelow = 62;
  protected override readonly judgesAfter = 0.2;
  protected override readonly leavesSilently = true;
  /** Seconds until the next words come. */
  protected readonly pause: number = 0.2;
  thought!: Node;
  words!: Label;

  /** The words stand above; the dots lead to the side of whoever thinks them. */
  protected async think(words: string, side: 'left' | 'right'): Promise<void> {
    const { thought } = this;
    await this.move(thought, this.pause, { opacity: 0 });
    this.words.text = words;
    thought.width = this.words.node.width + 90;
    thought.child('dots').scaleX = side === 'left' ? 1 : -1;
    await this.move(thought, 0.2, { opacity: 255 });
  }

  /** The answer flies to whoever reads it. */
  protected send(tiles: SlotTile[], goal: Point): void {
    this.sound('send');
    for (const [i, { node }] of tiles.entries()) {
      tween(node)
        .wait(i * 0.08)
        .to(0.4, { ...goal, scale: 0.25, angle: 360 }, 'quadIn')
        .set({ opacity: 0 })
        .start();
    }
  }

  protected override async missed(tiles: SlotTile[]): Promise<void> {
    this.refuse(tiles);
    await this.hears('mainSound/wrong');
    this.sendHome(tiles);
    await this.wait(0.5);
  }
}
