// The ground of a board as it is drawn from its letters: meadow or streets, ponds, bridges and traps.
import { shade } from '../../../art/pictures/svg';
import { at, box, cut, dice, line, lit, times } from '../../../art/pictures/things/shapes';
import { PowerType } from './BaseUnit';
import { type Grown, type Lying, trap } from './drawings';
import { type Board, FenceGrid } from './FenceGrid';
import { around, type Cell } from './search';
import { cellSize, centreOf, isFine } from './space';

export interface Look {
  /** Two colours that change from cell to cell. */
  ground: [string, string];
  lies: Lying;
  /** What is around the board: the ground there, and two colours of what stands on it. */
  around: [string, string, string];
  grows: Grown;
  water: string;
  /** The rim of the ponds. */
  bank: string;
}

/** A cell with the upper left corner of its place on the board, which lies around the zero point. */
type Place = Cell & { left: number; top: number };

const sides = around.filter(([dx, dy]) => Math.abs(dx) + Math.abs(dy) === 1);

export class Land {
  readonly grid: FenceGrid;
  readonly cell: number;
  readonly width: number;
  readonly height: number;
  private readonly cells: Place[];
  private readonly chance: () => number;

  constructor(
    board: Board,
    private readonly look: Look,
  ) {
    this.grid = new FenceGrid(board);
    const { ceilxy } = this.grid;
    this.cell = cellSize(ceilxy);
    this.width = ceilxy.x * this.cell;
    this.height = ceilxy.y * this.cell;
    this.chance = dice(ceilxy.x + 7 * ceilxy.y);
    this.cells = Array.from({ length: ceilxy.x * ceilxy.y }, (_, i) =>
      this.placeOf({ x: i % ceilxy.x, y: Math.floor(i / ceilxy.x) }),
    );
  }

  placeOf(cell: Cell): Place {
    const { x, y } = centreOf(this.grid.ceilxy, cell);
    return { ...cell, left: x - this.cell / 2, top: -y - this.cell / 2 };
  }
  private of(kind: PowerType): Place[] {
    return this.cells.filter((cell) => this.grid.has(kind, cell));
  }
  private is(kind: PowerType, { x, y }: Cell, dx: number, dy: number): boolean {
    return this.grid.has(kind, { x: x + dx, y: y + dy });
  }

  /** Water flows on under bridges; planks without water or more planks beside them are a quay. */
  private isWet({ x, y }: Cell, dx = 0, dy = 0): boolean {
    const cell = { x: x + dx, y: y + dy };
    const has = (kind: PowerType) => sides.some(([dx, dy]) => this.is(kind, cell, dx, dy));
    if (!this.grid.has(PowerType.BRIDGE, cell)) return this.grid.has(PowerType.RIVER, cell);
    return has(PowerType.RIVER) || has(PowerType.BRIDGE);
  }

  /** All ponds, `grown` on every side; neighbours flow together, and over the edge of the board. */
  private ponds(paint: string, grown: number): string {
    const { cell, grid } = this;
    const inset = 5 - grown;
    const span = (d: number): [from: number, to: number] =>
      d < 0 ? [-6, cell / 2] : d > 0 ? [cell / 2, cell + 6] : [inset, cell - inset];
    const one = (wet: Place) => {
      const flows = (dx: number, dy: number) =>
        this.isWet(wet, dx, dy) || !grid.isOnBoard({ x: wet.x + dx, y: wet.y + dy });
      return around
        .filter(([dx, dy]) => flows(dx, 0) && flows(0, dy) && flows(dx, dy))
        .map(([dx, dy]) => {
          const [[left, right], [top, foot]] = [span(dx), span(-dy)];
          const round = dx === 0 && dy === 0 ? cell * 0.3 + grown : 0;
          return box(wet.left + left, wet.top + top, right - left, foot - top, paint, round);
        })
        .join('');
    };
    return this.cells
      .filter((place) => this.isWet(place))
      .map(one)
      .join('');
  }

  private ripple({ left, top }: Place): string {
    const { cell, chance } = this;
    const [x, y] = [left + cell * (0.2 + chance() * 0.3), top + cell * (0.3 + chance() * 0.5)];
    const wave = `M${x} ${y}q${cell / 10}-7 ${cell / 5} 0t${cell / 5} 0`;
    return line(wave, '#ffffff', 4, 'opacity=".5"');
  }

  /** Planks across the way, with a rail wherever there is water beside them. */
  private bridge(place: Place): string {
    const { cell } = this;
    const half = cell / 2;
    const isUpright = this.isWet(place, -1) || this.isWet(place, 1);
    const planks = times(4, (i) => {
      const from = -half + (i * cell) / 4;
      const colour = lit(i % 2 ? '#c98a4b' : '#d59a58', 0.5);
      return isUpright
        ? box(-half, from, cell, cell / 4 - 2, colour, 1)
        : box(from, -half, cell / 4 - 2, cell, colour, 1);
    });
    const rails = sides
      .filter(([dx, dy]) => this.is(PowerType.RIVER, place, dx, dy))
      .map(([dx, dy]) => {
        const [wide, high] = dx === 0 ? [cell + 8, 10] : [10, cell + 8];
        const [x, y] = [dx * half - wide / 2, -dy * half - high / 2];
        return box(x, y, wide, high, lit('#8a5228', 0.6), 4);
      });
    const bed = box(-half, -half, cell, cell, '#7a4a26');
    return at(place.left + half, place.top + half, bed + planks + rails.join(''));
  }

  /** What lies about on the free ground. */
  private litter(share: number): string {
    const { cell, chance, grid, look } = this;
    return this.cells
      .filter((place) => grid.canTakeStake(place) && chance() < share)
      .map(({ left, top }, i) =>
        look.lies(left + cell * (0.25 + chance() * 0.5), top + cell * (0.4 + chance() * 0.4), i),
      )
      .join('');
  }

  draw(): string {
    const { cell, width, height, look } = this;
    const isSmall = isFine(this.grid.ceilxy);
    const [left, top] = [-width / 2, -height / 2];
    const edge = `M${left + 24} ${top}H${-left - 24}q24 0 24 24V${-top - 24}q0 24-24 24H${left + 24}q-24 0-24-24V${top + 24}q0-24 24-24z`;
    const ground = this.cells.map(({ x, y, left, top }) =>
      box(left, top, cell + 0.5, cell + 0.5, look.ground[(x + y) % 2]),
    );
    const traps = this.of(PowerType.XIANJING).map(({ left, top }) =>
      at(left + cell / 2, top + cell / 2, trap, isSmall ? 1.15 : 1),
    );
    const ripples = this.cells
      .filter((place) => this.isWet(place) && (!isSmall || this.chance() < 0.3))
      .map((place) => this.ripple(place));
    const inner = [
      ...ground,
      this.litter(isSmall ? 0.1 : 0.4),
      ...traps,
      this.ponds(shade(look.bank, -0.3), 9),
      this.ponds(look.bank, 5),
      this.ponds(shade(look.water, -0.12), 0),
      this.ponds(look.water, -5),
      ...ripples,
      ...this.of(PowerType.BRIDGE).map((place) => this.bridge(place)),
    ];
    return (
      line(edge, shade(look.around[0], -0.25), 22, 'opacity=".55"') +
      cut(edge, inner.join('')) +
      line(edge, shade(look.around[2], 0.1), 8)
    );
  }
}
