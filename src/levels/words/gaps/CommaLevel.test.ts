import { test } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { goesOn, run, seesNo, trace } from '../../../play/script';

test.each([
  ['level41', 4],
  ['level42', 3],
])('%s: a comma let go on the empty board beside a short line goes home', async (name, last) => {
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
