// What stands beside everybody who reads minds.
import { button, click } from '../../stage/button';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  opacity,
  prefab,
  scale,
  size,
  turn,
} from '../../stage/scene';
import { area, picture, plate, text } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';
import { pill } from '../../XqModuleRes/frame/words';
import { MindLevel } from './MindLevel';

/** The words of whoever sits to the left of it. */
export const bubble = (words: string): NodeData =>
  node(
    'bubble',
    at(186, 372),
    node('tail', at(-174, -6), turn(45), area(34, 34, '#fffdf4', 4)),
    node('face', plate(350, 150, paints.cream, { radius: 34, depth: 8 })),
    node('words', at(0, 4), text(words, 38, { width: 310 })),
  );

/** Here the marks are put side by side. */
export const pages = node(
  'pageIndexNode',
  at(186, 254),
  scale(1.7),
  node('ground', layer(-1), area(190, 26, '#2a1430', 13), opacity(110)),
);

/** One of the marks that count the pages. */
export const marker = (name: string): NodeData =>
  prefab(
    'marker',
    size(24, 24),
    node('p1', picture(name, 30)),
    node('p2', hidden, area(12, 12, '#ffffff', 6)),
  );

const says = (method: 'onBtnTrue' | 'onBtnFalse') => button(click(MindLevel, method));

/** Under the page that is asked about. */
export const answers: NodeData[] = [
  pill('btnf', '没有', 300, 92, paints.sky, says('onBtnFalse'), at(-176, -460)),
  pill('btnt', '有', 300, 92, paints.gold, says('onBtnTrue'), at(176, -460)),
];

/** A line whose characters come one after the other. */
export function spelled(
  name: string,
  words: string,
  letter: number,
  outline: string,
  ...more: NodeData[]
): NodeData {
  const all = [...words];
  const wide = letter * 1.04;
  return node(
    name,
    hidden,
    ...more,
    ...all.map((one, i) =>
      node(
        'character',
        at((i - (all.length - 1) / 2) * wide, 0),
        text(one, letter, { ink: '#fff3c4', outline }),
      ),
    ),
  );
}
