/*
 * Tests a level's grid against its phrases and returns the first fault as text, or undefined if
 * there is none. The grid builder uses that answer to decide which levels to fill anew.
 */
import { othersOf, pathsOf, phrasesOf, readings, rowsOf } from '../../src/levels/wordGrid/read';
import type { GridData } from '../../src/levels/wordGrid/types';
import { playAll } from './dead-ends';

/** Why the grid does not fit the phrases beside it. */
export function faultOf(data: GridData): string | undefined {
  const rows = rowsOf(data);
  const phrases = phrasesOf(data);
  if (new Set(rows.map((cells) => cells.length)).size !== 1) return 'the rows are not even';
  if (rows.flat().length !== phrases.flatMap(({ cells }) => cells).length) {
    return 'the phrases do not fill the grid';
  }
  const ways = phrases.map(({ cells }) => readings(rows, cells).length);
  const unclear = phrases.find((_, i) => ways[i] > 1);
  if (unclear) return `"${unclear.text}" can be read in two ways`;
  // Phrases that cannot be read at the start are allowed only in falling grids, and their number
  // must equal "falls" exactly.
  if (ways.filter((count) => count === 0).length !== (data.falls ?? 0)) {
    return `can't be read: ${phrases.filter((_, i) => !ways[i]).map(({ text }) => text)}`;
  }
  const other = othersOf(data).find((cells) => readings(rows, cells, 1).length > 0);
  if (other) return `"${other.join('')}" can be read, too`;
  const paths = pathsOf(data);
  // The lengths already agree, so fewer distinct cells than the grid has means an overlap: 64
  // cells with one used twice give 63.
  if (
    new Set(paths.flat().map(({ column, row }) => `${column} ${row}`)).size < rows.flat().length
  ) {
    return 'two phrases share a cell';
  }
  // Playing through all orders is needed only where characters fall.
  const stuck = data.falls && playAll(paths).stuck;
  return stuck ? `can get stuck with ${stuck.map((i) => phrases[i].text)}` : undefined;
}
