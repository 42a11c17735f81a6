/*
 * Plays comma levels to check when a gap must not take or keep a comma: one test lets it go far
 * beside a line, the other takes the touch away while a gap is open.
 */
import { expect, test } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { goesOn, run, seesNo, trace } from '../../../play/script';
import { stage } from '../../../stage/stage';

test.each([
  ['level41', 4],
  ['level42', 3],
])('%s: a comma let go on the empty board beside a short line goes home', async (name, last) => {
  // With a pitch of 96 at most, the end gap lies up to 48 from the middle of the last letter, so a
  // point 200 away is at least 152 beyond it, more than the one pitch that gapFor allows.
  const beside: [string, number, number] = [`letter${last}`, 200, 0];
  await openForTest(name);
  await run(
    goesOn(
      'from below, and over another gap',
      trace(['DouHao', { x: 345, y: -440 }, beside]),
      seesNo('copy of DouHao'),
      trace(['DouHao', ['letter2', -44, 0], ['letter2', 44, 0], beside]),
      seesNo('copy of DouHao'),
    ),
  );
});

test('the gap that was open for a comma closes when the touch is taken away', async () => {
  await openForTest('level41');
  const player = new Player();
  await player.pass(1);
  const letters = () => [1, 2, 3, 4].map((i) => Math.round(player.find(`letter${i}`)?.x ?? 0));
  const closed = letters();
  const from = await player.down('DouHao');
  await player.move(0.3, [from, await player.place(['letter2', 44, 0])]);
  // Longer than the 0.15 seconds in which GapRow moves its letters, so they have come to rest.
  await player.pass(0.2);
  expect(letters()).not.toEqual(closed);
  stage.touch.cancel(1);
  await player.pass(0.3);
  expect(letters()).toEqual(closed);
});
