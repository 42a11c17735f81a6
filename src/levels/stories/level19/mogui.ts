/*
 * Moves the demon along a table of legs from x = -151 to 227 and decides what happens when he
 * meets something. The keys 1, 2 and 3 in meets are the first box numbers of the man, the cabinet
 * and the coin in the scene.
 */
import { ChaseActor, type Leg } from '../chase/ChaseActor';
import type { level19 } from './level19';

/**
 * The extras are spread last, so they override the defaults: the first two legs bring their own
 * clip, the other three keep this one.
 */
const hops = (x: number, more: Partial<Leg> = {}): Leg => ({
  x,
  rest: 0.3,
  seconds: 0.3,
  clip: 'MoGui_YiDong_03',
  ...more,
});

/** The demon comes nearer every four seconds, and at once when somebody taps him. */
export class mogui extends ChaseActor<level19> {
  protected readonly legs = [
    hops(-151, { clip: 'MoGui_YiDong_01', after: 'MoGui_YiDong_01_2', says: 'guiShout1' }),
    hops(-58, { clip: 'MoGui_YiDong_02', after: 'MoGui_YiDong_02_2', says: 'guiShout2' }),
    hops(27),
    hops(127),
    hops(227),
  ];
  protected readonly idle = 'MoGui_Stand';
  protected readonly first = 4;
  protected readonly interval = 4;
  protected readonly meets = {
    1: () => this.takes(() => this.level.playerDead()),
    2: () => void this.level.killGuiZi(),
    3: () => this.takes(() => this.level.touchMoney()),
  };
  canClickMg = true;

  private takes(act: () => Promise<void>): void {
    // His own hop has to end first, because touchMoney moves the same node.
    this.stopTween();
    void act();
  }

  override doMove(): Promise<void> {
    this.canClickMg = false;
    return super.doMove();
  }
  protected override arrive(): void {
    this.canClickMg = true;
  }

  clickMg(): void {
    const { level } = this;
    // A tap counts only between hops: doMove clears canClickMg and arrive sets it again.
    if (!level.canMove || !this.canClickMg || this.stopMove || level.hadEnd) return;
    level.sound('hurry');
    void this.doMove();
    this.autoMove();
  }
}
