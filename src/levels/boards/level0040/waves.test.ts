/*
 * Tries every pose of every hero on every shadow of a wave and expects the hits to be exactly the
 * wave's answer. Outlines come as flat number lists, become points, and are shifted about over the
 * shadow, since a player's drop is not exact either.
 */
import { expect, test } from 'vitest';
import { type Point, polygonContains } from '../../../stage/geometry';
import { outlines } from './outlines';
import { waves } from './waves';

/**
 * Two numbers make one point; side -1 mirrors, so 3, 4 becomes x -3, y 4.
 */
const points = (numbers: number[], side = 1): Point[] =>
  Array.from({ length: numbers.length / 2 }, (_, i) => ({
    x: side * numbers[2 * i],
    y: numbers[2 * i + 1],
  }));

/** Whether the outline lies inside the shadow anywhere near its middle. */
function fits(body: Point[], shadow: Point[]): boolean {
  const steps = Array.from({ length: 25 }, (_, i) => (i - 12) * 5);
  return steps.some((x) =>
    steps.some((y) =>
      polygonContains(
        shadow,
        body.map((one) => ({ x: one.x + x, y: one.y + y })),
      ),
    ),
  );
}

test.each(Object.entries(waves))('in %s each shadow has one hero in one pose', (_, wave) => {
  const found = wave.forms.flatMap((forms) =>
    forms.flatMap((pose) =>
      wave.spots
        .filter((spot) =>
          fits(
            points(outlines[pose].body),
            points(outlines[spot.pose].shadow, spot.mirrored ? -1 : 1),
          ),
        )
        .map(({ name }) => [name, pose]),
    ),
  );
  // The order counts too: hits follow the heroes in forms, not the spots.
  expect(found).toEqual(wave.answer);
});
