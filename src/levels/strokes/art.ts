// The big characters, their parts one by one, and the characters that hide in them.

import { type Drawing, later } from '../../../art/pictures/svg';
import { inked } from '../../../art/strokes/cut';
import { places } from './places';
import { cutsOf, hiddenIn } from './read';
import { tables } from './tables';

/** How large a character hangs on the board at the most, as a share of what it was in the big one. */
const onBoard = 0.3;

export const drawings: Record<string, Drawing> = {};

for (const [name, get] of Object.entries(places)) {
  Object.defineProperty(drawings, name, { get, enumerable: true });
}

for (const [level, data] of Object.entries(tables)) {
  const { ink, rim = '#fffaf0', weight = 30, taken, found = '#c8371f', square } = data;
  const [side] = square;
  const all = cutsOf(data).map((_, i) => i + 1);
  const draw = (name: string, make: () => Drawing) =>
    // Each is drawn when it is asked for.
    Object.defineProperty(drawings, `${level}-${name}`, { get: make, enumerable: true });
  draw('whole', () => inked(data, all, side, { colour: ink, rim, weight }));
  for (const part of all) {
    draw(`part${part}`, () =>
      inked(data, [part], side, { colour: taken, weight: weight + 8, flat: true }),
    );
  }
  for (const { character, sets } of hiddenIn(data)) {
    draw(character, () => {
      const look = { colour: found, rim: '#fffaf0', weight, flat: true };
      return later(inked(data, sets[0], side * onBoard, look));
    });
  }
}
