/*
 * Checks with two scripted fingers that `Swipe` tells only the way of the finger that came down on
 * the grid.
 */
import { expect, test } from 'vitest';
import { node, size, use } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { from, listen, run } from '../../stage/test-fingers';
import { Swipe } from './swipe';

test('a swipe follows its own finger, also while a thumb rests beside the grid', () => {
  const places: number[] = [];
  const onPass = (_: object, { x }: { x: number }) => void places.push(x);
  run(node('phone', size(700, 700), node('grid', size(400, 400), use(Swipe, { onPass }))));
  listen(stage.world.child('phone'));
  // The grid is 400 wide and reaches from -200 to 200, so this finger comes down beside it.
  stage.touch.down(1, from(-300, 0));
  stage.touch.down(2, from(0, 0));
  stage.touch.move(1, from(-310, 0));
  stage.touch.move(2, from(50, 0));
  stage.touch.up(2, from(90, 0));
  expect([places[0], places.at(-1)]).toEqual([0, 90]);
  // Places that are already in order never went back, so no step of the thumb at -310 got in
  // between.
  expect([...places].sort((a, b) => a - b)).toEqual(places);
});
