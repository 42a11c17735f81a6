// What the host asks for, and the right words read aloud.
import { type Sound, say } from '../../kit/sounds';
import { answerTextOf } from './answers';
import { roundsOf } from './chain/read';
import { readingsOf } from './gaps/read';
import { readAloud } from './order/read';
import type { LevelData } from './types';

/** The host says it, whoever is told to say it on the lose page. */
const answersTo = (silly: Record<string, string> = {}): Record<string, string> =>
  Object.fromEntries(
    Object.entries(silly).map(([text, why]) => [text, why.split('：').at(-1) ?? '']),
  );

function linesOf(data: LevelData): Record<string, string> {
  switch (data.kind) {
    case 'order':
      return {
        again: '念到这儿不通了！',
        unclear: '没听懂，换个说法！',
        ...(data.others && { other: '通是通，可不是这句！' }),
        ...data.silly,
        reads0: '对，就这么说！',
        ...Object.fromEntries(readAloud(data).map((text, i) => [`reads${i + 1}`, text])),
      };
    case 'verse':
      // The last line is enough: all of them stand there.
      return {
        again: '有几个字不对！',
        reads: answerTextOf(data).split('，').at(-1) ?? '',
        ...answersTo(data.silly),
      };
    case 'commas':
      return {
        ...Object.fromEntries(readingsOf(data).map((text, i) => [`reads${i + 1}`, text])),
        again: '这儿不能喘气！',
        how: '拖到字中间！',
      };
    case 'misread':
      return {
        reads: answerTextOf(data),
        misreads: data.misread.replace('/', ''),
        how: '拖到字中间！',
      };
    case 'chain':
      return {
        again: '接不上，再想想！',
        ...Object.fromEntries(roundsOf(data).map(({ says }, i) => [`${i + 1}`, says])),
      };
    case 'runaways':
      return {};
  }
}

export function soundsOf(data: LevelData): Record<string, Sound> {
  const { asks, voice } = data.host;
  const clips: Record<string, Sound> = {};
  for (const [name, text] of Object.entries({ asks, ...linesOf(data) })) {
    clips[`sound/${name}`] = say(text, voice);
  }
  if (data.kind === 'runaways') {
    for (const [i, [, , says]] of data.sayings.entries()) {
      clips[`sound/${i + 1}`] = say(says, 'tiny');
    }
  }
  return clips;
}
