// A city gate that asks for a code, a horse, and the donkey that hides in it.
import { tiledRoof } from '../../../../art/pictures/places/buildings';
import { slabs } from '../../../../art/pictures/places/land';
import { cityWall } from '../../../../art/pictures/places/legends';
import { place } from '../../../../art/pictures/places/place';
import { cloud, sky, sun } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import { plank, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  cut,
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

// ---- the mounts, looking to the right

interface Mount {
  coat: string;
  hair: string;
  nose: string;
  /** How far the ears rise. */
  ears: number;
  /**
   * Mane and tail are SVG paths in the same coordinates as the body in mount, so they have to be
   * redrawn if its back or neck moves.
   */
  mane: string;
  tail: string;
}

/**
 * With ears of 30 it stays below the limit of 40 in mount, and so gets the thick mane and the full
 * tail.
 */
const horse: Mount = {
  coat: '#b8683a',
  hair: '#5a2f22',
  nose: '#8f4a2c',
  ears: 30,
  mane: 'M288 34Q232 44 226 96T186 148',
  tail: 'M62 140Q14 150 22 214T17 262',
};
/**
 * Ears of 78 pass the limit of 40 in mount, which then draws a thin tail with a tuft and a
 * narrower mane.
 */
const donkey: Mount = {
  coat: '#a9a3a6',
  hair: '#5f5a64',
  nose: '#f6efe6',
  ears: 78,
  mane: 'M274 50Q242 76 224 118',
  tail: 'M62 146Q30 160 32 206',
};

/**
 * The leg runs from y 190 down to 286 and leans when x and foot differ. The hoof reaches 9 forward
 * of the foot but 3 back, so it points to the right, where the mount is looking.
 */
const leg = (x: number, foot: number, colour: string): string =>
  line(`M${x} 190L${foot} 286`, colour, 27) +
  line(`M${foot - 3} 296H${foot + 9}`, shade('#4a3a3a', 0), 20);

/** Two pictures of each make it walk. */
const mount = ({ coat, hair, nose, ears, mane, tail }: Mount, step: number): Drawing => {
  // The darker coat is for the far side. Far legs and far ear are drawn before the body and are
  // partly covered by it; the near ones come later and lie on top.
  const dark = shade(coat, -0.22);
  // Longer ears also lean further back. From x 284 the horse's tip is at about (271, 22), the
  // donkey's at about (264, -26).
  const ear = (x: number, colour: string) =>
    line(`M${x} 52L${x - 8 - ears * 0.16} ${52 - ears}`, colour, 19) +
    line(`M${x - 1} 46L${x - 7 - ears * 0.14} ${54 - ears}`, shade(colour, 0.35), 7);
  // Everything is moved down by 44, since the donkey's ear tips at y -26 would otherwise be cut
  // off by the top edge. Step 0 has all legs upright. At step 1 the far feet go from 112 to 92 and
  // from 246 to 266, the near ones from 88 to 110 and from 226 to 204, so each pair swings against
  // the other.
  return drawing(
    380,
    364,
    at(
      0,
      44,
      line(tail, hair, ears > 40 ? 9 : 26) +
        (ears > 40 ? disc(32, 216, 14, hair) : '') +
        leg(112, 112 - step * 20, dark) +
        leg(246, 246 + step * 20, dark) +
        ear(300, dark) +
        line('M112 160H232', coat, 104) +
        line('M236 146L290 76', coat, 62) +
        line('M294 74L334 106', coat, 50) +
        line('M332 106L338 110', nose, 44) +
        disc(346, 102, 4, shade(nose, -0.5)) +
        line('M326 124Q338 128 346 122', shade(nose, -0.45), 4) +
        leg(88, 88 + step * 22, coat) +
        leg(226, 226 - step * 22, coat) +
        line(mane, hair, ears > 40 ? 15 : 30) +
        ear(284, coat) +
        disc(306, 76, 11, '#fff') +
        disc(309, 77, 7, '#2d2226') +
        disc(311, 74, 2.4, '#fff') +
        faint(0.25, line('M92 124H214', '#fff', 16)) +
        shape('M118 104Q164 122 212 104L222 190Q166 208 108 190z', '#e0483a #b32f34') +
        line('M110 184Q166 202 220 184', '#ffcf5c', 9) +
        times(5, (i) => disc(124 + i * 21, 156 + (i % 2) * 6, 6, '#ffe9a8')),
    ),
  );
};

// ---- who rides: a cap with flowers, and a beard that has heard every joke

const head = drawing(
  150,
  150,
  oval(75, 84, 45, 44, '#f6c79a #eab082') +
    oval(31, 86, 9, 12, '#eab082') +
    oval(119, 86, 9, 12, '#eab082') +
    shape('M34 92Q40 146 76 148T116 92Q98 112 76 106T34 92z', '#ffffff #e3e6ea') +
    shape('M74 98Q50 92 36 112Q56 122 76 106Q96 122 116 112Q102 92 74 98z', '#f4f6f8') +
    disc(58, 80, 6, '#33262a') +
    disc(94, 80, 6, '#33262a') +
    line('M46 66Q57 58 68 65M84 65Q95 58 106 66', '#e8eaee', 7) +
    oval(76, 92, 10, 8, '#eba07a') +
    shape('M30 62Q28 16 76 12T122 62Q76 46 30 62z', '#2f8a6a #1f6a54') +
    line('M32 60Q76 44 120 60', '#ffcf5c', 9) +
    times(
      3,
      (i) =>
        disc(50 + i * 26, 36 - (i % 2) * 6, 7, '#ff8f7a') +
        disc(50 + i * 26, 36 - (i % 2) * 6, 3, '#fff'),
    ),
);

// ---- the gate; the middle of its arch, half its width, and how high the leaves are

const [middle, half, foot, spring] = [110, 140, 136, -70];

/**
 * The reach widens sides and radius alike around the same centre, so arch(20) leaves a rim of even
 * width around arch(0). With reach 0 the opening goes from x -30 to 250, and from the foot at 136
 * up to -210: straight to -70, then a half circle of radius 140.
 */
const arch = (reach: number): string =>
  `M${middle - half - reach} ${foot}V${spring}a${half + reach} ${half + reach} 0 0 1 ${2 * (half + reach)} 0V${foot}z`;

/**
 * The left leaf, a quarter circle on a straight side; the right one is its mirror image. Its 140
 * by 346 is written out by hand and has to match the arch: half is 140, and 136 + 70 + 140 is 346.
 */
const leaf =
  shape(`M0 346V140A140 140 0 0 1 140 0V346z`, lit('#c2473a')) +
  times(12, (i) => {
    // Three studs to a row, four rows: stud 7 is in column 1 and row 2, at (70, 242).
    const [column, row] = [i % 3, Math.floor(i / 3)];
    return disc(34 + column * 36, 130 + row * 56, 9, lit('#ffcf5c'));
  }) +
  box(126, 0, 14, 346, '#8f2f2a') +
  disc(112, 226, 17, 'none', 'stroke="#ffcf5c" stroke-width="7"');

/** A code with a horse's head in it. */
const code = (): string => {
  const chance = dice(21);
  // A corner mark is three cells of 14 wide: 42 outside, a white square set in by 8, and a core of
  // one cell.
  const eye = (x: number, y: number) =>
    box(x, y, 42, 42, '#3a2a2a', 5) +
    box(x + 8, y + 8, 26, 26, '#fff', 3) +
    box(x + 14, y + 14, 14, 14, '#3a2a2a');
  // The order matters: the dots fill the whole 11 by 11 grid, and white patches then clear the
  // places for the marks and the horse. The grid is 154 wide, so marks at 112 end flush with it,
  // and the fourth corner stays without one. The white middle, 46 + 31, is centred on 77.
  return (
    times(121, (i) => {
      // Cells are counted row by row: 25 is column 3 in row 2, drawn at (42, 28).
      const [column, row] = [i % 11, Math.floor(i / 11)];
      return chance() < 0.5 ? box(column * 14, row * 14, 14, 14, '#3a2a2a') : '';
    }) +
    [
      [0, 0],
      [112, 0],
      [0, 112],
    ]
      .map(([x, y]) => box(x - 4, y - 4, 50, 50, '#fff') + eye(x, y))
      .join('') +
    box(46, 46, 62, 62, '#fff', 12) +
    standing('horse-face', 77, 104, 54)
  );
};

/**
 * Plank, paper and writing share the centre x -205. The code is 154 wide on paper of 174, which
 * leaves 10 on either side. The scene puts its node 'notice' over this spot.
 */
const notice =
  plank(-306, -356, 202, 268, '#8a5434', 10) +
  box(-292, -342, 174, 240, '#fff8e4', 6) +
  written('扫码进城', -205, -318, 36, '#c2342c') +
  at(-282, -286, code());

/**
 * The clips in scene.ts find these by name and add the -1 or -2 themselves, so a mount that trots
 * needs both pictures. 'code-swept' has just the first: the donkey's ears, mane and tail in the
 * horse's three colours. In the backdrop the city is cut to arch(0), so its houses may be drawn
 * wider than the opening.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-code-gate': place(
    sky('#5fb4e6 #bfe4f2 #fdf0d2', 0),
    sun(-270, -440, '#ffdf7a', 42) + cloud(-110, -450, 0.8),
    box(middle - 190, -470, 380, 90, '#a8473a') +
      times(5, (i) => box(middle - 170 + i * 72, -450, 52, 60, '#ffe0a0', 3)) +
      tiledRoof(middle, -600, 520, 140, '#4f7a74'),
    cityWall(-390, foot, '#c9a878'),
    shape(arch(20), '#8f7656') +
      shape(arch(0), '#ffe6a8 #f7cf8a') +
      // What can be seen of the city.
      cut(
        arch(0),
        box(middle - 126, -90, 84, 226, '#d98a5a') +
          tiledRoof(middle - 90, -130, 130, 46, '#5a7a8a') +
          box(middle + 46, -70, 84, 206, '#c9705a') +
          tiledRoof(middle + 92, -112, 130, 46, '#4f7a74') +
          shape(
            `M${middle - 30} 60H${middle + 34}L${middle + 90} ${foot}H${middle - 90}z`,
            '#f4e2b8',
          ) +
          standing('red-paper-lantern', middle - 60, 10, 54) +
          standing('red-paper-lantern', middle + 66, 20, 54),
      ),
    notice,
    slabs(foot, '#ecd9b0 #d2b688 #b08e64', '#9a7c58', '#fff4dc'),
  ),
  'code-gate-left': drawing(140, 346, leaf),
  'code-gate-right': drawing(140, 346, mirrored(140, leaf)),
  'code-rider': head,
  'code-horse-1': mount(horse, 0),
  'code-horse-2': mount(horse, 1),
  // Half swept: the ears give it away.
  'code-swept-1': mount({ ...donkey, coat: horse.coat, hair: horse.hair, nose: horse.nose }, 0),
  'code-donkey-1': mount(donkey, 0),
  'code-donkey-2': mount(donkey, 1),
};
