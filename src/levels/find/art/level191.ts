// A street on a clear morning in spring, and what goes wrong on it.
import { crown } from '../../../../art/pictures/places/nature';
import { place } from '../../../../art/pictures/places/place';
import { cloud, sky, sun } from '../../../../art/pictures/places/sky';
import { type Drawing, inside, shade } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  cut,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';
import { things } from '../../../../art/pictures/things/things';
import { somebody } from '../somebody';

/**
 * The point is the top left corner of the glass; the white frame goes 5 further on each side, so
 * the usual pane takes up 72 by 84. The slanting shine is worked out from the size: at 62 wide it
 * meets the top edge from 37.2 to 51.2. Its 14 units there are fixed, so a pane narrower than 35
 * would let it stick out on the right.
 */
const pane = (x: number, y: number, width = 62, height = 74): string =>
  box(x - 5, y - 5, width + 10, height + 10, '#ffffff', 4) +
  box(x, y, width, height, '#7fc4d9 #c4ecec', 2) +
  shape(
    `M${x} ${y + height * 0.7}L${x + width * 0.6} ${y}h14L${x} ${y + height}z`,
    '#fff',
    'opacity=".4"',
  );

/**
 * Tower, clock, door and sign share the middle line x = 95. The windows make five columns and two
 * rows, and column 2 is left out (i = 2 and 7) because the door and sign stand there, which leaves
 * eight panes. The sign runs from 20 to 170 and overlaps the inner panes of the upper row, so it
 * has to come after them. Wall and door both end at y = 60.
 */
const school =
  box(-120, -190, 430, 250, '#fff6dc #f6e2b4') +
  box(-136, -206, 462, 24, '#3fa38a', 6) +
  box(30, -262, 130, 62, '#fff6dc') +
  shape('M16-258L95-306 174-258z', lit('#3fa38a')) +
  disc(95, -228, 22, '#ffffff') +
  disc(95, -228, 17, '#e9f6f2') +
  line('M95-228V-240M95-228L104-222', '#2f5f5a', 4) +
  times(10, (i) => (i % 5 === 2 ? '' : pane(-98 + (i % 5) * 82, -164 + Math.floor(i / 5) * 104))) +
  box(52, -92, 86, 152, '#2f8a78', 4) +
  box(60, -84, 33, 144, lit('#54b8a0')) +
  box(97, -84, 33, 144, lit('#54b8a0')) +
  box(20, -138, 150, 40, '#d9534a', 8) +
  written('阳光小学', 95, -118, 28, '#fff6dc');

/** Flats with a shop below; the ledge is for flower pots. */
const flats =
  box(-500, -330, 330, 390, '#f7b9a4 #ee9f8e') +
  box(-500, -348, 346, 24, '#c96a5c', 5) +
  times(6, (i) => pane(-470 + (i % 3) * 104, -296 + Math.floor(i / 3) * 120)) +
  box(-500, -62, 330, 122, '#8a5a54') +
  box(-486, -50, 180, 110, '#ffe9b0') +
  shape('M-500-70H-160L-148-34H-512z', '#ffffff') +
  times(6, (i) => shape(`M${-500 + i * 60}-70h28l2 36h-34z`, '#54b8a0'));

/**
 * Painted from the sky forwards. The buildings end at y = 60 and the pavement begins at 56, so it
 * must follow them to hide their feet. The crossing follows the dashes of the road, as its fourth
 * stripe (275 to 299) lies across their line at 284. Its seven stripes are 24 deep and 43 apart,
 * the last ending at 428, short of the kerb at 446. The joints of the near pavement spread from
 * the middle one, which stays upright: the outermost go from x 608 to 992, which makes the ground
 * seem to come nearer.
 */
const street = place(
  sky('#8fd9ee #d4f3ee #fff8dc', 60),
  sun(270, -420, '#ffe27a', 40),
  cloud(-100, -500, 1.3) + cloud(380, -620, 1.1),
  crown(420, 70, 420, '#8ed06a', '#8a6a4c', 3),
  flats,
  school,
  crown(-150, 70, 200, '#f9b4cc', '#8a5a48', 6),
  line('M-180-300Q170-190 500-262M-180-316Q170-206 500-280', '#4f6470', 4),
  box(-500, 56, 1000, 70, '#e9dcc4 #d9c7aa'),
  box(-500, 118, 1000, 14, '#b8a488'),
  box(-500, 130, 1000, 320, '#71899a #5f7789'),
  times(9, (i) => box(-500 + i * 126, 284, 74, 9, '#f4f8f4', 3, 'opacity=".8"')),
  times(7, (i) =>
    shape(`M${-96 - 12} ${146 + i * 43}H${150 + i * 6}l4 24H${-112 - i * 6}z`, '#f8fbf4'),
  ),
  oval(-360, 240, 80, 13, '#a9d4e4', 'opacity=".8"') + oval(-374, 237, 40, 5, '#e4f6f8'),
  box(-500, 446, 1000, 16, '#cdb994'),
  box(-500, 460, 1000, 440, '#f0e2c6 #dcc8a2'),
  times(6, (i) => line(`M-500 ${520 + i * 62}H500`, '#c9b48c', 3, 'opacity=".6"')),
  times(17, (i) => line(`M${(i - 8) * 76} 462L${(i - 8) * 124} 900`, '#c9b48c', 3, 'opacity=".6"')),
  glow(260, -360, 420, '#fff6c4', 0.5),
);

/**
 * Made once when the module loads, because the size is read several times to place it.
 */
