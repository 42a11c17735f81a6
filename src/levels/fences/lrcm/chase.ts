// Hunters go for wolves, wolves for sheep, sheep for cabbages: one cell each, and again.
import type { BaseUnit } from '../BaseUnit';
import type { FenceGrid } from '../FenceGrid';
import { apart } from '../search';

/** Seconds a step. */
export const langMoveSpeed = 0.2;

const areBeside = (some: BaseUnit[], others: BaseUnit[]) =>
  some.some((one) => others.some((other) => apart(one.m_MapPos, other.m_MapPos) <= 1));

export class Chase {
  private readonly LatelLang?: BaseUnit;
  private readonly LatelYang?: BaseUnit;
  private readonly LatelBaiCai?: BaseUnit;

  constructor(private readonly grid: FenceGrid) {
    const { lieRenUnitArr, langUnitArr, yangUnitArr, baiCaiUnitArr } = grid;
    this.LatelLang = grid.findLatelYang(lieRenUnitArr, langUnitArr);
    this.LatelYang = grid.findLatelYang(langUnitArr, yangUnitArr);
    this.LatelBaiCai = grid.findLatelYang(yangUnitArr, baiCaiUnitArr);
  }

  /** Everybody makes a step; tells how it ends, if it does. */
  tick(): 'won' | 'lost' | null {
    const { lieRenUnitArr, langUnitArr, yangUnitArr, baiCaiUnitArr } = this.grid;
    const canEat = this.step(yangUnitArr, baiCaiUnitArr, this.LatelBaiCai);
    const isHunted = this.step(lieRenUnitArr, langUnitArr, this.LatelLang);
    const isInDanger = this.step(langUnitArr, yangUnitArr, this.LatelYang);
    if (areBeside(lieRenUnitArr, langUnitArr) || areBeside(langUnitArr, yangUnitArr)) return 'lost';
    if (isHunted || isInDanger) return null;
    if (areBeside(yangUnitArr, baiCaiUnitArr)) return 'won';
    return canEat ? null : 'lost';
  }

  /** True when somebody is free to get to a target. */
  private step(walkers: BaseUnit[], targets: BaseUnit[], latel?: BaseUnit): boolean {
    const { grid } = this;
    const ways = walkers.map((who) => grid.wayToAny(who, targets));
    const steps = ways.map(([cell], i) => cell ?? this.towardsFence(walkers[i], latel));
    for (const [i, who] of walkers.entries()) {
      const cell = steps[i];
      if (cell) {
        grid.changeUnitToPos(who, cell);
        grid.changeNodePos(who, cell, langMoveSpeed);
      } else who.view?.baiTouAni();
    }
    return ways.some(({ length }) => length > 0);
  }
  /** Nobody steps onto a stake. */
  private towardsFence(who: BaseUnit, target?: BaseUnit) {
    const way = this.grid.findLatelYangPoint(who, target);
    return way.length > 1 ? way[0] : undefined;
  }
}
