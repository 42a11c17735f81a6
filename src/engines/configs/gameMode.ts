// The play modes and how each is entered.
import type { Bundle } from '../../stage/bundles';
import type { Node } from '../../stage/node';

export enum GAME_MODE {
  NORMAL,
  RMHJ,
  RUVI,
  FKLYL,
  WGXXL,
  FIGHTMDOE,
  ONE_CHAR,
  RED_BLOCK,
}

/** A mode that is still to come: it has a button and a price, and no record yet. */
export const CALLDRAGON = 'CALLDRAGON';
export type ModeKey = GAME_MODE | typeof CALLDRAGON;

export enum SCENE_MODE {
  /** A scene of its own; both names mean the same. */
  NORMAL = 0,
  FIRE = NORMAL,
  /** A prefab on the running scene's canvas. */
  PREFAB = 1,
}

export interface GameModeInfo {
  type: GAME_MODE;
  /** The bundle that holds the mode. */
  name: string;
  /** The scene or prefab of that bundle. */
  sceneName: string;
  sceneMode: SCENE_MODE;
  explain: string;
  /** Rewarded videos to watch before it opens. */
  lookVideCount: number;

  bundle?: Bundle;
  currScenePrefabNode?: Node;
  currLookedVideoCount?: number;
  lookVideoUnlockDate?: string;
}

const { NORMAL, RMHJ, RUVI, FKLYL, WGXXL, FIGHTMDOE, ONE_CHAR, RED_BLOCK } = GAME_MODE;
const rows: [GAME_MODE, name: string, explain: string][] = [
  [NORMAL, 'normalMode', '闯关模式'],
  [RMHJ, 'normalMode', 'zevi'],
  [RUVI, 'normalMode', 'zire'],
  [FKLYL, 'normalMode', 'riviz'],
  [WGXXL, 'normalMode', 'virir'],
  [FIGHTMDOE, 'fightMode', '闯关模式'],
  [ONE_CHAR, 'oneCharMode', '闯关模式'],
  [RED_BLOCK, 'redBlock', '红木模式'],
];
const table: Partial<Record<ModeKey, GameModeInfo>> = Object.fromEntries(
  rows.map(([type, name, explain]): [GAME_MODE, GameModeInfo] => [
    type,
    { type, name, sceneName: name, sceneMode: SCENE_MODE.FIRE, explain, lookVideCount: 0 },
  ]),
);

/** The modes by their number; always the same records. */
export const gameMode_json = () => table;
