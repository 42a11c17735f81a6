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

/**
 * Turns a table into scripts for its way of answering. Each way returns from its own place, so a
 * line further down holds only for the ways that have not returned yet.
 */
export function plays(quiz: Quiz): Play[] {
  const questions = questionsOf(quiz);
  const { gate, way } = quiz;
  // Both are found by identity, so they have to come from the questions read above.
  const optionOf = (question: Question, answer: Answer): string =>
    `quest${questions.indexOf(question) + 1}/XuanXiang_${letters[question.answers.indexOf(answer)]}`;
  // A recorder is tapped again and again while it plays.
  const listens = way === 'listen' ? [tap('recorder', 3, 0.8)] : [];
  /** What fades in can be answered when all of it is there. */
  const comes = (option: string): Step[] => [
    ...listens,
    waitFor(option, 30),
    waitFor('scene2'),
    wait(0.5),
  ];
  // Gives one answer and waits for it to be there first. In submit the button has to be tapped
  // too, even after a drag.
  const give = (question: Question, answer: Answer, isBrought = false): Step[] => {
    const option = optionOf(question, answer);
    // A careless finger taps twice: that answers one question, not two.
    const gesture = isBrought ? drag(option, 'host') : tap(option, 2, 0.1);
    const taps = [...comes(option), gesture];
    return way === 'submit' ? [...taps, tap('TiJiaoBtn', 2, 0.1)] : taps;
  };
  const wrongOf = ({ answers }: Question) => answers.filter(({ isRight }) => !isRight);
  const enters = gate ? [tap(gate.passes, 2, 0.1)] : [];
  // Passes the gate, if there is one, and answers the first upTo questions rightly. With 0 only
  // the gate is passed.
  const solves = (upTo = questions.length) => [
    ...enters,
    ...questions.slice(0, upTo).flatMap((question) => give(question, rightOf(question))),
  ];
  const all = wins('all right', solves());
  if (way === 'fill') {
    // Here a wrong word does not lose: after 1.6 seconds its cross has to be gone, and the
    // question can still be solved.
    const corrected = questions.flatMap((question) => [
      ...wrongOf(question).flatMap((answer) => [...give(question, answer), wait(1.6)]),
      seesNo('cuo', 0),
      ...give(question, rightOf(question)),
    ]);
    const carried = questions.flatMap((question, i) => {
      const option = optionOf(question, rightOf(question));
      return [...comes(option), drag(option, `quest${i + 1}/TiMu/daan${i + 1}Node`)];
    });
    return [all, wins('each wrong word first', corrected), wins('carried', carried)];
  }
  // For question i the i questions before it are solved first, so the wrong answer is the only one
  // in the play.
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
    // Looking at the tips stops the recording, so twelve seconds later no answer has come by
    // itself. Then give taps the recorder anew, and the next question must keep its answers hidden
    // until it is played.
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
    return [all, brought, tips, ...wrong];
  }
  if (!gate) return [all, brought, ...wrong];
  const shut = loses('at the gate', tap(gate.passes === 'Yes' ? 'No' : 'Yes', 2, 0.1));
  if (way === 'tap') return [all, brought, shut, ...wrong];
  // Only submit gets here. The empty submission has to pass without a loss, and the wrong choice
  // is never submitted, so the right one can replace it.
  const changed = wins(
    'nothing chosen at first, then another one than is meant',
    enters,
    comes('quest1/XuanXiang_A'),
    tap('TiJiaoBtn'),
    wait(1),
    tap(optionOf(questions[0], wrongOf(questions[0])[0])),
    questions.flatMap((question) => give(question, rightOf(question))),
  );
  return [all, brought, changed, shut, ...wrong];
}
