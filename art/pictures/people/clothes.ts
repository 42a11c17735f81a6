// What people wear: short shapes with a soft shade on the right and no dark outlines.
// The torso is drawn around the middle of the hips, arms and legs hang down from their joint.
import { type Drawing, placed, shade } from '../svg';
import { type Extra, extras } from './extras';
import { jointDepth, torsoBox } from './measures';

export interface Outfit {
  cut: Cut;
  top: string;
  /** Empty for bare legs. */
  legs: string;
  shoes: string;
  /**
   * Later names are drawn over earlier ones on the same side of the body, so the order matters.
   * `stripes` changes the sleeves as well as the torso.
   */
  with?: Extra[];
}

const cream = '#fff4e3';

interface Tailor {
  colour: string;
  skin: string;
}
interface Pattern {
  torso(tailor: Tailor): string;
  sleeves: 'short' | 'long' | 'wide' | 'none';
  bareLegs?: boolean;
}

/** Everybody's upper body, down to a height and as wide there as told. */
const trunk = (hem: number, wide: number, fill = 'url(#c)') =>
  `<path d="M-33-96Q0-110 33-96 45-90 46-70L${wide} ${hem}Q0 ${hem + 18}-${wide} ${hem}L-46-70Q-45-90-33-96z" fill="${fill}"/>`;
const neck = (skin: string) => `<path d="M-17-101Q0-84 17-101L13-106H-13z" fill="${skin}"/>`;
const collar = ({ skin }: Tailor, colour = cream) =>
  `${neck(skin)}<path d="M-21-100Q0-74 21-100L27-97Q1-64-27-97z" fill="${colour}"/>`;
const buttons = (colour: string, x: number, ...heights: number[]) =>
  `<g fill="${colour}">${heights.map((y) => `<circle cx="${x}" cy="${y}" r="3.4"/>`).join('')}</g>`;
/** A collar that crosses, as all old dress has. */
const crossed = ({ skin }: Tailor, end = 0) =>
  `<path d="M-15-102Q0-90 15-102L12-106H-12z" fill="${skin}"/>
   <path d="M-26-99L6-52 14-64-13-105z" fill="${shade(cream, -0.08)}"/>
   <path d="M26-99L${-12 + end} ${-34 - end}-${26 - end} ${-39 - end} 13-105z" fill="${cream}"/>`;
/**
 * The belts inside the goldTrim and armour extras repeat this outline, so that they cover this one
 * exactly. Move all three together.
 */
const belt = (colour: string) =>
  `<path d="M-46-40Q0-28 46-40L48-25Q0-13-48-25z" fill="${shade(colour, -0.35)}"/>`;

/**
 * The turn is applied before the move, so a stripe rotates around its own middle: [30, -72, 60] is
 * turned by 60 degrees and then put at 30, -72.
 */
const tigerStripes = (places: [x: number, y: number, turn: number][]) =>
  places
    .map(
      ([x, y, turn]) =>
        `<path d="M-11-3Q0-7 12 1 0 1-11-3z" fill="#5b3a24" transform="translate(${x} ${y}) rotate(${turn})"/>`,
    )
    .join('');

/**
 * Each torso is a stack in which later shapes cover earlier ones. `satisfies` checks the entries
 * but keeps their exact names, from which Cut is made; a plain Record type would turn Cut into any
 * string.
 */
