import { click } from '../../../stage/button';
import { at, type NodeData, node } from '../../../stage/scene';
import { plate, text } from '../../../stage/words';
import { ink, paints } from '../../../XqModuleRes/frame/paints';
import { SlotsLevel } from '../../slots/SlotsLevel';
import { trayTop, wordSlots, wordTray } from '../../slots/words';
import { pill, top } from '../place';
import type { OrderData } from '../types';
import { answerOf, wordsOf } from './read';

/** How many words there are, where not all are needed. */
const counter = node(
  'userWordLabel',
  at(0, -82),
  plate(140, 50, paints.cream, { radius: 25, depth: 4 }),
  node('words', text('', 32, { ink })),
);

export function orderBoard(data: OrderData): NodeData[] {
  const [words, answer] = [wordsOf(data), answerOf(data)];
  const buttons = trayTop(words) + 62;
  return [
    ...wordSlots(answer.length, answer, top, ...(answer.length < words.length ? [counter] : [])),
    pill('cancelBtn', '撤回', -284, buttons, click(SlotsLevel, 'clickCancel')),
    pill('shuangxin', '重来', 284, buttons, click(SlotsLevel, 'clickRefresh')),
    wordTray(words),
  ];
}
