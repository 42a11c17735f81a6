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
  const find = (rest: string, [words, ...more]: string[][]): number[] | undefined => {
    if (!words) return rest ? undefined : [];
    for (const [i, word] of words.entries()) {
      if (!rest.startsWith(spoken(word))) continue;
      const found = find(rest.slice(spoken(word).length), more);
      if (found) return [i, ...found];
    }
    return undefined;
  };
  return find(sentence, wordsOf(data));
}

/** The reply to each sentence, and last the one to a sentence that nobody thought of. */
export const repliesOf = ({ sentences, replies, other }: WheelData): Panel[] =>
  [...sentences.map(([, ...reply]) => reply), other].map(([number, words]) => {
    const reply = replies[number];
    const [x = 0, , voice] = reply.says ?? [];
    return words ? { ...reply, says: [x, words, voice] as const } : reply;
  });
