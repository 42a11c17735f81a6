/*
 * Checks who is drawn in front in a wave, where a later place in drawOrder is nearer to the
 * viewer. The first test drags the hiders of each wave to their places one after another; the
 * second follows one through his change of form. Both pick the wave by its number and then call
 * showHideSeek().
 */
import { expect, test } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { drag } from '../../../play/script';
import type { Node } from '../../../stage/node';
import { levelHideSeekBase } from './levelHideSeekBase';
import { waves } from './waves';

test.each(Object.entries(waves))(
  '%s: who is let go a little above a shadow stands in front of it',
  async (name, { answer, spots }) => {
    const level = (await openForTest('level0040')).getBelow(levelHideSeekBase) as levelHideSeekBase;
    const player = new Player();
    level.nowHideSeekNum = Object.keys(waves).indexOf(name);
    level.showHideSeek();
    await player.pass(1);
    for (const [i, [place]] of answer.entries()) {
      const { x, y } = spots.find((one) => one.name === place) ?? { x: 0, y: 0 };
      // Let go higher than the shadow, he would fall behind it if height alone decided.
      await drag(`person${i}_1`, { x: x + 8, y: y + 164 }).run(player);
      await player.pass(0.3);
      const order = level.nowWave?.hideSeekAreaNode.drawOrder.map((one) => one.name) ?? [];
      expect(order.indexOf(`person${i}_1`)).toBeGreaterThan(order.indexOf(place));
    }
  },
);

test('who turns in a shadow is never behind it', async () => {
  const level = (await openForTest('level0040')).getBelow(levelHideSeekBase) as levelHideSeekBase;
  const player = new Player();
  level.nowHideSeekNum = 2;
  level.showHideSeek();
  await player.pass(1);
  await drag('person0_1', 'seek4').run(player);
  await player.pass(0.3);
  await player.tap('person0_1/click');
  const area = level.nowWave?.hideSeekAreaNode as Node;
  // Twenty frames are a third of a second, longer than the change of 0.2, so the swap of the two
  // nodes falls within them.
  for (let frame = 0; frame < 20; frame++) {
    await player.pass(1 / 60);
    const order = area.drawOrder.map(({ name }) => name);
    // The beginning of the name fits him before and after the swap.
    const hero = order.findIndex((name) => name.startsWith('person0'));
    expect(hero).toBeGreaterThan(order.indexOf('seek4'));
  }
  expect(player.find('person0_2')).not.toBeNull();
});
