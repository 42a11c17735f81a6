// The board: a grid of cells, who and what is on them, and the ways between them.
import { between, distance, type Point } from '../../stage/geometry';
import { BaseUnit, PowerType } from './BaseUnit';
import { type Cell, findWay } from './search';
import { cellSize } from './space';

/** What a letter of a board stands for, the lowest first. "*" is grass where the solution has a stake. */
const letters: Record<string, PowerType[]> = {
  '.': [],
  '*': [],
  '~': [PowerType.RIVER],
  '=': [PowerType.BRIDGE],
  '#': [PowerType.WOOD],
  x: [PowerType.XIANJING],
  w: [PowerType.LANG],
  s: [PowerType.YANG],
  h: [PowerType.LIEREN],
  c: [PowerType.BAICAI],
  b: [PowerType.RIVER, PowerType.SHIP],
};

/** A board as it is written: a letter a cell, the upper row first. */
export interface Board {
  map: string;
  /** How many stakes the player has. */
  maxMutouNum: number;
  /** Where in its cell somebody stands. */
  cellAnchor: 'BottomCentre' | 'Centre';
  /** What comes to a cell takes the place of what is there, or joins it. */
  bindMode?: 'Replace' | 'Append';
  /** What keeps a stake off its cell. */
  stakeBlockingKinds?: PowerType[];
  /** What opens a cell though water or a stake is there. */
  passOverrideKinds?: PowerType[];
}

const keyOf = ({ x, y }: Cell) => `${x}-${y}`;

export class FenceGrid {
  readonly ceilxy: Cell;
  readonly ceilSize: number;
  /** All that the board has from the start, line by line from below. */
  readonly units: BaseUnit[] = [];
  readonly langUnitArr: BaseUnit[];
  readonly yangUnitArr: BaseUnit[];
  readonly lieRenUnitArr: BaseUnit[];
  readonly baiCaiUnitArr: BaseUnit[];
  readonly shipUnitArr: BaseUnit[];
  readonly woodUnitArr: BaseUnit[];
  /** The player's stakes, in the order in which they were put. */
  newWoodUnitArr: BaseUnit[] = [];
  /** Where the stored solution has its stakes. */
  readonly solution: Cell[] = [];
  /** Who is on a cell, in the order in which they came. */
  private readonly m_posMap = new Map<string, BaseUnit[]>();

  constructor(readonly board: Board) {
    const rows = board.map.trim().split('\n').reverse();
    this.ceilxy = { x: rows[0].length, y: rows.length };
    this.ceilSize = cellSize(this.ceilxy);
    for (const [y, row] of rows.entries()) {
      for (const [x, letter] of [...row].entries()) this.setUp({ x, y }, letter);
    }
    this.langUnitArr = this.all(PowerType.LANG);
    this.yangUnitArr = this.all(PowerType.YANG);
    this.lieRenUnitArr = this.all(PowerType.LIEREN);
    this.baiCaiUnitArr = this.all(PowerType.BAICAI);
    this.shipUnitArr = this.all(PowerType.SHIP);
    this.woodUnitArr = this.all(PowerType.WOOD);
  }

  private setUp(cell: Cell, letter: string): void {
    if (letter === '*') this.solution.push(cell);
    this.addUnitToPos(new BaseUnit(PowerType.KONG, cell), cell);
    for (const kind of letters[letter]) {
      const unit = new BaseUnit(kind, cell);
      this.units.push(unit);
      if (this.board.bindMode === 'Append') this.addUnitToPos(unit, cell);
      else this.changeUnitToPos(unit, cell);
    }
  }

  all(kind: PowerType): BaseUnit[] {
    return this.units.filter(({ Power }) => Power === kind);
  }

  // ---- who is where

  isOnBoard(cell: Cell): boolean {
    return this.m_posMap.has(keyOf(cell));
  }
  getUnitOfPot(cell: Cell): BaseUnit[] {
    return this.m_posMap.get(keyOf(cell)) ?? [];
  }
  has(kind: PowerType, cell: Cell): boolean {
    return this.getUnitOfPot(cell).some(({ Power }) => Power === kind);
  }

  /** Joins those on the cell. */
  addUnitToPos(unit: BaseUnit, cell: Cell): void {
    unit.m_MapPos = cell;
    this.m_posMap.set(keyOf(cell), [...this.getUnitOfPot(cell), unit]);
  }
  /** Has the cell for itself. */
  changeUnitToPos(unit: BaseUnit, cell: Cell): void {
    unit.m_MapPos = cell;
    this.m_posMap.set(keyOf(cell), [unit]);
  }
  removeUnitOfPos(unit: BaseUnit): void {
    const others = this.getUnitOfPot(unit.m_MapPos).filter((one) => one !== unit);
    this.m_posMap.set(keyOf(unit.m_MapPos), others);
  }

  // ---- where it is seen, from the middle of the board

