// Where the cells lie on the screen.
import type { Point } from '../../stage/geometry';
import type { Cell } from './search';

/** What the page and the buttons leave free. */
const free = { width: 726, height: 812 };
/** The middle of every board. */
export const middle: Point = { x: 0, y: 56 };

/** How wide and high the cells of a board are. */
export const cellSize = ({ x: columns, y: rows }: Cell): number =>
  Math.floor(Math.min(free.width / columns, free.height / rows));

/** The middle of a cell, from the middle of its board. */
export const centreOf = (size: Cell, { x, y }: Cell): Point => {
  const cell = cellSize(size);
  return { x: (x + 0.5 - size.x / 2) * cell, y: (y + 0.5 - size.y / 2) * cell };
};

/** Cells smaller than a thumb, on which everything is drawn larger than its cell. */
export const isFine = (size: Cell): boolean => cellSize(size) < 60;
