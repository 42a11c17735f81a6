// The answer as a picture: what turns into what. What is found here is drawn in the file beside.
import { icon } from '../../../../art/pictures/icons';
import { type Drawing, drawing, inside } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import { box, line } from '../../../../art/pictures/things/shapes';
import { things } from '../../../../art/pictures/things/things';
import { finds } from './art-finds';

/** A picture around a point. */
function put(picture: Drawing, x: number, y: number, width: number): string {
  // Only the width is given and the height follows. The fan, 310 by 180, put at (52, 66) with
  // width 78 is scaled by about 0.25 and gets its upper left corner near (13, 43).
  const scale = width / picture.width;
  return inside(picture, x - width / 2, y - (picture.height * scale) / 2, scale);
}

/**
 * Only the frame moves with `top`. The inner drawing is placed in the coordinates of the whole
 * picture, so moving a row means moving its contents too.
 */
const row = (top: number, inner: string) =>
  box(4, top, 292, 118, '#fff3d3', 18, 'stroke="#e5c48a" stroke-width="3"') + inner;
/**
 * `x` is the tail; the tip is 30 further right.
 */
const arrow = (y: number, x = 150) => line(`M${x} ${y}h30m-12-12l12 12-12 12`, '#d0602f', 7);

/**
 * The key of the hint is repeated in the `tips` of the record and in the scene's `alsoUses`, and
 * all three have to agree. Its rows start at 4, 136 and 268, each 118 high, and so end at 386 of
 * 390.
 */
export const drawings: Record<string, Drawing> = {
  ...finds,
  'Img/tips/lv00078answer': drawing(
    300,
    390,
    row(
      4,
      put(finds['fan-plain'], 52, 66, 78) +
        arrow(66, 98) +
        put(things['writing-brush'](), 148, 62, 20) +
        arrow(66, 168) +
        put(finds['fan-written'], 246, 66, 86),
    ) +
      row(
        136,
        put(things['floor-tiles-cracked'](), 74, 196, 116) +
          put(icon('hammer'), 96, 174, 56) +
          arrow(194) +
          put(things['gold-bricks'](), 238, 196, 92),
      ) +
      row(268, written('剩下的全卖掉', 150, 327, 38, '#8a4a1f')),
  ),
};
