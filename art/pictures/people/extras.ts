// What goes over, or sticks out behind, the clothes of the upper body.
import { shade } from '../svg';
import type { Outfit } from './clothes';

/**
 * Both layers are optional, and the torso treats a missing one as empty. Coordinates are those of
 * the torso, with zero at the middle of the hips and negative heights above it.
 */
interface Shapes {
  behind?: string;
  before?: string;
}
/**
 * Outfit is imported as a type only, so clothes.ts can import this module without the two needing
 * each other while they load.
 */
type Draw = (outfit: Outfit, skin: string) => Shapes;

const gold = '#f5c542';
/**
 * The striped sleeves in clothes.ts repeat this colour by value; change both, or arms and body no
 * longer match.
 */
const dark = '#3a3542';

/**
 * For extras that look the same on everybody: the outfit and skin passed in are ignored.
 */
const before =
  (shapes: string): Draw =>
  () => ({ before: shapes });

/** The same on both sides. */
const twice = (shapes: string) => `${shapes}<g transform="scale(-1 1)">${shapes}</g>`;

/**
 * The middle hangs 6 lower than the sides: stripe(-86) covers -86 to -76 at the sides and -80 to
 * -70 in the middle. Used in steps of 24, the stripes leave 14 of cloth between them.
 */
const stripe = (y: number) =>
  `<path d="M-47 ${y}Q0 ${y + 12} 47 ${y}V${y + 10}Q0 ${y + 22}-47 ${y + 10}z" fill="${dark}"/>`;

/**
 * The shapes have fixed places and don't adapt to the cut. Some therefore fit one cut best, as
 * goldTrim does the robe, whose collar, belt and hem it traces.
 */
