import { type Sound, say } from '../../kit/sounds';
import { riddleOf } from '../strokes/riddles';
import type { Typed } from './types';

export function soundsOf(data: Typed): Record<string, Sound> {
  const { kind, host, opens } = data;
  const says = (words: string) => say(words, host.voice);
  const clips: Record<string, Sound> = { opens: says(opens), characters: says('要写汉字哦！') };
  if (kind === 'reply') {
    for (const [i, [, words]] of data.hears.entries()) clips[`heard${i}`] = says(words);
    if (data.unkind) clips.unkind = says(data.unkind[1]);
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
  clips.none = says('里面没有它！');
  for (const character of data.hides) {
    const riddle = riddleOf(character, data.word);
    if (riddle) clips[`ask-${character}`] = says(riddle);
  }
  return clips;
}
