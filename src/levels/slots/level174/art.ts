/*
 * Draws the side of the poet's boat and two hint sheets, the first with one verse and the second
 * with all five. Its upper edge dips from 8 at the ends to 36 in the middle.
 */
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { line, lit, shape } from '../../../../art/pictures/things/shapes';
import { sheet } from '../sheet';
import { questions } from './questions';

/** Those in it stand behind its side. */
const boat = drawing(
  460,
  110,
  shape('M0 8Q40 34 90 36H370Q420 34 460 8Q436 92 372 100H88Q24 92 0 8z', lit('#9c5a34')) +
    line('M2 10Q40 36 90 38H370Q420 36 458 10', '#e0a264', 10) +
    line('M58 66H402', '#7c4224', 5) +
    line('M20 101H120M160 106H300M340 101H440', '#ffffffb0', 5),
);

export const drawings: Record<string, Drawing> = {
  'open-boat': boat,
  'level174/image/sda': sheet(questions.slice(0, 1)),
  'level174/image/da': sheet(questions),
};
