/*
 * Checks that the pause event stops both the countdown and the first enemy, and that the resume
 * event sets both going again.
 */
import { expect, test } from 'vitest';
import { gameEngine } from '../../engines/gameEngine';
import { GAME_EVENT } from '../../Game/Enum';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { DodgeLevel } from './DodgeLevel';

test('in a pause no worry flies and no clock counts, and after it they go on', async () => {
  const top = await openForTest('level225');
  const player = new Player();
  const { game } = top.getBelow(DodgeLevel) as DodgeLevel;
  // The game starts with the first touch; without it there would be nothing to pause.
  await player.up(await player.down({ x: 0, y: -200 }));
  await player.pass(4);
  const state = () => [game.time, game.enemies[0].x];
  const before = state();
  gameEngine.emit(GAME_EVENT.GAME_PAUSE);
  await player.pass(3);
  expect(state()).toEqual(before);
  gameEngine.emit(GAME_EVENT.GAME_RESUME);
  await player.pass(1);
  // The clock counts down, so one second of play lowers it by exactly 1.
  expect(state()[0]).toBe(Number(before[0]) - 1);
  expect(state()[1]).not.toBe(before[1]);
});
