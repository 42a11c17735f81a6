/*
 * Grips the legs of a mosquito, takes the touch away and compares two positions 0.1 s apart. They
 * must differ, since a lost touch counts as letting go and the flight has to resume.
 */
import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { stage } from '../../../stage/stage';
import { after } from '../after';

test('a mosquito flies on when its legs are taken out of the hand', async () => {
  const { level } = await after('level30');
  const player = new Player();
  await player.down('Wen1/wen_tui');
  await player.pass(0.2);
  stage.touch.cancel(1);
  await player.pass(0.5);
  const { position } = level.child('Wen1');
  await player.pass(0.1);
  expect(level.child('Wen1').position).not.toEqual(position);
});
