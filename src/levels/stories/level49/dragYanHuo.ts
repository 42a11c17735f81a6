import { loosen } from '../../../kit/pieces';
import { boxContains, distance } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level49 } from './level49';

/** 火 slides off the bomb, and 讠 comes out of its clock. */
export class dragYanHuo extends ScenePiece<level49> {
  protected readonly rules: Record<string, Gestures> = {
    HuoChild: {
      fixed: true,
      carries: 'parent',
      swipe: { to: 'left', over: 30, atRelease: true, run: () => this.slideOff() },
      tap: () => this.level.clickZha(),
    },
    Yan: {
      carries: 'parent',
      contact: { 1: () => void this.level.changeZha() },
      answers: { zhadan2: 'full' },
      tap: () => this.fall(),
    },
  };

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    const { node, level, startPos } = this;
    const { parent } = node;
    if (!parent?.parent || !this.takesTouch()) return;
    if (node.name === 'HuoChild') {
      loosen(parent);
      parent.x = parent.parent.fromWorld(event.location).x;
    } else if (!level.isStartCount && distance(startPos, event.location) > 10) {
      level.sound('startCount');
      void level.startCount();
    }
  }

  private slideOff(): void {
    this.canMove = false;
    void this.level.changeHuo();
  }

  private get isOverBomb(): boolean {
    return boxContains(this.level.child('zhadan2').worldBox, this.node.worldPosition);
  }

  private fall(): void {
    const { level } = this;
    if (level.isStartCount && !level.isChangeYan) {
      // With the fire gone there is room for it at once.
      if (level.isChangeHuo && this.isOverBomb) level.isChangeYan = true;
      void (level.isChangeYan ? level.changeZha() : level.changeYan());
    } else if (!level.isStartCount) level.sound('takeMe');
  }

  /** Once the clock runs there is no way back. */
  override goHome(): void {
    if (this.node.name === 'HuoChild' || !this.level.isStartCount) super.goHome();
  }
}
