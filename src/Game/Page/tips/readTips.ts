// What a level's `tips` text says: the tip, "#", the answer, each as words or as a picture.
import type { LevelFile } from '../../../levels/record';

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

const inColumn = 10;
/** What a short sheet holds. */
export const longest = 40;
const places: Record<number, number[]> = {
  0: [],
  1: [0],
  2: [25, -25],
  3: [45, 0, -45],
  4: [65, 25, -25, -65],
};

function textOf(text: string): Content {
  // Each item of a numbered list begins a line.
  const words = text.replace(/\s+(?=\d+[.、])/g, '\n');
  if (text.length > longest || words !== text) return { kind: 'words', words };
  const count = Math.ceil(text.length / inColumn);
  const columns = Array.from({ length: count }, (_, i) =>
    // A line break would begin a column of its own.
    text.slice(i * inColumn, (i + 1) * inColumn).replace(/\s/g, ' '),
  );
  return { kind: 'columns', columns, places: places[count] };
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
    return {
      tip: { kind: 'words', words: view.tip },
      answer: { kind: 'words', words: view.answer },
    };
  }
  const isPath = answer.includes('/') && !answer.includes('&');
  return {
    tip: contentOf(tip),
    answer: isPath ? { kind: 'picture', picture: answer } : contentOf(answer),
  };
}
