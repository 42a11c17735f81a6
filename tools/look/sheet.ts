// Pictures side by side, each with a line of words above it.
import sharp from 'sharp';
import { drawLabels } from '../../art/fonts/labels';
import { keepFile } from '../keep';
import type { Shot, Size } from './studio';

const gap = 8;
const lineHeight = 18;

interface Look {
  /** Of one picture on the sheet. */
  width: number;
  perRow: number;
  lines?: number;
}

/** `rows` begin anew where a list does. */
export async function saveSheet(
  file: string,
  rows: Shot[][],
  size: Size,
  look: Look,
): Promise<void> {
  const { width, perRow, lines = 1 } = look;
  // Keeps the proportions of `size`: 750 by 1334 at a width of 375 becomes 667 high.
  const height = Math.round((size.height / size.width) * width);
  const caption = lines * lineHeight + gap;
  // With `perRow` 3, a list of five shots gives rows of three and two, and an empty list gives
  // none.
  const cut = rows.flatMap((shots) =>
    Array.from({ length: Math.ceil(shots.length / perRow) }, (_, i) =>
      shots.slice(i * perRow, (i + 1) * perRow),
    ),
  );
  const places = cut.flatMap((shots, row) =>
    shots.map((shot, i) => ({ ...shot, left: i * (width + gap), top: row * (height + caption) })),
  );
  // `resize` crops what does not fit, so a shot keeps its edges only if it has the proportions of
  // `size`.
  const pictures = await Promise.all(
    places.map(async ({ image, left, top }) => ({
      input: await sharp(image).resize(width, height).toBuffer(),
      left,
      top: top + caption,
    })),
  );
  // Reckons 8 pixels a letter, so a width of 200 holds 25. Lines are cut there even within a word,
  // and what goes beyond `lines` is left out.
  const letters = Math.floor(width / 8);
  const labels = places.flatMap(({ words, left, top }) =>
    Array.from({ length: lines }, (_, i) => ({
      text: words.slice(i * letters, (i + 1) * letters),
      x: left + 4,
      y: top + lineHeight * (i + 1),
    })),
  );
  // The longest row sets the width. At least one shot is needed, as `Math.max` of nothing is
  // -Infinity.
  const sheet = {
    width: Math.max(...cut.map((shots) => shots.length)) * (width + gap),
    height: cut.length * (height + caption),
  };
  keepFile(
    file,
    await sharp({ create: { ...sheet, channels: 3, background: '#ffffff' } })
      .composite([...pictures, { input: drawLabels(sheet.width, sheet.height, labels) }])
      .png({ compressionLevel: 6 })
      .toBuffer(),
  );
}
