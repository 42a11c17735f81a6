import type { Board } from '../FenceGrid';

/**
 * Leave the way over the trap open: wolves that find all bridges shut take the boat.
 */
export const board: Board = {
  maxMutouNum: 3,
  map: `
.c.....c.
.........
...s.....
**.....x.
==~~~~~=~
==~~b~~=~
.........
..w...w..
.........
.........`,
};
