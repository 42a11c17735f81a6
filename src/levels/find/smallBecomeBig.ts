// At first the whole shop is seen, small; zoomed in it is a picture like the others.
import type { Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { WheelEvent } from '../../stage/touch';
import { pressNearest } from './HeldThing';
import type { Bounds } from './levelFindSpriteItemBase';
import { levelFindSpriteItemBaseNew } from './levelFindSpriteItemBaseNew';

const middle: Point = { x: 0, y: 0 };

export class smallBecomeBig extends levelFindSpriteItemBaseNew {
  /** The ground, which reaches beyond the picture. A finger feels it, and may pan to its edges, only while all is small. */
  clickArea: Node | null = null;

  private get isSmall(): boolean {
    return this.node.scaleX <= 1;
  }

  override onLoad(): void {
    super.onLoad();
    const { clickArea: area } = this;
    if (!area) return;
    area.zIndex = -10;
    area.on('touchstart', (event) => pressNearest(this.node, event));
    area.on('wheel', (event) => this.ClickAreaScroll(event));
  }

  override update(): void {
    this.changeType();
    // On a screen that is too high for the whole shop the picture is larger from the start.
    const smallest = this.getMinScale();
    if (this.node.scaleX >= smallest) return;
    this.node.scale = smallest;
    this.fixPos(middle);
  }

  /** Fingers that are spreading on the area when it goes go on. */
  private changeType(): void {
    const { clickArea: area, node, isSmall } = this;
    if (!area || area.active === isSmall) return;
    for (const { id, target } of stage.touch.touches) {
      if (target === area) stage.touch.takeOver(id, node);
    }
    area.active = isSmall;
  }

  override getMinScale(): number {
    const { height = 0 } = this.node.parent ?? {};
    // A wide window shows how the place goes on at the sides; larger, roofs would lie behind the title.
    return Math.max(this.minScale, height / (this.clickArea ?? this.node).height);
  }

  protected override get bounds(): Bounds {
    return this.boundsOf((this.isSmall && this.clickArea) || this.node);
  }

  protected override boundsFor(target: Node): Bounds {
    return target === this.clickArea ? this.bounds : super.boundsFor(target);
  }

  /** Fingers, and the wheel over the ground, change its size alone. */
  protected override pinchTo(scale: number): void {
    this.zoomTo(scale, middle);
  }
  ClickAreaScroll(event: WheelEvent): void {
    event.stopPropagation();
    this.zoomTo(this.node.scaleX + event.scrollY / 10_000, middle);
  }
  override onMapMouseWheeL(event: WheelEvent): void {
    if (!this.clickArea?.active) super.onMapMouseWheeL(event);
  }
}
