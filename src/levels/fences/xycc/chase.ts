// Wolves go for the sheep, sheep for the cabbages. Who finds no way takes a boat; a trap keeps a wolf.
import type { Chase, ChaseShow } from '../chase';
import { type BaseUnit, type FenceGrid, nearest, PowerType } from '../FenceGrid';
import { apart, type Cell, isSame } from '../search';

const gameMoveSpeed = 0.32;

export interface TrapShow extends ChaseShow {
  /** Falls into a trap. */
  falls(who: BaseUnit): void;
}

interface Walker {
  unit: BaseUnit;
  way: Cell[];
  /** Can reach nobody, and no boat. */
  isFailed: boolean;
  isCaught: boolean;
}
interface Boat {
  unit: BaseUnit;
  /** Down to the other bank, or up. */
  dir: 1 | -1;
}

export function* chase(grid: FenceGrid, show: TrapShow): Chase {
  const walkers = (kind: PowerType): Walker[] =>
    grid.all(kind).map((unit) => ({ unit, way: [], isFailed: false, isCaught: false }));
  const [wolves, sheep] = [walkers(PowerType.LANG), walkers(PowerType.YANG)];
  const cabbages = grid.all(PowerType.BAICAI);
  const isWater = ({ x, y }: Cell) => grid.groundAt({ x, y }) === PowerType.RIVER;
  const below = ({ x, y }: Cell, by = -1): Cell => ({ x, y: y + by });
  let boats = grid
    .all(PowerType.SHIP)
    .map((unit): Boat => ({ unit, dir: isWater(below(unit.m_MapPos)) ? -1 : 1 }));

  const moves = (unit: BaseUnit, cell: Cell) => {
    unit.m_MapPos = cell;
    show.walks(unit, cell, gameMoveSpeed);
  };

  function looks(walker: Walker, targets: BaseUnit[]): void {
    const { unit } = walker;
    walker.way = grid.wayToAny(unit, targets);
    if (walker.way.length > 0) return;
    const boat = nearest(
      unit,
      boats.map((one) => one.unit),
    );
    if (boat) walker.way = grid.getToTargetGoAStarPoints(unit.m_MapPos, boat.m_MapPos);
    if (walker.way.length > 0) return;
    walker.way = grid.findLatelYangPoint(unit, targets);
    walker.isFailed = true;
  }

  /** A step on the way, or a look for a new one. */
  function step(walker: Walker, targets: BaseUnit[]): void {
    const { unit } = walker;
    if (unit.m_isShip || walker.isCaught) return;
    const isOpen = ([cell]: Cell[]) => cell && grid.isUnitsIsCanGo(cell.x, cell.y);
    if (!isOpen(walker.way)) {
      walker.way = [];
      if (!walker.isFailed) looks(walker, targets);
    }
    const cell = walker.way.shift();
    if (cell) moves(unit, cell);
    else show.refuses(unit);
  }

  function hunts(wolf: Walker): void {
    step(wolf, grid.all(PowerType.YANG));
    if (wolf.isCaught || grid.groundAt(wolf.unit.m_MapPos) !== PowerType.XIANJING) return;
    Object.assign(wolf, { way: [], isFailed: true, isCaught: true });
    show.falls(wolf.unit);
  }

  function grazes({ unit }: Walker): void {
    const found = cabbages.findIndex(({ m_MapPos }) => isSame(m_MapPos, unit.m_MapPos));
    if (found >= 0) show.eats(unit, cabbages.splice(found, 1)[0]);
  }

  function sails({ unit, dir }: Boat): void {
    const aboard = [...wolves, ...sheep].filter((one) => isSame(one.unit.m_MapPos, unit.m_MapPos));
    if (aboard.length === 0) return;
    const next = below(unit.m_MapPos, dir);
    if (isWater(next)) {
      for (const one of [unit, ...aboard.map((walker) => walker.unit)]) {
        one.m_isShip = true;
        moves(one, next);
      }
      return;
    }
    for (const one of aboard) one.unit.m_isShip = false;
    boats = boats.filter((boat) => boat.unit !== unit);
    // A new bank: who had given up looks again.
    for (const wolf of wolves) {
      if (!wolf.isFailed || wolf.isCaught) continue;
      wolf.isFailed = false;
      hunts(wolf);
    }
  }

  for (;;) {
    for (const wolf of wolves) hunts(wolf);
    for (const one of sheep) {
      if (cabbages.length > 0 || one.way.length > 0) step(one, cabbages);
      grazes(one);
    }
    for (const boat of boats) sails(boat);
    yield gameMoveSpeed;
    for (const wolf of wolves) {
      const prey = sheep.find(({ unit }) => apart(unit.m_MapPos, wolf.unit.m_MapPos) <= 1);
      if (!prey) continue;
      show.eats(wolf.unit, prey.unit);
      yield 1;
      return 'lost';
    }
    const isOver = [...wolves, ...sheep].every(({ way }) => way.length === 0);
    if (!isOver || !wolves.every(({ isFailed }) => isFailed)) continue;
    if (cabbages.length === 0) return 'won';
    if (sheep.every(({ isFailed }) => isFailed)) return 'hungry';
  }
}
