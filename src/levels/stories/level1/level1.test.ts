import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { drag, wait } from '../../../play/script';
import { after } from '../after';

test('nobody is too late while the tips are read', async () => {
  const uses = (man: string) => [drag(man, 'door'), wait(7.5)];
  const { level } = await after('level1', ...uses('ren1'), ...uses('ren2'), drag('ren3', 'door'));
  const player = new Player();
  await player.pass(3);
  level.pauseGame();
  await player.pass(60);
  expect(level.hadEnd).toBe(false);
  level.resumeGame();
  await player.pass(42);
  expect(level.hadEnd).toBe(true);
});

test('who is next is not sent back to the queue', async () => {
  const { heard } = await after('level1', drag('ren1', 'door'), wait(1));
  expect(heard).not.toContain('normal_speak1');
  const { heard: busy } = await after('level1', drag('ren1', 'door'), drag('ren2', 'door'));
  expect(busy).toContain('normal_speak1');
});
