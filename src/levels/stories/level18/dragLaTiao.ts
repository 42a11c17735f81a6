import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level18 } from './level18';

/** Everything that can be tasted, and the stroke that has to be pulled out first. */
export class dragLaTiao extends ScenePiece<level18> {
  protected readonly rules: Record<string, Gestures> = {
    ShuTiao: {
      swipe: { to: 'any', over: 120, run: () => this.level.changeLaTiao() },
      tap: () => this.level.sound('offer'),
    },
    Latiao: {
      drop: { 1: () => this.fed() },
      answers: { seller: 'noTeeth' },
      stays: true,
    },
    '*': {
      drop: { 1: () => this.fed() },
      tap: () => this.level.sound('offer'),
      tapTravel: 30,
    },
  };

  /** The finger that pulls the stroke out has the snack in hand. */
  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (this.node.name === 'ShuTiao' && !this.node.active) {
      this.level.piece('La/Latiao').takeOver(event);
    }
  }

  private fed(): void {
    void this.level.jiongEat(this.node.name);
  }
}
