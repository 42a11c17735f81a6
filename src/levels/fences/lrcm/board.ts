import { PowerType } from '../BaseUnit';
import type { Board } from '../FenceGrid';

/**
 * Safe is not enough: both gates of the wolves' field take three stakes too, but then the sheep goes
 * hungry. A fence through the field leaves her a lane, past a hunter who does not care for her.
 */
export const board: Board = {
  cellAnchor: 'Centre',
  passOverrideKinds: [PowerType.SHIP],
  maxMutouNum: 3,
  map: `
.c.~.....
...=...h.
~~~~~.~~~
...*.....
.w.*.....
..w*.....
~~~~..~~~
...~.....
.s.=.....
...~.....`,
};
