// Which moments of a clip a contact sheet shows.
import type { Clip } from '../../src/stage/clip';

/** The rows of a sheet, by their numbers. */
export interface SheetOrder {
  sheet: string;
  rows: number[];
}

export const columns = 8;

/** A loop ends where it begins, so its last moment would only repeat the first. */
export const moments = ({ loop }: Clip): number[] =>
  Array.from({ length: columns }, (_, i) => i / (columns - (loop ? 0 : 1)));
