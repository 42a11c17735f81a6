import { click } from '../../../stage/button';
import type { NodeData } from '../../../stage/scene';
import { SlotsLevel } from '../../slots/SlotsLevel';
import { trayTop, wordSlots, wordTray } from '../../slots/words';
import { counter, tool, top } from '../place';
import type { OrderData } from '../types';
import { answerOf, wordsOf } from './read';

export function orderBoard(data: OrderData): NodeData[] {
  const [words, answer] = [wordsOf(data), answerOf(data)];
  const buttons = trayTop(words) + 62;
  return [
    ...wordSlots(answer.length, answer, top, ...(answer.length < words.length ? [counter(0)] : [])),
    tool('cancelBtn', '撤回', -284, buttons, click(SlotsLevel, 'clickCancel')),
    tool('shuangxin', '重来', 284, buttons, click(SlotsLevel, 'clickRefresh')),
    wordTray(words),
  ];
}