  getMapPos({ x, y }: Cell): Point {
    const { board, ceilSize, ceilxy } = this;
    const high = board.cellAnchor === 'Centre' ? 0.5 : 0;
    return { x: (x + 0.5 - ceilxy.x / 2) * ceilSize, y: (y + high - ceilxy.y / 2) * ceilSize };
  }
  getNodePosIndex({ x, y }: Point): Cell {
    const { ceilSize, ceilxy } = this;
    return {
      x: Math.floor(x / ceilSize + ceilxy.x / 2),
      y: Math.floor(y / ceilSize + ceilxy.y / 2),
    };
  }
  /** How much higher feet are than the place where somebody stands. */
  get low(): number {
    return (this.board.cellAnchor === 'Centre' ? -0.43 : 0.07) * this.ceilSize;
  }
  /** Who stands lower is in front. */
  orderAt(y: number): number {
    return Math.trunc(this.ceilxy.y * this.ceilSize - y - 1);
  }
  /** Somebody is seen to go to a cell. */
  changeNodePos(unit: BaseUnit, cell: Cell, seconds: number): void {
    const place = this.getMapPos(cell);
    if (unit.m_item) unit.m_item.zIndex = this.orderAt(place.y);
    unit.view?.moveNode(place, seconds);
  }

  // ---- stakes

  get curMutouNum(): number {
    return this.board.maxMutouNum - this.newWoodUnitArr.length;
  }

  /** Whoever came last to the cell decides. */
  canTakeStake(cell: Cell): boolean {
    const { WOOD, RIVER, BRIDGE, KONG } = PowerType;
    const { stakeBlockingKinds = [WOOD, RIVER, BRIDGE] } = this.board;
    return this.getUnitOfPot(cell).reduce(
      (verdict, { Power }) => !stakeBlockingKinds.includes(Power) && (Power === KONG || verdict),
      false,
    );
  }
  createrWoodNode(cell: Cell): BaseUnit {
    const stake = new BaseUnit(PowerType.WOOD, cell);
    this.changeUnitToPos(stake, cell);
    this.newWoodUnitArr.push(stake);
    return stake;
  }
  /** Gives all of the player's stakes back. */
  takeBack(): void {
    for (const stake of this.newWoodUnitArr) stake.Power = PowerType.KONG;
    this.newWoodUnitArr = [];
  }

  // ---- ways

  isUnitsIsCanGo(units: BaseUnit[]): boolean {
    const holds = (...kinds: PowerType[]) => units.some(({ Power }) => kinds.includes(Power));
    return (
      holds(...(this.board.passOverrideKinds ?? [])) || !holds(PowerType.WOOD, PowerType.RIVER)
    );
  }

  /** From the first step to the target's own cell; empty without a way. */
  getToTargetGoAStarPoints(from: BaseUnit, to: BaseUnit): Cell[] {
    return findWay(from.m_MapPos, to.m_MapPos, this.ceilxy, (x, y) =>
      this.isUnitsIsCanGo(this.getUnitOfPot({ x, y })),
    );
  }

  /** The shortest way to one of several; of equals the first. */
  wayToAny(who: BaseUnit, targets: BaseUnit[]): Cell[] {
    return targets
      .map((one) => this.getToTargetGoAStarPoints(who, one))
      .filter(({ length }) => length > 0)
      .reduce((best, way) => (way.length < best.length || best.length === 0 ? way : best), []);
  }

  /** Sorts the prey by distance from each hunter in turn, and gives the one nearest to the first hunter. */
  findLatelYang(hunters: BaseUnit[], prey: BaseUnit[]): BaseUnit | undefined {
    const [first] = hunters.map((hunter) => {
      prey.sort((a, b) => this.apart(a, hunter) - this.apart(b, hunter));
      return prey[0];
    });
    return first;
  }
  nearest(who: BaseUnit, some: BaseUnit[]): BaseUnit | undefined {
    return this.findLatelYang([who], [...some]);
  }
  private apart(a: BaseUnit, b: BaseUnit): number {
    return distance(this.getMapPos(a.m_MapPos), this.getMapPos(b.m_MapPos));
  }

  /** For who finds no way to a target: up to the stake nearest the straight line there, or towards it. */
  findLatelYangPoint(who: BaseUnit, target: BaseUnit | undefined): Cell[] {
    if (!target) return [];
    const placeOf = ({ m_MapPos }: BaseUnit) => this.getMapPos(m_MapPos);
    const [from, to] = [placeOf(who), placeOf(target)];
    const aside = (stake: BaseUnit) => fromLine(placeOf(stake), from, to);
    const stakes = [...this.woodUnitArr, ...this.newWoodUnitArr];
    const [stake] = stakes.sort((a, b) => aside(a) - aside(b));
    if (!stake) return [];
    stake.Power = PowerType.KONG;
    const way = this.getToTargetGoAStarPoints(who, stake);
    stake.Power = PowerType.WOOD;
    if (way.length > 0) return way;
    const far = distance(from, placeOf(stake));
    for (const length of [128, 96, 64, 32]) {
      const cell = this.getNodePosIndex(between(from, placeOf(stake), length / far));
      const [first] = this.getUnitOfPot(cell);
      if (first?.Power === PowerType.KONG) return this.getToTargetGoAStarPoints(who, first);
    }
    return [];
  }
}

/** From a point to the nearest one between two others. */
function fromLine(point: Point, from: Point, to: Point): number {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const along = ((point.x - from.x) * dx + (point.y - from.y) * dy) / (dx * dx + dy * dy || 1);
  return distance(point, between(from, to, Math.max(0, Math.min(1, along))));
}
