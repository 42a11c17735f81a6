// Spells and the things of heroes and demons.
import type { Drawing } from '../draw';
import { written } from './parts';
import { at, box, cut, disc, line, lit, oval, shape, type Table, thing, times } from './shapes';

const star = (x: number, y: number, size: number, colour: string): string => {
  const points = Array.from({ length: 10 }, (_, i) => {
    const [radius, turn] = [i % 2 ? size * 0.45 : size, (i * Math.PI) / 5];
    return `${(x + Math.sin(turn) * radius).toFixed(1)} ${(y - Math.cos(turn) * radius).toFixed(1)}`;
  });
  return shape(`M${points.join('L')}z`, colour);
};

const starPlaces = [
  [[0, 0]],
  [
    [-16, 0],
    [16, 0],
  ],
  [
    [0, -16],
    [-17, 13],
    [17, 13],
  ],
  [
    [-16, -16],
    [16, -16],
    [-16, 16],
    [16, 16],
  ],
];

const ball = (count: number) =>
  thing(
    110,
    110,
    disc(0, -55, 54, '#ffe9a0', 'opacity=".35"'),
    disc(0, -55, 47, '#ffdd6b #f2a52c #d9802c'),
    starPlaces[count - 1]
      .map(([x, y]) => star(x, y - 53, count === 1 ? 22 : 14, '#fff8e0'))
      .join(''),
    oval(-16, -84, 17, 9, '#fff', 'opacity=".65" transform="rotate(-24 -16 -84)"'),
  );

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

/** A circle in four pieces that drift apart. */
function shards(whole: string): string {
  const piece = (path: string, x: number, y: number, turn: number) =>
    at(x, y, cut(path, whole), 0.95, turn);
  return (
    piece('M0 0L-30-90 20-170-10-260H260V40L150-10 90 30z', 10, -8, 3) +
    piece('M0 0L90 30 150-10 260 40V260H-50L-20 170-70 90z', 8, 10, -2) +
    piece('M0 0L-70 90-20 170-50 260H-260V-20L-160 20-90-20z', -10, 8, 3) +
    piece('M0 0L-90-20-160 20-260-20V-260H-10L20-170-30-90z', -8, -10, -3)
  );
}

const circle = (shapes: string) => thing(530, 530, at(0, -265, shapes));

/** Large, glowing, and no sharper than it needs to be. */
const soft = (drawing: Drawing): Drawing => ({ ...drawing, pixels: 1.1 });

export const magic: Table = {
  'spell-circle': () => soft(circle(rings('#ffdf7a', '#fff3c4'))),
  'spell-circle-broken': () => circle(shards(rings('#b79ad6', '#8a6ac0'))),
  'paper-charm': () =>
    thing(
      84,
      190,
      shape('M-36-186H36V-10L24-4 12-10 0-4-12-10-24-4-36-10z', lit('#ffd75e')),
      line('M-26-176H26V-24M-26-176V-24', '#d9473f', 3),
      written('敕令', 0, -128, 40, '#d9473f', 'down'),
      line('M0-78q-20 8 0 16t0 16-12 14M-14-84h28', '#d9473f', 5),
    ),
  'golden-staff': () =>
    thing(
      60,
      360,
      box(-12, -320, 24, 280, lit('#d9473f')),
      box(-17, -354, 34, 76, lit('#ffcf4a'), 9) + box(-17, -80, 34, 76, lit('#ffcf4a'), 9),
      times(2, (i) => line(`M-16 ${-294 + i * 248}H16M-16 ${-330 + i * 292}H16`, '#c98a2c', 4)),
      box(-8, -270, 5, 184, '#ff9d8f', 2),
    ),
  'golden-ball-1': () => ball(1),
  'golden-ball-2': () => ball(2),
  'golden-ball-3': () => ball(3),
  'golden-ball-4': () => ball(4),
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
