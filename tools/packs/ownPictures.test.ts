// The packs of several folders are in memory at once, and pictures are found by their names alone.
import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { draw } from '../../art/pictures/draw';
import { type Drawing, drawing, inside } from '../../art/pictures/svg';
import { things } from '../../art/pictures/things/things';

const files = import.meta.glob<{ drawings: Record<string, Drawing> }>('../src/**/art.ts', {
  eager: true,
});

const isShared = (name: string) => {
  try {
    return Boolean(draw(name));
  } catch {
    return false;
  }
};

test('no picture has the name of another one', () => {
  const known = new Map<string, string>();
  const taken = Object.values(files)
    .flatMap(({ drawings }) => Object.entries(drawings))
    .filter(([name, { svg }]) => {
      // Relatives may show the same picture.
      const other = known.get(name);
      known.set(name, svg);
      return isShared(name) || (other !== undefined && other !== svg);
    });
  expect(taken.map(([name]) => name)).toEqual([]);
});

/** Scenery as wide as the screen goes on beyond it. */
const isScenery = ({ width }: Drawing) => width >= 1000;

/** Whether something lies outside its frame, where it would be cut off. */
function isCut(picture: Drawing): boolean {
  // Shadows and roots may reach a little below the ground.
  const [aside, below] = [6, 12];
  const [wide, high] = [picture.width + 2 * aside, picture.height + aside + below];
  const { pixels, width, height } = new Resvg(
    drawing(wide, high, inside(picture, aside, aside)).svg,
    { fitTo: { mode: 'zoom', value: 0.5 }, font: { loadSystemFonts: false } },
  ).render();
  const solid = (x: number, y: number) => pixels[(y * width + x) * 4 + 3] > 100;
  for (let x = 0; x < width; x++) if (solid(x, 0) || solid(x, height - 1)) return true;
  for (let y = 0; y < height; y++) if (solid(0, y) || solid(width - 1, y)) return true;
  return false;
}

test('nothing is cut off at the edge of its picture', () => {
  const shared = Object.keys(things).map((name): [string, Drawing] => [name, draw(name)]);
  const own = Object.values(files).flatMap(({ drawings }) => Object.entries(drawings));
  const cut = [...shared, ...own].filter(
    ([, picture]) => !picture.goesOn && !isScenery(picture) && isCut(picture),
  );
  expect(cut.map(([name]) => name)).toEqual([]);
});