const all = {
  scarf: before(`<path d="M-26-102Q0-84 26-102L29-88Q0-68-29-88z" fill="#e0503f"/>
    <path d="M6-80L22-84 26-50 12-48z" fill="#c8402f"/><path d="M12-54L26-56V-50L12-48z" fill="#ffd9a0"/>`),
  stethoscope:
    before(`<path d="M-22-98Q-24-60-4-54T18-40" fill="none" stroke="#4a5568" stroke-width="5" stroke-linecap="round"/>
    <path d="M22-98Q24-72 14-60" fill="none" stroke="#4a5568" stroke-width="5" stroke-linecap="round"/>
    <circle cx="19" cy="-34" r="9" fill="#9fb0c3"/><circle cx="19" cy="-34" r="5" fill="#e8eef5"/>`),
  badge:
    before(`<path d="M-50-16Q0-2 50-16L51-3Q0 11-51-3z" fill="#26324a"/><path d="M-8-9H8V4H-8z" fill="${gold}"/>
    <path d="M26-72l4 8 9 1-6 6 1 9-8-4-8 4 1-9-6-6 9-1z" fill="${gold}"/>`),
  // The one extra that reads the outfit. It continues the trousers upwards, so legs has to hold a
  // colour, and its lower edge is that of the shirt, 49 wide at -4.
  overalls: ({ legs }) => ({
    before: `<path d="M-28-66Q0-58 28-66L30-34 48-24 49-4Q0 14-49-4L-48-24-30-34z" fill="${legs}"/>
      <path d="M-28-64L-32-97M28-64L32-97" stroke="${shade(legs, -0.18)}" stroke-width="11"/>
      <path d="M-14-44H14V-24Q0-16-14-24z" fill="${shade(legs, 0.2)}"/><g fill="${gold}"><circle cx="-26" cy="-60" r="5"/><circle cx="26" cy="-60" r="5"/></g>`,
  }),
  pearls: before(
    `<g fill="#fff">${[-20, -13.5, -5, 5, 13.5, 20].map((x) => `<circle cx="${x}" cy="${-76 - (x * x) / 22}" r="5"/>`).join('')}</g>`,
  ),
  // Lies behind the trunk, so just its rim shows. At 60 to each side it stands out about 12 beyond
  // a shirt, in the colour of the top, because it uses the gradient of the torso drawing.
  belly: () => ({ behind: '<ellipse cx="0" cy="-30" rx="60" ry="42" fill="url(#c)"/>' }),
  apron:
    before(`<path d="M-24-70Q0-62 24-70L28-34 44-28 48 20Q0 36-48 20L-44-28-28-34z" fill="#fff6e6"/>
    <path d="M24-70L28-34 44-28 48 20 30 25Q34-20 14-67z" fill="#efe0c8"/><path d="M-16-10H16V10Q0 18-16 10z" fill="#f7b34a"/>
    <path d="M-24-69L-30-97M24-69L30-97" stroke="#fff6e6" stroke-width="7"/>`),
  /** Gold hems and a round sign, for those at court. */
  goldTrim:
    before(`<path d="M26-99L-12-34-26-39 13-105z" fill="${gold}"/><path d="M-61 54Q0 72 61 54L62 64Q0 82-62 64z" fill="${gold}"/>
    <path d="M-46-40Q0-28 46-40L48-25Q0-13-48-25z" fill="#7a2d2d"/><circle cx="0" cy="-26" r="9" fill="${gold}"/><circle cx="0" cy="-26" r="5" fill="#3fa77c"/>
    <circle cx="0" cy="22" r="19" fill="${gold}"/><path d="M-9 26q-3-14 8-14t9 9-7 9-6-6" fill="none" stroke="#c8453c" stroke-width="4.5" stroke-linecap="round"/>`),
  stripes: before([-86, -62, -38, -14].map(stripe).join('')),
  armour:
    before(`<path d="M-34-88Q0-78 34-88L44-36Q0-22-44-36z" fill="#93a1b5"/><path d="M14-83L34-88 44-36 18-29z" fill="#7b8aa1"/>
    <path d="M-37-72Q0-60 37-72M-40-56Q0-44 40-56" fill="none" stroke="#5f6e86" stroke-width="3"/>
    <circle cx="0" cy="-62" r="11" fill="${gold}"/><circle cx="0" cy="-62" r="6" fill="#fff0b0"/>
    ${twice('<path d="M26-100Q54-98 58-68 44-62 32-72z" fill="#a9b6c8"/><path d="M34-86q12 2 22 8" stroke="#6f7f97" stroke-width="3" fill="none"/>')}
    <path d="M-46-40Q0-28 46-40L48-25Q0-13-48-25z" fill="#8a4a2f"/><circle cx="0" cy="-26" r="8" fill="${gold}"/>`),
  /** Floats around a fairy. */
  ribbon: () => ({
    behind: `<path d="M-40-96Q-92-60-66-10-54 20-70 58-50 40-50 6-50-30-34-70zM40-96Q92-60 66-10 54 20 70 58 50 40 50 6 50-30 34-70z" fill="#ffb3cf"/>`,
    before: `<path d="M-40-94Q-30-66 0-64T40-94L46-80Q30-50 0-50T-46-80z" fill="#ff9fc2"/>`,
  }),
  /** The red cloth over a monk's shoulder. */
  kasaya:
    before(`<path d="M14-104L34-96Q46-90 47-70L62 62Q0 80-62 62L-48-14Q-10-40 14-104z" fill="#c8402f"/>
    <path d="M36-95Q46-90 47-70L62 62 34 70Q44-10 22-101z" fill="#ab3026"/>
    <g fill="none" stroke="${gold}" stroke-width="3.5"><path d="M14-103Q-10-40-48-14M-54 18Q0 30 56 12M-58 44Q0 58 60 40M12-58L20 70M-20-34L-26 70"/></g>`),
  yinYang:
    before(`<circle cx="0" cy="12" r="20" fill="#fff"/><path d="M0-8A20 20 0 0 1 0 32 10 10 0 0 1 0 12 10 10 0 0 0 0-8z" fill="${dark}"/>
    <circle cx="0" cy="2" r="3.5" fill="${dark}"/><circle cx="0" cy="22" r="3.5" fill="#fff"/>`),
} satisfies Record<string, Draw>;
export type Extra = keyof typeof all;
/**
 * Widens the entries to one common type. Without it the torso could not call them all with an
 * outfit and a skin, since some take no arguments, nor ask each result for both layers.
 */
export const extras: Record<Extra, Draw> = all;
