// How wide the columns are and how high the rows, so that everything can be read and hit.
import { widthOf } from '../../stage/text';
import { rulesOf } from './rules';
import { isRiddle, read, type Side, type Thing, writtenOn } from './sides';
import type { LinkData } from './types';

/** What the bars of the page leave free. */
export const floor = -516;
const ceiling = 466;
/** Above the rows the host looks on, at least with both eyes. */
const header = 150;
/** And where the level can begin anew, a button. */
const buttonRoom = 60;
const [lowest, highest] = [88, 106];
/** Between the outer edges of both columns. */
const width = 704;
const gap = 132;
const [narrowest, widest] = [190, 382];
/** Single characters would lie lost at the edges. */
const ofOne = 230;
/** A speaker with its waves and the time. */
const player = 250;

/** Single characters may be larger than words, and what is usually heard is small. */
const largest = { one: 60, more: 46, heard: 32 };
const sizes = [60, 46, 42, 38, 35, 32, 30];

interface Column {
  width: number;
  size: number;
  /** Texts break at this width. */
  words: number;
}

export interface Measures {
  pitch: number;
  height: number;
  /** The upper edge of the rows. */
  top: number;
  left: Column & { x: number };
  right: Column & { x: number };
}

export const pictureShare = 0.86;

/** A small loudspeaker beside words, or a time. */
export const speakerRoom = 60;

/** What a text leaves of an item's width: margins, and a picture, a loudspeaker or a time beside it. */
const besides = ({ picture }: Thing, height: number, isTimed: boolean): number =>
  36 + (picture ? height * pictureShare + 8 : 0) + (isTimed ? speakerRoom : 0);

/** What is usually heard shows letters only for those who hear nothing. */
const isHeard = (side: Side[]): boolean => side.every((one) => isRiddle(read(one)));

function fit(sides: Side[], height: number, most: number, isTimed = false): Column {
  const things = sides.map(read);
  const texts = things.map(writtenOn);
  const beside = Math.max(
    ...things.map((thing, i) =>
      texts[i] ? besides(thing, height, isTimed && !isRiddle(thing)) : 0,
    ),
  );
  const rows = texts.map((text) => text.split('\n'));
  const linesOf = (paragraphs: string[], size: number) =>
    paragraphs.reduce(
      (sum, one) => sum + Math.ceil(widthOf(one, size, 'title') / (most - beside)),
      0,
    );
  const kind = isHeard(sides) ? 'heard' : texts.some((text) => text.length > 1) ? 'more' : 'one';
  // The largest letters with which nothing needs more lines than there is room for.
  const fits = (size: number) =>
    size <= largest[kind] &&
    rows.every((row) => {
      const lines = linesOf(row, size);
      return lines * size * (lines > 1 ? 1.2 : 1.12) < height - 8;
    });
  const size = sizes.find(fits) ?? sizes[sizes.length - 1];
  const longest = Math.max(...rows.flat().map((text) => widthOf(text, size, 'title')));
  const alone = Math.max(0, ...things.map(({ picture }) => (picture ? height * 1.5 : 0)));
  const least = { heard: player, one: ofOne, more: narrowest }[kind];
  const wide = Math.min(most, Math.max(least, longest + beside + 6, alone));
  return { width: wide, size, words: wide - beside + 8 };
}

export function measure(data: LinkData): Measures {
  const { pairs, alsoFits } = data;
  const { relinks, length } = rulesOf(data);
  const above = header + (alsoFits && !relinks ? buttonRoom : 0);
  const room = (ceiling - above - floor) / pairs.length;
  const pitch = Math.min(highest, Math.max(lowest, room));
  const height = pitch - 17;
  const sides = [pairs.map(([left]) => left), pairs.map(([, right]) => right)];
  const both = width - gap;
  // A column of short words leaves its room to the other one.
  const large = fit(sides[1], height, both * (isHeard(sides[0]) ? 0.58 : 0.5));
  const left = fit(sides[0], height, Math.min(widest, both - large.width), Boolean(length));
  const right = fit(sides[1], height, both - left.width);
  const top = floor + pitch * pairs.length;
  return {
    pitch,
    height,
    top,
    left: { ...left, x: (left.width - width) / 2 },
    right: { ...right, x: (width - right.width) / 2 },
  };
}
