import { type Drawing, drawing } from '../../../art/pictures/svg';

/** One round of a thick red pencil that does not quite meet its beginning. */
const ring = 'M118 26C74 2 22 28 15 78s32 84 76 80 72-42 66-88S116 14 80 20';

export const drawings: Record<string, Drawing> = {
  'found-ring': drawing(
    172,
    172,
    `<path d="${ring}" fill="none" stroke="#fff" stroke-width="18" stroke-linecap="round" opacity=".85"/>
    <path d="${ring}" fill="none" stroke="#f0483a" stroke-width="10" stroke-linecap="round"/>`,
  ),
};
