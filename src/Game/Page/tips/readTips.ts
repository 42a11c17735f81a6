// What a level's `tips` text says: the tip, "#", the answer, each as words or as a picture.
import type { LevelFile } from '../../../levels/record';
import { evenLines } from '../../../stage/text';

/** A few words that run downwards in columns, the first one on the right. */
export interface Columns {
  kind: 'columns';
  columns: string[];
  /** Where each column stands. */
  places: number[];
}
/** Longer texts, lists, and those of a level's own view are set in lines. */
export interface Words {
  kind: 'words';
  words: string;
}
export interface Picture {
  kind: 'picture';
  /** Its name among the level's drawings. */
  picture: string;
  /** A larger one that opens with a tap. */
  big?: { picture: string; width: number; height: number };
}
export type Content = Columns | Words | Picture;

/** What a short sheet holds: four columns of up to twelve characters. */
const inColumn = [10, 11, 12];
export const longest = 40;
const places: Record<number, number[]> = {
  0: [],
  1: [0],
  2: [25, -25],
  3: [45, 0, -45],
  4: [65, 25, -25, -65],
};

/** Words in Latin letters, such as pinyin, and sums are read from left to right. */
const runsAcross = /\p{Script=Latin}{2}|=/u;

/** These marks are turned in a column. */
const turned: Record<string, string> = {
  ...{ '“': '﹁', '”': '﹂', '‘': '﹃', '’': '﹄', '（': '︵', '）': '︶', '…': '︙', '—': '︱' },
  ...{ '：': '︓', '；': '︔' },
};
const upright = (column: string) => [...column].map((sign) => turned[sign] ?? sign).join('');

/** Each item of a numbered list begins a line, whether or not the writer left a space. */
function listed(text: string): string {
  let [lines, from] = ['', 0];
  for (let number = 1; ; number++) {
    // Older phones know no expression that looks behind.
    const found = new RegExp(`(^|\\D)${number}[.、]`).exec(text.slice(from));
    if (!found) break;
    const next = found.index + found[1].length;
    lines += `${text.slice(from, from + next).trimEnd()}${from + next > 0 ? '\n' : ''}`;
    from += next;
    // The next number is looked for behind this one.
    lines += text.slice(from, from + `${number}.`.length);
    from += `${number}.`.length;
  }
  return lines.split('\n').length > 1 ? lines + text.slice(from) : text;
}

/** The first of several ways to break a text that tears no phrase apart, or the fewest. */
export function calmest(ways: string[][]): string[] {
  const isTorn = (line: string, i: number, { length }: string[]) =>
    i < length - 1 ? !/[，。！？；：…—]”?$/.test(line) : line.length < 2;
  const torn = (lines: string[]) => lines.filter(isTorn).length;
  return ways.sort((a, b) => torn(a) - torn(b))[0] ?? [];
}

/** Columns that end where a reader breathes; a little longer ones where that saves a sentence. */
function columnsOf(text: string): string[] {
  // A line break would begin a column of its own.
  const line = text.replace(/\s/g, ' ');
  const ways = [0, 1, 2].flatMap((more) =>
    inColumn.map((length) => evenLines(line, length, (column) => column.length, more)),
  );
  return calmest(ways.filter((columns) => columns.length in places));
}

function textOf(text: string): Content {
  const words = listed(text);
  const isInLines = text.length > longest || words !== text || runsAcross.test(text);
  const columns = isInLines ? [] : columnsOf(text);
  if (columns.length === 0) return { kind: 'words', words };
  return { kind: 'columns', columns: columns.map(upright), places: places[columns.length] };
}

/** "level213&image/daan&image/daDaan&width": bundle, picture, large picture, its shape. */
function pictureOf(text: string): Picture {
  const [bundle, path, bigPath, shape] = text.split('&');
  const [width, height] = shape === 'height' ? [685, 967] : [720, 591];
  const big = bigPath ? { picture: `${bundle}/${bigPath}`, width, height } : undefined;
  return { kind: 'picture', picture: `${bundle}/${path}`, big };
}

const contentOf = (text: string): Content => (text.includes('&') ? pictureOf(text) : textOf(text));

export function readTips(
  tips: string,
  view?: LevelFile['tipsView'],
): { tip: Content; answer: Content } {
  const [tip, answer = ''] = tips.split('#');
  if (view && answer.startsWith('label')) {
    return { tip: contentOf(view.tip), answer: contentOf(view.answer) };
  }
  const isPath = answer.includes('/') && !answer.includes('&');
  return {
    tip: contentOf(tip),
    answer: isPath ? { kind: 'picture', picture: answer } : contentOf(answer),
  };
}
