// What a writer of a strip can get wrong.
import { expect, test } from 'vitest';
import { sayAt, voices } from '../../kit/sounds';
import { family } from './family';
import { repliesOf, sentenceOf, turnsFor } from './sentences';
import type { WheelData } from './types';

const files = import.meta.glob<{ table: WheelData }>('./tables/*.ts', { eager: true });
/**
 * Cuts './tables/level0034.ts' down to 'level0034'. A new table in the folder is tested without
 * being listed here.
 */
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
    // The opening sentence may be a listed one, as long as it is not a solution.
    const first = sentenceOf(
      data,
      wheels.map(() => 0),
    );
    const solutions = right.map((place) => listed[place]);
    expect(solutions).not.toContain(first);
    const [, answer] = family.level(name, data).record.tips.split('#');
    // The tip's part after the first # must contain the right sentences and no other listed one.
    // Both sides are sorted because right need not follow the order of the list.
    expect(listed.filter((sentence) => answer.includes(sentence)).sort()).toEqual(solutions.sort());
    // Fails both for a reply that no sentence uses and for a number that has no reply.
    const heard = new Set([other[0], ...sentences.map(([, reply]) => reply)]);
    expect([...heard].sort((a, b) => a - b)).toEqual([...replies.keys()]);
  },
);

/** Seconds that a wrong sentence is shown. */
const shown = 2.1;

test.each(levels.filter(([, { stars }]) => !stars))(
  '%s: a reply is said while its picture can be seen',
  (_name, data) => {
    // The index runs one past the sentences, so the fallback reply is measured too. Right
    // sentences and replies without a voice are left out.
    const lines = repliesOf(data).flatMap(({ says }, place) => {
      const [, text, voice] = says ?? [];
      return text && voice && !data.right.includes(place)
        ? [sayAt(voices[voice].rate, text, voice)]
        : [];
    });
    expect(lines.filter(({ seconds }) => seconds > shown).map(({ text }) => text)).toEqual([]);
  },
);
