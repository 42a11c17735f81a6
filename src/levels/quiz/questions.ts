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

export const letters = ['A', 'B', 'C'];

function readQuestion(line: string): Question {
  const [asks, ...rest] = line.split('|').map((part) => part.trim());
  const answers = rest.map((part) => {
    const [words, reply = ''] = part.split('→').map((half) => half.trim());
    return { words: words.replace('*', ''), isRight: words.startsWith('*'), reply };
  });
  return { asks, answers };
}

export const questionsOf = ({ questions }: Pick<Quiz, 'questions'>): Question[] =>
  questions.map(readQuestion);

export const rightOf = ({ answers }: Question): Answer =>
  answers.find(({ isRight }) => isRight) as Answer;

/** What the lose page says: of this answer, else of the question's other wrong one, else of any. */
export const loseTextOf = ({ answers }: Question, answer: Answer, usual: string): string =>
  answer.reply || answers.find(({ isRight, reply }) => !isRight && reply)?.reply || usual;
