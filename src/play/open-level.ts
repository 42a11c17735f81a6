// Starts one level by itself, as the shell would.

import { LevelBase } from '../Game/Base/LevelBase';
import { mainRoot } from '../Game/MainRoot';
import type { LevelSystem } from '../Game/shell';
import { type LevelFile, prefabOf } from '../levels/record';
import { levels } from '../packs';
import { bundles } from '../stage/bundles';
import { Node } from '../stage/node';
import { instantiate, node } from '../stage/scene';
import { stage } from '../stage/stage';

const modes = { normal: 0, rmhj: 1, ruvi: 2, fklyl: 3, wgxxl: 4 };

/** The mode in whose list the level stands first. */
export function modeOf({ places }: LevelFile): number {
  const list = Object.keys(places)[0] as keyof typeof modes | undefined;
  return list ? modes[list] : 0;
}

/** Until there are pages: empty ones with their names. */
function standIn(): void {
  const uiRoot = stage.world.find('UIRoot') ?? stage.world.addChild(new Node('UIRoot'));
  stage.keep(uiRoot);
  mainRoot.uiRoot = uiRoot;
  mainRoot.uiSystem ??= {
    OpenPage: async (name) => void mainRoot.uiRoot.addChild(new Node(name)),
    HidePage() {},
    ShowPage() {},
    ClosePage: (name) => mainRoot.uiRoot.find(name)?.destroy(),
    CloseAllPage: () => mainRoot.uiRoot.destroyChildren(),
  };
  mainRoot.levelSystem ??= { AddLevel() {} } as unknown as LevelSystem;
}

export async function openLevel(folder: string): Promise<Node> {
  const level = levels[folder];
  if (!level) throw new Error(`no level "${folder}"`);
  standIn();
  stage.run([node('Canvas', node('GamePlayLayer'))]);
  const [bundle, ...path] = prefabOf(level.record).split('/');
  const clips = level.record.gameAloneBundle ?? `level${level.record.level}`;
  await bundles.load(clips);
  const data = await (await bundles.load(bundle)).loadPrefab(path.join('/'));
  const root = instantiate(data);
  root.name = 'LevelNode';
  const script = root.get(LevelBase);
  void script?.Init({ ...level.record, id: 1, mode: modeOf(level) });
  stage.canvas?.child('GamePlayLayer').addChild(root);
  return root;
}
