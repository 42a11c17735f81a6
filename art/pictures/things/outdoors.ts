// Houses, fences, plants and what else stands outside.
import { shade } from '../svg';
import {
  at,
  box,
  disc,
  faint,
  knob,
  line,
  lit,
  oval,
  plank,
  shadow,
  shape,
  type Table,
  thing,
  times,
} from './shapes';

/**
 * The x, y, width and height are those of the glass; the frame adds 5 on every side and the sill 8
 * to the left and right. For 56 by 56 at (-104, -140) the frame spans x -109 to -43, the bars
 * cross at (-76, -114.8), and the sill starts at y -80, one unit inside the frame so that they
 * join. Leave this margin free when placing a window.
 */
const pane = (
  x: number,
  y: number,
  width: number,
  height: number,
  glass = '#a9d8ea #7fb9d6',
): string =>
  box(x - 5, y - 5, width + 10, height + 10, '#fff8ea', 5) +
  box(x, y, width, height, glass, 3) +
  line(`M${x + width / 2} ${y}v${height}M${x} ${y + height * 0.45}h${width}`, '#fff8ea', 5) +
  box(x - 8, y + height + 4, width + 16, 8, '#e0b27a', 3);

/**
 * A chevron, open below so that the gable shows through. With half 172, top -306 and foot -158 the
 * outer edge falls from (0, -306) to x 172, steps in to 128, climbs to the inner peak at -260 and
 * mirrors on the left. The band takes 44 at the foot, so half must be larger than that or the
 * inner edges cross. The light line follows the left slope alone.
 */
const roof = (half: number, top: number, foot: number, colour: string): string =>
  shape(
    `M0 ${top}L${half} ${foot}H${half - 44}L0 ${top + 46}L${44 - half} ${foot}H${-half}z`,
    lit(colour),
  ) + line(`M${6 - half} ${foot - 4}L0 ${top + 4}`, shade(colour, 0.35), 6);

/**
 * Walls and tiles vary; door, windows and garden keep fixed colours. The chimney is painted first
 * so that the gable and roof hide its lower end at -200. The five flowers take x from a list and
 * alternate in height and colour by index, so the list and the count must stay equal.
 */
const farmhouse = (walls: string, tiles: string) =>
  thing(
    350,
    310,
    shadow(330),
    box(-104, -290, 40, 90, lit('#b0553f')) + box(-110, -298, 52, 14, lit('#8f4433'), 4),
    shape('M-128-178L0-288 128-178V-12H-128z', lit(walls, 0.5)),
    roof(172, -306, -158, tiles),
    pane(-104, -140, 56, 56) + pane(48, -140, 56, 56),
    box(-32, -124, 64, 112, '#8a4c30', 28) +
      box(-26, -118, 52, 106, lit('#c9694a'), 24) +
      knob(16, -62, 5),
    box(-40, -20, 80, 12, lit('#c3b7a4'), 3),
    disc(0, -190, 20, '#fff8ea') +
      disc(0, -190, 14, '#7fb9d6') +
      line('M0-204v28M-14-190h28', '#fff8ea', 4),
    oval(-96, -20, 34, 20, lit('#6fae3f')) + oval(94, -20, 38, 22, lit('#6fae3f')),
    times(5, (i) =>
      disc([-112, -94, -80, 80, 104][i], -26 + (i % 2) * 8, 5, i % 2 ? '#ffd23f' : '#ff8fb0'),
    ),
  );

/**
 * Centred on x, 26 wide and 80 high, with its foot at y 0; the caller lifts it to the ground line.
 * The darker strip retraces the right half of the tip, from (x + 4, -76) to (x + 13, -62), so a
 * change to the tip's outline is needed in both paths.
 */
const post = (x: number): string =>
  shape(`M${x - 13} 0V-62q0-5 4-9L${x} -80l9 9q4 4 4 9V0z`.replace(/V-62/, 'V-62'), '#fff6e4') +
  shape(`M${x + 4}-76l5 5q4 4 4 9V0H${x + 4}z`, '#e3cfae');

/**
 * The doors are ready markup, slotted in after the dark opening so that they cover it. They should
 * stay within that opening, x -74 to 74 and y -180 to -18, because the call buttons begin at x 78.
 */
const cabin = (doors: string) =>
  thing(
    190,
    220,
    plank(-90, -214, 180, 208, '#9fb0bd', 12),
    box(-74, -180, 148, 162, '#4a5866 #6f8190', 4),
    doors,
    box(-34, -206, 68, 18, '#24414d', 5) +
      shape('M-16-193l8-9 8 9z', '#7dff8a') +
      shape('M2-201l8 9 8-9z', '#ff9d3c'),
    box(78, -110, 8, 26, '#fff3d6', 3) + disc(82, -103, 3, '#e4574c') + disc(82, -92, 3, '#57a773'),
  );

