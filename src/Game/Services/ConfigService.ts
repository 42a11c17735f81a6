/*
 * Builds the list of levels for each game mode and keeps it in a field of its own. `ServiceInit`
 * first pairs the modes with the names of those fields, then fills each field from the known
 * levels. Until it has run, the lists and `LevelSourceList` are empty.
 */
import { GAME_MODE } from '../../engines/configs/gameMode';
import { levels } from '../../levels/known';
import type { ListName } from '../../levels/record';
import { type LevelConfigItem, listOf } from './levelLists';
import { ServicesBase } from './ServicesBase';

/**
 * Spelled out so that `this[list]` is known to be a list of levels.
 */
type ListAccessor =
  'NormalLevelList' | 'RMHJLevelList' | 'RUVILevelList' | 'FKLYLLevelList' | 'WGXXLLevelList';

export interface ModeImages {
  titleImg: string;
  contentImg: string;
}

/** Which levels a mode offers, in which order. */
export class ConfigService extends ServicesBase {
  serviceName = '===配置表服务';
  NormalLevelList: LevelConfigItem[] = [];
  RMHJLevelList: LevelConfigItem[] = [];
  RUVILevelList: LevelConfigItem[] = [];
  FKLYLLevelList: LevelConfigItem[] = [];
  WGXXLLevelList: LevelConfigItem[] = [];
  LevelSourceList: [GAME_MODE, ListAccessor][] = [];
  /** Pictures for the buttons of modes; one without an entry shows its name. */
  readonly ModeImgMap = new Map<GAME_MODE, ModeImages>();
  /** Skins and apple snakes of which there are none yet. */
  readonly SkinMap = new Map<unknown, unknown>();
  readonly AppleSnakeMap = new Map<unknown, unknown>();

  GetSkin(key: unknown): unknown {
    return this.SkinMap.get(key);
  }
  GetAppleSnakeLevel(key: unknown): unknown {
    return this.AppleSnakeMap.get(key);
  }

  override async ServiceInit(): Promise<void> {
    await super.ServiceInit();
    this.LevelSourceList = [
      [GAME_MODE.NORMAL, 'NormalLevelList'],
      [GAME_MODE.RMHJ, 'RMHJLevelList'],
      [GAME_MODE.RUVI, 'RUVILevelList'],
      [GAME_MODE.FKLYL, 'FKLYLLevelList'],
      [GAME_MODE.WGXXL, 'WGXXLLevelList'],
    ];
    // Joined to `LevelSourceList` by index, so both must keep the same order: 'rmhj' at 1 fills
    // `RMHJLevelList`. A swapped pair would give a mode the levels of another.
    const names: ListName[] = ['normal', 'rmhj', 'ruvi', 'fklyl', 'wgxxl'];
    for (const [i, [, list]] of this.LevelSourceList.entries()) {
      this[list] = listOf(names[i], Object.values(levels));
    }
  }
}
