import type { TouchEvent } from '../../../stage/touch';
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
      hold: { seconds: 0.5, steady: true, run: () => this.pulls() },
      swipe: { to: 'any', over: 50, run: () => this.pulls() },
      tap: () => this.level.isSureClickShi || this.calls('tickles'),
    },
    mi: {
      grab: () => {
        this.isPulled = false;
      },
      drop: { 1: () => this.level.moveShiToTarget() },
      tap: () => this.isPulled || this.level.moveShiToTarget(),
      tapTravel: 30,
      answers: { ren: 'riceReady', shi: 'whiskers' },
      stays: true,
    },
  };

  /** Still in the finger that has pulled it out. */
  private isPulled = false;
  private finger: TouchEvent | undefined;

  override moveComponentStart(event: TouchEvent): void {
    this.finger = event;
    super.moveComponentStart(event);
  }
  override moveComponent(event: TouchEvent): void {
    this.finger = event;
    super.moveComponent(event);
  }

  /** One drag can bring the rice from the kitten into the pot. */
  private pulls(): void {
    if (!this.level.pullOut()) return;
    const rice = this.level.piece('mi') as dragZhuZhou;
    if (this.finger) rice.takeOver(this.finger);
    rice.isPulled = true;
  }

  private calls(line: string): void {
    this.level.sound(line);
  }
}
