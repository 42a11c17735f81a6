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
  /** The clock runs in mini-game hosts only, not in the apps. */
  miniGameOnlyTimer?: boolean;
  /** A replay gives the whole time back. */
  clockRestarts?: boolean;
  vibrates?: boolean;
  noReplay?: boolean;
  /** Its buttons wait until the grid listens again. */
  patient?: boolean;
}
