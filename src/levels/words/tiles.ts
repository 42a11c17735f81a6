// Tiles with words on them, each as wide as its word, and the slots that they go to.
import { at, layer, type NodeData, node, use } from '../../stage/scene';
import { widthOf } from '../../stage/text';
import { plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { named } from '../baseScript/named';
import { lowest, namesOf, slot } from '../slots/board';
import { SlotTile } from '../slots/SlotTile';
import { flow, linesFor, type Page } from './flow';
import type { WordsData } from './types';

/** The side of a tile with one character, and so the height of all. */
export const side = 90;
const letters = 48;

export const page: Page = { widest: 724, space: 8, step: side + 12 };

export const wordWidth = (word: string): number =>
  Math.max(side, Math.ceil(widthOf(word, letters, 'title')) + 34);

const heightOf = (lines: number): number => lines * page.step - 12;

/** The upper edge of a tray with these words. */
export const trayTop = (words: string[]): number =>
  lowest + heightOf(linesFor(words.map(wordWidth), page).length);

/** A tile under the name that the level knows it by. */
export const tileOf = ({ tilePiece = 'SlotTile' }: WordsData, how: Partial<SlotTile>) =>
  use(named(tilePiece, SlotTile), how);

export function wordTray(data: WordsData, words: string[], lift = 0): NodeData {
  const names = namesOf(words);
  const widths = words.map(wordWidth);
  const places = flow(widths, page);
  const middle = lowest + heightOf(linesFor(widths, page).length) / 2;
  return node(
    'tray',
    layer(1),
    ...words.map((word, i) =>
      node(
        names[i],
        layer(1),
        at(places[i].x, places[i].y + middle),
        plate(widths[i], side, paints.white, { radius: 22, depth: 8 }),
        node('face', at(0, 3), text(word, letters, { ink })),
        tileOf(data, { face: word, lift }),
      ),
    ),
  );
}

/** Slots on a board that has room for all of these words. The upper edge is where it hangs. */
export function wordSlots(
  { slotPiece }: WordsData,
  words: string[],
  top: number,
  ...more: NodeData[]
): NodeData[] {
  const lines = linesFor(words.map(wordWidth), page).length;
  const height = heightOf(lines) + 32;
  const middle = top - height / 2;
  return [
    node('slotBoard', at(0, middle), plate(746, height, paints.cream, { radius: 30 }), ...more),
    node('slots', at(0, middle + 2), ...words.map((_, i) => slot(i, side, 0, 0, slotPiece))),
  ];
}
