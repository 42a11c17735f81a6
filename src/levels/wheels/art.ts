// Pages of a comic book, the panel that nobody has drawn yet, and the marks of a red pencil.
import { place } from '../../../art/pictures/places/place';
import { type Drawing, drawing, shade } from '../../../art/pictures/svg';
import { written } from '../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  faint,
  glow,
  line,
  shape,
  thing,
  times,
} from '../../../art/pictures/things/shapes';

/**
 * Triangles that meet at 0,0. Each takes half of its share of the circle and leaves the other half
 * open: with 18 rays that is 10 degrees of colour and 10 of gap.
 */
const rays = (colour: string, count: number, far: number): string =>
  times(count, (i) => {
    // `turn` is a part of one share: 0 is where a ray begins, 0.5 where it ends.
    const edge = (turn: number) => {
      const angle = ((i + turn) * 2 * Math.PI) / count;
      return `${Math.round(Math.cos(angle) * far)} ${Math.round(Math.sin(angle) * far)}`;
    };
    return shape(`M0 0L${edge(0)}L${edge(0.5)}z`, colour);
  });

/** Rays from the middle and printed dots towards the corners. */
const page = (colour: string) => () =>
  place(
    box(-500, -900, 1000, 1800, colour),
    `<clipPath id="page"><rect x="-500" y="-900" width="1000" height="1800"/></clipPath>`,
    `<g clip-path="url(#page)">${rays(shade(colour, 0.22), 18, 1100)}</g>`,
    faint(
      0.5,
      times(36, (row) =>
        times(20, (i) => {
          // Every other row is shifted by 25, half the step of 50, so that the dots interlock. The
          // last dot of a shifted row would lie at 500, on the very edge, and is left out by the
          // test for 480.
          const [x, y] = [i * 50 - 475 + (row % 2) * 25, row * 50 - 875];
          // Dividing x by 0.62 makes the empty middle a tall oval. Dots start at a distance of 420
          // and grow by 1 for every 32, up to 15. As those of 2 or less are dropped, the first
          // ones show beyond 484, which is 300 to the side but 484 up or down.
          const size = Math.min(15, Math.max(0, (Math.hypot(x / 0.62, y) - 420) / 32));
          return size > 2 && x < 480 ? disc(x, y, Math.round(size), shade(colour, -0.16)) : '';
        }),
      ),
    ),
    glow(0, -60, 480, '#ffffff', 0.4),
  );

/**
 * The mark is drawn twice, dark and 34 wide, then yellow and 22 wide, which leaves a rim of 6 on
 * each side. The dot keeps the same rim with 17 and 11. Rays of 320 reach past the farthest
 * corner, about 238 away, and are clipped to the panel.
 */
const question = () =>
  drawing(
    362,
    264,
    box(0, 0, 362, 264, '#9a6be0 #6a3fb5') +
      `<clipPath id="q"><rect width="362" height="264"/></clipPath><g clip-path="url(#q)"><g transform="translate(181 110)">${rays('#8556cf', 14, 320)}</g></g>` +
      line('M142 84a40 40 0 1 1 58 36q-19 10-19 34', '#4a2590', 34) +
      line('M142 84a40 40 0 1 1 58 36q-19 10-19 34', '#ffe27a', 22) +
      disc(181, 190, 17, '#4a2590') +
      disc(181, 190, 11, '#ffe27a'),
  );

/**
 * The white stroke must come first: 30 under 18 leaves an edge of 6 around the colour, so that the
 * mark stands out on any picture.
 */
const pencil = (path: string, colour: string) =>
  drawing(130, 130, line(path, '#ffffff', 30) + line(path, colour, 18));

/** A wheel is round: its lines turn away above and below. */
const wheelShade = () =>
  drawing(
    100,
    100,
    `<linearGradient id="w" x1="0" y1="0" x2="0" y2="1">${[
      [0, 0.5],
      [0.14, 0.2],
      [0.36, 0],
      [0.64, 0],
      [0.86, 0.18],
      [1, 0.46],
    ]
      .map(([at, dark]) => `<stop offset="${at}" stop-color="#a8541c" stop-opacity="${dark}"/>`)
      .join('')}</linearGradient><rect width="100" height="100" fill="url(#w)"/>`,
  );

