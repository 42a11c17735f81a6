/*
 * Draws summer props from a few shared pieces, such as melons, wheels and chess pieces, which the
 * table's entries place and turn. Entries paint from back to front, so the order of arguments
 * decides what hides what: melons go in before the cart's side, and bottles before their crate.
 * Several shapes meet only through matching numbers in separate paths, so moving one means moving
 * its partners too.
 */
import { knob, plank, shadow, written } from './parts';
import { at, box, cut, disc, line, lit, oval, shape, type Table, thing, times } from './shapes';

/**
 * Has to stay a single colour: lit sets it between two shades joined by '>', and a paint of two
 * colours there would become an invalid gradient stop.
 */
const bamboo = '#d9c06a';

/** A whole melon around its middle. */
const melon = (x: number, y: number, radius: number, turn = 0): string =>
  at(
    x,
    y,
    oval(0, 0, radius, radius * 0.86, lit('#4fa04a')) +
      times(5, (i) =>
        line(
          `M${(i - 2) * radius * 0.2} ${-radius * 0.8}q${(i - 2) * radius * 0.56} ${radius * 0.8} 0 ${radius * 1.6}`,
          '#1f5c33',
          radius * 0.13,
        ),
      ) +
      oval(-radius * 0.4, -radius * 0.4, radius * 0.22, radius * 0.13, '#fff', 'opacity=".45"'),
    1,
    turn,
  );

/**
 * The centre lies radius + 6 above the ground, so the tyre, whose stroke adds 4.5, ends 1.5 above
 * zero. With radius 56 the hub is at y -62, the height where the bicycle's frame lines end;
 * another radius would part them. Nine spokes at steps of 40 degrees close the circle, and their
 * tips vanish under the tyre. The paint 'none' passes through flow unchanged, which leaves rings
 * that are not filled.
 */
const wheel = (x: number, radius: number): string =>
  at(
    x,
    -radius - 6,
    times(9, (i) => at(0, 0, line(`M0 0V${-radius + 4}`, '#aeb6bd', 2), 1, i * 40)) +
      disc(0, 0, radius, 'none', 'stroke="#2c2b30" stroke-width="9"') +
      disc(0, 0, radius - 6, 'none', 'stroke="#c9d0d6" stroke-width="3"') +
      disc(0, 0, 7, '#8a939b'),
  );

/**
 * The side is the same oval 4 lower, painted first. The sign gets its own group because at scales
 * both directions alike, while here only the height shrinks to .72 to lie flat on the board.
 * Pieces further down the picture must be added later to stand in front.
 */
const piece = (x: number, y: number, sign: string, colour: string): string =>
  oval(x, y + 4, 15, 10, '#9c6a3a') +
  oval(x, y, 15, 10, '#f7e2b4') +
  at(x, y, `<g transform="scale(1 .72)">${written(sign, 0, 0, 19, colour)}</g>`);

/**
 * Things seen at a slant use two different steps: the bed's lines start 13 apart at the back and
 * end 16.5 apart in front, so the last runs from x 104 to 132. The cart's handle takes the middle
 * part of lit, since line writes its colour straight into the stroke and cannot use a gradient.
 * The cool melon is cut along a curve at the water, then the bucket's front is painted over it.
 */
