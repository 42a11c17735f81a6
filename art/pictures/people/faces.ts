// Faces without a head. Every person can show every mood, and looks aside when the face slides a
// little across the head. The zero point is between the eyes.
import { type Drawing, placed } from '../svg';
import { faceBox } from './measures';

const browColours: Record<string, string> = { dark: '#454140', grey: '#9e9e9e', none: '' };

/**
 * An empty colour gives an empty string and so draws nothing, which is how faces with `none` go
 * without brows.
 */
const line = (d: string, colour: string, width = 4.6) =>
  colour &&
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const ink = '#3b3333';
/**
 * The glasses and the thief's mask in headwear.ts are centred on the same distance: 64 - 21.4 is
 * 42.6 and 64 + 21.4 is 85.4. Move them along with the eyes.
 */
const eyeX = 21.4;

/** Draws something for both eyes; `side` is -1 on the left and 1 on the right. */
const both = (draw: (x: number, side: number) => string) => draw(-eyeX, -1) + draw(eyeX, 1);

/**
 * `dx` shifts both eyes the same way, for a sideways glance. The highlight is not mirrored, so the
 * light falls from one side.
 */
const openEyes = (size = 1, dx = 0) =>
  both(
    (x) =>
      `<ellipse cx="${x + dx}" rx="${6.4 * size}" ry="${6.8 * size}" fill="#312d2d"/>
       <circle cx="${x + dx + 2.2}" cy="-2.4" r="${1.9 * size}" fill="#fff"/>`,
  );
const happyEyes = both((x) => line(`M${x - 8} 3Q${x} -8 ${x + 8} 3`, ink));
const shutEyes = both((x) => line(`M${x - 8} -1Q${x} 6 ${x + 8} -1`, ink));
const crossEyes = both((x) => line(`M${x - 6} -6L${x + 6} 6M${x + 6} -6L${x - 6} 6`, ink));
const heartEyes = both(
  (x) =>
    `<path transform="translate(${x} 0)" d="M0 9Q-13 0-9-7-4-12 0-5 4-12 9-7 13 0 0 9z" fill="#e8364f"/>`,
);

/** `tilt` lifts the inner ends (worried) or, when negative, lowers them (angry). */
const brows = (colour: string, height = 0, tilt = 0) =>
  both((x, side) => {
    const [outer, inner] = [x + side * 9, x - side * 9];
    const middle = -19 - height - Math.abs(tilt) * 0.2;
    // Heights grow downwards, so a positive tilt lowers the outer end and raises the inner one.
    // For sad, with height 1 and tilt 4, the outer end is at -9 and the inner at -17.
    return line(
      `M${outer} ${-12 - height + tilt}Q${x} ${middle} ${inner} ${-12 - height - tilt}`,
      colour,
      4.2,
    );
  });

const smile = line('M-10 24Q0 31 10 24', ink, 5);
const frown = line('M-11 31Q0 20 11 31', ink);
const openMouth = `<path d="M-17 20H17Q16 39 0 39T-17 20z" fill="#7a2d2d"/>
  <path d="M-14 20H14L13 25H-13z" fill="#fff"/><path d="M-9 35Q0 28 9 35 5 39 0 39T-9 35z" fill="#f0787a"/>`;
const talkingMouth = `<path d="M-10 22Q0 19 10 22 11 34 0 34T-10 22z" fill="#7a2d2d"/>
  <path d="M-6 31Q0 27 6 31 4 34 0 34T-6 31z" fill="#f0787a"/>`;
const roundMouth = '<ellipse cy="29" rx="7.5" ry="9.5" fill="#7a2d2d"/>';
const teeth = `<rect x="-14" y="21" width="28" height="12" rx="5" fill="#fff" stroke="${ink}" stroke-width="3"/>
  ${line('M-5 22V32M5 22V32M-13 27H13', ink, 1.6)}`;
const tears = both((x) => `<path d="M${x} 7q-7 12 0 16 7-4 0-16z" fill="#5fb9f7"/>`);
const fullCheeks = both((x) => `<circle cx="${x * 1.12}" cy="21" r="11" fill="#f4b9a0"/>`);
const blush = both((x) => `<circle cx="${x * 1.25}" cy="15" r="7" fill="#f79a8b" opacity=".45"/>`);

const moods = {
  smile: (c) => brows(c) + openEyes() + smile,
  blink: (c) => brows(c) + shutEyes + smile,
  talk: (c) => brows(c, 2) + openEyes() + talkingMouth,
  laugh: (c) => blush + brows(c, 3) + happyEyes + openMouth,
  sad: (c) => brows(c, 1, 4) + openEyes() + frown,
  cry: (c) => brows(c, 1, 5) + shutEyes + tears + frown,
  wow: (c) => brows(c, 6) + openEyes(1.2) + roundMouth,
  // The brows come after the eyes because they reach down over them, with the inner ends at -4.
  // The fallback to ink gives brows even to faces with `none`, as the mood can't be read without
  // them.
  angry: (c) => openEyes(0.95) + brows(c || ink, -3, -5) + teeth,
  sly: (c) => openEyes(0.9, 3) + brows(c || ink, -2, -3) + line('M-9 26Q4 31 12 21', ink, 5),
  chew: (c) => fullCheeks + brows(c, 2) + happyEyes + line('M-7 26Q-3 23 0 26T7 26', ink),
  dizzy: (c) => brows(c, 2, 4) + crossEyes + line('M-11 28Q-6 22 0 27T11 26', ink),
  love: (c) => blush + brows(c, 4) + heartEyes + openMouth,
} satisfies Record<string, (brow: string) => string>;
/**
 * looks.ts has a record of eyes and one of mouths keyed by this type, so a new mood won't compile
 * until both have it.
 */
export type Mood = keyof typeof moods;

const nose =
  '<path d="M-5 11.5H5Q7 13 5.5 14.5 3 17.5 0 17.5T-5.5 14.5Q-7 13-5 11.5z" fill="#dba689"/>';

/** "dark/smile": the colour of the brows, and the mood. */
export function face(text: string): Drawing {
  const [brow, mood] = text.split('/');
  // Text without a slash ends here too, since its mood is undefined. The check has to precede the
  // cast below, which the compiler takes on trust.
  if (!(brow in browColours) || !(mood in moods)) throw new Error('there is no such face');
  const { width, height, left, top } = faceBox;
  return placed(width, height, nose + moods[mood as Mood](browColours[brow]), left, top);
}
