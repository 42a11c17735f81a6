// A sheet of white paper, and everything that ink can put on it.
import { part } from '../../../../art/pictures/glyphs';
import { crest, ink, type Point, pine, range, stroke } from '../../../../art/pictures/ink';
import { place } from '../../../../art/pictures/places/place';
import { type Drawing, drawing, inside, later } from '../../../../art/pictures/svg';
import {
  at,
  box,
  dice,
  disc,
  glow,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * The seal's character and the wet edge repeat this colour as text, so a new paper colour has to
 * be changed there as well.
 */
const paper = '#f7f5ef';
const chance = dice(9);
/**
 * Fibres start at least 20 inside the left and right edges of the sheet and 10 inside its top and
 * bottom. They run 10 to 40 to the right, so a long one that starts late can end just past the
 * edge. The three values are rolled in a fixed order, and another order would scatter them
 * differently.
 */
const fibres = times(120, () => {
  const [x, y, far] = [chance() * 960 - 480, chance() * 1780 - 890, 10 + chance() * 30];
  return stroke(
    [
      [x, y],
      [x + far * 0.5, y + (chance() - 0.5) * 12],
      [x + far, y + (chance() - 0.5) * 18],
    ],
    1.6,
    ink(0.05, '#8a7a5a'),
  );
});

/**
 * Ridge lines are listed from left to right, and a smaller y is higher. This one spans the full
 * width from -500 to 500, so no gap opens behind the ridges in front.
 */
const far = crest(
  [
    [-500, -150],
    [-400, -235],
    [-300, -190],
    [-170, -330],
    [-60, -240],
    [40, -300],
    [150, -200],
    [260, -235],
    [380, -150],
    [500, -190],
  ],
  46,
  3,
);
/**
 * Holds the highest point given for any ridge, -425. The mountain picture begins at -470, which
 * leaves 45 above it; a taller peak needs a taller picture.
 */
const middle = crest(
  [
    [-500, -190],
    [-420, -300],
    [-330, -270],
    [-250, -425],
    [-190, -330],
    [-130, -290],
    [-40, -170],
    [60, -130],
    [170, -70],
    [300, -50],
  ],
  60,
  8,
);
/**
 * Ends at x -10 while the ridge on the right begins at 70, both low down, which leaves an opening
 * 80 wide between them.
 */
const near = crest(
  [
    [-500, -60],
    [-430, -140],
    [-370, -120],
    [-300, -205],
    [-230, -110],
    [-150, -60],
    [-70, 0],
    [-10, 69],
  ],
  40,
  5,
);
const right = crest(
  [
    [70, 59],
    [130, 6],
    [210, -70],
    [280, -130],
    [350, -105],
    [420, -170],
    [500, -120],
  ],
  40,
  12,
);

/**
 * Later strings are painted over earlier ones, so the ridges go from the farthest to the nearest
 * and the pines come last. The same points serve the ink and the winter picture, so the outlines
 * agree when one replaces the other; isWhite reaches only the ranges, and the pines are alike in
 * both.
 */
const layers = (isWhite: boolean): string =>
  range(far, { tone: 0.42, foot: 20, seed: 2, colour: '#4a5660', isWhite }) +
  range(middle, { tone: 0.8, foot: 40, seed: 4, isWhite }) +
  range(right, { tone: 0.6, foot: 60, seed: 7, isWhite }) +
  range(near, { tone: 0.95, foot: 70, seed: 6, isWhite }) +
  pine(-318, -190, 70, 0.9, 3) +
  pine(-275, -165, 52, 0.8, 8) +
  pine(318, -112, 58, 0.75, 5);

const mountains: Drawing = { ...drawing(1000, 560, layers(false), -500, -470), pixels: 1.5 };

/**
 * Two wings that meet at the zero point and a short body across it. Size and turn apply to the
 * whole bird: the wings span 53, so at size 0.7 they span about 37.
 */
const bird = (x: number, y: number, size: number, turn: number): string =>
  at(
    x,
    y,
    stroke(
      [
        [-26, -9],
        [-12, -13],
        [0, 0],
      ],
      6,
      ink(0.9),
      0.6,
    ) +
      stroke(
        [
          [0, 0],
          [11, -15],
          [27, -13],
        ],
        6,
        ink(0.9),
        0.4,
      ) +
      stroke(
        [
          [-4, -3],
          [2, 3],
          [9, 5],
        ],
        6,
        ink(0.95),
        0.5,
      ),
    size,
    turn,
  );

/** Straw, bundled and cut off below. */
const straw = (width: number, height: number, count: number, seed: number): string => {
  // Every bundle rolls its own dice, so a change to one drawing leaves the others as they are.
  const roll = dice(seed);
  return times(count, (i) => {
    // Runs evenly from -1 at the left to 1 at the right: with 26 straws, i = 0 gives -1 and i = 25
    // gives 1. The count must be at least 2, or this divides by zero.
    const side = (i / (count - 1)) * 2 - 1;
    // Ragged ends, and shorter ones towards the sides. For a height of 80 a straw in the middle
    // reaches between 68.8 and 84.8, while an outermost one loses another 12 percent of that.
    const end = height * (0.86 + roll() * 0.2) * (1 - 0.12 * side * side);
    // The bundle is narrow at the top and spreads below: at a width of 92 the outer straws start
    // about 15 from the middle and end about 46 from it.
    return stroke(
      [
        [side * width * 0.16, 0],
        [side * width * 0.4, end * 0.5],
        [side * width * 0.5 + (roll() - 0.5) * 5, end],
      ],
      width * (0.07 + roll() * 0.05),
      ink(0.45 + roll() * 0.5),
      0.5,
    );
  });
};

/** Sits with his back to the world. */
const fisher =
  shape('M-30-74Q-52-24-44 0H40Q46-34 26-74z', '#6d6f70') +
  at(0, -78, straw(92, 80, 26, 4)) +
  disc(-6, -88, 15, '#e9dccb') +
  stroke(
    [
      [-19, -84],
      [-25, -70],
      [-21, -58],
    ],
    9,
    '#f4f2ec',
    0.3,
  ) +
  disc(-13, -90, 2, ink(0.9)) +
  at(0, -96, shape('M-50 8Q-20-22 2-34 18-22 48 8 0 20-50 8z', '#55585a')) +
  times(15, (i) =>
    stroke(
      [
        [2, -129],
        [-10 + i * 1.6, -112],
        [-46 + i * 6.6, -89 + Math.sin((i / 14) * Math.PI) * 7],
      ],
      4,
      ink(0.35 + (i % 3) * 0.2),
      0.7,
    ),
  ) +
  stroke(
    [
      [-52, -87],
      [0, -78],
      [50, -88],
    ],
    5,
    ink(0.9),
    0.5,
  );

/**
 * Both shapes share the curve from -168 -34 through 0 6 to 172 -42. The dark one closes below it
 * as the outer side and the pale one closes above it as the inside, so they meet without a gap.
 * Planks and rim lines come afterwards, or the fills would cover them.
 */
const hull =
  shape('M-168-34Q-96 6 0 6T172-42Q120 34 10 34T-168-34z', '#4a4d50 #1f2225') +
  shape('M-168-34Q-96 6 0 6T172-42Q100-14 0-12T-168-34z', '#a7a8a6 #7c7f80') +
  times(6, (i) =>
    stroke(
      [
        [-96 + i * 38, -12],
        [-92 + i * 38, 3],
      ],
      3,
      ink(0.6),
      0.5,
    ),
  ) +
  stroke(
    [
      [-176, -40],
      [-90, 8],
      [0, 14],
      [96, 4],
      [180, -50],
    ],
    9,
    ink(0.95),
    0.5,
  ) +
  stroke(
    [
      [-140, -4],
      [-40, 26],
      [60, 26],
      [140, -6],
    ],
    5,
    ink(0.5),
    0.4,
  );

/**
 * Ripples scattered around the zero point. Only their middles keep within wide and high: length is
 * half a ripple, 30 to 120, so a ripple can reach up to 120 beyond either side.
 */
const water = (
  seed: number,
  count: number,
  wide: number,
  high: number,
  strength: number,
): string => {
  const roll = dice(seed);
  return times(count, () => {
    const [x, y, length] = [(roll() - 0.5) * wide, (roll() - 0.5) * high, 30 + roll() * 90];
    return stroke(
      [
        [x - length, y],
        [x, y + 3],
        [x + length, y - 1],
      ],
      2.5 + roll() * 2,
      ink(strength * (0.3 + roll() * 0.7)),
      0.4,
    );
  });
};

/** Somebody who walks; the zero point is under the feet. */
const walker = (robe: number, more = ''): string =>
  stroke(
    [
      [-6, -18],
      [-9, -8],
      [-12, 0],
    ],
    6,
    ink(0.9),
    0.4,
  ) +
  stroke(
    [
      [5, -18],
      [8, -8],
      [12, -1],
    ],
    6,
    ink(0.9),
    0.4,
  ) +
  shape('M-9-60Q-18-34-16-14 0-8 15-15 16-38 8-60z', `${ink(robe)} ${ink(robe * 0.6)}`) +
  stroke(
    [
      [-9, -60],
      [-17, -36],
      [-16, -14],
    ],
    4,
    ink(0.9),
    0.4,
  ) +
  stroke(
    [
      [8, -60],
      [16, -36],
      [15, -14],
    ],
    4,
    ink(0.9),
    0.4,
  ) +
  disc(0, -69, 10, '#eadfce') +
  disc(1, -74, 9, ink(0.9)) +
  disc(3, -84, 4.5, ink(0.9)) +
  more;

/**
 * Drawn in the walker's own coordinates and painted over him. The handle starts at hand height, 40
 * above the feet, and ends under the canopy.
 */
const umbrella =
  stroke(
    [
      [14, -40],
      [15, -70],
      [16, -104],
    ],
    3,
    ink(0.8),
  ) +
  shape('M-28-92Q14-134 58-92 16-102-28-92z', '#6f7375 #9a9d9c') +
  stroke(
    [
      [-29, -91],
      [14, -126],
      [59, -91],
    ],
    4,
    ink(0.9),
  );
/**
 * The loads hang at i * 104 - 52, which is -52 and 52, exactly where the pole ends. A longer pole
 * needs both numbers changed.
 */
const pole =
  stroke(
    [
      [-52, -50],
      [0, -62],
      [52, -50],
    ],
    5,
    ink(0.9),
  ) +
  times(2, (i) =>
    at(
      i * 104 - 52,
      -50,
      stroke(
        [
          [0, 0],
          [-9, 18],
        ],
        2,
        ink(0.7),
      ) +
        stroke(
          [
            [0, 0],
            [9, 18],
          ],
          2,
          ink(0.7),
        ) +
        shape('M-15 18H15L11 38H-11z', '#63676a #8d9091'),
    ),
  );

/**
 * Whoever stands lower is nearer and is painted later, apart from the first walker, who stands
 * clear to the left. The umbrella tops out at 18 - 126 = -108, just inside the picture's upper
 * edge at -110.
 */
const people =
  at(-56, 44, walker(0.55, pole)) +
  at(52, 18, walker(0.3, umbrella)) +
  at(14, 62, walker(0.8), 0.72);

/**
 * The middle line of the path, from its far end at the top to its near end at the bottom. It fills
 * the picture's height of 300, from -150 to about 150.
 */
const lane: Point[] = [
  [40, -150],
  [-10, -95],
  [-30, -50],
  [30, 0],
  [62, 50],
  [10, 100],
  [-44, 148],
];
/**
 * One edge of the path: -1 gives the left, 1 the right. The distance from the middle grows from 8
 * to 50, so the path widens from 16 to 100 as it comes nearer. Point 3, [30, 0], becomes [59, 2]
 * on the right and [1, -2] on the left.
 */
const beside = (far: number): Point[] =>
  lane.map(([x, y], i) => [x + far * (8 + i * 7), y + far * (i % 2) * 2]);
/**
 * The outline goes down the left edge and back up the reversed right one; without the reversal it
 * would cross itself. The fill is transparent at both ends, so the path melts into the paper. Each
 * edge is inked three times over points 0-4, 1-5 and 2-6, which makes it darkest in the middle and
 * faint at its ends.
 */
const track =
  shape(
    `M${[...beside(-1), ...beside(1).reverse()].map((point) => point.join(' ')).join('L')}z`,
    '#fdfcf800 #fdfcf8 #fdfcf8 #fdfcf800',
  ) +
  times(3, (i) => stroke(beside(-1).slice(i, i + 5), 5 - i, ink(0.34), 0.5)) +
  times(3, (i) => stroke(beside(1).slice(i, i + 5), 4 - i * 0.6, ink(0.28), 0.5)) +
  times(30, (i) => {
    // Grass grows on both edges in turn. The index 1 + i % 5 skips the first and last points,
    // where the path fades. For i = 7 that is point 3 on the right, [59, 2]; off is 13 and foot is
    // -1, so the blade starts at [72, -1] and leans away from the path.
    const side = i % 2 ? 1 : -1;
    const [x, y] = beside(side)[1 + (i % 5)];
    const off = side * (4 + ((i * 7) % 20));
    const foot = y + ((i * 11) % 34) - 12;
    return stroke(
      [
        [x + off, foot],
        [x + off + side * 3, foot - 9],
        [x + off + side * 9, foot - 17],
      ],
      3.4,
      ink(0.2 + (i % 4) * 0.1),
      0.2,
    );
  });

/**
 * Nine stalks rooted within 25 of x. They lean between 21 to the left and 49 to the right, so most
 * bend right, and none is higher than 150.
 */
const reeds = (x: number, y: number, seed: number): string => {
  const roll = dice(seed);
  return times(9, () => {
    const [from, lean, high] = [x + (roll() - 0.5) * 50, (roll() - 0.3) * 70, 60 + roll() * 90];
    return stroke(
      [
        [from, y],
        [from + lean * 0.3, y - high * 0.6],
        [from + lean, y - high],
      ],
      4,
      ink(0.5 + roll() * 0.4),
      0.15,
    );
  });
};

/**
 * Used twice, for the filled snow and for the ink line on it. Its ends lie at -500 and 500,
 * because the fill drops straight down from there to the picture's lower edge at 330.
 */
const bank: Point[] = [
  [-500, 40],
  [-380, 10],
  [-250, 34],
  [-90, 74],
  [60, 84],
  [210, 50],
  [340, 0],
  [500, 26],
];

/**
 * The last two numbers of a drawing are its left and upper bounds, so the zero point stays where
 * the shapes were designed around it. The hat of snow has the same size and bounds as the fisher
 * and fits him when both share a position. In winter the lower box starts at -1 to overlap the sky
 * and hide the seam. On the snow bank two clumps of reeds come before the snow, which buries their
 * feet, and one comes after it.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-rice-paper': place(box(-500, -900, 1000, 1800, paper), fibres),
  'ink-mountains': mountains,
  'ink-birds': drawing(
    250,
    150,
    bird(-84, 20, 1, -8) +
      bird(-30, -24, 0.8, 4) +
      bird(14, 30, 0.9, 10) +
      bird(52, -34, 0.7, -4) +
      bird(94, 8, 0.85, 6),
    -125,
    -75,
  ),
  'ink-path': drawing(240, 300, track, -120, -150),
  'ink-people': drawing(250, 190, people, -125, -110),
  'ink-boat': later(drawing(370, 120, at(0, 38, water(3, 14, 200, 20, 0.4)) + hull, -185, -60)),
  'ink-fisher': later(drawing(120, 140, fisher, -60, -138)),
  'ink-rod': later(
    drawing(
      230,
      260,
      stroke(
        [
          [112, 20],
          [20, -60],
          [-96, -112],
        ],
        7,
        ink(0.95),
        0.1,
      ) +
        stroke(
          [
            [-96, -112],
            [-99, 0],
            [-98, 112],
          ],
          2.4,
          ink(0.6),
          0.5,
        ) +
        disc(-98, 112, 5, '#b8352c') +
        oval(-98, 118, 14, 3, ink(0.25)),
      -115,
      -130,
    ),
  ),
  winter: later({
    ...drawing(
      1000,
      1800,
      box(-500, -900, 1000, 900, '#949ca2 #aeb5b8 #d6d9d7') +
        box(-500, -1, 1000, 901, '#d6d9d7 #e9e9e5 #e2e3e0') +
        at(0, 120, water(8, 40, 900, 220, 0.16)) +
        layers(true),
      -500,
      -900,
    ),
    pixels: 1,
  }),
  'snow-bank': later(
    drawing(
      1000,
      460,
      reeds(-300, 30, 3) +
        reeds(-250, 40, 5) +
        shape(
          `M${crest(bank, 14, 3)
            .map((point) => point.join(' '))
            .join('L')}V330H-500z`,
          '#fdfcf9',
        ) +
        stroke(bank, 9, ink(0.75), 0.35) +
        reeds(318, 30, 9),
      -500,
      -130,
    ),
  ),
  'ink-flake': later(
    drawing(28, 28, glow(0, 0, 14, '#ffffff', 1) + disc(0, 0, 5, '#ffffff'), -14, -14),
  ),
  'snow-seal': later(
    drawing(
      70,
      70,
      box(-33, -33, 66, 66, '#b8352c', 9) + inside(part('雪#f7f5ef*30'), -24, -25, 0.21),
      -35,
      -35,
    ),
  ),
  /** The end of a wash, still running into the paper. */
  'wet-edge': drawing(140, 560, box(-70, -280, 140, 560, '#f7f5ef00>#f7f5ef'), -70, -280),
  'snow-hat': later(
    drawing(
      120,
      140,
      stroke(
        [
          [-44, -92],
          [-14, -116],
          [2, -130],
          [18, -116],
          [44, -93],
        ],
        15,
        '#fdfcf9',
        0.5,
      ) +
        stroke(
          [
            [-30, -70],
            [-34, -56],
            [-36, -44],
          ],
          8,
          '#fdfcf9',
          0.4,
        ) +
        stroke(
          [
            [32, -70],
            [37, -56],
            [39, -44],
          ],
          8,
          '#fdfcf9',
          0.4,
        ),
      -60,
      -138,
    ),
  ),
};
