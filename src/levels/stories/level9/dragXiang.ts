import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level9 } from './level9';

/** The parts of 相. What they do depends on what has become of it. */
export class dragXiang extends ScenePiece<level9> {
  /** This half has been pulled. */
  isFl = false;

  private readonly parts: Record<string, Gestures> = {
    'Xiang/left': this.half('left'),
    'Xiang/right': this.half('right'),
    'Xiang2/left': {
      answers: { 'Xiang2/right': 'across' },
      tap: () => this.level.sound('across'),
      tapTravel: 30,
    },
    'Xiang2/right': { fixed: true, tap: () => this.level.sound('across') },
    'Xiang2/heng': { tap: () => void this.level.changeWord2(this.node, 'heng2'), stays: true },
    'Xiang2/heng2': { tap: () => void this.level.changeWord2(this.node, 'heng'), stays: true },
    'Xiang3/left': {
      drop: { 1: () => void this.level.changeWord3() },
      tap: () => this.level.sound('empty'),
      tapTravel: 30,
    },
    'Xiang3/right': {
      drop: { 0: () => void this.level.changeWord3() },
      tap: () => void this.level.onClickHq(),
      tapTravel: 30,
    },
  };

  protected get rules(): Record<string, Gestures> {
    return { '*': this.parts[`${this.node.parent?.name}/${this.node.name}`] };
  }

  /** One finger after the other does as well as two at once. */
  private half(to: 'left' | 'right'): Gestures {
    return {
      fixed: true,
      swipe: [
        { to, over: 50, run: () => this.fl() },
        { to: 'any', over: 90, run: () => this.level.sound('apart') },
      ],
      tap: () => this.isFl || void this.level.onClickXiang(),
      tapTravel: 30,
    };
  }

  private fl(): void {
    if (this.isFl) return;
    this.isFl = true;
    void this.level.pullApart(this.node);
  }
}
