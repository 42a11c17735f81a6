// The levels by the names they are known by, and what is special in each.
import type { GridRules } from './rules';
import { wordGridLevel } from './wordGridLevel';

/** The phrase is said, and the grid listens to its end. */
const listening: GridRules = {
  rest: 'said',
  wonWhen: 'gone',
  winDelay: 1,
  singleTouch: true,
};
/** The next phrase can be swiped after a moment; the last one is heard to its end. */
const flowing: GridRules = {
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
const resting: GridRules = {
  rest: 2.5,
  wonWhen: 'gone',
  winDelay: 1,
  capped: true,
};
/** Against the clock. */
const hasty: GridRules = { rest: 'said', wonWhen: 'gone', vibrates: true };

const withRules = (rules: GridRules) =>
  class extends wordGridLevel {
    override readonly rules = rules;
  };

export class level0041 extends withRules(hasty) {}
export class level0049 extends withRules(hasty) {}
export class level0050 extends withRules(hasty) {}

export class level154 extends withRules({ ...flowing, noReplay: false }) {}
export class level157 extends withRules(flowing) {}
export class level162 extends withRules(flowing) {}
export class level172 extends withRules(flowing) {}
export class level194 extends withRules(flowing) {}
export class level228 extends withRules(flowing) {}

export class level70 extends withRules(resting) {}
export class level71 extends withRules(resting) {}
export class level75 extends withRules(resting) {}
export class level76 extends withRules(resting) {}
export class level77 extends withRules({ ...resting, rest: 0 }) {}
export class level79 extends withRules(resting) {}

export class level81 extends withRules({ ...listening, capped: true, lowRipple: true }) {}
export class level99 extends withRules({ ...listening, capped: true, patient: true }) {}

export class level82 extends withRules({ ...listening, capped: true, lowRipple: true }) {}
export class level83 extends withRules(listening) {}
export class level86 extends withRules(listening) {}
export class level87 extends withRules(listening) {}
export class level89 extends withRules({ ...listening, rest: 0 }) {}
export class level92 extends withRules(listening) {}
export class level93 extends withRules(listening) {}
export class level94 extends withRules(listening) {}
export class level97 extends withRules({ ...listening, winDelay: 2.5 }) {}
export class level98 extends withRules({
  ...listening,
  rest: 1,
  winDelay: 2.5,
  miniGameOnlyTimer: true,
  clockRestarts: true,
}) {}
export class level100 extends withRules({ ...listening, winDelay: 2.5 }) {}
export class level101 extends withRules({ ...listening, winDelay: 2.5 }) {}
export class level103 extends withRules({ ...listening, winDelay: 2.5 }) {}
export class level129 extends withRules({ ...listening, wonWhen: 'said', pausesSounds: true }) {}
