// What the reader says: the name of each character that is found, and of those that are none.
import { type Sound, say } from '../../kit/sounds';
import { hiddenIn } from './read';
import { readingOf, written } from './readings';
import { riddleOf } from './riddles';
import type { StrokeData } from './types';

/** Long lines go on below their comma, or in the middle. */
const inTwoRows = (text: string) => text.replace(/^(?=.{7})(.*?，|.{4})/u, '$1\n');

export function soundsOf(data: StrokeData): Record<string, Sound> {
  const { lines, reader } = data;
  const says = (text: string) => {
    const line = say(text, reader.voice);
    return reader.isCramped ? { ...line, caption: inTwoRows(text) } : line;
  };
  const clips: Record<string, Sound> = {
    opens: says(lines.opens),
    wins: says(lines.wins),
    none: says('请选中笔画'),
    again: says('重复回答'),
    more: says('再加一笔试试！'),
    less: says('少一笔试试！'),
    swipe: says('顺着笔画滑更快！'),
  };
  for (const [i, line] of lines.misses.entries()) clips[`miss${i}`] = says(line);
  for (const { character } of hiddenIn(data)) {
    const { sounds } = readingOf(character);
    clips[`read-${character}`] = { ...says(sounds), caption: written(character) };
    const riddle = riddleOf(character, data.character);
    if (riddle) clips[`ask-${character}`] = says(riddle);
  }
  return clips;
}
