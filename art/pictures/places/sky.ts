// What stands in the sky: time of day and weather. The zero point is the middle of the screen.
import { at, box, cut, dice, disc, glow, line, type Paint, shape, times } from '../things/shapes';

/** The colours reach the horizon; the last one goes on below it. */
export const sky = (paint: Paint, horizon = 300): string =>
  box(-500, horizon - 1, 1000, 901 - horizon, paint.split(' ').at(-1) ?? paint) +
  box(-500, -900, 1000, 900 + horizon, paint);

/**
 * The glow, the pale rim and the disc all follow the radius. With 46 the glow reaches 230 and the
 * full colour about 39, which leaves a thin rim around it.
 */
export const sun = (x: number, y: number, colour = '#ffd23f', radius = 46): string =>
  glow(x, y, radius * 5, '#fff6c4') +
  disc(x, y, radius, '#fff0a0', 'opacity=".75"') +
  disc(x, y, radius * 0.84, colour);

/**
 * The spots are given as parts of the radius, across, down and in size, so they stay inside the
 * disc at any scale. With a radius of 50 the first lies 15 left and 10 up and has a radius of 10.
 */
export const moon = (x: number, y: number, radius = 60, colour = '#fff4cf'): string =>
  glow(x, y, radius * 5, colour, 0.5) +
  disc(x, y, radius, colour) +
  [
    [-0.3, -0.2, 0.2],
    [0.32, 0.28, 0.26],
    [0.2, -0.5, 0.12],
  ]
    .map(([dx, dy, size]) =>
      disc(x + radius * dx, y + radius * dy, radius * size, '#e2cf9a', 'opacity=".35"'),
    )
    .join('');

/**
 * The bottom is the lowest height a star may have. The count does not follow from it, so the same
 * number of stars in a lower strip of sky stands closer together.
 */
export function stars(seed = 1, bottom = 0, colour = '#fff', count = 70): string {
  const chance = dice(seed);
  return times(count, () => {
    // Each star takes its numbers in a fixed order: x, y, size, opacity. One more draw in between
    // would change every star after it.
    const [x, y] = [chance() * 1000 - 500, -890 + chance() * (890 + bottom)];
    return disc(
      Math.round(x),
      Math.round(y),
      1.5 + chance() * 2.6,
      colour,
      `opacity="${0.35 + chance() * 0.6}"`,
    );
  });
}

/**
 * The outline is drawn from its upper left corner and is about 160 by 80, so half of that, scaled,
 * is taken off to make x and y the middle.
 */
export const cloud = (
  x: number,
  y: number,
  scale = 1,
  light = '#fff',
  shadow = '#d7edfb',
): string =>
  at(
    x - 80 * scale,
    y - 40 * scale,
    shape('M22 70a26 26 0 0 1 4-51 38 38 0 0 1 70-6 30 30 0 0 1 44 20 20 20 0 0 1-2 37z', light) +
      shape(
        'M22 70a26 26 0 0 1-20-20c14 10 34 6 44 2 12 8 32 8 44-2 16 8 40 8 60-6a20 20 0 0 1-12 26z',
        shadow,
      ),
    scale,
  );

/** Long thin clouds of mornings and evenings. */
export function streaks(colour: string, seed = 1, top = -800, bottom = -100, count = 9): string {
  const chance = dice(seed);
  return times(count, () => {
    // This x is the left end, from -560 to 340, so a streak may run out of the picture on either
    // side.
    const [x, y, width] = [
      chance() * 900 - 560,
      top + chance() * (bottom - top),
      140 + chance() * 260,
    ];
    // Half the height is also the corner radius, which makes the ends round.
    const height = 12 + chance() * 16;
    return box(
      Math.round(x),
      Math.round(y),
      width,
      height,
      colour,
      height / 2,
      `opacity="${0.25 + chance() * 0.4}"`,
    );
  });
}

/** A bank of fog across the whole width. */
export const mist = (y: number, height: number, colour = '#ffffff'): string =>
  box(-500, y - height / 2, 1000, height, `${colour}00 ${colour}cc ${colour}00`);

export function rain(
  left: number,
  top: number,
  width: number,
  height: number,
  colour = '#dff1ff',
  seed = 1,
): string {
  const chance = dice(seed);
  // The number follows the area, so rain looks equally dense in a small window and over the whole
  // picture: 1000 by 1800 gives 692 drops.
  const drops = times(Math.round((width * height) / 2600), () => {
    const [x, y, length] = [left + chance() * width, top + chance() * height, 16 + chance() * 26];
    return line(
      `M${x} ${y}l${-length * 0.25} ${length}`,
      colour,
      2.6,
      `opacity="${0.3 + chance() * 0.5}"`,
    );
  });
  // Drops start inside the area but fall to the left and down by up to 42, so they are cut at its
  // edge.
  return cut(`M${left} ${top}h${width}v${height}h${-width}z`, drops);
}

/**
 * The number of flakes follows the area, as with rain, but nothing is cut here: a flake at the
 * border can stand out by up to its radius of 6.5.
 */
export function snow(left: number, top: number, width: number, height: number, seed = 1): string {
  const chance = dice(seed);
  return times(Math.round((width * height) / 2400), () =>
    disc(
      left + chance() * width,
      top + chance() * height,
      2.5 + chance() * 4,
      '#fff',
      `opacity="${0.5 + chance() * 0.5}"`,
    ),
  );
}
