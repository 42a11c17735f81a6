// Things of old lanes.
import { bloom, plank, shadow, written } from './parts';
import { box, disc, glow, line, lit, oval, shape, type Table, thing, times } from './shapes';

/**
 * Positions here are tuned by hand to neighbouring shapes. The eight pegs of the washing line are
 * four pairs, one pair per garment, so moving a garment means moving its two numbers. The fan's
 * ribs follow half a sine wave: i = 0 ends at (-52, -118), i = 4 at (0, -166) and i = 8 near (52,
 * -118), matching the rounded leaf. The jar's label is a square turned about its own centre (0,
 * -70), where its character is also centred.
 */
export const lane: Table = {
  // The parts overlap on purpose: the shoulder starts at -128, below the body's top at -136, and
  // the stopper reaches 4 units into the shoulder, so no gap opens between them. The handle begins
  // and ends at x 36, the body's right edge.
  thermos: () =>
    thing(
      130,
      190,
      shadow(80),
      box(-36, -136, 72, 126, lit('#d9473f'), 14) + box(-38, -22, 76, 14, lit('#c3ccd3'), 5),
      shape('M-36-128Q-30-160-16-164H16Q30-160 36-128z', lit('#dfe5ea')),
      box(-15, -184, 30, 24, lit('#e0b27a'), 6),
      line('M36-116Q60-112 56-84T36-58', '#c3ccd3', 8),
      bloom(-6, -84, 10, '#ffb3c4') +
        bloom(12, -54, 7, '#fff') +
        shape('M-20-62q-8-14-2-20q12 6 2 20z', '#8fdc7a'),
    ),
  'enamel-mug': () =>
    thing(
      136,
      100,
      line('M32-74Q62-70 56-46T30-24', '#2f5fa8', 9),
      box(-44, -90, 80, 86, lit('#fffaf0'), 10) + box(-47, -94, 86, 9, '#2f5fa8', 4),
      bloom(-4, -46, 11, '#e4574c') + line('M-28-18H20', '#2f5fa8', 4),
    ),
  'enamel-basin': () =>
    thing(
      190,
      80,
      shape('M-82-60L-58-10Q-54-4-44-4H44Q54-4 58-10L82-60z', lit('#fffaf0')),
      oval(0, -62, 90, 14, '#d9473f') + oval(0, -62, 82, 10, '#cfe9f2'),
      bloom(-22, -30, 9, '#ff8fb0') +
        bloom(20, -28, 9, '#ff8fb0') +
        shape('M-6-26q6-14 12 0z', '#57a773'),
    ),
  'coal-briquettes': () =>
    thing(
      150,
      110,
      times(3, (i) => {
        // Two briquettes below and one above, resting in the middle. The upper one must stay last,
        // since it is painted over the faces of the others. The count given to times has to match
        // this list: a fourth round would find no pair to unpack and throw.
        const [x, y] = [
          [-36, -28],
          [36, -28],
          [0, -72],
        ][i];
        // Hole 0 sits in the centre; holes 1 to 6 go round it in steps of 1.047 radians, about 60
        // degrees. The ring is 15 wide but 6 high to lie flat on the top face: k = 1 lands 13
        // right and 3 down, k = 3 straight up by 6.
        const holes = times(7, (k) =>
          disc(
            x + (k ? Math.sin(k * 1.047) * 15 : 0),
            y - 10 + (k ? Math.cos(k * 1.047) * 6 : 0),
            3,
            '#1d1a1f',
          ),
        );
        // The oval is centred on the box's upper edge and is exactly as wide, which turns the box
        // into a cylinder. The holes come last or the oval would hide them.
        return (
          box(x - 34, y - 10, 68, 34, lit('#4a444a'), 6) +
          oval(x, y - 10, 34, 13, '#625a60') +
          holes
        );
      }),
    ),
  'ice-lolly-box': () =>
    thing(
      190,
      164,
      shadow(180),
      plank(-84, -112, 168, 102, '#6fb7dc', 8),
      plank(-92, -130, 184, 28, '#fffaf0', 10),
      written('冰棍', 0, -58, 56, '#fff'),
      line('M-70-136Q0-160 70-136', '#d9473f', 8),
    ),
  'clay-jar': () =>
    thing(
      150,
      170,
      shadow(120),
      shape('M-30-140Q-74-110-68-64T-34-10H34Q64-20 68-64T30-140z', lit('#a8603a')),
      oval(0, -140, 36, 8, '#7d4029') + shape('M-30-150Q0-176 30-150L26-140H-26z', lit('#d9473f')),
      line('M-34-138H34', '#f4c766', 5) +
        box(-24, -94, 48, 48, '#fff3d6', 4, 'transform="rotate(45 0 -70)"') +
        written('酒', 0, -70, 40, '#c9473f'),
    ),
  'palm-fan': () =>
    thing(
      140,
      180,
      box(-7, -70, 14, 66, lit('#c98a4b'), 6),
      shape('M0-52Q-70-56-64-112T0-174Q60-168 64-112T0-52z', lit('#ecd08a')),
      times(9, (i) =>
        line(`M0-58L${-52 + i * 13} ${-118 - Math.sin((i / 8) * 3.14) * 48}`, '#c9a55a', 3),
      ),
      line('M0-52Q-70-56-64-112T0-174Q60-168 64-112T0-52', '#b8793e', 6),
    ),
  'oil-lamp': () =>
    thing(
      170,
      190,
      glow(0, -104, 82, '#ffd977', 0.8),
      shadow(76),
      box(-34, -18, 68, 11, lit('#b98052'), 5) +
        oval(0, -40, 32, 24, lit('#5b93b8')) +
        box(-14, -70, 28, 12, lit('#d9a25b'), 3),
      shape('M-14-70Q-36-100-12-128L-12-160H12V-128Q36-100 14-70z', '#eef8fb', 'opacity=".75"'),
      shape('M0-118q14 22 0 40q-14-18 0-40z', '#ffb13c') +
        shape('M0-100q6 12 0 21q-6-9 0-21z', '#fff3c4'),
    ),
  'washing-line': () =>
    thing(
      420,
      220,
      line('M-204-196Q0-168 204-196', '#8a6a4a', 5),
      shape('M-170-186h70l16 30-18 10v70h-66v-70l-18-10z', lit('#5b93d8')),
      shape('M-62-178h86v110h-86z', lit('#f7a8b8')) +
        bloom(-38, -142, 9, '#fff') +
        bloom(0, -108, 9, '#fff'),
      shape('M54-180h62l8 106h-30l-8-60-10 60H46z', lit('#f2b33d')),
      shape('M146-186h30v60q0 12 16 12v20h-34q-12 0-12-16z', lit('#e4574c')),
      times(8, (i) => box([-164, -112, -56, 16, 58, 108, 148, 170][i], -196, 7, 20, '#fff3d6', 2)),
    ),
  'low-bench': () =>
    thing(
      250,
      72,
      shadow(230),
      box(-104, -56, 18, 48, lit('#6b3a28'), 3) + box(86, -56, 18, 48, lit('#6b3a28'), 3),
      plank(-120, -68, 240, 20, '#a8653f', 6),
    ),
};
