// Menus, pages and levels together, as a player meets them.
import { describe, expect, test, vi } from 'vitest';
import { device } from '../engines/device';
import { gameEngine, managers, services } from '../engines/gameEngine';
import { late } from '../engines/late';
import type { Player } from '../play/player';
import { tap } from '../play/script';
import { startShell, testLevel } from '../play/start-shell';
import { audio } from '../stage/audio';
import { Bundle } from '../stage/bundles';
import { errors } from '../stage/errors';
import { Label } from '../stage/looks';
import { pictures } from '../stage/pictures';
import { at, prefab, size } from '../stage/scene';
import { stage } from '../stage/stage';
import { endKinds } from '../stage/touch';
import { LevelBase } from './Base/LevelBase';
import { PAGE } from './Enum';
import { mainRoot } from './MainRoot';
import { backToMenu } from './travel';

const level = async () => prefab('level', size(750, 1334), at(0, 0), LevelBase);
const broken = async () => {
  // Being async, this rejects when called and does not throw, as a failed import would.
  throw new Error('no such file');
};
/** Loads when it is told to. */
const slow = () => {
  // The promise runs its function at once, so `go` is already the real resolve when it is
  // returned. It may be called before or after `load`.
  let go = () => {};
  const ready = new Promise<void>((resolve) => {
    go = resolve;
  });
  return { load: () => ready.then(level), go };
};

const running = (player: Player) => player.find('LevelNode')?.get(LevelBase) ?? null;
const power = () => services().userSrv.getPower();
const press = (player: Player, name: string) => tap(name).run(player);

/** How often the running level was held and let go on. */
function holdsOf(player: Player): () => [number, number] {
  // To be called while a level runs, since there is nothing to spy on otherwise. The spies sit on
  // this one script: a level that is started again has its own and is not counted.
  const script = running(player) as LevelBase;
  const [paused, resumed] = [vi.spyOn(script, 'pauseGame'), vi.spyOn(script, 'resumeGame')];
  return () => [paused.mock.calls.length, resumed.mock.calls.length];
}
/** The player closes the next video before its end. */
const closeNextVideo = () =>
  vi
    .spyOn(services().miniGameSrv.getAppApiInstance(), 'loadAndShowVideoAd')
    .mockImplementationOnce((_earned, failed, over) => {
      // Failed and over without earned, which is a video closed too early. It holds for one call;
      // the next video runs as before.
      failed?.();
      over?.();
    });

const settle = (player: Player) => player.pass(1.5);
const isCovered = (player: Player) => player.find('xqLoading') !== null;
/**
 * Children without a label leave an empty place between the commas, so a single one without text
 * gives ''.
 */
const shownTexts = (player: Player) =>
  player
    .find('UIRoot')
    ?.children.map((node) => node.getBelow(Label)?.text)
    .join();

test('from the menu over a won level to the next one, and back', async () => {
  const player = await startShell([
    testLevel('one', { normal: 1 }, level),
    testLevel('two', { normal: 7 }, level),
  ]);
  await press(player, 'startBtnAni');
  await settle(player);
  expect(running(player)?.levelInfo).toMatchObject({ id: 1, mode: 0 });
  // Power begins at 15 and each paid start takes one: 14 here, 13 after the next level.
  expect(power()).toBe(14);

  running(player)?.Win(0.1);
  await settle(player);
  expect(mainRoot.levelSystem.GetPassLevel(0)).toEqual([1]);
  await press(player, 'BtnNext');
  await settle(player);
  // The number 7 only sets the order: the second level gets id 2, so gaps in the numbering do not
  // show.
  expect(running(player)?.levelInfo.id).toBe(2);
  expect(player.find('WinPage')).toBeNull();
  expect(power()).toBe(13);

  await press(player, 'BtnExit');
  await settle(player);
  expect(player.find('LevelMenu')).not.toBeNull();
  expect(player.find('InGamePage')).toBeNull();
  expect(errors.list).toEqual([]);
});

