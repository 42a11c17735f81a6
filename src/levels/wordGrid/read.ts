// Reads a writer's data: which phrases there are, and where each lies in the grid.
import type { GridData } from './types';

export interface Place {
  column: number;
  /** From the top. */
  row: number;
}

export interface Phrase {
  text: string;
  /** What is spoken to ask for it. */
  prompt?: string;
  cells: string[];
}

export const cellsOf = (text: string): string[] => text.match(/[A-Za-z]+|\d+|./gu) ?? [];

const wordsOf = (text: string): string[] => text.split(/\s+/).filter(Boolean);

export const phrasesOf = ({ phrases }: GridData): Phrase[] =>
  wordsOf(phrases).map((word) => {
    const [text, prompt] = word.split('——').reverse();
    return { text, prompt, cells: cellsOf(text) };
  });

/** Each in its cells. */
export const othersOf = ({ others = '' }: GridData): string[][] => wordsOf(others).map(cellsOf);

export const rowsOf = ({ grid }: GridData): string[][] => wordsOf(grid).map(cellsOf);

export const neighbours = ({ column, row }: Place): Place[] => [
  { column: column + 1, row },
  { column, row: row + 1 },
  { column: column - 1, row },
  { column, row: row - 1 },
];

/** The ways to read a phrase from cell to touching cell; two are enough to know it is unclear. */
export function readings(rows: string[][], phrase: string[], most = 2): Place[][] {
  const found: Place[][] = [];
  const path: Place[] = [];
  const follow = (place: Place) => {
    const { column, row } = place;
    if (found.length >= most || rows[row]?.[column] !== phrase[path.length]) return;
    if (path.some((other) => other.column === column && other.row === row)) return;
    path.push(place);
    if (path.length === phrase.length) found.push([...path]);
    else neighbours(place).forEach(follow);
    path.pop();
  };
  rows.forEach((cells, row) => {
    cells.forEach((_, column) => {
      follow({ column, row });
    });
  });
  return found;
}

/** The cells of each phrase in reading order. */
export function pathsOf(data: GridData): Place[][] {
  const rows = rowsOf(data);
  const phrases = phrasesOf(data);
  const paths = phrases.map(({ cells }) => readings(rows, cells, 1)[0]);
  const left = rows.map((cells) => [...cells]);
  for (const { column, row } of paths.flatMap((path) => path ?? [])) left[row][column] = '';
  // What lies apart until the cells between have gone is known by its characters alone.
  const find = (text: string): Place => {
    const row = left.findIndex((cells) => cells.includes(text));
    return { column: left[row]?.indexOf(text) ?? -1, row };
  };
  return phrases.map(({ cells }, i) => paths[i] ?? cells.map(find));
}
