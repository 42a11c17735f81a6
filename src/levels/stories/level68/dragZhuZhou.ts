import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level68 } from './level68';

/** What stands around the pot, and the rice that has to come out of 咪 first. */
export class dragZhuZhou extends ScenePiece<level68> {
  protected readonly rules: Record<string, Gestures> = {
    jiao: { drop: { 1: () => this.level.moveJiaoToTarget() }, tap: () => this.calls('hot') },
    yan: { drop: { 1: () => this.level.moveYanToTarget() }, tap: () => this.calls('salt') },
    shi: {
      // Without its rice it stays where it is.
      stuck: () => this.level.isSureClickShi,
      drop: { 1: () => this.level.isSureClickShi || this.level.moveShiToTarget() },
      tap: () => this.calls(this.level.isSureClickShi ? 'whiskers' : 'miao'),
    },
    wei: {
      fixed: true,
      hold: { seconds: 0.5, steady: true, run: () => this.level.pullOut() },
      swipe: { to: 'any', over: 50, run: () => this.level.pullOut() },
      tap: () => this.calls('tickles'),
    },
    mi: {
      drop: { 1: () => this.level.moveShiToTarget() },
      tap: () => this.level.moveShiToTarget(),
      tapTravel: 30,
      stays: true,
    },
  };

  private calls(line: string): void {
    this.level.sound(line);
  }
}
