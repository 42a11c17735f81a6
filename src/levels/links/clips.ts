// The clips of a level of pairs: what items say, and what the host says of each pair.
import { type Sound, say, type Voice } from '../../kit/sounds';
import type { LevelRecord } from '../record';
import { read } from './sides';
import type { LinkData } from './types';

/** Levels with a bundle of their own keep their clips in a folder. */
export const clipFolder = ({ gameAloneBundle }: LevelRecord): string =>
  gameAloneBundle ? 'sound/' : '';

export const clipOf = (column: 'left' | 'right' | 'pair', tag: number): string =>
  `${column}/${tag}_${column}`;

export function clipsOfPairs(data: LinkData, voice: Voice, folder: string): Record<string, Sound> {
  const clips: Record<string, Sound> = {};
  for (const [i, [left, right, says]] of data.pairs.entries()) {
    const said = { left: read(left).clip, right: read(right).clip, pair: says && say(says, voice) };
    for (const [column, clip] of Object.entries(said)) {
      if (clip) clips[folder + clipOf(column as keyof typeof said, i + 1)] = clip;
    }
  }
  return clips;
}
