// Everyday things that stand beside people. They take the place of the icons of the same name and fill
// the same square.
import { type Drawing, shade } from '../svg';
import { plank } from './parts';
import { at, box, cut, disc, line, lit, oval, shape, type Table, thing, times } from './shapes';

/**
 * The common space of these things, 128 by 128. Shapes are drawn around x 0 and upward from y 0,
 * so what stands on the ground has its foot just above zero.
 */
const square = (...shapes: string[]): Drawing => thing(128, 128, ...shapes);

/**
 * A circle of two half arcs with its middle at 0, -62 and a radius of 56, so it spans y -118 to
 * -6. The ball uses it both as the outline to cut by and as the filled shape.
 */
const round = 'M-56-62a56 56 0 1 0 112 0a56 56 0 1 0-112 0z';
/**
 * Laid on after the cut, so nothing trims it: it has to fit within the circle by its own outline.
 */
const gloss = shape('M-40-84Q-28-108-4-110-18-96-30-76-40-70-40-84z', '#ffffff', 'opacity=".45"');

/**
 * The marks are cut by the outline, so they may run over the edge. The outer patches of the
 * football need this: set 50 from the middle, they reach about 66, past the radius of 56. The dark
 * crescent comes after the marks and shades them along with the ball.
 */
const ball = (colour: string, marks: string) =>
  square(
    oval(0, -7, 44, 7, '#4a2418', 'opacity=".2"'),
    cut(
      round,
      shape(round, lit(colour)) +
        marks +
        shape('M-60 0Q60 0 60-70 50-16-60-14z', shade(colour, -0.45), 'opacity=".25"'),
    ),
    gloss,
  );

/** A patch of a football, as far from the middle as told. */
const patch = (turn: number, away: number, size: number) =>
  at(0, -62, at(0, -away, shape('M0-17L16-5 10 14H-10L-16-5z', '#3a3f4a'), size, 180), 1, turn);

/**
 * Two soles lie on each other, the upper one a little smaller, so that a dark edge shows around
 * it; the strap covers both. The sandal is drawn upright around its own zero point, and the outer
 * call moves, enlarges and turns it as a whole.
 */
const slipper = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    shape(
      'M-17-50Q0-62 17-50 26-20 17 4 14 22 18 40 14 56 0 56T-18 40Q-14 22-17 4-26-20-17-50z',
      '#2c6f9e',
    ) +
      shape(
        'M-15-50Q0-60 14-51 22-22 14 3 11 22 15 38 12 51-1 51T-16 38Q-12 22-15 3-22-22-15-50z',
        lit('#7cc4ea'),
      ) +
      shape('M-25-24Q0-52 25-24L24 4Q0-20-24 4z', lit('#f2784b')) +
      line('M-18-20Q0-38 18-20', '#ffc0a0', 3),
    1.06,
    turn,
  );

/**
 * Where a thing has a shadow on the ground, it comes first so that the thing covers it. On the
 * alarm clock each of the twelve marks is drawn at the top and turned by i * 30 degrees about the
 * middle of the dial; those with i 0, 3, 6 and 9 are 9 long, the others 5.
 */
