// What a finger means that goes over a board, in cells: a tap that slips is still a tap, and a line takes
// the fewest stakes that close it.
import { distance, type Point } from '../../stage/geometry';
import { around, type Cell } from './search';

/** Less way than this is a tap that slips. */
export const isTap = (from: Point, to: Point): boolean => distance(from, to) < 0.6;
/** How near its middle a neighbour wants the finger: aslant, those beside the line stay out. */
const reach = 0.4;

export const under = ({ x, y }: Point): Cell => ({ x: Math.floor(x), y: Math.floor(y) });
const middleOf = ({ x, y }: Cell): Point => ({ x: x + 0.5, y: y + 0.5 });

export class Stroke {
  isLine = false;
  private last: Cell;

  constructor(private readonly start: Point) {
    this.last = under(start);
  }

  /** The cells that the finger asks for on its way to a point. */
  to(point: Point): Cell[] {
    if (!this.isLine && isTap(this.start, point)) return [];
    const { last } = this;
    const cell = under(point);
    const [dx, dy] = [cell.x - last.x, cell.y - last.y];
    const steps = Math.max(Math.abs(dx), Math.abs(dy));
    const isNear = distance(middleOf(cell), point) < reach;
    if (steps === 0 || (steps === 1 && !isNear)) return [];
    this.isLine = true;
    this.last = cell;
    return Array.from({ length: steps }, (_, i) => ({
      x: last.x + Math.round((dx * (i + 1)) / steps),
      y: last.y + Math.round((dy * (i + 1)) / steps),
    }));
  }
}

/** The cell that a tap means: the one under it, or the nearest that can be had a thumb's width away. */
export function meant(point: Point, isFree: (cell: Cell) => boolean): Cell | undefined {
  const cell = under(point);
  if (isFree(cell)) return cell;
  const near = around.map(([dx, dy]) => ({ x: cell.x + dx, y: cell.y + dy }));
  const far = (one: Cell) => distance(middleOf(one), point);
  return near.filter((one) => isFree(one) && far(one) < 0.8).sort((a, b) => far(a) - far(b))[0];
}

/** Where cells are smaller than a thumb, a slide runs straight, in one of eight directions. */
export class StraightStroke {
  private way: Cell | null = null;
  private length = 0;

  constructor(private readonly start: Point) {}

  get isLine(): boolean {
    return this.way !== null;
  }

  to(point: Point): Cell[] {
    const [dx, dy] = [point.x - this.start.x, point.y - this.start.y];
    if (!this.way) {
      if (Math.hypot(dx, dy) < 1.5) return [];
      const eighth = (Math.round((Math.atan2(dy, dx) * 4) / Math.PI) * Math.PI) / 4;
      this.way = { x: Math.round(Math.cos(eighth)), y: Math.round(Math.sin(eighth)) };
    }
    const { x, y } = this.way;
    const length = Math.round((dx * x + dy * y) / (x * x + y * y));
    const from = under(this.start);
    const cells: Cell[] = [];
    while (this.length < length) {
      this.length++;
      cells.push({ x: from.x + x * this.length, y: from.y + y * this.length });
    }
    return cells;
  }
}
