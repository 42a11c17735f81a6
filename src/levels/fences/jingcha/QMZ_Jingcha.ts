// Everybody runs at once: the police for the thieves, the thieves for the corners of the board.
import type { BaseUnit } from '../BaseUnit';
import { FenceLevel } from '../FenceLevel';
import { type Cell, isSame } from '../search';
import { escapeOf, taoPaoPoint } from './chase';

/** However long a way is, it is run in this time. */
const moveAllTime = 2;

export class QMZ_Jingcha extends FenceLevel {
  protected override readonly pause = 0.9;
  private LatelYang?: BaseUnit;

  override onLoad(): void {
    super.onLoad();
    this.LatelYang = this.grid.findLatelYang(this.grid.langUnitArr, this.grid.yangUnitArr);
  }

  protected override setsOut(): void {
    const { grid } = this;
    const { langUnitArr: police, yangUnitArr: thieves } = grid;
    const escapes = thieves.map((thief) => escapeOf(thief, grid));
    for (const officer of police) {
      const free = grid.wayToAny(officer, thieves);
      const way = free.length > 0 ? free : grid.findLatelYangPoint(officer, this.LatelYang);
      if (way.length > 1) this.runs(officer, way, way.length - 1);
      else officer.view?.baiTouAni();
    }
    for (const [i, thief] of thieves.entries()) this.escapes(thief, escapes[i]);
    const isWon = escapes.every(({ length }) => length === 0);
    this.scheduleOnce(() => (isWon ? this.Win(-1) : this.Lose(-1)), 3);
  }

  /** So many cells of a way. */
  private runs(who: BaseUnit, way: Cell[], count: number): void {
    const step = moveAllTime / way.length;
    for (const [i, cell] of way.slice(0, count).entries()) {
      this.scheduleOnce(() => this.grid.changeNodePos(who, cell, step), i * step);
    }
  }

  /** What waits at the corner drives off with the thief. */
  private escapes(thief: BaseUnit, way: Cell[]): void {
    const corner = way.at(-1);
    if (!corner || !thief.m_item) return;
    const { m_item } = thief;
    this.runs(thief, way, way.length);
    const exit = taoPaoPoint(this.grid.ceilxy).findIndex((one) => isSame(one, corner));
    const ride = this.child(`GameArea/exit${exit}`);
    this.scheduleOnce(
      () => {
        this.hide(m_item);
        void this.shift(ride, 0.8, { x: 260 * Math.sign(ride.x) }, 'quadIn');
      },
      (moveAllTime / way.length) * (way.length + 1),
    );
  }
}
