// What the host asks for and says, and the right words read aloud.
import { inSoundFolder, noise, type Sound, say, sayAt, type Voice } from '../../kit/sounds';
import { answerTextOf } from './answers';
import { roundsOf } from './chain/read';
import type { LevelData, OrderData } from './types';

function linesOf(data: LevelData): Record<string, Sound> {
  const { voice } = data.host;
  // So fast, most sentences end before the win page comes.
  const reads = (text: string) => ({ reads: sayAt(1.5, text, voice) });
  const says = (lines: NonNullable<OrderData['silly']>) =>
    Object.fromEntries(
      Object.entries(lines).map(([name, line]) => {
        const [text, speaker = voice] = [line].flat() as [string, Voice?];
        return [name, say(text, speaker)];
      }),
    );
  switch (data.kind) {
    case 'order':
      return { ...reads(answerTextOf(data)), ...says({ right: '对，就这么说！', ...data.silly }) };
    case 'commas':
    case 'misread':
      return reads(answerTextOf(data));
    case 'verse':
      // The last line is enough: all of them stand there.
      return reads(answerTextOf(data).split('，').at(-1) ?? '');
    case 'chain':
      return Object.fromEntries(roundsOf(data).map(({ says }, i) => [i + 1, say(says, voice)]));
    case 'runaways':
      return Object.fromEntries(data.sayings.map(([, , says], i) => [i + 1, say(says, 'tiny')]));
  }
}

export const soundsOf = (data: LevelData): Record<string, Sound> => ({
  ...inSoundFolder({ asks: say(data.host.asks, data.host.voice), ...linesOf(data) }),
  ...(data.kind === 'chain' && { click: noise('pop') }),
});
