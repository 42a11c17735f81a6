// A square at dusk, and a bundle of dynamite with a clock that counts.
import { slabs, town } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { cloud, sky, stars, streaks } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import { plank } from '../../../../art/pictures/things/parts';
import { box, disc, glow, line, lit, oval, times } from '../../../../art/pictures/things/shapes';

/**
 * Listed from back to front. Sky and paving share the 130 at which they meet, so move them
 * together, and the town's 134 with them.
 */
const backdrop = place(
  sky('#262a66 #6f4a97 #d9778f #ffc08a', 130),
  stars(4, -420, '#fff4d8', 60) + streaks('#ffb0a0', 6, -300, 60, 7),
  glow(0, 120, 420, '#ffe0a0', 0.7),
  town(134, ['#6a4a86', '#7a5490', '#5f447c'], '#ffe08a', 12, 240),
  cloud(-250, -330, 0.8, '#f0a0b4', '#c9789c') + cloud(280, -250, 1, '#f6b0b0', '#d08aa0'),
  slabs(130, '#d9a07f #a06a68', '#8f5f62', '#f2c7a0'),
);

/**
 * Everything is placed relative to x, the left edge of a stick 66 wide.
 */
const stick = (x: number): string =>
  box(x, 10, 66, 440, lit('#e0473a'), 16) +
  oval(x + 33, 20, 30, 10, shade('#e0473a', 0.35)) +
  line(`M${x + 12} 46V420`, '#ff9a86', 5, 'opacity=".6"');

/**
 * Sticks start at 4, 73, 142, 211 and 280. Each leaves a gap of 3 to the next, and the last ends
 * at 346 of 350. The straps and the dark panel are added later and so lie on top.
 */
const dynamite = drawing(
  350,
  460,
  times(5, (i) => stick(4 + i * 69)) +
    plank(0, 66, 350, 26, '#4a4258', 6) +
    plank(0, 418, 350, 26, '#4a4258', 6) +
    plank(62, 262, 226, 146, '#39404f', 20) +
    box(76, 276, 198, 116, '#16231f #20342d', 12),
);

/** One half of a wire: from the clock to the outside, or from there to the sticks. */
const half = (path: string, colour: string): Drawing =>
  drawing(220, 240, line(path, shade(colour, -0.35), 20) + line(path, colour, 13));
/**
 * Ends at 20 118, exactly where the lower half starts. Keep that point common to both or the uncut
 * wire shows a break.
 */
const upper = 'M208 26C120 0 26 30 20 118';
const lower = 'M20 118C20 196 100 226 200 222';

/**
 * The index is the name used in shining: 0 top, 1 and 2 right from top to bottom, 3 bottom, 4 and
 * 5 left from bottom to top, 6 middle. Reordering them garbles the digits.
 */
const segments: [x: number, y: number, width: number, height: number][] = [
  [8, 0, 48, 12],
  [52, 8, 12, 42],
  [52, 58, 12, 42],
  [8, 96, 48, 12],
  [0, 58, 12, 42],
  [0, 8, 12, 42],
  [8, 48, 48, 12],
];
/** Which of them shine, from 0 to 9. */
const shining = [
  '012345',
  '12',
  '01346',
  '01236',
  '1256',
  '02356',
  '023456',
  '012',
  '0123456',
  '012356',
];
/**
 * Draws all seven bars and colours the unlit ones dark. For 4 the entry '1256' lights both right
 * bars, the upper left and the middle one.
 */
const digit = (n: number, x: number): string =>
  segments
    .map(([sx, sy, width, height], i) =>
      box(x + sx, sy, width, height, shining[n].includes(`${i}`) ? '#ff5a4a' : '#3a2f30', 5),
    )
    .join('');
/**
 * Meant for 0 to 10. A digit is 64 wide: a single one at 42 leaves 42 on either side of the 148,
 * and for 10 the zero at 82 ends at 146. Anything above 10 would be drawn as 10.
 */
const number = (n: number): Drawing =>
  drawing(148, 108, n > 9 ? digit(1, 0) + digit(0, 82) : digit(n, 42));

/**
 * Sixteen rays, 22.5 degrees apart, alternate between radius 104 and 146. Each runs from 0.45 to
 * 0.85 of its radius, with a dot at the full radius. Ray 4 points straight down and has its dot at
 * 160 264. With two colours, the short rays take the first and the long ones the second.
 */
const burst = (colours: string[]): Drawing => {
  const ray = (i: number, radius: number, colour: string) => {
    const way = (i / 16) * 2 * Math.PI;
    const [x, y] = [Math.cos(way), Math.sin(way)];
    const from = `${160 + x * radius * 0.45} ${160 + y * radius * 0.45}`;
    return (
      line(`M${from}L${160 + x * radius * 0.85} ${160 + y * radius * 0.85}`, colour, 7) +
      disc(160 + x * radius, 160 + y * radius, 7, '#fff6cf')
    );
  };
  return drawing(
    320,
    320,
    glow(160, 160, 158, colours[0], 0.5) +
      times(16, (i) => ray(i, i % 2 ? 146 : 104, colours[i % colours.length])),
  );
};

/**
 * Eleven entries are generated, led-0 to led-10, one for each number the clock can show.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-dusk-square': backdrop,
  dynamite,
  'wire-upper-yellow': half(upper, '#ffd23f'),
  'wire-lower-yellow': half(lower, '#ffd23f'),
  'wire-upper-green': half(upper, '#4fd07a'),
  'wire-lower-green': half(lower, '#4fd07a'),
  'sky-burst': burst(['#ffd84f', '#ff8a5a']),
  ...Object.fromEntries(Array.from({ length: 11 }, (_, n) => [`led-${n}`, number(n)])),
};
