// What the wheels say together.
import type { Panel, WheelData } from './types';

export const wordsOf = ({ wheels }: WheelData): string[][] =>
  wheels.map((words) => words.trim().split(/\s+/));

/** A hesitation takes a breath. */
const spoken = (word: string): string => (word === '嗯' ? '嗯，' : word);

export const sentenceOf = (data: WheelData, chosen: readonly number[]): string =>
  wordsOf(data)
    .map((words, wheel) => spoken(words[chosen[wheel]]))
    .join('');

/** How the wheels must stand for a sentence; none when they can't say it. */
export function turnsFor(data: WheelData, sentence: string): number[] | undefined {
  const [first, ...others] = wordsOf(data);
  const find = (rest: string, [words, ...more]: string[][]): number[] | undefined => {
    if (!words) return rest ? undefined : [];
    for (const [i, word] of words.entries()) {
      if (!rest.startsWith(spoken(word))) continue;
      const found = find(rest.slice(spoken(word).length), more);
      if (found) return [i, ...found];
    }
    return undefined;
  };
  return find(sentence, [first, ...others]);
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
