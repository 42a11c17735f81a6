/*
 * Builds the scene of a quiz from its table: backdrop, host, perhaps a gate, and the questions in
 * scene2. The way of answering decides which script runs it and which parts are added, such as a
 * gap, a button or a clock. Gate, scene2 and questions start hidden, and the script shows them in
 * turn. It finds them by names such as quest1, XuanXiang_A, mask, dui and cuo, so a name changed
 * here has to be changed there too.
 */
import { backdrop, guangGuang, md } from '../../kit/scenery';
import { button, click } from '../../stage/button';
import { Mask } from '../../stage/looks';
import {
  anchor,
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  size,
  type Trait,
  thumb,
  turn,
  use,
} from '../../stage/scene';
import { widthOf } from '../../stage/text';
import { picture, plate, text } from '../../stage/words';
import { bright, ink, paints } from '../../XqModuleRes/frame/paints';
import { pill } from '../../XqModuleRes/frame/words';
import { Given } from '../baseScript/Given';
import { hostAt } from '../baseScript/host';
import { named } from '../baseScript/named';
import { FillQuiz } from './FillQuiz';
import { QuickQuiz } from './QuickQuiz';
import { QuizLevel } from './QuizLevel';
import { letters, type Question, questionsOf } from './questions';
import { RecorderQuiz } from './RecorderQuiz';
import { recorderProps, recorderScene } from './recorderScene';
import type { Gate, Quiz } from './types';

const board = { width: 690, height: 176, y: 350 };
/**
 * Three answers have their middles at 194, 76 and -42. A space of 118 for a height of 104 leaves
 * 14 between them.
 */
const option = { width: 590, height: 104, space: 118, top: 194 };
const letterSize = 46;
const blankSize = 68;

/**
 * The colon marks a picture; the rest of the word is its name.
 */
const isPicture = (words: string) => words.startsWith(':');

/** Some are as white as the paper. */
const drawn = (words: string) => [
  plate(84, 84, paints.sky, { radius: 18, depth: 0, shadow: false }),
  node('picture', picture(words.slice(1), 72)),
];

/**
 * They lie hidden on whatever can be judged, and QuizLevel.mark finds them there by name.
 */
const marks = (x: number, y: number): NodeData[] => [
  node('dui', hidden, layer(1), at(x, y), picture('pen-tick', 96)),
  node('cuo', hidden, layer(1), at(x, y), picture('pen-cross', 88)),
];

/** A line with a gap that an answer goes into. */
function withBlank({ asks, answers }: Question, i: number): NodeData[] {
  // Expects a single run of underscores. It may stand at either end, which leaves an empty string
  // on that side.
  const [before, after] = asks.split(/_+/);
  // Two underscores stand for one character: four of them make a count of 2 and a gap of 2 * 68 +
  // 36 = 172.
  const count = (asks.length - before.length - after.length) / 2;
  const widths = [before, after].map((words) => widthOf(words, blankSize, 'title'));
  const gap = count * blankSize + 36;
  // Half of the whole line to the left, so that the words and the gap together are centred
  // whatever their widths.
  const left = -(widths[0] + gap + widths[1]) / 2;
  const image = answers.find(({ words }) => isPicture(words));
  return [
    node('before', at(left + widths[0] / 2, 0), text(before, blankSize, { ink })),
    node('after', at(left + widths[0] + gap + widths[1] / 2, 0), text(after, blankSize, { ink })),
    node(
      `daan${i + 1}Node`,
      at(left + widths[0] + gap / 2, 0),
      plate(gap - 12, 104, paints.white, { radius: 18, depth: 0, shadow: false }),
      node('word', hidden, text('', blankSize, { ink: '#2b5fb8' })),
      ...(image ? [node('Sprite', hidden, ...drawn(image.words))] : []),
      ...marks(0, 0),
    ),
  ];
}

/** Where the middle of an answer lies. */
const heightOf = ({ answers }: Question, place: number): number =>
  option.top - (answers.length === 2 ? 30 : 0) - place * option.space;

/** Question and answers lie on one sheet, so that nothing of the place looks out between them. */
function sheet(question: Question): NodeData {
  // The top is at 438. With three answers the foot is at -42 - 52 - 24 = -118, so the sheet is 556
  // high around 160. With two, the answers lie at 164 and 46 and the foot rises to -30.
  const top = board.y + board.height / 2;
  const foot = heightOf(question, question.answers.length - 1) - option.height / 2 - 24;
  const face = plate(board.width, top - foot, paints.cream, { radius: 34, depth: 12 });
  return node('sheet', at(0, (top + foot) / 2), face);
}

/**
 * Holds the gap of a fill question. For the other ways it is an empty area over the board, as
 * their words lie in the mask.
 */
const asked = (question: Question, i: number, way: Quiz['way']): NodeData =>
  node(
    'TiMu',
    at(0, board.y),
    size(board.width, board.height),
    ...(way === 'fill' ? withBlank(question, i) : []),
  );

/**
 * The mask is anchored at its left edge, so a growing width uncovers to the right. It starts at
 * -362.5 and its words lie 362.5 further on, which puts them in the middle of the question.
 */
const maskWidth = 725;

const words = ({ asks }: Question): NodeData =>
  node('words', at(maskWidth / 2, 0), text(asks, letterSize, { ink, width: board.width - 70 }));

