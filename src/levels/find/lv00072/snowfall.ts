// Snow behind a window: flakes that fall for ever, each from its own height.
import { ensemble } from '../../../kit/ensemble';
import { figure } from '../../../kit/figures';
import { motion } from '../../../kit/motions';
import type { Moves } from '../../../stage/clip';
import { type NodeData, node } from '../../../stage/scene';

const count = 22;
const half = 140;

const flakes = Array.from({ length: count }, (_, i) => ({
  name: `flake${i}`,
  x: ((i * 83) % 200) - 100,
  width: 6 + (i % 3) * 4,
  /** The share of its way that lies below its first place. */
  rest: ((i * 37) % count) / count,
}));

const falls = ({ rest }: (typeof flakes)[number]): Moves => ({
  times: [0, rest, rest + 0.0001, 1],
  y: [rest * 2 * half - half, [-half, 'even'], [half, 'even'], [rest * 2 * half - half, 'even']],
  x: [0, 12, -12, 0],
});

const snow = ensemble(
  Object.fromEntries(
    flakes.map(({ name, x, width }) => [name, { picture: 'snow-flake', at: [x, 0], width }]),
  ),
  {
    fall: {
      ...motion(9, Object.fromEntries(flakes.map((one) => [one.name, falls(one)]))),
      loop: true,
    },
  },
);

export const snowfall: NodeData = node('snow', figure(snow, 'fall'));
