// A long white wall in the moonlight, and what stands before it.
import { slabs } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { cloud, sky, stars } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * The roof takes its ridge, its edge and its round tiles from this one colour, and so does the
 * strip at the foot of the wall.
 */
const tiles = '#56608f';
const ring = 'stroke="#f1e9ff" stroke-width="6" opacity=".45"';

/** A round relief in the paving. */
const medallion = at(
  0,
  300,
  oval(0, 0, 300, 104, '#6a639c', 'opacity=".3"') +
    [292, 262, 150].map((r) => oval(0, 0, r, r * 0.34, 'none', ring)).join('') +
    times(12, (i) => {
      // Twelve steps of 30 degrees make one full turn. The ring is flattened like the circles
      // around it: 206 * 0.34 is about 70. Step 0 lies at 206, 0 and step 3 at 0, 70.
      const turn = (i * Math.PI) / 6;
      const [x, y] = [206 * Math.cos(turn), 70 * Math.sin(turn)];
      return oval(x, y, 30, 11, 'none', ring);
    }) +
    oval(0, 0, 96, 32, '#efe6ff', 'opacity=".35"'),
);

/**
 * Painted from back to front, so the order of the parts matters. The nine dark discs reach down to
 * -226 or less far, and the wall, which begins at -262, cuts them off below. The round tiles stand
 * 40 apart, from -500 to 500, and the medallion comes last because the paving would cover it.
 */
const moonWall = (): Drawing =>
  place(
    sky('#1b1f52 #4a4f9c #a08cc8', 0),
    stars(5, -330, '#fff6dc', 50),
    glow(0, -386, 330, '#fff4cf', 0.55),
    cloud(-330, -470, 1, '#6f70b8', '#5b5ca4'),
    cloud(310, -500, 0.8, '#6f70b8', '#5b5ca4'),
    times(9, (i) =>
      disc(-480 + i * 120, -300 - ((i * 37) % 50), 74, i % 2 ? '#3d4188' : '#35387c'),
    ),
    box(-500, -262, 1000, 300, '#f4effa #d2c9e8'),
    box(-500, 14, 1000, 24, shade(tiles, 0.2)),
    box(-500, -296, 1000, 40, shade(tiles, -0.1)),
    times(26, (i) => disc(-500 + i * 40, -258, 17, lit(tiles))),
    box(-500, -308, 1000, 18, shade(tiles, 0.18), 6),
    slabs(38, '#b9aed6 #8f86bd #6a639c', '#453f74', '#e6def6'),
    glow(0, 180, 460, '#fff6e0', 0.3),
    medallion,
  );

/** Guan Yu's long blade, as high as himself. */
const crescentBlade = (): Drawing =>
  drawing(
    52,
    290,
    line('M26 92V284', '#7a3f24', 9) +
      line('M23 96V280', '#b5683c', 3) +
      shape(
        'M20 92Q-6 58 16 6 14 34 30 44L46 34Q40 48 44 62 42 84 32 92z',
        '#eef3fa>#b9c6dc',
        'stroke="#5f6f8f" stroke-width="3"',
      ) +
      box(17, 86, 18, 16, '#f0b429', 5) +
      shape('M20 282L26 290 32 282z', '#b9c6dc'),
  );

/** A glass with a huge eye behind it. */
const spyglass = (): Drawing =>
  drawing(
    110,
    176,
    line('M55 100V166', '#8a4f28', 16) +
      line('M51 104V162', '#c07a45', 5) +
      disc(55, 54, 50, '#f0b429') +
      disc(55, 54, 41, '#ffe3c8') +
      oval(55, 54, 34, 30, '#ffffff', 'stroke="#d9a98a" stroke-width="3"') +
      disc(58, 55, 18, '#312d2d') +
      disc(65, 48, 6, '#ffffff') +
      line('M24 26Q52 8 84 24', '#454140', 9) +
      line('M22 66Q18 40 36 24', '#ffffff', 5, 'opacity=".7"'),
  );

/** Two brothers talk it over. */
const brawl = (): Drawing => {
  // Middle and radius of each puff of the cloud. The list is gone through twice: first 5 larger
  // and 5 lower in a darker colour, then in white. Done puff by puff instead, the dark rim of one
  // would lie across the white of its neighbour.
  const puffs: [number, number, number][] = [
    [80, 150, 62],
    [150, 96, 74],
    [232, 104, 68],
    [284, 162, 58],
    [220, 206, 66],
    [128, 210, 64],
    [182, 156, 84],
  ];
  // The points are drawn around 0, 0, so a turn spins the star in its place instead of swinging it
  // away.
  const star = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      shape(
        'M0-26L8-8 27-8 12 5 17 24 0 13-17 24-12 5-27-8-8-8z',
        '#ffd23f',
        'stroke="#d98a1f" stroke-width="4"',
      ),
      1,
      turn,
    );
  // The hand is at the origin and the sleeve hangs down to 64, so x and y say where the hand is
  // and the turn where the arm comes from. The left one, at 66, 66 and turned by -42, ends near
  // 109, 114, inside the first puff.
  const fist = (x: number, y: number, turn: number, sleeve: string) =>
    at(
      x,
      y,
      line('M0 10V64', sleeve, 36) +
        disc(0, -8, 24, '#ffe0c4', 'stroke="#c99474" stroke-width="3"') +
        line('M-10-18V-6M0-20V-7M10-18V-6', '#c99474', 3),
      1,
      turn,
    );
  // The fists come before the puffs, which hide the open ends of the sleeves; the stars come last
  // and lie on the cloud.
  return drawing(
    370,
    300,
    fist(66, 66, -42, '#4a4f6b') +
      fist(318, 92, 48, '#e0a52e') +
      puffs.map(([x, y, r]) => disc(x, y + 5, r + 5, '#a79cc4')).join('') +
      puffs.map(([x, y, r]) => disc(x, y, r, '#ffffff #e9e2f6')).join('') +
      line('M150 140q22-26 44 0t-30 22M214 176q20-16 34 4', '#b3a8cf', 7) +
      star(110, 128, 12) +
      star(252, 138, -16) +
      star(172, 226, 8),
  );
};

/** The clock of the game. */
const fullMoon = (): Drawing =>
  drawing(
    150,
    150,
    disc(75, 75, 72, '#fff8dc #ffe9a8') +
      disc(75, 75, 64, 'none', 'stroke="#e6c67a" stroke-width="3"') +
      times(12, (i) => line('M75 16V24', '#d9b25f', 5, `transform="rotate(${i * 30} 75 75)"`)),
  );

/** Where a statue used to stand. */
const pedestal = (): Drawing =>
  drawing(
    190,
    74,
    oval(95, 68, 94, 6, '#2a2450', 'opacity=".35"') +
      box(20, 12, 150, 54, lit('#a9a2bd'), 4) +
      box(8, 0, 174, 18, lit('#c6bfd8'), 7) +
      box(8, 56, 174, 14, lit('#8e87a8'), 5),
  );

/**
 * Each drawing is made once, when the module is loaded. The keys are the names the pictures go by,
 * so renaming one means changing those who ask for it.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-moon-wall': moonWall(),
  'crescent-blade': crescentBlade(),
  brawl: brawl(),
  'clock-moon': fullMoon(),
  'statue-base': pedestal(),
  spyglass: spyglass(),
};
