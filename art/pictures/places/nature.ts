// Water, snow and trees of the season.
import { shade } from '../svg';
import {
  at,
  box,
  dice,
  disc,
  faint,
  line,
  lit,
  oval,
  type Paint,
  shape,
  times,
} from '../things/shapes';
import { ridge } from './land';

/** Still water from one height to another, with light on it. */
export function water(top: number, bottom: number, paint: Paint, light: string, seed = 1): string {
  const chance = dice(seed);
  // There is one ripple for about each 9 units of height, so a taller stretch of water keeps the
  // same density: 450 gives 50.
  const ripples = times(Math.round((bottom - top) / 9), () => {
    // Ripples keep 14 away from both shores. This needs water more than 28 high, or the range
    // turns round.
    const y = top + 14 + chance() * (bottom - top - 28);
    // Ripples grow longer towards the player: 20 to 60 at the far shore and up to 120 at the near
    // one.
    const [x, width] = [
      chance() * 1000 - 500,
      20 + ((y - top) / (bottom - top)) * 60 + chance() * 40,
    ];
    return line(
      `M${Math.round(x)} ${Math.round(y)}h${Math.round(width)}`,
      light,
      4,
      `opacity="${(0.25 + chance() * 0.5).toFixed(2)}"`,
    );
  });
  return (
    box(-500, top, 1000, bottom - top, paint) +
    line(`M-500 ${top}H500`, light, 5, 'opacity=".7"') +
    ripples
  );
}

/** A bank that the water touches, down to the lower edge. */
export const bank = (y: number, paint: Paint, edge: string, seed = 1): string => {
  // The bank has two humps that rise at most 46 above y, so water should reach down to y or lower
  // to leave no gap behind the dips.
  const top = ridge(y, 46, seed, 2);
  return shape(`${top}V900H-500z`, paint) + line(top, edge, 8, 'opacity=".8"');
};

/** A tree full of blossoms or coloured leaves. */
export function crown(
  x: number,
  foot: number,
  size: number,
  colour: string,
  trunk = '#8a5a48',
  seed = 1,
): string {
  const chance = dice(seed);
  const [high, wide] = [size, size * 0.5];
  // The stem ends at half the height, and two boughs leave it at 32 and 36 percent, so that they
  // do not start from one point.
  const branches = `M0 0Q${-size * 0.05} ${-high * 0.3} 0 ${-high * 0.5}M0 ${-high * 0.32}L${-wide * 0.6} ${-high * 0.62}M0 ${-high * 0.36}L${wide * 0.6} ${-high * 0.66}`;
  // The puffs wind outwards in a spiral, with the square root keeping them evenly spread. For a
  // size of 400 their centres stay within 144 of the stem, around a point 272 above the foot, with
  // radii from 52 to 72.
  const puffs = Array.from({ length: 15 }, (_, i) => {
    const turn = i * 2.4;
    const reach = Math.sqrt(i / 15);
    return [
      Math.cos(turn) * wide * 0.72 * reach,
      -high * 0.68 + Math.sin(turn) * high * 0.22 * reach,
      size * (0.13 + chance() * 0.05),
    ];
  }).sort((a, b) => b[1] - a[1]);
  const petals = times(26, () => {
    // The root of the draw keeps the petals from crowding in the middle.
    const [turn, reach] = [chance() * 6.28, Math.sqrt(chance()) * 0.95];
    return disc(
      Math.cos(turn) * wide * 0.8 * reach,
      -high * 0.68 + Math.sin(turn) * high * 0.28 * reach,
      size * 0.014 + 2,
      shade(colour, 0.6),
    );
  });
  return at(
    x,
    foot,
    oval(0, 0, size * 0.22, size * 0.025, '#3a2a2a', 'opacity=".2"') +
      line(branches, trunk, size * 0.055) +
      puffs
        .map(([px, py, r], i) =>
          disc(
            Math.round(px),
            Math.round(py),
            Math.round(r),
            lit(shade(colour, i % 3 ? 0.08 : -0.08), 0.7),
          ),
        )
        .join('') +
      petals,
  );
}

/** A willow whose twigs hang down. */
export function willow(
  x: number,
  foot: number,
  size: number,
  colour = '#8cc152',
  seed = 1,
): string {
  const chance = dice(seed);
  const twigs = times(30, (i) => {
    // Dividing by 29 puts the first and last of the 30 twigs exactly at 40 percent of the size to
    // each side.
    const from = (i / 29 - 0.5) * size * 0.8;
    // The starting points form a roof shape, from 98 percent of the size in the middle down to 76
    // percent at the sides.
    const top = -size * (0.98 - Math.abs(from / size) * 0.55);
    // A twig is less than 76 percent of the size long, so even the lowest ones end above the foot.
    const down = top + size * (0.4 + chance() * 0.36);
    const sway = from * 0.32;
    // The control point lies straight above the lower end, so a twig swings outwards first and
    // then hangs straight down.
    return line(
      `M${Math.round(from)} ${Math.round(top)}Q${Math.round(from + sway)} ${Math.round(top + 30)} ${Math.round(from + sway)} ${Math.round(down)}`,
      i % 2 ? colour : shade(colour, 0.22),
      9,
      'opacity=".9"',
    );
  });
  return at(
    x,
    foot,
    line(`M0 0Q${size * 0.05} ${-size * 0.4} 0 ${-size * 0.8}`, '#8a6a48', size * 0.07) +
      oval(0, -size * 0.84, size * 0.36, size * 0.15, lit(shade(colour, -0.1))) +
      twigs,
  );
}

/** Petals or leaves that fall slowly. */
export function falling(colours: string[], count = 26, seed = 1): string {
  const chance = dice(seed);
  return times(count, (i) => {
    const [x, y] = [Math.round(chance() * 1000 - 500), Math.round(chance() * 1500 - 800)];
    // The petal is drawn around its own zero point, so it turns on the spot and (x, y) stays its
    // place. Colours take turns by i, which needs a list that is not empty.
    return faint(
      0.85,
      at(
        x,
        y,
        shape('M0-9Q9-3 3 8-9 4 0-9z', colours[i % colours.length]),
        0.8 + chance() * 0.8,
        Math.round(chance() * 360),
      ),
    );
  });
}
