// What a player reads when a level is over, and what playing it again costs.
import { expect, test } from 'vitest';
import { device } from '../../../engines/device';
import { services } from '../../../engines/gameEngine';
import { pretendHost } from '../../../host/simulated/testTheatre';
import { levels } from '../../../levels/known';
import type { KnownLevel } from '../../../levels/record';
import { tap } from '../../../play/script';
import { startShell, testLevel } from '../../../play/start-shell';
import { prefab, size } from '../../../stage/scene';
import { LevelBase } from '../../Base/LevelBase';
import { PAGE } from '../../Enum';
import { mainRoot } from '../../MainRoot';
import { ResultPage } from './ResultPage';

/**
 * An empty level of 750 by 1334 will do, since these tests are about what surrounds it.
 */
const level = async () => prefab('level', size(750, 1334), LevelBase);
/**
 * Has no lines of its own, so lineFor has to fall back on the record.
 */
const plain = testLevel('plain', { normal: 1 }, level);
plain.record.winText = 'won, as the list has it';
plain.record.loseText = 'lost, as the list has it';
/**
 * Has lines of its own as well, so that the order in which lineFor chooses can be seen.
 */
const rich = testLevel('rich', { normal: 2 }, level);
rich.record.loseText = 'lost, as the list has it';
Object.assign(rich, {
  winLine: 'its joke',
  loseLine: 'its joke on who loses',
  endings: ['a', 'another end'],
});

const { WINPAGE, LOSEPAGE } = PAGE;

// The win page takes a numbered ending first, then the script's words, the level's own line and
// the record. Endings count from 0, so 1 gives 'another end', while 7 finds none and falls through
// to the joke. On the lose page the level's own line beats the script's words.
test.each([
  [WINPAGE, 'plain', {}, 'won, as the list has it'],
  [WINPAGE, 'plain', { winText: 'told by the script' }, 'told by the script'],
  [WINPAGE, 'rich', {}, 'its joke'],
  [WINPAGE, 'rich', { jyInde: 1 }, 'another end'],
  [WINPAGE, 'rich', { jyInde: 7 }, 'its joke'],
  [LOSEPAGE, 'plain', {}, 'lost, as the list has it'],
  [LOSEPAGE, 'plain', { loseText: 'told by the script' }, 'told by the script'],
  [LOSEPAGE, 'rich', { loseText: 'told by the script' }, 'its joke on who loses'],
])('%s of a %s level with %o', async (page, index, words, line) => {
  const player = await startShell([plain, rich]);
  // No level is opened here, and lineFor reads the running one, so it is set by hand.
  mainRoot.levelSystem.running = index === 'rich' ? rich : plain;
  const args = { mode: 0, id: 1, index, tips: '', ...words };
  void mainRoot.uiSystem.OpenPage(page, args);
  await player.pass(0.1);
  expect(player.find(page)?.get(ResultPage)?.lineLabel?.text).toBe(line);
});

test('a lost level is played again for nothing, a won one costs power again', async () => {
  const player = await startShell([plain, rich]);
  const running = () => player.find('LevelNode')?.get(LevelBase);
  const after = async (button: string) => {
    await tap(button).run(player);
    await player.pass(1.5);
    return [running()?.levelInfo.id, services().userSrv.getPower()];
  };
  // The start has been paid for already; 14 is what remains.
  expect(await after('startBtnAni')).toEqual([1, 14]);
  running()?.Lose(0.1);
  await player.pass(1.5);
  // BtnNext on the lose page plays the same level again, so both the id and the power stay.
  expect(await after('BtnNext')).toEqual([1, 14]);
  running()?.Win(0.1);
  await player.pass(1.5);
  // A restart from the win page asks for a paid level: 14 becomes 13.
  expect(await after('BtnRestart')).toEqual([1, 13]);
});

test('a level that stands in no list is played again itself, and then the list goes on where it was', async () => {
  const player = await startShell([plain, testLevel('free', {}, level), rich]);
  const running = () => player.find('LevelNode')?.get(LevelBase);
  // Found by its missing place in the normal mode and opened directly, without asking the list
  // which level is next.
  const free = Object.values(levels).find(({ places }) => !('normal' in places));
  await mainRoot.levelSystem.openLevel(free as KnownLevel, 0);
  await player.pass(1.5);
  const after = async (button: string) => {
    await tap(button).run(player);
    await player.pass(1.5);
    return running()?.levelInfo.title;
  };
  expect(await after('RestartBtn')).toBe('free');
  running()?.Lose(0.1);
  await player.pass(1.5);
  expect(await after('BtnNext')).toBe('free');
  // The free level is won twice. Restart brings it back, then next gives 'plain', the first of the
  // list: wins outside the list have not moved it on.
  for (const [button, title] of [
    ['BtnRestart', 'free'],
    ['BtnNext', 'plain'],
  ]) {
    running()?.Win(0.1);
    await player.pass(1.5);
    expect(await after(button)).toBe(title);
  }
});

test('on ByteDance the film of a level ends with it, so that it can be shared', async () => {
  const player = await startShell([plain, rich]);
  // Pretended before the service loads and the level starts, so that both meet ByteDance as the
  // platform.
  const { said } = pretendHost(device, { platform: 'bytedance' });
  await services().miniGameSrv.loadService();
  await tap('startBtnAni').run(player);
  await player.pass(1.5);
  player.find('LevelNode')?.get(LevelBase)?.Win(0.1);
  await player.pass(1.5);
  await tap('BtnShare').run(player);
  expect(said).toEqual(['分享给朋友']);
});

test('a win counts at once, and until its page comes the level can be played again', async () => {
  const player = await startShell([plain, rich]);
  const running = () => player.find('LevelNode')?.get(LevelBase);
  await tap('startBtnAni').run(player);
  await player.pass(1.5);
  running()?.Win();
  // Read with no time passed since Win, so the save cannot have waited for the page. Entry 0
  // belongs to mode 0: level 1 is passed and 2 comes next.
  const saved = JSON.parse(device.storage.getItem('level_Save_Content') ?? '{}')[0];
  expect(saved).toMatchObject({ passList: [1], currLevel: 2 });
  await tap('RestartBtn').run(player);
  await player.pass(1.5);
  // Still 1, although the save already points to 2.
  expect(running()?.levelInfo.id).toBe(1);
});

test.each([WINPAGE, LOSEPAGE])(
  'a tap that was meant for the level does nothing on %s',
  async (page) => {
    const player = await startShell([plain, rich]);
    void mainRoot.uiSystem.OpenPage(page, { mode: 0, id: 1, index: 'plain', tips: '' });
    const running = () => player.find('LevelNode')?.get(LevelBase);
    await player.pass(0.1);
    // The press comes soon after opening, within the 0.5 seconds in which ResultPage keeps its
    // buttons off. After 1.5 seconds more the same button starts a level, so the wait alone made
    // the difference.
    const place = await player.place('BtnNext');
    await player.press(place);
    await player.up(place);
    await player.pass(1.5);
    expect(running()).toBeUndefined();
    await tap('BtnNext').run(player);
    await player.pass(1.5);
    expect(running()).toBeDefined();
  },
);