test('the second of two fast taps does nothing in the level that it finds', async () => {
  // Put on the prototype before there is a level, so that it counts for the script that is made
  // later.
  const touched = vi.spyOn(LevelBase.prototype, 'touchScene');
  const player = await startShell([testLevel('one', { normal: 1 }, level)]);
  // Asked for once, as the button may be gone by the later taps, which must land on the same spot.
  const middle = await player.place('startBtnAni');
  // The first tap starts the level, the second follows 0.3 seconds later and is dropped, and the
  // third, a second after that, is the one that counts.
  for (const pause of [0.3, 1, 0]) {
    await player.press(middle);
    await player.up(middle);
    await player.pass(pause);
  }
  expect(running(player)).not.toBeNull();
  expect(touched).toHaveBeenCalledOnce();
});

test('the music of the menu plays on under a level, but not under one that is chosen', async () => {
  const player = await startShell([testLevel('one', { normal: 1 }, level)]);
  const heard = [audio.musicPlaying !== null];
  const inMenu = `levelPage/${mainRoot.levelSystem.GetSignleLevelInfo(0)?.name}`;
  // BtnExit leads to the level menu, so the third way can tap the level there. The four values
  // heard are the menu, the level from the start button, the menu again and the chosen level.
  for (const way of ['startBtnAni', 'BtnExit', inMenu]) {
    await press(player, way);
    await player.pass(2);
    heard.push(audio.musicPlaying !== null);
  }
  expect(heard).toEqual([true, true, true, false]);
});

test.each([
  ['Win', 'Lose'],
  ['Lose', 'Win'],
] as const)('the first end of a level stands: %s, then %s', async (first, second) => {
  const player = await startShell([testLevel('one', { normal: 1 }, level)]);
  await press(player, 'startBtnAni');
  await settle(player);
  running(player)?.[first](0.5);
  // Due earlier than the first, after 0.1 instead of 0.5, so it would come out on top if the ends
  // were only raced against each other.
  running(player)?.[second](0.1);
  await settle(player);
  const ends = ['WinPage', 'LosePage'].filter((page) => player.find(page));
  expect(ends).toEqual([`${first}Page`]);
});

test('while a level is played the next one comes in', async () => {
  const next = vi.fn(level);
  const player = await startShell([
    testLevel('one', { normal: 1 }, level),
    testLevel('two', { normal: 2 }, next),
  ]);
  await press(player, 'startBtnAni');
  // Five seconds in, the next level must still be left alone; by twelve it has been fetched, and
  // just once.
  await player.pass(5);
  expect(next).not.toHaveBeenCalled();
  await player.pass(7);
  expect(next).toHaveBeenCalledOnce();
});

test('who leaves before the end is shown sees nothing of it', async () => {
  const player = await startShell([testLevel('one', { normal: 1 }, level)]);
  await press(player, 'startBtnAni');
  await settle(player);
  // The end is due after a second, and the player is gone before it. The two seconds that follow
  // reach past the moment at which the page would have come.
  running(player)?.Lose(1);
  await press(player, 'BtnExit');
  await player.pass(2);
  expect(player.find('LosePage')).toBeNull();
});

