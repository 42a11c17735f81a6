// Where the letters of a row stand, and where something fits between them. Gap 1 lies before the
// first letter, the last one after the last. What lies in a gap makes it wider.
import type { Point } from '../../../stage/geometry';

export interface Letters {
  /** Letters in each line. */
  lines: number[];
  /** From letter to letter. */
  pitch: number;
  /** From line to line. */
  step: number;
}

export interface Spot extends Point {
  gap: number;
}

/** A gap between two lines has two spots; what lies in it stands at the end of the upper line. */
export function layOut(
  { lines, pitch, step }: Letters,
  widthOf: (gap: number) => number,
): { letters: Point[]; spots: Spot[] } {
  const [letters, spots]: [Point[], Spot[]] = [[], []];
  let gap = 1;
  for (const [line, count] of lines.entries()) {
    const first = line === 0 ? gap : gap + 1;
    const y = ((lines.length - 1) / 2 - line) * step;
    let long = count * pitch;
    for (let i = first; i <= gap + count; i++) long += widthOf(i);
    let x = -long / 2;
    for (const end = gap + count; gap <= end; gap++) {
      const width = gap < first ? 0 : widthOf(gap);
      spots.push({ gap, x: x + width / 2, y });
      x += width;
      if (gap === end) break;
      letters.push({ x: x + pitch / 2, y });
      x += pitch;
    }
  }
  return { letters, spots };
}

/** The nearest spot of the nearest line. */
export function nearest(spots: Spot[], { x, y }: Point): Spot {
  const far = (spot: Spot) => Math.abs(spot.y - y) * 1000 + Math.abs(spot.x - x);
  return spots.reduce((best, spot) => (far(spot) < far(best) ? spot : best));
}
