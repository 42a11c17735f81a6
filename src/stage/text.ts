// How wide texts are and where their lines break: the same in a test as on the screen, but for what
// players write in letters of their device.

/** The device's own letters are for what players write; those that it lacks come from the second font. */
export type Family = 'title' | 'text' | 'device';

/** Widths of the signs from space to "~", in thousandths of the size; all others are square. */
const narrow: Record<'title' | 'text', number[]> = {
  title: [
    250, 225, 231, 631, 555, 628, 680, 121, 349, 349, 413, 620, 228, 653, 223, 316, 600, 364, 625,
    659, 718, 690, 694, 506, 706, 580, 223, 232, 460, 630, 468, 457, 748, 793, 650, 774, 769, 713,
    663, 769, 759, 239, 475, 629, 604, 854, 765, 745, 759, 745, 761, 753, 636, 721, 638, 766, 739,
    599, 753, 262, 316, 262, 455, 489, 224, 680, 541, 524, 608, 574, 476, 539, 568, 236, 251, 563,
    249, 709, 563, 562, 561, 559, 405, 530, 601, 588, 554, 731, 631, 500, 548, 331, 239, 251, 666,
  ],
  text: [
    350, 350, 350, 600, 600, 800, 700, 350, 350, 350, 500, 600, 350, 350, 350, 350, 600, 600, 600,
    600, 600, 600, 600, 600, 600, 600, 350, 350, 600, 600, 600, 600, 784, 690, 650, 703, 728, 638,
    582, 752, 700, 304, 492, 630, 547, 855, 738, 745, 618, 745, 635, 617, 577, 710, 620, 880, 600,
    600, 600, 350, 350, 350, 600, 500, 500, 575, 573, 530, 575, 543, 370, 580, 588, 263, 301, 510,
    263, 816, 588, 562, 572, 576, 430, 510, 360, 590, 490, 730, 500, 500, 490, 350, 350, 350, 600,
  ],
};
const wide: Record<Family, number> = { title: 920, text: 1000, device: 1000 };
/** Marks that one font draws as narrow as a Latin letter. */
const slim: Record<Family, string> = { title: '', text: '“”‘’·', device: '' };

/** A letter with a mark, as in "hǎo", is as wide as without. */
function codeOf(sign: string): number {
  const code = sign.codePointAt(0) ?? 0;
  return code >= 0xc0 && code < 0x250 ? (sign.normalize('NFD').codePointAt(0) ?? 0) : code;
}

/** How wide the device's own letters are at a size of 1, as told by who draws them. */
export const ownLetters: { widthOf: ((text: string) => number) | null } = { widthOf: null };

export function widthOf(text: string, size: number, family: Family): number {
  if (family === 'device' && ownLetters.widthOf) return ownLetters.widthOf(text) * size;
  let sum = 0;
  for (const sign of text) {
    const latin = narrow[family === 'device' ? 'text' : family][codeOf(sign) - 32];
    sum += latin ?? (slim[family].includes(sign) ? 350 : wide[family]);
  }
  return (sum * size) / 1000;
}

const neverFirst = '，。！？、：；”’）》…—·,.!?:;)%';
const neverLast = '“‘（《(';
const isLatin = (sign: string) => /[\w'\-\u00c0-\u024f]/.test(sign);

/** Pieces that stay together: a sign with its marks, a Latin word, a number of digits and what it counts. */
function pieces(text: string): string[] {
  const found: string[] = [];
  for (const sign of text) {
    const last = found.at(-1) ?? '';
    const before = last.at(-1) ?? '';
    const together =
      last !== '' &&
      (neverFirst.includes(sign) ||
        neverLast.includes(before) ||
        (isLatin(sign) && isLatin(before)) ||
        (/\d/.test(before) && /\p{Script=Han}/u.test(sign)));
    if (together) found[found.length - 1] += sign;
    else found.push(sign);
  }
  return found;
}

type Measure = (line: string) => number;

/** As many pieces in each line as it can hold; a line break in the text stays one. */
function fillLines(text: string, width: number, measure: Measure): string[] {
  return text.split('\n').flatMap((paragraph) => {
    const lines = [''];
    for (const piece of pieces(paragraph)) {
      const line = lines[lines.length - 1];
      if (line === '' || measure(line + piece) <= width) {
        lines[lines.length - 1] = line + piece;
      } else {
        lines[lines.length - 1] = line.trimEnd();
        lines.push(piece.trimStart());
      }
    }
    return lines;
  });
}

/** Lines no wider than `width`. */
export const breakLines = (text: string, size: number, family: Family, width: number): string[] =>
  fillLines(text, width, (line) => widthOf(line, size, family));

const pauses = '，。！？；：…—';
const isQuoting = (text: string) => text.split('“').length > text.split('”').length;

/** Old browsers know no words; their lines may break within one. */
const words = globalThis.Intl?.Segmenter && new Intl.Segmenter('zh', { granularity: 'word' });
/** Where words begin. */
const beginnings = (text: string): Set<number> | null =>
  words ? new Set(Array.from(words.segment(text), ({ index }) => index)) : null;

/**
 * The same number of lines, or some more: broken after a mark where one allows it, else between two words, not
 * within a quotation, and about equally long.
 */
export function evenLines(text: string, width: number, measure: Measure, more = 0): string[] {
  if (text.includes('\n')) {
    return text.split('\n').flatMap((line) => evenLines(line, width, measure, more));
  }
  const lines = fillLines(text, width, measure);
  if (lines.length < 2) return lines;
  const parts = pieces(text);
  const starts = beginnings(text);
  let before = '';
  /** How badly a reader stumbles over a break behind each piece. */
  const stumbles = parts.map((piece) => {
    before += piece;
    if (before.length === text.length) return 0;
    const rests = pauses.includes(before.trimEnd().slice(-1));
    const isTorn = starts !== null && !starts.has(before.length);
    return (rests ? 0 : isTorn ? 2 : 1) + (isQuoting(before) ? 1 : 0);
  });
  /** By the number of pieces they hold: the best lines so far, and what they cost. */
  let best = new Map([[0, { cost: 0, lines: [] as string[] }]]);
  for (let count = lines.length + more; count > 0; count--) {
    const next: typeof best = new Map();
    for (const [first, sofar] of best) {
      for (let end = first + 1; end <= parts.length; end++) {
        const line = parts.slice(first, end).join('').trim();
        const wide = measure(line);
        if (wide > width && end > first + 1) break;
        const cost = sofar.cost + (wide / width) ** 2 + stumbles[end - 1] * lines.length;
        if (cost > (next.get(end)?.cost ?? Infinity)) continue;
        next.set(end, { cost, lines: [...sofar.lines, line] });
      }
    }
    best = next;
  }
  return best.get(parts.length)?.lines ?? lines;
}

export const balanceLines = (text: string, size: number, family: Family, width: number): string[] =>
  evenLines(text, width, (line) => widthOf(line, size, family));
