// How wide texts are and where their lines break: the same in a test as on the screen.

export type Family = 'title' | 'text';

/** Widths of the signs from space to "~", in thousandths of the size; all others are square. */
const narrow: Record<Family, number[]> = {
  title: [
    250, 225, 231, 631, 555, 628, 680, 121, 349, 349, 413, 620, 228, 653, 223, 316, 600, 364, 625,
    659, 718, 690, 694, 506, 706, 580, 223, 232, 460, 630, 468, 457, 748, 793, 726, 774, 769, 713,
    663, 769, 759, 239, 475, 629, 604, 854, 765, 724, 759, 758, 761, 753, 636, 721, 638, 766, 739,
    599, 753, 262, 316, 262, 455, 489, 224, 680, 541, 524, 608, 574, 476, 539, 568, 236, 251, 563,
    249, 709, 563, 580, 561, 559, 405, 530, 601, 588, 554, 731, 631, 500, 548, 331, 239, 251, 666,
  ],
  text: [
    350, 350, 350, 600, 600, 800, 700, 350, 350, 350, 500, 600, 350, 350, 350, 350, 600, 600, 600,
    600, 600, 600, 600, 600, 600, 600, 350, 350, 600, 600, 600, 600, 784, 690, 650, 703, 728, 638,
    582, 752, 700, 304, 492, 630, 547, 855, 738, 745, 618, 745, 635, 617, 577, 710, 620, 880, 600,
    600, 600, 350, 350, 350, 600, 500, 500, 575, 573, 530, 575, 543, 370, 580, 588, 263, 301, 510,
    263, 816, 588, 562, 572, 576, 430, 510, 360, 590, 490, 730, 500, 500, 490, 350, 350, 350, 600,
  ],
};
const wide: Record<Family, number> = { title: 920, text: 1000 };
/** Marks that one font draws as narrow as a Latin letter. */
const slim: Record<Family, string> = { title: '', text: '“”‘’·' };

export function widthOf(text: string, size: number, family: Family): number {
  let sum = 0;
  for (const sign of text) {
    const latin = narrow[family][(sign.codePointAt(0) ?? 0) - 32];
    sum += latin ?? (slim[family].includes(sign) ? 350 : wide[family]);
  }
  return (sum * size) / 1000;
}

const neverFirst = '，。！？、：；”’）》…—·,.!?:;)%';
const neverLast = '“‘（《(';
const isLatin = (sign: string) => /[\w'-]/.test(sign);

/** Pieces that stay together: a sign with its marks, a Latin word. */
function pieces(text: string): string[] {
  const found: string[] = [];
  for (const sign of text) {
    const last = found.at(-1) ?? '';
    const before = last.at(-1) ?? '';
    const together =
      last !== '' &&
      (neverFirst.includes(sign) ||
        neverLast.includes(before) ||
        (isLatin(sign) && isLatin(before)));
    if (together) found[found.length - 1] += sign;
    else found.push(sign);
  }
  return found;
}

/** Lines no wider than `width`; a line break in the text stays one. */
export function breakLines(text: string, size: number, family: Family, width: number): string[] {
  return text.split('\n').flatMap((paragraph) => {
    const lines = [''];
    for (const piece of pieces(paragraph)) {
      const line = lines[lines.length - 1];
      if (line === '' || widthOf(line + piece, size, family) <= width) {
        lines[lines.length - 1] = line + piece;
      } else {
        lines[lines.length - 1] = line.trimEnd();
        lines.push(piece.trimStart());
      }
    }
    return lines;
  });
}

const pauses = '，。！？；：…';

/** The same number of lines: broken after a mark where one allows it, and about equally long. */
export function balanceLines(text: string, size: number, family: Family, width: number): string[] {
  const lines = breakLines(text, size, family, width);
  if (lines.length < 2 || text.includes('\n')) return lines;
  const parts = pieces(text);
  /** By the number of pieces they hold: the best lines so far, and what they cost. */
  let best = new Map([[0, { cost: 0, lines: [] as string[] }]]);
  for (const _ of lines) {
    const next: typeof best = new Map();
    for (const [first, before] of best) {
      for (let end = first + 1; end <= parts.length; end++) {
        const line = parts.slice(first, end).join('').trim();
        const wide = widthOf(line, size, family);
        if (wide > width && end > first + 1) break;
        const isWhole = end === parts.length || pauses.includes(line.slice(-1));
        const cost = before.cost + (wide / width) ** 2 + (isWhole ? 0 : lines.length);
        if (cost > (next.get(end)?.cost ?? Infinity)) continue;
        next.set(end, { cost, lines: [...before.lines, line] });
      }
    }
    best = next;
  }
  return best.get(parts.length)?.lines ?? lines;
}
