// From a level's record to the level that plays.
import { type GAME_MODE, gameMode_json } from '../../engines/configs/gameMode';
import { gameEngine, managers, services } from '../../engines/gameEngine';
import { type KnownLevel, type KnownRecord, type LevelFile, prefabOf } from '../../levels/record';
import { bundles } from '../../stage/bundles';
import { errors } from '../../stage/errors';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import type { LevelBase, LevelInfo } from '../Base/LevelBase';
import { Const } from '../Const';
import { PAGE } from '../Enum';
import { mainRoot } from '../MainRoot';

/** They come with the level: it can be won, silenced and left in a tunnel. */
const levelPages = [PAGE.INGAMEPAGE, PAGE.TIPSPAGE, PAGE.PAUSEPAGE, PAGE.WINPAGE, PAGE.LOSEPAGE];

/** Everything that can fail. The old scene still stands then. */
async function fetchLevel(
  known: KnownLevel,
  record: KnownRecord,
  sceneMode: GAME_MODE,
): Promise<[Node, LevelFile, typeof LevelBase]> {
  const mode = gameMode_json()[sceneMode];
  if (!mode) throw new Error(`敬请期待${sceneMode}`);
  const prefab = prefabOf(record);
  const [data, file, { LevelBase }] = await Promise.all([
    bundles.item<NodeData>('prefab', prefab),
    bundles.code(known.load),
    // The menu needs no level, nor what people in it say.
    bundles.code(() => import('../Base/LevelBase')),
    managers().soundMgr.loadSoundBundle(`level${record.level}`, record.gameAloneBundle, prefab),
    bundles.load(mode.name).then((bundle) => bundle.preloadScene(mode.sceneName)),
    ...levelPages.map((page) => bundles.item('prefab', `${mainRoot.frameBundleName}/Page/${page}`)),
  ]);
  const level = instantiate(data);
  level.name = 'LevelNode';
  return [level, file, LevelBase];
}

/** What a list says otherwise comes before what the level says; what it leaves open does not. */
const defined = (record: KnownRecord) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));

const begin = (level: LevelBase | null | undefined, info: LevelInfo) =>
  void level?.Init(info).catch((error) => errors.report(error));

/** `leave` runs when all is at hand, just before the old scene goes. */
export async function enterLevel(
  known: KnownLevel,
  record: KnownRecord,
  mode: GAME_MODE,
  leave: (file: LevelFile) => void,
): Promise<void> {
  const host = services().miniGameSrv.getAppApiInstance();
  host.gameRecordStart({ duration: 180 });
  mainRoot.UISystem.ClosePage(PAGE.TIPSPAGE);
  const sceneMode = record.mode ?? mode;
  const [level, file, base] = await fetchLevel(known, record, sceneMode);

  leave(file);
  managers().soundMgr.stopLevelMusic();
  await managers().gameMgr.selectMode(sceneMode);
  const info = { ...file.record, ...defined(record), id: record.id ?? 0, mode };
  host.reportAnalytics('Level', { loadLevel: `${Const.MODE_NAME_MAP[mode]}:${info.id}` });
  const canvas = gameEngine.Canvas();
  const layer = canvas?.find('GamePlayLayer');
  if (!layer) throw new Error('没找到游戏对象');
  // No page of before may cover the level.
  mainRoot.uiSystem.CloseAllPage(PAGE.INGAMEPAGE);
  begin(level.get(base), info);
  layer.addChild(level);
  bundles.stand(prefabOf(record));
  void managers().soundMgr.playSound('mainSound/inLevel');
  // Some modes have a level script on the scene itself.
  begin(canvas?.get(base), info);
}
