// A sum as it is written, with slots for the signs.
import { button, click } from '../../stage/button';
import { at, type NodeData, node } from '../../stage/scene';
import { plate, text } from '../../stage/words';
import { tap } from '../../XqModuleRes/frame/btButton';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { pill } from '../../XqModuleRes/frame/words';
import { slot } from './board';
import { SubmitLevel } from './SubmitLevel';

const step = 80;
const hole = 92;

/** The last word is the class that a slot is known by. */
export function sumBoard(
  numbers: number[],
  result: number,
  y: number,
  slotPiece: string,
): NodeData[] {
  const holes = numbers.length - 1;
  // The result stands to the right of it all.
  const left = -holes * step - 75;
  const x = (i: number) => left + i * step;
  return [
    node('slotBoard', at(0, y), plate(704, 132, paints.cream, { radius: 34 })),
    ...numbers.map((number, i) =>
      node(`number${i + 1}`, at(x(2 * i), y), text(`${number}`, 76, { ink })),
    ),
    node('result', at(x(2 * holes) + 110, y), text(`=${result}`, 68, { ink: '#d1442c' })),
    node(
      'slots',
      at(0, y),
      ...Array.from({ length: holes }, (_, i) => slot(i, hole, x(2 * i + 1), 0, slotPiece)),
    ),
  ];
}

export const submit = (words: string, y: number): NodeData =>
  pill(
    'submit',
    words,
    300,
    96,
    paints.gold,
    at(0, y),
    button(tap, click(SubmitLevel, 'submitBtnEvent')),
  );
