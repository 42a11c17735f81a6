// Spells and the things of heroes and demons.
import type { Drawing } from '../svg';
import { at, box, disc, line, shape, type Table, thing, times } from './shapes';

/** Eight signs of three lines each around a star of two squares. */
const rings = (ink: string, soft: string): string =>
  disc(0, 0, 236, 'none', `stroke="${soft}" stroke-width="28" opacity=".35"`) +
  disc(0, 0, 236, 'none', `stroke="${ink}" stroke-width="8"`) +
  disc(0, 0, 158, 'none', `stroke="${ink}" stroke-width="6"`) +
  disc(0, 0, 88, 'none', `stroke="${ink}" stroke-width="5"`) +
  times(2, (i) => at(0, 0, line('M-112-112H112V112H-112z', ink, 5), 1, i * 45)) +
  times(8, (i) => {
    const sign = times(3, (row) => {
      const y = -222 + row * 19;
      const whole = (i >> row) & 1;
      return whole
        ? box(-34, y, 68, 11, ink, 3)
        : box(-34, y, 29, 11, ink, 3) + box(5, y, 29, 11, ink, 3);
    });
    return at(0, 0, sign, 1, i * 45 + 22.5);
  });

const circle = (shapes: string) => thing(530, 530, at(0, -265, shapes));

/** Large, glowing, and no sharper than it needs to be. */
const soft = (drawing: Drawing): Drawing => ({ ...drawing, pixels: 1.1 });

export const magic: Table = {
  'spell-circle': () => soft(circle(rings('#ffdf7a', '#fff3c4'))),
  'ride-cloud': () =>
    thing(
      240,
      110,
      shape(
        'M-84-12A34 34 0 0 1-90-72 42 42 0 0 1-16-92 40 40 0 0 1 54-82 32 32 0 0 1 92-28Q112-26 114-8 100-14 84-12z',
        '#fff8dc #ffd98a',
      ),
      line('M-66-38q8-22 28-12t-2 22M14-44q10-24 32-12t-4 26', '#f2a95c', 7),
    ),
};
