// Furniture to sit, sleep and eat on. Sizes fit people of 280 units.
import { shade } from '../svg';
import { drawer, leg, paleWood, plank, shadow, wood } from './parts';
import {
  at,
  box,
  cut,
  disc,
  faint,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

/**
 * Seats, beds, tables and room decoration are drawn as SVG markup, with an exported table of
 * functions that build a piece when called. Pieces that come in two versions share a builder and
 * differ only in the colours passed in; shades for folds, edges and highlights are derived from
 * those colours. Drawing runs from back to front, so tops, arms and bedposts come late to cover
 * the ends of the parts they join.
 */
const dark = '#7d4a2f';

/**
 * The arms follow the back, seat and cushions because they overlap their ends. The two cushions
 * stop at -1 and 1, which leaves a 2 unit gap in line with the seam at x = 0.
 */
const sofa = (colour: string, pillow: string) =>
  thing(
    390,
    200,
    shadow(370),
    leg(-150, 20, dark, 20) + leg(150, 20, dark, 20),
    box(-160, -192, 320, 130, lit(colour), 42),
    line('M-120-184H110', shade(colour, 0.4), 6, 'opacity=".7"'),
    faint(0.35, line('M0-180V-100', shade(colour, -0.4), 5)),
    box(-150, -66, 300, 44, lit(shade(colour, -0.14)), 8),
    box(-146, -108, 145, 52, lit(shade(colour, 0.16)), 18) +
      box(1, -108, 145, 52, lit(shade(colour, 0.16)), 18),
    at(
      -84,
      -122,
      box(-34, -34, 68, 68, lit(pillow), 14) + disc(0, 0, 12, shade(pillow, 0.5)),
      1,
      -14,
    ),
    box(-192, -138, 62, 118, lit(colour), 28) + box(130, -138, 62, 118, lit(colour), 28),
    oval(-161, -118, 20, 12, shade(colour, 0.35)) + oval(161, -118, 20, 12, shade(colour, 0.2)),
  );

const bed = (blanket: string) => {
  // The blanket outline is used for the fill and again for the cut around the dots. The sixth dot
  // has its centre at x = 190 and radius 10, so it would reach 200, past the blanket's edge at
  // 196.
  const cover = 'M-84-128Q-40-142 60-138T196-120V-52Q150-44 100-50T-10-48T-84-54z';
  return thing(
    470,
    220,
    shadow(450),
    box(-200, -72, 400, 34, lit(wood), 6),
    leg(-190, 34, wood, 18) + leg(190, 34, wood, 18),
    box(-200, -112, 400, 46, '#fffaf0 #ecdcc4', 16),
    box(-192, -150, 110, 48, '#ffffff #e3e9f4', 22),
    shape(cover, lit(blanket)),
    cut(
      cover,
      times(6, (i) => disc(-40 + i * 46, -106 + (i % 2) * 34, 10, shade(blanket, 0.45))),
    ),
    shape('M-84-128q14-6 30-8v82q-16 2-30-2z', shade(blanket, 0.55)),
    plank(-232, -212, 38, 204, wood, 16),
    plank(194, -142, 36, 134, wood, 14),
  );
};

/**
 * The far pair is drawn first, darker and 26 units further in, so the near pair stands in front.
 * For x = 140 the far legs are at -114 and 114. An x below 26 would swap the far legs over.
 */
const legs4 = (x: number, height: number, colour: string): string =>
  leg(-x + 26, height + 6, shade(colour, -0.2), 12) +
  leg(x - 26, height + 6, shade(colour, -0.2), 12) +
  leg(-x, height, colour, 18) +
  leg(x, height, colour, 18);

export const furniture: Table = {
  sofa: () => sofa('#3fa79b', '#ffc857'),
  'sofa-red': () => sofa('#d9534a', '#ffd977'),
  bed: () => bed('#5b93d8'),
  'bed-flowery': () => bed('#e67a8b'),
  // Legs stand only on the left, as the drawer cabinet carries the right side. Drawers are 44 high
  // and 48 apart, which leaves 4 units between them. The desk top reaches down to -162 and so
  // overlaps the cabinet, which starts at -168.
  desk: () =>
    thing(
      410,
      200,
      shadow(390),
      leg(-174, 156, wood, 22) + leg(-140, 160, shade(wood, -0.25), 14),
      plank(70, -168, 124, 158, wood, 6),
      drawer(80, -156, 104, 44, wood) +
        drawer(80, -108, 104, 44, wood) +
        drawer(80, -60, 104, 44, wood),
      plank(-202, -196, 404, 34, shade(wood, 0.1), 10),
    ),
  table: () =>
    thing(
      340,
      170,
      shadow(310),
      legs4(140, 130, paleWood),
      box(-142, -146, 284, 26, lit(shade(paleWood, -0.14)), 4),
      plank(-168, -168, 336, 30, shade(paleWood, 0.1), 12),
    ),
  'tea-table': () =>
    thing(
      310,
      190,
      shadow(290),
      legs4(122, 76, dark),
      box(-128, -66, 256, 14, lit(dark), 4),
      plank(-150, -112, 300, 28, shade(dark, 0.14), 12),
      standing('teapot', -34, -102, 92),
      standing('teacup-without-handle', 56, -106, 50) +
        standing('teacup-without-handle', 106, -106, 50),
    ),
  stool: () =>
    thing(
      120,
      112,
      shadow(100),
      legs4(40, 86, wood),
      plank(-56, -110, 112, 26, shade(wood, 0.12), 12),
    ),
  'bamboo-chair': () => {
    const cane = '#d9b45b';
    // The same path is stroked twice, 14 wide in a dark shade and then 9 wide in the cane colour,
    // which leaves an outline of 2.5 on either side.
    const rod = (path: string) => line(path, shade(cane, -0.3), 14) + line(path, cane, 9);
    // The seat follows the back slats because they run down to -104, just behind its upper edge at
    // -108.
    return thing(
      170,
      228,
      shadow(150),
      rod('M-58-206V-14M58-206V-14M-70-96V-14M70-96V-14'),
      rod('M-58-208Q0-222 58-208M-58-172H58M-58-136H58'),
      times(6, (i) => line(`M${-40 + i * 16}-204V-104`, shade(cane, 0.2), 5)),
      plank(-76, -108, 152, 22, cane, 9),
      rod('M-66-48H66'),
    );
  },
  // The fringe is 21 strokes from x = -200 to 200, hanging below the front edge at y = -12. Each
  // layer of the carpet is wider at the front than at the back, 428 against 340 for the outermost,
  // so it seems to lie flat.
  carpet: () =>
    thing(
      440,
      110,
      times(21, (i) => line(`M${-200 + i * 20}-12v8`, '#f7e2b4', 6)),
      shape('M-170-104H170L214-12H-214z', lit('#c9473f')),
      shape('M-156-94H156L188-24H-188z', '#f4c766'),
      shape('M-148-88H148L176-30H-176z', '#b63d3a'),
      shape('M0-84L92-59 0-34-92-59z', '#f4c766') + shape('M0-74L56-59 0-44-56-59z', '#3d8f8a'),
      disc(-130, -50, 8, '#f4c766') + disc(130, -50, 8, '#f4c766'),
    ),
  'potted-flower': () =>
    thing(
      160,
      150,
      shadow(76),
      [-44, -16, 14, 42]
        .map((turn) => at(0, -54, shape('M0 0Q-17-42 0-86 17-42 0 0z', lit('#57a85a')), 1, turn))
        .join(''),
      times(
        3,
        (i) =>
          disc(-30 + i * 30, -118 + (i % 2) * -14, 11, '#ff8fb0') +
          disc(-30 + i * 30, -118 + (i % 2) * -14, 4.5, '#ffd977'),
      ),
      shape('M-32-58H32L24-8H-24z', lit('#e0784a')) + box(-37, -66, 74, 14, lit('#f08f5c'), 5),
    ),
  'wall-picture': () =>
    thing(
      130,
      110,
      plank(-62, -106, 124, 102, '#b8713a', 6) + box(-50, -94, 100, 74, '#9fdcf0 #e8f7dc', 2),
      shape('M-50-44Q-20-74 6-50T50-58V-20H-50z', '#86cb45') + disc(24, -76, 9, '#ffd23f'),
    ),
  'floor-lamp': () =>
    thing(
      240,
      360,
      glow(0, -270, 118, '#ffe9a0', 0.7),
      shadow(110),
      oval(0, -14, 46, 10, lit('#9b6a44')),
      line('M0-18V-240', '#b98052', 10),
      shape('M-46-326H46L72-236H-72z', lit('#ffcb6b')),
      line('M-72-236H72', '#e59a3c', 8),
      line('M38-236v36', '#b98052', 3) + disc(38, -196, 6, '#e4574c'),
    ),
};
