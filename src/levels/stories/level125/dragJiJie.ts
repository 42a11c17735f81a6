import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level125 } from './level125';

/** Whoever and whatever is pushed to the left: the next season comes. */
export class dragJiJie extends ScenePiece<level125> {
  protected readonly rules: Record<string, Gestures> = {
    bgs: { fixed: true, tap: () => this.level.clickSeason() },
    HuaNode: { fixed: true, tap: () => this.level.clickHua() },
    YuanNode: { fixed: true, tap: () => void this.level.playAnimEvent(), tapTravel: 30 },
  };

  /** A finger that goes on brings one season after the other. */
  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    const left = this.startPos.x - event.location.x;
    const aside = Math.abs(this.startPos.y - event.location.y);
    if (left > 80 && left > aside && this.takesTouch()) void this.level.moveBG();
  }
}
