/*
 * Checks the rules that story levels share, in two ways. Some tests build a bare StoryLevel and
 * call its methods directly; the others play a level by its folder name through `after` with
 * scripted touches, then look at the clips heard, the level's state or the tweens on a node.
 */
import { expect, test, vi } from 'vitest';
import { freshGame } from '../../engines/freshGame';
import { managers } from '../../engines/gameEngine';
import { Player } from '../../play/player';
import { drag, swipe, tap, wait } from '../../play/script';
import { tweens } from '../../stage/tween';
import { after } from '../stories/after';
import { StoryLevel } from './StoryLevel';

test('a lock opens when its steps are over, also when one of them failed, but not after the end', async () => {
  const level = new StoryLevel();
  const steps = level.locked(async () => {
    expect(level.canMove).toBe(false);
    throw new Error('no such clip');
  });
  // `locked` has a `finally` but no `catch`, so the error still reaches the caller, and `canMove`
  // is true again by the time the rejection arrives.
  await expect(steps).rejects.toThrow('no such clip');
  expect(level.canMove).toBe(true);
  await level.locked(async () => {
    // Set while the steps run, so the `finally` finds the level over and leaves `canMove` false.
    level.hadEnd = true;
  });
  expect(level.canMove).toBe(false);
});

test('after a loss nothing reacts, also where the level was never locked', async () => {
  const rod = [swipe('Jiang/JiangChild', 110, 10), wait(1), swipe('Jiang/JiangChild1', 110, 0)];
  const steps = [...rod, wait(1.6), tap('Bird'), wait(3.2), tap('Jiang/JiangChild2')];
  const { level, heard } = await after('level51', ...steps);
  expect(level.hadEnd).toBe(true);
  expect(heard).not.toContain('clickYuGan');
});

// A bare name and one under "sound/" get the level's bundle in front; any other name with a slash
// already carries its bundle and stays as it is.
test.each([
  ['splash', 'level209/splash'],
  ['sound/Red', 'level209/sound/Red'],
  ['mainSound/click', 'mainSound/click'],
])('the clip %s is found as %s', (clip, path) => {
  freshGame();
  const playSound = vi.spyOn(managers().soundMgr, 'playSound');
  const level = new StoryLevel();
  // `onLoad` never runs here, so the bundle that `pathOf` reads has to be put in by hand.
  Object.assign(level, { levelInfo: { gameAloneBundle: 'level209' } });
  level.sound(clip);
  expect(playSound).toHaveBeenCalledWith(path);
});

test.each([
  ['level5', 'plum', 'plum'],
  ['level6', 'altar', 'offered'],
  ['level19', 'skull1', 'bone'],
])('%s: "%s" is no piece, and somebody has a word about it', async (folder, name, line) => {
  const { heard } = await after(
    folder,
    wait(1.2),
    tap(name),
    wait(1),
    drag(name, { x: 0, y: -200 }),
  );
  expect(heard.filter((one) => one === line).length).toBeGreaterThan(1);
});

test.each([
  ['level3', 'name'],
  ['level7', 'pin'],
  ['level10', 'kennel'],
])('%s: "%s" can\'t be carried, and trembles when somebody tries', async (folder, name) => {
  const { level } = await after(folder, wait(1));
  // 300 units is well beyond the 60 that a finger must travel before `isTriedAt` looks for a sign.
  await drag(name, { x: 0, y: -300 }, 0.3).run(new Player());
  expect(tweens.of(level.child(name))).toHaveLength(1);
});
