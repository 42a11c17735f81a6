// The clips of a level of pairs: what items say, and what the host says of each pair.
import { type Sound, say, type Voice } from '../../kit/sounds';
import type { LevelRecord } from '../record';
import { read } from './sides';
import type { LinkData } from './types';

/** Levels with a bundle of their own keep their clips in a folder. */
export const clipFolder = ({ gameAloneBundle }: LevelRecord, { clips = '' }: LinkData): string =>
  gameAloneBundle ? `sound/${clips}` : clips;

type Column = 'left' | 'right' | 'pair';

export const clipOf = (column: Column, tag: number, turn = 1): string =>
  `${column}/${tag}_${column}${turn === 2 ? '_2' : ''}`;

export function clipsOfPairs(data: LinkData, voice: Voice, folder: string): Record<string, Sound> {
  const clips: Record<string, Sound> = {};
  const add = (column: Column, tag: number, clip?: Sound, turn?: number) => {
    if (clip) clips[folder + clipOf(column, tag, turn)] = clip;
  };
  for (const [i, [left, right, says]] of data.pairs.entries()) {
    add('left', i + 1, read(left).clip);
    add('left', i + 1, read(left).second, 2);
    add('right', i + 1, read(right).clip);
    if (says) add('pair', i + 1, typeof says === 'string' ? say(says, voice) : says);
  }
  return clips;
}
