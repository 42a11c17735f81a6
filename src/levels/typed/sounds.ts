/*
 * Names each clip by its use, in the host's voice. The order of the checks matters: "again" is
 * added only once replies and exact answers have left, so neither of them carries it.
 */
import { type Sound, say } from '../../kit/sounds';
import type { Typed } from './types';

export function soundsOf(data: Typed): Record<string, Sound> {
  const { kind, host, opens } = data;
  const says = (words: string) => say(words, host.voice);
  const clips: Record<string, Sound> = { opens: says(opens), full: says('纸写满啦！') };
  if (kind === 'reply') return clips;
  if (kind === 'exact') return { ...clips, right: says(data.reads) };
  clips.again = says('这个写过啦！');
  if (kind === 'verse') return { ...clips, none: says('诗里没有它！'), reads: says(data.reads) };
  // Somebody may see it all the same.
  return { ...clips, none: says('我没找到它，换一个！') };
}