const patterns = {
  shirt: {
    sleeves: 'short',
    // The hem sags in the middle. With a hem of -4 the corners are at -4 and the control point at
    // 14, so the cloth reaches 5 at x 0, and the front line stops at 4, just inside it.
    torso: (tailor) => `${trunk(-4, 49)}${collar(tailor)}
      <path d="M0-74V4" stroke="${shade(tailor.colour, -0.25)}" stroke-width="2.5"/>${buttons(cream, 6, -56, -36, -16)}`,
  },
  dress: {
    sleeves: 'short',
    bareLegs: true,
    // The skirt needs its own outline instead of trunk, because it narrows to 35 at the waist and
    // then flares to 58. The cream border shares the lower edge of the skirt, so both have to
    // change together.
    torso: (tailor) => `
      <path d="M-31-96Q0-110 31-96 42-90 41-72L35-36 58 28Q0 46-58 28L-35-36-41-72Q-42-90-31-96z" fill="url(#c)"/>${collar(tailor)}
      <path d="M-35-38Q0-28 35-38L36-29Q0-19-36-29z" fill="${shade(tailor.colour, -0.22)}"/>
      <path d="M-55 20Q0 38 55 20L58 28Q0 46-58 28z" fill="${cream}"/>`,
  },
  /** For balls and weddings. */
  gown: {
    sleeves: 'none',
    bareLegs: true,
    // The trunk in skin colour gives bare shoulders. Its lower edge, at -51 in the middle,
    // disappears behind the gown, which starts at -74 there.
    torso: ({ colour, skin }) => `${trunk(-60, 40, skin)}
      <path d="M-35-78Q-18-90 0-74 18-90 35-78L32-38 64 56Q0 78-64 56L-32-38z" fill="url(#c)"/>
      <path d="M-32-42Q0-32 32-42L33-33Q0-23-33-33z" fill="${shade(colour, 0.45)}"/>
      <path d="M-20-20Q-30 20-40 60M16-20Q24 22 32 62" fill="none" stroke="${shade(colour, -0.18)}" stroke-width="4" stroke-linecap="round"/>`,
  },
  hoodie: {
    sleeves: 'long',
    // The hood comes before the trunk so that the shoulders cover its lower part. The neck has to
    // follow the trunk, which would otherwise hide it.
    torso: ({ colour, skin }) => `
      <path d="M-36-92Q-34-116 0-114 34-116 36-92 20-74 0-74T-36-92z" fill="${shade(colour, -0.2)}"/>${trunk(0, 50)}${neck(skin)}
      <path d="M-24-100Q0-72 24-100L32-96Q2-60-32-96z" fill="${shade(colour, 0.22)}"/>
      <path d="M-9-74V-50M9-74V-54" stroke="${cream}" stroke-width="3.5" stroke-linecap="round"/>
      <path d="M-26-30H26L32-6H-32z" fill="${shade(colour, -0.14)}"/>`,
  },
  sweater: {
    sleeves: 'long',
    torso: ({ colour, skin }) => `${trunk(-2, 49)}${neck(skin)}
      <path d="M-20-101Q0-80 20-101L26-97Q0-68-26-97z" fill="${shade(colour, -0.2)}"/>`,
  },
  suit: {
    sleeves: 'long',
    torso: ({ colour, skin }) => `${trunk(2, 50)}
      <path d="M-20-101L0-36 20-101Q0-92-20-101z" fill="#fff"/>${neck(skin)}
      <path d="M-5-86H5L8-50 0-38-8-50z" fill="#d9483b"/>
      <path d="M-21-102L-36-84-26-74-30-66 0-34-3-42z" fill="${shade(colour, 0.16)}"/>
      <path d="M21-102L36-84 26-74 30-66 0-34 3-42z" fill="${shade(colour, -0.12)}"/>
      <path d="M0-34V10" stroke="${shade(colour, -0.3)}" stroke-width="2.5"/>${buttons(shade(colour, -0.4), 6, -22, -4)}`,
  },
  /** Doctors, cooks and officers. */
  coat: {
    sleeves: 'long',
    torso: ({ colour, skin }) => `${trunk(20, 54)}${neck(skin)}
      <path d="M-20-101L-34-86-18-66-2-80z" fill="${shade(colour, -0.07)}"/><path d="M20-101L34-86 18-66 2-80z" fill="${shade(colour, -0.13)}"/>
      <path d="M0-78V28" stroke="${shade(colour, -0.22)}" stroke-width="2.5"/>${buttons(shade(colour, -0.34), 7, -56, -34, -12)}
      <path d="M-38-2H-16V14H-38zM16-2H38V14H16z" fill="${shade(colour, -0.1)}"/>`,
  },
  vest: {
    sleeves: 'none',
    // At the hem the vest is 49 wide and the skin beneath it 48, so no skin shows beside the cloth
    // there.
    torso: ({ colour, skin }) => `${trunk(-4, 48, skin)}
      <path d="M-30-98L-18-102Q-16-70 0-70T18-102L30-98Q28-70 46-56L49-4Q0 14-49-4L-46-56Q-28-70-30-98z" fill="url(#c)"/>
      <path d="M-49-12Q0 6 49-12L49-3Q0 15-49-3z" fill="${shade(colour, -0.25)}"/>`,
  },
  robe: {
    sleeves: 'wide',
    // The goldTrim extra follows the crossing collar and the hem drawn here, and kasaya ends on
    // the same hem. Changing 62 or the collar's default end puts them out of place.
    torso: (tailor) => `${trunk(62, 62)}${crossed(tailor)}${belt(tailor.colour)}
      <path d="M8-22L4 20 16 20 18-22z" fill="${shade(tailor.colour, -0.3)}"/>
      <path d="M-61 54Q0 72 61 54L62 62Q0 80-62 62z" fill="${cream}"/>`,
  },
  /** Old dress to work in. */
  tunic: {
    sleeves: 'long',
    // An end of 2 moves the tip of the front flap right and up by 2, from -12, -34 to -10, -36.
    torso: (tailor) => `${trunk(18, 56)}${crossed(tailor, 2)}${belt(tailor.colour)}
      <path d="M-16-24L-22 4-12 4-6-24z" fill="${shade(tailor.colour, -0.3)}"/>
      <path d="M14-14L18 30" stroke="${shade(tailor.colour, -0.22)}" stroke-width="3"/>`,
  },
  tigerSkin: {
    sleeves: 'none',
    bareLegs: true,
    // Nothing clips the stripes to the pelt, so their places have to be chosen inside its jagged
    // outline.
    torso: ({ skin }) => `${trunk(-4, 48, skin)}
      <path d="M14-105L34-96Q46-88 46-68L52 12 38 26 26 14 12 30-2 16-16 30-28 14-42 24-50 8-46-46Q-8-54 14-105z" fill="url(#c)"/>
      ${tigerStripes([
        [30, -72, 60],
        [10, -54, 30],
        [34, -42, 0],
        [-24, -34, 10],
        [4, -22, -8],
        [34, -10, 8],
        [-28, -4, -12],
        [8, 8, 6],
      ])}`,
  },
} satisfies Record<string, Pattern>;
type Cut = keyof typeof patterns;

