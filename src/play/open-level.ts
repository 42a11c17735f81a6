// Starts one level by itself, through the same door as the menus.

import { managers, services } from '../engines/gameEngine';
import { mainRoot } from '../Game/MainRoot';
import { makeSystems } from '../Game/systems';
import { levels } from '../levels/known';
import { type KnownLevel, type ListName, prefabOf } from '../levels/record';
import { bundles } from '../stage/bundles';
import { Node } from '../stage/node';
import { stage } from '../stage/stage';
import { Player } from './player';

const modes: Record<ListName, number> = { normal: 0, rmhj: 1, ruvi: 2, fklyl: 3, wgxxl: 4 };

/** The folder of a level, which can also be named by its prefab. */
export const levelNamed = (name: string): string | undefined =>
  Object.keys(levels).find((folder) => [folder, prefabOf(levels[folder].record)].includes(name));

/** The mode in whose list the level stands first. */
export function modeOf({ places }: KnownLevel): number {
  const list = Object.keys(places)[0] as ListName | undefined;
  return list ? modes[list] : 0;
}

/** What the start of the game does, as far as a level or a page needs it. */
export async function prepare(): Promise<void> {
  const uiRoot = stage.world.find('UIRoot') ?? stage.world.addChild(new Node('UIRoot'));
  stage.keep(uiRoot);
  mainRoot.uiRoot = uiRoot;
  await services().miniGameSrv.loadService();
  services().ossSrv.onSetPlatform();
  await services().userSrv.loadService();
  await managers().ziMgr.loadManager();
  await managers().soundMgr.loadSoundBundle('mainSound');
  await bundles.load(mainRoot.frameBundleName);
  await mainRoot.ServiceInit();
  mainRoot.SystemInit(makeSystems());
}

export async function openLevel(folder: string, topic?: number): Promise<Node> {
  const level = levels[folder];
  if (!level) throw new Error(`no level "${folder}"`);
  await prepare();
  const known = topic === undefined ? undefined : { ...level.record, sourceLevel: topic };
  if (!(await mainRoot.levelSystem.openLevel(level, modeOf(level), {}, known))) {
    throw new Error(`"${folder}" did not open`);
  }
  const player = new Player();
  // The bar around the level may still be on its way.
  while (bundles.loading > 0) await player.pass(0);
  const node = player.find('LevelNode');
  if (!node) throw new Error(`"${folder}" has no node`);
  return node;
}
