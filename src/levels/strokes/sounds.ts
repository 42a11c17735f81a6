// What the reader says: the name of each character that is found, and of those that are none.
import { noise, type Sound, say } from '../../kit/sounds';
import { hiddenIn } from './read';
import { readingOf } from './readings';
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
  };
  const { click, none = '' } = data.clips;
  for (const [path, sound] of [
    [click, noise('word')] as const,
    [none, noise('stretch')] as const,
  ]) {
    const [, own] = /^level\d+\/(.+)/.exec(path) ?? [];
    if (own) clips[own] = sound;
  }
  for (const [i, line] of lines.misses.entries()) clips[`miss${i}`] = says(line);
  for (const { character } of hiddenIn(data)) {
    clips[`read-${character}`] = { ...says(readingOf(character).sounds), caption: character };
  }
  return clips;
}
