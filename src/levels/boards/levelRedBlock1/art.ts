// Blocks of wood, one face for each length and way, and the tray that holds them.
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import { plank } from '../../../../art/pictures/things/parts';
import { box, line, lit, times } from '../../../../art/pictures/things/shapes';

const cell = 98;
const gap = 3;

/** Grain runs along the block. */
function wood(columns: number, rows: number, colour: string): Drawing {
  // Two cells by one make 196 by 98, and the gap on each side leaves a plank of 190 by 92.
  const [width, height] = [columns * cell, rows * cell];
  const grain = (i: number) => {
    // Three lines lie at 26, 50 and 74 across the block. Along a flat one they run from 16 to
    // width - 16, thus from 16 to 180 at a width of 196.
    const across = 26 + i * 24;
    const path =
      columns >= rows
        ? `M16 ${across}q${width / 4} ${i % 2 ? 7 : -7} ${width / 2 - 16} 0t${width / 2 - 16} 0`
        : `M${across} 18q${i % 2 ? 7 : -7} ${height / 4} 0 ${height / 2 - 20}t0 ${height / 2 - 20}`;
    return line(path, shade(colour, -0.13), 3);
  };
  return drawing(
    width,
    height,
    plank(gap, gap, width - 2 * gap, height - 2 * gap, colour, 15) + times(3, grain),
  );
}

const colours = { pale: '#e9b877', red: '#e2553d' };

/**
 * Five lines each way, from 118 to 518, divide the floor of 600 into six cells of 100, the
 * cellSize of the blocks. The way out lies between 218 and 318, the third row from the top, which
 * is row 3 from below, where 回家 stands.
 */
const tray = drawing(
  636,
  640,
  box(0, 0, 636, 640, lit('#8a5228', 0.5), 34) +
    box(10, 8, 616, 616, '#a9683a', 26) +
    box(18, 18, 600, 600, '#6f3f1f #7f4a26', 14) +
    times(5, (i) => line(`M${118 + i * 100} 24v588M24 ${118 + i * 100}h588`, '#633518', 2)) +
    // The way out.
    box(612, 222, 24, 92, '#7f4a26'),
);

export const drawings: Record<string, Drawing> = {
  tray,
  weixuanzhong_1: wood(2, 1, colours.pale),
  weixuanzhong_2: wood(1, 3, colours.pale),
  weixuanzhong_3: wood(1, 2, colours.pale),
  weixuanzhong_4: wood(3, 1, colours.pale),
  hongmu: wood(2, 1, colours.red),
};
