import { wiggle } from '../../kit/wiggle';
import { Component } from '../../stage/component';
import { Sprite } from '../../stage/looks';
import { Node } from '../../stage/node';
import { tween } from '../../stage/tween';

/** Where the characters hang that were found. */
export class Board extends Component {
  slots: Node[] = [];
  private readonly hung = new Map<string, Node>();

  /** Shows a character in the next place, as large as that allows. */
  fill(character: string, picture: string): void {
    const slot = this.slots[this.hung.size];
    this.hung.set(character, slot);
    const image = new Node('copyLabel001');
    image.add(Sprite, { picture });
    slot.addChild(image);
    const { width, height } = image;
    const scale = Math.min(1, (slot.width * 0.9) / width, (slot.height * 0.86) / height);
    Object.assign(image, { y: 3, scale: scale * 0.4 });
    tween(image).to(0.25, { scale }, 'backOut').start();
  }

  /** Takes a character over from where it is, as large as its place allows. */
  async hang(character: string, found: Node): Promise<void> {
    const slot = this.slots[this.hung.size];
    this.hung.set(character, slot);
    const { worldPosition, scale } = found;
    slot.addChild(found);
    found.worldPosition = worldPosition;
    const small = Math.min(
      0.4,
      (slot.width * 0.9) / found.width,
      (slot.height * 0.86) / found.height,
    );
    found.scale = scale;
    await tween(found).to(0.45, { x: 0, y: 3, scale: small }, 'quadInOut').play();
    wiggle(slot, 8);
  }

  /** Points to one that hangs there already. */
  point(character: string): void {
    const slot = this.hung.get(character);
    if (!slot) return;
    slot.zIndex = 1;
    tween(slot).to(0.15, { scale: 1.5 }, 'backOut').wait(0.5).to(0.2, { scale: 1 }).start();
  }

  cheer(): void {
    for (const [i, slot] of this.slots.entries()) {
      tween(slot)
        .wait(i * 0.06)
        .by(0.16, { y: 16 }, 'quadOut')
        .by(0.16, { y: -16 }, 'quadIn')
        .repeat(2)
        .start();
    }
  }
}
