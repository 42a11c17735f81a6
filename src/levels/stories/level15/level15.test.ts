import { expect, test } from 'vitest';
import { drag, type Step, swipe, wait } from '../../../play/script';
import { after } from '../after';

const story = (...steps: Step[]) => after('level15', ...steps);

test('the press opens above 100, and 力 that was in it jumps back', async () => {
  const up = (way: number) => swipe('touchNode', 0, way);
  expect((await story(up(95), wait(0.6))).level.child('touchNode').y).toBe(0);
  const { level } = await story(
    up(110),
    wait(0.6),
    drag('Li', 'liArea'),
    wait(1.3),
    drag('Li', 'bench'),
    wait(1.5),
  );
  expect(level.child('touchNode').y).toBe(250);
  expect(level.child('Li').position).toEqual({ x: -145, y: 75 });
});

test('力 before a shut press says what has to be done, also on the lose page', async () => {
  const tries = [1, 2, 3].flatMap(() => [drag('Li', 'liArea'), wait(2)]);
  const { level, heard } = await story(...tries);
  expect(heard.filter((clip) => /^(li|shut)/.test(clip))).toEqual(['shut', 'shut', 'li3']);
  expect(level.levelInfo.loseText).toContain('抬起来');
});
