// Reads the lines of a quiz.
import type { Quiz } from './types';

export interface Answer {
  words: string;
  isRight: boolean;
  reply: string;
}
export interface Question {
  asks: string;
  answers: Answer[];
}

/**
 * The place of an answer picks its letter, so a question has room for three.
 */
export const letters = ['A', 'B', 'C'] as const;
export type Letter = (typeof letters)[number];

function readQuestion(line: string): Question {
  // For example, "Who? | *me → yes | you" asks "Who?" and has two answers: "me", which is right
  // and replies "yes", and "you", which is wrong and has an empty reply.
  const [asks, ...rest] = line.split('|').map((part) => part.trim());
  const answers = rest.map((part) => {
    const [words, reply = ''] = part.split('→').map((half) => half.trim());
    return { words: words.replace('*', ''), isRight: words.startsWith('*'), reply };
  });
  return { asks, answers };
}

export const questionsOf = ({ questions }: Pick<Quiz, 'questions'>): Question[] =>
  questions.map(readQuestion);

/**
 * Relies on a starred answer in the line; without one this is undefined despite its type.
 */
export const rightOf = ({ answers }: Question): Answer =>
  answers.find(({ isRight }) => isRight) as Answer;

/** What the question has to say of its wrong answers. */
export const wrongReplyOf = ({ answers }: Question): string =>
  answers.find(({ isRight, reply }) => !isRight && reply)?.reply ?? '';
