// What a melon weighs, what it is cut into, and the pieces themselves.
import type { Point } from '../../../stage/geometry';
import { at, type NodeData, node } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragGua } from './dragGua';

/** True weights, in 斤. */
const weights: Record<string, number> = {
  GuaNode: 10,
  ...Object.fromEntries(['GuaL', 'GuaR', 'GuaT', 'GuaD'].map((half) => [half, 5])),
  ...Object.fromEntries(['GuaTL', 'GuaTR', 'GuaDL', 'GuaDR'].map((quarter) => [quarter, 2.5])),
};

/** The scale with 禾 in it shows half as much again. */
export const weightOf = (name: string, isFair: boolean): number =>
  (weights[name] ?? 0) * (isFair ? 1 : 1.5);

export type Direction = 'across' | 'down';
type Cut = [piece: string, x: number, y: number];

/** Where the pieces lie, from the middle of what was cut. */
const cuts: Record<string, Partial<Record<Direction, [Cut, Cut]>>> = {
  GuaNode: {
    across: [
      ['GuaT', 0, 40],
      ['GuaD', 0, -40],
    ],
    down: [
      ['GuaL', -43, -3.5],
      ['GuaR', 37, 1.5],
    ],
  },
  GuaL: {
    across: [
      ['GuaTL', 12, 37.5],
      ['GuaDL', 0, -37.5],
    ],
  },
  GuaR: {
    across: [
      ['GuaTR', -11.5, 38.5],
      ['GuaDR', 0, -40.5],
    ],
  },
  GuaD: {
    down: [
      ['GuaDL', -44, 0],
      ['GuaDR', 38, 0],
    ],
  },
  GuaT: {
    down: [
      ['GuaTL', -32, 0],
      ['GuaTR', 26.5, 0],
    ],
  },
};

const pictures: Record<string, string> = { GuaNode: 'gua-whole' };
const pictureOf = (name: string) => pictures[name] ?? `gua-${name.slice(3).toLowerCase()}`;

export const gua = (name: string, x: number, y: number): NodeData =>
  node(name, at(x, y), picture(pictureOf(name)), box(0), dragGua);

/** Nothing when it can't be cut that way. */
export const piecesOf = (name: string, way: Direction, { x, y }: Point): NodeData[] =>
  (cuts[name]?.[way] ?? []).map(([piece, dx, dy]) => gua(piece, x + dx, y + dy));

export const allPieces = Object.keys(weights).map(pictureOf);
