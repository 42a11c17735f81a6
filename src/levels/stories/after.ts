// For tests: what is seen and heard on the way, which a play script does not tell.
import { vi } from 'vitest';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import type { Step } from '../../play/script';
import { StoryLevel } from '../baseScript/StoryLevel';

/** The level after these steps, and which of its clips were heard. */
export async function after(folder: string, ...steps: Step[]) {
  const level = (await openForTest(folder)).getBelow(StoryLevel) as StoryLevel;
  const sound = vi.spyOn(level, 'sound');
  const player = new Player();
  await player.pass(0.5);
  for (const step of steps) await step.run(player);
  return { level, heard: sound.mock.calls.map(([clip]) => clip) };
}
