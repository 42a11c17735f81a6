import { managers } from '../../../engines/gameEngine';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures, Swipe } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { SunLevel } from './SunLevel';

/** The lower half of 羿. It slides to its archer; then it is drawn and let go. */
export class dragBow extends ScenePiece<SunLevel> {
  /** It is in his hands. */
  isInKC = false;
  /** The string is drawn, and the next finger that is lifted shoots. */
  canShoot = false;
  private bowSound: Promise<number | undefined> | null = null;

  protected get rules(): Record<string, Gestures> {
    const { isInKC } = this;
    return { '*': { stays: true, fixed: isInKC, drop: isInKC ? {} : { 1: () => this.isTaken() } } };
  }

  private isTaken(): void {
    this.isInKC = true;
    this.level.takeBow(this.node);
  }

  override moveComponent(event: TouchEvent): void {
    const { level, node, startPos } = this;
    const { y } = node;
    super.moveComponent(event);
    if (!this.isInKC) node.y = y;
    else if (level.canShoot && startPos.y - event.location.y > 50) this.draw();
  }

  private draw(): void {
    const { level } = this;
    if (!this.canShoot) this.bowSound = managers().soundMgr.playSound(level.pathOf('bow'));
    this.canShoot = true;
    level.showString('Line_Stand02');
  }

  override moveComponentEnd(event: TouchEvent): void {
    super.moveComponentEnd(event);
    if (this.canShoot) void this.letGo();
  }

  /** The string goes back, and no arrow flies. */
  override moveComponentGone(): void {
    super.moveComponentGone();
    if (!this.canShoot) return;
    this.canShoot = false;
    this.relax();
    this.level.showString('Line_Stand');
  }

  private relax(): void {
    const { soundMgr } = managers();
    void this.bowSound?.then((id) => soundMgr.stopSound(id));
  }

  private async letGo(): Promise<void> {
    const { level } = this;
    this.relax();
    // While another shot is on its way, the string waits for the next finger.
    level.showString(level.canShoot ? 'Line' : 'Line_Stand');
    if (!level.canShoot) return;
    this.canShoot = false;
    level.sound('shoot');
    await level.wait(0.3);
    await level.ShootSun();
  }
}

/** The same bow, and on it an arrow that can be taken off: upwards, or to a side along its stroke. */
export class dragBow2 extends dragBow {
  protected override get rules(): Record<string, Gestures> {
    const run = () => void this.level.setIsAlong();
    const away: Swipe[] = [
      { to: 'up', over: 30, run },
      { to: 'left', over: 40, straight: true, run },
      { to: 'right', over: 40, straight: true, run },
    ];
    return { ...super.rules, yi_3: { fixed: true, stays: true, swipe: away } };
  }
}
