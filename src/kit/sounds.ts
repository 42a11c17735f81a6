// Sounds by name: ready noises, and lines that somebody says.
import noiseSeconds from './noise-seconds.json';

type NoiseName = keyof typeof noiseSeconds;

interface Noise {
  file: NoiseName;
  seconds: number;
  /** 2 is an octave higher and half as long. */
  speed?: number;
  volume?: number;
}

/** Who speaks: pitch and rate as the device's own voice takes them, 1 being a grown woman. */
export const voices = {
  woman: { pitch: 1, rate: 1 },
  man: { pitch: 0.7, rate: 1 },
  boy: { pitch: 1.35, rate: 1.1 },
  girl: { pitch: 1.5, rate: 1.1 },
  grandpa: { pitch: 0.55, rate: 0.8 },
  grandma: { pitch: 0.9, rate: 0.8 },
  hero: { pitch: 0.6, rate: 1.05 },
  dog: { pitch: 0.8, rate: 1.2 },
  cat: { pitch: 1.7, rate: 0.95 },
  pig: { pitch: 0.45, rate: 0.95 },
  tiny: { pitch: 2, rate: 1.3 },
  demon: { pitch: 0.35, rate: 0.85 },
  ghost: { pitch: 1.2, rate: 0.7 },
  robot: { pitch: 0.9, rate: 0.9 },
} as const;

export type Voice = keyof typeof voices;

export interface Line {
  text: string;
  caption?: string;
  voice: Voice;
  seconds: number;
  /** The recorded stand-in. */
  file: string;
  /** Where it is not that of the voice. */
  rate?: number;
}

export type Sound = Noise | Line;

export function noise(name: NoiseName, how: Pick<Noise, 'speed' | 'volume'> = {}): Noise {
  return { file: name, seconds: noiseSeconds[name], ...how };
}

function secondsOf(text: string, rate: number, rest: number): number {
  const syllables = text.match(/[\p{L}\p{N}]/gu)?.length ?? 0;
  const pauses = text.match(/\p{P}+/gu)?.length ?? 0;
  const seconds = (rest + 0.23 * syllables + 0.15 * pauses) / rate;
  return Math.round(seconds * 100) / 100;
}

/** A new text, or a voice that was changed, gets a new name and so a new recording. */
function fileOf(text: string, voice: Voice, rate: number): string {
  const { pitch } = voices[voice];
  let hash = 0x811c9dc5;
  for (const sign of `${text} ${pitch} ${rate}`) {
    hash = Math.imul(hash ^ (sign.codePointAt(0) ?? 0), 0x01000193) >>> 0;
  }
  return `${voice}-${hash.toString(36)}`;
}

/** Lasts as long as it takes to say, and to read. */
export function say(text: string, voice: Voice): Line {
  const { rate } = voices[voice];
  return { text, voice, seconds: secondsOf(text, rate, 0.6), file: fileOf(text, voice, rate) };
}

/** Somebody waits for its end: it is said at a given rate, and over with the last word. */
export function sayAt(rate: number, text: string, voice: Voice): Line {
  const seconds = secondsOf(text, rate, 0.2);
  return { text, voice, rate, seconds, file: fileOf(text, voice, rate) };
}

/** The sounds of a level whose script has "sound/" for its `clipFolder`. */
export const inSoundFolder = (sounds: Record<string, Sound>): Record<string, Sound> =>
  Object.fromEntries(Object.entries(sounds).map(([name, sound]) => [`sound/${name}`, sound]));
