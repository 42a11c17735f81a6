import { distance } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level119 } from './level119';

/** The hand and the sun of 提, and the broom that they make. */
export class dragAFanTi extends ScenePiece<level119> {
  /** It has been dragged out of 提. */
  isMove = false;

  protected readonly rules: Record<string, Gestures> = {
    sao: {
      leaps: true,
      drop: { 1: () => void this.level.sweepHorse() },
      answers: { bing_left: 'notMe', bing_right: 'notMe', notice: 'notPaper', menNode: 'notGate' },
      tap: () => this.level.sound('broom'),
      tapTravel: 30,
      stays: true,
    },
    '*': { leaps: true, tap: () => this.level.letPart(this), stays: true },
  };

  /** A finger that has hardly moved takes nothing out, wherever it has touched the part. */
  override moveComponentEnd(event: TouchEvent): void {
    this.isMove ||= this.takesTouch() && distance(event.location, this.startPos) >= 50;
    super.moveComponentEnd(event);
  }
  override moveComponentGone(): void {
    const { node, prePos } = this;
    this.isMove ||= prePos !== null && distance(node.position, prePos) >= 50;
    super.moveComponentGone();
  }
}
