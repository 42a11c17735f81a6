// Red cliffs at noon.

import { cracks, hills } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { sky } from '../../../../art/pictures/places/sky';
import type { Drawing } from '../../../../art/pictures/svg';
import { at, box, line, shape, standing } from '../../../../art/pictures/things/shapes';
import { drawings as suns } from '../suns/drawings';

/** A rock with a flat top and layers, standing on a point. */
const table = (x: number, foot: number, width: number, height: number): string => {
  // Half the width, and the height turned negative because y grows downwards in SVG. For a rock
  // 340 wide and 420 high these are 170 and -420, so the foot is at 0 and the top above it.
  const [w, h] = [width / 2, -height];
  const side = `M${-w} 0L${-w * 0.82} ${h * 0.5} ${-w * 0.74} ${h}H${w * 0.7}L${w * 0.8} ${h * 0.45} ${w} 0z`;
  // Later shapes cover earlier ones: first the whole rock, then its shaded right side, three pale
  // layers and the bright slab on top. The layers follow the slanting sides, getting shorter with
  // height: at 0.3 the left end is at about -0.85 w, at 0.8 at about -0.77 w.
  return at(
    x,
    foot,
    shape(side, '#e88a5a #c9583a #a8432f') +
      shape(
        `M${w * 0.16} ${h}H${w * 0.7}L${w * 0.8} ${h * 0.45} ${w} 0H${w * 0.3}L${w * 0.2} ${h * 0.5}z`,
        '#b54a34 #8f3628',
      ) +
      [0.3, 0.55, 0.8]
        .map((part) =>
          line(
            `M${-w * (0.9 - part * 0.16)} ${h * part}H${w * (0.88 - part * 0.16)}`,
            '#f0a070',
            5,
            'opacity=".5"',
          ),
        )
        .join('') +
      box(-w * 0.74, h, w * 1.44, 10, '#f7b988', 4),
  );
};

/**
 * The shared drawings come first, so a key added below them would replace one of the same name.
 * The backdrop goes from the sky forward to the cactus.
 */
export const drawings: Record<string, Drawing> = {
  ...suns,
  'backdrop-red-cliffs': place(
    sky('#2a7fc4 #5fb4dc #cfeaf0', 140),
    hills(110, 50, '#d99a7a #c07a5c', '', 3),
    table(400, 200, 340, 420) + table(215, 190, 190, 170) + table(-440, 190, 180, 90),
    hills(190, 26, '#f0a565 #d97f48 #b8603a', '#ffd0a0', 6, 2),
    cracks(250, '#b35a34', '#ffc590', 3),
    standing('cactus', 340, 330, 110),
  ),
};
