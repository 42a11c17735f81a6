/*
 * Plays the level menu with many levels to check where it opens, how it tells a swipe from a tap,
 * and how many buttons exist at a time. The first test starts from saved progress, the second from
 * none.
 */
import { expect, test } from 'vitest';
import { services } from '../../../engines/gameEngine';
import { swipe, tap } from '../../../play/script';
import { startShell, testLevel } from '../../../play/start-shell';
import { prefab } from '../../../stage/scene';
import { PAGE } from '../../Enum';
import { mainRoot } from '../../MainRoot';
import { LevelBtn } from './LevelBtn';

test('the level menu opens where the player is, a swipe over its levels only turns the page, and a tap costs no power', async () => {
  const numbers = Array.from({ length: 12 }, (_, i) => i + 1);
  const levels = numbers.map((place) =>
    testLevel(`at${place}`, { normal: place }, async () => prefab('level')),
  );
  // Level 11 is the farthest, and ceil(11 / 9) - 1 = 1, so the menu opens on the second page,
  // where button 11 lies.
  const progress = { 0: { currLevel: 11, farLevel: 11, passList: numbers.slice(0, 10) } };
  const player = await startShell(levels, { level_Save_Content: JSON.stringify(progress) });
  const button = (level: number) => `${mainRoot.levelSystem.GetSignleLevelInfo(0, level)?.name}`;
  void mainRoot.uiSystem.OpenPage(PAGE.LEVELMENU, { mode: 0 });
  await player.pass(1.5);
  // Starts on a button, so it would open level 11 if the swipe counted as a tap. It moves back to
  // the first page, which holds level 9.
  await swipe(button(11), 300, 0).run(player);
  await player.pass(1);
  expect(player.find('GamePlayLayer')).toBeNull();
  await tap(button(9)).run(player);
  await player.pass(1);
  expect(mainRoot.levelSystem.GetCurrLevel(0)).toBe(9);
  expect(services().userSrv.getPower()).toBe(15);
  expect(player.find('GamePlayLayer')).not.toBeNull();
});

test('of 253 levels only those of the pages near by are made', async () => {
  const levels = Array.from({ length: 253 }, (_, i) =>
    testLevel(`far${i}`, { normal: i + 1 }, async () => prefab('level')),
  );
  const player = await startShell(levels);
  void mainRoot.uiSystem.OpenPage(PAGE.LEVELMENU, { mode: 0 });
  await player.pass(1.5);
  const made = () => {
    let count = 0;
    mainRoot.UIRoot.walk((node) => {
      if (node.get(LevelBtn)) count++;
    });
    return count;
  };
  const most: number[] = [made()];
  // The button is switched off on the last page, which ends the loop.
  while (player.find('after')) {
    await tap('after').run(player);
    await player.pass(0.5);
    most.push(made());
  }
  // 253 levels fill 28 pages of nine and leave one for a 29th, hence 29 counts. The current page
  // and its two neighbours hold at most 3 × 9 = 27 buttons.
  expect([most.length, Math.max(...most)]).toEqual([29, 27]);
  const last = mainRoot.levelSystem.GetSignleLevelInfo(0, 253)?.name;
  expect(player.find(`levelPage/${last}`)).not.toBeNull();
});
