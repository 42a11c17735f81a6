// A pond in spring, a goose that wears its own character, and its eggs.
import { hills } from '../../../../art/pictures/places/land';
import { falling, water, willow } from '../../../../art/pictures/places/nature';
import { place } from '../../../../art/pictures/places/place';
import { cloud, mist, sky } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import {
  at,
  dice,
  disc,
  faint,
  line,
  lit,
  mirrored,
  oval,
  shape,
  standing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Shared by both halves of the beak and the knob above it, so one change recolours them together.
 */
const beak = '#f28a1c';
const red = '#e8402a';

/**
 * Both halves of the beak have their origin at the left end. The head sets that point at the hinge
 * and turns them about it, so a path moved away from 0,0 would swing off the face.
 */
const upper = shape('M0-14Q40-12 70 12Q72 22 60 22L0 20z', lit(beak));
const lower = shape('M0 0L54 4Q60 12 48 16Q18 24 0 18z', shade(beak, -0.16));

/** The neck and the head; the beak opens by so many degrees. */
const head = (open: number): Drawing => ({
  ...drawing(
    260,
    350,
    line('M70 350Q34 262 78 186Q104 132 100 84', '#cddbe4', 70) +
      line('M74 350Q40 262 82 186Q108 132 104 84', '#ffffff', 58) +
      (open > 0 ? shape('M146 74L190 84L184 110L146 100z', '#b8342c') : '') +
      at(144, 84, lower, 1, open) +
      at(144, 68, upper, 1, -open * 0.7) +
      oval(114, 72, 50, 42, '#ffffff #e6eef3') +
      disc(146, 44, 15, lit(beak)) +
      oval(104, 92, 12, 8, '#ffc2c2') +
      (open > 20
        ? line('M112 64Q122 50 133 62', '#2b2a33', 7)
        : disc(122, 60, 9, '#2b2a33') + disc(125, 57, 3, '#fff')),
  ),
  goesOn: true,
});

const body = drawing(
  400,
  250,
  shape(
    'M10 44Q50 74 96 82Q160 38 270 62Q384 90 374 154Q356 236 226 240Q92 240 54 158Q44 104 10 44z',
    '#ffffff #f3f8fb #cfe0ea',
  ) +
    line('M84 176Q130 222 210 216M104 196Q70 190 62 160', '#c3d5e0', 7) +
    written('鹅', 214, 146, 162, '#2f4756'),
);

const foot = {
  ...drawing(
    90,
    110,
    line('M44 0L40 60', red, 16) +
      shape('M40 50L4 98Q24 96 32 104Q44 96 56 104Q64 94 84 94z', lit(red)),
  ),
  goesOn: true,
};

const egg = drawing(
  64,
  80,
  oval(32, 44, 27, 34, '#ffffff #e4dccb') +
    oval(23, 30, 7, 11, '#ffffff') +
    disc(42, 52, 3, '#cbbfa6') +
    disc(26, 62, 2.5, '#cbbfa6') +
    disc(38, 34, 2.2, '#cbbfa6'),
);

/**
 * Fifteen straws start from x 14 to x 280 in steps of 19. The remainders of i vary height, bend
 * and colour, so the weave looks uneven and yet comes out the same each time.
 */
const nest = drawing(
  330,
  90,
  shape('M8 18Q30 88 165 88T322 18Q240 40 165 38T8 18z', '#b98a4c #7f5a2e') +
    times(15, (i) =>
      line(
        `M${14 + i * 19} ${26 + (i % 3) * 6}q${16 + (i % 4) * 5} ${18 + (i % 2) * 16} 34 ${22 + (i % 3) * 5}`,
        i % 2 ? '#d9ad69' : '#94693a',
        6,
      ),
    ),
);

/** Reeds and lotus leaves that hide whoever is small. */
const reeds = (seed: number): string => {
  // Two draws are made for a stalk, first its height and then its bend. One more draw in between
  // would change the stalks that follow.
  const chance = dice(seed);
  // Seven veins fan out from the stem to x -66 up to 66. The outermost two end at y 0, because at
  // -20 they would stick out of the oval, which is only about 18 high there.
  const leaf = (x: number, y: number, size: number) =>
    at(
      x,
      y,
      oval(0, 0, 78, 34, '#6fc47a #3f9a5c') +
        times(7, (i) => line(`M0 2L${-66 + i * 22} ${i % 6 === 0 ? 0 : -20}`, '#8fd894', 3)),
      size,
    );
  // The stalks come first, so the leaves and the lotus cover their feet. The seed also shifts the
  // flower: x 152 for seed 1 and 182 for seed 2, which mirroring turns into 218.
  return (
    times(17, (i) => {
      // Stalks stand from x 18 to 370 with their tips between y 18 and 92.
      const [x, top] = [18 + i * 22, 18 + chance() * 74];
      const bend = chance() * 40 - 20;
      // The bend moves only the tip, so a stalk rises straight from its foot. Every third one,
      // from the second on, carries a thick brown head that hangs 36 down from the tip.
      return (
        line(`M${x} 262Q${x} 150 ${x + bend} ${top}`, i % 2 ? '#4f9a4c' : '#78b956', 11) +
        (i % 3 === 1 ? line(`M${x + bend} ${top}v36`, '#8a5630', 19) : '')
      );
    }) +
    leaf(74, 214, 0.95) +
    leaf(320, 222, 0.9) +
    leaf(196, 236, 1.1) +
    standing('lotus', 122 + seed * 30, 222, 92)
  );
};

/**
 * The scene asks for these names, so a key changed here must change there too. The three heads are
 * the frames of the opening beak: at 14 degrees the eye is still round, while 30 is over the limit
 * of 20 and squeezes it to a line, with the upper half raised by 21 and the lower one dropped by
 * 30.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-goose-pond': place(
    sky('#86cdea #c9ecef #fbf6dc', 60),
    cloud(-60, -420, 1.1),
    hills(20, 60, '#b6dfc0 #94cda4'),
    hills(50, 26, '#97d08a #6fb46c', '#d6f2b0', 5, 2),
    mist(40, 90, '#fdfff2'),
    water(62, 900, '#bfeed9 #54bfa4 #1f8a86', '#f2fff8', 5),
    willow(-420, 120, 760, '#86c254', 4),
    falling(['#ffc4d4', '#ffe3ec'], 16, 6),
  ),
  'goose-head-0': head(0),
  'goose-head-1': head(14),
  'goose-head-2': head(30),
  'goose-body': body,
  'goose-foot': foot,
  'goose-egg': egg,
  'goose-nest': nest,
  'goose-reeds-1': drawing(400, 270, reeds(1)),
  'goose-reeds-2': drawing(400, 270, mirrored(400, reeds(2))),
  // What lies in front of the goose is under water.
  'goose-water': drawing(
    460,
    130,
    faint(
      0.32,
      shape(
        'M14 26Q64 8 120 20T240 18T350 20T446 26Q430 118 230 122Q40 118 14 26z',
        '#8fdcc6 #62c4ac',
      ),
    ) + line('M14 26Q64 8 120 20T240 18T350 20T446 26', '#f2fff8', 6),
  ),
};
