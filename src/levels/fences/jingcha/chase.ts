// Everybody runs at once: the thieves for the corners of the board, the police for the thieves.
import type { Chase, ChaseShow } from '../chase';
import { type BaseUnit, type FenceGrid, type Placed, PowerType } from '../FenceGrid';
import type { Cell } from '../search';

/** However long a way is, it is run in this time. */
const moveAllTime = 2;

export interface EscapeShow extends ChaseShow {
  /** By the corner of that number. */
  escapes(who: BaseUnit, exit: number): void;
}

/** Where thieves get away: the corners. Of equal ways they take the first. */
export const taoPaoPoint = ({ x, y }: Cell): Cell[] => [
  { x: 0, y: 0 },
  { x: x - 1, y: 0 },
  { x: 0, y: y - 1 },
  { x: x - 1, y: y - 1 },
];

export function* chase(grid: FenceGrid, show: EscapeShow): Chase {
  const [thieves, police] = [grid.all(PowerType.YANG), grid.all(PowerType.LANG)];
  const exits = taoPaoPoint(grid.ceilxy).map((cell) => ({ m_MapPos: cell }));
  const table: [seconds: number, step: () => void][] = [];
  const runs = (who: BaseUnit, way: Cell[], then: () => void) => {
    const seconds = moveAllTime / Math.max(4, way.length);
    for (const [i, cell] of way.entries()) {
      table.push([i * seconds, () => show.walks(who, cell, seconds)]);
    }
    table.push([way.length * seconds, then]);
  };
  let trapped = 0;
  /** Where the thieves end, and the police run there too. */
  const ends: Placed[] = [];
  for (const thief of thieves) {
    const ways = exits.map((exit) => grid.getToTargetGoAStarPoints(thief.m_MapPos, exit.m_MapPos));
    const [exit = -1] = [...ways.keys()]
      .filter((i) => ways[i].length > 1)
      .sort((a, b) => ways[a].length - ways[b].length);
    const way = exit >= 0 ? ways[exit] : grid.findLatelYangPoint(thief, exits);
    // Who cannot get away still runs to see it.
    runs(thief, way, () => (exit >= 0 ? show.escapes(thief, exit) : show.refuses(thief)));
    if (exit < 0) trapped++;
    ends.push({ m_MapPos: way.at(-1) ?? thief.m_MapPos });
  }
  for (const officer of police) {
    const way = grid.wayToAny(officer, ends);
    if (way.length > 0) runs(officer, way.slice(0, -1), () => {});
    else runs(officer, grid.findLatelYangPoint(officer, ends), () => show.refuses(officer));
  }
  let now = 0;
  for (const [seconds, step] of table.sort(([a], [b]) => a - b)) {
    if (seconds > now) yield seconds - now;
    now = Math.max(now, seconds);
    step();
  }
  yield moveAllTime + 1 - now;
  return trapped === thieves.length ? 'won' : 'lost';
}
