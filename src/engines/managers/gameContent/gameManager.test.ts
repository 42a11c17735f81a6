/*
 * Every start here gets a new manager, so only what went into storage can tell it which notice has
 * been shown.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gameConfig } from '../../configs/gameConfig';
import { freshGame } from '../../freshGame';
import { modules } from '../../gameEngine';
import { gameManager } from './gameManager';

beforeEach(freshGame);

test('each notice is shown once, also over several starts', async () => {
  const show = vi.spyOn(modules().uiControlModule, 'showNotice').mockReturnValue();
  // One start comes without the configuration, and so without a notice.
  for (const notice of ['', '新关来了', '新关来了', '', '新关来了', '又有新关']) {
    gameConfig.VERSION_NOTICE = notice;
    const manager = new gameManager();
    await manager.loadManager();
    manager.onGameRun();
  }
  // Of six starts only the second and the last bring a text that differs from the stored one.
  expect(show.mock.calls).toEqual([['新关来了'], ['又有新关']]);
  show.mockRestore();
});