export const summer: Table = {
  'bamboo-bed': () =>
    thing(
      300,
      120,
      shadow(280),
      times(4, (i) =>
        box(
          [-132, -112, 100, 120][i],
          [-46, -80, -80, -46][i],
          13,
          [40, 60, 60, 40][i],
          lit(bamboo),
          5,
        ),
      ),
      shape('M-112-104H112L142-54H-142z', '#ead58a #d6b961'),
      times(17, (i) => line(`M${-104 + i * 13}-102L${-132 + i * 16.5}-57`, '#b3924a', 2.5)),
      box(-146, -60, 292, 16, lit(bamboo), 8) + box(-114, -110, 228, 9, lit(bamboo), 4),
      times(5, (i) => line(`M${-110 + i * 55}-59v14`, '#a5843c', 3)),
    ),
  'old-bicycle': () =>
    thing(
      290,
      200,
      oval(0, -7, 130, 7, '#4a2418', 'opacity=".2"'),
      wheel(-82, 56) + wheel(82, 56),
      line(
        'M-82-62L-26-58 M-82-62L-40-132 M-26-58L-44-146 M-42-136H58 M-26-58L60-124',
        '#26303a',
        9,
      ),
      line('M50-166L66-112 82-62', '#26303a', 9),
      shape(
        'M-92-74L-24-72V-46H-92z',
        '#35424e',
        'stroke="#35424e" stroke-width="8" stroke-linejoin="round"',
      ),
      disc(-26, -58, 13, '#c3ccd3') + line('M-26-58l12 22m-10 0h20', '#59616d', 6),
      line('M-122-136H-52M-116-136L-84-66M-62-136L-80-70', '#59616d', 6),
      shape('M-74-164Q-44-170-20-158-22-150-44-150-66-146-74-164z', '#8a4f2c'),
      line('M48-168Q76-184 88-166', '#c3ccd3', 7) + line('M84-170l8 12', '#26303a', 10),
      disc(66, -150, 10, '#ffe9a8 #e9b23f') + knob(54, -180, 7, '#dfe5ea'),
    ),
  'melon-cart': () =>
    thing(
      320,
      200,
      shadow(270),
      melon(-96, -138, 31, -14) + melon(-34, -142, 34, 8) + melon(30, -138, 31, -6),
      melon(-66, -112, 33, 12) + melon(0, -110, 32, -10) + melon(60, -112, 30, 10),
      line('M132-84L150-106', lit('#a9703c').split('>')[1], 12),
      plank(-144, -92, 288, 44, '#b8793e', 6),
      box(-102, -86, 124, 40, '#fff3d6', 5) + written('大西瓜', -40, -66, 34, '#d0371f'),
      box(-118, -50, 12, 42, lit('#8f5a30')) + wheel(74, 32),
    ),
  'cool-melon': () =>
    thing(
      150,
      150,
      shadow(120),
      line('M-50-88Q0-178 50-88', '#7b858d', 6),
      oval(0, -86, 54, 17, '#7d4a2f') + oval(0, -86, 46, 12, '#8fd6ee'),
      cut('M-60-160H60V-82Q0-66-60-82z', melon(0, -96, 34, 78)),
      shape('M-54-86L-44-12Q0 0 44-12L54-86Q0-58-54-86z', lit('#b8713a')),
      times(4, (i) =>
        line(`M${-30 + i * 20} ${-66 + (i % 3 ? 4 : 0)}L${-25 + i * 16.5}-10`, '#8a4f2c', 3),
      ),
      line('M-50-56Q0-36 50-56M-46-26Q0-8 46-26', '#7b858d', 6),
    ),
  'chess-table': () =>
    thing(
      280,
      150,
      shadow(240),
      box(-112, -76, 18, 68, lit('#8a5230'), 4) + box(94, -76, 18, 68, lit('#8a5230'), 4),
      shape('M-100-136H100L134-70H-134z', '#d9a25c #c98a4b') +
        plank(-136, -72, 272, 18, '#a9683a', 5),
      shape('M-66-130H66L86-78H-86z', '#f7dfa6'),
      times(7, (i) => line(`M${-60 + i * 20}-128L${-78 + i * 26}-80`, '#8a5230', 2)) +
        times(4, (i) => line(`M${-61 - i * 5.6} ${-126 + i * 15}H${61 + i * 5.6}`, '#8a5230', 2)),
      piece(-40, -122, '车', '#2c2b30') +
        piece(2, -120, '将', '#2c2b30') +
        piece(-18, -104, '马', '#2c2b30'),
      piece(30, -100, '炮', '#c8321f') +
        piece(-44, -84, '兵', '#c8321f') +
        piece(8, -84, '帅', '#c8321f'),
    ),
  'soda-crate': () =>
    thing(
      160,
      130,
      shadow(140),
      times(4, (i) => {
        // Centres fall at -48, -16, 16 and 48. Each bottle is 24 wide, leaving 8 between them, and
        // reaches down to -40, behind the crate whose top edge is at -66.
        const x = -48 + i * 32;
        return (
          shape(
            `M${x - 12}-40V-84Q${x - 12}-96 ${x - 6}-102V-116H${x + 6}V-102Q${x + 12}-96 ${x + 12}-84V-40z`,
            '#ffc766 #ff9d3c',
          ) +
          box(x - 8, -121, 16, 8, '#d0371f', 3) +
          line(`M${x - 6}-86v30`, '#fff', 3, 'opacity=".7"')
        );
      }),
      plank(-72, -66, 144, 56, '#b8793e', 5) + written('汽水', 0, -37, 38, '#fff3d6'),
    ),
  // The mouth oval spans -94 to -6 at x -40, exactly the wide end of the horn's path; change both
  // together.
  loudspeaker: () =>
    thing(
      140,
      110,
      box(34, -60, 30, 18, '#59616d', 4),
      shape('M34-70L-40-94V-6L34-30z', '#9fb0b5 #6f8288') +
        oval(-40, -50, 18, 44, '#c3d0d3') +
        oval(-40, -50, 12, 34, '#59696f'),
    ),
};
