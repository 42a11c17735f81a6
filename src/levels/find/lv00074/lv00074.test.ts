// How long a finger has to rest, and the short visit of the elephant.
import { expect, test, vi } from 'vitest';
import { Player } from '../../../play/player';
import { hold, tap } from '../../../play/script';
import { stage } from '../../../stage/stage';
import { openRoom } from '../open-room';
import { plays } from './play';

const player = new Player();

test.each<[string, number, number, (x: number, y: number) => void]>([
  ['for half a second', 1, 0.52, () => {}],
  ['too short', 0, 0.45, () => {}],
  ['and trembles', 1, 0.52, (x, y) => stage.touch.move(1, { x: x + 12, y: y - 9 })],
  ['and pans', 0, 0.52, (x, y) => stage.touch.move(1, { x: x + 30, y })],
  ['and another one joins it', 0, 0.52, (x, y) => stage.touch.down(2, { x: x - 200, y })],
])('a finger that rests %s finds %i', async (_, found, seconds, meanwhile) => {
  const level = await openRoom('lv00074');
  await player.pass(0.5);
  const { x, y } = await player.down('erweima');
  meanwhile(x, y);
  await player.pass(seconds);
  expect(level.currentOkNum).toBe(found);
});

test('a newcomer is shown that a tap is too short, and that the picture goes on', async () => {
  await openRoom('lv00074');
  stage.resize(390, 844);
  await player.pass(0.5);
  await tap('erweima').run(player);
  expect(player.find('holdSign/wait')).not.toBeNull();
  expect(player.find('moreToSee/right')).not.toBeNull();
});

test('what was found counts once, however often it is held', async () => {
  const level = await openRoom('lv00074');
  await player.pass(0.5);
  for (let i = 0; i < 2; i++) await hold('erweima', 0.6).run(player);
  expect(level.currentOkNum).toBe(1);
});

test.each([
  [2.3, 1],
  [2.7, 0],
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

test('whoever has found all but the one in the television is sent there', async () => {
  const level = await openRoom('lv00074');
  await player.pass(0.5);
  const others = plays[0].steps.filter(({ words }) => !/tvOpen|xiandaiju/.test(words));
  for (const step of others) await step.run(player);
  await player.pass(3);
  const say = vi.spyOn(level, 'say');
  await player.pass(12);
  expect(say.mock.calls).toEqual([['left8']]);
});
