// Pictures to search that are tables. A new one is two files, and touches no other:
//   tables/level178.ts   its texts, and what stands where
//   art/level178.ts      its backdrop, and drawings that nobody else has
// Then `npm run voices -- level178` and `npm run look -- level178`; its plays are made from the table.
//
// The whole picture is seen at once: x from -480 to 480, y from -620 to 330. Above lies the title.
// Taller phones show more there, and the ground down to -800. All is seen at three quarters of its
// size: what is searched for should be 90 wide or more, and nothing within 120 of its middle.
//
//   things: [                                                        what comes later stands in front
//     ['clay-jar', -300, -120, 90],                                  wiggles when it is tapped
//     ['boy', 60, -300, 270, { says: 'boy: 我没看见！' }],              answers
//     ['cat-in-jar', 200, -180, 110, { find: '缸里的 花猫' }],          is searched for
//   ]
import type { noise, Voice } from '../../kit/sounds';
import type { Clip } from '../../stage/clip';
import type { LevelFile } from '../record';
import type { becomes } from './becomes';
import type { tricks } from './tricks';

type NoiseName = Parameters<typeof noise>[0];

/** What is heard when something opens, by the name of the clip. */
export const openings = {
  openDoor: 'door-open',
  qiaoDoor: 'knock',
  lamp: 'switch-on',
  swing: 'boing',
} satisfies Record<string, NoiseName>;

/** Who speaks, and what: 'cat: 喵！' */
export type Line = `${Voice}: ${string}`;

/** What a press brings to light before the thing is found with the next one. */
export interface Opening {
  /** A picture over the thing, as wide as told. */
  shows: string;
  at: [x: number, y: number, width: number];
  sound?: keyof typeof openings;
  /** Somebody knocks for a second before. Until all is seen nothing else can be pressed. */
  knocks?: boolean;
  /** From where it stands: how far it slides out, in a second and a half. */
  slides?: [x: number, y: number];
  /** A picture in it that comes and goes, as with a loose contact. */
  blinks?: string;
}

export interface More {
  /**
   * It is searched for. The answer names it so; the last word, of four characters at most, is its
   * name in the picture and in the strip: '缸里的 花猫'.
   */
  find?: string;
  /** Whoever holds it has found this, by its name in the picture: the helmet on his head. */
  means?: string;
  /** Its picture in the strip; that of the thing itself when not set. Somebody of the cast needs one. */
  strip?: string;
  /** It is found only when all of these are open, one press each. */
  opens?: Opening[];
  /** What helps it, where everything is `mended`: a ladder, a fire extinguisher. */
  gets?: string;
  /** Where on it lies what was found, when that is only a part of it, and the radius of its ring. */
  ring?: [x: number, y: number, radius: number];
  /** How far its head is from its middle, where something comes to sit on that. */
  head?: number;
  /** It fades away and comes back all the time. */
  fades?: boolean;
  /** What is heard when it is tapped, or found. */
  says?: Line;
  sound?: NoiseName;
  /** What it does all the time, and once when it is tapped or found (`src/kit/motions.ts`). */
  does?: Clip;
  reacts?: Clip;
  /** It goes to and fro: by how much, degrees, and seconds. */
  sways?: [x: number, y: number, degrees?: number, seconds?: number];
  /** It fears what is searched for, and gets smaller with every find. */
  shrinks?: boolean;
  /** It is one of the things that do something of their own (`tricks.ts`); its picture is its name. */
  trick?: keyof typeof tricks;
}

/**
 * Somebody of the cast, or a picture. It stands on a point, counted from the middle of the picture
 * with y up; people have a height, all others a width. What comes later stands in front.
 */
export type Thing = [picture: string, x: number, y: number, size: number, more?: More];

export interface Drags {
  /** Its smallest size, as a share of its first one. */
  least: number;
  /** Smaller than at first, a finger moves it a little. */
  movesSmall?: boolean;
  /** A thing is held on to wherever the finger slides. */
  slides?: boolean;
  /** Heard with the last find. */
  cheers?: boolean;
}

export interface SpotTable {
  places: LevelFile['places'];
  title: string;
  levelTitle: string;
  /** The tip. The answer names what is to be found. */
  hint: string;
  /** Of its tips page, where that has a view of its own: 'label134', or two pictures, a small and a large one. */
  view?: string;
  /** The line of the win page, and what the list says. */
  winLine: string;
  /** Who says it: somebody of the scene. The first who speaks when not set. */
  hero?: string;
  winText: string;
  /** Without "backdrop-". */
  backdrop: string;
  /** Around the strip. */
  colour: string;
  music?: NoiseName;
  /** Then it is over. Such a picture is seen whole all the time. */
  seconds?: number;
  /** It is panned and zoomed by other rules (`dragZhao.ts`). */
  drags?: Drags;
  /** Everything has its own place in the strip, and its shadow waits there for it. */
  hasPlaces?: boolean;
  hasShadows?: boolean;
  /** What happens to those who were found, once they have spoken (`becomes.ts`). */
  becomes?: keyof typeof becomes;
  /** Only pictures in the strip. */
  isWordless?: boolean;
  /** Says what is wanted. */
  begins: Line;
  /** By turns, of things that have nothing to say themselves. */
  others: Line[];
  things: Thing[];
}

export const isFind = ([, , , , more]: Thing): boolean => Boolean(more?.find);

/** What is searched for has its own name, everything else that of its picture. */
export const nameOf = ([picture, , , , more]: Thing): string =>
  more?.find?.split(' ').at(-1) ?? picture;

export function wordsOf(line: Line): [text: string, voice: Voice] {
  const [voice, text] = line.split(': ');
  return [text, voice as Voice];
}
