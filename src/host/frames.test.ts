/*
 * Stands in for the browser: requestAnimationFrame only stores the callback, and show runs it at a
 * chosen millisecond.
 */
import { expect, test, vi } from 'vitest';
import { everyFrame } from './frames';

test('an hour in a pocket is a short step, and a frame that fails is not the last one', () => {
  let show = (_now: number) => {};
  vi.stubGlobal('requestAnimationFrame', (call: typeof show) => {
    show = call;
  });
  const steps: number[] = [];
  everyFrame((seconds) => {
    steps.push(seconds);
    if (steps.length === 2) throw new Error('oops');
  });
  show(5000);
  expect(() => show(5020)).toThrow('oops');
  show(3_605_020);
  // Measured from the long frame's own time, so 10 ms give 0.01.
  show(3_605_030);
  expect(steps).toEqual([0, 0.02, 0.1, 0.01]);
});
