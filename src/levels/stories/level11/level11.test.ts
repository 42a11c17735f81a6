/*
 * Plays a few steps of the level and then looks at the stage itself, at which rim is left showing.
 */
import { expect, test } from 'vitest';
import { drag, type Step, swipe, wait } from '../../../play/script';
import { Sprite } from '../../../stage/looks';
import { after } from '../after';

const story = (...steps: Step[]) => after('level11', ...steps);

test('what is left of 绳 has its rim, also after it was carried', async () => {
  const pull = swipe('sheng_3', -140, 0);
  const { level } = await story(drag('Sheng3', 'Ti2'), wait(0.5), pull, wait(0.6));
  const rims = level.child('Sheng3/rims').children.filter(({ active }) => active);
  // Pulling off sheng_3 makes rim() choose index 1 + 0, the outline without strokes 0-2.
  expect(rims.map((rim) => rim.get(Sprite)?.picture)).toEqual(['loose:绳/3-10']);
});
