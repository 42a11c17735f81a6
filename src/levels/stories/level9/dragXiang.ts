import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level9 } from './level9';

/** The parts of 相. What they do depends on what has become of it. */
export class dragXiang extends ScenePiece<level9> {
  /** This half has been pulled. */
  isFl = false;
  private isLiftedBeside = false;

  private readonly parts: Record<string, Gestures> = {
    'Xiang/left': this.half('left'),
    'Xiang/right': this.half('right'),
    'Xiang2/left': { stays: true },
    'Xiang2/right': { fixed: true },
    'Xiang2/heng': { tap: () => void this.level.changeWord2(this.node, 'heng2'), stays: true },
    'Xiang2/heng2': { tap: () => void this.level.changeWord2(this.node, 'heng'), stays: true },
    'Xiang3/left': { drop: { 1: () => void this.level.changeWord3() }, joins: true, stays: true },
    'Xiang3/right': {
      drop: { 0: () => void this.level.changeWord3() },
      joins: true,
      tap: () => this.level.onClickHq(),
      tapTravel: 30,
    },
  };

  protected get rules(): Record<string, Gestures> {
    return { '*': this.parts[`${this.node.parent?.name}/${this.node.name}`] };
  }

  /** One finger after the other does as well as two at once. Whoever pulls nothing off taps. */
  private half(to: 'left' | 'right'): Gestures {
    return {
      fixed: true,
      stays: true,
      swipe: { to, over: 50, run: () => this.fl() },
      tap: () => this.isLiftedBeside || void this.level.onClickXiang(),
    };
  }

  override moveComponentEnd(event: TouchEvent): void {
    this.isLiftedBeside = event.kind === 'touchcancel';
    super.moveComponentEnd(event);
  }

  private fl(): void {
    if (this.isFl) return;
    this.isFl = true;
    void this.level.pullApart(this.node);
  }
}
