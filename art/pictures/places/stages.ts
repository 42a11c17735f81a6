// Halls and rows that several rooms share: pillars, drawers, tiles, seats, stage curtains.
import { shade } from '../svg';
import { plank } from '../things/parts';
import { at, box, cut, dice, disc, faint, line, lit, oval, shape, times } from '../things/shapes';

/** Round pillars on stone feet. */
export const pillars = (places: number[], foot: number, colour: string, width = 56): string =>
  places
    .map(
      (x) =>
        box(
          x - width / 2,
          -900,
          width,
          900 + foot,
          `${shade(colour, 0.2)}>${colour}>${shade(colour, -0.3)}`,
        ) + box(x - width / 2 - 12, foot - 26, width + 24, 34, lit('#b9a99a'), 8),
    )
    .join('');

/** A wall of small drawers, as old medicine shops have them. */
export const drawers = (
  left: number,
  top: number,
  columns: number,
  rows: number,
  colour: string,
): string =>
  box(left - 14, top - 14, columns * 92 + 20, rows * 66 + 22, shade(colour, -0.3), 8) +
  times(columns * rows, (i) => {
    // The index runs along a row before it goes down. With 5 columns, drawer 7 is in column 2 of
    // row 1, at left + 184 and top + 66. A drawer is 6 smaller than its step, and the dark box
    // behind shows in the gap.
    const [x, y] = [left + (i % columns) * 92, top + Math.floor(i / columns) * 66];
    return (
      plank(x, y, 86, 60, colour, 5) +
      box(x + 25, y + 12, 36, 17, '#fff3d6', 3) +
      disc(x + 43, y + 42, 6, '#ffcf5c')
    );
  });

/** Shiny wall tiles. */
export const wallTiles = (
  top: number,
  bottom: number,
  colour: string,
  joint: string,
  size = 62,
): string =>
  box(-500, top, 1000, bottom - top, joint) +
  times(Math.ceil((bottom - top) / size), (row) =>
    times(Math.ceil(1000 / size) + 1, (i) => {
      // The last row is shortened to end at the bottom. For a height of 200 and a size of 62, the
      // fourth row starts at 186 and is only 14 high.
      const high = Math.min(size - 5, bottom - top - row * size);
      // A tile is bright when i minus row is a multiple of 6, so the bright ones lie on slanting
      // lines and not below each other.
      return box(
        i * size - 500,
        top + row * size,
        size - 5,
        high,
        shade(colour, (i * 7 + row * 5) % 6 === 0 ? 0.35 : 0.06),
        5,
      );
    }),
  );

/** Rows of people who watch, far away. */
export function crowd(top: number, rows: number, colours: string[], seed = 1): string {
  const chance = dice(seed);
  return times(rows, (row) =>
    times(20, (i) => {
      // Odd rows move by half a step, so faces look out between the heads in front. A body reaches
      // 48 down and the next row starts after 46, so each row covers the lower edge of the one
      // behind it.
      const [x, y] = [i * 54 - 510 + (row % 2) * 27, top + row * 46];
      // There has to be at least one colour, or the shirt is undefined.
      const shirt = colours[Math.floor(chance() * colours.length)];
      return (
        shape(
          `M${x - 20} ${y + 48}Q${x - 20} ${y + 16} ${x} ${y + 16}T${x + 20} ${y + 48}z`,
          shirt,
        ) +
        disc(x, y + 4, 14, '#f3cda2') +
        shape(
          `M${x - 14} ${y + 4}Q${x - 14} ${y - 13} ${x} ${y - 12}T${x + 14} ${y + 4}Q${x} ${y - 6} ${x - 14} ${y + 4}z`,
          '#5a3a30',
        )
      );
    }),
  );
}

/** Heavy curtains at both sides and a swag above. */
export const stageCurtain = (colour: string, bottom: number): string => {
  // Five folds, 44 wide at steps of 42, overlap so that no gap shows. Each one further in is 14
  // shorter, so the hem rises towards the middle, from bottom to bottom - 56.
  const side = times(5, (i) =>
    box(
      -500 + i * 42,
      -900,
      44,
      900 + bottom - i * 14,
      `${shade(colour, 0.2)}>${colour}>${shade(colour, -0.35)}`,
      18,
    ),
  );
  const swags = times(5, (i) => {
    const x = i * 220 - 550;
    // The control point at -440 pulls the curve only half of the way, so the cloth hangs down to
    // -530. The gold line follows the same curve.
    const swag = `M${x} -620H${x + 220}Q${x + 110} -440 ${x} -620z`;
    return (
      shape(swag, `${shade(colour, 0.1)} ${shade(colour, -0.25)}`) +
      line(`M${x} -620Q${x + 110} -440 ${x + 220} -620`, '#ffcf5c', 9)
    );
  });
  // The right side is the left one mirrored at x = 0, its light and shadow included. The band
  // across the top ends at -616, so it covers the upper ends of the folds, and the swags, from
  // -620, hide its lower edge.
  return `${side}<g transform="scale(-1 1)">${side}</g>${box(-500, -900, 1000, 284, lit(colour, 0.6))}${swags}`;
};

/** Light from above on one spot of the floor. */
export const spotlight = (x: number, floor: number, width: number, colour = '#fff3c4'): string =>
  faint(
    0.28,
    shape(`M${x - 30}-900H${x + 30}L${x + width / 2} ${floor}H${x - width / 2}z`, colour),
  ) + faint(0.5, oval(x, floor, width / 2, width / 9, colour));

/** Clouds as old paintings have them. */
export const paintedCloud = (
  x: number,
  y: number,
  scale: number,
  colour: string,
  edge: string,
): string => {
  const cloud =
    'M-120 30A30 30 0 0 1-116-28 44 44 0 0 1-40-52 52 52 0 0 1 50-44 40 40 0 0 1 112-14 26 26 0 0 1 118 30z';
  // The curls are cut to the cloud so that their thick strokes cannot stand out of it. The base
  // line comes after the cut, or half of its width would be lost.
  return at(
    x,
    y,
    shape(cloud, colour) +
      cut(
        cloud,
        line('M-84 20a26 26 0 1 1 30-26M-20 24a34 34 0 1 1 40-32M62 24a24 24 0 1 1 26-24', edge, 7),
      ) +
      line('M-120 30H118', edge, 5),
    scale,
  );
};

/** A heap of coins. */
export function goldHeap(x: number, foot: number, width: number, height: number): string {
  // The width is the seed as well, so the coins are laid out by the width alone and not by the
  // place of the heap.
  const chance = dice(width);
  // The second curve mirrors the control point of the first at the peak, so the right slope is
  // fuller than the left.
  const heap = `M${-width / 2} 0Q${-width * 0.3} ${-height * 0.9} 0 ${-height}T${width / 2} 0z`;
  const coins = times(90, () => {
    // Coins are spread over the whole rectangle around the heap; those outside the outline
    // disappear in the cut below. The minus sign takes them upwards from the foot.
    const [left, top] = [Math.round((chance() - 0.5) * width), Math.round(-chance() * height)];
    return (
      oval(left, top + 3, 13, 7, '#c98a1f') +
      oval(left, top, 13, 7, chance() < 0.5 ? '#ffe27a' : '#ffcf4a')
    );
  });
  return at(x, foot, shape(heap, '#ffd94f #e09a2c') + cut(heap, coins));
}
