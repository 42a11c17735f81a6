// How far the player has come in each mode, as it is stored.
import { GAME_MODE } from '../../engines/configs/gameMode';

export interface ModeProgress {
  /** What the mode loads next; one past the end after its last level is won. */
  currLevel: number;
  farLevel: number;
  unlockLevleList: number[];
  /** In the order in which they were first won. */
  passList: number[];
  maxLevel?: number;
}

export type Progress = Record<string, ModeProgress>;

export const modes = Object.values(GAME_MODE).filter((mode) => typeof mode === 'number');

const fresh = (): ModeProgress => ({
  currLevel: 1,
  farLevel: 1,
  unlockLevleList: [1],
  passList: [],
});

type Table = Record<string, unknown>;
export const isTable = (value: unknown): value is Table =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isLevel = (value: unknown): value is number => Number.isInteger(value) && Number(value) > 0;
const levelIn = (value: unknown): number => (isLevel(value) ? value : 1);
const levelsIn = (value: unknown): number[] | undefined =>
  Array.isArray(value) ? [...new Set(value.filter(isLevel))] : undefined;

/** What can be read of a mode's record; the rest begins anew. */
function repaired(stored: Table, maxLevel: number | undefined): ModeProgress {
  const most = maxLevel || Number.POSITIVE_INFINITY;
  const farLevel = Math.min(most, levelIn(stored.farLevel));
  // Saves from before there was such a list: all that was reached is open.
  const reached = () => Array.from({ length: maxLevel ? farLevel : 1 }, (_, i) => i + 1);
  return {
    ...stored,
    currLevel: Math.min(most, levelIn(stored.currLevel)),
    farLevel,
    unlockLevleList: levelsIn(stored.unlockLevleList) ?? reached(),
    passList: levelsIn(stored.passList) ?? [],
  };
}

/** The progress of all modes, from a stored table of whatever age; `lengths` are those of the lists. */
export function readProgress(stored: Table, lengths: Record<string, number | undefined>): Progress {
  const progress: Progress = Object.fromEntries(modes.map((mode) => [mode, fresh()]));
  for (const [mode, record] of Object.entries(stored)) {
    // Members that this version does not know stay as they are.
    if (!(mode in progress)) Reflect.set(progress, mode, record);
    else if (isTable(record)) progress[mode] = repaired(record, lengths[mode]);
  }
  for (const mode of modes) {
    const maxLevel = lengths[mode];
    if (maxLevel !== undefined) progress[mode].maxLevel = maxLevel;
  }
  return progress;
}

/** Takes over what another window has stored meanwhile: what was won or opened anywhere stays. */
export function joinStored(progress: Progress, stored: Table): void {
  const lengths = Object.fromEntries(modes.map((mode) => [mode, progress[mode].maxLevel]));
  for (const [mode, theirs] of Object.entries(readProgress(stored, lengths))) {
    const ours = progress[mode];
    if (!ours || !(mode in lengths)) {
      progress[mode] = theirs;
      continue;
    }
    const both = (list: 'unlockLevleList' | 'passList') => [
      ...new Set([...theirs[list], ...ours[list]]),
    ];
    ours.currLevel = Math.max(ours.currLevel, theirs.currLevel);
    ours.farLevel = Math.max(ours.farLevel, theirs.farLevel);
    ours.unlockLevleList = both('unlockLevleList').sort((a, b) => a - b);
    ours.passList = both('passList');
  }
}
