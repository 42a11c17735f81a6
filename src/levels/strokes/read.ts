// Reads the tables: parts, and what they write.
import type { StrokeData } from './types';

export interface Cut {
  stroke: number;
  /** In hundredths of its way. */
  from: number;
  to: number;
}

export const cutsOf = ({ cuts }: Pick<StrokeData, 'cuts'>): Cut[] =>
  cuts
    .trim()
    .split(/\s+/)
    .map((item) => {
      const [stroke, from = 0, to = 100] = item.split(/[:-]/).map(Number);
      return { stroke, from, to };
    });

export interface Hidden {
  character: string;
  /** Each in ascending order; the first one is how it hangs on the board. */
  sets: number[][];
}

export const hiddenIn = ({ hides }: Pick<StrokeData, 'hides'>): Hidden[] =>
  hides
    .trim()
    .split('\n')
    .map((line) => {
      const [character, sets] = line.trim().split(': ');
      return { character, sets: sets.split('|').map((set) => set.trim().split(' ').map(Number)) };
    });

/** What the parts write, if anything. They are in ascending order. */
export const writtenBy = (hidden: Hidden[], parts: number[]): Hidden | undefined =>
  hidden.find(({ sets }) => sets.some((set) => `${set}` === `${parts}`));
