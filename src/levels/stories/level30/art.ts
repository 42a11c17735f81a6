// A flat roof on a summer night, and an electric fan that is spelled 风.
import { slabs, town } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { moon, sky, stars } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { plank } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  faint,
  glow,
  line,
  lit,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * The point is the upper left corner of the leg, and the toe points to the right.
 */
const sock = (x: number, y: number, colour: string): string =>
  at(x, y, shape('M0 0H30V46Q48 52 44 66Q40 74 20 70Q0 66 0 46Z', lit(colour, 0.6)), 1.1);

/**
 * Stands on `foot` and is built upwards. With foot 92 the legs reach from 92 to 42 and the body
 * from 48 to -48, so the body covers their upper ends and leaves no gap.
 */
const tank = (x: number, foot: number): string =>
  line(`M${x - 40} ${foot}V${foot - 50}M${x + 40} ${foot}V${foot - 50}`, '#1d4a55', 10) +
  box(x - 56, foot - 140, 112, 96, lit('#3f8590'), 12) +
  box(x - 56, foot - 140, 112, 14, '#7fc4c4', 7);

/**
 * The middle of the curve hangs at y + 15, halfway between the ends at y - 14 and the control
 * point at y + 44. For -400 the ends are at -414 and the lowest point at -385.
 */
const wire = (y: number): string => line(`M-400 ${y - 14}Q0 ${y + 44} 400 ${y - 14}`, '#e9dcc0', 5);

/**
 * Listed from back to front: the sky with stars and moon, the faint town, the tank, the parapet
 * and the slabs of the roof. The glow lies over them, and the wire with its socks comes last.
 */
const backdrop = place(
  sky('#0d1f4a #234a86 #4f86a8', 90),
  stars(5, -60, '#fff6d8', 110) + moon(196, -330, 50),
  faint(0.75, town(96, ['#2a5288', '#2f5c90', '#274c80'], '#e8c98a', 8, 190)),
  tank(246, 92),
  box(-500, 78, 1000, 64, lit('#7f6a8a'), 4) + box(-500, 70, 1000, 18, '#b9a0b4', 6),
  slabs(140, '#8a6f8f #5f4f7a', '#4f4268', '#a98aa8'),
  glow(0, 420, 460, '#ffd9a0', 0.35),
  wire(-400) +
    sock(-330, -392, '#ff8a6a') +
    sock(-282, -384, '#ff8a6a') +
    sock(286, -386, '#6fd0c0'),
);

const wing = drawing(
  110,
  60,
  shape('M108 30Q70-6 30 6T4 40Q20 62 58 54T108 30Z', '#e8f7ff', 'opacity=".72"') +
    line('M104 30Q60 18 18 34', '#b9dcef', 3),
);

/**
 * Two planks 20 wide with a gap of 8 between them. The spring is centred on the gap at x 32 and
 * holds them together.
 */
const peg = drawing(
  64,
  120,
  plank(8, 4, 20, 112, '#ffc23f', 8) +
    plank(36, 4, 20, 112, '#ffb02a', 8) +
    disc(32, 48, 15, '#8a5a2a') +
    disc(32, 48, 7, '#ffe9b0'),
);

/** The wire guard and the foot that make a fan of a character. */
const guard = drawing(
  250,
  250,
  disc(125, 125, 118, '#16305a', 'opacity=".45"') +
    times(3, (i) =>
      disc(125, 125, 118 - i * 34, 'none', 'stroke="#bfeaf5" stroke-width="4" opacity=".55"'),
    ),
);
/**
 * The stem and the middle button share the centre at x 130, and the stem reaches 8 into the base
 * so that no seam shows. The list has one colour for each of the three buttons; a fourth would
 * need another.
 */
const foot = drawing(
  260,
  70,
  box(110, 0, 40, 44, lit('#4fb0c8'), 6) +
    box(20, 36, 220, 32, lit('#5fc4da'), 16) +
    times(3, (i) => disc(90 + i * 40, 52, 8, ['#ff7a6a', '#ffe07a', '#e9fbff'][i])),
);
const cord = drawing(40, 130, line('M20 4V92', '#fff3d0', 6) + disc(20, 108, 18, lit('#ff6a5a')));

const breeze = drawing(
  240,
  80,
  line('M8 54H170Q212 50 206 26T166 18', '#fff', 11, 'opacity=".9"') +
    line('M60 72H196', '#fff', 8, 'opacity=".7"') +
    line('M40 34H120', '#fff', 8, 'opacity=".7"'),
);

const lump = drawing(60, 54, disc(30, 32, 22, '#ff6f7f') + disc(23, 24, 7, '#ffd0d0'));

/**
 * The constants stay inside this module, so a drawing can be had from here under its key alone.
 * Some keys differ from the constant: `mosquito-bite` is the lump.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-summer-roof': backdrop,
  'mosquito-wing': wing,
  'clothes-peg': peg,
  'fan-guard': guard,
  'fan-foot': foot,
  'fan-cord': cord,
  'fan-breeze': breeze,
  'mosquito-bite': lump,
};