const bicycle = things['old-bicycle']();
/**
 * Here (x, y) is the point on the ground midway along the bicycle. The height follows the width,
 * so a drawing of 400 by 240 asked for at 200 is halved and its top lies 120 above y.
 */
const bike = (x: number, y: number, width: number) =>
  inside(
    bicycle,
    x - width / 2,
    y - (bicycle.height * width) / bicycle.width,
    width / bicycle.width,
  );

/**
 * Where somebody is in, on or behind a thing, the order and the cuts make it so. The scooter comes
 * after its three riders and covers their feet. The mouse is cut off at y = -27, and the cut runs
 * from x -50 to 42, just as wide as the dark hole. The climber's far side is cut away below -67;
 * his leg is then drawn in two strokes that meet at (26, -104), one before the rail and one after
 * it, so colour and width 21 must stay equal in both. The halt sign is a white octagon under a red
 * one, which leaves a rim of 4 at the sides.
 */
export const drawings: Record<string, Drawing> = {
  /** The policeman's word to all who hurry. */
  'halt-sign': thing(
    72,
    72,
    shape('M-14-70H14L34-50V-22L14-2H-14L-34-22V-50z', '#ffffff'),
    shape('M-12-66H12L30-48V-24L12-6H-12L-30-24V-48z', '#e0362c'),
    written('停', 0, -36, 38, '#ffffff'),
  ),
  'backdrop-school-street': street,
  'three-on-scooter': thing(
    220,
    230,
    at(
      0,
      -5,
      somebody('girl/laugh', 64, -48, 150) +
        somebody('boy/wow', 26, -46, 165) +
        somebody('aunt/smile', -20, -34, 196) +
        `<g transform="translate(0 0)">${standing('motor-scooter', 0, 8, 176)}</g>`,
    ),
  ),
  'rider-with-umbrella': thing(
    210,
    260,
    at(30, -132, standing('umbrella', 0, 0, 128), 1, 8),
    somebody('clerk/laugh', -8, -34, 200),
    bike(0, 0, 200),
  ),
  'bus-to-school': thing(
    330,
    200,
    oval(0, -8, 160, 9, '#2f4450', 'opacity=".4"'),
    box(-160, -182, 320, 158, lit('#ffc93c'), 22),
    box(-160, -74, 320, 14, '#e9932c'),
    times(4, (i) => box(-144 + i * 66, -162, 56, 64, '#5f93a8 #a9dbe4', 8)),
    box(122, -162, 32, 104, '#5f93a8 #a9dbe4', 6),
    times(
      2,
      (i) => disc(-94 + i * 186, -26, 27, '#34404a') + disc(-94 + i * 186, -26, 12, '#cfdbe0'),
    ),
    written('校车', -20, -48, 28, '#8a4a12'),
  ),
  'boy-out-of-bus': thing(
    130,
    130,
    cut('M-65-130H65V-8H-65z', somebody('boy/laugh', -36, 92, 225, 18)),
    line('M-52-14H44', '#e9932c', 12),
  ),
  'open-manhole': thing(
    130,
    84,
    oval(-4, -30, 56, 25, '#8a9aa4'),
    oval(-4, -31, 46, 19, '#1c242c'),
    cut('M-50-90H42V-27H-50z', standing('mouse-face', -6, -14, 60)),
    oval(42, -12, 24, 9, lit('#6a7a86')),
  ),
  'cat-pushes-pot': thing(
    192,
    111,
    at(
      -24,
      0,
      standing('cat-face', -30, -12, 74) +
        at(34, -14, inside(things['potted-flower'](), -46, -112, 0.72), 1, 24) +
        line('M-14-22L16-34', '#ffc42e', 13) +
        box(-68, -16, 110, 12, lit('#c96a5c'), 4),
    ),
  ),
  'climber-on-rail': thing(
    190,
    210,
    // His other leg goes over the rail.
    cut('M-95-210H95V-67H-12L-2-30V0H-95z', somebody('strongman/laugh', -4, -22, 186, -9)),
    line('M0-72L26-104', '#4a5578', 21),
    times(5, (i) => box(-84 + i * 40, -92, 8, 88, lit('#ffffff'), 3)),
    box(-92, -96, 184, 12, lit('#54b8a0'), 5) + box(-92, -40, 184, 9, shade('#ffffff', -0.1), 4),
    line('M26-104Q48-108 50-66', '#4a5578', 21) + oval(58, -52, 18, 9, lit('#7a4a34')),
  ),
  /** Red for whoever walks. */
  'red-light': thing(
    70,
    230,
    box(-5, -150, 10, 148, lit('#5f6f7a'), 3),
    oval(0, -5, 20, 5, '#4a5560'),
    box(-29, -226, 58, 98, lit('#34404a'), 12),
    glow(0, -200, 30, '#ff5a4a', 0.9) + disc(0, -200, 18, '#ff4a3c'),
    disc(0, -210, 4, '#fff') + line('M0-203V-196M0-196L-5-187M0-196L5-187M-7-200H7', '#fff', 3.5),
    disc(0, -154, 18, '#23433c'),
  ),
  'kite-on-wire': thing(
    130,
    130,
    standing('kite', 0, -14, 100),
    standing('high-voltage', 38, -62, 50),
  ),
  'sun-balloon': thing(
    110,
    150,
    line('M0-52Q-12-30 0-4', '#8a6a4c', 3),
    standing('sun-with-face', 0, -48, 102),
  ),
  'snapped-leash': thing(
    70,
    60,
    line('M-30-50Q-14-22 14-20M14-20l12-7M14-20l14 1M14-20l10 8', '#3f7fb0', 5),
  ),
};
