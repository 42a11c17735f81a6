// The computer in its three states, and what its cable ends in.
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import { plank, shadow } from '../../../../art/pictures/things/parts';
import { monitor } from '../../../../art/pictures/things/screens';
import {
  box,
  disc,
  faint,
  glow,
  line,
  lit,
  shape,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Six rays run from one point at -4,-6, and a closed ring with six corners crosses them. All of it
 * stays within the dark glass it is laid on, which reaches from -70 to 70 and from -50 to 50.
 */
const crack = line(
  'M-4-6L-34-40M-4-6L30-46M-4-6L52 8M-4-6L20 48M-4-6L-36 40M-4-6L-66-4M-24-30L20-34 38 0 12 32-26 26-40-6z',
  '#dfe9ee',
  3,
);

/**
 * Heights count upwards as negative numbers from the ground at 0: the case starts at -224, is 212
 * high and so ends at -12, just above its feet. Slots and vents take their shades from colour, so
 * one value recolours the whole case, while lights paints just the small lamp. front comes last
 * and lies over everything else.
 */
const tower = (front = '', colour = '#e9dfc9', lights = '#b7ad96') =>
  thing(
    140,
    230,
    shadow(130),
    box(-50, -16, 24, 10, '#8d8674', 3) + box(26, -16, 24, 10, '#8d8674', 3),
    plank(-62, -224, 124, 212, colour, 12),
    box(-46, -208, 92, 24, shade(colour, -0.18), 5) + box(-40, -198, 80, 4, shade(colour, -0.5), 2),
    box(-46, -178, 92, 18, shade(colour, -0.1), 5) + disc(34, -169, 4, lights),
    times(5, (i) => line(`M-34 ${-58 + i * 9}h68`, shade(colour, -0.28), 4)),
    front,
  );

/**
 * The keys are the picture names that the scene and the cable ask for. The hook's stroke enters
 * between 63 and 77, so it is 14 thick like the cable and has its middle at 70, half of its 140.
 * The plug's runs from 23 to 41, with its middle at 32 of 64. Whoever redraws one of them has to
 * keep that middle, or the cable will show a step at the joint.
 */
export const drawings: Record<string, Drawing> = {
  // Hook and plug begin where the cable ends, in the middle of their left edge.
  'cable-hook': {
    ...drawing(
      44,
      140,
      '<path d="M-6 63H12Q22 63 23 52L26 8Q27 0 32 8L37 52Q39 77 15 77H-6z" fill="#5b2d10"/>',
    ),
    goesOn: true,
  },
  'cable-plug': drawing(
    92,
    64,
    `<path d="M0 23H22V41H0z" fill="#5b2d10"/><rect x="18" y="8" width="46" height="48" rx="14" fill="#f57f2c"/>
     <rect x="18" y="8" width="46" height="16" rx="8" fill="#ffb84d"/>
     <path d="M64 16H88M64 48H88" stroke="#9aa4b2" stroke-width="9" stroke-linecap="round"/>`,
  ),
  'monitor-broken': monitor(box(-70, -50, 140, 100, '#3a444c #1f272d') + crack),
  'computer-case': tower(),
  'computer-case-on': tower(
    glow(0, -112, 56, '#8dff9a', 0.7) +
      disc(0, -112, 26, '#b7ad96') +
      disc(0, -114, 21, lit('#4fc46a')) +
      line('M-7-121a10 10 0 1 0 14 0M0-126v12', '#fff', 4),
    '#e9dfc9',
    '#5fe06b',
  ),
  'computer-case-broken': tower(
    shape(
      'M-44-150L-10-128 8-156 22-126 52-134 34-104 50-78 14-84 0-54-14-84-46-76-30-106z',
      '#4a3a36',
    ) +
      faint(
        0.9,
        shape(
          'M-22-128L-4-118 6-134 14-112 28-112 16-98 20-86 2-94-8-78-12-96-26-96-16-108z',
          '#ff9d3c',
        ),
      ) +
      faint(
        0.7,
        disc(-10, -160, 14, '#8d8680') +
          disc(12, -178, 18, '#a8a19a') +
          disc(-6, -196, 12, '#b9b3ac'),
      ),
    '#bfae97',
  ),
};
