import type { Timer } from '../baseScript/Countdown';

/** What differs from one word grid to the next. */
export interface GridRules {
  /** A miss silences the phrase before. */
  hushes?: boolean;
  /** Touches of the grid make no ripple. */
  calmGrid?: boolean;
  /** The ripple comes below the finger. */
  lowRipple?: boolean;
  /** The level is won when the last phrase has been said, not when its cells have gone. */
  isHeardOut?: boolean;
  winDelay?: number;
  /** Where the clock runs, if not everywhere. */
  timer?: Timer;
  /** A replay gives the whole time back. */
  clockRestarts?: boolean;
  vibrates?: boolean;
  /** Nothing is heard of a found phrase. */
  silent?: boolean;
  noReplay?: boolean;
}

/** What most grids want. */
export const plain: GridRules = { winDelay: 1 };
/** Phrases that are said one after the other, as in a talk: the last one is heard out. */
export const flowing: GridRules = {
  isHeardOut: true,
  winDelay: 1,
  hushes: true,
  calmGrid: true,
  noReplay: true,
};
/** Against the clock. */
export const hasty: GridRules = { vibrates: true };
