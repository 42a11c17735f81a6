/*
 * Checks the guessing from both ends: the two games directly, with surnames and with cards, and
 * whole levels opened and played by a Player whose time is moved on by hand. The level tests read
 * what stands on the cloths and in the bubble, so they also cover the way from the game to the
 * labels.
 */
import { expect, test, vi } from 'vitest';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { BCBinaryGame, CBinaryGame } from './binary';
import { levelGuessBase } from './levelGuessBase';
import { surnames } from './surnames';

const all = surnames.split(',');

test('the cloths that the player sees tell all surnames apart, and one is on none', async () => {
  const level = await openForTest('level206');
  const guesses = level.get(levelGuessBase) as levelGuessBase;
  const player = new Player();
  await player.pass(1);
  const cloths: string[][] = [];
  for (let page = 0; page < 7; page++) {
    const cells = (player.find('wordLayer') as Node).children;
    cloths.push(cells.map((cell) => (cell.child('Label').get(Label) as Label).text));
    // Only six answers are given, since the seventh would start the show. The second that follows
    // outlasts the 0.34 seconds of turning, so the next cloth is filled and taps count again.
    if (page < 6) guesses.onBtnTrue();
    await player.pass(1);
  }
  expect(cloths.map((cloth) => new Set(cloth).size)).toEqual(Array(7).fill(64));
  // Each surname is turned into the answers an honest player would give, one per cloth, and put to
  // the game.
  const read = all.map((surname) =>
    guesses.cbHandle.getGameResult(cloths.map((cloth) => cloth.includes(surname))),
  );
  // The surname on no cloth gives seven times no, which the game reads as undefined. The next
  // check puts it back by its place, so all others must have been read correctly.
  expect(read.filter((surname) => surname === undefined)).toHaveLength(1);
  expect(read.map((surname, i) => surname ?? all[i])).toEqual(all);
});

test('other cloths in every play', () => {
  // Two fixed ends of the random range make sure that the two games are dealt differently.
  stage.random = () => 0;
  const first = new CBinaryGame(7, all).getPageItems(0);
  stage.random = () => 0.99;
  expect(new CBinaryGame(7, all).getPageItems(0)).not.toEqual(first);
});

test('every card is found by the pages on which it lies, and each page has 28', () => {
  const cards = Array.from({ length: 54 }, (_, i) => i + 1);
  const game = new BCBinaryGame(6, cards, true, 28);
  const pages = cards.slice(0, 6).map((_, page) => game.getPageItems(page));
  expect(pages.map((page) => page.length)).toEqual(Array(6).fill(28));
  for (const page of pages) expect(page).toEqual([...page].sort((a, b) => a - b));
  for (const card of cards) {
    expect(game.getGameResult(pages.map((page) => page.includes(card)))).toBe(card);
  }
  const answer = (bits: number) =>
    game.getGameResult(pages.map((_, page) => Math.floor(bits / 2 ** page) % 2 === 1));
  // Six pages allow 64 rows of answers and there are 54 cards, so ten rows belong to no card. Bit
  // 0 stands for the first page: 55 is yes on all pages but the fourth.
  for (const bits of [0, 55, 56, 57, 58, 59, 60, 61, 62, 63]) expect(answer(bits)).toBeUndefined();
  // Counts the yeses of the latest question, which was 63, yes on all six pages.
  expect(game.getYesNum()).toBe(6);
});

test('too few things or answers are told, and nothing is guessed', () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(new CBinaryGame(7, all.slice(1)).getPageItems(0)).toEqual([]);
  const game = new BCBinaryGame(6, [1, 2, 3]);
  // One answer is given where six pages were asked about.
  expect([game.getGameResult([true]), game.getYesNum()]).toEqual([undefined, 0]);
  expect(told.mock.calls.map(([words]) => words)).toEqual([
    '#301500 错误的长度',
    '#261527 不对的选项次数',
  ]);
  told.mockRestore();
});

test('nobody asks about a sheet before the rules have left it', async () => {
  const guesses = (await openForTest('level0013')).get(levelGuessBase) as levelGuessBase;
  const said = new Set<string>();
  const player = new Player();
  // The bubble is read every 0.1 seconds while the button is there. The button goes and the
  // question comes in the same step of the level, so the loop ends with the question already in
  // the bubble.
  for (const rules = player.find('prePage/btn') as Node; rules.active; await player.pass(0.1)) {
    said.add(guesses.bubble.text);
  }
  expect([...said]).toEqual([guesses.words.greets]);
  expect(guesses.bubble.text).toBe(guesses.words.asks);
});

test('whoever is done with the rules at once is asked, and not greeted any more', async () => {
  const guesses = (await openForTest('level206')).get(levelGuessBase) as levelGuessBase;
  const player = new Player();
  await player.tap('prePage/btn');
  const said = new Set<string>();
  for (let time = 0; time < 4; time += 0.1) {
    await player.pass(0.1);
    said.add(guesses.bubble.text);
  }
  expect([...said]).toEqual([guesses.words.asks]);
});
