// The board: what lies on its cells, who stands on them, and the stakes that the player has put there.
import { apart, type Cell, findWay, isSame } from './search';

export enum PowerType {
  KONG = 1,
  /** Who hunts: a wolf, the police. */
  LANG,
  /** Who is hunted: a sheep, a thief. */
  YANG,
  WOOD,
  BRIDGE,
  RIVER,
  SHIP,
  BAICAI,
  LIEREN,
  XIANJING = 12,
}

/** What a letter of a board stands for. "*" is grass where the solution has a stake. */
const letters: Record<string, PowerType> = {
  '.': PowerType.KONG,
  '*': PowerType.KONG,
  '~': PowerType.RIVER,
  '=': PowerType.BRIDGE,
  '#': PowerType.WOOD,
  x: PowerType.XIANJING,
  w: PowerType.LANG,
  s: PowerType.YANG,
  h: PowerType.LIEREN,
  c: PowerType.BAICAI,
  b: PowerType.SHIP,
};
const lying = [PowerType.RIVER, PowerType.BRIDGE, PowerType.WOOD, PowerType.XIANJING];

/** Somebody or something that stands on a cell. */
export class BaseUnit {
  /** Aboard a boat. */
  m_isShip = false;

  constructor(
    readonly Power: PowerType,
    public m_MapPos: Cell,
  ) {}
}

/** Somewhere to go. */
export type Placed = Pick<BaseUnit, 'm_MapPos'>;

/** A board as it is written: a letter a cell, the upper row first. */
export interface Board {
  map: string;
  /** How many stakes the player has. */
  maxMutouNum: number;
}

export class FenceGrid {
  readonly ceilxy: Cell;
  readonly units: BaseUnit[] = [];
  /** The player's stakes, in the order in which they were put. */
  newWoodUnitArr: Cell[] = [];
  /** Where the stored solution has its stakes. */
  readonly solution: Cell[] = [];
  /** Those that stand from the start. */
  readonly woodUnitArr: Cell[] = [];
  private readonly ground: PowerType[];

  constructor(readonly board: Board) {
    const rows = board.map.trim().split('\n').reverse();
    this.ceilxy = { x: rows[0].length, y: rows.length };
    this.ground = rows.flatMap((row, y) =>
      [...row].map((letter, x) => {
        const kind = letters[letter];
        if (letter === '*') this.solution.push({ x, y });
        if (kind === PowerType.WOOD) this.woodUnitArr.push({ x, y });
        if (lying.includes(kind)) return kind;
        if (kind !== PowerType.KONG) this.units.push(new BaseUnit(kind, { x, y }));
        return kind === PowerType.SHIP ? PowerType.RIVER : PowerType.KONG;
      }),
    );
  }

  get curMutouNum(): number {
    return this.board.maxMutouNum - this.newWoodUnitArr.length;
  }

  isOnBoard({ x, y }: Cell): boolean {
    return x >= 0 && x < this.ceilxy.x && y >= 0 && y < this.ceilxy.y;
  }
  /** What lies on a cell; nothing off the board. */
  groundAt(cell: Cell): PowerType | undefined {
    return this.isOnBoard(cell) ? this.ground[cell.y * this.ceilxy.x + cell.x] : undefined;
  }
  unitAt(cell: Cell): BaseUnit | undefined {
    return this.units.find(({ m_MapPos }) => isSame(m_MapPos, cell));
  }
  all(kind: PowerType): BaseUnit[] {
    return this.units.filter(({ Power }) => Power === kind);
  }

  // ---- stakes

  /** What else a stake is refused for. */
  stakeVeto: (cell: Cell) => boolean = () => false;

  canTakeStake(cell: Cell): boolean {
    return this.groundAt(cell) === PowerType.KONG && !this.unitAt(cell) && !this.stakeVeto(cell);
  }
  private lay(kind: PowerType, { x, y }: Cell): void {
    this.ground[y * this.ceilxy.x + x] = kind;
  }
  /** False when there is none left, or no place for it. */
  createrWoodNode(cell: Cell): boolean {
    if (this.curMutouNum === 0 || !this.canTakeStake(cell)) return false;
    this.lay(PowerType.WOOD, cell);
    this.newWoodUnitArr.push(cell);
    return true;
  }
  /** Gives one of the player's stakes back. */
  takeBack(cell: Cell): boolean {
    const place = this.newWoodUnitArr.findIndex((stake) => isSame(stake, cell));
    if (place < 0) return false;
    this.newWoodUnitArr.splice(place, 1);
    this.lay(PowerType.KONG, cell);
    return true;
  }

  // ---- ways

  /** A boat carries over the water; else water and stakes bar the way. */
  isUnitsIsCanGo(x: number, y: number): boolean {
    const kind = this.ground[y * this.ceilxy.x + x];
    return kind === PowerType.RIVER ? this.hasBoat({ x, y }) : kind !== PowerType.WOOD;
  }

  private hasBoat(cell: Cell): boolean {
    return this.all(PowerType.SHIP).some(({ m_MapPos }) => isSame(m_MapPos, cell));
  }

  getToTargetGoAStarPoints(from: Cell, to: Cell): Cell[] {
    return findWay(from, to, this.ceilxy, (x, y) => this.isUnitsIsCanGo(x, y));
  }

  /** The shortest free way to one of several; the first of equals. */
  wayToAny({ m_MapPos }: Placed, targets: Placed[]): Cell[] {
    const ways = targets.map((one) => this.getToTargetGoAStarPoints(m_MapPos, one.m_MapPos));
    return ways
      .filter(({ length }) => length > 0)
      .reduce((best, way) => (way.length < best.length || best.length === 0 ? way : best), []);
  }

  /** Up to the stake that bars the straight way most, for those who find no other. */
  findLatelYangPoint(who: Placed, targets: Placed[]): Cell[] {
    const from = who.m_MapPos;
    const to = nearest(who, targets)?.m_MapPos ?? from;
    const distances = new Map(
      [...this.woodUnitArr, ...this.newWoodUnitArr].map((stake) => [
        stake,
        fromLine(stake, from, to),
      ]),
    );
    for (const [stake] of [...distances].sort(([, a], [, b]) => a - b)) {
      this.lay(PowerType.KONG, stake);
      const way = this.getToTargetGoAStarPoints(from, stake);
      this.lay(PowerType.WOOD, stake);
      if (way.length > 0) return way.slice(0, -1);
    }
    return [];
  }
}

/** From a cell to the nearest point between two others. */
function fromLine(cell: Cell, from: Cell, to: Cell): number {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const along = ((cell.x - from.x) * dx + (cell.y - from.y) * dy) / (dx * dx + dy * dy || 1);
  const share = Math.max(0, Math.min(1, along));
  return apart(cell, { x: from.x + dx * share, y: from.y + dy * share });
}

/** The first of equals. */
export const nearest = <T extends Placed>({ m_MapPos }: Placed, all: T[]): T | undefined => {
  const far = (one: T) => apart(one.m_MapPos, m_MapPos);
  return [...all].sort((a, b) => far(a) - far(b))[0];
};
