// A story level in a real browser, played by its script.
import { expect, test } from 'vitest';
import { plays } from '../../src/levels/stories/level12/play';
import { PagePlayer } from './pagePlayer';
import { visitGame } from './visit';

const game = visitGame();

test('a story level is won by its play script', async () => {
  const player = await PagePlayer.open(game, 'level12');
  for (const step of plays[0].steps) await step.run(player);
  await player.see('WinPage');
  expect(player.troubles).toEqual([]);
});
