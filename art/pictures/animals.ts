// Animals that look to the right, each also with shut and with dizzy eyes: "dog", "dog-shut",
// "dog-dizzy".
import type { Drawing } from './draw';
import { iconShapes } from './icons';
import { drawing } from './svg';

/** Where the eyes of the icon are, and the colour around them. */
const eyes: Record<string, [x: number, y: number, skin: string][]> = {
  dog: [
    [35.5, 40.5, '#ffd2b1'],
    [65, 39, '#d27856'],
  ],
  cat: [[42, 39.5, '#ffb800']],
  pig: [
    [23, 60, '#ffd2b1'],
    [52.7, 66, '#ffd2b1'],
  ],
  bird: [[32, 43.6, '#36b4e1']],
  rabbit: [[56.8, 58.8, '#dfdfdf']],
  mouse: [[43, 57.5, '#dfdfdf']],
  ox: [[26, 36, '#865b52']],
  rooster: [[37, 34.5, '#ff6157']],
};

const lines = { shut: 'M-5 0Q0 5 5 0', dizzy: 'M-4-4L4 4M4-4L-4 4' };

/** Icons of animals look to the left. */
const mirrored = (shapes: string): Drawing =>
  drawing(128, 128, `<g transform="translate(128 0) scale(-1 1)">${shapes}</g>`);

function withEyes(name: string, line: string): Drawing {
  const drawn = eyes[name].map(
    ([x, y, skin]) => `<g transform="translate(${x} ${y})"><circle r="6.5" fill="${skin}"/>
      <path d="${line}" fill="none" stroke="#2d2a2a" stroke-width="3" stroke-linecap="round"/></g>`,
  );
  return mirrored(iconShapes(name) + drawn.join(''));
}

export const animals: Record<string, () => Drawing> = Object.fromEntries(
  Object.keys(eyes).flatMap((name) => [
    [name, () => mirrored(iconShapes(name))],
    ...Object.entries(lines).map(([mood, line]) => [`${name}-${mood}`, () => withEyes(name, line)]),
  ]),
);