export const belongings: Table = {
  // The handle comes before the body, and the rim after both, so its ends vanish behind the rim at
  // y -90. The smaller dark oval within the rim makes the opening.
  bucket: () =>
    square(
      oval(0, -7, 44, 7, '#4a2418', 'opacity=".2"'),
      line('M-46-90Q-40-120 0-120T46-90', '#8e9aa6', 6) + box(-13, -125, 26, 10, lit('#f57f2c'), 5),
      shape('M-50-90H50L37-12Q36-5 28-5H-28Q-36-5-37-12z', lit('#4b9fd6')),
      line('M-45-56H45M-42-40H42', shade('#4b9fd6', -0.25), 4),
      oval(0, -90, 53, 12, lit('#8fd0f0')) + oval(0, -89, 44, 8, '#256a96 #4f9cc4'),
      oval(-12, -87, 20, 3.5, '#d9f2fb', 'opacity=".8"'),
    ),
  'soccer-ball': () =>
    ball(
      '#f0f2f5',
      line(
        times(5, (i) => {
          // The angle 1.2566 is a fifth of a full turn in radians, the same 72 degrees by which
          // the outer patches are turned, so every seam points at a patch. Sine serves for x and
          // minus cosine for y, which makes i 0 point straight up. For i 1 the seam runs from 17.1
          // -67.6 to 38.0 -74.4, that is from 18 to 40 units off the middle.
          const [sin, cos] = [Math.sin(i * 1.2566), Math.cos(i * 1.2566)].map((one) => one);
          return `M${(sin * 18).toFixed(1)} ${(-62 - cos * 18).toFixed(1)}L${(sin * 40).toFixed(1)} ${(-62 - cos * 40).toFixed(1)}`;
        }),
        '#8d97a5',
        3,
      ) +
        patch(180, 0, 1.15) +
        times(5, (i) => patch(i * 72, 50, 1.15)),
    ),
  basketball: () =>
    ball(
      '#ee8434',
      line('M-56-62H56M0-118V-6M-42-104Q-8-62-42-20M42-104Q8-62 42-20', '#6d3318', 4),
    ),
  'thong-sandal': () => square(slipper(0, -62, -34)),
  // Wheels and handle come before the case, which covers their inner ends: the case reaches from y
  // -100 to -10, so the wheels show only below it and the handle only above.
  luggage: () =>
    square(
      oval(0, -6, 42, 6, '#4a2418', 'opacity=".2"'),
      line('M-18-98V-122H18V-98', '#7d8a96', 6),
      disc(-26, -9, 7, '#35333d') + disc(26, -9, 7, '#35333d'),
      plank(-40, -100, 80, 90, '#3f8fd0', 12),
      line('M-22-86V-24M-7-86V-24M8-86V-24M23-86V-24', shade('#3f8fd0', -0.2), 4),
      at(16, -66, box(-15, -11, 30, 22, '#ffcf5c', 4) + disc(0, 0, 6, '#f2584a'), 1, -12),
    ),
  'alarm-clock': () =>
    square(
      oval(0, -6, 40, 6, '#4a2418', 'opacity=".2"'),
      line('M-30-18L-40-6M30-18L40-6', '#8a2a2a', 10),
      line('M0-104V-120', '#8a2a2a', 6) + disc(0, -121, 6, '#ffcf5c'),
      at(-32, -102, shape('M-20 6A20 20 0 0 1 20 6z', lit('#ffcf5c')), 1, -34) +
        at(32, -102, shape('M-20 6A20 20 0 0 1 20 6z', lit('#ffcf5c')), 1, 34),
      disc(0, -56, 48, lit('#e8503f')) + disc(0, -56, 37, '#ffffff #f1ead8'),
      times(12, (i) => at(0, -56, box(-1.5, -33, 3, i % 3 ? 5 : 9, '#6d4a3a', 1), 1, i * 30)),
      line('M0-56V-78M0-56L15-47', '#35333d', 5) + disc(0, -56, 5, '#e8503f'),
    ),
  // The lid and the front meet at y -84. The tape is one shape across both, bending at that edge,
  // and so has to come after them.
  package: () =>
    square(
      oval(0, -7, 54, 7, '#4a2418', 'opacity=".2"'),
      shape('M-54-84L-40-108H40L54-84z', lit('#ebc591')),
      box(-54, -84, 108, 78, lit('#d9a566'), 4),
      shape('M-10-108H10L12-84V-54H-12V-84z', '#f4dcb4'),
      box(20, -40, 26, 20, '#fffaf0', 3) + line('M25-33H41M25-27H36', '#b9a58a', 3),
    ),
  // The paper balls come before the basket, which hides their lower parts and makes them seem to
  // lie inside. The rim is last and covers the upper edge of the basket.
  wastebasket: () =>
    square(
      oval(0, -7, 42, 7, '#4a2418', 'opacity=".2"'),
      disc(-14, -100, 15, '#fffdf5 #dcd7ca') +
        disc(14, -104, 17, '#ffffff #d5dee5') +
        disc(2, -94, 14, '#ffe9a8 #e5c470'),
      shape('M-46-94H46L36-10Q35-4 28-4H-28Q-35-4-36-10z', lit('#58b08c')),
      line('M-28-82L-22-16M-9-82L-7-16M10-82L8-16M29-82L23-16', shade('#58b08c', -0.25), 5),
      box(-50, -98, 100, 12, lit('#8fd6b8'), 6),
    ),
  // The two clasps mirror each other: they span x -38 to -22 and 22 to 38. They are drawn after
  // lid and case because they cross the seam between them.
  toolbox: () =>
    square(
      oval(0, -7, 56, 7, '#1d1a22', 'opacity=".25"'),
      line('M-22-88V-104Q-22-110-14-110H14Q22-110 22-104V-88', '#4a4450', 9),
      plank(-58, -70, 116, 64, '#d8412f', 8),
      shape('M-58-64L-46-92H46L58-64z', lit('#f0604a')) + line('M-42-86H42', '#ff9a86', 3),
      times(2, (i) => box(i ? 22 : -38, -74, 16, 22, lit('#d5dee5'), 4)),
      box(-14, -42, 28, 16, '#ffcf5c', 3),
    ),
  // Drawn upright with the zero point in the head, then moved and turned by -42 degrees as one
  // piece. Handle and grip both end at y 114, so changing the length of one means changing the
  // other.
  hammer: () =>
    square(
      at(
        -22,
        -94,
        box(-8, 6, 16, 108, lit('#c98a4b'), 7) +
          box(-9, 70, 18, 44, lit('#d8412f'), 8) +
          shape('M-16-14H12Q34-14 48 8 22 2 12 12H-16z', lit('#aab6c2')) +
          box(-24, -10, 12, 18, '#7d8a96') +
          box(-42, -19, 22, 36, lit('#c3ccd6'), 6),
        1,
        -42,
      ),
    ),
  // The parts share one upright space that is shrunk to 0.8 and turned by 24 degrees at the end.
  // The strings come last, over the sound hole, and stop at y 40, on the bridge that spans 38 to
  // 44. The pegs sit in pairs at y -80, -73 and -66.
  guitar: () =>
    square(
      at(
        -6,
        -54,
        box(-6, -66, 12, 74, lit('#7a4a2a'), 3) +
          box(-10, -84, 20, 22, lit('#5f371e'), 4) +
          times(
            3,
            (i) => disc(-13, -80 + i * 7, 3, '#ffcf5c') + disc(13, -80 + i * 7, 3, '#ffcf5c'),
          ) +
          shape(
            'M0-10C22-14 30 0 22 14 38 22 40 60 0 60S-38 22-22 14C-30 0-22-14 0-10z',
            lit('#e09a45'),
          ) +
          shape(
            'M0-4C17-8 24 2 16 15 32 24 32 54 0 54S-32 24-16 15C-24 2-17-8 0-4z',
            '#f0b464',
            'opacity=".6"',
          ) +
          disc(0, 16, 11, '#4a2a1a') +
          box(-14, 38, 28, 6, '#5f371e', 2) +
          line('M-3-64V40M3-64V40', '#fff3d6', 1.3),
        0.8,
        24,
      ),
    ),
};
