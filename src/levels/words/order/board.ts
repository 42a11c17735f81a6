/*
 * Builds the board of a sentence level from its table: slots for the answer on top, the tray with
 * the words, and the tools 62 above the top of the tray.
 */
import { click } from '../../../stage/button';
import type { NodeData } from '../../../stage/scene';
import { counter, tool, top } from '../place';
import { trayTop, wordSlots, wordTray } from '../tiles';
import type { OrderData } from '../types';
import { WordsLevel } from '../WordsLevel';
import { answerOf, wordsOf } from './read';

export function orderBoard(data: OrderData): NodeData[] {
  const [words, answer] = [wordsOf(data), answerOf(data)];
  const buttons = trayTop(words) + 62;
  const undo = tool('cancelBtn', '撤回', -284, buttons, click(WordsLevel, 'clickCancel'));
  // The counter comes only when some words are left over, as a full row then doesn't empty the
  // tray.
  return [
    ...wordSlots(data, answer, top, ...(answer.length < words.length ? [counter(0)] : [])),
    ...(data.hasUndo ? [undo] : []),
    tool('shuangxin', '重来', 284, buttons, click(WordsLevel, 'clickRefresh')),
    wordTray(data, words),
  ];
}
