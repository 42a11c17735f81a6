// How a brush writes: thick where the finger rests, thin where it hurries, with a blunt head and a
// pointed tail.

import { distance, type Point } from '../../stage/geometry';
import type { Pen } from '../../stage/looks';

interface Dab extends Point {
  width: number;
}

const thick = 38;
const thin = 13;
/** At this speed, in units a second, the brush is half as thick. */
const brisk = 1300;
/** The ribbon is cut into pieces of this length. */
const piece = 5;

const between = (a: number, b: number, share: number) => a + (b - a) * share;
const middle = (a: Dab, b: Dab): Dab => ({
  x: (a.x + b.x) / 2,
  y: (a.y + b.y) / 2,
  width: (a.width + b.width) / 2,
});

function fill(pen: Pen, [first, ...rest]: Point[]): void {
  pen.moveTo(first.x, first.y);
  for (const { x, y } of rest) pen.lineTo(x, y);
  pen.fill();
}

/** A ribbon along a soft curve that bends towards `via`. */
function ribbon(pen: Pen, from: Dab, via: Point, to: Dab): void {
  const length = distance(from, via) + distance(via, to);
  if (length < 0.5) return;
  const count = Math.max(1, Math.ceil(length / piece));
  const left: Point[] = [];
  const right: Point[] = [];
  for (let i = 0; i <= count; i++) {
    const t = i / count;
    const at = (a: number, b: number, c: number) => between(between(a, b, t), between(b, c, t), t);
    const [dx, dy] = [
      between(via.x - from.x, to.x - via.x, t),
      between(via.y - from.y, to.y - via.y, t),
    ];
    const half = between(from.width, to.width, t) / 2 / (Math.hypot(dx, dy) || 1);
    const [x, y] = [at(from.x, via.x, to.x), at(from.y, via.y, to.y)];
    left.push({ x: x - dy * half, y: y + dx * half });
    right.unshift({ x: x + dy * half, y: y - dx * half });
  }
  fill(pen, [...left, ...right]);
  pen.circle(to.x, to.y, to.width / 2, true);
}

/** The brush comes down aslant. */
function press(pen: Pen, { x, y, width }: Dab): void {
  const [long, short] = [width * 0.62, width * 0.51];
  const edge = Array.from({ length: 28 }, (_, i) => {
    const turn = (i / 14) * Math.PI;
    const [a, b] = [Math.cos(turn) * long, Math.sin(turn) * short];
    return { x: x + (a + b) * Math.SQRT1_2, y: y + (b - a) * Math.SQRT1_2 };
  });
  fill(pen, edge);
}

export class Brush {
  /** Where the finger was last, and how far the ink has come. */
  private last: Dab;
  private end: Dab;
  private speed = 0;
  private way: Point = { x: 0, y: 0 };

  /** The size is a share of the usual one. */
  constructor(
    pen: Pen,
    { x, y }: Point,
    private readonly size = 1,
  ) {
    this.last = { x, y, width: thick * size * 0.86 };
    this.end = this.last;
    press(pen, this.last);
  }

  to(pen: Pen, { x, y }: Point, seconds: number): void {
    const { last, end } = this;
    const length = distance(last, { x, y });
    if (length < 1) return;
    this.speed = between(this.speed, length / Math.max(seconds, 1 / 120), 0.35);
    this.way = { x: (x - last.x) / length, y: (y - last.y) / length };
    // Lines across are thinner than those that go down.
    const nib = 0.8 + 0.3 * Math.abs(this.way.y);
    const wanted = this.size * Math.max(thin, (thick * nib) / (1 + this.speed / brisk));
    const width = between(last.width, wanted, Math.min(1, length / 70));
    const next = { x, y, width };
    const half = middle(last, next);
    ribbon(pen, end, last, half);
    this.last = next;
    this.end = half;
  }

  /** Lifted in motion it leaves a pointed tail, at rest or at the edge a round end. */
  lift(pen: Pen, atEdge: boolean): void {
    const { last, end, way, speed } = this;
    ribbon(pen, end, middle(end, last), last);
    if (atEdge || speed < 260) {
      press(pen, { ...last, width: last.width * 1.04 });
      return;
    }
    const length = Math.min(96, last.width * 1.5 + speed * 0.02);
    const sides = [1, -1].map((side) =>
      Array.from({ length: 13 }, (_, i) => {
        const along = (i / 12) * length;
        // Without a shoulder where it begins.
        const half = (side * last.width * Math.cos((i / 24) * Math.PI)) / 2;
        return {
          x: last.x + way.x * along - way.y * half,
          y: last.y + way.y * along + way.x * half,
        };
      }),
    );
    fill(pen, [...sides[0], ...sides[1].reverse()]);
  }
}
