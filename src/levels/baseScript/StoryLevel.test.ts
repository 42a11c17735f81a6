import { expect, test } from 'vitest';
import { StoryLevel } from './StoryLevel';

test('a lock opens when its steps are over, also when one of them failed, but not after the end', async () => {
  const level = new StoryLevel();
  const steps = level.locked(async () => {
    expect(level.canMove).toBe(false);
    throw new Error('no such clip');
  });
  await expect(steps).rejects.toThrow('no such clip');
  expect(level.canMove).toBe(true);
  await level.locked(async () => {
    level.hadEnd = true;
  });
  expect(level.canMove).toBe(false);
});
