// The level lists, put together from what each level says of its places.
import type { LevelFile, LevelRecord, ListName } from '../../levels/record';

export interface LevelConfigItem {
  id: number;
  content: LevelRecord;
  /** The level's own file, with its lines and views. */
  file: LevelFile;
}

/** In the order of their places; the numbers close up over levels that are not there. */
export function listOf(name: ListName, levels: LevelFile[]): LevelConfigItem[] {
  const entries = levels.flatMap((file) =>
    [file.places[name] ?? []].flat().map((place) => ({ place, file })),
  );
  entries.sort((a, b) => a.place - b.place);
  return entries.map(({ file }, i) => ({
    id: i + 1,
    content: { ...file.record, ...file.differs?.[name] },
    file,
  }));
}
