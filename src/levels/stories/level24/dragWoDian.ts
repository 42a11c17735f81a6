import { distance } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level24 } from './level24';

/** The dot of 我 is a stone. It stays in his hand until he throws it over to the dog. */
export class dragWoDian extends ScenePiece<level24> {
  protected readonly rules: Record<string, Gestures> = {
    WoDian: { fixed: true, tap: () => this.level.sound('stone'), tapTravel: 30 },
  };

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    const { location } = event;
    const rise = location.y - this.startPos.y;
    const isThrow = location.x > this.startPos.x && rise > 0 && rise < 80;
    if (isThrow && distance(location, this.startPos) > 50) void this.level.dragDian();
  }
}
