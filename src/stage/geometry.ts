// Points, rectangles, polygons and the 2D transforms between node spaces. y goes up.

export interface Point {
  x: number;
  y: number;
}

/** x and y are the lower left corner. */
export interface Rect extends Point {
  width: number;
  height: number;
}

/** x' = a x + c y + tx, y' = b x + d y + ty */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

export function multiply(outer: Matrix, inner: Matrix): Matrix {
  return {
    a: outer.a * inner.a + outer.c * inner.b,
    b: outer.b * inner.a + outer.d * inner.b,
    c: outer.a * inner.c + outer.c * inner.d,
    d: outer.b * inner.c + outer.d * inner.d,
    tx: outer.a * inner.tx + outer.c * inner.ty + outer.tx,
    ty: outer.b * inner.tx + outer.d * inner.ty + outer.ty,
  };
}

export const apply = (m: Matrix, { x, y }: Point): Point => ({
  x: m.a * x + m.c * y + m.tx,
  y: m.b * x + m.d * y + m.ty,
});

/** The point that the matrix sends to `point`; the origin when the matrix flattens everything. */
export function unapply(m: Matrix, point: Point): Point {
  const area = m.a * m.d - m.b * m.c;
  if (area === 0) return { x: 0, y: 0 };
  const [dx, dy] = [point.x - m.tx, point.y - m.ty];
  return { x: (m.d * dx - m.c * dy) / area, y: (m.a * dy - m.b * dx) / area };
}

export const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

/** Part of the way from one point to another. */
export const between = (a: Point, b: Point, share: number): Point => ({
  x: a.x + (b.x - a.x) * share,
  y: a.y + (b.y - a.y) * share,
});

/** A straight way in even steps, none of them longer than told. */
export function stepsOf(from: Point, to: Point, longest: number): Point[] {
  const count = Math.ceil(distance(from, to) / longest);
  return Array.from({ length: count }, (_, i) => between(from, to, (i + 1) / count));
}

/** The nearest value between two others. */
export const clamp = (value: number, low: number, high: number): number =>
  Math.max(low, Math.min(high, value));

export const middleOf = ({ x, y, width, height }: Rect): Point => ({
  x: x + width / 2,
  y: y + height / 2,
});

export const corners = ({ x, y, width, height }: Rect): Point[] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
];

export function boxOf(points: Point[]): Rect {
  const xs = points.map((point) => point.x);
  const ys = points.map((point) => point.y);
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}

export const boxContains = (box: Rect, { x, y }: Point): boolean =>
  x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;

/** How far a point lies outside; 0 within. */
export const boxDistance = (box: Rect, { x, y }: Point): number =>
  Math.hypot(
    Math.max(box.x - x, 0, x - box.x - box.width),
    Math.max(box.y - y, 0, y - box.y - box.height),
  );

export const boxesOverlap = (a: Rect, b: Rect): boolean =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

/** Also right for concave polygons. */
export function pointInPolygon({ x, y }: Point, polygon: Point[]): boolean {
  let inside = false;
  for (let i = 0, j = polygon.length - 1; i < polygon.length; j = i++) {
    const [a, b] = [polygon[i], polygon[j]];
    if (a.y > y !== b.y > y && x < ((b.x - a.x) * (y - a.y)) / (b.y - a.y) + a.x) inside = !inside;
  }
  return inside;
}

const side = (a: Point, b: Point, p: Point) =>
  (b.x - a.x) * (p.y - a.y) - (b.y - a.y) * (p.x - a.x);

/** How far a point is from a polygon; 0 inside it. */
export function awayFrom(point: Point, polygon: Point[]): number {
  if (pointInPolygon(point, polygon)) return 0;
  const toEdges = polygon.map((a, i) => {
    const b = polygon[(i + 1) % polygon.length];
    const [dx, dy] = [b.x - a.x, b.y - a.y];
    const along = ((point.x - a.x) * dx + (point.y - a.y) * dy) / (dx * dx + dy * dy || 1);
    return distance(point, between(a, b, clamp(along, 0, 1)));
  });
  return Math.min(...toEdges);
}

/** Leaves out points that lie nearly on the line between others, no more than so far beside it. */
export function simplified(points: Point[], most: number): Point[] {
  if (points.length < 3) return points;
  const [a, b] = [points[0], points[points.length - 1]];
  const length = distance(a, b);
  let [far, at] = [0, 0];
  for (const [i, point] of points.entries()) {
    const off = length ? Math.abs(side(a, b, point)) / length : distance(a, point);
    if (off > far) [far, at] = [off, i];
  }
  if (far <= most) return [a, b];
  const [before, after] = [points.slice(0, at + 1), points.slice(at)];
  return [...simplified(before, most), ...simplified(after, most).slice(1)];
}

/** Whether two lines cross or touch. */
export function linesCross(a: Point, b: Point, c: Point, d: Point): boolean {
  const [abc, abd, cda, cdb] = [side(a, b, c), side(a, b, d), side(c, d, a), side(c, d, b)];
  if (abc * abd < 0 && cda * cdb < 0) return true;
  const on = (p: Point, q: Point, r: Point) => boxContains(boxOf([p, q]), r);
  return (
    (abc === 0 && on(a, b, c)) ||
    (abd === 0 && on(a, b, d)) ||
    (cda === 0 && on(c, d, a)) ||
    (cdb === 0 && on(c, d, b))
  );
}

const edgesCross = (a: Point[], b: Point[]): boolean =>
  a.some((from, i) => {
    const to = a[(i + 1) % a.length];
    return b.some((start, j) => linesCross(from, to, start, b[(j + 1) % b.length]));
  });

export const polygonsOverlap = (a: Point[], b: Point[]): boolean =>
  pointInPolygon(a[0], b) || pointInPolygon(b[0], a) || edgesCross(a, b);

/** Whether all of `inner` lies inside `outer`. */
export const polygonContains = (outer: Point[], inner: Point[]): boolean =>
  inner.every((point) => pointInPolygon(point, outer)) && !edgesCross(outer, inner);
