/*
 * Checks which directions move the controlled thing and which code each step emits, and that the
 * chosen hand reaches a new `InputSystem` through storage.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { freshGame } from '../../engines/freshGame';
import { gameEngine } from '../../engines/gameEngine';
import { node } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { GAME_EVENT, INPUT_TYPE } from '../Enum';
import { InputSystem } from './InputSystem';

beforeEach(() => {
  freshGame();
  stage.run([node('Canvas')]);
});

test('each step moves the controlled thing and is told by its code', async () => {
  const input = new InputSystem();
  const codes: string[] = [];
  gameEngine.on(GAME_EVENT.ON_STEP_RUN, (code: string) => codes.push(code));
  // Nothing is controlled yet, so this neither moves nor emits.
  await input.OnOnceDown({ x: 1, y: 0 });
  const TryMove = vi.fn(async () => {});
  input.AddCtrlObj({ TryMove });
  // The diagonal still moves but has no code, hence the empty string. A length of 0.005 is below
  // the threshold of 0.01 and does nothing.
  for (const [x, y] of [
    [0, 1],
    [1, 0],
    [0, -1],
    [-1, 0],
    [1, 1],
    [0.005, 0],
  ]) {
    await input.OnOnceDown({ x, y });
  }
  input.enableInput = false;
  await input.OnOnceDown({ x: 1, y: 0 });
  expect(codes).toEqual(['2,', '1,', '0,', '3,', '']);
  // Four straight steps and the diagonal.
  expect(TryMove).toHaveBeenCalledTimes(5);
});

test('the chosen hand is known at the next start', () => {
  const input = new InputSystem();
  input.SystemInit();
  expect(input.InputType).toBe(INPUT_TYPE.RIGHT);
  input.InputType = INPUT_TYPE.LEFT;
  const next = new InputSystem();
  next.SystemInit();
  expect(next.InputType).toBe(INPUT_TYPE.LEFT);
});
