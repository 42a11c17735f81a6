import type { Drawing } from '../../../../art/pictures/draw';
import { drawing } from '../../../../art/pictures/svg';

/** Both begin where the cable ends, in the middle of their left edge. */
export const drawings: Record<string, Drawing> = {
  'cable-hook': drawing(
    44,
    140,
    '<path d="M-6 63H12Q22 63 23 52L26 8Q27 0 32 8L37 52Q39 77 15 77H-6z" fill="#5b2d10"/>',
  ),
  'cable-plug': drawing(
    92,
    64,
    `<path d="M0 23H22V41H0z" fill="#5b2d10"/><rect x="18" y="8" width="46" height="48" rx="14" fill="#f57f2c"/>
     <rect x="18" y="8" width="46" height="16" rx="8" fill="#ffb84d"/>
     <path d="M64 16H88M64 48H88" stroke="#9aa4b2" stroke-width="9" stroke-linecap="round"/>`,
  ),
};
