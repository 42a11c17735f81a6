/*
 * Reads the tables of the folder and compares each with a key written down by hand. A star that
 * slips to another answer, or an answer that is lost, changes one of the two strings of digits.
 */
import { expect, test } from 'vitest';
import { questionsOf, rightOf } from './questions';
import type { Quiz } from './types';

const files = import.meta.glob<{ table: Quiz }>('./tables/*.ts', { eager: true });
const tables = Object.entries(files).map(([file, { table }]): [string, Quiz] => [
  file.slice('./tables/'.length, -'.ts'.length),
  table,
]);

/** The right answer of each question, and how many there are to choose from. */
const keys: Record<string, [right: string, counts: string]> = {
  level112: ['13211', '33333'],
  level113: ['23313', '33333'],
  level147: ['23232', '23232'],
  level164: ['21222', '22222'],
  levelWDN_2: ['13', '33'],
  levelWDN_3: ['21', '33'],
  quick45: ['11212', '22222'],
  quick46: ['22132', '22232'],
  quick47: ['22212', '22222'],
  quick48: ['22211', '22222'],
};

test.each(tables)('%s keeps its key', (name, quiz) => {
  const questions = questionsOf(quiz);
  const right = questions.map((question) => question.answers.indexOf(rightOf(question)) + 1);
  const counts = questions.map(({ answers }) => answers.length);
  // A table without a line in keys is compared with undefined and fails.
  expect([right.join(''), counts.join('')]).toEqual(keys[name]);
  for (const { answers } of questions) {
    // rightOf stops at the first right answer, so the key alone would not notice a second.
    expect(answers.filter(({ isRight }) => isRight)).toHaveLength(1);
  }
});
