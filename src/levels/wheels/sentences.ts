// What the wheels say together.
import type { Panel, WheelData } from './types';

export const wordsOf = ({ wheels }: WheelData): string[][] =>
  wheels.map((words) => words.trim().split(/\s+/));

/** A hesitation takes a breath. */
const spoken = (word: string): string => (word === '嗯' ? '嗯，' : word);

export const sentenceOf = (data: WheelData, chosen: readonly number[]): string =>
  saidBy(wordsOf(data).map((words, wheel) => words[chosen[wheel]]));

const saidBy = (words: readonly string[]): string => words.map(spoken).join('');

/** A sentence of the list, or some words of each wheel with "*" for any: "猎人 * 来抓你|睡觉". */
const fits = (listed: string, words: readonly string[]): boolean =>
  listed.includes(' ')
    ? listed.split(' ').every((part, i) => part === '*' || part.split('|').includes(words[i]))
    : listed === saidBy(words);

/** Where in the list something stands that fits these words; -1 if nobody thought of them. */
const placeOfWords = ({ sentences }: WheelData, words: readonly string[]): number =>
  sentences.findIndex(([listed]) => fits(listed, words));
export const placeOf = (data: WheelData, chosen: readonly number[]): number =>
  placeOfWords(
    data,
    wordsOf(data).map((words, wheel) => words[chosen[wheel]]),
  );

/** What is shown to a right sentence is shown to no wrong one. */
export const isRight = ({ sentences, right }: WheelData, place: number): boolean =>
  right.some((one) => sentences[one][1] === sentences[place]?.[1]);

/** How the wheels must stand to get the reply to this entry of the list; none when they can't. */
export function turnsFor(data: WheelData, listed: string): number[] | undefined {
  const place = data.sentences.findIndex(([one]) => one === listed);
  const find = (
    said: string[],
    chosen: number[],
    [words, ...more]: string[][],
  ): number[] | undefined => {
    if (!words)
      return fits(listed, said) && placeOfWords(data, said) === place ? chosen : undefined;
    for (const [i, word] of words.entries()) {
      const found = find([...said, word], [...chosen, i], more);
      if (found) return found;
    }
    return undefined;
  };
  return find([], [], wordsOf(data));
}

/** How many wheels already stand as one of the right sentences wants them. */
export function warmth(data: WheelData, chosen: readonly number[]): number {
  const words = wordsOf(data);
  const hits = data.right.map((place) => {
    const wanted = turnsFor(data, data.sentences[place][0]) ?? [];
    return wanted.filter((index, wheel) => words[wheel][index] === words[wheel][chosen[wheel]])
      .length;
  });
  return Math.max(...hits);
}

/** The reply to each sentence, and last the one to a sentence that nobody thought of. */
export const repliesOf = ({ sentences, replies, other }: WheelData): Panel[] => [
  ...sentences.map(([, number, words]) => {
    const reply = replies[number];
    const [x = 0, , voice] = reply.says ?? [];
    return words ? { ...reply, says: [x, words, voice] as const } : reply;
  }),
  replies[other],
];
