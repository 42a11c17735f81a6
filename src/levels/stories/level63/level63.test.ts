/*
 * Plays level63 through the opened lid and three shakes of the moon, the last with the finger kept
 * down, and checks which sound comes last.
 */
import { expect, test } from 'vitest';
import { type Step, swipe, wait } from '../../../play/script';
import { after } from '../after';

test('a finger that rests on 月 until it is gold is not told to shake', async () => {
  const shake = swipe('Yue', 70, -70);
  const lastShake: Step = {
    words: 'shake once more, and lift the finger late',
    async run(player) {
      const from = await player.down('Yue');
      const to = { x: from.x + 70, y: from.y };
      await player.move(0.2, [from, to]);
      // The finger rests for 1.3 seconds before it lifts, which an ordinary swipe step does not
      // spell out.
      await player.up(await player.rest(to, 1.3));
    },
  };
  const opened = [swipe('HuCao', -130, 10), wait(1)];
  const { heard } = await after(
    'level63',
    ...opened,
    shake,
    wait(1.2),
    shake,
    wait(1.2),
    lastShake,
  );
  // Only the last sound counts, so a hint after 'forMe' would fail here.
  expect(heard.at(-1)).toBe('forMe');
});
