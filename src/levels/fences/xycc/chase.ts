// Wolves go for the sheep, sheep for the cabbages. Who finds no way takes a boat; a trap keeps a wolf.
import { type BaseUnit, PowerType } from '../BaseUnit';
import type { FenceGrid } from '../FenceGrid';
import { apart, type Cell, isSame } from '../search';

/** Seconds a step. */
export const gameMoveSpeed = 0.1;

interface Mover {
  unit: BaseUnit;
  way: Cell[];
  /** Can reach nobody, and no boat. Who never had to give up has no such mark. */
  isFail?: boolean;
  isCaught: boolean;
}
interface Boat {
  unit: BaseUnit;
  /** Up to the other bank, or down. */
  dir: 1 | -1;
}

/** What somebody has to show who looks on. */
export interface Onlooker {
  falls(wolf: BaseUnit): void;
  eaten(cabbage: BaseUnit): void;
}

export class Chase {
  /** They walk. */
  isRuning = false;
  private readonly wolves: Mover[];
  private readonly sheep: Mover[];
  private cabbages: BaseUnit[];
  private boats: Boat[];

  constructor(
    private readonly grid: FenceGrid,
    private readonly onlooker?: Onlooker,
  ) {
    const movers = (units: BaseUnit[]): Mover[] =>
      units.map((unit) => ({ unit, way: [], isCaught: false }));
    this.wolves = movers(grid.langUnitArr);
    this.sheep = movers(grid.yangUnitArr);
    this.cabbages = grid.baiCaiUnitArr;
    this.boats = grid.shipUnitArr.map((unit) => {
      const { x, y } = unit.m_MapPos;
      return { unit, dir: this.isWater({ x, y: y - 1 }) ? -1 : 1 };
    });
  }

  /** Everybody makes a step; tells how it ends, if it does. */
  tick(): 'won' | 'lost' | null {
    const { wolves, sheep } = this;
    if (this.isRuning) {
      for (const wolf of wolves) this.LangMove(wolf);
      for (const one of sheep) this.YangMove(one);
      for (const boat of this.boats) this.shipMove(boat);
    }
    const isBeside = (a: Mover, b: Mover) => apart(a.unit.m_MapPos, b.unit.m_MapPos) <= 1;
    if (wolves.some((wolf) => sheep.some((one) => isBeside(wolf, one)))) return 'lost';
    const isOver = [...wolves, ...sheep].every(({ way }) => way.length === 0);
    if (!isOver || !wolves.every(({ isFail }) => isFail)) return null;
    if (this.cabbages.length === 0) return 'won';
    return sheep.every(({ isFail }) => isFail) ? 'lost' : null;
  }

  /** The lowest on a cell is its ground, and next comes what lies there. */
  private lies(cell: Cell): PowerType | undefined {
    return this.grid.getUnitOfPot(cell)[1]?.Power;
  }
  private isWater(cell: Cell): boolean {
    return this.lies(cell) === PowerType.RIVER;
  }

  private goes(unit: BaseUnit, cell: Cell): void {
    this.grid.removeUnitOfPos(unit);
    this.grid.addUnitToPos(unit, cell);
    this.grid.changeNodePos(unit, cell, gameMoveSpeed);
  }

  /** The next step of a way that is still open, or of a new one. */
  private nextOf(mover: Mover, targets: BaseUnit[]): Cell | undefined {
    const { grid } = this;
    // The boat to which it led may have left.
    const isOpen = ([cell]: Cell[]) => cell && grid.isUnitsIsCanGo(grid.getUnitOfPot(cell));
    if (!isOpen(mover.way)) {
      mover.way = [];
      if (!mover.unit.m_isShip && !mover.isFail) this.looks(mover, targets);
    }
    return mover.way.shift();
  }

  private looks(mover: Mover, targets: BaseUnit[]): void {
    const { grid } = this;
    const { unit } = mover;
    mover.way = grid.wayToAny(unit, targets);
    if (mover.way.length > 0) return;
    const boats = this.boats.map((boat) => boat.unit);
    const boat = grid.nearest(unit, boats);
    if (boat) mover.way = grid.getToTargetGoAStarPoints(unit, boat);
    if (mover.way.length > 0) return;
    mover.way = grid.findLatelYangPoint(unit, grid.nearest(unit, targets)).slice(0, -1);
    mover.isFail = true;
  }

  private LangMove(wolf: Mover): void {
    const { unit } = wolf;
    const cell = this.nextOf(wolf, this.grid.yangUnitArr);
    if (!cell) {
      if (!unit.m_isShip) unit.view?.baiTouAni();
      return;
    }
    this.goes(unit, cell);
    if (this.lies(cell) !== PowerType.XIANJING) return;
    Object.assign(wolf, { way: [], isFail: true, isCaught: true });
    this.onlooker?.falls(unit);
  }

  private YangMove(sheep: Mover): void {
    if (sheep.way.length === 0 && this.cabbages.length === 0) return;
    const cell = this.nextOf(sheep, this.cabbages);
    if (!cell) return;
    const isThere = ({ m_MapPos }: BaseUnit) => isSame(m_MapPos, cell);
    for (const cabbage of this.cabbages.filter(isThere)) this.onlooker?.eaten(cabbage);
    this.cabbages = this.cabbages.filter((one) => !isThere(one));
    this.goes(sheep.unit, cell);
  }

  /** With somebody aboard, and until it lands. */
  private shipMove(boat: Boat): void {
    const { x, y } = boat.unit.m_MapPos;
    const [, , ...aboard] = this.grid.getUnitOfPot({ x, y });
    if (aboard.length < 2) return;
    const next = { x, y: y + boat.dir };
    const isUnderWay = this.isWater(next);
    for (const unit of aboard) {
      unit.m_isShip = isUnderWay;
      if (isUnderWay) this.goes(unit, next);
    }
    if (isUnderWay) return;
    this.boats = this.boats.filter((one) => one !== boat);
    // A new bank: all wolves look again, up to the last one that had given up.
    const last = this.wolves.map(({ isFail }) => isFail !== undefined).lastIndexOf(true);
    for (const wolf of this.wolves.slice(0, last + 1)) {
      if (wolf.isCaught) continue;
      wolf.isFail = false;
      this.looks(wolf, this.grid.yangUnitArr);
      this.LangMove(wolf);
    }
  }
}
