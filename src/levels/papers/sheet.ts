// Paper on a clipboard: printed questions, and what somebody wrote under them.
import { anchor, at, type NodeData, node, ref, size, use } from '../../stage/scene';
import { ScrollView } from '../../stage/scroll';
import { widthOf } from '../../stage/text';
import { area, picture, plate, text } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';

export const view = { width: 706, height: 806, y: -122 };
export const left = -326;
export const pencil = '#2b5fb8';
const black = '#2f2a2a';

export const printed = (name: string, words: string, x: number, y: number, letter = 34): NodeData =>
  node(name, at(x, y), anchor(0, 0.5), text(words, letter, { ink: black, family: 'text' }));

export const printedWidth = (words: string, letter = 34): number => widthOf(words, letter, 'text');

/** A heading, with a line under it. */
export const heading = (words: string, y: number): NodeData =>
  node(
    'heading',
    at(0, y),
    node('line', at(0, -30), area(660, 3, '#c9bfae')),
    printed('words', words, left, 2, 36),
  );

/** The sheet scrolls under the clip. `height` is that of the whole paper. */
export const clipboard = (height: number, ...onPaper: NodeData[]): NodeData[] => [
  node(
    'board',
    at(0, view.y),
    plate(742, view.height + 36, paints.wood, { radius: 30, depth: 12 }),
  ),
  node(
    'ScrollView',
    at(0, view.y),
    size(view.width, view.height),
    use(ScrollView, { content: ref('ScrollView/content') }),
    node(
      'content',
      at(0, (view.height - height) / 2),
      size(view.width, height),
      node('paper', area(view.width, height, '#fffdf6')),
      ...onPaper,
    ),
  ),
  node('clip', at(0, view.y + view.height / 2 + 12), picture('paper-clip', 220)),
];

/** Where the paper has to lie for a place on it to be in the middle of the view. */
export const scrolledTo = (height: number, y: number): number => {
  const most = (height - view.height) / 2;
  return Math.min(most, Math.max(-most, -y));
};
