// Small drawings that figures and effects are made of.
import { moon, stars } from './places/sky';
import { type Drawing, drawing, placed, shade } from './svg';

/**
 * The fill sits on the group but is measured by each circle's own box, so every ball gets its own
 * light spot at the upper left instead of one shared across the cloud. Together the circles span 9
 * to 89 across and 9 to 81 down, inside the 100 by 90 picture made from them.
 */
const puff = `<radialGradient id="p" cx=".38" cy=".3" r=".8"><stop offset="0" stop-color="#fff"/><stop offset="1" stop-color="#d3dbe6"/></radialGradient>
  <g fill="url(#p)"><circle cx="34" cy="56" r="25"/><circle cx="66" cy="58" r="23"/><circle cx="48" cy="34" r="25"/><circle cx="70" cy="38" r="18"/></g>`;

/**
 * It flies to the right: the gradient runs from a clear tail at x 0 to a nearly white head at x
 * 60.
 */
const spark = `<linearGradient id="s"><stop offset="0" stop-color="#ffcf33" stop-opacity="0"/><stop offset=".7" stop-color="#ffd84a"/><stop offset="1" stop-color="#fffbe0"/></linearGradient>
  <path d="M0 10Q50 0 60 10 50 20 0 10z" fill="url(#s)"/>`;

/**
 * Twelve wedges, 30 degrees apart, that turn around the point 0 0, so whoever uses them has to
 * move that point to the middle of the picture and define the gradient "r". Each begins 50 units
 * out and ends at 150, where "r" has faded to nothing, so the outer edges don't show.
 */
const rays = Array.from(
  { length: 12 },
  (_, i) => `<path d="M-9-50L-24-150H24L9-50z" transform="rotate(${i * 30})" fill="url(#r)"/>`,
).join('');

/**
 * Returns a function, so that a colour can stand directly in the table below. The darker lower
 * half rounds its corners by 4 units like the rectangle beneath it; change both together.
 */
const paper = (colour: string) => () =>
  drawing(
    24,
    30,
    `<rect x="2" y="2" width="20" height="26" rx="4" fill="${colour}"/><path d="M2 16H22V24Q22 28 18 28H6Q2 28 2 24z" fill="${shade(colour, -0.2)}"/>`,
  );

/**
 * Half the width is taken off the radius so that the outer edge stays at 62 for any width. Width
 * 14 gives radius 55 and covers 48 to 62; width 6 gives 59 and covers 56 to 62. Drawn in that
 * order, the first still shows from 48 to 56.
 */
const ring = (width: number, inner: string) =>
  `<circle r="${62 - width / 2}" fill="none" stroke="${inner}" stroke-width="${width}"/>`;

/**
 * Arms and legs share this colour, and their lighter stripe is derived from it.
 */
const stick = '#7a4a2a';
/** A tube that hangs down from its joint. */
const stickLimb = (length: number) => () =>
  placed(
    16,
    length + 16,
    `<path d="M0 0V${length}" stroke="${stick}" stroke-width="11" stroke-linecap="round"/><path d="M-2.5 0V${length}" stroke="${shade(stick, 0.25)}" stroke-width="3" stroke-linecap="round"/>`,
    -8,
    -8,
  );

/**
 * Drawn around 0 0 with the toe to the right. The dark sole comes last because it covers the lower
 * edge of the upper, which reaches down to 7 while the sole starts at 4.
 */
const shoe = `<path d="M-20-12H12Q32-9 32 7H-22Q-24-6-20-12z" fill="#d9483b"/>
  <path d="M-14-7Q0-11 13-7L11-2Q0-6-13-2z" fill="${shade('#d9483b', 0.22)}"/>
  <path d="M-23 4H33V9Q33 13 28 13H-18Q-23 13-23 9z" fill="${shade('#d9483b', -0.5)}"/>`;

/**
 * Each entry is a function, so nothing is drawn until it is called. Where "pixels" is given it
 * follows the spread and therefore wins over a value from the drawing. Shapes drawn around 0 0
 * need the negative left and top at the end: the ring reaches 62 each way, hence -62 and a side of
 * 124.
 */
