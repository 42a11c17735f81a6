/*
 * Plays level49 with two fingers to check that a stroke is judged by the start of its own finger,
 * not by that of another.
 */
import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { tap } from '../../../play/script';
import { stage } from '../../../stage/stage';
import { after } from '../after';

test('a thumb that trembles beside a wire cuts nothing, whatever another finger taps meanwhile', async () => {
  const { level } = await after('level49');
  const player = new Player();
  const thumb = await player.place({ x: -340, y: 200 });
  await player.press(thumb, 2);
  await player.pass(1);
  await tap('clock').run(player);
  // The 2 is the id given to press, so this moves the resting thumb and not the finger that
  // tapped.
  stage.touch.move(2, { x: thumb.x + 5, y: thumb.y });
  await player.pass(2);
  expect(level.hadEnd).toBe(false);
  // Its own stroke does.
  stage.touch.move(2, { x: thumb.x + 220, y: thumb.y });
  // The end comes only after the wire's cutting clip has played, so time must pass first.
  await player.pass(2);
  expect(level.hadEnd).toBe(true);
});
