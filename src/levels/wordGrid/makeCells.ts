/*
 * Turns the phrases and their paths, which run in the same order, into cells that know both their
 * phrase and their place.
 */
import { instantiate, type NodeData } from '../../stage/scene';
import { type Frames, gridCell, pitch } from './gridCell';
import { pathsOf, phrasesOf, rowsOf } from './read';
import type { GridData } from './types';

/** All cells of a grid, phrase by phrase, around its middle. */
export function makeCells(data: GridData, item: NodeData, di: Frames): gridCell[] {
  const rows = rowsOf(data);
  const paths = pathsOf(data);
  return phrasesOf(data).flatMap(({ cells }, id) =>
    cells.map((text, i) => {
      const { column, row } = paths[id][i];
      const node = instantiate(item);
      node.name = `cell ${column},${row}`;
      // The middle of the grid is the origin: of six columns the first lies at -187.5.
      const place = {
        x: (column - (rows[0].length - 1) / 2) * pitch,
        y: ((rows.length - 1) / 2 - row) * pitch,
      };
      node.position = place;
      const cell = node.get(gridCell) as gridCell;
      Object.assign(cell, { indexNum: `a${id}`, type: cells.length, order: i, di, place });
      // Rows are read from the top but posy counts from the bottom: of four rows, row 0 gets 3.
      Object.assign(cell, { posx: column, posy: rows.length - 1 - row });
      cell.write(text);
      // Needs the frames assigned above to show the resting tile.
      cell.rest();
      return cell;
    }),
  );
}
