import type { Board } from '../FenceGrid';

/**
 * Close where the streets meet again: the house has four gates, but the canal around it only three
 * bridges. The police are shut in with the thief. The corners, where thieves get away, take no stakes.
 */
export const board: Board = {
  cellAnchor: 'Centre',
  maxMutouNum: 4,
  map: `
=.......=
.~~~~~~~.
.~w...w~.
.~.~=~.=*
.~.=s=.~.
*=.~=~.~.
.~.....~.
.~~~~~=~.
....*.*..
=..~s~..=`,
};
