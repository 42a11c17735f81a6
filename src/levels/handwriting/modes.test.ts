import { expect, test, vi } from 'vitest';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import type { Step } from '../../play/script';
import type { Node } from '../../stage/node';
import { characters } from './characters';
import { handwritingMode } from './handwritingMode';
import { strokeOf } from './play';

const player = new Player();
const does = async (...steps: Step[]) => {
  for (const step of steps) await step.run(player);
};
const modeOf = (level: Node) => level.get(handwritingMode) as handwritingMode;

test.each([
  ['oneCharMode', 540],
  ['fightMode', 496],
])('%s: each topic can be written on its pad', async (level, side) => {
  const mode = modeOf(await openForTest(level));
  const last = mode.m_levelDataList.length - 1;
  mode.m_currLockLevel = last;
  const refused: string[] = [];
  for (let i = 0; i <= last; i++) {
    const { id } = mode.m_levelDataList[i];
    for (const made of characters().getCanMakeDoZiIds(id)) {
      mode.selectLevel(i);
      const judge = vi.fn();
      mode.ziCom.setWriteOverFunction(judge);
      await does(strokeOf(id, made, side));
      if (judge.mock.lastCall?.[0] !== made) refused.push(`${id}: ${made}`);
    }
  }
  expect(refused).toEqual([]);
});

test('a topic that is not open yet is refused', async () => {
  const mode = modeOf(await openForTest('oneCharMode'));
  mode.selectLevel(4);
  expect(mode.getCurrZi().id).toBe('万');
});
