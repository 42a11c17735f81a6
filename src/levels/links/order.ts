import { makeRandom } from '../../stage/random';

/** The pairs as the right column shows them: mixed, nobody opposite its partner. */
export function rightOrder(count: number, level: string): number[] {
  const chance = makeRandom([...level].reduce((sum, sign) => sum * 31 + sign.charCodeAt(0), 7));
  for (;;) {
    const order = [...Array(count).keys()];
    for (let i = count - 1; i > 0; i--) {
      const other = Math.floor(chance() * (i + 1));
      [order[i], order[other]] = [order[other], order[i]];
    }
    const apart = order.filter((pair, row) => pair !== row).length;
    // Neighbours that stay neighbours would make a pattern.
    const steps = order.filter((pair, row) => row > 0 && pair === order[row - 1] + 1).length;
    if (apart === count && steps < 2) return order;
  }
}
