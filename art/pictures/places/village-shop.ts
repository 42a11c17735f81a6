/*
 * Draws a wooden shop room at night, with a doorway that looks out on snow. Small helpers turn a
 * position into SVG text, and the table entry joins these pieces with the shared wall, floor and
 * glow layers. The doorway comes before the floor, while the stove pipe and the lamp come last and
 * so lie over wall, beam and glow.
 */
import { at, box, disc, faint, glow, line, lit, shape, type Table, times } from '../things/shapes';
import { place } from './place';
import { floorBoards, wall } from './room';
import { snow } from './sky';

export const night = '#2f4d94 #5f8fd6 #b3d4f7';

/** A padded curtain keeps the cold out; somebody has pushed it aside. */
const doorway = (x: number, foot: number, width: number, height: number) => {
  // Half the width, because x is the middle of the opening and foot its lower edge. With x 448 and
  // width 104 the opening runs from 396 to 500, and the frame reaches 18 further on both sides.
  const w = width / 2;
  // Frame, night, snow and drift are laid down before the curtain, which hides part of them. The
  // free edge of the curtain is written twice, in the filled shape and in the trimming line, so
  // both paths must change together.
  return at(
    x,
    foot,
    box(-w - 18, -height - 18, width + 36, height + 18, '#4a2a1e', 5) +
      box(-w - 14, -height - 14, width + 28, height + 14, lit('#95583a'), 4) +
      box(-w, -height, width, height, night) +
      snow(-w, -height, width, height - 60, 8) +
      shape(`M${-w}-46Q0-66 ${w}-40V0H${-w}z`, '#eef5ff #a9c4e6') +
      shape(
        `M${-w} ${-height}H${w}V${-height * 0.72}Q${w - 20} ${-height * 0.62} ${w - 66} ${-height * 0.52}Q${-w + 34} ${-height * 0.38} ${-w + 26} 0H${-w}z`,
        lit('#3f6a5a'),
      ) +
      line(
        `M${w} ${-height * 0.72}Q${w - 20} ${-height * 0.62} ${w - 66} ${-height * 0.52}Q${-w + 34} ${-height * 0.38} ${-w + 26}-4`,
        '#b98552',
        9,
      ) +
      faint(
        0.5,
        line(
          `M${-w + 34} ${-height}V${-height * 0.5}M${w - 34} ${-height}V${-height * 0.7}M0 ${-height}V${-height * 0.58}`,
          '#2a4a40',
          4,
        ),
      ),
  );
};

/**
 * The height 900 + foot makes the pipe end exactly at foot. The rings do not follow foot: they sit
 * at -700, -440, -180 and 80, so a foot above the last one would leave it hanging in the air.
 */
const stovePipe = (x: number, foot: number) =>
  box(x - 14, -900, 28, 900 + foot, lit('#59565f')) +
  times(4, (i) => box(x - 18, -700 + i * 260, 36, 12, lit('#77747f'), 4));

/**
 * The bulb is drawn before the shade, whose lower edge at y + 8 hides its upper half. The cord
 * ends at y - 34, just inside the top of the shade at y - 36, so no gap shows.
 */
const lamp = (x: number, y: number) =>
  line(`M${x}-900V${y - 34}`, '#24140f', 5) +
  disc(x, y + 10, 19, '#fffbe6') +
  shape(
    `M${x - 66} ${y + 8}Q${x - 30} ${y - 14} ${x - 16} ${y - 36}H${x + 16}Q${x + 30} ${y - 14} ${x + 66} ${y + 8}z`,
    lit('#3f7a6a'),
  ) +
  line(`M${x - 66} ${y + 8}H${x + 66}`, '#f4f1ea', 5);

/**
 * The warm glow has the same x as the lamp, 98, and should move with it. The five posts stand at
 * -476, -238, 0, 238 and 476.
 */
export const villageShop: Table = {
  'backdrop-village-shop': () =>
    place(
      wall('#3a2219 #5c3828 #6e4632', 'boards', '#40261b', 190, '#452a1e'),
      times(5, (i) => box(-476 + i * 238, -900, 34, 470, lit('#4a2c20'))),
      box(-500, -446, 1000, 40, '#8a5038 #4a2a1e') + box(-500, -446, 1000, 6, '#b8744c'),
      glow(262, -170, 260, '#9fc4ff', 0.45),
      doorway(448, 190, 104, 330),
      floorBoards(190, '#8a5a3e #6a4230', '#3a2118'),
      glow(98, -270, 430, '#ffc96a', 0.5),
      stovePipe(398, 270),
      lamp(98, -310),
    ),
};
