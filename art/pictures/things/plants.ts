// Plants, fields and water.
import { shadow } from './parts';
import { at, box, disc, line, lit, oval, shape, type Table, thing, times } from './shapes';

/**
 * Builds upright from the foot and tilts the whole at the end. Whole segments of 54 are stacked,
 * so 290 yields five and a stalk of 270. A height below 54 would yield none, yet the four tufts
 * would still be drawn.
 */
const stem = (x: number, height: number, lean: number): string =>
  at(
    x,
    0,
    times(Math.floor(height / 54), (i) => box(-8, -54 * (i + 1), 16, 51, lit('#6fb04a'), 5)) +
      times(4, (i) => {
        // At height 290 the tufts sit at -130.5, -174, -217.5 and -261, so the highest stays on
        // the 270 that is really drawn.
        const y = -height * (0.45 + i * 0.15);
        const side = i % 2 ? 1 : -1;
        // Blades of a tuft lie 26 degrees apart. Subtracting from 200 on the left side reflects
        // the right side's angles, since 180 - (-20 + turn) equals 200 - turn.
        return [0, 26, 52]
          .map((turn) =>
            at(
              0,
              y,
              shape('M0 0Q26-16 58-4 30 10 0 0z', lit('#7fc24f')),
              1,
              side > 0 ? -20 + turn : 200 - turn,
            ),
          )
          .join('');
      }),
    1,
    lean,
  );

/**
 * Scale and turn both work from the blade's foot at (0, 0), so a leaf can be resized or swung
 * without coming loose from its stem. The vein starts slightly inside the blade.
 */
const leaf = (x: number, y: number, turn: number, scale = 1): string =>
  at(
    x,
    y,
    shape('M0 0Q14-40 62-36 70-4 30 8 8 10 0 0z', lit('#6cc04a')) +
      line('M6-4Q30-16 54-28', '#3f8f3c', 3),
    scale,
    turn,
  );

/**
 * The river spreads the result of thing and sets pixels after it, so 0.8 wins over any value
 * already there; put before the spread, it could be overwritten. In the pine, the foliage pads
 * follow the branches, and a pad's lighter patch is moved up and left by a share of its size.
 */
export const plants: Table = {
  // Straws are scattered by remainders of the index: i = 7 starts at (14, -102) and runs 14 right
  // and 26 up. Those with i divisible by 3 are the light ones.
  haystack: () =>
    thing(
      230,
      170,
      shadow(220),
      shape('M-108-10Q-112-90-50-144 0-180 48-144 112-90 108-10z', lit('#f0c24e')),
      times(13, (i) =>
        line(
          `M${-84 + i * 14} ${-24 - (i % 4) * 26}l${i % 2 ? 14 : -12} ${-20 - (i % 3) * 6}`,
          i % 3 ? '#d29a2c' : '#ffe28a',
          5,
        ),
      ),
    ),
  // Blossoms step 26 from -52 to 52; the odd ones are white and sit 24 higher.
  bush: () =>
    thing(
      190,
      100,
      shadow(170),
      disc(-46, -44, 38, lit('#6fae3f')) +
        disc(44, -42, 36, lit('#62a138')) +
        disc(0, -52, 44, lit('#7dbb4a')) +
        oval(0, -26, 84, 20, lit('#6fae3f')),
      times(5, (i) => disc(-52 + i * 26, -38 - (i % 2) * 24, 5, i % 2 ? '#fff' : '#ff8fb0')),
    ),
  // Feet 48 apart with leans of -5, 1 and 6 degrees let the tops spread out while the clump stays
  // narrow below.
  bamboo: () => thing(290, 380, stem(-44, 330, -5) + stem(4, 360, 1) + stem(52, 290, 6)),
  // The stem comes before the leaves, so their feet lie on top of it, and the two tendrils are
  // painted last.
  beanstalk: () =>
    thing(
      240,
      560,
      line('M0-4Q-50-80 0-150T0-290 6-430 0-540', '#3f8f3c', 26) +
        line('M-4-4Q-54-80-4-150T-4-290 2-430-4-540', '#7dcc55', 10),
      leaf(-16, -70, 190) +
        leaf(6, -140, -10, 1.1) +
        leaf(-10, -214, 200, 1.1) +
        leaf(18, -300, -20) +
        leaf(-2, -372, 195) +
        leaf(14, -440, -10, 0.9) +
        leaf(0, -500, 200, 0.8),
      line('M6-190Q70-190 56-226T30-216', '#5aa845', 6) +
        line('M0-400Q-62-410-52-440T-26-428', '#5aa845', 6),
    ),
  // One leaf is unturned and the other turned by 160 degrees, not 180, which lifts the left one.
  sprout: () =>
    thing(
      110,
      100,
      shape('M-50-4Q-40-26 0-26T50-4z', lit('#8a5434')),
      line('M0-24V-60', '#5aa845', 9),
      leaf(0, -56, 0, 0.7),
      leaf(0, -56, 160, 0.7),
    ),
  // Wide and soft.
  river: () => ({
    ...thing(
      420,
      130,
      shape(
        'M-206-96Q-140-136-60-104T90-108 206-92V-30Q140-4 60-26T-100-20-206-40z',
        '#8fdcf5 #3f9fd8',
      ),
      line(
        'M-180-76q20-14 40 0t40 0M-40-62q20-14 40 0t40 0M80-80q20-14 40 0t40 0M-120-42q20-12 40 0t40 0M40-42q20-12 40 0t40 0',
        '#e8faff',
        6,
      ),
    ),
    pixels: 0.8,
  }),
  'pine-tree': () =>
    thing(
      360,
      300,
      line(
        'M-40-6Q-20-90-50-150T10-250M-36-130Q20-150 70-160M-44-160Q-90-170-110-190',
        '#8a5a48',
        24,
      ),
      line('M-46-6Q-28-90-58-150', '#b08068', 7),
      [
        [-110, -204, 48],
        [70, -176, 62],
        [10, -262, 70],
      ]
        .map(
          ([x, y, size]) =>
            oval(x, y, size * 1.25, size * 0.44, lit('#3f8f6a')) +
            oval(x - size * 0.2, y - size * 0.14, size * 0.8, size * 0.22, '#6fbf8f'),
        )
        .join(''),
    ),
};
