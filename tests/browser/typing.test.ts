// Levels that are answered on the keyboard, through the page's own text box and an input method.
import { expect, test } from 'vitest';
import { plays } from '../../src/levels/typed/play';
import { table as reply } from '../../src/levels/typed/tables/levelInputReply';
import { table as find } from '../../src/levels/typed/tables/levelPVB_1';
import { table as verse } from '../../src/levels/typed/tables/levelPVB_2';
import { table as exact } from '../../src/levels/typed/tables/levelPVB_3';
import { tap } from '../../src/play/script';
import { PagePlayer } from './pagePlayer';
import { visitGame } from './visit';

/**
 * Plays levels with `PagePlayer`, whose `type` sends a composition before the finished characters
 * and whose `tap` steps come from the same scripts as elsewhere. The first test runs whole play
 * scripts to the win; the others write a wrong answer or none and check when it counts as handed
 * in, which shows as `LosePage`. Game time moves only within the player's calls, so each wait is
 * exact.
 */
const game = visitGame();

test.each([
  ['levelPVB_1', find],
  ['levelPVB_2', verse],
  ['levelPVB_3', exact],
  ['levelInputReply', reply],
])('%s is won through an input method', async (level, table) => {
  const player = await PagePlayer.open(game, level);
  for (const step of plays(table)[0].steps) await step.run(player);
  await player.see('WinPage');
  expect(player.troubles).toEqual([]);
  await player.close();
});

test('who looks at the tips or at another window still thinks, who taps beside the paper has answered', async () => {
  const player = await PagePlayer.open(game, 'levelPVB_3');
  await tap('BtnInput').run(player);
  await player.type('合');
  await tap('TIpsBtn').run(player);
  await tap('TipsShowPage/Content/board/close').run(player);
  await tap('BtnInput').run(player);
  await player.looksAway();
  await player.pass(4);
  // With 0.2 s `see` looks once and then throws, so the rejection means that the page of defeat is
  // absent. The 4 s before it give a wrongly accepted answer time to show.
  await expect(player.see('LosePage', 0.2)).rejects.toThrow();
  await tap('BtnInput').run(player);
  await tap('host').run(player);
  await player.see('LosePage');
  await player.close();
});

test('a mouse on the paper, and a finger on the buttons of the page, hand nothing in', async () => {
  const player = await PagePlayer.open(game, 'levelPVB_3');
  // `touch` is a finger on the touch screen, while `tap` goes by the mouse; the test needs both,
  // as they send different events.
  const writes = async (words: string) => {
    await player.touch('BtnInput');
    await player.type(words);
  };
  await writes('合');
  await tap('BtnInput').run(player);
  await player.type('上');
  await player.touch('PauseBtn');
  await player.pass(4);
  await expect(player.see('LosePage', 0.2)).rejects.toThrow();
  await player.close();
});

test('while somebody writes, the game stays as large as it was, and the host is heard above the keyboard', async () => {
  const player = await PagePlayer.open(game, 'levelPVB_3');
  await tap('BtnInput').run(player);
  const paper = await player.see('BtnInput');
  await player.covers(300);
  // Of 667 pixels 367 remain, and their lower edge lies at (667 - 367) * 2 = 600 in stage units. A
  // caption above 600 is therefore not covered.
  expect((await player.see('Caption')).y).toBeGreaterThan(600);
  expect(await player.see('BtnInput')).toEqual(paper);
  await player.covers(0);
  await player.enter();
  expect(await player.see('BtnInput')).toEqual(paper);
  await player.close();
});
