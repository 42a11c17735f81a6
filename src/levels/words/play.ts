/*
 * Hands the table of a level to the function that writes plays for its kind, and tells which ways
 * of playing a kind can't take.
 */
import type { Play } from '../../play/script';
import { chainPlays } from './chain/play';
import { commaPlays, misreadPlays, runawayPlays } from './gaps/play';
import { orderPlays } from './order/play';
import type { LevelData } from './types';
import { versePlays } from './verses/play';

/** What a level does not forgive a clumsy hand, and why. */
export const notFor = ({ kind }: LevelData): Record<string, string> =>
  kind === 'runaways' ? { holdsPhone: 'only one finger counts' } : {};

export function plays(data: LevelData): Play[] {
  // There is no default, so under strict checks the compiler reports a new kind of level that has
  // no case here.
  switch (data.kind) {
    case 'order':
      return orderPlays(data);
    case 'verse':
      return versePlays(data);
    case 'chain':
      return chainPlays(data);
    case 'commas':
      return commaPlays(data);
    case 'misread':
      return misreadPlays(data);
    case 'runaways':
      return runawayPlays(data);
  }
}
