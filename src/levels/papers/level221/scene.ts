/*
 * Builds the factory exam: the boss and the button for handing in, above a clipboard whose paper
 * holds ten questions. `blocks` has the height of each question in the order of the key, and
 * `lineOf` turns an index into the line where the question and its mark stand. Options and the
 * button call `level221`, while typed answers pass through an `EditBox` that keeps only what
 * counts. Names and order of the nodes matter, since `level221` finds them by path and by index.
 */
import { speaks } from '../../../kit/captions';
import { figure, person } from '../../../kit/figures';
import { cheer, clap, idle, refuse, talk } from '../../../kit/motions';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { EditBox } from '../../../stage/edit-box';
import { Label } from '../../../stage/looks';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  opacity,
  prefab,
  ref,
  size,
  turn,
  use,
} from '../../../stage/scene';
import { area, picture, plate, text } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import { pill } from '../../../XqModuleRes/frame/words';
import { clipboard, heading, left, pencil, printed, scrolledTo } from '../sheet';
import { choices, letterOf, letters, numbers, points } from './exam';
import { level221 } from './level221';
import { digitsOf, lettersOf } from './typed';

const boss = person('boss', {
  rest: idle(),
  talks: talk(),
  nods: clap(),
  shakes: refuse(),
  cheers: cheer(),
});

const head = 92;
const tall = { choice: 276, number: 118, letters: 210 };
/**
 * The first question of each section also carries the height of its heading, so the first choice
 * takes 92 + 276 = 368 and the second 276.
 */
const blocks = [
  ...choices.map((_, i) => (i ? 0 : head) + tall.choice),
  ...numbers.map((_, i) => (i ? 0 : head) + tall.number),
  head + tall.letters,
];
/** Above the first heading there is room for the score. */
const top = 56;
/**
 * With ten questions this is 56 + 1472 + 564 + 302 + 50 = 2444, about three times the height of
 * the view.
 */
const height = blocks.reduce((sum, one) => sum + one, top + 50);
/** The lower edge of each question. */
const footOf = (place: number) =>
  height / 2 - top - blocks.slice(0, place + 1).reduce((sum, one) => sum + one, 0);
/**
 * `own` is the height of the question without its heading, so this is the middle of the heading
 * above it.
 */
const headOf = (place: number, own: number) => footOf(place) + own + head / 2;

const white = { light: '#ffffff', dark: '#f4f8fc', rim: '#b9c7d6', edge: '#9fb3c8' };
const markX = 306;
/**
 * The chosen letter comes to rest here: it is the origin of each `xiaoti` node of the choices, and
 * `chooses` moves the letter to 0, 0.
 */
const answerX = 204;
const red = '#e0322c';

/**
 * The line of the question's own words. Choices and the alphabet have it 34 below their upper
 * edge, with room for answers under it; a number question has it in its middle, beside the box.
 */
const lineOf = (place: number): number => {
  if (place < choices.length) return footOf(place) + tall.choice - 34;
  return footOf(place) + (place < blocks.length - 1 ? tall.number / 2 : tall.letters - 34);
};

/**
 * Two columns and two rows: A and B above, C and D below. `answerX` is taken off because the
 * parent stands there and not in the middle of the paper. For the first item and option C the
 * click carries `1,1,3`.
 */
const option = (item: number, words: string, i: number, middle: number): NodeData =>
  node(
    `option${letterOf(i + 1)}`,
    at((i % 2 ? 167 : -167) - answerX, middle - (i < 2 ? 84 : 184)),
    plate(322, 88, white, { radius: 20, depth: 6, shadow: false }),
    button(click(level221, 'clickSelectEvent', `1,${item + 1},${i + 1}`)),
    node('letter', at(-128, 3), text(letterOf(i + 1), 40, { ink: pencil, family: 'text' })),
    node('words', at(22, 3), text(words, 34, { ink: '#2f2a2a' })),
  );

