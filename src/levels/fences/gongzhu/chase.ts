// Wolf after wolf goes for the sheep. One that gets there is enough.
import type { Chase, ChaseShow } from '../chase';
import { type FenceGrid, nearest, PowerType } from '../FenceGrid';

const stepSeconds = 0.5;

/**
 * Ends with the first wolf that eats, so those after him never set out; it is won only when each
 * of them has refused.
 */
export function* chase(grid: FenceGrid, show: ChaseShow): Chase {
  const sheep = grid.all(PowerType.YANG);
  for (const wolf of grid.all(PowerType.LANG)) {
    const way = grid.wayToAny(wolf, sheep);
    // A free way ends on the sheep's own cell, which is cut off: beside her no step is left and he
    // eats at once.
    const steps = way.length > 0 ? way.slice(0, -1) : grid.findLatelYangPoint(wolf, sheep);
    for (const cell of steps) {
      wolf.m_MapPos = cell;
      show.walks(wolf, cell, stepSeconds);
      yield stepSeconds;
    }
    const prey = nearest(wolf, sheep);
    if (way.length > 0 && prey) {
      show.eats(wolf, prey);
      yield 1.2;
      return 'lost';
    }
    show.refuses(wolf);
  }
  yield 1;
  return 'won';
}
