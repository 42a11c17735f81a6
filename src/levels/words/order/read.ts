// Sentences and the tiles that write them.
import type { OrderData } from '../types';

/** Without marks, as tiles write it. */
export const plain = (sentence: string): string => sentence.replace(/[\p{P}\s]/gu, '');

export const wordsOf = ({ words }: OrderData): string[] => words.split(' ');

export const sentencesOf = ({ sentences }: OrderData): string[] =>
  sentences.map((one) => (typeof one === 'string' ? one : one[0]));

/** What the win page can say, each once. */
export const endingsOf = ({ sentences }: OrderData): string[] => [
  ...new Set(sentences.flatMap((one) => (typeof one === 'string' ? [] : [one[1]]))),
];

/** Which of them belongs to the sentence that stands there. */
export function endingOf(data: OrderData, text: string): number | undefined {
  const found = data.sentences.find((one) => plain([one].flat()[0]) === text);
  return Array.isArray(found) ? endingsOf(data).indexOf(found[1]) : undefined;
}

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