describe('one level at a time', () => {
  test('neither a second start nor the way back disturbs a level that loads', async () => {
    const { load, go } = slow();
    const player = await startShell([testLevel('slow', { normal: 1 }, load)]);
    const { levelSystem } = mainRoot;
    const first = levelSystem.open(0);
    // Asked for in the same turn, without waiting for the first: the second attempt has to be
    // refused by what the first one notes down at once.
    const second = levelSystem.open(0);
    expect(await second).toBe(false);
    expect(await backToMenu()).toBe(false);
    // The level may come only after the cover is up, otherwise the refusals above would not have
    // been tried during a real wait.
    await vi.waitUntil(() => isCovered(player));
    go();
    expect(await first).toBe(true);
    await settle(player);
    expect(player.find('GamePlayLayer')?.children).toHaveLength(1);
    expect(isCovered(player)).toBe(false);
  });

  test.each([
    ['the main menu', 'startBtnAni', 'startBtnAni'],
    ['the level menu', 'levels', 'LevelMenu'],
  ])('one that does not open costs nothing and leaves the player in %s', async (_, way, place) => {
    const player = await startShell([testLevel('broken', { normal: 1 }, broken)]);
    const name = mainRoot.levelSystem.GetSignleLevelInfo(0)?.name;
    await press(player, way);
    // From the level menu the level needs a tap of its own; in the main menu the start button has
    // already tried to open it.
    if (place === 'LevelMenu') {
      await settle(player);
      await press(player, `levelPage/${name}`);
    }
    await player.pass(0.5);
    expect(shownTexts(player)).toContain('这一关没打开，再试一次吧');
    expect(isCovered(player)).toBe(false);
    // Still the 15 of the beginning: power is taken after the level stands, and this one did not.
    expect(power()).toBe(15);
    expect(player.find(place)).not.toBeNull();
    expect(mainRoot.levelSystem.GetPassLevel(0)).toEqual([]);
    // Emptied so that the next attempt leaves exactly one error, which proves that it went as far
    // as loading again.
    errors.list.length = 0;
    // The way is free again.
    await press(player, place === 'LevelMenu' ? `levelPage/${name}` : way);
    expect(errors.list).toHaveLength(1);
  });

  test('one that never comes is given up, and disturbs nobody when it comes after all', async () => {
    const { load, go } = slow();
    const player = await startShell([testLevel('lost', { normal: 1 }, load)]);
    const opened = mainRoot.levelSystem.open(0);
    await vi.waitUntil(() => isCovered(player));
    // Thirty-one steps of a second carry the stage past the time it waits for a level, without any
    // real waiting.
    for (let i = 0; i < 31; i++) stage.step(1);
    expect(await opened).toBe(false);
    expect(isCovered(player)).toBe(false);
    // The level arrives when nobody waits for it any more. It must neither open nor take the menu
    // away.
    go();
    await settle(player);
    expect(player.find('startBtnAni')).not.toBeNull();
    expect(running(player)).toBeNull();
    errors.list.length = 0;
  });

  test.each([
    ['whose code never came', false, () => new Promise<never>(() => {})],
    ['that an update took away', true, broken],
  ])('one %s begins a new page, which goes on with it', async (_, isOutdated, load) => {
    // Stands for the new page: once `reload` has run, the same level loads without trouble.
    let isNew = false;
    const player = await startShell([
      testLevel('one', { normal: 1 }, level),
      testLevel('two', { normal: 2 }, () => (isNew ? level() : load())),
    ]);
    const reload = () => {
      isNew = true;
    };
    Object.assign(device, { isOutdated: async () => isOutdated, reload });
    // Level two is named outright, so what goes on afterwards cannot be confused with the first
    // level.
    const opened = mainRoot.levelSystem.open(0, 2);
    for (let i = 0; i < 22; i++) stage.step(1);
    expect(await opened).toBe(false);
    // No words of failure are shown, as the reload takes their place.
    expect([isNew, shownTexts(player)]).toEqual([true, '']);
    // A real reload would begin at the start scene, so the test loads it by hand; what was stored
    // before has to lead back to level two.
    await gameEngine.loadScene('start');
    await player.until(
      () => running(player)?.levelInfo.id === 2,
      () => 'it does not go on',
    );
    // The note is used up, so a later start does not jump into the level again.
    expect(device.storage.getItem('go-on')).toBe('');
    errors.list.length = 0;
  });

  test('without power no level starts, and one that runs can be tried again for nothing', async () => {
    // Enough for a single start, which leaves 0.
    const saved = { 'user-power': '1' };
    const player = await startShell([testLevel('one', { normal: 1 }, level)], saved);
    await press(player, 'startBtnAni');
    await settle(player);
    expect(power()).toBe(0);
    const first = running(player);
    await press(player, 'RestartBtn');
    await settle(player);
    // A different script shows that the level was really made anew, although no power was left to
    // pay with.
    expect(running(player)).not.toBe(first);
    expect(power()).toBe(0);
    // More power is offered, here and in the menu.
    for (const name of ['addUserProp/detail/close', 'BtnExit', 'BtnClose', 'startBtnAni']) {
      await press(player, name);
      await settle(player);
    }
    expect(player.find('addUserProp')).not.toBeNull();
    expect(running(player)).toBeNull();
  });

  test('a loss that cannot be played again leads to the main menu', async () => {
    let isThere = true;
    const once = () => (isThere ? level() : broken());
    const player = await startShell([testLevel('once', { normal: 1 }, once)]);
    await press(player, 'startBtnAni');
    await settle(player);
    // Changed only after the level has opened once, so it is the retry that fails.
    isThere = false;
    device.platform = 'oppo';
    running(player)?.Lose(0.1);
    await settle(player);
    expect(player.find('startBtnAni')).not.toBeNull();
    expect(player.find('InGamePage')).toBeNull();
  });
});

