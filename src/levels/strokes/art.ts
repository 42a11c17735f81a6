// The big characters, their parts one by one, and the characters that hide in them.

import { type Drawing, later } from '../../../art/pictures/svg';
import { allOf, inked } from '../../../art/strokes/cut';
import { clamp } from '../../stage/geometry';
import { places } from './places';
import { cutsOf, hiddenIn } from './read';
import { tables } from './tables';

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
  for (const { character, sets, isNeat } of hiddenIn(data)) {
    // Large for a second, small ever after.
    draw(character, () => {
      const look = { colour: found, rim: '#fffaf0', weight, flat: true };
      const lifted = inked(data, sets[0], side, look);
      if (!isNeat && !data.neat?.includes(character)) return later({ ...lifted, pixels: 0.85 });
      const cuts = allOf(character);
      const strokes = cuts.split(' ').map((_, i) => i + 1);
      const write = (size: number) => inked({ ...data, character, cuts }, strokes, size, look);
      const { width, height } = write(side);
      const zoom = Math.min(lifted.width / width, lifted.height / height);
      // In the place of its parts, and about as large.
      const neat = write(side * clamp(zoom, 0.4, 0.55));
      return later({ ...neat, x: lifted.x, y: lifted.y, pixels: 0.85 });
    });
  }
}
