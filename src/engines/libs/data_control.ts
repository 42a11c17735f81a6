import { distance, type Point, pointInPolygon, polygonsOverlap } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';

const ids = new Set<string>();

/** Small sums, draws and texts that many parts need. */
export const data_control = {
  IDs: 'ABCDEFGHIJKLMNOPQRSTUVWXYZ1234567890',

  // ---- numbers

  getValueOfAreaMinMax(value: number, min: number, max: number): number {
    return Math.min(max, Math.max(min, value));
  },
  /** Beyond one end it begins at the other. */
  getNumLoopOfAreaMinMax(value: number, min: number, max: number): number {
    if (value < min) return max;
    return value > max ? min : value;
  },
  numberInTheArea(value: number, min: number, max: number): boolean {
    return min <= value && value <= max;
  },
  sum(numbers: number[]): number {
    return numbers.reduce((sum, number) => sum + number, 0);
  },
  /** The decimals are cut, not rounded; `dropZero` leaves out those that say nothing. */
  keepDecimals(value: number, digits = 2, dropZero = false): string {
    const [whole, fraction = ''] = String(value).split('.');
    const cut = fraction.slice(0, digits);
    if (!dropZero) return `${whole}.${cut.padEnd(digits, '0')}`;
    return Number(cut) === 0 ? whole : `${whole}.${cut}`;
  },

  // ---- chance

  getRandNumberOfArrayTwo(range: number[]): number {
    const [from, to] = range;
    if (range.length !== 2 || from > to) {
      console.error('#40 data_control 错误的区间', range);
      return Number.NaN;
    }
    return from + stage.random() * (to - from);
  },
  getRandItemOfArray<T>(list: readonly T[]): T {
    return list[Math.floor(stage.random() * list.length)];
  },
  getRandIPosByWeights(weights: number[]): number {
    let left = stage.random() * data_control.sum(weights);
    for (const [i, weight] of weights.entries()) {
      left -= weight;
      if (left <= 0) return i;
    }
    console.error('#114 data_control 不可能的错误', weights);
    return Number.NaN;
  },
  /** Never the same twice in a run. */
  getRandId(): string {
    let id: string;
    do {
      id = Array.from({ length: 8 }, () =>
        data_control.getRandItemOfArray([...data_control.IDs]),
      ).join('');
    } while (ids.has(id));
    ids.add(id);
    return id;
  },

  // ---- places and shapes

  GetWorldPos(node: Node): Point {
    return node.worldPosition;
  },
  /** Degrees from a vector to another one, counter-clockwise positive. */
  GetAngle(vector: Point, reference: Point = { x: 0, y: 1 }): number {
    const along = vector.x * reference.x + vector.y * reference.y;
    const across = vector.x * reference.y - vector.y * reference.x;
    return (Math.atan2(across || 0, along) * 180) / Math.PI;
  },
  AllArraySum(vectors: Point[]): Point {
    return {
      x: data_control.sum(vectors.map(({ x }) => x)),
      y: data_control.sum(vectors.map(({ y }) => y)),
    };
  },
  GetDirEqual(a?: Point | null, b?: Point | null): boolean {
    return !!a && !!b && a.x === b.x && a.y === b.y;
  },
  /** Whether two polygons touch. */
  checkHasXJ(a: Point[], b: Point[]): boolean {
    return polygonsOverlap(a, b);
  },
  /** Whether the first polygon lies inside the second; its border counts as inside. */
  checkHasBaoHan(inner: Point[], outer: Point[]): boolean {
    return inner.every((point) => isOnBorder(point, outer) || pointInPolygon(point, outer));
  },

  // ---- texts

  getNumberFormat(value: number): string {
    if (value < 10_000) return String(value);
    return `${data_control.keepDecimals(value / 10_000, 1, true)}万`;
  },
  MinusToHours(minutes: number): string {
    const [hours, rest] = [Math.floor(minutes / 60), minutes % 60];
    return `${hours ? `${hours}小时` : ''}${rest || !hours ? `${rest}分钟` : ''}`;
  },
  getCurrDateDayString(): string {
    const today = new Date();
    return `${today.getFullYear()}-${today.getMonth() + 1}-${today.getDate()}`;
  },
};

function isOnBorder(point: Point, polygon: Point[]): boolean {
  return polygon.some((from, i) => {
    const to = polygon[(i + 1) % polygon.length];
    return distance(from, point) + distance(point, to) - distance(from, to) < 1e-6;
  });
}

/** A cell on a way through a grid, with the cell it was reached from. */
export class AStarPot {
  constructor(
    readonly i: number,
    readonly j: number,
    readonly parent?: AStarPot,
  ) {}

  /** How many cells lie before this one. */
  get parentCount(): number {
    return this.parent ? this.parent.parentCount + 1 : 0;
  }
  equals(other: AStarPot): boolean {
    return this.i === other.i && this.j === other.j;
  }
  inList(list: AStarPot[]): boolean {
    return list.some((pot) => this.equals(pot));
  }
}
