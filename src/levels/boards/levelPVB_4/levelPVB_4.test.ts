/*
 * Plays with two fingers at once: one rests on a part while the other drags a partner onto it.
 */
import { expect, test } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { drag } from '../../../play/script';
import { parts } from './characters';
import { levelPVB_4 } from './levelPVB_4';

test('a part that another finger uses up is not chosen, and the next tap begins anew', async () => {
  const level = (await openForTest('levelPVB_4')).get(levelPVB_4) as levelPVB_4;
  const player = new Player();
  await player.pass(0.5);
  const [held, carried] = ['刂', '文'].map((part) => `WordLayer/${parts.indexOf(part) + 1}`);
  const place = await player.place(held);
  await player.press(place, 2);
  await drag(carried, held).run(player);
  expect(player.find('WordLayer/刘')).not.toBeNull();
  // The held part was used up in 刘, so lifting its finger must not count as a tap that chooses it.
  await player.up(place, 2);
  expect(level.CurrSelect).toBeNull();
});