describe('several fingers', () => {
  const [first, second] = [1, 2];
  async function atLevelOne(): Promise<Player> {
    const player = await startShell([
      testLevel('one', { normal: 1 }, level),
      testLevel('two', { normal: 2 }, level),
    ]);
    await press(player, 'startBtnAni');
    await settle(player);
    return player;
  }

  test('a page that closes lets go of them: only one level starts, and is paid', async () => {
    const player = await atLevelOne();
    running(player)?.Win(0.1);
    await settle(player);
    // Both places are taken while the page is open, because the second button is gone by the time
    // its finger is lifted.
    const [next, again] = [await player.place('BtnNext'), await player.place('BtnRestart')];
    await player.press(next, first);
    await player.press(again, second);
    // Lifted on the stage itself, while the other finger stays down on BtnRestart as the page
    // closes.
    stage.touch.up(first, next);
    await player.until(
      () => running(player)?.levelInfo.id === 2,
      () => 'the next level does not come',
    );
    await player.up(again, second);
    await settle(player);
    // One start for the first level and one for the second: 15 less 2 is 13. A restart by the
    // second finger would show in the id or in the power.
    expect([running(player)?.levelInfo.id, power()]).toEqual([2, 13]);
  });

  test.each([
    ['Win', 'TIpsBtn'],
    ['Lose', 'PauseBtn'],
  ] as const)('%s: the page covers %s and is not covered by it', async (end, name) => {
    const player = await atLevelOne();
    // Taken before the end, as the page that follows lies over the button.
    const place = await player.place(name);
    running(player)?.[end](0.1);
    // The finger goes down before the page comes and is lifted once it is there. The button must
    // not open its own page then.
    await player.press(place);
    await settle(player);
    await player.up(place);
    await settle(player);
    const pages = [`${end}Page`, 'TipsShowPage', 'PausePage'];
    expect(pages.filter((page) => player.find(page))).toEqual([`${end}Page`]);
  });

  test('with the tips over the pause page the level sleeps until both are closed', async () => {
    const player = await atLevelOne();
    const places = [await player.place('PauseBtn'), await player.place('TIpsBtn')];
    // Both fingers are down before either is lifted, which is how two pages can be asked for at
    // once.
    for (const [i, place] of places.entries()) await player.press(place, i + 1);
    for (const [i, place] of places.entries()) stage.touch.up(i + 1, place);
    await settle(player);
    const sleeps = [running(player)?.node.isAsleep];
    // The page in front comes first, so they are closed from the top down whichever of them came
    // last.
    const pages = [...mainRoot.UIRoot.drawOrder].reverse().map(({ name }) => name);
    const closers = { TipsShowPage: 'BtnReward', PausePage: 'BtnClose' };
    for (const page of pages.filter((name) => name in closers)) {
      await press(player, closers[page as keyof typeof closers]);
      await settle(player);
      sleeps.push(running(player)?.node.isAsleep);
    }
    // Asleep under two pages, still asleep under one, awake under none: closing the first must not
    // wake the level.
    expect(sleeps).toEqual([true, true, false]);
  });

  test('one that was on the level before a page opened plays no more', async () => {
    const player = await atLevelOne();
    const heard: string[] = [];
    const node = running(player)?.node;
    // Every way in which a touch can end is listened to, so a finger that ends twice, or in the
    // wrong way, shows in the list.
    for (const kind of endKinds) node?.on(kind, () => heard.push(kind));
    const place = { x: 375, y: 500 };
    await player.press(place, second);
    await press(player, 'PauseBtn');
    await settle(player);
    await press(player, 'BtnClose');
    await player.up(place, second);
    // The finger is taken from the level when the page opens. Lifting it later, with the page
    // closed again, brings no second end.
    expect(heard).toEqual(['touchgone']);
  });

  test('a second tap where a page was closed is not for the level, one beside it is', async () => {
    const player = await atLevelOne();
    await press(player, 'PauseBtn');
    await settle(player);
    const touched = vi.fn();
    running(player)?.node.on('touchstart', touched);
    const place = await player.place('BtnClose');
    // Sideways shift, seconds to wait afterwards, and touches counted so far. The first tap closes
    // the page. At 0.15 seconds a tap 60 beside it is dropped, at 0.25 one 100 beside it counts.
    // At 0.35 the old spot is still shut, and at 0.55 it is open again, which makes two.
    for (const [dx, seconds, count] of [
      [0, 0.15, 0],
      [60, 0.1, 0],
      [100, 0.1, 1],
      [0, 0.2, 1],
      [0, 0, 2],
    ]) {
      const at = { x: place.x + dx, y: place.y };
      await player.press(at);
      await player.up(at);
      expect(touched).toHaveBeenCalledTimes(count);
      await player.pass(seconds);
    }
  });

  test('two of them on levels of the menu start one, and its silence stays', async () => {
    const player = await startShell([
      testLevel('one', { normal: 1 }, level),
      testLevel('two', { normal: 2 }, level),
    ]);
    // Without this the second level would be locked, and its tap could not compete with the first.
    mainRoot.levelSystem.unLockAllLevel(0);
    await press(player, 'levels');
    await settle(player);
    const places = [1, 2].map((number) =>
      player.place(`levelPage/${mainRoot.levelSystem.GetSignleLevelInfo(0, number)?.name}`),
    );
    const [one, two] = await Promise.all(places);
    await player.press(one, first);
    await player.press(two, second);
    // Nothing steps between the two lifts, so the second tap arrives before the first level has
    // had time to load.
    stage.touch.up(first, one);
    stage.touch.up(second, two);
    await player.pass(2);
    // A level chosen from the menu plays without the menu's music, and the tap that was turned
    // down must not bring it back.
    expect([running(player)?.levelInfo.id, audio.musicPlaying]).toEqual([1, null]);
  });
});

