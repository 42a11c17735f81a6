// At first the whole shop is seen, small; zoomed in it is a picture like the others.
import { clamp } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { levelFindSpriteItemBaseNew } from './levelFindSpriteItemBaseNew';

/** From this zoom on only the picture itself is seen. */
const big = 1.5;
const nowhere = { width: 0, height: 0 };

export class smallBecomeBig extends levelFindSpriteItemBaseNew {
  /** What may be seen while the picture is small; it reaches beyond the picture on all sides. */
  clickArea: Node | null = null;

  override onLoad(): void {
    super.onLoad();
    if (!this.clickArea) return;
    this.clickArea.zIndex = -10;
    // Its touches go on to the picture. It stays when the picture grows: hidden, it would let go of
    // the fingers that are spreading on it.
    this.clickArea.on('touchmove', () => {});
  }

  protected override isGround(node: Node): boolean {
    return super.isGround(node) || node === this.clickArea;
  }

  /** On a screen that is too high for the whole shop the picture is larger from the start. */
  override update(): void {
    const smallest = this.getMinScale();
    if (this.node.scaleX >= smallest) return;
    this.node.scale = smallest;
    this.fixPos({ x: 0, y: 0 });
  }

  override getMinScale(): number {
    const { height } = this.node.parent ?? nowhere;
    // A wide window shows how the place goes on at the sides; larger, roofs would lie behind the title.
    return Math.max(this.minScale, height / (this.clickArea ?? this.node).height);
  }

  /** They close in while the picture grows, so that it never jumps. */
  override get bounds() {
    const { node, clickArea: area } = this;
    const { width, height } = node.parent ?? nowhere;
    const scale = node.scaleX;
    const around = area ? clamp((big - scale) / (big - 1), 0, 1) : 0;
    const reach = (side: 'width' | 'height') =>
      (node[side] + around * ((area?.[side] ?? 0) - node[side])) * scale;
    const right = Math.max(0, reach('width') - width) / 2;
    const above = Math.max(0, reach('height') - height) / 2;
    return { left: -right, right, below: -above, above };
  }
}
