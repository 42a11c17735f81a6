// The base of the fence levels: once the player says that the fence stands, everybody starts to walk. A level
// adds its chase.
import { managers } from '../../engines/gameEngine';
import { BoardLevel } from './BoardLevel';
import type { Chase, ChaseShow, Ending } from './chase';
import { type BaseUnit, type FenceGrid, PowerType } from './FenceGrid';
import type { Cell } from './search';
import { cellSize, centreOf, foot } from './space';

export abstract class FenceLevel extends BoardLevel implements ChaseShow {
  private running: Chase | null = null;
  private due = 0;
  /** Who has caught somebody. */
  private eater: PowerType | null = null;

  protected abstract chase(grid: FenceGrid): Chase;

  OnOkBtn(): void {
    if (this.hasBegun || this.hadEnd || this.area.isBusy) return;
    this.hasBegun = true;
    this.area.isOpen = false;
    this.uiBtnsNode.active = false;
    managers().soundMgr.playVibrate();
    this.area.woodOkAniAll();
    this.area.node.child('prints').destroyChildren();
    this.sound('begins');
    for (const [, whom] of this.wants) {
      for (const unit of this.grid.all(whom)) this.walker(unit).act('fear');
    }
    this.running = this.chase(this.grid);
    this.due = 0.6 + 0.05 * this.grid.newWoodUnitArr.length;
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.running || this.hadEnd) return;
    this.due -= dt;
    while (this.due < 1e-6) {
      const { done, value } = this.running.next();
      if (done) {
        this.ended(value);
        return;
      }
      this.due += value;
    }
  }

  protected ended(how: Ending): void {
    const isWon = how === 'won';
    for (const unit of this.grid.units) this.walker(unit).act(this.moodOf(unit, isWon));
    this.sound(isWon ? 'win1' : 'lose');
    const lost = this.eater === PowerType.LIEREN ? 'netted' : this.boast;
    this.sound({ won: 'cheers', lost, hungry: 'starves' }[how]);
    if (isWon) this.Win(2.2);
    else this.Lose(1.6, how === 'hungry' ? '羊很安全，就是肚子饿得咕咕叫' : this.howLost);
  }
  /** What a wolf says that has eaten. */
  protected get boast(): string {
    return 'gloats';
  }
  /** For the lose page, where it was not as usual. */
  protected get howLost(): string | undefined {
    return undefined;
  }
  /** The clip that somebody ends with. */
  protected moodOf({ Power }: BaseUnit, isWon: boolean): string {
    return Power === (isWon ? PowerType.YANG : this.eater) ? 'joy' : 'sad';
  }

  walks(who: BaseUnit, to: Cell, seconds: number): void {
    const { x, y } = centreOf(this.grid.ceilxy, to);
    const cell = cellSize(this.grid.ceilxy);
    // Those who go the same way go side by side.
    const others = this.grid.all(who.Power);
    const beside = (others.indexOf(who) - (others.length - 1) / 2) * 0.44 * cell;
    this.walker(who).moveNode({ x: x + beside, y: y - foot * cell }, seconds);
  }

  refuses(who: BaseUnit): void {
    if (this.walker(who).baiTouAni()) this.sound('no');
  }

  eats(who: BaseUnit, what: BaseUnit): void {
    const eaten = this.nodeOf(what);
    this.eater = who.Power;
    this.walker(who).face(eaten.x);
    this.walker(who).act('eat');
    this.sound('eat');
    eaten.active = false;
    if (what.Power === PowerType.BAICAI) return;
    const cloud = this.area.node.child('zd');
    Object.assign(cloud, { active: true, x: eaten.x, y: eaten.y + 30, zIndex: 2000 });
    void this.play(cloud, 'animation').then(() => this.hide(cloud));
  }
}