/** What is typed stands in the box that was tapped. */
const typed = (
  path: string,
  [x, y]: [number, number],
  [width, high]: [number, number],
  letter: number,
  keeps: (text: string) => string,
): NodeData =>
  node(
    path.split('/')[1],
    at(x, y),
    plate(width, high, white, { radius: 20, depth: 6, shadow: false }),
    node('answer', at(0, 3), text('', letter, { ink: pencil, width: width - 24 })),
    node('caret', at(0, 3), opacity(0), area(4, letter + 8, pencil, 2)),
    use(EditBox, {
      label: ref(`ScrollView/content/daan/${path}/answer`, Label),
      caret: ref(`ScrollView/content/daan/${path}/caret`),
      placeholder: '点这里写',
      isUnseen: true,
      digitsOnly: keeps === digitsOf,
      maxLength: 26,
      keeps,
    }),
  );

/**
 * `level221` gathers the boxes below the paper in this order, so the number questions have to come
 * before the alphabet.
 */
const answers = node(
  'daan',
  node(
    'dati1',
    ...choices.map(({ options }, i) =>
      node(
        `xiaoti${i + 1}`,
        at(answerX, lineOf(i)),
        ...options.map((words, o) => option(i, words, o, 0)),
      ),
    ),
  ),
  node(
    'dati2',
    ...numbers.map((_, i) =>
      typed(`dati2/xiaoti${i + 1}`, [146, lineOf(choices.length + i)], [220, 92], 46, digitsOf),
    ),
  ),
  node(
    'dati3',
    typed('dati3/xiaoti1', [0, footOf(blocks.length - 1) + 84], [650, 96], 34, lettersOf),
  ),
);

/**
 * Numbered through from 1 to 10 across the sections. The bracket starts 66 left of `answerX`, so
 * that the chosen letter lands inside it.
 */
const questions = [...choices, ...numbers, letters].flatMap(({ asks }, i) => [
  printed('asks', `${i + 1}. ${asks}`, left, lineOf(i)),
  ...(i < choices.length ? [printed('bracket', '（　　）', answerX - 66, lineOf(i))] : []),
]);

/**
 * `first` is the index of the group's first question in the whole exam, while the names start
 * again at 1 in each group.
 */
const marksOf = (name: string, first: number, count: number): NodeData =>
  node(
    name,
    ...Array.from({ length: count }, (_, i) =>
      node(
        `xiaoti${i + 1}`,
        at(markX, lineOf(first + i)),
        node('dui', hidden, picture('pen-tick', 96)),
        node('cuo', hidden, picture('pen-cross', 84)),
      ),
    ),
  );

/**
 * The groups must stand in the order of the key: `judges` flattens them and picks a mark by its
 * index.
 */
const marks = node(
  'duiAndCuo',
  layer(1),
  marksOf('dati1', 0, choices.length),
  marksOf('dati2', choices.length, numbers.length),
  marksOf('dati3', choices.length + numbers.length, 1),
);

/**
 * The first entry aims at the upper edge of the paper and is limited to -819, where the paper lies
 * at the start. The others bring the line of their question to the middle of the view, as far as
 * the paper reaches.
 */
export const scene = prefab(
  'Level_221',
  size(750, 1334),
  use(level221, {
    md,
    contentMovePos: blocks.map((_, i) => scrolledTo(height, i ? lineOf(i) : height / 2)),
  }),
  node('backdrop', backdrop('workshop')),
  node(
    'boss',
    at(-236, 160),
    figure(boss, 'rest', 310),
    speaks('man'),
    button(click(level221, 'poke')),
  ),
  ...clipboard(
    height,
    heading(`一、选择（每题${points}分）`, headOf(0, tall.choice)),
    heading(`二、写数字（每题${points}分）`, headOf(choices.length, tall.number)),
    heading(`三、写字母（${points}分）`, headOf(blocks.length - 1, tall.letters)),
    ...questions,
    answers,
    marks,
    node(
      'fenshu',
      hidden,
      layer(2),
      at(190, height / 2 - 62),
      turn(-4),
      node('words', at(0, 10), text('', 92, { ink: red, family: 'text' })),
      node('rings', at(0, -50), picture('pen-rings', 190)),
    ),
  ),
  pill(
    'jiaojuan',
    '交卷',
    280,
    92,
    paints.gold,
    button(click(level221, 'gameEndEffect')),
    at(216, 384),
  ),
  guangGuang,
);
