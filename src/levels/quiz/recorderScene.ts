/*
 * Builds what the recorder quiz puts into scene2: one recorder for the whole level, and a hidden
 * node for each question. RecorderQuiz moves these nodes by name or through the references at the
 * end, so names and paths have to change together with it. The taps on answers go to the handlers
 * it inherits from QuizLevel.
 */
import { effect, figure } from '../../kit/figures';
import { button, click } from '../../stage/button';
import { at, hidden, type NodeData, node, ref, size } from '../../stage/scene';
import { area, picture, plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { Given } from '../baseScript/Given';
import { QuizLevel } from './QuizLevel';
import { type Letter, letters, type Question, questionsOf } from './questions';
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

const option = (words: string, letter: Letter, x: number): NodeData =>
  node(
    `XuanXiang_${letter}`,
    at(x, -78),
    plate(226, 156, paints.white, { radius: 30 }),
    Given,
    button(click(QuizLevel, `daan${letter}_BtnEvent`)),
    node('words', at(0, 2), text(words, 46, { ink })),
  );

/**
 * The words start empty, as RecorderQuiz writes them letter by letter. Three answers stand at
 * -238, 0 and 238; being 226 wide, they leave gaps of 12.
 */
const quest = ({ answers }: Question, i: number): NodeData =>
  node(
    `quest${i + 1}`,
    hidden,
    node(
      'TiMu',
      hidden,
      at(0, 74),
      plate(710, 100, paints.cream, { radius: 30 }),
      node('words', at(0, 2), text('', 42, { ink })),
    ),
    ...answers.map(({ words }, place) => option(words, letters[place], (place - 1) * 238)),
  );

export const recorderScene = (quiz: Quiz): NodeData[] => [
  recorder,
  ...questionsOf(quiz).map(quest),
];

/** What the script has to know of the recorder. */
export const recorderProps = {
  soundEffect: ref('scene2/recorder/playing'),
  stab: ref('scene2/recorder/dial/stab'),
  reels: [ref('scene2/recorder/left'), ref('scene2/recorder/right')],
};
