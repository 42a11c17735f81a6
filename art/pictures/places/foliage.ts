// Leaves in large masses, their shade on the ground and the sun that gets through.
import { shade } from '../svg';
import { at, dice, disc, oval, shape, times } from '../things/shapes';

/** A mass of leaves, round at its edge, with a dark underside. */
export function leaves(
  x: number,
  y: number,
  wide: number,
  high: number,
  colour: string,
  seed: number,
): string {
  const chance = dice(seed);
  const count = Math.round((wide + high) / 22);
  const puffs = Array.from({ length: count }, (_, i) => {
    const turn = (i / count) * 6.283;
    const radius = Math.min(wide, high) * (0.2 + chance() * 0.14);
    return [
      Math.round(x + Math.cos(turn) * (wide - radius)),
      Math.round(y + Math.sin(turn) * (high - radius)),
      Math.round(radius),
    ];
  });
  const mass = (paint: string, dx: number, dy: number) =>
    oval(x + dx, y + dy, wide * 0.86, high * 0.86, paint) +
    puffs.map(([px, py, radius]) => disc(px + dx, py + dy, radius, paint)).join('');
  const single = times(Math.round((wide * high) / 800), (i) => {
    const [turn, reach] = [chance() * 6.283, Math.sqrt(chance()) * 0.94];
    return at(
      Math.round(x + Math.cos(turn) * wide * reach),
      Math.round(y + Math.sin(turn) * high * reach),
      shape('M0-15Q13-2 0 15-13-2 0-15z', shade(colour, i % 3 ? 0.18 : -0.22)),
      0.8 + chance() * 0.5,
      Math.round(chance() * 360),
    );
  });
  return mass(shade(colour, -0.24), -4, 12) + mass(colour, 0, 0) + single;
}

/** Spots of sun that the leaves let through. */
export const dapples = (
  left: number,
  top: number,
  width: number,
  height: number,
  count: number,
  seed: number,
  flat = 0.4,
): string => {
  const chance = dice(seed);
  return times(count, () => {
    const size = 8 + chance() * 20;
    return oval(
      Math.round(left + chance() * width),
      Math.round(top + chance() * height),
      size,
      size * flat,
      '#fff3a8',
      `opacity="${(0.25 + chance() * 0.35).toFixed(2)}"`,
    );
  });
};

/** The shade of the leaves on the ground; nearer bumps are larger. */
export function groundShade(foot: number, x: number, seed: number): string {
  const chance = dice(seed);
  let path = `M-500 ${foot}H${x}`;
  for (let y = foot; y < 900; ) {
    const high = 24 + (y - foot) * 0.14 + chance() * 24;
    const aside = (chance() - 0.46) * high * 1.5;
    path += `a${Math.round(high * 1.1)} ${Math.round(high * 0.56)} 0 0 1 ${Math.round(aside)} ${Math.round(high)}`;
    y += Math.round(high);
  }
  return `${path}H-500z`;
}