/**
 * Has to go into the same drawing as the shapes that fill with `url(#c)`. The gradient stretches
 * over the bounding box of each shape, so narrow and wide shapes alike run from the left tone to
 * the right one.
 */
const cloth = (colour: string) =>
  `<linearGradient id="c" x1="0" x2="1"><stop offset="0" stop-color="${shade(colour, 0.16)}"/>
   <stop offset=".6" stop-color="${colour}"/><stop offset="1" stop-color="${shade(colour, -0.2)}"/></linearGradient>`;

/** A tube with round ends, so that it bends at the joint without a gap. */
function limb(length: number, top: number, bottom: number, colour: string, extra = ''): Drawing {
  const [a, b] = [top / 2, bottom / 2];
  // The round ends lie outside the length: limb(36, 34, 32) has radii 17 and 16 and so reaches
  // from -17 to 52.
  const tube = `<path d="M${-a} 0A${a} ${a} 0 0 1 ${a} 0L${b} ${length}A${b} ${b} 0 0 1 ${-b} ${length}z" fill="url(#c)"/>`;
  // Puts the upper joint at the zero point. jointDepth has to cover the larger radius, which is 20
  // for the wide forearm, or the round end leaves the box.
  return placed(48, length + 2 * jointDepth, cloth(colour) + tube + extra, -24, -jointDepth);
}

