import type { Timer } from '../baseScript/Countdown';

/** What differs from one word grid to the next. */
export interface GridRules {
  /** A swipe takes no more cells than the phrase of its first one has. */
  capped?: boolean;
  /** Lifting the finger without having touched a cell is no miss. */
  forgiving?: boolean;
  /** A found phrase silences all that is heard, and so does a swipe of a wrong length. */
  hushes?: boolean;
  /** Touches of the grid make no ripple. */
  calmGrid?: boolean;
  /** Where a tap makes its ripple, if not under the finger. */
  ripple?: 'below' | 'nowhere';
  /** How long the grid rests after a found phrase: seconds, or until it has been said. */
  rest: number | 'said';
  /** Seconds from the verdict until found cells are gone. */
  vanishing: number;
  /** The level is won when the last cells have gone, or when the last phrase has been said. */
  wonWhen: 'gone' | 'said';
  winDelay?: number;
  /** Where the clock runs, if not everywhere but in browsers. */
  timer?: Timer;
  /** Stands behind the number of the clock. */
  unit?: string;
  /** A replay gives the whole time back. */
  clockRestarts?: boolean;
  vibrates?: boolean;
  /** Swipes and misses sound as in the rest of the game. */
  sharedNoises?: boolean;
  /** Nothing is heard of a found phrase. */
  silent?: boolean;
  noReplay?: boolean;
  /** Its buttons wait until the grid listens again. */
  patient?: boolean;
}

/** The phrase is said, and the grid listens to its end. */
export const listening: GridRules = { rest: 'said', vanishing: 1.28, wonWhen: 'gone', winDelay: 1 };
/** The next phrase can be swiped after a moment; the last one is heard to its end. */
export const flowing: GridRules = {
  rest: 1,
  vanishing: 1.2,
  wonWhen: 'said',
  winDelay: 1,
  forgiving: true,
  hushes: true,
  calmGrid: true,
  noReplay: true,
};
/** The grid rests for a while, whatever is said. */
export const resting: GridRules = { ...listening, rest: 2.5, capped: true };
/** Against the clock. */
export const hasty: GridRules = {
  ...listening,
  winDelay: undefined,
  unit: '秒',
  vibrates: true,
  sharedNoises: true,
  ripple: 'nowhere',
};
