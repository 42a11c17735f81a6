// Words that somebody would like to say in emoji.
import type { Point } from '../../stage/geometry';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { tween } from '../../stage/tween';
import { SlotsLevel } from './SlotsLevel';
import type { SlotTile } from './SlotTile';

export abstract class EmojiLevel extends SlotsLevel {
  thought!: Node;
  words!: Label;

  /** The words stand above; the dots lead to the side of whoever thinks them. */
  protected think(words: string, side: 'left' | 'right'): void {
    const { thought } = this;
    this.words.text = words;
    thought.width = this.words.node.width + 90;
    thought.child('dots').scaleX = side === 'left' ? 1 : -1;
    Object.assign(thought, { scale: 0.3, opacity: 0 });
    tween(thought).to(0.3, { scale: 1, opacity: 255 }, 'backOut').start();
  }

  /** The answer flies to whoever reads it, and the thought is off the mind. */
  protected async send(tiles: SlotTile[], goal: Point): Promise<void> {
    this.sound('send');
    void this.move(this.thought, 0.3, { opacity: 0 });
    const flights = tiles.map(({ node }, i) =>
      tween(node)
        .wait(i * 0.08)
        .to(0.4, { ...goal, scale: 0.25, angle: 360 }, 'quadIn')
        .set({ opacity: 0 })
        .play(),
    );
    await Promise.all(flights);
  }
}
