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
        { to: 'down', over: 50, run: () => this.level.isShowTz || void this.level.showTizi() },
        { to: 'up', over: 50, run: () => this.level.isShowTz && void this.level.hideTizi() },
      ],
      tap: () => this.level.sound(this.level.isShowTz ? 'ladder' : 'pull'),
    },
  };
}