/** Can be uncovered from left to right. */
const drawnOut = (question: Question): NodeData =>
  node(
    'mask',
    layer(1),
    at(-maskWidth / 2, board.y),
    anchor(0, 0.5),
    size(maskWidth, board.height),
    use(Mask),
    words(question),
  );

/**
 * A fill question gets no mask and its answers no Given. The bg plate comes before the words, so
 * that the gold of a chosen answer lies under them.
 */
function quest(question: Question, i: number, way: Quiz['way']): NodeData {
  const { answers } = question;
  // A single character has to be told from its likes.
  const written = way === 'fill' ? blankSize : letterSize;
  return node(
    `quest${i + 1}`,
    hidden,
    sheet(question),
    asked(question, i, way),
    ...(way === 'fill' ? [] : [drawnOut(question)]),
    ...(way === 'quick' ? [node('number', at(288, 412), text(`(${i + 1}/5)`, 30, { ink }))] : []),
    ...answers.map((answer, place) =>
      node(
        `XuanXiang_${letters[place]}`,
        at(0, heightOf(question, place)),
        plate(option.width, option.height, paints.white, { radius: 30 }),
        // Up to the next one, so that no tap falls between them.
        thumb(option.space),
        ...(way === 'fill' ? [] : [Given]),
        button(click(QuizLevel, `daan${letters[place]}_BtnEvent`)),
        node('bg', hidden, plate(option.width, option.height, paints.gold, { radius: 30 })),
        ...(isPicture(answer.words)
          ? [
              node('words', at(-60, 2), text(`${letters[place]}.`, written, { ink })),
              node('teShu', at(20, 2), ...drawn(answer.words)),
            ]
          : [node('words', at(0, 2), text(`${letters[place]}.${answer.words}`, written, { ink }))]),
        ...marks(option.width / 2 - 66, 4),
      ),
    ),
  );
}

/**
 * Yes stands on the left and No on the right, whichever is right. Only passes decides which of
 * them calls yes and which calls no, so a gate that passes with No sends a tap on Yes to the
 * handler that loses.
 */
const gate = ({ asks, sign, passes }: Gate): NodeData =>
  node(
    'scene1',
    hidden,
    node(
      'asks',
      at(0, 300),
      plate(640, 200, paints.cream, { radius: 34, depth: 12 }),
      node('words', text(asks, 58, { ink, width: 580 })),
    ),
    node(
      'sign',
      at(170, 150),
      turn(-5),
      plate(330, 88, paints.red, { radius: 18 }),
      node('words', at(0, 2), text(sign, 44, { ink: bright })),
    ),
    ...(['Yes', 'No'] as const).map((name, i) =>
      node(
        name,
        at(i ? 165 : -165, -30),
        plate(280, 130, i ? paints.sky : paints.gold, { radius: 44 }),
        button(click(QuizLevel, name === passes ? 'yes' : 'no')),
        node('words', at(0, 3), text(i ? '否' : '是', 64, { ink })),
        ...marks(76, 10),
      ),
    ),
  );

/**
 * Listen is left out because script returns for it before it looks here. The others are QuizLevel
 * or extend it, so the buttons can name its handlers for each of them.
 */
const kinds: Record<Exclude<Quiz['way'], 'listen'>, typeof QuizLevel> = {
  submit: QuizLevel,
  tap: QuizLevel,
  fill: FillQuiz,
  quick: QuickQuiz,
};

/**
 * Gives the script its quiz, which QuizLevel reads when it loads. The recorder also needs the
 * references to its moving parts.
 */
function script(name: string, quiz: Quiz): Trait {
  const { way } = quiz;
  if (way === 'listen') return use(named(name, RecorderQuiz), { md, quiz, ...recorderProps });
  // The quick ones share a name.
  return use(named(way === 'quick' ? 'level45' : name, kinds[way]), { md, quiz });
}

const submit = pill(
  'TiJiaoBtn',
  '选好了',
  280,
  92,
  paints.gold,
  at(190, -420),
  button(click(QuizLevel, 'TiJiaoBtn')),
);

/** It stands still: whoever hurries does so by themselves. */
const timer = node(
  'timer',
  at(240, -330),
  plate(190, 84, paints.cream, { radius: 30, depth: 7 }),
  node('picture', at(-56, 2), picture('alarm-clock', 56)),
  node('timeCountLabel', at(30, 2), text('00:20', 40, { ink })),
);

/**
 * Only one question is shown at a time, though the nodes of all of them are built at once. Neither
 * scene1 nor scene2 is visible until the script starts and picks the gate, if there is one, or the
 * questions.
 */
export function quizScene(name: string, quiz: Quiz): NodeData {
  const { way } = quiz;
  const asked =
    way === 'listen'
      ? recorderScene(quiz)
      : questionsOf(quiz).map((question, i) => quest(question, i, way));
  return prefab(
    quiz.name,
    size(750, 1334),
    script(name, quiz),
    node('backdrop', backdrop(quiz.backdrop)),
    hostAt(way === 'submit' ? -196 : 0, quiz.host),
    ...(quiz.gate ? [gate(quiz.gate)] : []),
    node('scene2', hidden, ...asked, ...(way === 'submit' ? [submit] : [])),
    ...(way === 'quick' ? [timer] : []),
    guangGuang,
  );
}
