/*
 * Takes one backdrop through nightfall and daybreak, checking the tint of a node placed in it and
 * the opacity of its sky. The clips advance only through stepped frames, so no real time is waited
 * for.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { draw } from '../../art/pictures/draw';
import { comSpSkeleton } from '../engines/components/comSpSkeleton';
import { pictures } from '../stage/pictures';
import { node, size } from '../stage/scene';
import { stage } from '../stage/stage';
import { hours } from './hours';

let forget: () => void;
beforeAll(() => {
  forget = pictures.add(draw);
});
afterAll(() => forget());

const pass = (seconds: number) => {
  // Three seconds outlast the 2.4 seconds of either clip, so what is read afterwards is its last
  // pose.
  for (let time = 0; time < seconds; time += 1 / 60) stage.step(1 / 60);
};

test('night falls over a place and all that stands in it, and the day comes back', () => {
  stage.reset();
  stage.run([node('backdrop', hours('farmyard'), node('barn', size(10, 10)))]);
  const place = stage.world.child('backdrop');
  const look = () => [place.child('barn').colour, place.child('sky').opacity];
  expect(look()).toEqual(['#ffffff', 0]);
  // The ground is a child too, so it needs the lower zIndex to stay behind the barn.
  expect(place.child('place').zIndex).toBeLessThan(place.child('barn').zIndex);
  void place.get(comSpSkeleton)?.play('nightfall');
  pass(3);
  const [night, sky] = look();
  expect(night).not.toBe('#ffffff');
  expect(sky).toBe(255);
  void place.get(comSpSkeleton)?.play('daybreak');
  pass(3);
  expect(look()).toEqual(['#ffffff', 0]);
});
