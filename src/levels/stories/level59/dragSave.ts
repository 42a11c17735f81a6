import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level59 } from './level59';

/** Everything that floats or might: bottles, the ring, and what becomes of the stroke of 瓶. */
export class dragSave extends ScenePiece<level59> {
  protected readonly rules: Record<string, Gestures> = {
    Ping: { drop: { 1: () => this.given() }, tap: () => this.level.clickPing(), tapTravel: 30 },
    PingChild: {
      stuck: () => !this.level.piece('Ping').canMove,
      swipe: { to: 'any', over: 100, run: () => void this.level.changeGai(this.node) },
      tap: () => this.level.clickPing(),
    },
    Quan: { drop: { 1: () => this.given() }, tap: () => this.level.clickQuan(), tapTravel: 30 },
    GuaArea: {
      fixed: true,
      stays: true,
      // Most people rub to and fro without lifting the finger.
      swipe: { to: 'any', over: 100, repeats: true, run: () => void this.level.guaGai() },
    },
    Ping2: {
      stays: true,
      swipe: { to: 'any', over: 35, run: () => this.level.changePing2(this.finger) },
      tap: () => this.level.sound('prize'),
    },
    Ping3: { stays: true, drop: { 1: () => this.given() } },
  };

  private finger: TouchEvent | undefined;

  override moveComponent(event: TouchEvent): void {
    this.finger = event;
    super.moveComponent(event);
  }

  /** Who rubs on while the foil comes off means the next part of it. */
  protected override takesTouch(): boolean {
    return super.takesTouch() || (this.node.name === 'GuaArea' && this.level.isScratching);
  }

  private given(): void {
    if (!this.under) return;
    this.canMove = false;
    this.level.giveObjectToRen(this.node, this.under);
  }

  /** Nobody has taken it. */
  moveToPrePos(): void {
    this.canMove = true;
    if (!this.gestures.stays) this.goHome();
  }
}
