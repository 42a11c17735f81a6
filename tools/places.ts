// npm run places: what a new level can be called, and where the lists go on.
import type { index as Index } from '../src/levels/index';
import { openGame } from './game';

const game = await openGame();
const { index } = await game.load<{ index: typeof Index }>('src/levels/index.ts');
const known = Object.values(index);
const numbers = known.map(({ record }) => Number(/\d+$/.exec(record.name)?.[0] ?? 0));
// Some old ones are numbered by hand, far above the others.
const last = Math.max(...numbers.filter((number) => number < 900));
console.log(`next level: ${last + 1}`);
const ends = new Map<string, number>();
for (const { places } of known) {
  for (const [list, place] of Object.entries(places)) {
    ends.set(list, Math.max(ends.get(list) ?? 0, ...[place].flat()));
  }
}
for (const [list, end] of ends) console.log(`${list}: place ${end + 1}`);
await game.close();
