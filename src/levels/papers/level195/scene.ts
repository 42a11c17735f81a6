/*
 * Builds the marking level: a boy and a score board, and below them a clipboard whose paper is
 * laid out from the exam data. The heights of the sections are summed first, then `yOf` turns
 * section and item into a place, and question, buttons and marks are put there. Tapping a tick or
 * a cross calls `allBtnEvent` with section, item and choice. The big marks and the stamps are made
 * beforehand as hidden nodes.
 */
import { speaks } from '../../../kit/captions';
import { figure, person } from '../../../kit/figures';
import { cheer, cry, feeling, idle, startle, talk } from '../../../kit/motions';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Value } from '../../../stage/clip';
import {
  at,
  hidden,
  type NodeData,
  node,
  prefab,
  size,
  thumb,
  turn,
  use,
} from '../../../stage/scene';
import { area, picture, plate, text } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import { clipboard, heading, left, pencil, printed, printedWidth, scrolledTo } from '../sheet';
import { type Item, sections } from './exam';
import { level195 } from './level195';

/** He jumps no higher than there is room between the paper and the title. */
const jumps = (clip: Clip, y: Value[]): Clip => ({
  ...clip,
  parts: { ...clip.parts, all: { ...clip.parts.all, y } },
});

const boy = person('boy', {
  rest: feeling('wow', idle()),
  begs: feeling('sad', talk()),
  happy: jumps(cheer(), [-26, -26, [-8, 'slower'], [-26, 'faster'], -26]),
  sad: cry(),
  warns: jumps(startle(), [0, [4, 'slower'], [0, 'faster']]),
});

const headmaster = person('boss', { looks: idle() });

const row = 116;
const head = 92;
const foot = 60;
/**
 * A section of five items would take 92 + 5 * 116 = 672.
 */
const heights = sections.map(({ items }) => head + items.length * row);
/**
 * The sum starts with `foot`: 20 of its 60 lie above the first section, as `tops` begins there,
 * and 40 are left below the last.
 */
const height = heights.reduce((sum, one) => sum + one, foot);
/** From the top of the paper down to each section. */
const tops = heights.map((_, i) => heights.slice(0, i).reduce((sum, one) => sum + one, 20));
/**
 * Places count upwards from the middle of the paper, and the half row hits the middle of an item.
 * The first one lies at `height / 2` - 20 - 92 - 58.
 */
const yOf = (section: number, item: number) =>
  height / 2 - tops[section] - head - (item + 0.5) * row;

const red = '#e0322c';
/**
 * `data` is section, item and choice, both numbers from 1: `2,3,1` is a tick on the third item of
 * the second section.
 */
const choice = (name: string, mark: string, x: number, data: string): NodeData =>
  node(
    name,
    at(x, 0),
    plate(90, 90, paints.white, { radius: 24, depth: 7 }),
    thumb(96),
    button(click(level195, 'allBtnEvent', data)),
    node('mark', at(0, 3), picture(mark, 52)),
  );

/** The answer stands behind the question where there is room, else below it. */
function written({ asks, answer }: Item, y: number, i: number): NodeData[] {
  // A gap of 20 is kept between the question and the answer behind it.
  const after = printedWidth(asks) + 20;
  // The room is reckoned with 52 for each character. After a question 300 wide, two characters end
  // at 424 and fit; three end at 476 and go below.
  const isBeside = after + answer.length * 52 < 470;
  const letter = isBeside ? 53 : 44;
  const wide = printedWidth(answer, letter);
  // Below the question the answer is indented by 14 and put 24 under the middle of the row, while
  // the question moves up by 30.
  const [x, line] = isBeside ? [left + after, y] : [left + 14, y - 24];
  // The letters of print are told apart best, and blue ink tells whose they are.
  const words = node('answer', text(answer, letter, { ink: pencil, family: 'text' }));
  // Printed words start at `left`, but the answer is placed by its middle, hence half its width is
  // added to `x`.
  return [
    printed('asks', asks, left, isBeside ? y : y + 30),
    node('byHand', at(x + wide / 2, line), turn([1.5, -2, 1, -1][i % 4]), words),
    node('rule', at(0, y - row / 2), area(660, 2, '#e9e0cf')),
  ];
}

const paper = sections.flatMap(({ title, points, items }, s) => [
  heading(`${title}（每题${points}分）`, height / 2 - tops[s] - head / 2),
  ...items.flatMap((item, i) => written(item, yOf(s, i), i)),
  node(
    `daTi_${s + 1}`,
    ...items.flatMap((_, i) => {
      // The exam counts items from 0, the node names from 1.
      const [number, y] = [i + 1, yOf(s, i)];
      const place = at(282, y);
      return [
        node(
          `tiMu_${number}`,
          at(0, y),
          choice('cuo', 'pen-cross', 188, `${s + 1},${number},0`),
          choice('dui', 'pen-tick', 292, `${s + 1},${number},1`),
        ),
        node(`cuo${number}`, hidden, place, picture('pen-cross', 88)),
        node(`dui${number}`, hidden, place, picture('pen-tick', 100)),
        node(`bingo${number}`, hidden, at(184, y), picture('stamp-good', 92)),
        node(`error${number}`, hidden, at(184, y), picture('stamp-bad', 92)),
      ];
    }),
  ),
]);

const cells = ['一', '二', '三', '总分'];
const wide = 98;

export const scene = prefab(
  'Level_195',
  size(750, 1334),
  use(level195, {
    md,
    contentMovePos: sections.map((_, s) =>
      scrolledTo(height, height / 2 - tops[s] - heights[s] / 2),
    ),
  }),
  node('backdrop', backdrop('classroom')),
  node(
    'boy',
    at(-250, 186),
    figure(boy, 'rest', 330),
    speaks('boy'),
    button(click(level195, 'poke')),
  ),
  node('headmaster', hidden, at(-112, -90), figure(headmaster, 'looks', 300)),
  node(
    'bg2',
    at(152, 384),
    plate(412, 132, paints.white, { radius: 14, depth: 6 }),
    ...cells.flatMap((words, i) => {
      // Four columns around the middle: -147, -49, 49 and 147.
      const x = (i - 1.5) * wide;
      return [
        node('title', at(x, 36), text(words, 32, { ink: '#2f2a2a' })),
        ...(i ? [node('line', at(x - wide / 2, 0), area(2, 116, '#c9bfae'))] : []),
        node(
          i < 3 ? `fen${i + 1}` : 'zongFen',
          hidden,
          at(x, -22),
          text('', 52, { ink: red, family: 'text' }),
        ),
      ];
    }),
    node('line', at(0, 12), area(392, 2, '#c9bfae')),
  ),
  ...clipboard(height, ...paper),
  guangGuang,
);
