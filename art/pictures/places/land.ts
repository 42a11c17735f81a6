// Hills, mountains, towns and grounds. Each layer reaches down to the lower edge.
import { at, box, dice, disc, faint, line, type Paint, shape, times } from '../things/shapes';

/** A soft line of humps from edge to edge. */
export function ridge(y: number, height: number, seed = 1, humps = 3): string {
  // One draw is made for each point, from left to right, so another number of humps gives another
  // line for the same seed.
  const chance = dice(seed);
  // A hump takes two steps, one up and one down. Three humps give six steps of about 167 between
  // -500 and 500.
  const step = 1000 / (humps * 2);
  // Odd points are crests, 60 to 100 percent of `height` above y, and even points are dips, at
  // most 25 percent above it. For y = 140 and height = 20 the crests lie from 128 to 120 and the
  // dips from 140 to 135. The line thus never sinks below y, and both ends are dips.
  const points = Array.from({ length: humps * 2 + 1 }, (_, i) =>
    Math.round(y - (i % 2 ? height * (0.6 + chance() * 0.4) : height * 0.25 * chance())),
  );
  // Because of the slice, `to` is the point after points[i]. Both control points sit halfway
  // across, each level with its own end, so the curve is flat at each point and the pieces join
  // without a corner.
  const curves = points.slice(1).map((to, i) => {
    const x = -500 + i * step;
    return `C${x + step / 2} ${points[i]} ${x + step / 2} ${to} ${x + step} ${to}`;
  });
  // The path stays open on purpose: callers close it down to the lower edge for the fill and use
  // it again as it is for the edge line.
  return `M-500 ${points[0]}${curves.join('')}`;
}

/** Hills with a light edge, so that each stands out from the one behind. */
export const hills = (
  y: number,
  height: number,
  paint: Paint,
  edge = '',
  seed = 1,
  humps = 3,
): string => {
  const top = ridge(y, height, seed, humps);
  // The edge follows the open line only, so no stroke runs down the sides. An empty `edge` leaves
  // it out.
  return shape(`${top}V900H-500z`, paint) + (edge ? line(top, edge, 7, 'opacity=".75"') : '');
};

/** A mountain with a lit and a shaded side. */
export const mountain = (
  x: number,
  foot: number,
  width: number,
  height: number,
  light: Paint,
  dark: Paint,
  snow = '',
): string => {
  // w is half the width, so the foot reaches from x - w to x + w.
  const [w, top] = [width / 2, foot - height];
  const side = `M${x - w} ${foot}Q${x - w * 0.35} ${top + height * 0.5} ${x - w * 0.08} ${top + 8}Q${x} ${top - 6} ${x + w * 0.08} ${top + 8}Q${x + w * 0.35} ${top + height * 0.5} ${x + w} ${foot}z`;
  // The right flank repeats the curve of `side` backwards with the same control point. Change one
  // and the other must follow, or the light side shows past the dark one.
  const shaded = `M${x + w * 0.02} ${top}Q${x + w * 0.1} ${top + height * 0.3} ${x - w * 0.08} ${top + height * 0.55}T${x + w * 0.1} ${foot}H${x + w}Q${x + w * 0.35} ${top + height * 0.5} ${x + w * 0.08} ${top + 8}z`;
  const [a, b] = [w * 0.3, height * 0.3];
  // The cap follows the rounded summit, then returns along a jagged lower edge in three steps of
  // 0.36a to the left. The closing z draws the fourth step, since 4 * 0.36 = 1.44 is the full
  // width of the cap.
  const cap = `M${x - a * 0.72} ${top + b}Q${x - a * 0.4} ${top + b * 0.5} ${x - w * 0.08} ${top + 8}Q${x} ${top - 6} ${x + w * 0.08} ${top + 8}Q${x + a * 0.4} ${top + b * 0.5} ${x + a * 0.72} ${top + b}l${-a * 0.36} ${-b * 0.24}l${-a * 0.36} ${b * 0.34}l${-a * 0.36} ${-b * 0.34}z`;
  return shape(side, light) + shape(shaded, dark) + (snow ? shape(cap, snow) : '');
};

/** Steep round peaks that rise out of the mist. */
export const pillar = (
  x: number,
  foot: number,
  width: number,
  height: number,
  paint: Paint,
): string => {
  const [w, top] = [width / 2, foot - height];
  // The control points keep close to the flanks, which makes them steep, and the top slopes from 4
  // below `top` on the left to 20 below it on the right, so that it does not look even.
  return shape(
    `M${x - w} ${foot}C${x - w * 0.7} ${foot - height * 0.4} ${x - w * 0.72} ${top + height * 0.12} ${x - w * 0.2} ${top + 4}Q${x + w * 0.08} ${top - 10} ${x + w * 0.3} ${top + 20}C${x + w * 0.8} ${top + height * 0.2} ${x + w * 0.62} ${foot - height * 0.4} ${x + w} ${foot}z`,
    paint,
  );
};

/** Houses far away, with some windows lit. */
export function town(foot: number, walls: string[], windows: string, seed = 1, high = 240): string {
  const chance = dice(seed);
  // The row begins beyond the left edge and goes on until x passes 500, so no gap is left at
  // either side.
  let x = -520;
  let houses = '';
  while (x < 500) {
    // With the usual 240 for `high`, houses are 108 to 240 tall and 70 to 130 wide.
    const [width, height] = [70 + Math.round(chance() * 60), high * (0.45 + chance() * 0.55)];
    const top = foot - height;
    // One unit more in width closes the seam to the next house, and 4 more in height sinks the
    // foot a little below the ground line.
    houses += box(x, top, width + 1, height + 4, walls[Math.floor(chance() * walls.length)], 6);
    // Windows keep clear of the roof and the ground. A house 100 wide has columns at 14, 40 and
    // 66, as the next at 92 is past the limit of 82.
    for (let row = top + 22; row < foot - 24; row += 36)
      for (let column = x + 14; column < x + width - 18; column += 26)
        if (chance() < 0.6) houses += box(column, row, 13, 18, windows, 3, 'opacity=".8"');
    x += width;
  }
  return houses;
}

