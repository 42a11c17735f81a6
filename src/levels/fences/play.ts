// What players do on a board.
import { type Step, tap, trace } from '../../play/script';
import type { Board } from './FenceGrid';
import { FenceGrid } from './FenceGrid';
import type { Cell } from './search';
import { centreOf } from './space';

/** A finger on a cell, or so many cells beside its middle. */
export const cell = ({ map }: Board, { x, y }: Cell, beside: Cell = { x: 0, y: 0 }) => {
  const { ceilxy } = new FenceGrid({ map, maxMutouNum: 0 });
  const centre = centreOf(ceilxy, { x: x + beside.x, y: y + beside.y });
  return ['GameArea', centre.x, centre.y] as [string, number, number];
};
export const stakes = (board: Board, ...cells: [x: number, y: number][]): Step[] =>
  cells.map(([x, y]) => tap(cell(board, { x, y })));
export const line = (board: Board, ...cells: [x: number, y: number][]): Step =>
  trace(cells.map(([x, y]) => cell(board, { x, y })));
export const solution = (board: Board): Step[] =>
  new FenceGrid(board).solution.map((one) => tap(cell(board, one)));
export const ready = tap('okButton');
