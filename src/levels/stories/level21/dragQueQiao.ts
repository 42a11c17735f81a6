import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level21 } from './level21';

/** The bird (鸟) of 鹊, which is carried as a whole, and the ladder in its 日. */
export class dragQueQiao extends ScenePiece<level21> {
  protected readonly rules: Record<string, Gestures> = {
    niaoMove: {
      carries: 'parent',
      drop: { 1: () => void this.level.changeNiao() },
      answers: { NiuLang: 'toHer', gap: 'weaver' },
      tap: () => this.level.sound('toHer'),
      tapTravel: 30,
    },
    TiNode: {
      fixed: true,
      swipe: [
        { to: 'up', over: 50, run: () => this.stretches(!this.level.isShowTz) },
        { to: 'any', over: 50, run: () => this.stretches(true) },
      ],
      tap: () => this.level.sound(this.level.isShowTz ? 'ladder' : 'pull'),
    },
  };

  /** However it is pulled, it comes down; up it goes only from there. */
  private stretches(isDown: boolean): void {
    const { level } = this;
    if (isDown === level.isShowTz) level.sound('ladder');
    else void (isDown ? level.showTizi() : level.hideTizi());
  }
}
