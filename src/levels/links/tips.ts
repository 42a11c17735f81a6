import type { LevelFile, LevelRecord } from '../record';
import { read } from './sides';
import type { LinkData } from './types';

const listOf = ({ pairs }: LinkData, most = pairs.length): string =>
  pairs
    .slice(0, most)
    .map(([left, right], i) => `${i + 1}.${read(left).name}—${read(right).name}`)
    .join(' ');

/** The first three pairs, "#", the answer: a picture of all pairs, or a view of the tips page. */
export function tipsOf(
  data: LinkData,
  { gameAloneBundle, level, tips }: Partial<LevelRecord>,
): Pick<LevelRecord, 'tips'> & Pick<LevelFile, 'tipsView'> {
  const [tip, answer] = [listOf(data, 3), listOf(data)];
  if (tips) return { tips, tipsView: { tip, answer } };
  if (!gameAloneBundle) return { tips: `${tip}#${answer}` };
  return { tips: `${tip}#${gameAloneBundle}&image/daan_${level}` };
}
