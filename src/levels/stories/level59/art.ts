// A lake at noon with a jetty in front, the water that people are in, a ring with a patch, and a
// bottle cap that may win something.
import { hills } from '../../../../art/pictures/places/land';
import { water, willow } from '../../../../art/pictures/places/nature';
import { place } from '../../../../art/pictures/places/place';
import { floorBoards } from '../../../../art/pictures/places/room';
import { cloud, sky, sun } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import { plank, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

const lake = place(
  sky('#5fbdf2 #b9e8fb #eafbff', -110),
  sun(-95, -330, '#ffd84a', 40) + cloud(150, -350, 1) + cloud(-40, -260, 0.6),
  hills(-130, 90, '#a9dccb #7fc4b0', '#d7f3e6', 5, 4),
  hills(-110, 36, '#7cc46a #5aa653', '#c4eaa0', 2, 3),
  willow(-420, -70, 420, '#7fc25a', 3) + willow(440, -80, 380, '#8ccb62', 6),
  water(-110, 320, '#7fdcec #3fb4dc #2a94c8', '#e9fcff', 8),
  box(-500, 300, 1000, 600, '#b98552'),
);

/**
 * SVG paints later shapes over earlier ones, so the top and the pale band follow the post. The
 * band is 44 wide on a post of 40 and juts out by 2 on each side.
 */
const post = (x: number): string =>
  box(x - 20, -70, 40, 150, lit('#8a5a36'), 10) +
  oval(x, -68, 20, 8, shade('#8a5a36', 0.35)) +
  box(x - 22, -30, 44, 14, '#f4ead6', 6);

/**
 * The boards begin at y 0, but the tops of the posts reach up to -76, so the drawing starts at -80
 * to leave them room.
 */
const jetty = drawing(
  1000,
  700,
  at(0, 0, floorBoards(20, '#d9a468 #b67f48', '#7f5230')) +
    box(-500, 0, 1000, 30, lit('#c98d54')) +
    box(-500, 28, 1000, 12, shade('#b67f48', -0.3)) +
    post(-350) +
    post(350),
  -500,
  -80,
);

/** Everybody in the lake stands in it to the chest. */
const surface =
  shape(`M-600 22${times(12, () => 'q25-22 50 0t50 0')}V230H-600z`, '#6fd6eae0 #3aa9d6f0 #2a94c8') +
  line(`M-600 22${times(12, () => 'q25-22 50 0t50 0')}`, '#ffffff', 7, 'opacity=".75"') +
  times(14, (i) =>
    line(`M${-560 + i * 82} ${70 + ((i * 53) % 110)}h46`, '#e9fcff', 5, 'opacity=".6"'),
  );

/**
 * Eight light stripes, 45 degrees apart and 0.4 radians (about 23 degrees) wide, so roughly half
 * of the ring stays red.
 */
const stripes = times(8, (i) => {
  const turn = (i * Math.PI) / 4;
  // A point on a circle around (110, 110), rounded to whole numbers. For the first stripe
  // edge(104, 0) gives "214 110" and edge(60, 0) gives "170 110".
  const edge = (radius: number, more: number) =>
    `${Math.round(110 + Math.cos(turn + more) * radius)} ${Math.round(110 + Math.sin(turn + more) * radius)}`;
  // Out along the large arc, inwards, and back along the small one. The sweep flags are 1 and 0
  // because the second arc runs the other way round; with equal flags the inner edge would bend
  // wrongly.
  return shape(
    `M${edge(104, 0)}A104 104 0 0 1 ${edge(104, 0.4)}L${edge(60, 0.4)}A60 60 0 0 0 ${edge(60, 0)}z`,
    '#fff7ec',
  );
});

/**
 * In both paths evenodd turns the inner circle into a hole. The dark ring shows 2 above the bright
 * one and 6 below it, which gives the ring its thickness.
 */
const ring = drawing(
  220,
  220,
  `<path d="M110 4A106 106 0 1 0 110 216A106 106 0 1 0 110 4ZM110 52A58 58 0 1 1 110 168A58 58 0 1 1 110 52Z" fill="#b8321f" fill-rule="evenodd"/>` +
    `<path d="M110 6A102 102 0 1 0 110 210A102 102 0 1 0 110 6ZM110 50A58 58 0 1 1 110 166A58 58 0 1 1 110 50Z" fill="#f0553a" fill-rule="evenodd"/>` +
    stripes +
    line('M44 62Q68 30 104 26', '#ffffff', 9, 'opacity=".6"') +
    written('卷', 110, 109, 104, '#c8321c') +
    at(
      176,
      172,
      box(-24, -13, 48, 26, '#f6cf9c', 9) +
        box(-24, -13, 48, 26, '#f6cf9c', 9) +
        line('M-15 0h4M11 0h4M-2-6v12', '#b98552', 4),
      1,
      -45,
    ),
);

/**
 * The teeth of the rim: discs of radius 16, set 114 from the middle, just touch the edge of the
 * 260 wide drawing. They are about 34 apart, which leaves a small gap between neighbours.
 */
const crimped = times(21, (i) => {
  const turn = (i * Math.PI * 2) / 21;
  return disc(130 + Math.cos(turn) * 114, 130 + Math.sin(turn) * 114, 16, '#c98a1e');
});

/**
 * The teeth come first, so that the disc of 116 covers their inner halves.
 */
const cap = drawing(
  260,
  260,
  crimped +
    disc(130, 130, 116, '#d99a28') +
    disc(130, 127, 112, '#ffd75e #f2b033') +
    disc(130, 130, 98, '#ffe9a0') +
    line('M56 92Q78 52 122 44', '#ffffff', 9, 'opacity=".8"'),
);

/**
 * The first streak starts left of the sheet and the last ends right of it, so the shine has no
 * bare border.
 */
const foil = {
  ...drawing(
    74,
    100,
    box(0, 0, 74, 100, '#eef2f6>#c9d2dc>#aeb9c6') +
      times(5, (i) => line(`M${-10 + i * 20} 100L${16 + i * 20} 0`, '#ffffff', 3, 'opacity=".5"')),
  ),
  goesOn: true,
};

/**
 * The scene asks for pictures by these keys, the backdrop without its prefix. The surface starts
 * at -600 because its twelve waves, each 100 wide, run from there to 600.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-noon-lake': lake,
  'lake-jetty': jetty,
  'lake-surface': drawing(1200, 230, surface, -600, 0),
  'patched-ring': ring,
  'bottle-cap': cap,
  'cap-foil': foil,
  'cap-prize': drawing(
    200,
    76,
    plank(0, 0, 200, 76, '#fffdf4', 12) + written('再来一', 74, 37, 46, '#d8341f'),
  ),
};
