// How a change speeds up and slows down: time 0 to 1 in, share of the way out.

const back = 1.70158;

/**
 * Four parabolas that meet at 1: at t = 1 / 2.75 the first gives 1, and the second starts there,
 * dips to 0.75 and returns.
 */
function bounce(t: number): number {
  const [n, d] = [7.5625, 2.75];
  if (t < 1 / d) return n * t * t;
  if (t < 2 / d) return n * (t - 1.5 / d) ** 2 + 0.75;
  if (t < 2.5 / d) return n * (t - 2.25 / d) ** 2 + 0.9375;
  return n * (t - 2.625 / d) ** 2 + 0.984375;
}

export const eases = {
  linear: (t: number) => t,
  sineOut: (t: number) => Math.sin((t * Math.PI) / 2),
  sineInOut: (t: number) => (1 - Math.cos(t * Math.PI)) / 2,
  quadIn: (t: number) => t * t,
  quadOut: (t: number) => t * (2 - t),
  quadInOut: (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  cubicIn: (t: number) => t ** 3,
  cubicOut: (t: number) => 1 - (1 - t) ** 3,
  // Runs below 0 first, about -0.09 at 0.5; backOut mirrors it and passes 1, so eased values can
  // overshoot their ends.
  backIn: (t: number) => t * t * ((back + 1) * t - back),
  backOut: (t: number) => 1 + (t - 1) ** 2 * ((back + 1) * (t - 1) + back),
  bounceOut: bounce,
};

export type Ease = keyof typeof eases;
