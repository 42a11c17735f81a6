// The cabinet, opened one door after the other.
import type { Drawing } from '../../../../art/pictures/svg';
import { knob, plank, shadow } from '../../../../art/pictures/things/parts';
import {
  box,
  cut,
  faint,
  line,
  lit,
  shape,
  standing,
  thing,
} from '../../../../art/pictures/things/shapes';

/**
 * The frame of the shelves and the counter take this brown too, so a change here reaches all the
 * dark wood of the shop.
 */
export const darkWood = '#7a4630';
/**
 * Two colours in one string, given to box as a single fill. The back of the big shelves uses it as
 * well.
 */
export const inside = '#3a211a #56321f';

/**
 * Centred on x 0, with y as its top edge. Goods are drawn before their board, so it covers
 * whatever reaches below that edge: the radio stands at -276 and the board begins at -278, which
 * hides its lowest 2 units.
 */
export const shelfBoard = (y: number, width: number): string =>
  plank(-width / 2, y, width, 14, '#95583a', 4);

/**
 * Each of the two fields is a dark box with a lighter one 3 units lower and 3 shorter, so both end
 * at the same height (-363 + 147 = -216) and a dark strip stays along the top like a shadow.
 */
const doorPanel = (x: number, width: number) =>
  plank(x, -382, width, 364, '#8a5038', 5) +
  box(x + 11, -366, width - 22, 150, '#6b3a28', 4) +
  box(x + 11, -363, width - 22, 147, '#7d4731', 4) +
  box(x + 11, -200, width - 22, 164, '#6b3a28', 4) +
  box(x + 11, -197, width - 22, 161, '#7d4731', 4);

/** A door that has been swung out, seen from its edge. */
const swungDoor = (side: number) =>
  shape(`M${side * 108}-384L${side * 146}-398V-2L${side * 108}-18z`, lit('#8a5038')) +
  shape(`M${side * 116}-362L${side * 138}-370V-214L${side * 116}-216z`, '#6b3a28') +
  shape(`M${side * 116}-198L${side * 138}-196V-32L${side * 116}-40z`, '#6b3a28');

/**
 * x is about the middle of the shoe and y is the underside of its pale sole.
 */
const blackShoe = (x: number, y: number) =>
  shape(
    `M${x - 26} ${y - 8}V${y - 36}Q${x - 14} ${y - 30} ${x - 4} ${y - 34}Q${x + 6} ${y - 22} ${x + 22} ${y - 20}Q${x + 30} ${y - 16} ${x + 28} ${y - 7}z`,
    lit('#4a4450'),
  ) + box(x - 27, y - 9, 56, 9, '#f4ead6', 4);

/**
 * Drawn whole, for both doors. Each opened half cuts its own side out of this one picture, so the
 * two halves meet at x 0 without a seam.
 */
const interior =
  box(-98, -382, 196, 364, inside, 4) +
  faint(0.5, box(-98, -382, 196, 24, '#1d0f0c #1d0f0c00')) +
  standing('radio', -46, -276, 88) +
  standing('mantelpiece-clock', 48, -276, 74) +
  blackShoe(-60, -176) +
  blackShoe(-46, -170) +
  shelfBoard(-278, 196) +
  shelfBoard(-172, 196);

/** What shows behind one of the doors; it lies over the closed cabinet. */
const opened = (side: number) =>
  thing(
    300,
    424,
    swungDoor(side),
    cut(side < 0 ? 'M-98-382H0V-18H-98z' : 'M0-382H98V-18H0z', interior),
  );

/**
 * The bar is centred on x; at -14 and 14 the two handles sit on either side of the gap between the
 * doors.
 */
const handle = (x: number) => box(x - 3, -216, 6, 30, '#e9b23f', 3) + knob(x, -200, 6);

/**
 * The closed cabinet and both opened halves share the size 300 by 424 and the same origin, so they
 * fit when the scene lays them at one spot. Change one and the others must follow.
 */
export const cabinet: Record<string, Drawing> = {
  'coop-cabinet': thing(
    300,
    424,
    shadow(220),
    plank(-108, -396, 216, 386, darkWood, 7),
    doorPanel(-98, 96) + doorPanel(2, 96),
    handle(-14) + handle(14),
    plank(-116, -414, 232, 24, '#95583a', 6),
  ),
  'coop-cabinet-left': opened(-1),
  'coop-cabinet-right': opened(1),
  'dust-cloth': thing(
    170,
    146,
    shape(
      'M-78-4L-66-64Q-58-84-34-86L-20-90Q-10-136 22-138 54-138 58-104L76-4Q60-12 46-3 30-13 14-3-2-13-18-3-34-13-50-3-64-12-78-4z',
      lit('#d8cdb8'),
    ),
    line('M-44-78Q-50-40-58-14M-10-92Q-14-50-8-14M34-124Q40-60 42-14', '#b5a78c', 4),
    cut('M-34-64h26v24h-26z', box(-34, -64, 26, 24, '#b86a5a')) +
      line('M-34-64h26v24h-26z', '#fff3d6', 2, 'stroke-dasharray="4 4"'),
  ),
};
