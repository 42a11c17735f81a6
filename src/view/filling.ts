/*
 * Cuts a shape down to the filled part of a picture by means of a drawn mask. `show` hangs the
 * mask on the shape once and moves it to the given middle on every call, while `cut` draws it anew
 * only for a changed size or fill value. `hide` takes it off again.
 */
import { type Container, Graphics, type PointData } from 'pixi.js';
import type { Sprite } from '../stage/looks';
import type { Node } from '../stage/node';
import { onChange } from './painter';

/** Lets only a part of a picture be seen. */
export class Filling {
  private readonly mask = new Graphics();

  constructor(
    private readonly look: Sprite,
    private readonly shape: Container,
  ) {}

  show(node: Node, middle: PointData): void {
    const { look, shape, mask } = this;
    if (!shape.mask) {
      shape.addChild(mask);
      shape.mask = mask;
    }
    mask.position.copyFrom(middle);
    this.cut(node, look.fill, look.fillStart, look.fillRange);
  }

  hide(): void {
    const { shape, mask } = this;
    if (!shape.mask) return;
    shape.mask = null;
    // Without its task it would be a white area.
    shape.removeChild(mask);
  }

  private readonly cut = onChange(({ width, height }) => {
    const { mask } = this;
    const { fill, fillStart: start, fillRange: range } = this.look;
    // As a share of the size, counted from the middle: with start 0 and range 0.3, 'right' covers
    // -0.5 to -0.2, 'left' 0.2 to 0.5.
    const from = fill === 'right' || fill === 'down' ? start - 0.5 : 0.5 - start - range;
    mask.clear();
    if (fill === 'round') {
      const angle = (start - 0.25) * 2 * Math.PI;
      // Half the diagonal, so that the sector reaches the corners.
      const radius = Math.hypot(width, height) / 2;
      mask.moveTo(0, 0).arc(0, 0, radius, angle, angle + range * 2 * Math.PI, range < 0);
    } else if (fill === 'left' || fill === 'right') {
      mask.rect(width * from, -height / 2, width * range, height);
    } else {
      mask.rect(-width / 2, height * from, width, height * range);
    }
    mask.fill('#fff');
  });
}
