import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { drag, type Step, tap, wait } from '../../../play/script';
import { after } from '../after';
import type { level13 } from './level13';

const story = (...steps: Step[]) => after('level13', ...steps);

const candle = (word: string, seconds: number) => drag('Zhu', [word, 0, -95], 0.4, seconds);

test.each<[string, Step, boolean]>([
  ['who takes the light away too early is laughed at', candle('Lin', 1), true],
  ['nobody is laughed at for the way home', candle('Lin', 1.9), false],
  ['nor for passing by', drag('Zhu', { x: -225, y: -230 }), false],
])('%s', async (_, step, isLaughedAt) => {
  const { heard } = await story(wait(2), step, wait(1));
  expect(heard.includes('short')).toBe(isLaughedAt);
});

test('a small demon that vanishes blows no candle out', async () => {
  const { level } = await story(tap('Yao'), wait(2));
  (level as level13).killAllXiaoYao();
  await drag('Zhu', 'XiaoYao', 0.1).run(new Player());
  expect(level.canMove).toBe(true);
});

test('a candle that is blown out lights nothing more, and the lose page says why', async () => {
  const meets = [drag('Zhu', ['XiaoYao', 0, -95], 0.4), wait(3)];
  const blownOut = [tap('Yao'), wait(3), ...meets, ...meets];
  const { level, heard } = await story(...blownOut);
  expect(heard).not.toContain('found');
  expect(level.levelInfo.loseText).toContain('吹蜡烛');
});
