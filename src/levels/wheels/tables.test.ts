// What a writer of a strip can get wrong.
import { expect, test } from 'vitest';
import { family } from './family';
import { sentenceOf, turnsFor, wordsOf } from './sentences';
import type { WheelData } from './types';

const files = import.meta.glob<{ table: WheelData }>('./tables/*.ts', { eager: true });
const levels = Object.entries(files).map(
  ([file, { table }]) => [file.slice('./tables/'.length, -3), table] as const,
);

test.each(levels)(
  '%s can be said, is not solved at the start, and each reply is heard',
  (name, data) => {
    const { sentences, right, replies, other, wheels } = data;
    const listed = sentences.map(([sentence]) => sentence);
    expect(listed.filter((sentence) => !turnsFor(data, sentence))).toEqual([]);
    expect(new Set(listed).size).toBe(listed.length);
    const first = sentenceOf(
      data,
      wheels.map(() => 0),
    );
    const solutions = right.map((place) => listed[place]);
    expect(solutions).not.toContain(first);
    const [, answer] = family.level(name, data).record.tips.split('#');
    expect(listed.filter((sentence) => answer.includes(sentence)).sort()).toEqual(solutions.sort());
    const heard = new Set([other, ...sentences.map(([, reply]) => reply)]);
    expect([...heard].sort((a, b) => a - b)).toEqual([...replies.keys()]);
  },
);

test.each(levels)('%s: what stands for many sentences names words of its wheels', (_name, data) => {
  const wheels = wordsOf(data);
  const isThere = (part: string, i: number) =>
    part === '*' || part.split('|').every((word) => wheels[i]?.includes(word));
  const patterns = data.sentences.flatMap(([listed]) => (listed.includes(' ') ? [listed] : []));
  expect(patterns.filter((one) => !one.split(' ').every(isThere))).toEqual([]);
});
