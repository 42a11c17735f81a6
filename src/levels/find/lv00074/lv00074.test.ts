// How long a finger has to rest, and the short visit of the elephant.
import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { hold } from '../../../play/script';
import { stage } from '../../../stage/stage';
import { openRoom } from '../open-room';

const player = new Player();

test.each<[string, number, number, (x: number, y: number) => void]>([
  ['for half a second', 1, 0.52, () => {}],
  ['too short', 0, 0.45, () => {}],
  ['and pans', 1, 0.52, (x, y) => stage.touch.move(1, { x: x - 30, y })],
  ['and another one joins it', 1, 0.52, (x, y) => stage.touch.down(2, { x: x - 200, y })],
])('a finger that rests %s finds %i', async (_, found, seconds, meanwhile) => {
  const level = await openRoom('lv00074');
  await player.pass(0.5);
  const { x, y } = await player.down('erweima');
  meanwhile(x, y);
  await player.pass(seconds);
  expect(level.currentOkNum).toBe(found);
});

test('what was found counts once, however often it is held', async () => {
  const level = await openRoom('lv00074');
  await player.pass(0.5);
  // Each turn is a whole hold of 0.6 seconds, long enough to count by itself.
  for (let i = 0; i < 2; i++) await hold('erweima', 0.6).run(player);
  expect(level.currentOkNum).toBe(1);
});

// The elephant stays for 1.2 seconds. Half a second of holding from 0.6 ends at about 1.1, in
// time; from 0.8 it would end at about 1.3, when it has gone.
test.each([
  [0.6, 1],
  [0.8, 0],
])('an elephant pressed %d s after it came is found %i times', async (late, found) => {
  const level = await openRoom('lv00074');
  const elephant = level.child('mask/picture/bg/daxiang');
  await player.until(
    () => elephant.active,
    () => 'no elephant came',
  );
  await player.pass(late);
  await player.down('daxiang');
  await player.pass(1);
  expect([level.currentOkNum, elephant.active]).toEqual([found, found === 1]);
});
