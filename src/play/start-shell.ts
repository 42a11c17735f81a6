// The whole game in Node, from the start scene to the main menu, with levels made for a test.
import { drawWith } from '../../art/pictures/draw';
import { device } from '../engines/device';
import { freshGame } from '../engines/freshGame';
import { gameEngine } from '../engines/gameEngine';
import { levels } from '../levels/known';
import { knownOf, type LevelFile, type ListName, prefabOf } from '../levels/record';
import { packs } from '../packs';
import { bundles } from '../stage/bundles';
import { pictures } from '../stage/pictures';
import type { NodeData } from '../stage/scene';
import { Player } from './player';
import { shellArt } from './shell-art';

interface TestLevel extends LevelFile {
  scene: () => Promise<NodeData>;
}

/** A level with its prefab; `scene` may fail or take its time. */
export const testLevel = (
  name: string,
  places: Partial<Record<ListName, number>>,
  scene: TestLevel['scene'],
): TestLevel => ({
  places,
  scene,
  record: {
    bundleName: 'normalMode',
    gameAloneBundle: name,
    name,
    level: name,
    levelType: 1,
    title: name,
    levelTitle: name,
    tips: '提示#答案',
    winText: '',
    loseText: '',
  },
});

for (const pack of packs) bundles.define(pack);
pictures.add(drawWith(shellArt));

let round = 0;

/** `saved` is what the player's device holds from earlier. */
export async function startShell(
  testLevels: TestLevel[],
  saved: Record<string, string> = {},
): Promise<Player> {
  round++;
  freshGame();
  for (const [key, value] of Object.entries({ personalInfo: '1', ...saved })) {
    device.storage.setItem(key, value);
  }
  for (const name of Object.keys(levels)) delete levels[name];
  for (const level of testLevels) {
    // Names are used once, because bundles keep what they know.
    const name = `${level.record.name}-${round}`;
    const record = { ...level.record, name, gameAloneBundle: name };
    const file = { ...level, record };
    levels[name] = { ...knownOf(file), load: async () => file };
    bundles.define({ id: name, prefabs: { [prefabOf(record)]: level.scene } });
  }
  const player = new Player();
  await gameEngine.loadScene('start');
  await player.until(
    () => player.find('startBtnAni') !== null,
    () => 'there is no main menu',
  );
  await player.pass(0.2);
  return player;
}
