// At first the whole shop is seen, small; zoomed in it is a picture like the others.
import type { Node } from '../../stage/node';
import { levelFindSpriteItemBaseNew } from '../find/levelFindSpriteItemBaseNew';

const nowhere = { width: 0, height: 0 };

export class smallBecomeBig extends levelFindSpriteItemBaseNew {
  /** What may be seen while the picture is small; it reaches beyond the picture. */
  clickArea: Node | null = null;

  override onLoad(): void {
    super.onLoad();
    if (!this.clickArea) return;
    this.clickArea.zIndex = -10;
    // Its touches go on to the picture. It stays when the picture grows: hidden, it would let go of
    // the fingers that are spreading on it.
    this.clickArea.on('touchmove', () => {});
  }

  /** On a screen that is too wide for the whole shop the picture is larger from the start. */
  override update(): void {
    const smallest = this.getMinScale();
    if (this.node.scaleX >= smallest) return;
    this.node.scale = smallest;
    this.fixPos({ x: 0, y: 0 });
  }

  override getMinScale(): number {
    const { width, height } = this.node.parent ?? nowhere;
    const area = this.clickArea ?? this.node;
    return Math.max(this.minScale, width / area.width, height / area.height);
  }

  protected override get bounds() {
    const { clickArea: area, node } = this;
    const { width, height } = node.parent ?? nowhere;
    const scale = node.scaleX;
    if (!area || (scale > 1 && node.height * scale >= height)) return super.bounds;
    return {
      left: width / 2 - (area.x + area.width / 2) * scale,
      right: -width / 2 - (area.x - area.width / 2) * scale,
      below: height / 2 - (area.y + area.height / 2) * scale,
      above: -height / 2 - (area.y - area.height / 2) * scale,
    };
  }
}