describe('pages', () => {
  const won = { mode: 0, id: 1, index: 'one' };

  test('one that is asked for twice is made once, with what was said last', async () => {
    const player = await startShell([testLevel('one', { normal: 1 }, level)]);
    const { uiSystem } = mainRoot;
    // Not awaited, so the second request meets a page that is still on its way.
    void uiSystem.OpenPage(PAGE.WINPAGE, { ...won, winText: 'first' });
    void uiSystem.OpenPage(PAGE.WINPAGE, { ...won, winText: 'second' });
    await settle(player);
    const pages = mainRoot.UIRoot.children.filter(({ name }) => name === 'WinPage');
    expect(pages).toHaveLength(1);
    expect(pages[0].find('Content/board/line')?.get(Label)?.text).toBe('second');
  });

  test('one that is closed before it is there never comes', async () => {
    const player = await startShell([testLevel('one', { normal: 1 }, level)]);
    void mainRoot.uiSystem.OpenPage(PAGE.WINPAGE, won);
    // Closes in the same turn a page that has only been asked for.
    mainRoot.uiSystem.CloseAllPage();
    await settle(player);
    expect(player.find('WinPage')).toBeNull();
    // The request itself has to be forgotten as well, not just its page, or the system would go on
    // counting it as open.
    expect(mainRoot.uiSystem.hasPages).toBe(false);
  });

  test.each(['Win', 'Lose'] as const)('the tips go when the level ends: %s', async (end) => {
    const player = await startShell([testLevel('one', { normal: 1 }, level)]);
    await press(player, 'startBtnAni');
    await settle(player);
    // The end is still half a second away when the tips are asked for, so the request falls
    // between the end and its page.
    running(player)?.[end](0.5);
    // Asked for after the end, they must not cover what follows.
    await press(player, 'TIpsBtn');
    await settle(player);
    expect(player.find(`${end}Page`)).not.toBeNull();
    expect(player.find('TipsShowPage')).toBeNull();
  });

  test('who reads the tips reads on when the level is lost, and sees the loss afterwards', async () => {
    const player = await startShell([testLevel('one', { normal: 1 }, level)]);
    await press(player, 'startBtnAni');
    await settle(player);
    await press(player, 'TIpsBtn');
    // Here the tips are open before the loss, unlike in the test above, so it is the loss that has
    // to wait.
    running(player)?.Lose(0.5);
    await settle(player);
    expect([player.find('TipsShowPage') !== null, player.find('LosePage')]).toEqual([true, null]);
    await press(player, 'BtnReward');
    await settle(player);
    expect(player.find('LosePage')).not.toBeNull();
  });

  test('settings that are slow to come keep fingers off the menu, and come once', async () => {
    const player = await startShell([testLevel('one', { normal: 1 }, level)]);
    // Holds the prefab back until `come` is called.
    const come = late('preload/gameSetting');
    await press(player, 'setting');
    for (const name of ['setting', 'startBtnAni']) {
      // The press itself fails, because something lies over the button. That is the protection
      // asked for: without it a second tap would ask for the settings again, or start a level
      // behind them.
      await expect(press(player, name)).rejects.toThrow('blocker lies over');
    }
    come();
    await settle(player);
    expect(mainRoot.UIRoot.children.map(({ name }) => name)).toEqual(['gameSetting']);
  });

  test('a pause page that comes after the level was won is dropped', async () => {
    const player = await startShell([testLevel('one', { normal: 1 }, level)]);
    await press(player, 'startBtnAni');
    await settle(player);
    // Has to come before the press, so that the pause page is still on its way while the level is
    // won.
    const come = late('Page/PausePage');
    await press(player, 'PauseBtn');
    running(player)?.Win(0.1);
    await settle(player);
    come();
    await settle(player);
    expect(player.find('WinPage')).not.toBeNull();
    expect(player.find('PausePage')).toBeNull();
  });

  test('a skip costs a whole video, and not a second one when its level does not open', async () => {
    let isThere = false;
    const player = await startShell([
      testLevel('one', { normal: 1 }, level),
      testLevel('two', { normal: 2 }, () => (isThere ? level() : broken())),
    ]);
    await press(player, 'startBtnAni');
    await settle(player);
    const skip = async (canOpen: boolean) => {
      isThere = canOpen;
      await press(player, 'SkipBtn');
      await settle(player);
      return running(player)?.levelInfo.id;
    };
    // The saved entry of mode 0, read from the storage itself and not from the running level
    // system.
    const stored = () => JSON.parse(device.storage.getItem('level_Save_Content') ?? '')[0];
    const video = closeNextVideo();
    // The level could open, but the video was closed early, so the player stays on level 1.
    expect(await skip(true)).toBe(1);
    // Now the video is watched to its end and the level fails to open. The player is still on
    // level 1, with the skip already paid for.
    expect(await skip(false)).toBe(1);
    // Also for who tries the old one again, or comes back another day.
    await press(player, 'RestartBtn');
    await settle(player);
    // Played and saved differ here: level 1 runs once more, while the saved current level is 2 and
    // keeps the paid skip.
    expect([running(player)?.levelInfo.id, stored().currLevel]).toEqual([1, 2]);
    expect(await skip(true)).toBe(2);
    // Three skips but two videos: one closed early, one watched, none for the last. The spy counts
    // all calls, not just the one whose answer was replaced.
    expect(video).toHaveBeenCalledTimes(2);
    errors.list.length = 0;
  });

  test('who wins the level after all that was to be skipped goes on with the next one', async () => {
    let isThere = true;
    const player = await startShell([
      testLevel('one', { normal: 1 }, level),
      testLevel('two', { normal: 2 }, () => (isThere ? level() : broken())),
      testLevel('three', { normal: 3 }, level),
    ]);
    await press(player, 'startBtnAni');
    await settle(player);
    isThere = false;
    await press(player, 'SkipBtn');
    await settle(player);
    isThere = true;
    // The skip has already moved the current level to 2, and winning level 1 must not move it on a
    // second time.
    running(player)?.Win(0.1);
    await settle(player);
    await press(player, 'BtnNext');
    await settle(player);
    // Level three is in the list so that going one too far would show as 3.
    expect(running(player)?.levelInfo.id).toBe(2);
    errors.list.length = 0;
  });

  test('who leaves the video before its last word has skipped the level', async () => {
    const player = await startShell([
      testLevel('one', { normal: 1 }, level),
      testLevel('two', { normal: 2 }, level),
    ]);
    await press(player, 'startBtnAni');
    await settle(player);
    let end = () => {};
    vi.spyOn(
      services().miniGameSrv.getAppApiInstance(),
      'loadAndShowVideoAd',
    ).mockImplementationOnce((earned, _failed, over) => {
      earned?.();
      // Kept back for later: the reward is told, but the video has not yet said that it is over.
      end = () => over?.();
    });
    await press(player, 'SkipBtn');
    await settle(player);
    // The skip is saved as soon as the reward is earned, while the stage still stands still.
    // Leaving at this moment loses nothing.
    expect([mainRoot.levelSystem.GetCurrLevel(0), stage.paused]).toEqual([2, true]);
    end();
    await settle(player);
    expect([running(player)?.levelInfo.id, stage.paused]).toEqual([2, false]);
    expect(player.find('TopRoot/LevelNum')?.get(Label)?.text).toBe('2');
  });

  test('whoever speaks in a level is not heard in the menu', async () => {
    const player = await startShell([testLevel('one', { normal: 1 }, level)]);
    await press(player, 'startBtnAni');
    await settle(player);
    // A minute long, far beyond this test, so it can fall silent only by being stopped. It is not
    // awaited for the same reason.
    void audio.play({ file: '', seconds: 60, text: '等等我！' });
    await settle(player);
    expect(audio.speaking).toHaveLength(1);
    await press(player, 'BtnExit');
    await settle(player);
    expect(audio.speaking).toEqual([]);
  });

  test.each([0.1, 0.3])('three taps, %s s apart, skip one level', async (pause) => {
    // Four levels, so that a skip too many would have somewhere to go and show as 3 or 4.
    const player = await startShell(
      [1, 2, 3, 4].map((place) => testLevel(`${place}`, { normal: place }, level)),
    );
    await press(player, 'startBtnAni');
    await settle(player);
    const place = await player.place('SkipBtn');
    for (let i = 0; i < 3; i++) {
      await player.press(place);
      await player.up(place);
      await player.pass(pause);
    }
    await settle(player);
    expect(running(player)?.levelInfo.id).toBe(2);
    // The tap long afterwards has to work: extra taps are dropped for a while, and the button is
    // not switched off for good.
    await press(player, 'SkipBtn');
    await settle(player);
    expect(running(player)?.levelInfo.id).toBe(3);
  });

  test('one that does not come in time is given up with a word, and can be asked for again', async () => {
    const player = await startShell([testLevel('one', { normal: 1 }, level)]);
    const come = late('Page/LevelMenu');
    await press(player, 'levels');
    for (let i = 0; i < 31; i++) stage.step(1);
    await player.pass(0.5);
    // Compared as a whole, so nothing else with a text may be left under UIRoot.
    expect(shownTexts(player)).toBe('没打开，再试一次吧');
    come();
    await settle(player);
    // The late prefab belongs to a request that was given up and must not appear unasked.
    expect(player.find('LevelMenu')).toBeNull();
    await press(player, 'levels');
    expect(player.find('LevelMenu')).not.toBeNull();
    errors.list.length = 0;
  });

  test('the tips button works again after its page could not be loaded', async () => {
    const player = await startShell([testLevel('one', { normal: 1 }, level)]);
    await press(player, 'startBtnAni');
    await settle(player);
    const failing = vi.spyOn(Bundle.prototype, 'loadPrefab').mockImplementation(broken);
    // Goes through although the load fails: the button deals with the failure, whereas a direct
    // `OpenPage` hands it to its caller, as the check below shows.
    await press(player, 'TIpsBtn');
    expect(player.find('TipsShowPage')).toBeNull();
    await expect(mainRoot.uiSystem.OpenPage(PAGE.PAUSEPAGE, { mode: 0 })).rejects.toThrow();
    // The spy sits on the prototype and would make the second press fail like the first.
    failing.mockRestore();
    await press(player, 'TIpsBtn');
    expect(player.find('TipsShowPage')).not.toBeNull();
  });

  test('a tip and an answer cost a whole video each, stay for a retry and are gone in the next level', async () => {
    const player = await startShell([
      testLevel('one', { normal: 1 }, level),
      testLevel('two', { normal: 2 }, level),
    ]);
    await press(player, 'startBtnAni');
    await settle(player);
    device.platform = 'oppo';
    const holds = holdsOf(player);
    await press(player, 'TIpsBtn');
    // The tips hold the level once, and nothing lets go of it until they are closed.
    expect(holds()).toEqual([1, 0]);
    await press(player, 'ad3');
    // The answer is not to be had before the tip: its cover only says that the tip must be
    // unlocked first.
    expect(shownTexts(player)).toContain('请先解锁提示');
    for (const cover of ['ad1', 'ad2']) {
      await settle(player);
      // Valid for one video. The first press therefore leaves the cover in place, and the second,
      // with a video watched to its end, takes it away.
      closeNextVideo();
      await press(player, cover);
      expect(player.find(cover)).not.toBeNull();
      await press(player, cover);
      expect(player.find(cover)).toBeNull();
    }
    await press(player, 'BtnReward');
    // Two covers and four videos later the count is still one hold and one release, so videos do
    // not add to it.
    expect(holds()).toEqual([1, 1]);
    await settle(player);
    await press(player, 'RestartBtn');
    await settle(player);
    // A retry of the same level keeps what was paid for; the skip below goes to another level and
    // clears both.
    expect([mainRoot.GotTips, mainRoot.GotAnswer]).toEqual([true, true]);
    await press(player, 'SkipBtn');
    await settle(player);
    expect(running(player)?.levelInfo.id).toBe(2);
    expect([mainRoot.GotTips, mainRoot.GotAnswer]).toEqual([false, false]);
  });

  test('a picture as the answer opens large once it is uncovered', async () => {
    const player = await startShell([]);
    // A fixed size for whatever picture is asked for, so that the width checked below does not
    // depend on real files.
    const sizes = vi.spyOn(pictures, 'info').mockReturnValue({ width: 300, height: 400 });
    const tips = 'drawn&hint#drawn&small&large&height';
    void mainRoot.uiSystem.OpenPage(PAGE.TIPSPAGE, { mode: 0, tips });
    await settle(player);
    await press(player, 'ad1');
    // The picture of the tip leads to no answer.
    const hint = await player.place('tip/sp');
    await player.press(hint);
    await player.up(hint);
    expect(player.find('teshu')).toBeNull();
    // First the answer's cover has to go, then the picture beneath it can be tapped.
    for (const name of ['ad2', 'answer/sp']) await press(player, name);
    expect(player.find('teshu/bg/answerSprite')?.width).toBeCloseTo(685);
    await press(player, 'teshu');
    expect(player.find('teshu')).toBeNull();
    sizes.mockRestore();
  });

  test('the pause page holds the level and switches the sound', async () => {
    const player = await startShell([testLevel('one', { normal: 1 }, level)]);
    await press(player, 'startBtnAni');
    await settle(player);
    const holds = holdsOf(player);
    await press(player, 'PauseBtn');
    await settle(player);
    expect(holds()).toEqual([1, 0]);
    await press(player, 'SoundSwitch');
    expect(managers().soundMgr.isSoundEnabled()).toBe(false);
    await press(player, 'SoundSwitch');
    expect(managers().soundMgr.isSoundEnabled()).toBe(true);
    // A fast double tap closes it once.
    const place = await player.place('BtnClose');
    // Both taps use the place taken beforehand, since the button may be gone after the first.
    for (let i = 0; i < 2; i++) {
      await player.press(place);
      await player.up(place);
    }
    await player.pass(0.2);
    // One release for one hold: a second one from the second tap would upset the balance.
    expect(holds()).toEqual([1, 1]);
    expect(player.find('PausePage')).toBeNull();
  });
});
