import { type Sound, say } from '../../kit/sounds';
import { sentencesOf } from './read';
import type { OrderData } from './types';

export function soundsOf(data: OrderData): Record<string, Sound> {
  const { asks, voice } = data.host;
  const reads = sentencesOf(data).map((sentence, i) => [
    `sound/reads${i + 1}`,
    say(sentence, voice),
  ]);
  return { asks: say(asks, voice), ...Object.fromEntries(reads) };
}
