/*
 * Plays the first winning game up to its last three steps, then handles the feather by hand to
 * check two interruptions, and finally lets those three steps win the level.
 */
import { expect, test } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { run } from '../../../play/script';
import { stage } from '../../../stage/stage';
import { plays } from './play';

test('a feather that nobody has let go of is back on the hat, and a resting thumb pulls none', async () => {
  await openForTest('level131');
  const player = new Player();
  const [{ steps }] = plays;
  await run(
    { name: 'until the feather', ends: null, steps: steps.slice(0, -3) },
    undefined,
    player,
  );
  const from = await player.place('ji');
  const goal = await player.place('luo');
  const seen = () => ['mao', 'jimao'].filter((name) => player.find(name));

  // Pulling at the rooster swaps the hat's feather for the loose one. A cancelled touch is no
  // drop, so the swap has to be undone without one.
  await player.press(from);
  await player.move(0.3, [from, goal]);
  expect(seen()).toEqual(['jimao']);
  stage.touch.cancel(1);
  await player.pass(0.3);
  expect(seen()).toEqual(['mao']);

  // This finger stays down while the closing steps play with another.
  await player.press(from, 9);
  await player.pass(0.5);
  await run(
    { name: 'with the thumb there', ends: 'won', steps: steps.slice(-3) },
    undefined,
    player,
  );
});
