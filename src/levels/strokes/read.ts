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
  /** Its parts stand apart, or write another one too: found, it is seen as it is written. */
  isNeat: boolean;
}

type Hides = Pick<StrokeData, 'hides'> & { rungs?: string[] };

export function hiddenIn({ hides, rungs = [] }: Hides): Hidden[] {
  const counted = countedOn(rungs);
  const found = new Map<string, Hidden>();
  const setsOf = (word: string): number[][] => {
    if (Number(word)) return [[Number(word)]];
    const sets = found.get(word)?.sets;
    if (!sets) throw new Error(`"${word}" has to be told before what is made of it`);
    return sets;
  };
  for (const line of hides.trim().split('\n')) {
    const [names, list] = line.trim().split(': ');
    const groups = list.split('|').map((group) => group.trim().split(' '));
    const characters = names.split('=');
    const isNeat = characters.length > 1 || groups[0].some((word) => !Number(word));
    for (const character of characters) {
      const more = counted.filter((one) => one.character === character).map(({ set }) => set);
      const sets = [...groups.flatMap((group) => joined(group.map(setsOf))), ...more];
      const isNew = (set: number[], i: number) => sets.findIndex((one) => isSame(one, set)) === i;
      found.set(character, { character, sets: sets.filter(isNew), isNeat });
    }
  }
  return [...found.values()];
}

/** One of each, wherever no part is needed twice. */
const joined = (choices: number[][][]): number[][] =>
  choices
    .reduce((whole, sets) =>
      whole.flatMap((some) =>
        sets
          .filter((set) => !set.some((part) => some.includes(part)))
          .map((set) => [...some, ...set]),
      ),
    )
    .map((set) => [...set].sort((a, b) => a - b));

const numerals = ['一', '二', '三'];

/** Every way to write a numeral with level strokes. */
function countedOn(rungs: string[]): { character: string; set: number[] }[] {
  return rungs.flatMap((column) => {
    let groups: number[][][] = [[]];
    for (const rung of column.split(' ')) {
      const parts = rung.split('+').map(Number);
      groups = groups.flatMap((group) => [group, [...group, parts]]);
    }
    return groups
      .filter(({ length }) => length > 0 && length <= numerals.length)
      .map((group) => ({
        character: numerals[group.length - 1],
        set: group.flat().sort((a, b) => a - b),
      }));
  });
}

const isSame = (a: number[], b: number[]) => a.length === b.length && a.every((n, i) => n === b[i]);

/** What the parts write, if anything: of several, the one whose table names them the earliest. They are
 * in ascending order. */
export function writtenBy(hidden: Hidden[], parts: number[]): Hidden | undefined {
  let earliest = Number.POSITIVE_INFINITY;
  let found: Hidden | undefined;
  for (const one of hidden) {
    const place = one.sets.findIndex((set) => isSame(set, parts));
    if (place < 0 || place >= earliest) continue;
    earliest = place;
    found = one;
  }
  return found;
}

/** What they write when a tap on a piece of a stroke means more of it: what needs the least more. */
export function meantBy(hidden: Hidden[], cuts: Cut[], parts: number[]): Hidden | undefined {
  const touched = new Set(parts.map((part) => cuts[part - 1].stroke));
  let least = Number.POSITIVE_INFINITY;
  let found: Hidden | undefined;
  for (const one of hidden) {
    for (const set of one.sets) {
      const more = set.filter((part) => !parts.includes(part));
      const hasAll = set.length === parts.length + more.length;
      if (!hasAll || more.length >= least) continue;
      if (!more.every((part) => touched.has(cuts[part - 1].stroke))) continue;
      least = more.length;
      found = one;
    }
  }
  return found;
}

export interface Near {
  one: Hidden;
  way: 'more' | 'less';
  /** The one that is missing, or too much. */
  part: number;
}

/** What one part more, or one less, would write, if anything. A few parts are
 * within so many characters that they tell nothing. */
export function nearly(hidden: Hidden[], parts: number[]): Near | undefined {
  /** The one part by which the many exceed the few. */
  const beyond = (few: number[], many: number[]) =>
    few.length === many.length - 1 && few.every((part) => many.includes(part))
      ? many.find((part) => !few.includes(part))
      : undefined;
  for (const way of ['more', 'less'] as const) {
    for (const one of hidden) {
      for (const set of one.sets) {
        const part = way === 'more' ? beyond(parts, set) : beyond(set, parts);
        if (part !== undefined && set.length > (way === 'more' ? 2 : 3)) return { one, way, part };
      }
    }
  }
}
