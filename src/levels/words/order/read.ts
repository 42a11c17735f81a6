// Sentences and the tiles that write them.
import type { Ending, OrderData } from '../types';

/** Without marks, as tiles write it. */
export const plain = (sentence: string): string => sentence.replace(/[\p{P}\s]/gu, '');

export const wordsOf = ({ words }: OrderData): string[] => words.split(' ');

export const sentencesOf = ({ sentences }: OrderData): string[] =>
  sentences.map((one) => (typeof one === 'string' ? one : one[0]));

/** What is read aloud when it stands there: the answer, and what has a last word of its own. */
export const readAloud = ({ sentences }: OrderData): string[] =>
  sentences.flatMap((one, i) => (typeof one !== 'string' ? one[0] : i === 0 ? one : []));

/** What the win page can say, each once. */
export const endingsOf = ({ sentences }: OrderData): string[] => [
  ...new Set(sentences.flatMap((one) => (typeof one === 'string' ? [] : [one[1]]))),
];

/** The tiles that write a sentence, each used once; nothing when they can't. */
export function cut(sentence: string, words: string[]): string[] | undefined {
  const rest = plain(sentence);
  if (!rest) return [];
  for (const word of new Set(words)) {
    if (!rest.startsWith(word)) continue;
    const others = words.filter((_, i) => i !== words.indexOf(word));
    const tail = cut(rest.slice(word.length), others);
    if (tail) return [word, ...tail];
  }
  return undefined;
}

/** The tiles of the answer: the row is as long as they are. */
export function answerOf(data: OrderData): string[] {
  const [first] = sentencesOf(data);
  const tiles = cut(first, wordsOf(data));
  if (!tiles) throw new Error(`these words do not write "${first}"`);
  return tiles;
}

/** What stands between the marks of a sentence. */
const clausesOf = (sentence: string): string[] => sentence.split(/[\p{P}\s]+/u).filter(Boolean);

/** Everything that clauses make of these words, in any order, with so many words. */
function joined(clauses: string[], words: string[], count: number): string[] {
  if (count === 0) return [''];
  return clauses.flatMap((clause) => {
    const tiles = cut(clause, words);
    if (!tiles || tiles.length > count) return [];
    const left = [...words];
    for (const tile of tiles) left.splice(left.indexOf(tile), 1);
    return joined(clauses, left, count - tiles.length).map((rest) => clause + rest);
  });
}

/** What reads well: the clauses of all sentences may change places, and partners. */
export function readingsOf(data: OrderData): Set<string> {
  const clauses = [...new Set(sentencesOf(data).flatMap(clausesOf))];
  return new Set(joined(clauses, wordsOf(data), answerOf(data).length));
}

/** A text of the table with its clauses in any order. */
function ordersOf(text: string, data: OrderData): string[] {
  const words = cut(text, wordsOf(data)) ?? [];
  return joined(clausesOf(text), words, words.length);
}

/** What people have in mind who write this, if the host has an answer to it. */
export const sillyIn = (data: OrderData, text: string): string | undefined =>
  Object.keys(data.silly ?? {}).find((one) =>
    ordersOf(one, data).some((order) => text.includes(order)),
  );

export const isOther = (data: OrderData, text: string): boolean =>
  (data.others ?? []).some((other) => ordersOf(other, data).includes(text));

/** Each tile with its neighbours; both ends count as one. */
function threesOf(tiles: string[]): string[] {
  const row = ['', ...tiles, ''];
  return tiles.map((_, i) => row.slice(i, i + 3).join(' '));
}

/**
 * No list holds all that reads well. But what does has much in common with what stands there: where
 * two of three tiles have neighbours that they have in no sentence, it is surely none.
 */
export function isNonsense(data: OrderData, tiles: string[]): boolean {
  const words = wordsOf(data);
  const known = new Set(
    [...readingsOf(data), ...(data.others ?? []).flatMap((other) => ordersOf(other, data))].flatMap(
      (text) => threesOf(cut(text, words) ?? []),
    ),
  );
  const threes = threesOf(tiles);
  return threes.filter((three) => known.has(three)).length * 3 < threes.length;
}

/** The last word of the sentence that has most in common with these tiles. */
export function endingFor(data: OrderData, tiles: string[]): number {
  const threes = threesOf(tiles);
  const common = (sentence: string) =>
    threesOf(cut(sentence, wordsOf(data)) ?? []).filter((three) => threes.includes(three)).length;
  const ends = data.sentences.filter((one): one is Ending => typeof one !== 'string');
  const nearest = ends.reduce((a, b) => (common(b[0]) > common(a[0]) ? b : a), ends[0]);
  return nearest ? endingsOf(data).indexOf(nearest[1]) : -1;
}

/** How many of these tiles begin something that reads well. */
export function readsUpTo(data: OrderData, tiles: string[]): number {
  const readings = [...readingsOf(data)];
  const begins = (count: number) => {
    const beginning = tiles.slice(0, count).join('');
    return readings.some((reading) => reading.startsWith(beginning));
  };
  let count = 0;
  while (count < tiles.length && begins(count + 1)) count++;
  return count;
}
