// A quiz: a new one is a table of questions, a new question is one line of it.
import type { Family } from '../record';
import { questionsOf, rightOf } from './questions';
import type { Quiz } from './types';

/** A numbered list, which the tips page sets in lines. */
const answerSheet = (quiz: Quiz): string =>
  questionsOf(quiz)
    .map((question, i) => `${i + 1}.${rightOf(question).words}`)
    .join(' ');

export const family: Family<Quiz> = {
  level(name, quiz) {
    const { title, levelTitle, winText, loseText } = quiz;
    const gate = quiz.gate?.passes === 'No' ? '先选“否” ' : '';
    const record = {
      bundleName: 'normalMode',
      name: quiz.name,
      level: name.replace('level', ''),
      levelType: 1,
      title,
      levelTitle,
      tips: `${quiz.tip}#${gate}${answerSheet(quiz)}`,
      winText,
      loseText,
    };
    return { places: {}, record, winLine: winText };
  },
  scene: async (name, quiz) => (await import('./scene')).quizScene(name, quiz),
  sounds: async (_name, quiz) => (await import('./sounds')).soundsOf(quiz),
};
