/*
 * Plays level 67 up to a chosen moment and then checks what a play alone does not show: which
 * sounds were asked for, which clip the scholar is left in, and how opaque a bean is. Most of it
 * turns on timing, on whether the bean comes before or after he has appeared and before or after
 * he asks for it.
 */
import { expect, test, vi } from 'vitest';
import { managers } from '../../../engines/gameEngine';
import { Player } from '../../../play/player';
import { drag, type Step, swipe, trace, wait } from '../../../play/script';
import { after } from '../after';

/**
 * Ends without a wait, so the last test can catch the first bean while it is still fading in.
 */
const grows = [drag('nan', 'treeCreateTrigger'), wait(1), swipe('nan', 0, 150)];
const tree = [...grows, wait(1)];
const [here, there] = [
  { x: 60, y: 60 },
  { x: -80, y: 80 },
];
const spring = [
  drag('chun', 'treeRightTrigger'),
  wait(1),
  trace(['chun', there, here, there], 0.3),
];
const bean = drag('ormosia2', 'jun');

/** What is heard once the tree bears its beans, and how he stands there in the end. */
async function scholar(...steps: Step[]) {
  const { level } = await after('level67', ...tree, ...spring, wait(1.5));
  // Drops the calls already recorded, so that only what is heard from here on counts.
  const played = vi.spyOn(managers().soundMgr, 'playSound').mockClear();
  const player = new Player();
  for (const step of [drag('jun', 'treeRightDownTrigger'), ...steps]) await step.run(player);
  // Only the last part of a path is kept, so the tests can use the bare keys of sounds.ts.
  const heard = played.mock.calls.map(([path]) => path.split('/').at(-1));
  return { heard, clip: level.actor('jun/XiangSi').animation };
}

test('he asks for a bean, unless he has one', async () => {
  // He asks after 4.5 seconds. Six seconds without a bean pass that mark; a bean after 2.5 comes
  // in time and silences him.
  expect((await scholar(wait(6))).heard).toContain('junsanmiao');
  expect((await scholar(wait(2.5), bean, wait(6))).heard).not.toContain('junsanmiao');
});

test('he sighs all the same when he has come with a bean, and goes on holding it', async () => {
  const { heard, clip } = await scholar(bean, wait(6));
  expect(heard).toContain('dougeijun');
  expect(heard).toContain('juntanqi');
  expect(clip).toBe('Jun_NaDou');
});

test('a bean that is taken as it appears appears fully', async () => {
  const { level } = await after('level67', ...grows);
  const first = level.child('ormosia1');
  const player = new Player();
  await player.until(
    () => first.live,
    () => 'there is no bean',
  );
  await drag('ormosia1', { x: -200, y: -300 }).run(player);
  expect(first.opacity).toBe(255);
});