/** All that is seen of a black cat in the dark. */
const catEyes = () => {
  // `x` is the middle of an eye; both lids run from 26 left of it to 26 right of it.
  const eye = (x: number) =>
    shape(`M${x - 26} 30Q${x} 2 ${x + 26} 30Q${x} 58 ${x - 26} 30z`, '#fff27a #b8e04a') +
    shape(`M${x} 10Q${x + 9} 30 ${x} 50Q${x - 9} 30 ${x} 10z`, '#1c1a24');
  return drawing(140, 60, eye(34) + eye(106));
};

/** Drivers read it too. */
const schoolSign = () =>
  thing(
    150,
    170,
    box(-6, -90, 12, 90, '#8d98a5>#c9d2da>#7f8a97', 4),
    box(-73, -168, 146, 104, '#2c6fb5', 12),
    box(-67, -162, 134, 92, '#4f97e0 #3a7fcb', 9),
    written('前方学校', 0, -138, 31, '#ffffff'),
    written('请慢行', 0, -96, 38, '#ffe45c'),
  );

/** It has seen better days. */
const brokenScale = () =>
  thing(
    150,
    74,
    line('M-34-26l12-12-14-10 16-10M30-24l14-12-14-10 16-12', '#8d98a5', 6),
    box(-66, -26, 132, 26, '#5f7f9c #45617a', 9),
    at(0, -54, box(-58, -9, 116, 16, '#cfe0ec #9db6c8', 7), 1, -9),
    disc(0, -13, 10, '#ffffff'),
    line('M0-13L7-18', '#d9402f', 4),
  );

/** Where a star can still come. */
const starPlace = () => {
  const points = Array.from({ length: 10 }, (_, i) => {
    // Ten points, 36 degrees apart, lie in turn 46 and 22 from the middle. Taking off a quarter
    // turn puts the first tip on top, since y grows downwards here.
    const [far, angle] = [i % 2 ? 22 : 46, (i * Math.PI) / 5 - Math.PI / 2];
    return `${Math.round(50 + far * Math.cos(angle))} ${Math.round(52 + far * Math.sin(angle))}`;
  });
  return drawing(100, 100, shape(`M${points.join('L')}z`, '#e6cfa0'));
};

/** A room without any light, or a town. */
const lightsOut = (...more: string[]) =>
  place(box(-500, -900, 1000, 1800, '#16142a #0a0913'), faint(0.5, more.join('')));
const darkRoom = () =>
  lightsOut(
    box(-260, -150, 190, 170, '#232042', 6),
    line('M-165-150V20M-260-65H-70', '#0f0e1c', 8),
    box(60, 20, 250, 130, '#1f1b36', 30),
    box(-500, 170, 1000, 700, '#1b1830'),
  );
/**
 * Nine houses, 92 wide and 112 apart, leave gaps of 20. The remainder makes the roofs uneven but
 * the same at every drawing: -60, -127, -64 and so on. The 27 windows are three rows of nine, each
 * 18 in from the left wall of its house.
 */
const darkTown = () =>
  lightsOut(
    times(9, (i) => box(i * 112 - 500, -60 - ((i * 67) % 130), 92, 700, '#262346', 4)),
    times(27, (i) => box((i % 9) * 112 - 482, 20 + Math.floor(i / 9) * 56, 22, 28, '#100f1f', 2)),
  );

/**
 * All are drawn once, when the module loads. A panel names its place without "backdrop-", which
 * panel.ts puts in front.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-comic-yellow': page('#ffc93c')(),
  'backdrop-comic-blue': page('#4fa3e8')(),
  'backdrop-comic-orange': page('#ff9a4d')(),
  'backdrop-comic-pink': page('#f58fb0')(),
  'backdrop-dark-room': darkRoom(),
  'backdrop-dark-town': darkTown(),
  'school-sign': schoolSign(),
  'broken-scale': brokenScale(),
  'cat-eyes': catEyes(),
  'star-place': starPlace(),
  'strip-question': question(),
  'verdict-right': pencil('M22 70L52 100L108 28', '#e0362c'),
  'verdict-wrong': pencil('M28 28L102 102M102 28L28 102', '#e0362c'),
  'wheel-shade': wheelShade(),
};
