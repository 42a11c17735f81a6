// A sheep that looks at her phone: she walks straight on, turns where a stake bars the way, and sees nothing
// else. Places are in cells; she is three cells wide and high, and stands on the middle of the lower edge.
import type { Point } from '../../../stage/geometry';
import { type FenceGrid, PowerType } from '../FenceGrid';
import type { Cell } from '../search';
import { under } from '../stroke';

export enum Direct {
  Up = 1,
  Down,
  Left,
  Right,
}
const steps: Record<Direct, Cell> = {
  [Direct.Up]: { x: 0, y: 1 },
  [Direct.Down]: { x: 0, y: -1 },
  [Direct.Left]: { x: -1, y: 0 },
  [Direct.Right]: { x: 1, y: 0 },
};
const isUpright = (direct: Direct) => direct <= Direct.Down;

export interface WalkShow {
  turns(direct: Direct): void;
  /** And where, for what lies on the board. */
  meets(what: 'cabbage' | 'water' | 'trap' | 'herself', place: Point): void;
}

/** In cells: as soon as her wool touches a leaf, and a little before. */
const smells = 3.2;

const footOf = ({ x, y }: Cell): Point => ({ x: x + 0.5, y });

export class Walk {
  /** Cells a second. */
  speed = 2.2;
  place: Point;
  /** Taken so far, the oldest first. */
  directArr: Direct[] = [];
  /** Where she will turn. */
  private turnPoint: Point | null = null;
  /** The stakes that made her turn. */
  private bars: Cell[] = [];
  private isOver = false;
  private readonly things: [what: 'cabbage' | 'trap', place: Point, reach: number][];

  constructor(
    private readonly grid: FenceGrid,
    start: Cell,
    public moveDirect: Direct,
    private readonly random: () => number,
    private readonly show: WalkShow,
  ) {
    this.place = footOf(start);
    const { x: columns, y: rows } = grid.ceilxy;
    const cells = Array.from({ length: columns * rows }, (_, i) => ({
      x: i % columns,
      y: Math.floor(i / columns),
    }));
    this.things = [
      ...grid
        .all(PowerType.BAICAI)
        .map(({ m_MapPos }): (typeof this.things)[0] => ['cabbage', footOf(m_MapPos), smells]),
      ...cells
        .filter((cell) => grid.groundAt(cell) === PowerType.XIANJING)
        .map((cell): (typeof this.things)[0] => ['trap', footOf(cell), 1.4]),
    ];
    this.moveByDirect(moveDirect);
  }

  get cell(): Cell {
    return under(this.place);
  }

  /** No stake is put on her. */
  covers({ x, y }: Cell): boolean {
    const { cell } = this;
    return Math.abs(x - cell.x) < 2 && y - cell.y > -2 && y - cell.y < 3;
  }

  step(dt: number): void {
    if (this.isOver) return;
    if (this.turnPoint) this.nears(this.turnPoint, dt);
    else {
      const { x, y } = steps[this.moveDirect];
      this.place = { x: this.place.x + x * this.speed * dt, y: this.place.y + y * this.speed * dt };
      this.looks();
    }
    const met = this.things.find(([, { x, y }, reach]) => {
      return Math.max(Math.abs(x - this.place.x), Math.abs(y - this.place.y)) < reach;
    });
    if (met) this.ends(met[0], met[1]);
  }

  private ends(what: Parameters<WalkShow['meets']>[0], place = this.place): void {
    if (this.isOver) return;
    this.isOver = true;
    this.show.meets(what, place);
  }

  // ---- what bars the way

  /** Those of some places that hold a stake, counted from her cell. */
  private among(...places: [dx: number, dy: number][]): Cell[] {
    const { x, y } = this.cell;
    return places
      .map(([dx, dy]) => ({ x: x + dx, y: y + dy }))
      .filter((cell) => this.grid.groundAt(cell) === PowerType.WOOD);
  }
  private has(...places: [dx: number, dy: number][]): boolean {
    return this.among(...places).length > 0;
  }

  private ahead(): Cell[] {
    switch (this.moveDirect) {
      case Direct.Up:
        return this.among([-1, 3], [0, 3], [1, 3]);
      case Direct.Down:
        return this.among([-1, -1], [0, -1], [1, -1]);
      case Direct.Left:
        return this.among([-2, 0], [-2, 1], ...this.atHead(-1));
      case Direct.Right:
        return this.among([2, 0], [2, 1], ...this.atHead(1));
    }
  }
  /** A fence that ends at her ears bars the way as well, but not one under which she walks along. */
  private atHead(side: 1 | -1): [dx: number, dy: number][] {
    return this.has([side, 2]) ? [] : [[2 * side, 2]];
  }

  /** Whether the fence before her leads on to that side: aslant, it is a mirror. */
  private leadsTo(side: Direct): boolean {
    const [on, aside] = [steps[this.moveDirect], steps[side]];
    return this.bars.some(
      ({ x, y }) =>
        this.grid.groundAt({ x: x + on.x + aside.x, y: y + on.y + aside.y }) === PowerType.WOOD,
    );
  }

  private looks(): void {
    const { x, y } = this.cell;
    const { x: columns, y: rows } = this.grid.ceilxy;
    if (x <= 1 || x >= columns - 2 || y <= 1 || y >= rows - 2) this.ends('water');
    else {
      this.bars = this.ahead();
      if (this.bars.length === 0) return;
      this.turnPoint = footOf({ x, y: this.moveDirect === Direct.Up ? y + 1 : y });
    }
  }

  private nears(point: Point, dt: number): void {
    const [dx, dy] = [point.x - this.place.x, point.y - this.place.y];
    const left = Math.hypot(dx, dy);
    const share = left > 0 ? Math.min(1, (this.speed * dt) / left) : 1;
    if (share < 1) {
      this.place = { x: this.place.x + dx * share, y: this.place.y + dy * share };
      return;
    }
    this.place = point;
    this.turnPoint = null;
    this.doTurn();
  }

  /** To a free side, of two to where the fence leads or to any, or back. */
  private doTurn(): void {
    const old = this.moveDirect;
    const sides: [Direct, boolean][] = isUpright(old)
      ? [
          [Direct.Left, this.has([-2, 0], [-2, 1])],
          [Direct.Right, this.has([2, 0], [2, 1])],
        ]
      : [
          [Direct.Down, this.has([-1, -1], [0, -1], [1, -1])],
          [Direct.Up, this.has([-1, 2], [0, 2], [1, 2], [-1, 3], [0, 3], [1, 3])],
        ];
    const open = sides.filter(([, isBarred]) => !isBarred).map(([direct]) => direct);
    const led = open.filter((direct) => this.leadsTo(direct));
    const free = led.length === 1 ? led : open;
    const back = ([0, Direct.Down, Direct.Up, Direct.Right, Direct.Left] as Direct[])[old];
    const chosen = free.length > 1 ? free[this.random() >= 0.5 ? 1 : 0] : (free[0] ?? back);
    this.moveByDirect(chosen);
  }

  private moveByDirect(direct: Direct): void {
    const { directArr } = this;
    const [last, ...others] = [1, 3, 5, 7].map((i) => directArr.at(-i));
    if (directArr.length > 7 && others.every((one) => one === last)) {
      this.ends('herself');
      return;
    }
    if (directArr.length > 100) directArr.length = 0;
    directArr.push(direct);
    this.moveDirect = direct;
    this.show.turns(direct);
  }
}
