// 我, who runs for a minute: drawn here for the levels among enemies.
import { part } from '../../../art/pictures/glyphs';
import { type Drawing, drawing, inside, sticker } from '../../../art/pictures/svg';
import { disc, line, oval, shape } from '../../../art/pictures/things/shapes';

/** A character around a point, in a square of the given width. */
export function sign(
  character: string,
  colour: string,
  x: number,
  y: number,
  width: number,
  weight = 30,
): string {
  const picture = part(`${character}${colour}*${weight}`);
  const scale = width / 256;
  const left = x + ((picture.x ?? 0) - picture.width / 2) * scale;
  const top = y - ((picture.y ?? 0) + picture.height / 2) * scale;
  return inside(picture, left, top, scale);
}

const eye = (x: number, lid: string): string =>
  disc(x, -116, 13, '#ffffff', 'stroke="#5a2418" stroke-width="3"') + lid;
const open = (x: number, size: number) => eye(x, disc(x, -114, size, '#2b1c16'));

const me = (eyes: string): Drawing =>
  sticker(
    drawing(
      120,
      140,
      line('M-16-26V-8M16-26V-8', '#5a2418', 8) +
        oval(-20, -7, 14, 7, '#2f6fd0') +
        oval(20, -7, 14, 7, '#2f6fd0') +
        sign('我', '#f0502e', 0, -62, 108, 46) +
        eyes,
      -60,
      -136,
    ),
  );

export const drawings: Record<string, Drawing> = {
  wo: me(open(-14, 6) + open(14, 6)),
  'wo-wow': me(open(-14, 4) + open(14, 4)),
};

/** For buttons that lead to a side. */
export const arrow: Record<string, Drawing> = {
  'left-arrow-sign': drawing(
    90,
    80,
    shape(
      'M8 40L44 8V26H80V54H44V72z',
      '#ffffff',
      'stroke="#ffffff" stroke-width="8" stroke-linejoin="round"',
    ),
  ),
};
