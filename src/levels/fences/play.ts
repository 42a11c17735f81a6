// What players do on a board.
import { type Step, tap, trace } from '../../play/script';
import { type Board, FenceGrid } from './FenceGrid';
import type { Cell } from './search';
import { centreOf } from './space';

/**
 * A place to tap, measured from the middle of the board: on 9 by 10 cells of 80, cell (4, 5) gives
 * (0, 40).
 */
export const cell = (board: Board, place: Cell) => {
  const { x, y } = centreOf(new FenceGrid(board).ceilxy, place);
  return ['GameArea', x, y] as [string, number, number];
};
/**
 * One tap for each cell, in the order given.
 */
export const stakes = (board: Board, ...cells: [x: number, y: number][]): Step[] =>
  cells.map(([x, y]) => tap(cell(board, { x, y })));
/**
 * One slide through the given cells; those between them are left to the stroke, so the ends of a
 * straight line are enough.
 */
export const line = (board: Board, ...cells: [x: number, y: number][]): Step =>
  trace(cells.map(([x, y]) => cell(board, { x, y })));
/**
 * Taps the cells that the grid reads from the board as its solution, so a changed map needs no
 * change in the plays.
 */
export const solution = (board: Board): Step[] =>
  new FenceGrid(board).solution.map((one) => tap(cell(board, one)));
export const ready = tap('okButton');
