import { GAME_MODE } from '../../engines/configs/gameMode';
import { levels } from '../../levels/known';
import type { ListName } from '../../levels/record';
import { type LevelConfigItem, listOf } from './levelLists';
import { ServicesBase } from './ServicesBase';

type ListAccessor =
  'NormalLevelList' | 'RMHJLevelList' | 'RUVILevelList' | 'FKLYLLevelList' | 'WGXXLLevelList';

/** Which levels a mode offers, in which order. */
export class ConfigService extends ServicesBase {
  serviceName = '===配置表服务';
  NormalLevelList: LevelConfigItem[] = [];
  RMHJLevelList: LevelConfigItem[] = [];
  RUVILevelList: LevelConfigItem[] = [];
  FKLYLLevelList: LevelConfigItem[] = [];
  WGXXLLevelList: LevelConfigItem[] = [];
  LevelSourceList: [GAME_MODE, ListAccessor][] = [];

  override async ServiceInit(): Promise<void> {
    await super.ServiceInit();
    this.LevelSourceList = [
      [GAME_MODE.NORMAL, 'NormalLevelList'],
      [GAME_MODE.RMHJ, 'RMHJLevelList'],
      [GAME_MODE.RUVI, 'RUVILevelList'],
      [GAME_MODE.FKLYL, 'FKLYLLevelList'],
      [GAME_MODE.WGXXL, 'WGXXLLevelList'],
    ];
    const names: ListName[] = ['normal', 'rmhj', 'ruvi', 'fklyl', 'wgxxl'];
    for (const [i, [, list]] of this.LevelSourceList.entries()) {
      this[list] = listOf(names[i], Object.values(levels));
    }
  }
}
