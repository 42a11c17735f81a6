// Where the pairs hang, who looks on, and what joins them.
import type { Voice } from '../../kit/sounds';
import type { Paint } from '../../stage/looks';
import type { CordLook } from './cord';
import { both, dots, inlay, lines, nails, seam, type Trim } from './trims';

/**
 * One complete appearance of a level. Each entry of looks is checked against it, and lookOf
 * returns one in which the level's own wishes for place and host have already been put in. A part
 * that may be absent, like the ground or a trim, has to stay optional here, because some looks
 * leave it out.
 */
export interface LinkLook {
  /**
   * Only the default: a level that names a place gets that one instead, with all else of the look
   * unchanged.
   */
  backdrop: string;
  /** Somebody of the cast, or an animal by its picture. */
  host: string;
  /**
   * Belongs to the host. A level that brings its own host must bring a voice with it, so the two
   * are replaced together and a new face does not speak with the old voice.
   */
  voice: Voice;
  /** Behind all items; without one they hang in the open. */
  ground?: { frame?: Paint; paint: Paint; trim?: Trim };
  /**
   * The ink has to stand out from the paint: dark items such as those of the blackboard and the
   * noodles take a nearly white ink, light ones a dark ink. Heights come from measure, a pitch of
   * 88 to 106 less 17, so 71 to 89. A radius of 44 is therefore about half of the tallest item.
   */
  item: { paint: Paint; ink: string; radius: number; depth: number; trim?: Trim };
  /**
   * In every look here the ends are listed from the largest radius to the smallest. A strand or
   * end with a colour of its own names it outright, as the dark outer ones of the switchboard do,
   * while the others give at most a shade.
   */
  cord: CordLook;
  /** One for each pair; neighbours differ most. */
  colours: string[];
}

/**
 * The order of the arguments is the only thing that tells the four colours apart. All are strings,
 * so the type check does not notice two that are swapped. The frame of the blackboard, for one,
 * passes '#7a4520' third, which makes it the rim.
 */
const paint = (light: string, dark: string, rim: string, edge: string): Paint => ({
  light,
  dark,
  rim,
  edge,
});

// Red comes last: on a first pair it would look like a mistake.
const strong = [
  '#3fae5a',
  '#2f8fe0',
  '#f2a01e',
  '#9a5fd6',
  '#f06fa6',
  '#14a5a0',
  '#b9722f',
  '#5b6fe0',
  '#9fb81e',
  '#e8483f',
];
/**
 * Paler counterparts of the strong colours, in the same order of hues and with red last again.
 * Both lists hold ten, enough for ten pairs with a colour each. Looks share the array itself and
 * not a copy, so a change made to it at run time would show in every look that uses it.
 */
const chalk = [
  '#a5e68f',
  '#8fd0ff',
  '#ffe07a',
  '#d3b3ff',
  '#ffb3d6',
  '#8fe8da',
  '#f5c08f',
  '#b3c2ff',
  '#e0ee8f',
  '#ff9c8f',
];

/**
 * The check with satisfies tests every entry against LinkLook and still keeps the exact keys. With
 * a plain annotation as a Record the keys would widen to string, and LookName would accept any
 * name.
 */
