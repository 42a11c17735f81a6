import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level18 } from './level18';

/** Everything that can be tasted, and the stroke that has to be pulled out first. */
export class dragLaTiao extends ScenePiece<level18> {
  protected readonly rules: Record<string, Gestures> = {
    ShuTiao: {
      swipe: { to: 'any', over: 120, run: () => this.level.changeLaTiao() },
      tap: () => this.level.sound('loose'),
    },
    Latiao: { drop: { 1: () => this.fed() }, stays: true },
    '*': {
      drop: { 1: () => this.fed() },
      tap: () => this.level.sound(this.node.name === 'La' ? 'loose' : 'no'),
      tapTravel: 30,
    },
  };

  private fed(): void {
    void this.level.jiongEat(this.node.name);
  }
}
