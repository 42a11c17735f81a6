// Everybody runs at once: the thieves for the corners of the board, the police for the thieves.
import type { Chase, ChaseShow } from '../chase';
import { type BaseUnit, type FenceGrid, type Placed, PowerType } from '../FenceGrid';
import type { Cell } from '../search';

/** However long a way is, it is run in this time. */
const moveAllTime = 2;

export interface EscapeShow extends ChaseShow {
  escapes(who: BaseUnit): void;
}

/** Where thieves get away, in the order in which they try. */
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
  /** Who cannot get away still runs, and the police run there too. */
  const trapped: Placed[] = [];
  for (const thief of thieves) {
    const way = exits
      .map(({ m_MapPos }) => grid.getToTargetGoAStarPoints(thief.m_MapPos, m_MapPos))
      .find(({ length }) => length > 1);
    if (way) {
      runs(thief, way, () => show.escapes(thief));
      continue;
    }
    const steps = grid.findLatelYangPoint(thief, exits);
    runs(thief, steps, () => show.refuses(thief));
    trapped.push({ m_MapPos: steps.at(-1) ?? thief.m_MapPos });
  }
  for (const officer of police) {
    const way = grid.wayToAny(officer, trapped.length > 0 ? trapped : thieves);
    if (way.length > 0) runs(officer, way.slice(0, -1), () => {});
    else runs(officer, grid.findLatelYangPoint(officer, thieves), () => show.refuses(officer));
  }
  let now = 0;
  for (const [seconds, step] of table.sort(([a], [b]) => a - b)) {
    if (seconds > now) yield seconds - now;
    now = Math.max(now, seconds);
    step();
  }
  yield moveAllTime + 1 - now;
  return trapped.length === thieves.length ? 'won' : 'lost';
}