export const looks = {
  blackboard: {
    backdrop: 'links-class',
    host: 'teacher',
    voice: 'woman',
    ground: {
      frame: paint('#d99a5c', '#b9753a', '#7a4520', '#eebd85'),
      paint: paint('#44826c', '#2f6454', '#234c40', '#3a7560'),
    },
    item: {
      paint: paint('#3b7561', '#346a58', '#234c40', '#e9f4ec'),
      ink: '#fffdf2',
      radius: 18,
      depth: 0,
    },
    cord: {
      sag: 12,
      strands: [
        { width: 11, dash: [46, 5] },
        { width: 3, shade: 0.55, dash: [18, 9], above: 2 },
        { width: 2, shade: -0.25, dash: [9, 15], above: -3 },
      ],
      ends: [{ radius: 9 }],
    },
    colours: chalk,
  },
  embroidery: {
    backdrop: 'parlour',
    host: 'grandma',
    voice: 'grandma',
    ground: {
      frame: paint('#e3b273', '#c98f4e', '#8a5a2b', '#f3d3a1'),
      paint: paint('#fdf6e6', '#f4e6cb', '#d8c09a', '#fffdf6'),
      trim: both(lines('#efe0c2', 12, 1.5), seam('#d98a8f', 18, 4)),
    },
    item: {
      paint: paint('#ffffff', '#fbeee6', '#d9b8a4', '#f2d9cb'),
      ink: '#7a2f3c',
      radius: 22,
      depth: 5,
      trim: seam('#d9707c', 5),
    },
    cord: {
      sag: 40,
      strands: [{ width: 7, shade: -0.2 }, { width: 6 }, { width: 6, shade: 0.45, dash: [9, 11] }],
      ends: [{ radius: 13, shade: -0.3 }, { radius: 11 }, { radius: 3.5, shade: 0.7 }],
    },
    colours: strong,
  },
  market: {
    backdrop: 'village-shop',
    host: 'aunt',
    voice: 'woman',
    ground: {
      frame: paint('#8fc46a', '#5f9c48', '#3d6b2e', '#b9e293'),
      paint: paint('#e9c896', '#d9ae74', '#a8793f', '#f3dcb6'),
      trim: lines('#cf9f63', 90, 4),
    },
    item: {
      paint: paint('#fff6c9', '#ffe68f', '#c99a2e', '#fffbe6'),
      ink: '#b3271e',
      radius: 10,
      depth: 6,
      trim: nails('#b5832c', '#fff2b8', 12, 4),
    },
    cord: {
      sag: 70,
      strands: [{ width: 10, shade: -0.35 }, { width: 7 }, { width: 7, shade: 0.35, dash: [5, 9] }],
      ends: [
        { radius: 12, shade: -0.35 },
        { radius: 8, shade: 0.2 },
      ],
    },
    colours: strong,
  },
  opera: {
    backdrop: 'stage',
    host: 'general',
    voice: 'hero',
    ground: {
      frame: paint('#f2c75c', '#d99a2b', '#8f5a12', '#ffe9a8'),
      paint: paint('#7a1f2b', '#5a1420', '#3c0c14', '#a8323f'),
      trim: inlay('#c98a3a', 16, 3),
    },
    item: {
      paint: paint('#fff4dc', '#ffe3b0', '#b3742a', '#f2b84b'),
      ink: '#8f1f1a',
      radius: 8,
      depth: 6,
      trim: inlay('#d1442c', 8, 2.5),
    },
    cord: {
      sag: 55,
      strands: [{ width: 17, shade: -0.35 }, { width: 13 }, { width: 4, shade: 0.5, above: 3 }],
      ends: [{ radius: 14, shade: -0.35 }, { radius: 11 }, { radius: 5, shade: 0.5 }],
    },
    colours: strong,
  },
  switchboard: {
    backdrop: 'old-study',
    host: 'clerk',
    voice: 'man',
    ground: {
      frame: paint('#9a5f35', '#74431f', '#472710', '#c18a5c'),
      paint: paint('#5b4a42', '#443630', '#2c221e', '#75625a'),
      trim: nails('#d9b25a', '#fff0b8', 20, 7),
    },
    item: {
      paint: paint('#fbf4e2', '#ecdfc2', '#a08a5c', '#d9b25a'),
      ink: '#3a2b20',
      radius: 12,
      depth: 6,
      trim: nails('#b8913f', '#fff0b8', 12, 4),
    },
    cord: {
      sag: 95,
      strands: [
        { width: 17, colour: '#1f1714' },
        { width: 12 },
        { width: 3.5, shade: 0.55, above: 3 },
      ],
      ends: [
        { radius: 16, colour: '#1f1714' },
        { radius: 13, colour: '#e9c46a' },
        { radius: 6, colour: '#5a4210' },
      ],
    },
    colours: strong,
  },
  stars: {
    backdrop: 'courtyard',
    host: 'priest',
    voice: 'grandpa',
    ground: {
      frame: paint('#3f5f9a', '#2b4478', '#16264a', '#7fa0d9'),
      paint: paint('#1b2f5e', '#2b3f7a', '#16264a', '#3f5f9a'),
      trim: dots(['#ffffff', '#ffe9a8', '#a8c8ff'], 110, 3),
    },
    item: {
      paint: paint('#f2f6ff', '#cfdcf7', '#7f93c4', '#ffffff'),
      ink: '#26345f',
      radius: 40,
      depth: 6,
    },
    cord: {
      sag: 0,
      strands: [
        { width: 9, shade: -0.45 },
        { width: 4, shade: 0.5 },
        { width: 13, shade: 0.35, dash: [1, 62] },
      ],
      ends: [
        { radius: 15, shade: -0.3 },
        { radius: 11, shade: 0.4 },
        { radius: 5, colour: '#ffffff' },
      ],
    },
    colours: chalk,
  },
  noodles: {
    backdrop: 'kitchen',
    host: 'cook',
    voice: 'man',
    ground: {
      frame: paint('#c7623a', '#a34524', '#6b2710', '#e88f65'),
      paint: paint('#f7dfb4', '#ecca92', '#b88f52', '#fff0d2'),
      trim: dots(['#fff6e0', '#fffaf0'], 90, 4),
    },
    item: {
      paint: paint('#b8763f', '#94572a', '#5e3212', '#d99c66'),
      ink: '#fff6df',
      radius: 14,
      depth: 7,
      trim: inlay('#7d4720', 8, 2.5),
    },
    cord: {
      sag: 110,
      strands: [
        { width: 18, shade: -0.3 },
        { width: 14, shade: 0.5 },
        { width: 4, shade: 0.85, above: 3 },
      ],
      ends: [
        { radius: 12, shade: -0.3 },
        { radius: 10, shade: 0.5 },
      ],
    },
    colours: strong,
  },
  laundry: {
    backdrop: 'old-lane',
    host: 'landlady',
    voice: 'woman',
    item: {
      paint: paint('#ffffff', '#e9f4fb', '#9fb9c9', '#cfe3ee'),
      ink: '#2f4f6b',
      radius: 8,
      depth: 4,
      // Draws two short upright bars across the edge at h / 2, one near each side. The origin is
      // the middle of the item, so for a width of 190 they stand at x = -69 and x = 69.
      trim: (pen, w, h) => {
        for (const side of [-1, 1]) {
          // The broad dark line comes first. The light one of width 8 then covers its middle and
          // leaves 2 of the dark showing on either side. In the other order the dark line would
          // hide the light one.
          Object.assign(pen, { strokeColour: '#8a5a2b', lineWidth: 12 });
          // Each bar is 16 long, half of it inside the item and half beyond its edge: with a
          // height of 80 it runs from 32 to 48.
          pen.moveTo(side * (w / 2 - 26), h / 2 - 8);
          pen.lineTo(side * (w / 2 - 26), h / 2 + 8);
          pen.stroke();
          // Colour and width change only after the dark line has been stroked, so that each line
          // gets its own settings.
          Object.assign(pen, { strokeColour: '#e3b273', lineWidth: 8 });
          // The same two points as before, which keeps the light line centred on the dark one.
          pen.moveTo(side * (w / 2 - 26), h / 2 - 8);
          pen.lineTo(side * (w / 2 - 26), h / 2 + 8);
          pen.stroke();
        }
      },
    },
    cord: {
      sag: 80,
      strands: [{ width: 12, shade: -0.4 }, { width: 8 }, { width: 8, shade: 0.4, dash: [6, 10] }],
      ends: [{ radius: 13, shade: -0.4 }, { radius: 9 }],
    },
    colours: strong,
  },
  matchmaker: {
    backdrop: 'temple',
    host: 'wiseman',
    voice: 'grandpa',
    item: {
      paint: paint('#ffdf9a', '#f2b95c', '#a8692a', '#fff0c9'),
      ink: '#7a1f1a',
      radius: 30,
      depth: 7,
      trim: inlay('#d1442c', 9, 2.5),
    },
    cord: {
      sag: 60,
      strands: [
        { width: 11, colour: '#6b0f1a' },
        { width: 8, colour: '#ff4a4a' },
        { width: 8, shade: 0.2, dash: [9, 13] },
      ],
      ends: [{ radius: 16, colour: '#6b0f1a' }, { radius: 13 }, { radius: 5, shade: 0.7 }],
    },
    colours: chalk,
  },
  pipes: {
    backdrop: 'washroom',
    host: 'worker',
    voice: 'man',
    ground: {
      frame: paint('#b9c9d3', '#8fa5b3', '#56707f', '#e3edf2'),
      paint: paint('#e3f4fa', '#c3e3f0', '#8fb9cc', '#ffffff'),
      trim: both(dots(['#ffffff', '#a8d8ee'], 70, 5), nails('#7f97a5', '#ffffff', 20, 7)),
    },
    item: {
      paint: paint('#ffffff', '#e0eff7', '#6f9cb5', '#a5cfe3'),
      ink: '#1f4f6b',
      radius: 36,
      depth: 6,
    },
    cord: {
      sag: 70,
      strands: [
        { width: 22, shade: -0.4 },
        { width: 17 },
        { width: 17, shade: 0.25, dash: [2, 34] },
        { width: 4, shade: 0.7, above: 4 },
      ],
      ends: [{ radius: 17, colour: '#56707f' }, { radius: 13, colour: '#cfdde6' }, { radius: 7 }],
    },
    colours: strong,
  },
  yarn: {
    backdrop: 'night-room',
    host: 'cat',
    voice: 'cat',
    ground: {
      frame: paint('#e08fa8', '#c96a88', '#8a3f5a', '#f7bccd'),
      paint: paint('#fff0e3', '#fbdcc9', '#d9a88f', '#fff9f2'),
      trim: both(lines('#f7d0bb', 46, 10), seam('#c96a88', 18, 4)),
    },
    item: {
      paint: paint('#fffaf2', '#ffe9d2', '#c98f6b', '#ffffff'),
      ink: '#6b3345',
      radius: 44,
      depth: 7,
    },
    cord: {
      sag: 100,
      strands: [
        { width: 13, shade: -0.25 },
        { width: 10, shade: 0.1 },
        { width: 5, shade: 0.5, dash: [5, 11] },
      ],
      ends: [{ radius: 18, shade: -0.25 }, { radius: 15 }, { radius: 7, shade: 0.35 }],
    },
    colours: strong,
  },
} satisfies Record<string, LinkLook>;

/**
 * Derived from the keys, so a new entry in looks can be named by a level at once, and a removed
 * one turns up as a type error wherever it is still used.
 */
export type LookName = keyof typeof looks;

/** The look of a level, with the place and the host that it wants. */
export function lookOf(data: { look: LookName; place?: string; host?: [string, Voice] }): LinkLook {
  // Seen as a LinkLook, entries with and without a ground have one common type.
  const look: LinkLook = looks[data.look];
  // The backdrop of the look steps in only where place is undefined. An empty string would be kept
  // as it is.
  const { place: backdrop = look.backdrop, host } = data;
  // A new object each time, so the entry in looks keeps its own backdrop. The copy is shallow:
  // ground, item, cord and colours are still those of the entry and must not be changed through
  // the result.
  if (!host) return { ...look, backdrop };
  // What comes after the spread wins. A level with the look 'opera' and the host ['cat', 'cat']
  // keeps the backdrop 'stage', but 'general' and 'hero' give way to the cat.
  return { ...look, backdrop, host: host[0], voice: host[1] };
}
