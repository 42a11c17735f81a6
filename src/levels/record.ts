// What a level tells about itself: its places in the lists, where its parts are found, its texts.
import type { Sound } from '../stage/audio';
import type { NodeData } from '../stage/scene';

/** One entry of a level list, as the whole shell knows it. */
export interface LevelRecord {
  /** The mode whose scene is selected; the list's own when not set. */
  mode?: number;
  bundleName: string;
  /** The prefab. */
  name: string;
  level: string;
  /** The level's own bundle; without it the prefab is under "Level/" in `bundleName`. */
  gameAloneBundle?: string;
  /** A kind that the lists have always told; nothing here asks for it. */
  levelType: number;
  /** The tip, "#", the answer. */
  tips: string;
  title: string;
  /** Shown only where there is no `winLine`. */
  winText: string;
  /** Shown only where there is no `loseLine`. */
  loseText: string;
  levelTitle: string;
  id?: number;
  reward?: unknown;
  /** Which of its topics a level with many plays, counted from 0. */
  sourceLevel?: unknown;
  levelImg?: string;
}

/**
 * The lists by the names of their files. Players know them by those of `src/Game/modes.ts`: normal is
 * 选关, rmhj 新关抢先, ruvi 汉字小剧场, fklyl 连一连, wgxxl 找词消除.
 */
export type ListName = 'normal' | 'rmhj' | 'ruvi' | 'fklyl' | 'wgxxl';

export interface LevelFile {
  /** The `id` in each list where the level stands; some stand twice in one. */
  places: Partial<Record<ListName, number | number[]>>;
  record: LevelRecord;
  /** What one list says otherwise. */
  differs?: Partial<Record<ListName, Partial<LevelRecord>>>;
  /** What the win page says, unless the level hands over words of its own. */
  winLine?: string;
  /** Other words of the win page, for a level that can be won in several ways. */
  endings?: string[];
  /** Whose picture stands on the win page: a figure of the scene. The first who speaks when not set. */
  hero?: string;
  /** What the lose page says, whatever the level hands over. */
  loseLine?: string;
  /** Tip and answer as views of their own, for a `tips` text that names a "label…". */
  tipsView?: { tip: string; answer: string };
}

/** What the lists and the menus know of a level before it is opened. */
export interface KnownLevel extends Pick<LevelFile, 'places' | 'differs'> {
  record: KnownRecord;
  /** The packs with what it shares with other levels; built games have some. */
  commons?: string[];
  /** Its texts, tips and lines come with the level. */
  load(): Promise<LevelFile>;
}
export type KnownRecord = Pick<
  LevelRecord,
  | 'mode'
  | 'bundleName'
  | 'name'
  | 'level'
  | 'gameAloneBundle'
  | 'levelTitle'
  | 'levelImg'
  | 'id'
  | 'sourceLevel'
>;

export function knownOf({ places, differs, record }: LevelFile): Omit<KnownLevel, 'load'> {
  const { mode, bundleName, name, level, gameAloneBundle, levelTitle, levelImg } = record;
  return {
    places,
    differs,
    record: { mode, bundleName, name, level, gameAloneBundle, levelTitle, levelImg },
  };
}

/** A mechanism whose levels are tables in its folder `tables/`, each named like the level. */
export interface Family<Table> {
  level(name: string, table: Table): LevelFile;
  scene(name: string, table: Table): Promise<NodeData>;
  sounds(name: string, table: Table): Promise<Record<string, Sound>>;
}

/** Where the level's prefab is found. */
export const prefabOf = ({ gameAloneBundle, bundleName, name }: KnownRecord): string =>
  gameAloneBundle ? `${gameAloneBundle}/${name}` : `${bundleName}/Level/${name}`;

/** The bundle that holds its clips. */
export const clipsOf = ({ gameAloneBundle, level }: KnownRecord): string =>
  gameAloneBundle ?? `level${level}`;