/**
 * Here x is the left edge, not the middle. Shut, two doors of 73 span -74 to -1 and 1 to 74, and
 * the 2 units between them show the dark opening as a seam. Open, they shrink to 24 and overlap
 * the lit interior by 2 on either side.
 */
const liftDoor = (x: number, width: number): string =>
  box(x, -178, width, 160, lit('#d3dde3'), 3) + line(`M${x + width / 2}-166V-30`, '#b3c1ca', 4);

/**
 * Height is rounded down to whole segments of 54: 330 and 360 both give six, 290 gives five. A
 * segment is 51 tall, and the 3 left over show as a joint. The lean is applied to the finished
 * cane, leaves included, about its foot, so the foot stays at x.
 */
const cane = (x: number, height: number, lean: number): string =>
  at(
    x,
    0,
    times(Math.floor(height / 54), (i) => box(-8, -54 * (i + 1), 16, 51, lit('#6fb04a'), 5)) +
      times(4, (i) => {
        // Tufts sit at 45, 60, 75 and 90 percent of the height asked for; at 360 that is -162,
        // -216, -270 and -324, the last one right at the top of the six segments.
        const y = -height * (0.45 + i * 0.15);
        // Even tufts go left, odd ones right.
        const side = i % 2 ? 1 : -1;
        // Three blades fan out from one point. On the right they turn to -20, 6 and 32 degrees, on
        // the left to 200, 174 and 148, which is 180 minus the same angles, so the directions
        // mirror. Joining with an empty string keeps commas out of the markup.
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
 * The blade grows from (0, 0), so x and y name the spot where it meets the stem and turning leaves
 * that spot in place. A turn near 0 points right and one near 180 points left. Left leaves are
 * rotated, not mirrored, so their upper curve ends up underneath.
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
 * Measures are shared by all entries: x 0 is the middle, y 0 the ground, and upward is negative.
 * The two leading numbers are width and height, and strokes need room too: the beanstalk's line
 * ends at -540 but is 26 thick, inside a height of 560.
 */
export const outdoors: Table = {
  // Shares its geometry with the village house, so a change to the builder alters both.
  farmhouse: () => farmhouse('#fff3dc', '#ef7a3c'),
  'village-house': () => farmhouse('#e9ddc8', '#5f7f94'),
  // The nine board lines start at -210 at the two ends and at -250 between them, because the
  // sloping wall top is only about 246 high at x -120. The roof's thick line, the doors and the
  // loft hatch are painted afterwards and cover the lines where they meet.
  barn: () =>
    thing(
      360,
      334,
      shadow(340),
      shape('M-150-196L-96-286 0-312 96-286 150-196V-10H-150z', lit('#c9473f', 0.7)),
      faint(
        0.25,
        times(9, (i) => line(`M${-120 + i * 30}-${i > 0 && i < 8 ? 250 : 210}V-14`, '#7d2a2a', 4)),
      ),
      line('M-164-186L-102-290 0-316 102-290 164-186', '#7a3b3b', 18) +
        line('M-162-190L-102-294 0-320', '#a05a50', 6),
      box(-64, -136, 128, 126, '#fff3dc', 6) +
        box(-56, -128, 54, 118, lit('#b03c37')) +
        box(2, -128, 54, 118, lit('#b03c37')),
      line('M-54-126L-4-12M-4-126L-54-12M4-126L54-12M54-126L4-12', '#fff3dc', 6),
      box(-30, -236, 60, 56, '#fff3dc', 5) +
        box(-23, -229, 46, 42, '#5a2f28', 3) +
        shape('M-23-196q12-16 22-6t24-2v17h-46z', '#f2c14e'),
    ),
  // The thatch follows the walls and the window, so its scalloped edge hangs over them. Its straws
  // spread from a top 28 wide to a foot 224 wide: i = 0 runs from x -12 to -112, i = 7 from 16 to
  // 112.
  hut: () =>
    thing(
      290,
      260,
      shadow(250),
      box(-100, -140, 200, 130, lit('#d9b083'), 6),
      times(7, (i) => line(`M${-84 + i * 28}-136V-14`, '#b8895a', 3)),
      box(-26, -104, 52, 94, '#7d4a2f', 4) +
        box(-21, -99, 42, 89, lit('#a8683a'), 3) +
        pane(46, -104, 38, 36, '#ffe9a0 #ffcb6b'),
      shape(
        'M-140-128Q-70-250 0-254T140-128Q120-112 100-126 80-112 60-126 40-112 20-126 0-112-20-126-40-112-60-126-80-112-100-126-120-112-140-128z',
        lit('#e0b552'),
      ),
      times(8, (i) => line(`M${-12 + i * 4}-240L${-112 + i * 32}-140`, '#b98a35', 3)),
    ),
  // Rails first, so the pickets stand in front. Pickets are 44 apart from -132 to 132; with 13 to
  // either side they end at 145, inside the rails' 148.
  fence: () =>
    thing(
      300,
      90,
      box(-148, -56, 296, 13, '#f3e3c6', 6) + box(-148, -30, 296, 13, '#f3e3c6', 6),
      at(
        0,
        -4,
        times(7, (i) => post(-132 + i * 44)),
      ),
    ),
  'wood-fence': () =>
    thing(
      300,
      110,
      box(-148, -80, 296, 16, lit('#c08a52'), 7) + box(-148, -42, 296, 16, lit('#c08a52'), 7),
      times(3, (i) => plank(-140 + i * 128, -104, 24, 100, '#a9703c', 8)),
    ),
  'farm-gate': () =>
    thing(
      250,
      150,
      plank(-122, -146, 26, 142, '#8f5a30', 8) + plank(96, -146, 26, 142, '#8f5a30', 8),
      times(4, (i) => plank(-94, -124 + i * 28, 188, 15, '#c98a4b', 5)),
      line('M-88-28L88-116', '#b0743a', 13) + disc(82, -62, 7, '#59616d'),
    ),
  // Painted from back to front: the bucket hides the rope's lower end, and the rim, coming last,
  // hides the top of the wall. The nine stones split into rows by i / 3 and columns by i % 3, with
  // the middle row shifted 6 to break the joints: i = 4 lands at (-21, -45).
  well: () =>
    thing(
      230,
      280,
      shadow(200),
      box(-84, -230, 16, 170, lit('#8f5a30')) + box(68, -230, 16, 170, lit('#8f5a30')),
      shape('M0-276L108-212H-108z', lit('#b0553f')) + box(-110, -216, 220, 13, lit('#8f4433'), 5),
      box(-76, -186, 152, 13, lit('#c98a4b'), 6) +
        line('M0-180V-120', '#e9d8b4', 5) +
        line('M84-180h18v22', '#59616d', 7),
      shape('M-22-128H22L17-88H-17z', lit('#b8793e')) +
        line('M-21-118H21', '#7c858e', 5) +
        line('M-20-128Q0-150 20-128', '#7c858e', 4),
      box(-92, -84, 184, 74, '#b9b3aa #958d86', 12),
      times(9, (i) =>
        box(
          -84 + (i % 3) * 57 + (Math.floor(i / 3) % 2) * 6,
          -62 + Math.floor(i / 3) * 17,
          50,
          14,
          lit('#cfc8bd'),
          5,
        ),
      ),
      box(-100, -88, 200, 22, lit('#ddd6ca'), 10),
    ),
  // Remainders stand in for chance, so the straws fall the same way on every call. The cycles of
  // 4, 2 and 3 set height, lean and length, and together they repeat after 12. For i = 5 a straw
  // starts at (-14, -50) and runs 14 right and 32 up.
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
  // The doorway is painted over the faint board lines, which would otherwise cross it. In the paw
  // print, i % 3 is zero for the first and last toe, so the two middle toes are the ones raised by
  // 4.
  kennel: () =>
    thing(
      210,
      190,
      shadow(200),
      shape('M-80-116L0-176 80-116V-10H-80z', lit('#d9925a')),
      faint(
        0.3,
        times(4, (i) => line(`M-78 ${-92 + i * 26}H78`, '#8a4c30', 3)),
      ),
      box(-38, -96, 76, 88, '#5a3326 #3f2219', 36),
      roof(104, -188, -98, '#d9473f'),
      at(
        0,
        -122,
        oval(0, 4, 10, 8, '#fff3dc') +
          times(4, (i) => disc(-11 + i * 7.4, -6 - (i % 3 ? 4 : 0), 3.8, '#fff3dc')),
      ),
    ),
  'dog-bowl': () =>
    thing(
      120,
      60,
      shape('M-42-44H42L54-8Q54-4 48-4H-48Q-54-4-54-8z', lit('#e4574c')) +
        oval(0, -44, 43, 9, '#f58a7c') +
        oval(0, -44, 35, 6, '#8f3a35'),
      at(0, -20, oval(0, 3, 7, 5, '#fff') + times(3, (i) => disc(-7 + i * 7, -5, 3, '#fff'))),
    ),
  'long-ladder': () =>
    thing(
      110,
      330,
      times(8, (i) => plank(-40, -302 + i * 39, 80, 11, '#e0b27a', 4)),
      plank(-50, -326, 16, 322, '#c98a4b', 6) + plank(34, -326, 16, 322, '#c98a4b', 6),
    ),
  'hanging-rope': () =>
    thing(
      60,
      338,
      line('M0-322V-34', '#a8783c', 16) +
        times(20, (i) => line(`M-5 ${-312 + i * 14}l10 7`, '#ecd08a', 5)),
      disc(0, -30, 14, lit('#c9984f')) + line('M-6-18L-12-4M0-16V-3M6-18L12-4', '#c9984f', 5),
    ),
  'lift-cabin': () => cabin(liftDoor(-74, 73) + liftDoor(1, 73)),
  'lift-cabin-open': () =>
    cabin(box(-52, -178, 104, 160, '#fff1c4 #e6c88f') + liftDoor(-74, 24) + liftDoor(50, 24)),
  // The wide oval comes after the three balls and closes the notches between them near the ground.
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
  // The arguments are foot, height and lean. The outer canes tilt away from the middle, and later
  // canes are painted in front.
  bamboo: () => thing(290, 380, cane(-44, 330, -5) + cane(4, 360, 1) + cane(52, 290, 6)),
  // The light line is the dark one moved 4 left and thinned from 26 to 10, leaving a narrow dark
  // rim on the left and a wide one on the right. Leaves are placed by hand along this curve,
  // alternating sides and shrinking to 0.8 at the top, so bending the stem means moving them as
  // well.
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
  // Both leaves share the foot (0, -56), and the stem runs on to -60 to close the joint. Its lower
  // end starts 2 units inside the mound.
  sprout: () =>
    thing(
      110,
      100,
      shape('M-50-4Q-40-26 0-26T50-4z', lit('#8a5434')),
      line('M0-24V-60', '#5aa845', 9),
      leaf(0, -56, 0, 0.7),
      leaf(0, -56, 160, 0.7),
    ),
  // Furrows widen from 22 at the far edge to 36 at the near one, which gives the depth. The middle
  // one goes from -12..10 to -18..18; the outer ones end at -110 and 110, evenly placed, thanks to
  // the slant of (i - 2) * 6 + 8.
  field: () =>
    thing(
      300,
      130,
      shape('M-110-122H110L146-6H-146z', lit('#a8683a')),
      times(5, (i) => shape(`M${-92 + i * 40}-122h22l${(i - 2) * 6 + 8} 116h${-36}z`, '#8a5030')),
    ),
  // Five ripples share one path. In each, the t command mirrors the previous curve, so a crest is
  // followed by an equal dip.
  river: () =>
    thing(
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
  'street-lamp': () =>
    thing(
      120,
      360,
      shadow(70),
      box(-22, -24, 44, 15, lit('#3f5560'), 5) + box(-6, -270, 12, 250, lit('#3f5560')),
      shape('M-30-328H30L20-268H-20z', '#fff3c4 #ffcb6b') +
        line('M-30-328L-20-268H20L30-328', '#3f5560', 6),
      shape('M-38-326Q0-364 38-326z', lit('#3f5560')) + disc(0, -350, 6, '#3f5560'),
    ),
  // The seat reaches 4 units beyond the back on either side and, like the back, is painted over
  // the legs.
  bench: () =>
    thing(
      280,
      140,
      shadow(260),
      line('M-104-130V-10M104-130V-10', '#4a5866', 12),
      times(3, (i) => plank(-132, -132 + i * 23, 264, 17, '#c98a4b', 6)) +
        plank(-136, -60, 272, 20, '#d99a5b', 7),
    ),
  // Each board is drawn twice, a dark shape and then a lit one ending a little higher, so the dark
  // edge left below reads as thickness.
  signpost: () =>
    thing(
      190,
      220,
      shadow(60),
      plank(-9, -214, 18, 204, '#8f5a30', 6),
      shape('M-80-196H60L86-170 60-144H-80z', '#8a5030') +
        shape('M-80-198H60L84-173 60-150H-80z', lit('#e0b27a')),
      shape('M-58-126H80V-82H-58L-82-104z', '#8a5030') +
        shape('M-58-128H80V-88H-58L-80-108z', lit('#d9a25b')),
    ),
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
  'tiled-wall': () =>
    thing(
      440,
      190,
      box(-200, -150, 400, 144, '#fffaf0 #e6dccb') + box(-200, -24, 400, 18, '#b9b3aa'),
      box(-210, -166, 420, 22, '#4f6470', 6) +
        times(14, (i) => disc(-182 + i * 28, -150, 12, lit('#6f8794'))),
      shape('M-214-162Q-204-164-200-180-100-186 0-186T200-180Q204-164 214-162z', lit('#5f7683')),
      disc(-100, -84, 32, '#c9bda8') +
        disc(-100, -84, 26, '#8fb9a4') +
        line('M-126-84h52M-100-110v52M-118-102l36 36M-82-102l-36 36', '#c9bda8', 4),
      disc(100, -84, 32, '#c9bda8') +
        disc(100, -84, 26, '#8fb9a4') +
        line('M74-84h52M100-110v52M82-102l36 36M118-102l-36 36', '#c9bda8', 4),
    ),
};
