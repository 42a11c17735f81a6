// Finds the stroke that one character has more than another, and how a hand would write it there.
import { evenly } from '../../src/levels/handwriting/evenly';
import type { Point } from '../../src/stage/geometry';
import { strokesOf } from '../pictures/glyphs';

type Line = [x: number, y: number][];

/** Points on each stroke that are compared. */
const compared = 8;
/** Flat characters are not stretched to the height of others. */
const least = 260;

const even = (line: Line): Line =>
  evenly(
    line.map(([x, y]) => ({ x, y })),
    compared,
  ).map(({ x, y }) => [x, y]);

interface Frame {
  middle: [x: number, y: number];
  size: [x: number, y: number];
}

function frameOf(lines: Line[]): Frame {
  const sides = [0, 1].map((axis) => {
    const values = lines.flat().map((point) => point[axis]);
    return [Math.min(...values), Math.max(...values)];
  });
  return {
    middle: sides.map(([low, high]) => (low + high) / 2) as [number, number],
    size: sides.map(([low, high]) => Math.max(least, high - low)) as [number, number],
  };
}

/** From one frame into the other. */
const moved = ([x, y]: [number, number], from: Frame, to: Frame): [number, number] =>
  [x, y].map(
    (value, axis) =>
      to.middle[axis] + ((value - from.middle[axis]) * to.size[axis]) / from.size[axis],
  ) as [number, number];

/** No hand writes a stroke much larger because the rest has become narrow. */
const mostStretch = 1.15;
/** From the middle of the square to the edge of what is written on. */
const edge = 700;

/** Where the stroke belongs on the old character, around the middle of the square. */
function placed(line: Line, from: Frame, to: Frame): Point[] {
  const { middle } = frameOf([line]);
  const [x, y] = moved(middle, from, to);
  const place = [x - 512, y - 388];
  const zoom = [0, 1].map((axis) =>
    Math.min(mostStretch, Math.max(1 / mostStretch, to.size[axis] / from.size[axis])),
  );
  const points = line.map((point) =>
    point.map((value, axis) => place[axis] + (value - middle[axis]) * zoom[axis]),
  );
  const back = [0, 1].map((axis) => {
    const values = points.map((point) => point[axis]);
    return Math.max(0, -edge - Math.min(...values)) - Math.max(0, Math.max(...values) - edge);
  });
  return points.map((point) => ({
    x: Math.round(point[0] + back[0]),
    y: Math.round(point[1] + back[1]),
  }));
}

export interface Added {
  /** Which strokes of the new character they are, counted from 0. */
  strokes: number[];
  /** Their ways on the old character, in units of the outlines around the middle of the square. */
  ways: Point[][];
  /** How far the other strokes lie from where they were, as a share of the character. */
  misfit: number;
}

/** Each choice of so many out of all. */
const choices = (all: number[], count: number): number[][] =>
  count === 0
    ? [[]]
    : all.flatMap((one, i) => choices(all.slice(i + 1), count - 1).map((rest) => [one, ...rest]));

/** What one character has more than another, the likeliest first. */
export function addedStrokes(base: string, character: string): Added[] {
  const old = strokesOf(base).medians;
  const { medians } = strokesOf(character);
  const oldFrame = frameOf(old);
  const oldPoints = old.flatMap(even);
  const all = medians.map((_, i) => i);
  return choices(all, medians.length - old.length)
    .map((strokes): Added => {
      const others = medians.filter((_, i) => !strokes.includes(i));
      const frame = frameOf(others);
      const distances = others.flatMap(even).map((point, i) => {
        const [x, y] = moved(point, frame, oldFrame);
        return Math.hypot(x - oldPoints[i][0], y - oldPoints[i][1]) / 1024;
      });
      const ways = strokes.map((stroke) => placed(medians[stroke], frame, oldFrame));
      return { strokes, ways, misfit: Math.max(...distances) };
    })
    .sort((a, b) => a.misfit - b.misfit);
}
