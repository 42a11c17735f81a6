// Finds a way from cell to cell: the one that lies nearest the straight line first.

/** Column from the left and row from below, both from 0. */
export interface Cell {
  x: number;
  y: number;
}

export const isSame = (a: Cell, b: Cell): boolean => a.x === b.x && a.y === b.y;
export const apart = (a: Cell, b: Cell): number => Math.hypot(a.x - b.x, a.y - b.y);

/** The steps to a cell itself and to the eight around it. */
export const around = [-1, 0, 1].flatMap((dx) => [-1, 0, 1].map((dy) => [dx, dy] as const));

/** How far the way from start to goal is that leads straight over a cell. */
export const fn = (cell: Cell, start: Cell, goal: Cell): number =>
  apart(start, cell) + apart(goal, cell);

/** Numbers by weight, and among equal weights the smallest number first. */
class Queue {
  private readonly heap: number[] = [];

  constructor(private readonly weights: number[]) {}

  get isEmpty(): boolean {
    return this.heap.length === 0;
  }

  private isBefore(a: number, b: number): boolean {
    const difference = this.weights[a] - this.weights[b];
    return difference < 0 || (difference === 0 && a < b);
  }

  add(one: number): void {
    const { heap } = this;
    let place = heap.length;
    while (place > 0) {
      const above = (place - 1) >> 1;
      if (!this.isBefore(one, heap[above])) break;
      heap[place] = heap[above];
      place = above;
    }
    heap[place] = one;
  }

  take(): number {
    const { heap } = this;
    const first = heap[0];
    const last = heap.pop() as number;
    if (heap.length === 0) return first;
    let place = 0;
    for (;;) {
      let below = 2 * place + 1;
      if (below >= heap.length) break;
      if (below + 1 < heap.length && this.isBefore(heap[below + 1], heap[below])) below++;
      if (!this.isBefore(heap[below], last)) break;
      heap[place] = heap[below];
      place = below;
    }
    heap[place] = last;
    return first;
  }
}

/** Up, down, right, left. */
const steps = [
  [0, 1],
  [0, -1],
  [1, 0],
  [-1, 0],
];

/** From the first step to the goal; empty without a way. */
export function findWay(
  start: Cell,
  goal: Cell,
  { x: columns, y: rows }: Cell,
  isOpen: (x: number, y: number) => boolean,
): Cell[] {
  const cells = [start];
  const parents = [-1];
  const weights = [0];
  const seen = new Uint8Array(columns * rows);
  seen[start.y * columns + start.x] = 1;
  const queue = new Queue(weights);
  queue.add(0);
  while (!queue.isEmpty) {
    const picked = queue.take();
    const { x, y } = cells[picked];
    if (x === goal.x && y === goal.y) {
      const way: Cell[] = [];
      for (let i = picked; parents[i] >= 0; i = parents[i]) way.push(cells[i]);
      return way.reverse();
    }
    for (const [dx, dy] of steps) {
      const next = { x: x + dx, y: y + dy };
      if (next.x < 0 || next.x >= columns || next.y < 0 || next.y >= rows) continue;
      const place = next.y * columns + next.x;
      if (seen[place] || !isOpen(next.x, next.y)) continue;
      seen[place] = 1;
      parents.push(picked);
      weights.push(fn(next, start, goal));
      queue.add(cells.push(next) - 1);
    }
  }
  return [];
}
