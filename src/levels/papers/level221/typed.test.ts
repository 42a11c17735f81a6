/*
 * Tests what counts of a typed text, and where the caret stands after typing in the real level.
 * The second test replaces the measure of letters that all tests here share, so it is put back
 * after each.
 */
import { afterEach, expect, test } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { swipe, tap, type } from '../../../play/script';
import { EditBox } from '../../../stage/edit-box';
import { ownLetters } from '../../../stage/text';
import { digitsOf, lettersOf } from './typed';

test.each([
  ['１１１１', '1111', ''],
  ['12 345 678', '12345', ''],
  ['04', '04', ''],
  ['五根', '', ''],
  ['ＡＢ c1 中文 D', '1', 'ABcD'],
  ['abcdefghijklmnopqrstuvwxyzabc', '', 'abcdefghijklmnopqrstuvwxyz'],
])('of "%s" the digits "%s" and the letters "%s" count', (typed, digits, letters) => {
  expect([digitsOf(typed), lettersOf(typed)]).toEqual([digits, letters]);
});

afterEach(() => {
  ownLetters.widthOf = null;
});

test('the caret stands behind what was typed, however wide the letters of the device are', async () => {
  // Each letter is 0.9 of its size wide, a known measure to reckon with.
  ownLetters.widthOf = (text) => 0.9 * text.length;
  await openForTest('level221');
  const player = new Player();
  await player.pass(1);
  // Six swipes of 400 are more than the 1638 the paper can move, so the last box is in view.
  for (let i = 0; i < 6; i++) await swipe({ x: 0, y: -280 }, 0, 400, 0.3).run(player);
  await player.pass(1);
  await tap('daan/dati3/xiaoti1').run(player);
  await type('ABCD').run(player);
  const { caret, label } = EditBox.current as EditBox;
  // The text is centred, so it ends half its width right of the middle.
  const end = (0.9 * 4 * (label?.size ?? 0)) / 2;
  expect((caret?.x ?? 0) - end).toBeGreaterThan(0);
  expect((caret?.x ?? 0) - end).toBeLessThan(12);
});
