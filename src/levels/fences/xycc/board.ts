import { PowerType } from '../BaseUnit';
import type { Board } from '../FenceGrid';

const { WOOD, RIVER, BRIDGE, LANG, YANG, BAICAI, XIANJING, SHIP } = PowerType;

/**
 * Leave the way over the trap open: wolves that find all bridges shut take the boat.
 */
export const board: Board = {
  cellAnchor: 'Centre',
  bindMode: 'Append',
  stakeBlockingKinds: [WOOD, RIVER, BRIDGE, LANG, YANG, BAICAI, XIANJING],
  passOverrideKinds: [SHIP, BRIDGE],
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
