// The countdown of a level, where its host has one.
import { managers } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import { tween } from '../../stage/tween';
import { clockOf, type LinkRules } from './rules';

/** The warning clip is heard for these last seconds. */
const hurry = 5;

export class LinkClock extends Component {
  timeLabel!: Label;
  time = 0;
  /** It runs from the first touch to the end of the level. */
  isStartTime = false;
  /** The tips are open. */
  isHeld = false;
  onEnd = (): void => {};
  private kind: ReturnType<typeof clockOf> = 'hidden';
  private isWarned = false;

  begin({ seconds, timer }: Pick<LinkRules, 'seconds' | 'timer'>, onEnd: () => void): void {
    this.time = seconds;
    this.onEnd = onEnd;
    this.kind = clockOf(timer);
    this.timeLabel.text = `${seconds}`;
    this.node.active = this.kind !== 'hidden';
  }

  override update(dt: number): void {
    if (!this.isStartTime || this.isHeld || this.kind !== 'runs') return;
    this.time -= dt;
    const left = Math.max(0, Math.ceil(this.time));
    if (this.timeLabel.text !== `${left}`) this.tick(left);
    if (left > 0) return;
    this.isStartTime = false;
    this.onEnd();
  }

  private tick(left: number): void {
    this.timeLabel.text = `${left}`;
    if (left >= hurry) return;
    tween(this.timeLabel.node).set({ scale: 1.35 }).to(0.4, { scale: 1 }).start();
    if (!this.isWarned) void managers().soundMgr.playSound('mainSound/daojishi');
    this.isWarned = true;
  }
}
