// The south on golden silk: blue-green hills, and a tree that bears red beans.
import { part } from '../../../../art/pictures/glyphs';
import { crest, type Point, stroke } from '../../../../art/pictures/ink';
import { place } from '../../../../art/pictures/places/place';
import { type Drawing, drawing, inside } from '../../../../art/pictures/svg';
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
 * Path data without its opening command: two points 1.4, 2 and 3, 4 become '1 2L3 4', so the
 * caller has to put an M in front.
 */
const text = (points: Point[]): string =>
  points.map(([x, y]) => `${Math.round(x)} ${Math.round(y)}`).join('L');

/** Painted in stone colours: blue above, green below, and a rim of gold. */
const hill = (points: Point[], foot: number, paint: string, seed: number): string => {
  const top = crest(points, 34, seed);
  const chance = dice(seed);
  // The ridge is closed into a solid by going straight down to foot under its last point and back
  // under its first. For the far hills that tail is 'L500 180L-500 180z'.
  const line = `M${text(top)}L${points.at(-1)?.[0]} ${foot}L${points[0][0]} ${foot}z`;
  // Creases that start just under a random point of the ridge and run 30 to 120 down the slope,
  // swaying more at the lower end than in the middle.
  const folds = times(34, () => {
    const [x, y] = top[Math.floor(chance() * (top.length - 1))];
    const far = 30 + chance() * 90;
    return stroke(
      [
        [x, y + 4],
        [x + (chance() - 0.5) * 24, y + far * 0.5],
        [x + (chance() - 0.5) * 40, y + far],
      ],
      4 + chance() * 8,
      '#1f5f6640',
      0.2,
    );
  });
  // The folds may stray over the outline, so they are clipped to it. The clip is named after the
  // seed, so hills in one picture need different seeds, here 3, 6 and 9; with a shared one the
  // folds of one hill would be cut to the shape of another. The gold rim is laid in runs of ten
  // points that start eight apart, 0 to 9, then 8 to 17, so that neighbouring strokes overlap and
  // leave no gap.
  return (
    shape(line, paint) +
    `<clipPath id="hill${seed}"><path d="${line}"/></clipPath><g clip-path="url(#hill${seed})">${folds}</g>` +
    times(Math.floor(top.length / 8), (i) =>
      stroke(top.slice(i * 8, i * 8 + 10), 5, '#f6dc94', 0.5),
    )
  );
};

/**
 * Drawn round its own middle, 300 wide, and then moved and scaled as a whole, so a scale of 0.8
 * makes it 240 wide. The gold line follows only the upper edge.
 */
const cloud = (x: number, y: number, scale: number): string =>
  at(
    x,
    y,
    shape(
      'M-150 20Q-150-8-112-8-104-40-64-32-40-62 0-46 40-66 62-30 104-36 110-6 150-8 150 20 110 20H-110Q-150 24-150 20z',
      '#fff6dc #fff6dc88',
    ) +
      stroke(
        [
          [-140, 12],
          [-112, -7],
          [-66, -31],
          [0, -45],
          [60, -30],
          [108, -8],
          [142, 10],
        ],
        4,
        '#e0b45c',
        0.5,
      ),
    scale,
  );

const roll = dice(4);
/**
 * Ninety threads 20 apart run from -900 to 880 and so cover the full height of the backdrop.
 */
const silk = times(90, (i) => box(-500, -900 + i * 20, 1000, 1.4, '#b98a3a', 0, 'opacity=".12"'));
const grass = times(60, () => {
  // Roots lie between 190 and 810 and blades are 14 to 36 high. The highest tip is therefore at
  // 190 - 36 = 154, just under the points of the gold shore line, which go no lower than 150.
  const [x, y, high] = [roll() * 960 - 480, 190 + roll() * 620, 14 + roll() * 22];
  return stroke(
    [
      [x, y],
      [x + 3, y - high * 0.6],
      [x + 10 * (roll() - 0.5) * 2, y - high],
    ],
    5,
    '#3f8a6a88',
    0.2,
  );
});

/**
 * Painted from back to front, so the order matters: the meadow has to come after the hills to
 * cover their flat feet at 180 and 200, and the silk comes last so that its threads run over
 * everything.
 */
