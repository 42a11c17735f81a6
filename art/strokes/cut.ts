// Cuts the strokes of a big character into parts, and joins parts to the characters they write.
import { type Cut, cutsOf } from '../../src/levels/strokes/read';
import type { StrokeData } from '../../src/levels/strokes/types';
import { between, strokesOf } from '../pictures/glyphs';
import { type Drawing, placed, shade } from '../pictures/svg';

type Point = [x: number, y: number];

/** Every stroke whole. */
export const allOf = (character: string): string =>
  strokesOf(character)
    .strokes.map((_, i) => i)
    .join(' ');

/** Where each part runs, in the units of the outlines around the middle of the square. */
export function waysOf({
  character,
  outline = character,
  cuts,
}: Pick<StrokeData, 'character' | 'outline' | 'cuts'>): string[] {
  const { medians } = strokesOf(outline);
  return cutsOf({ cuts }).map(({ stroke, from, to }) =>
    between(medians[stroke], from, to)
      .map(([x, y]) => `${Math.round(x - 512)},${Math.round(y - 388)}`)
      .join(' '),
  );
}

/** Neighbours become one again, so that no seam shows. */
function joined(cuts: Cut[]): Cut[] {
  const whole: Cut[] = [];
  for (const cut of cuts) {
    const before = whole.find(({ stroke, to }) => stroke === cut.stroke && to === cut.from);
    if (before) before.to = cut.to;
    else whole.push({ ...cut });
  }
  return whole;
}

const towards = ([x, y]: Point, [fromX, fromY]: Point, way: number): Point => {
  const length = Math.hypot(x - fromX, y - fromY) || 1;
  return [x + ((x - fromX) * way) / length, y + ((y - fromY) * way) / length];
};

/** How sharply the way turns at a hundredth of its length, from 0 to 1. */
function bend(line: Point[], at: number): number {
  const [before, after] = [between(line, at - 7, at), between(line, at, at + 7)];
  const angle = (points: Point[]) => {
    const [[x, y], [toX, toY]] = [points[0], points[points.length - 1]];
    return Math.atan2(toY - y, toX - x);
  };
  return Math.min(1, Math.abs(Math.sin(angle(after) - angle(before))));
}

/** Half the width of a stroke at the most, and near a corner. */
const half = 85;
const slim = 44;

/**
 * What shows a stretch of a stroke: wide along its way, slim where it meets the rest at a corner.
 * A rim around a cut end needs it longer by `more`.
 */
function stretch(line: Point[], { from, to }: Cut, more: number): string {
  const points = between(line, from, to);
  const band = (way: Point[], width: number) =>
    `<polyline points="${way.join(' ')}" fill="none" stroke="#fff" stroke-width="${width}" stroke-linejoin="round"/>`;
  let ends = '';
  const end = (at: number, [last, before]: Point[]): Point => {
    if (at <= 0 || at >= 100) return towards(last, before, 110);
    if (bend(line, at) < 0.5) return towards(last, before, 2 + more);
    const start = towards(last, before, -2 * slim);
    ends += band([start, towards(last, before, slim / 2 + more)], 2 * (slim + more));
    return start;
  };
  const first = end(from, points);
  const last = end(to, [...points].reverse());
  return band([first, ...points.slice(1, -1), last], 2 * half) + ends;
}

function pathsOf(data: StrokeData, parts: number[], more = 0): string {
  const { strokes, medians } = strokesOf(data.outline ?? data.character);
  const cuts = cutsOf(data);
  return joined(parts.map((part) => cuts[part - 1]))
    .map((cut) => {
      const path = `<path d="${strokes[cut.stroke]}"/>`;
      if (cut.from <= 0 && cut.to >= 100) return path;
      const id = `cut${cut.stroke}-${cut.from}-${more}`;
      return `<mask id="${id}" maskUnits="userSpaceOnUse" x="-200" y="-400" width="1500" height="1600">${stretch(medians[cut.stroke], cut, more)}</mask><g mask="url(#${id})">${path}</g>`;
    })
    .join('');
}

const spread = (points: Point[], margin: number): number[] => {
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return [
    Math.min(...xs) - margin,
    Math.min(...ys) - margin,
    Math.max(...xs) + margin,
    Math.max(...ys) + margin,
  ];
};

/** What the parts cover, with so much room around them. */
function boxOf(data: StrokeData, parts: number[], room: number) {
  const { strokes, medians } = strokesOf(data.outline ?? data.character);
  const cuts = cutsOf(data);
  const boxes = joined(parts.map((part) => cuts[part - 1])).map(({ stroke, from, to }) => {
    const numbers = strokes[stroke].match(/-?[\d.]+/g)?.map(Number) ?? [];
    const outline = numbers.flatMap((x, i): Point[] => (i % 2 ? [] : [[x, numbers[i + 1]]]));
    const whole = spread(outline, 0);
    if (from <= 0 && to >= 100) return whole;
    const way = spread(between(medians[stroke], from, to), half);
    return whole.map((side, i) => (i < 2 ? Math.max(side, way[i]) : Math.min(side, way[i])));
  });
  const side = (i: number) => boxes.map((box) => box[i]);
  const [left, top] = [Math.min(...side(0)) - room - 512, 388 - Math.max(...side(3)) - room];
  return {
    left,
    top,
    width: Math.max(...side(2)) + room - 512 - left,
    height: 388 - Math.min(...side(1)) + room - top,
  };
}

interface Ink {
  colour: string;
  /** The line around it, and how wide that is. */
  rim?: string;
  thick?: number;
  /** How much heavier the strokes are than written. */
  weight?: number;
  /** One colour all over, which keeps the many small ones light. */
  flat?: boolean;
}

/** Some parts as they stand in the character, in a square of a side. */
export function inked(data: StrokeData, parts: number[], side: number, ink: Ink): Drawing {
  const { colour, rim = '', thick = 30, weight = 30, flat } = ink;
  const zoom = side / 1024;
  const [paths, rimmed] = [pathsOf(data, parts), rim && pathsOf(data, parts, thick / 2)];
  const { left, top, width, height } = boxOf(data, parts, (weight + (rim ? thick : 0)) / 2 + 10);
  const layer = (what: string, fill: string, wide: number, down = 0) =>
    `<g transform="translate(0 ${down}) scale(1 -1) translate(-512 -388)" fill="${fill}" stroke="${fill}" stroke-width="${wide}" stroke-linejoin="round">${what}</g>`;
  const face = `<linearGradient id="face" gradientUnits="userSpaceOnUse" x1="250" y1="850" x2="760" y2="-50"><stop offset="0" stop-color="${shade(colour, 0.22)}"/><stop offset=".55" stop-color="${colour}"/><stop offset="1" stop-color="${shade(colour, -0.16)}"/></linearGradient>`;
  const shapes = `${flat ? '' : face}<g transform="scale(${zoom})">${
    rim
      ? layer(rimmed, shade(rim, -0.25), weight + thick, 9) + layer(rimmed, rim, weight + thick)
      : ''
  }${layer(paths, flat ? colour : 'url(#face)', weight)}</g>`;
  return placed(width * zoom, height * zoom, shapes, left * zoom, top * zoom);
}
