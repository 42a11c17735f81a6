// Wardrobes, drawers and shelves, closed and open.
import { shade } from '../svg';
import { drawer, knob, leg, paleWood, plank, shadow, wood } from './parts';
import {
  box,
  dice,
  line,
  lit,
  mirrored,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

/**
 * Each piece of storage furniture is SVG markup built from string helpers, and the exported table
 * holds functions, so nothing is drawn until an entry is called. Drawings centre on x = 0 and rise
 * into negative y from a floor near y = 0. Parts are joined from back to front because later SVG
 * paints over earlier. Closed and open forms share one body, so their outlines agree.
 */
const wardrobeBody = (colour: string): string =>
  shadow(250) +
  leg(-100, 20, colour, 24) +
  leg(100, 20, colour, 24) +
  plank(-118, -372, 236, 350, colour, 10) +
  plank(-130, -388, 260, 26, shade(colour, 0.12), 10);

/**
 * The dark recess and the lighter panel end at the same right and bottom edge, but the panel
 * starts 3 units further right and 4 further down. That leaves a thin shadow on the left and top
 * only. Width must stay above 31 and height above 48, or the panel's size is no longer positive.
 */
const panelDoor = (x: number, y: number, width: number, height: number, colour: string): string =>
  plank(x, y, width, height, shade(colour, 0.1), 6) +
  box(x + 14, y + 18, width - 28, height - 44, shade(colour, -0.14), 6) +
  box(x + 17, y + 22, width - 31, height - 48, lit(shade(colour, 0.02), 0.7), 5);

/**
 * Here x is the hinge edge and the door reaches left from it, its free edge sitting lower to
 * suggest depth. With x = -104 and width 84 the free edge stands at -188. The right-hand door is
 * the same markup, mirrored by the caller.
 */
const openDoor = (x: number, y: number, width: number, height: number, colour: string): string =>
  shape(
    `M${x} ${y}L${x - width} ${y + 18}V${y + height + 14}L${x} ${y + height}z`,
    lit(shade(colour, 0.06)),
  ) +
  shape(
    `M${x - 10} ${y + 22}L${x - width + 10} ${y + 36}V${y + height - 8}L${x - 10} ${y + height - 20}z`,
    shade(colour, -0.16),
  );

/**
 * The point x, y is the top of the hanger. The waist is fixed 60 below it and the hem lies at y +
 * long, so long must stay above 60.
 */
const dress = (x: number, y: number, colour: string, long = 150): string =>
  line(`M${x - 20} ${y + 14}L${x} ${y}L${x + 20} ${y + 14}`, '#e8d9c0', 4) +
  shape(
    `M${x - 20} ${y + 14}H${x + 20}L${x + 14} ${y + 60}L${x + 24} ${y + long}H${x - 24}L${x - 14} ${y + 60}z`,
    lit(colour),
  );

/**
 * Only the top drawer opens. Its front drops 30 units and grows from 196 to 220 wide, covering the
 * middle row down to y = -106. The dark box that replaces the middle drawer ends at -90, so 16
 * units of it show as shade below.
 */
const chest = (open: boolean) =>
  thing(
    250,
    230,
    shadow(230),
    leg(-96, 16, paleWood, 20) + leg(96, 16, paleWood, 20),
    plank(-112, -210, 224, 192, paleWood, 8) + plank(-122, -222, 244, 22, shade(paleWood, 0.14), 8),
    drawer(-98, -78, 196, 52, paleWood),
    open ? box(-98, -136, 196, 46, shade(paleWood, -0.3), 6) : drawer(-98, -136, 196, 52, paleWood),
    open
      ? shape('M-98-194H98L110-162H-110z', '#5b3423 #7d4a2f') +
          drawer(-110, -164, 220, 58, paleWood)
      : drawer(-98, -194, 196, 52, paleWood),
  );

const bookColours = ['#e4574c', '#3f8fd0', '#f2b33d', '#57a773', '#8e6bbf', '#ef8354', '#2e7f86'];

/**
 * Books are added until fewer than 14 units are left. A last book may be 22 thick, so a row can
 * run up to 8 past its width: the 210 wide row from -106 stays within 112, the edge of the shelf
 * opening.
 */
function books(left: number, bottom: number, width: number, seed: number): string {
  const chance = dice(seed);
  let x = left;
  let row = '';
  while (x < left + width - 14) {
    // Thickness, height and then colour each take a draw in this order, so one more draw here
    // would change the books that follow.
    const [thick, high] = [12 + Math.round(chance() * 10), 46 + Math.round(chance() * 22)];
    const colour = bookColours[Math.floor(chance() * bookColours.length)];
    row += box(x, bottom - high, thick, high, lit(colour), 2);
    row += box(x + 2, bottom - high + 9, thick - 4, 5, '#fff3d6', 1, 'opacity=".8"');
    x += thick + 1;
  }
  return row;
}

/**
 * Compartments are 78 high and 88 apart, which puts their floors at -290, -202, -114 and -26. The
 * books and ornaments repeat these numbers by hand and must move with them.
 */
const bookshelf = () =>
  thing(
    270,
    390,
    shadow(260),
    plank(-128, -384, 256, 374, wood, 10),
    times(4, (i) => box(-112, -368 + i * 88, 224, 78, '#6b3d27 #8a5434', 4)),
    books(-106, -290, 130, 3) + standing('globe-showing-asia-australia', 70, -290, 66),
    books(-60, -202, 168, 8) + standing('potted-plant', -84, -202, 60),
    books(-106, -114, 210, 12),
    books(-106, -26, 110, 20) + standing('teapot', 62, -26, 70),
  );

/**
 * The open wardrobe asks for a width of 400 instead of 270 because its doors reach from -188 to
 * 188.
 */
export const cupboards: Table = {
  wardrobe: () =>
    thing(
      270,
      392,
      wardrobeBody(wood),
      panelDoor(-106, -354, 104, 316, wood) + panelDoor(2, -354, 104, 316, wood),
      knob(-16, -196) + knob(16, -196),
    ),
  'wardrobe-open': () =>
    thing(
      400,
      392,
      wardrobeBody(wood),
      box(-104, -354, 208, 316, '#4d2c20 #6b3d27', 4),
      line('M-100-330H100', '#d9c3a0', 7),
      dress(-70, -326, '#e4574c') +
        dress(-22, -326, '#f2b33d', 120) +
        dress(28, -326, '#4a90c9', 170),
      dress(74, -326, '#7fb069', 110),
      openDoor(-104, -354, 84, 316, wood) + mirrored(0, openDoor(-104, -354, 84, 316, wood)),
    ),
  chest: () => chest(false),
  'chest-open': () => chest(true),
  bookshelf,
};
