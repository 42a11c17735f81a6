// How a line between two items is drawn: chalk, thread, cable, noodle.
import { mixColours } from '../../stage/colour';
import { between, distance, type Point } from '../../stage/geometry';
import type { Pen } from '../../stage/looks';

interface Strand {
  width: number;
  /** Lighter than the pair's colour, or darker when negative. */
  shade?: number;
  /** The same on every line. */
  colour?: string;
  /** How much is drawn, and how much is left out. */
  dash?: [on: number, off: number];
  /** How far it lies above the line. */
  above?: number;
}

export interface CordLook {
  /** How deep it hangs when it is short. */
  sag: number;
  strands: Strand[];
  /** Discs on both ends, the largest first. */
  ends: { radius: number; shade?: number; colour?: string }[];
}

export const shaded = (colour: string, shade = 0): string =>
  mixColours(colour, shade > 0 ? '#ffffff' : '#2a1420', Math.abs(shade));

/** Pieces of a way, each as long as told. */
function dashes(points: Point[], [on, off]: [number, number]): Point[][] {
  const pieces: Point[][] = [[points[0]]];
  let [isOn, left] = [true, on];
  for (let i = 1; i < points.length; i++) {
    let from = points[i - 1];
    let length = distance(from, points[i]);
    while (length > left) {
      from = between(from, points[i], left / length);
      length -= left;
      if (isOn) pieces.at(-1)?.push(from);
      else pieces.push([from]);
      isOn = !isOn;
      left = isOn ? on : off;
    }
    left -= length;
    if (isOn) pieces.at(-1)?.push(points[i]);
  }
  return pieces;
}

export function drawCord(pen: Pen, look: CordLook, colour: string, points: Point[]): void {
  for (const { width, shade, colour: fixed, dash, above = 0 } of look.strands) {
    pen.lineWidth = width;
    pen.strokeColour = fixed ?? shaded(colour, shade);
    for (const piece of dash ? dashes(points, dash) : [points]) {
      pen.moveTo(piece[0].x, piece[0].y + above);
      for (const { x, y } of piece.slice(1)) pen.lineTo(x, y + above);
    }
    pen.stroke();
  }
  for (const { radius, shade, colour: fixed } of look.ends) {
    pen.fillColour = fixed ?? shaded(colour, shade);
    for (const { x, y } of [points[0], points[points.length - 1]]) pen.circle(x, y, radius, true);
  }
}
