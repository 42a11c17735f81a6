import { type Sound, say } from '../../kit/sounds';
import { riddleOf } from '../strokes/riddles';
import type { Typed } from './types';

export function soundsOf(data: Typed): Record<string, Sound> {
  const { kind, host, opens } = data;
  const says = (words: string) => say(words, host.voice);
  const clips: Record<string, Sound> = {
    opens: says(opens),
    characters: says('要写汉字哦！'),
    full: says('纸写满啦！'),
  };
  if (kind === 'reply') {
    const { hears, unkind } = data;
    for (const [i, [, words, denied]] of hears.entries()) {
      clips[`heard${i}`] = says(words);
      if (denied) clips[`denied${i}`] = says(denied);
    }
    if (unkind.asks) clips.unkind = says(unkind.asks);
    clips.forgives = says(unkind.says);
    return { ...clips, empty: says('先写一句！') };
  }
  if (kind === 'exact') {
    for (const [character, words] of Object.entries(data.wrong)) {
      clips[`wrong-${character}`] = says(words);
    }
    for (const [i, words] of data.hints.entries()) clips[`hint${i}`] = says(words);
    return { ...clips, right: says(data.reads), empty: says('先写一个字！') };
  }
  clips.again = says('这个写过啦！');
  if (kind === 'verse') return { ...clips, none: says('是最后那两句！'), reads: says(data.reads) };
  // Somebody may see it all the same.
  clips.none = says('我没找到它，换一个！');
  for (const character of data.hides) {
    const riddle = riddleOf(character, data.word);
    if (riddle) clips[`ask-${character}`] = says(riddle);
  }
  return clips;
}
