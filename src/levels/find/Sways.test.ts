/*
 * Steps the stage by hand through one whole round of a swaying node, wiggled on its way, and
 * checks its far point and its return.
 */
import { expect, test } from 'vitest';
import { wiggle } from '../../kit/wiggle';
import { node, size } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { find, run } from '../../stage/test-fingers';
import { sways } from './Sways';

test('what sways is where it was after each round, also when it was tapped on its way', () => {
  run(node('kite', size(100, 100), sways(10, 16, 6)));
  const kite = find('kite');
  const pass = (seconds: number) => {
    for (let i = 0; i < seconds * 50; i++) stage.step(0.02);
  };
  // A quarter of the default four seconds: the sine is 1 there.
  pass(1);
  expect([kite.x, kite.y, kite.angle].map(Math.round)).toEqual([10, 16, 6]);
  wiggle(kite);
  pass(3);
  // Math.abs comes before Math.round, which could leave a -0 that toEqual tells from 0.
  expect([kite.x, kite.y, kite.angle].map(Math.abs).map(Math.round)).toEqual([0, 0, 0]);
});
