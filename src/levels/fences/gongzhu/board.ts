import type { Board } from '../FenceGrid';

/**
 * Corner to corner holds: along the lines of the grid a fence between the two ponds takes five stakes,
 * aslant it takes three. The fourth goes behind the bridge, which takes none.
 */
export const board: Board = {
  cellAnchor: 'BottomCentre',
  maxMutouNum: 4,
  map: `
.........
.w.....w.
.........
~=~~.....
~=~~.....
.*..*....
.....*...
......*~~
.s.....~~
....s....`,
};
