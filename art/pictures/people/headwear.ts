// Hats, hair, glasses and beards, drawn on a head of 128 units.
// The brim sits at the height of the fringe, so one hat fits every head.

const gold = '#f5c542';
/**
 * Shared by the official's hat and the emperor's crown. It differs a little from the `#312d2d` of
 * the hair pieces, so that a hat and a knot of hair don't look like one material.
 */
const black = '#38323a';
/**
 * Sets the wings and the band of the official's hat apart from its black crown; with the same
 * colour on both, their edges would vanish, as nothing here has an outline.
 */
const sheen = '#575060';

/** Two round things beside each other, the right one mirrored. */
const twice = (shapes: string) =>
  `${shapes}<g transform="translate(128 0) scale(-1 1)">${shapes}</g>`;

/**
 * Draws the whole beard in `fill`, then its right half in `light`, and last the moustache in
 * `fill` over both. Despite its name, `light` is the darker of the two for the grey beard. The
 * beard's inner edge is at 111 and the moustache ends at 97 in the middle, which leaves the gap
 * for the mouth: with the eyes at 77, a smile lies at about 101 to 105. Moving either edge can
 * cover the mouth. The right half repeats the outer edge of the first path, so change them
 * together.
 */
const strands = (fill: string, light: string) =>
  `<path d="M21 76Q30 100 42 111H86Q98 100 107 76 108 112 88 128 76 140 64 164 52 140 40 128 20 112 21 76z" fill="${fill}"/>
   <path d="M107 76Q108 112 88 128 76 140 64 164 68 128 86 111 98 100 107 76z" fill="${light}"/>
   <path d="M62 92Q46 90 41 108 52 99 62 97zM66 92Q82 90 87 108 76 99 66 97z" fill="${fill}"/>`;

/**
 * Plain markup with fixed colours, centred on x 64. `twice` turns x into 128 - x, so a bun at 26
 * returns at 102. Many pieces leave the head's 128 units: the straw hat spans -16 to 144, the
 * cook's hat rises to nearly -50 and the long beards hang to 164, so whatever holds them needs
 * that margin. Within an entry the darker right side comes after the base shape, and bands and
 * badges follow so that they stay visible. The lenses of the glasses cover 62 to 92, enough for
 * eyes at any height from 74 to 80, even the enlarged ones of wow.
 */
