// How a row is taken: what is heard, and how long it takes to the page.
import { afterEach, expect, test, vi } from 'vitest';
import { managers, modules } from '../../engines/gameEngine';
import { mainRoot } from '../../Game/MainRoot';
import { InGamePage } from '../../Game/Page/inGame/InGamePage';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { playsOf } from '../../play/plays-of';
import { type Step, tap } from '../../play/script';
import { stage } from '../../stage/stage';
import { SlotsLevel } from './SlotsLevel';

// The spies sit on managers that the tests share, so they are taken off after each test, or the
// next one would still find them there.
afterEach(() => {
  vi.restoreAllMocks();
});

/** When each clip begins, in seconds since the last step began. Noises take no time here, as nobody hears them. */
async function heardAfter(name: string, steps: Step[]): Promise<Record<string, number>> {
  // All steps but the last run before the spy is set and the clock is read, so what is heard on
  // the way there doesn't count. The last step starts at 0.
  const player = new Player();
  await player.pass(0.5);
  for (const step of steps.slice(0, -1)) await step.run(player);
  const heard: Record<string, number> = {};
  const { soundMgr } = managers();
  const play = soundMgr.playSound.bind(soundMgr);
  const begin = stage.time;
  vi.spyOn(soundMgr, 'playSound').mockImplementation((path, onEnd) => {
    // Only the first start of a clip is kept, rounded to tenths of a second. The name of the level
    // is cut off, so its own clips read as "sound/Red".
    heard[path.replace(`${name}/`, '')] ??= Math.round((stage.time - begin) * 10) / 10;
    // The real player still gets the clip and its callback, as a level may wait for the end of a
    // clip before it goes on.
    return play(path, onEnd);
  });
  await steps[steps.length - 1].run(player);
  await player.pass(9);
  return heard;
}

// Times count from the last step of the winning play. In level136 the last tile fills the row,
// solved plays pvb1 at once and calls Win(2), hence 0 and 2.
test.each<[string, Record<string, number>]>([
  ['level136', { pvb1: 0, win: 2 }],
  ['level159', { zaojuwin: 0.5, win: 2.5 }],
  ['level160', { zaojuwin: 0, win: 2 }],
  ['level176', { pvb1: 0, zaojuwin: 0, win: 2 }],
  ['level180', { zaojuwin: 0, win: 2 }],
  ['level181', { zaojuwin: 0, win: 2 }],
  ['level217', { click: 0.5, win: 3.3 }],
  ['level218', { pvb1: 0.3, win: 2.3 }],
  ['level229', { pvb1: 0.3, win: 2.3 }],
])('%s is won with %j', async (name, expected) => {
  await openForTest(name);
  const [won] = await playsOf(name);
  const heard = await heardAfter(name, won.steps);
  // Only the expected clips are compared. One that was never heard gives undefined and fails.
  const times = Object.keys(expected).map((clip) => [clip, heard[`mainSound/${clip}`]]);
  expect(Object.fromEntries(times)).toEqual(expected);
});

test('the fourth trick has its picture, and the homework comes three seconds later', async () => {
  await openForTest('level209');
  const [won] = await playsOf('level209');
  expect(await heardAfter('level209', won.steps)).toMatchObject({
    'mainSound/pvb1': 0,
    'sound/Red': 0.3,
    'sound/OHOHOH': 3,
    'mainSound/win': 7,
  });
});

test('a row with a gap is refused once a second, and can be filled after that', async () => {
  const level = (await openForTest('level180')).get(SlotsLevel) as SlotsLevel;
  const player = new Player();
  const tells = vi.spyOn(modules().uiControlModule, 'showMessageBox');
  await player.pass(1);
  // The first tap locks the level for a second. The other two and the tap on × fall into that
  // second, so there is one message and the first slot stays empty.
  await tap('submit', 3, 0.2).run(player);
  await tap('×', 1, 0.1).run(player);
  expect([tells.mock.calls, level.row.slots[0]]).toEqual([[['请填完空']], null]);
  await player.pass(0.5);
  await tap('submit').run(player);
  expect(tells).toHaveBeenCalledTimes(2);
  expect(level.hadEnd).toBe(false);
});

test('a wrong saying lies there for a second, and half of it can be changed', async () => {
  const level = (await openForTest('level218')).get(SlotsLevel) as SlotsLevel;
  const player = new Player();
  await player.pass(1);
  // Read about 0.4, 0.9 and 1.4 seconds after the last tap: first locked with four tiles, then
  // free with all four still there, then empty.
  const now = () => [level.canMove, level.row.slots.filter(Boolean).length];
  for (const face of '鸡飞狗') await tap(face, 1, 0.05).run(player);
  await tap('鸡', 1, 0.4).run(player);
  expect(now()).toEqual([false, 4]);
  await player.pass(0.5);
  expect(now()).toEqual([true, 4]);
  await player.pass(0.5);
  expect(now()).toEqual([true, 0]);
});

test('from the second riddle on, the title of the page tells what is wanted', async () => {
  await openForTest('level136');
  const player = new Player();
  await player.pass(1);
  const title = () => mainRoot.UIRoot.getBelow(InGamePage)?.tipsShow?.text;
  expect(title()).toContain('猜灯谜');
  // The first riddle has no kind, so the title of the level stays until this one is solved and
  // asks writes the kind of the second.
  for (const word of '火车') await tap(word).run(player);
  await player.pass(2);
  expect(title()).toBe('打一人名');
});

test('the last tile of a right row lies in its slot, whichever that is', async () => {
  await openForTest('level136');
  const player = new Player();
  await player.pass(1);
  // Tapping slot2 first makes 车 go there, so 火 comes last and has to land in slot1.
  for (const target of ['slot2', '车', '火']) await tap(target).run(player);
  await player.pass(0.7);
  const [tile, slot] = [await player.place('火'), await player.place('slot1')];
  expect(Math.hypot(tile.x - slot.x, tile.y - slot.y)).toBeLessThan(5);
});