/**
 * The edges sag by half of the 7: band(17, 30, 8) runs from 30 to 38 at the sides and from 33.5 to
 * 41.5 in the middle. `half` must not be negative, since the path writes a minus sign in front of
 * it.
 */
const band = (half: number, y: number, height: number, colour: string) =>
  `<path d="M${-half} ${y}Q0 ${y + 7} ${half} ${y}V${y + height}Q0 ${y + height + 7}-${half} ${y + height}z" fill="${colour}"/>`;

function shoe(colour: string): Drawing {
  const shapes = `<path d="M-20-12H12Q32-9 32 7H-22Q-24-6-20-12z" fill="${colour}"/>
    <path d="M-14-7Q0-11 13-7L11-2Q0-6-13-2z" fill="${shade(colour, 0.22)}"/>
    <path d="M-23 4H33V9Q33 13 28 13H-18Q-23 13-23 9z" fill="${shade(colour, -0.5)}"/>`;
  return placed(68, 32, shapes, -34, -16);
}

/** The pieces of a dressed body. */
export const pieces: Record<string, (outfit: Outfit, skin: string) => Drawing> = {
  torso(outfit, skin) {
    const { left, top, width, height } = torsoBox;
    const worn = (outfit.with ?? []).map((name) => extras[name](outfit, skin));
    const behind = worn.map((extra) => extra.behind ?? '').join('');
    const before = worn.map((extra) => extra.before ?? '').join('');
    const body = patterns[outfit.cut].torso({ colour: outfit.top, skin });
    // Extras may fill with `url(#c)` too, because they share this drawing and with it the gradient
    // of the top.
    return placed(width, height, cloth(outfit.top) + behind + body + before, left, top);
  },
  upperArm({ cut, top, with: worn = [] }, skin) {
    const { sleeves } = patterns[cut];
    if (sleeves === 'none') return limb(36, 29, 24, skin);
    const stripes = worn.includes('stripes')
      ? band(16, 2, 7, '#3a3542') + band(15, 20, 7, '#3a3542')
      : '';
    // A short sleeve gets its cream hem in place of stripes, even when the outfit has them.
    return limb(36, 34, 32, top, sleeves === 'short' ? band(17, 30, 8, cream) : stripes);
  },
  forearm({ cut, top, with: worn = [] }, skin) {
    const { sleeves } = patterns[cut];
    // The length is 28 here against 34 for a bare arm, which partly makes up for the bigger round
    // end: they finish at 48 and 43.
    if (sleeves === 'wide')
      return limb(28, 32, 40, top, `<path d="M-20 26H20L21 34H-21z" fill="${cream}"/>`);
    // Catches `short` and `none`, so below this line the sleeve is long.
    if (sleeves !== 'long') return limb(34, 21, 18, skin);
    const stripes = worn.includes('stripes') ? band(13, 4, 7, '#3a3542') : '';
    return limb(32, 31, 25, top, stripes + band(13, 28, 7, shade(top, -0.18)));
  },
  hand: (_, skin) =>
    placed(
      34,
      34,
      `<circle cy="2" r="13" fill="${skin}"/><circle cx="11" cy="-1" r="6" fill="${skin}"/>`,
      -17,
      -17,
    ),
  thigh: ({ cut, legs }, skin) => limb(36, 38, 35, isBare(cut, legs) ? skin : legs),
  shin({ cut, legs }, skin) {
    // Must come before the cuff, whose shade is made from legs, and legs may be empty.
    if (isBare(cut, legs)) return limb(34, 33, 28, skin);
    return limb(34, 35, 31, legs, `<path d="M-16 26H16V34H-16z" fill="${shade(legs, 0.3)}"/>`);
  },
  shoe: ({ shoes }) => shoe(shoes),
};

/**
 * Looks for the key and not its value, since the exact type of a cut without bareLegs has no such
 * property to read. Even `bareLegs: false` would bare the legs.
 */
const isBare = (cut: Cut, legs: string) => !legs || 'bareLegs' in patterns[cut];
