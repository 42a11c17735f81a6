// Every quiz is won by its key, and lost by each wrong answer.
import {
  drag,
  goesOn,
  loses,
  type Play,
  type Step,
  seesNo,
  tap,
  wait,
  waitFor,
  wins,
} from '../../play/script';
import { type Answer, letters, type Question, questionsOf, rightOf } from './questions';
import type { Quiz } from './types';

export function plays(quiz: Quiz): Play[] {
  const questions = questionsOf(quiz);
  const { gate, way } = quiz;
  const give = (question: Question, answer: Answer, isBrought = false): Step[] => {
    const { answers } = question;
    const option = `quest${questions.indexOf(question) + 1}/XuanXiang_${letters[answers.indexOf(answer)]}`;
    // A recorder is tapped again and again while it plays.
    const listens = way === 'listen' ? [tap('recorder', 3, 0.8)] : [];
    // A careless finger taps twice: that answers one question, not two.
    const gesture = isBrought ? drag(option, 'host') : tap(option, 2, 0.1);
    const taps = [...listens, waitFor(option, 30), waitFor('scene2'), gesture];
    return way === 'submit' ? [...taps, tap('TiJiaoBtn', 2, 0.1)] : taps;
  };
  const wrongOf = ({ answers }: Question) => answers.filter(({ isRight }) => !isRight);
  const enters = gate ? [tap(gate.passes, 2, 0.1)] : [];
  const solves = (upTo = questions.length) => [
    ...enters,
    ...questions.slice(0, upTo).flatMap((question) => give(question, rightOf(question))),
  ];
  const all = wins('all right', solves());
  if (way === 'fill') {
    const corrected = questions.flatMap((question) => [
      ...wrongOf(question).flatMap((answer) => [...give(question, answer), wait(1.6)]),
      seesNo('cuo', 0),
      ...give(question, rightOf(question)),
    ]);
    const carried = questions.flatMap((question, i) => {
      const letter = letters[question.answers.indexOf(rightOf(question))];
      const option = `quest${i + 1}/XuanXiang_${letter}`;
      return [waitFor(option, 30), waitFor('scene2'), drag(option, `quest${i + 1}/TiMu/blank`)];
    });
    return [all, wins('each wrong word first', corrected), wins('carried', carried)];
  }
  const wrong = questions.flatMap((question, i) =>
    wrongOf(question).map((answer) =>
      loses(`${question.asks} ${answer.words}`, solves(i), give(question, answer)),
    ),
  );
  const brought = wins(
    'answers are brought to who asks',
    enters,
    questions.flatMap((question) => give(question, rightOf(question), true)),
  );
  if (way === 'listen') {
    const tips = goesOn(
      'a look at the tips while it plays',
      tap('recorder'),
      wait(3),
      tap('TIpsBtn'),
      wait(2),
      tap('TipsShowPage/Content/board/close'),
      wait(12),
      seesNo('quest1/XuanXiang_A', 0),
      give(questions[0], rightOf(questions[0])),
      wait(2),
      seesNo('quest2/XuanXiang_A'),
    );
    const hurry = goesOn(
      'once more, to hear the question sooner',
      tap('recorder'),
      wait(3),
      tap('recorder'),
      waitFor('quest1/XuanXiang_A', 3),
    );
    return [all, brought, tips, hurry, ...wrong];
  }
  if (!gate) return [all, brought, ...wrong];
  const shut = tap(gate.passes === 'Yes' ? 'No' : 'Yes', 2, 0.1);
  return [
    all,
    brought,
    wins('warned at the gate', shut, wait(1), solves()),
    loses('at the gate', shut, wait(1), shut),
    ...wrong,
  ];
}
