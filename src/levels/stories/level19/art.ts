import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { plank, written } from '../../../../art/pictures/things/parts';
import { box, disc, line, lit, times } from '../../../../art/pictures/things/shapes';

/** A stone as large as a man, with its name on it. */
const millstone = drawing(
  230,
  230,
  disc(115, 115, 113, '#4c5a5c') +
    disc(115, 115, 105, lit('#a9b7b4')) +
    times(12, (i) => {
      const [x, y] = [Math.cos(i * 0.5236), Math.sin(i * 0.5236)];
      return line(`M${115 + x * 80} ${115 + y * 80}L${115 + x * 98} ${115 + y * 98}`, '#6f807f', 7);
    }) +
    disc(115, 115, 76, '#cfd9d4') +
    written('磨', 115, 115, 118, '#3c4a4c'),
);

/** Its name is carved into the front; the drawer is part of the name. */
const cabinet = drawing(
  420,
  440,
  plank(26, 396, 44, 44, '#6a3a22') +
    plank(350, 396, 44, 44, '#6a3a22') +
    plank(14, 20, 392, 386, '#8a4a2a', 14) +
    box(34, 48, 352, 336, '#5a2c1c', 10) +
    box(40, 54, 340, 324, lit('#74402a'), 8) +
    plank(0, 0, 420, 34, '#a5603a', 10),
);

export const drawings: Record<string, Drawing> = { millstone, 'carved-cabinet': cabinet };
