import type { LevelFile, LevelRecord } from '../record';
import { read, type Side } from './sides';
import type { LinkData } from './types';

/** Bundle and name of the picture that shows all pairs. */
export const answerName = (level: string): string => `${level}/image/daan_${level.slice(5)}`;

/** Rare characters can only be set, not drawn. */
export const isDrawn = ({ family }: LinkData): boolean => family !== 'text';

/** A call without its echo: "喵——" is 喵. */
const nameOf = (side: Side): string => read(side).name.replace(/[！—…]+$/, '');

const listOf = ({ pairs }: LinkData, most = pairs.length): string =>
  pairs
    .slice(0, most)
    .map(([left, right], i) => `${i + 1}.${nameOf(left)}—${nameOf(right)}`)
    .join(' ');

/** The first three pairs or a hint, "#", a picture of all; as a view for a record with `tips` of its own. */
export function tipsOf(
  level: string,
  data: LinkData,
): Pick<LevelRecord, 'tips'> & Pick<LevelFile, 'tipsView'> {
  const { tip = listOf(data, 3) } = data;
  const answer = isDrawn(data) ? answerName(level).replace('/', '&') : listOf(data);
  const tips = data.record?.tips;
  return tips ? { tips, tipsView: { tip, answer } } : { tips: `${tip}#${answer}` };
}
