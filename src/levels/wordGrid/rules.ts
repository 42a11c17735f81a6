import type { Timer } from '../baseScript/Countdown';

/** What differs from one word grid to the next. */
export interface GridRules {
  /** A swipe takes no more cells than the phrase of its first one has. */
  capped?: boolean;
  /** Lifting the finger without having touched a cell is no miss. */
  forgiving?: boolean;
  /** A miss silences the phrase before. */
  hushes?: boolean;
  /** Touches of the grid make no ripple. */
  calmGrid?: boolean;
  /** The ripple comes below the finger. */
  lowRipple?: boolean;
  /** How long the grid rests after a found phrase: seconds, or until it has been said. */
  rest: number | 'said';
  /** The level is won when the last cells have gone, or when the last phrase has been said. */
  wonWhen: 'gone' | 'said';
  winDelay?: number;
  singleTouch?: boolean;
  /** Phrases wait while the tips are open. */
  pausesSounds?: boolean;
  /** Where the clock runs, if not everywhere. */
  timer?: Timer;
  /** A replay gives the whole time back. */
  clockRestarts?: boolean;
  vibrates?: boolean;
  /** Nothing is heard of a found phrase. */
  silent?: boolean;
  noReplay?: boolean;
  /** Its buttons wait until the grid listens again. */
  patient?: boolean;
}

/** The phrase is said, and the grid listens to its end. */
export const listening: GridRules = {
  rest: 'said',
  wonWhen: 'gone',
  winDelay: 1,
  singleTouch: true,
};
/** The next phrase can be swiped after a moment; the last one is heard to its end. */
export const flowing: GridRules = {
  rest: 1,
  wonWhen: 'said',
  winDelay: 1,
  singleTouch: true,
  forgiving: true,
  hushes: true,
  calmGrid: true,
  pausesSounds: true,
  noReplay: true,
};
/** The grid rests for a while, whatever is said. */
export const resting: GridRules = { rest: 2.5, wonWhen: 'gone', winDelay: 1, capped: true };
/** Against the clock. */
export const hasty: GridRules = { rest: 'said', wonWhen: 'gone', vibrates: true };
