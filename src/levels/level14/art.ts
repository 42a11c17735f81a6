import type { Drawing } from '../../../art/pictures/draw';
import { drawing } from '../../../art/pictures/svg';

/** Both begin where the cable ends, at their left edge. */
export const drawings: Record<string, Drawing> = {
  'cable-hook': drawing(
    44,
    96,
    '<path d="M0 74H14Q22 74 23 62L26 10Q27 2 32 10L38 62Q40 90 16 90H0z" fill="#5b2d10"/>',
  ),
  'cable-plug': drawing(
    92,
    64,
    `<path d="M0 23H22V41H0z" fill="#5b2d10"/><rect x="18" y="8" width="46" height="48" rx="14" fill="#f57f2c"/>
     <rect x="18" y="8" width="46" height="16" rx="8" fill="#ffb84d"/>
     <path d="M64 16H88M64 48H88" stroke="#9aa4b2" stroke-width="9" stroke-linecap="round"/>`,
  ),
};
