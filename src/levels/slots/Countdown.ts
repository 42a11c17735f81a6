// Seconds left, in hosts where they count. Elsewhere nobody sees them.
import { device } from '../../engines/device';
import { gameEngine, managers } from '../../engines/gameEngine';
import { GAME_EVENT } from '../../Game/Enum';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import { tween } from '../../stage/tween';
import { TileLevel } from './TileLevel';

const hurry = 10;
/** The last seconds are heard, where a level wants that. */
const last = 4;

/**
 * Each update takes time off, show puts it on the label, and at zero the level is told once. A
 * pause holds both the time and the ticking sound.
 */
export class Countdown extends Component {
  seconds = 60;
  /** Apps count too; otherwise only hosts of small games. */
  everywhere = false;
  /** Some wait for the first touch. */
  counts = true;
  label: Label | null = null;
  ticks = false;
  private isHeld = false;
  private ticking: number | undefined;

  override onLoad(): void {
    const { platform } = device;
    const isSmallHost = ['oppo', 'vivo'].includes(platform) || platform.startsWith('bytedance');
    // With everywhere set, just 'browser' hides it; otherwise it needs oppo, vivo or a name that
    // begins with bytedance.
    this.node.active = this.everywhere ? platform !== 'browser' : isSmallHost;
    gameEngine.on(GAME_EVENT.GAME_PAUSE, () => this.hold(true), this);
    gameEngine.on(GAME_EVENT.GAME_RESUME, () => this.hold(false), this);
    this.show();
  }
  private hold(isHeld: boolean): void {
    this.isHeld = isHeld;
    if (isHeld) managers().soundMgr.pauseSound(this.ticking);
    else managers().soundMgr.resumeSound(this.ticking);
  }

  private show(): void {
    const { label } = this;
    // Rounded up, so 3.2 seconds left read 4, and 0 appears only when time is over.
    const left = Math.ceil(this.seconds);
    if (!label || label.text === `${left}`) return;
    // Reached only when the shown number changes, not each frame, so the sound and the pop below
    // start once per second shown.
    label.text = `${left}`;
    if (left === last && this.ticks) void this.tick();
    if (left <= hurry) tween(label.node).set({ scale: 1.3 }).to(0.4, { scale: 1 }).start();
  }

  private async tick(): Promise<void> {
    this.ticking = await managers().soundMgr.playSound('mainSound/daojishi');
  }

  override update(dt: number): void {
    const level = this.node.getAbove(TileLevel);
    if (!this.counts || this.isHeld || !level || level.hadEnd) return;
    // Stops at 0 however long the last frame was.
    this.seconds = Math.max(0, this.seconds - dt);
    this.show();
    if (this.seconds > 0) return;
    // Cleared first, so that later updates return early and timeIsUp isn't called again.
    this.counts = false;
    level.timeIsUp();
  }
}
