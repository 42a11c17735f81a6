/*
 * Builds the scene of a verse level from its data: a board that hangs from `top`, the written
 * characters and the slots on it, then the button and the tray. Characters and slots share one
 * centre and one grid, so a blank lies exactly in its gap.
 */
import { click } from '../../../stage/button';
import { at, type NodeData, node } from '../../../stage/scene';
import { plate, text } from '../../../stage/words';
import { ink, paints } from '../../../XqModuleRes/frame/paints';
import { slot } from '../../slots/board';
import { tool, top } from '../place';
import { side, trayTop, wordTray } from '../tiles';
import type { VerseData } from '../types';
import { cellsOf } from './read';
import { VerseLevel } from './VerseLevel';

/** From blank to blank. */
export const pitch = side + 4;

export function verseBoard(data: VerseData): NodeData[] {
  const { verse, tiles, lift, slotPiece } = data;
  const cells = cellsOf(verse);
  const lines = verse.split('/').length;
  // Needs lines of equal length: 床前明[月]光/[疑]是地上[霜] has 10 cells in 2 lines, so 5 columns and a
  // board of 500 by 214.
  const columns = cells.length / lines;
  const [width, height] = [columns * pitch + 30, lines * pitch + 26];
  const middle = top - height / 2;
  const placeOf = ({ line, column }: (typeof cells)[number]) =>
    [(column - (columns - 1) / 2) * pitch, ((lines - 1) / 2 - line) * pitch] as const;
  // Stays in reading order, as `blanksOf` has it, so that slot i belongs to letter i of the
  // answer.
  const blanks = cells.filter(({ isBlank }) => isBlank);
  const words = tiles.split(' ');
  return [
    node('slotBoard', at(0, middle), plate(width, height, paints.cream, { radius: 30 })),
    node(
      'verse',
      at(0, middle),
      ...cells
        .filter(({ isBlank }) => !isBlank)
        .map((cell) => node(cell.letter, at(...placeOf(cell)), text(cell.letter, 66, { ink }))),
    ),
    node(
      'slots',
      at(0, middle),
      ...blanks.map((cell, i) => slot(i, side - 2, ...placeOf(cell), slotPiece)),
    ),
    tool(
      'submit',
      '写好了',
      270,
      trayTop(words) + 62,
      click(VerseLevel, 'tiJiaoBtnEvent'),
      paints.gold,
    ),
    wordTray(data, words, lift),
  ];
}
