// What happens once the fence stands, as steps of a clock: a chase tells what everybody does, and then how
// many seconds pass. It knows no scene; whoever runs it shows it, or only counts.
import type { BaseUnit } from './FenceGrid';
import type { Cell } from './search';

export interface ChaseShow {
  walks(who: BaseUnit, to: Cell, seconds: number): void;
  /** Has found no way and shakes the head. */
  refuses(who: BaseUnit): void;
  eats(who: BaseUnit, what: BaseUnit): void;
}

/** Hungry: nobody was caught, but a sheep finds no way to her dinner. */
export type Ending = 'won' | 'lost' | 'hungry';
export type Chase = Generator<number, Ending>;
