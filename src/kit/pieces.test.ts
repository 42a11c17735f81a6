/*
 * Tries the traits for strokes, the change between rim and no rim, and the wiggle on real nodes.
 * The drawing function is added before the first test, since the traits ask for a picture's
 * measures as soon as a node is instantiated, and it is taken out again after the last.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { draw } from '../../art/pictures/draw';
import { Sprite } from '../stage/looks';
import { pictures } from '../stage/pictures';
import { instantiate, node, turn } from '../stage/scene';
import { stage } from '../stage/stage';
import { brush, fit, looseInSquare, loosen, strokes, strokesInSquare } from './pieces';
import { wiggle } from './wiggle';

let forget: () => void;
beforeAll(() => {
  forget = pictures.add(draw);
});
afterAll(() => forget());

test('strokes lie where their character has them', () => {
  const [above, below] = ['0-2', '3-6'].map((which) =>
    instantiate(node(which, strokes('花', which, 200, 10, 20))),
  );
  // The zoom is 200 / 256 and the middle lies at 20, so these strokes must be drawn more than 25.6
  // units above the middle of the character.
  expect(above.y).toBeGreaterThan(40);
  expect(below.y).toBeLessThan(0);
});

test('a part that leaves gets a rim, with all the parts it holds, and loses it when it is back', () => {
  const part = instantiate(
    node(
      'sun',
      strokes('明', '0-3'),
      node('moon', strokesInSquare('明', '4-7')),
      node('whole', brush('花')),
      node('rim', looseInSquare('明/0-3')),
    ),
  );
  const shown = () => [part, ...part.children].map((one) => one.get(Sprite)?.picture);
  loosen(part);
  expect(shown()).toEqual(['loose:明/0-3', 'loose:明/4-7', 'loose:花', 'loose:明/0-3']);
  fit(part);
  expect(shown()).toEqual(['part:明/0-3', 'part:明/4-7', 'loose:花', 'loose:明/0-3']);
});

test('a piece that wiggles ends as it lay, and comes to no harm when it is called twice', () => {
  stage.reset();
  stage.run([node('leaf', turn(30))]);
  const leaf = stage.world.child('leaf');
  wiggle(leaf);
  // The swing takes five steps of 0.1 seconds, so 60 frames see it through. Had the second call
  // counted, its 50 degrees would break the limits of 25 and 35.
  const angles = Array.from({ length: 60 }, (_, frame) => {
    if (frame === 10) wiggle(leaf, 50);
    stage.step(1 / 60);
    return leaf.angle;
  });
  expect([Math.min(...angles), Math.max(...angles), leaf.angle]).toEqual([25, 35, 30]);
});