export const headwear = {
  /** A knot of hair with a pin. */
  topknot: `<ellipse cx="64" cy="-5" rx="17" ry="15" fill="#312d2d"/><path d="M50 6H78L76 14H52z" fill="#c8453c"/>
    <path d="M36-3H92" stroke="${gold}" stroke-width="5" stroke-linecap="round"/>`,
  bun: '<circle cx="64" cy="0" r="19" fill="#312d2d"/><path d="M50 8Q64 16 78 8L76 16Q64 22 52 16z" fill="#e2557b"/>',
  buns: twice(
    '<circle cx="26" cy="10" r="18" fill="#312d2d"/><path d="M16 24q10 6 20-2l3 7q-12 9-25 3z" fill="#e0503f"/>',
  ),
  /** Two high loops of hair with beads. */
  fairyLoops: `${twice(`<path d="M56 8Q26 10 28-18 34-40 50-30 62-18 58 8" fill="none" stroke="#312d2d" stroke-width="11"/>
    <circle cx="33" cy="4" r="5" fill="#ff8fb0"/>`)}<path d="M44 12Q64 0 84 12L80 22Q64 12 48 22z" fill="${gold}"/><circle cx="64" cy="10" r="6" fill="#ff6f91"/>`,
  flower: `<g transform="translate(102 30)" fill="#ff7d9c"><circle cy="-9" r="8"/><circle cx="9" cy="-2" r="8"/><circle cx="5" cy="8" r="8"/><circle cx="-6" cy="8" r="8"/><circle cx="-9" cy="-2" r="8"/><circle r="6" fill="${gold}"/></g>`,
  earrings: twice(
    `<circle cx="17" cy="98" r="6" fill="${gold}"/><circle cx="16" cy="96" r="2" fill="#fff6c8"/>`,
  ),
  /** The black hat of an official, with two wings. */
  official: `<path d="M-14 26Q-16 16 0 16L30 20V31L0 36Q-12 36-14 26zM142 26Q144 16 128 16L98 20V31L128 36Q140 36 142 26z" fill="${sheen}"/>
    <path d="M36 22Q34-22 64-24T92 22z" fill="${black}"/>
    <path d="M15 46Q14 12 64 10T113 46Q64 30 15 46z" fill="${black}"/>
    <path d="M15 46Q64 30 113 46L112 37Q64 21 16 37z" fill="${sheen}"/><circle cx="64" cy="22" r="6" fill="${gold}"/>`,
  /** An emperor's flat crown with strings of beads. */
  emperor: `<path d="M17 42Q20 4 64 2T111 42Q64 28 17 42z" fill="${black}"/>
    <path d="M17 42Q64 28 111 42L110 32Q64 18 18 32z" fill="${gold}"/>
    <path d="M8-12H120L126 2H2z" fill="${black}"/><path d="M2 2H126V8H2z" fill="${gold}"/>
    <g fill="none" stroke="#e0503f" stroke-width="5" stroke-linecap="round" stroke-dasharray="0 8">
    <path d="M10 12V38M24 12V38M104 12V38M118 12V38"/></g>`,
  /** A helmet with a red plume. */
  helmet: `<path d="M60-12Q46-30 66-42 62-30 76-26 84-18 68-10z" fill="#e0503f"/>
    <path d="M14 50Q10-6 64-8T114 50Q64 30 14 50z" fill="#8d9bb0"/>
    <path d="M64-8Q114-6 114 50Q98 42 82 39 84 6 64-8z" fill="#74839a"/>
    <path d="M14 50Q64 30 114 50L113 39Q64 19 15 39z" fill="${gold}"/><circle cx="64" cy="-10" r="6" fill="${gold}"/>`,
  soldierHat: `<path d="M64-24l6 18H58z" fill="#e0503f"/><path d="M64-12Q100-4 130 44 64 20-2 44 28-4 64-12z" fill="#b8433f"/>
    <path d="M64-12Q100-4 130 44 112 36 94 32 92 6 64-12z" fill="#98302f"/><path d="M-2 44Q64 20 130 44L126 36Q64 12 2 36z" fill="${gold}"/>`,
  /** A warrior's green cloth, tied behind. */
  greenWrap: `<path d="M106 26l30 10-6 12-26-8z" fill="#2c6b3f"/><path d="M14 48Q8-8 64-14T114 48Q64 28 14 48z" fill="#3f9a5a"/><path d="M64-14Q120-8 114 48 98 42 84 38 88 4 64-14z" fill="#2f7d47"/>
    <path d="M14 48Q64 28 114 48L113 36Q64 16 15 36z" fill="${gold}"/><circle cx="64" cy="22" r="7" fill="#e0503f"/>`,
  smallCap: `<path d="M15 44Q14 6 64 2T113 44Q64 28 15 44z" fill="#3f4a5c"/><path d="M64 2Q114 6 113 44 98 38 84 36 86 10 64 2z" fill="#333c4c"/>
    <path d="M15 44Q64 28 113 44L112 34Q64 18 16 34z" fill="#5b6880"/><circle cx="64" cy="0" r="6" fill="#e0503f"/>`,
  strawHat: `<path d="M-16 46Q8 24 30 22 36-16 64-16T98 22Q120 24 144 46 100 28 64 28T-16 46z" fill="#ecc46a"/>
    <path d="M98 22Q120 24 144 46 118 34 92 30 98 0 74-14 96-8 98 22z" fill="#d8a94c"/><path d="M30 22Q64 12 98 22L97 12Q64 2 31 12z" fill="#c8563c"/>`,
  cookHat: `<path d="M30 34L26 0Q6-6 14-24 24-38 42-32 50-50 66-48 86-50 92-32 110-36 116-20 120-4 102 0L98 34Q64 22 30 34z" fill="#ffffff"/>
    <path d="M92-32q18-4 24 12 4 16-14 20l-4 34q-10-4-20-5 10-20 8-34 10-12 6-27z" fill="#e3e3ea"/><path d="M28 36Q64 22 100 36L99 22Q64 10 29 22z" fill="#ececf2"/>`,
  policeCap: `<path d="M8 16Q6-10 64-16T120 16Q112 28 108 32 64 18 20 32 16 28 8 16z" fill="#37568c"/><path d="M64-16Q122-10 120 16q-8 12-12 16-8-3-18-5Q104 2 64-16z" fill="#2c4672"/>
    <path d="M16 46Q64 28 112 46L110 28Q64 12 18 28z" fill="#243a5f"/><path d="M22 44Q64 24 106 44 64 50 22 44z" fill="#1c2b45"/><path d="M64 0l4 8 9 1-6 6 1 9-8-4-8 4 1-9-6-6 9-1z" fill="${gold}"/>`,
  hardHat: `<path d="M14 44Q10-4 52-10V-14H76V-10Q118-4 114 44 64 26 14 44z" fill="#ffcf33"/><path d="M76-10q42 6 38 54-12-5-24-8 4-30-14-46z" fill="#eab120"/>
    <path d="M52-14H76L78 32Q64 29 50 32z" fill="#ffe07a"/><path d="M4 48Q64 24 124 48L118 36Q64 14 10 36z" fill="#f2bb22"/>`,
  cap: `<path d="M14 42Q12 2 64-2T114 42Q64 28 14 42z" fill="#4b4858"/><path d="M64-2Q116 2 114 42 98 36 84 34 88 8 64-2z" fill="#3c3947"/><path d="M20 40Q64 20 108 40 100 52 64 46 28 52 20 40z" fill="#34313f"/>`,
  headband: `<path d="M15 48Q64 30 113 48L114 36Q64 18 14 36z" fill="#c8453c"/><path d="M110 40l22 6-4 10-20-8z" fill="#a8342f"/>`,
  monkDots:
    '<g fill="#d9b08a"><circle cx="48" cy="22" r="3"/><circle cx="64" cy="20" r="3"/><circle cx="80" cy="22" r="3"/><circle cx="52" cy="33" r="3"/><circle cx="64" cy="32" r="3"/><circle cx="76" cy="33" r="3"/></g>',
  /** Moustache and long beard, with room for the mouth between them. */
  beard: strands('#312d2d', '#454140'),
  greyBeard: strands('#e9e9ee', '#cfcfd8'),
  /** Black and wild all around the jaw. */
  bushyBeard: `<path d="M15 64Q20 88 36 94 50 86 64 92 78 86 92 94 108 88 113 64L127 78 117 88 131 102 116 106 120 124 103 122 98 140 82 130 64 148 46 130 30 140 25 122 8 124 12 106-3 102 11 88 1 78z" fill="#312d2d"/>
    <path d="M92 94Q108 88 113 64L127 78 117 88 131 102 116 106 120 124 103 122 98 140 82 130 64 148Q96 122 92 94z" fill="#454140"/>`,
  moustache:
    '<path d="M64 95Q50 88 40 98 32 102 30 94 32 112 48 108 60 105 64 99 68 105 80 108 96 112 98 94 96 102 88 98 78 88 64 95z" fill="#3b3030"/>',
  glasses: `<g fill="#dff1fb" fill-opacity=".45" stroke="#4a3a3a" stroke-width="4"><circle cx="42.6" cy="77" r="15"/><circle cx="85.4" cy="77" r="15"/><path d="M57 75Q64 70 71 75M28 73L17 69M100 73l11-4" fill="none"/></g>`,
  sunglasses: `<path d="M22 66H106L104 74Q104 92 88 92 74 92 70 76H58Q54 92 40 92 24 92 24 74z" fill="#2f2a38"/><path d="M30 70h14l-8 12q-6-4-6-12zM78 70h14l-8 12q-6-4-6-12z" fill="#6d6580"/>`,
  /** Holes for the eyes, which lie above it as part of the face. */
  thiefMask: `<path d="M17 66Q40 58 64 66 88 58 111 66L110 84Q96 96 80 92 70 90 64 84 58 90 48 92 32 96 18 84z" fill="#3a3542"/>
    <ellipse cx="42.6" cy="75" rx="13" ry="11" fill="#fff"/><ellipse cx="85.4" cy="75" rx="13" ry="11" fill="#fff"/>`,
};
/**
 * The names come straight from the object, so adding an entry is enough to make a new piece known,
 * and a misspelt or removed name fails to compile wherever this type is used. Giving the object a
 * `Record<string, string>` annotation would lose that, because the type would then accept any
 * string.
 */
export type Headwear = keyof typeof headwear;
