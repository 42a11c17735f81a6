import type { LevelFile, LevelRecord } from '../record';
import { read } from './sides';
import type { LinkData } from './types';

/** Bundle and name of the picture that shows all pairs. */
export const answerName = (level: string): string => `${level}/image/daan_${level.slice(5)}`;

const listOf = ({ pairs }: LinkData, most = pairs.length): string =>
  pairs
    .slice(0, most)
    .map(([left, right], i) => `${i + 1}.${read(left).name}—${read(right).name}`)
    .join(' ');

/** The first three pairs, "#", a picture of all; or both as words, for a record with `tips` of its own. */
export function tipsOf(
  level: string,
  data: LinkData,
): Pick<LevelRecord, 'tips'> & Pick<LevelFile, 'tipsView'> {
  const tip = listOf(data, 3);
  const tips = data.record?.tips;
  if (tips) return { tips, tipsView: { tip, answer: listOf(data) } };
  return { tips: `${tip}#${answerName(level).replace('/', '&')}` };
}
