import { effect, figure } from '../../kit/figures';
import { noise } from '../../kit/sounds';
import { button, click } from '../../stage/button';
import { at, hidden, type NodeData, node, ref, size } from '../../stage/scene';
import { area, picture, plate, text } from '../../stage/words';
import { bright, ink, paints } from '../../XqModuleRes/frame/paints';
import { Given } from '../baseScript/Given';
import { QuizLevel } from './QuizLevel';
import { letters, type Question, questionsOf } from './questions';
import { RecorderQuiz } from './RecorderQuiz';
import type { Quiz } from './types';

const recorder = node(
  'recorder',
  at(0, 296),
  size(440, 300),
  button(click(RecorderQuiz, 'OnClickSound')),
  node('box', picture('recorder', 440)),
  ...[-110, 110].map((x) =>
    node(x < 0 ? 'left' : 'right', at(x, 27), picture('recorder-reel', 92)),
  ),
  // The needle goes from -150 to -50.
  node('dial', at(100, 22), node('stab', at(-100, 0), area(6, 44, '#d23f35', 3))),
  node('playing', hidden, at(0, -130), figure(effect('notes'), 'animation', 360)),
);

const option = (words: string, letter: string, question: number, x: number): NodeData =>
  node(
    `XuanXiang_${letter}`,
    at(x, -78),
    plate(226, 156, paints.white, { radius: 30 }),
    Given,
    button(click(QuizLevel, 'choose', `${question}${letter}`)),
    node(
      letter,
      at(0, 36),
      plate(56, 56, paints.orange, { radius: 28, depth: 0, shadow: false }),
      node('letter', at(0, 1), text(letter, 34, { ink: bright })),
    ),
    node('words', at(0, -30), text(words, 38, { ink })),
  );

const quest = ({ answers }: Question, i: number): NodeData =>
  node(
    `quest${i + 1}`,
    hidden,
    node(
      'TiMu',
      at(0, 74),
      plate(710, 100, paints.cream, { radius: 30 }),
      node('words', at(0, 2), text('点录音机，听一听', 42, { ink })),
    ),
    ...answers.map(({ words }, place) => option(words, letters[place], i + 1, (place - 1) * 238)),
  );

export const recorderScene = (quiz: Quiz): NodeData[] => [
  recorder,
  ...questionsOf(quiz).map(quest),
];

/** What the script has to know of the recorder and its clips. */
export const recorderProps = (quiz: Quiz) => ({
  soundEffect: ref('scene2/recorder/playing'),
  stab: ref('scene2/recorder/dial/stab'),
  reels: [ref('scene2/recorder/left'), ref('scene2/recorder/right')],
  times: questionsOf(quiz).map((_, i) => noise(quiz.clips?.[i] ?? 'tap').seconds),
});
