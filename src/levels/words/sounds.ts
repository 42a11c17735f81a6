// What the host asks for, and the right words read aloud.
import { type Sound, say } from '../../kit/sounds';
import { answerTextOf } from './answers';
import { sentencesOf } from './read';
import type { LevelData } from './types';

function linesOf(data: LevelData): Record<string, string> {
  switch (data.kind) {
    case 'order':
      return Object.fromEntries(sentencesOf(data).map((text, i) => [`reads${i + 1}`, text]));
    case 'commas':
      return { reads: answerTextOf(data), how: '拖到字中间！' };
    case 'misread':
      return {
        reads: answerTextOf(data),
        misreads: data.misread.replace('/', ''),
        how: '拖到字中间！',
      };
    case 'runaways':
      return { how: '拖进句子里！' };
  }
}

export function soundsOf(data: LevelData): Record<string, Sound> {
  const { asks, voice } = data.host;
  const clips: Record<string, Sound> = { asks: say(asks, voice) };
  for (const [name, text] of Object.entries(linesOf(data))) {
    clips[name === 'how' ? name : `sound/${name}`] = say(text, voice);
  }
  if (data.kind === 'runaways') {
    for (const [i, [, , says]] of data.sayings.entries())
      clips[`sound/${i + 1}`] = say(says, 'tiny');
  }
  return clips;
}