const backdrop = place(
  box(-500, -900, 1000, 1800, '#f3d9a0 #f7e4b8 #f0d49a'),
  glow(-190, -330, 330, '#fff6d8', 0.9),
  disc(-190, -330, 54, '#d9503c'),
  hill(
    [
      [-500, -60],
      [-390, -190],
      [-270, -110],
      [-140, -230],
      [0, -120],
      [120, -250],
      [230, -150],
      [370, -290],
      [500, -160],
    ],
    180,
    '#5fa3ad #8fc4a8 #e9dcae',
    3,
  ),
  cloud(-230, -60, 1),
  hill(
    [
      [40, 190],
      [100, 80],
      [210, -40],
      [300, -80],
      [390, -30],
      [500, -110],
    ],
    200,
    '#2f7f93 #5fae8c #b9cf94',
    6,
  ),
  hill(
    [
      [-500, -20],
      [-420, -90],
      [-330, -40],
      [-250, 40],
      [-200, 100],
    ],
    200,
    '#2f7f93 #5fae8c #b9cf94',
    9,
  ),
  cloud(300, 40, 0.8),
  box(-500, 100, 1000, 70, '#a9d3c900 #8fc7c4 #c9e0c4'),
  shape('M-500 150Q-260 120 0 146T500 138V900H-500z', '#a5c98a #7fb37a #5f9a72'),
  stroke(
    [
      [-500, 150],
      [-260, 133],
      [0, 146],
      [260, 150],
      [500, 138],
    ],
    7,
    '#f6dc94',
    0.5,
  ),
  grass,
  silk,
);

/**
 * The foot stands at 0 and the tree grows into negative y. The boughs begin inside the thick
 * trunk, so their blunt ends do not show as separate pieces.
 */
const trunk =
  stroke(
    [
      [-6, 0],
      [-22, -110],
      [8, -220],
      [-12, -330],
    ],
    62,
    '#6a4636>#8a6048>#59392f',
    0.06,
  ) +
  stroke(
    [
      [0, -190],
      [70, -270],
      [130, -330],
    ],
    30,
    '#7a5340',
    0.08,
  ) +
  stroke(
    [
      [-10, -150],
      [-80, -230],
      [-150, -270],
    ],
    32,
    '#7a5340',
    0.08,
  ) +
  stroke(
    [
      [-8, -290],
      [30, -360],
      [70, -420],
    ],
    22,
    '#7a5340',
    0.08,
  ) +
  stroke(
    [
      [-8, -290],
      [-50, -350],
      [-70, -410],
    ],
    22,
    '#7a5340',
    0.08,
  ) +
  times(9, (i) =>
    stroke(
      [
        [-14 + (i % 3) * 12, -20 - i * 26],
        [-10 + (i % 3) * 10, -34 - i * 26],
      ],
      4,
      '#4a2f2888',
      0.5,
    ),
  ) +
  stroke(
    [
      [-70, 4],
      [-20, -10],
      [10, -8],
      [70, 6],
    ],
    16,
    '#59392f',
    0.5,
  );

const leaves = (seed: number): Drawing => {
  const chance = dice(seed);
  const leaf = 'M0 0Q10-16 34-14 26 6 0 0z';
  const green = ['#2f7f6a', '#4a9a72', '#6fb37c', '#2f8a86'];
  const all = times(130, (i) => {
    // The square root spreads the leaves evenly over the crown. A roll of 0.25 lands at half the
    // radius, because the inner half holds a quarter of the area; without the root they would
    // crowd in the middle.
    const [angle, far] = [chance() * 6.283, Math.sqrt(chance())];
    const [x, y] = [Math.cos(angle) * far * 112, Math.sin(angle) * far * 74];
    return at(
      Math.round(x),
      Math.round(y),
      shape(leaf, green[(i + (y < -20 ? 2 : 0)) % 4], 'stroke="#e9d28a" stroke-width="1.2"'),
      0.9 + chance() * 0.5,
      Math.round(chance() * 360),
    );
  });
  // The plain oval goes under the leaves and fills the chinks between them.
  return drawing(320, 240, oval(0, 6, 108, 70, '#2f7f6a') + all, -160, -120);
};

const bean = drawing(
  96,
  116,
  stroke(
    [
      [4, -54],
      [-4, -40],
      [0, -28],
    ],
    6,
    '#4a7a4a',
  ) +
    shape('M0-34C38-40 46-4 38 16 30 46-30 48-38 16-46-6-36-40 0-34z', '#f0604a #c92a2a') +
    shape('M-26-10Q-24-26-8-27-18-18-18-4z', '#ffd0c0') +
    inside(part('豆#fff6e4*26'), -25, -19, 0.21),
  -48,
  -58,
);

/**
 * scene.ts asks for these by name, and builds the two leaf names from a number, so a new key has
 * to be matched there.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-golden-silk': backdrop,
  'bean-trunk': drawing(320, 440, trunk, -160, -430),
  'bean-leaves-1': leaves(3),
  'bean-leaves-2': leaves(7),
  'red-bean': bean,
};
