/*
 * Lets the first wave be lost and pauses four times on the way: 8 s of pause must leave the state
 * as it was. After the last resume the wave must be replaced by a new one, with nowHideSeekNum
 * still 0.
 */
import { expect, test } from 'vitest';
import { gameEngine } from '../../../engines/gameEngine';
import { GAME_EVENT } from '../../../Game/Enum';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { levelHideSeekBase } from './levelHideSeekBase';

test('open tips hold the countdown, the seeker and the next try, and all go on after', async () => {
  const top = await openForTest('level0040');
  const player = new Player();
  const level = top.getBelow(levelHideSeekBase) as levelHideSeekBase;
  /** What a player would notice. */
  const state = () => {
    const wave = level.nowWave;
    return [wave?.nowCountDownTime, wave?.isFinding, wave?.patrolPerson.x, wave?.node.isValid];
  };
  const first = () => level.nowWave;
  await player.pass(1);
  const wave = first();
  // While it counts, just after 0, while the seeker comes, and before the wave begins anew.
  for (const seconds of [1, 3.2, 0.8, 5.5]) {
    // The click comes after 2 s of play. The later stops are 3.2, 4 and 9.5 s behind it, so the
    // next try has to fall between 9.5 and 11.5 s.
    if (seconds === 3.2) level.onClickKuaijin();
    await player.pass(seconds);
    gameEngine.emit(GAME_EVENT.GAME_PAUSE);
    const before = state();
    await player.pass(8);
    // The seconds stand in both lists so that a failure names the stop.
    expect([seconds, ...state()]).toEqual([seconds, ...before]);
    expect(first()).toBe(wave);
    gameEngine.emit(GAME_EVENT.GAME_RESUME);
  }
  await player.pass(2);
  expect(first()).not.toBe(wave);
  expect(level.nowHideSeekNum).toBe(0);
});
