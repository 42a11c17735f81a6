// The level lists, put together from what each level says of its places.
import type { KnownLevel, KnownRecord, ListName } from '../../levels/record';

export interface LevelConfigItem {
  id: number;
  content: KnownRecord;
  level: KnownLevel;
}

/** In the order of their places; the numbers close up over levels that are not there. */
export function listOf(name: ListName, levels: KnownLevel[]): LevelConfigItem[] {
  const entries = levels.flatMap((level) =>
    [level.places[name] ?? []].flat().map((place) => ({ place, level })),
  );
  entries.sort((a, b) => a.place - b.place);
  return entries.map(({ level }, i) => ({
    id: i + 1,
    content: { ...level.record, ...level.differs?.[name] },
    level,
  }));
}
