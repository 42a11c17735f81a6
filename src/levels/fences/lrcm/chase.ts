// Hunters go for wolves, wolves for sheep, sheep for cabbages: one cell each, and again.
import type { Chase, ChaseShow } from '../chase';
import { type BaseUnit, type FenceGrid, PowerType } from '../FenceGrid';
import { apart } from '../search';

const langMoveSpeed = 0.3;

const isBeside = (some: BaseUnit[], others: BaseUnit[]) =>
  some.some((one) => others.some((other) => apart(one.m_MapPos, other.m_MapPos) <= 1));

export function* chase(grid: FenceGrid, show: ChaseShow): Chase {
  const [hunters, wolves, sheep, cabbages] = [
    PowerType.LIEREN,
    PowerType.LANG,
    PowerType.YANG,
    PowerType.BAICAI,
  ].map((kind) => grid.all(kind));

  /** Everybody of a kind makes a step; true when somebody is free to get there. */
  const step = (walkers: BaseUnit[], targets: BaseUnit[]): boolean => {
    const ways = walkers.map((who) => grid.wayToAny(who, targets));
    for (const [i, who] of walkers.entries()) {
      const [cell] = ways[i].length > 0 ? ways[i] : grid.findLatelYangPoint(who, targets);
      if (cell) {
        who.m_MapPos = cell;
        show.walks(who, cell, langMoveSpeed);
      } else show.refuses(who);
    }
    return ways.some(({ length }) => length > 0);
  };

  for (;;) {
    const canEat = step(sheep, cabbages);
    const isHunted = step(hunters, wolves);
    const isInDanger = step(wolves, sheep);
    yield langMoveSpeed;
    for (const [some, others] of [
      [hunters, wolves],
      [wolves, sheep],
    ]) {
      const eater = some.find((one) => isBeside([one], others));
      const eaten = others.find((one) => eater && isBeside([eater], [one]));
      if (!eater || !eaten) continue;
      show.eats(eater, eaten);
      yield 1;
      return 'lost';
    }
    if (isHunted || isInDanger) continue;
    const eater = sheep.find((one) => isBeside([one], cabbages));
    const cabbage = cabbages.find((one) => eater && isBeside([eater], [one]));
    if (eater && cabbage) {
      show.eats(eater, cabbage);
      yield 1;
      return 'won';
    }
    if (!canEat) return 'hungry';
  }
}