export const effects: Record<string, () => Drawing> = {
  'ef-shadow': () => ({
    ...drawing(
      120,
      30,
      `<radialGradient id="d"><stop offset="0" stop-color="#3c5a2a" stop-opacity=".42"/><stop offset=".6" stop-color="#3c5a2a" stop-opacity=".3"/><stop offset="1" stop-color="#3c5a2a" stop-opacity="0"/></radialGradient><ellipse cx="60" cy="15" rx="60" ry="15" fill="url(#d)"/>`,
    ),
    pixels: 1,
  }),
  'night-stars': () => ({ ...placed(1000, 600, stars(3, -310, '#fff8e0'), -500, -900), pixels: 1 }),
  'night-moon': () => ({ ...placed(560, 560, moon(0, 0, 56), -280, -280), pixels: 1 }),
  'ef-puff': () => drawing(100, 90, puff),
  'ef-spark': () => drawing(62, 20, spark),
  'ef-glow': () => ({
    ...drawing(
      120,
      120,
      `<radialGradient id="g"><stop offset="0" stop-color="#fffbe0"/><stop offset=".45" stop-color="#ffe27a" stop-opacity=".75"/><stop offset="1" stop-color="#ffd84a" stop-opacity="0"/></radialGradient><circle cx="60" cy="60" r="60" fill="url(#g)"/>`,
    ),
    pixels: 0.4,
  }),
  'ef-rays': () => ({
    ...drawing(
      300,
      300,
      `<radialGradient id="r" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="150"><stop offset=".3" stop-color="#ffe27a"/><stop offset="1" stop-color="#fff3b0" stop-opacity="0"/></radialGradient><g transform="translate(150 150)">${rays}</g>`,
    ),
    pixels: 0.6,
  }),
  'ef-ring': () => drawing(124, 124, ring(14, '#ffffff') + ring(6, '#ffd84a'), -62, -62),
  'ef-ripple': () =>
    drawing(
      140,
      44,
      `<ellipse rx="64" ry="17" fill="none" stroke="#bfe9ff" stroke-width="8"/><ellipse rx="36" ry="9" fill="none" stroke="#fff" stroke-width="6"/>`,
      -70,
      -22,
    ),
  'ef-petal': () =>
    drawing(
      36,
      30,
      '<path d="M2 16Q8-2 24 4 36 8 33 20 20 32 2 16z" fill="#ff9fbd"/><path d="M2 16Q16 12 33 20 20 32 2 16z" fill="#f57fa4"/>',
    ),
  'ef-claw': () =>
    drawing(
      60,
      190,
      '<path d="M52 4Q30 90 6 186 44 110 52 4z" fill="#d3302f"/><path d="M50 12Q34 90 14 166 38 104 50 12z" fill="#ff8a7a"/>',
    ),
  'ef-paper-red': paper('#f0525f'),
  'ef-paper-gold': paper('#ffc83d'),
  'ef-paper-blue': paper('#4fb3e8'),
  'ef-paper-green': paper('#7ac74f'),
  /** What a bark or a shout looks like. */
  'sign-waves': () =>
    drawing(
      44,
      44,
      '<g fill="none" stroke="#f57f2c" stroke-linecap="round"><path d="M8 14Q14 22 8 30" stroke-width="5"/><path d="M20 8Q30 22 20 36" stroke-width="6"/><path d="M32 3Q46 22 32 41" stroke-width="6"/></g>',
    ),
  'tile-board': () =>
    placed(
      136,
      136,
      `<rect x="-68" y="-126" width="136" height="126" rx="30" fill="#c98b3f"/><rect x="-68" y="-136" width="136" height="126" rx="30" fill="#fff3d6"/>
       <rect x="-56" y="-128" width="112" height="12" rx="6" fill="#fff"/>`,
      -68,
      -136,
    ),
  'tile-thigh': stickLimb(18),
  'tile-shin': stickLimb(18),
  'tile-upperArm': stickLimb(30),
  'tile-forearm': stickLimb(30),
  'tile-hand': () =>
    placed(
      28,
      28,
      '<circle r="12" fill="#fff"/><circle cx="3" cy="3" r="9" fill="#eef0f6"/>',
      -14,
      -14,
    ),
  'tile-shoe': () => placed(68, 32, shoe, -34, -16),
};