const tuft = 'M0 0Q-5-12-13-17-6-6-8 0zM2 0Q2-16 6-25 9-10 7 0zM9 0Q13-11 21-15 15-5 15 0z';

/**
 * 1.257 is a fifth of a full turn in radians, so the five petals close the ring, with the first
 * pointing straight up.
 */
const flower = (colour: string): string =>
  times(5, (i) => disc(Math.sin(i * 1.257) * 6, -Math.cos(i * 1.257) * 6, 4.6, colour)) +
  disc(0, 0, 3.7, '#ffc93c');

/** Grass and flowers over a meadow, small behind and large in front, with room in the middle. */
export function growth(
  top: number,
  grass: string,
  flowers: string[],
  seed = 1,
  count = 34,
): string {
  const chance = dice(seed);
  return times(count, (i) => {
    // One draw sets both the height in the picture and the size, so that whatever stands lower is
    // also larger. y ends at 865 for any `top`.
    const depth = chance();
    // Nothing touches the edge of the picture: its outermost colours go on.
    const [x, y] = [chance() * 900 - 450, top + 20 + depth * (845 - top)];
    // The second draw happens only for plants within 250 of the middle, where about half are
    // dropped.
    if (Math.abs(x) < 250 && chance() < 0.5) return '';
    const scale = 0.7 + depth * 0.9;
    // Odd plants bloom if there are colours. Without the length test an empty list would make the
    // index NaN.
    const bloom = flowers.length > 0 && i % 2 > 0;
    return at(
      Math.round(x),
      Math.round(y),
      bloom ? flower(flowers[i % flowers.length]) : shape(tuft, grass),
      scale,
    );
  });
}

/** A path that comes from the back and grows wider. */
export const path = (x: number, top: number, paint: Paint, edge: string, width = 60): string => {
  // `left` ends at the lower edge and `right` carries on from that very point, so they have to be
  // joined in this order. The lower end is fixed from -330 to 270, and `width` only sets the upper
  // end.
  const left = `M${x - width / 2} ${top}Q${x + 60} ${top + 90} ${x - 70} ${top + 190}T${x - 150} ${top + 420}T-330 900`;
  const right = `H270Q${x + 30} ${top + 560} ${x + 30} ${top + 420}T${x + 50} ${top + 210}T${x + width / 2} ${top}z`;
  return shape(left + right, paint) + line(left, edge, 6, 'opacity=".45"');
};

/** Dry earth with cracks that meet. */
export function cracks(top: number, colour: string, light: string, seed = 1): string {
  const chance = dice(seed);
  let lines = '';
  // row goes up before y does, so the distances between rows are 41, 56, 71 and so on, wider
  // towards the player.
  for (let row = 0, y = top + 16; y < 900; row++, y += 26 + row * 15)
    for (let x = -540 + (row % 2) * 60; x < 520; x += 110 + row * 12) {
      const [a, b] = [18 + row * 5 + chance() * 14, 10 + row * 5 + chance() * 10];
      // The second stroke starts at 2.2a across and 0.1b down, exactly where the third piece of
      // the first stroke begins, so the crack forks there.
      const crack = `M${x} ${y}l${a} ${-b * 0.5}l${a * 1.2} ${b * 0.6}l${a} ${-b * 0.2}M${x + a * 2.2} ${y + b * 0.1}l${a * 0.2} ${b}l${-a * 0.5} ${b * 0.8}`;
      // The light copy lies 3 lower and is painted first, so only a thin lip of it shows below the
      // dark crack.
      lines += at(0, 3, line(crack, light, 2 + row * 0.4)) + line(crack, colour, 2 + row * 0.5);
    }
  return faint(0.6, lines);
}

/** Stone slabs that run away from the player. */
export function slabs(top: number, paint: Paint, joint: string, light: string): string {
  // The distances between rows grow from 34 to 220, which makes the slabs look nearer. All side
  // joints aim at the point (0, vanish), 260 above the ground's upper edge.
  const [vanish, rows] = [top - 260, [0, 34, 80, 142, 226, 340, 500, 720]];
  const joints = rows.slice(0, -1).map((from, row) => {
    const [y, below] = [top + from, top + rows[row + 1]];
    const across =
      line(`M-500 ${y}H500`, joint, 3 + row * 0.6) +
      line(`M-500 ${y + 4 + row}H500`, light, 2 + row * 0.4);
    return (
      across +
      times(15, (i) => {
        // x is a slope and not a place: times the distance below `vanish` it gives the joint's
        // position. Odd rows shift by half a slab. With top = 140, i = 8 in the first row runs
        // from 0.62 * 260 = 161 to 0.62 * 294 = 182.
        const x = (i - 7 + (row % 2) * 0.5) * 0.62;
        return line(
          `M${x * (y - vanish)} ${y}L${x * (below - vanish)} ${below}`,
          joint,
          3 + row * 0.6,
        );
      })
    );
  });
  return box(-500, top, 1000, 900 - top, paint) + faint(0.5, joints.join(''));
}
