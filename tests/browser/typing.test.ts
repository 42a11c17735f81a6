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

test('letters that a tap elsewhere cuts short are no answer', async () => {
  const player = await PagePlayer.open(game, 'levelPVB_3');
  await tap('paper').run(player);
  await player.compose('he');
  await tap('host').run(player);
  await player.pass(6);
  await expect(player.see('LosePage', 0.2)).rejects.toThrow();
  await tap('paper').run(player);
  await player.type('阂');
  await player.see('WinPage');
  await player.close();
});

test('while somebody writes, the game stays as large as it was, and the host is heard above the keyboard', async () => {
  const player = await PagePlayer.open(game, 'levelPVB_3');
  await tap('paper').run(player);
  const paper = await player.see('paper');
  await player.covers(300);
  await player.type('猪');
  await player.pass(2);
  expect((await player.see('Caption')).y).toBeGreaterThan(600);
  expect(await player.see('paper')).toEqual(paper);
  await player.covers(0);
  await player.enter();
  expect(await player.see('paper')).toEqual(paper);
  await player.close();
});
