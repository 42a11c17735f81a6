// What can be said of one end of a pair: plain words, or one of these.
import { noise, type Sound, say, type Voice } from '../../kit/sounds';
import type { Pair } from './types';

export interface Thing {
  /** How the tips call it. */
  name: string;
  /** What is written on it. */
  words?: string;
  picture?: string;
  /** What a tap plays. Without words the name is the caption for those who hear nothing. */
  clip?: Sound;
  /** What the next tap plays, in turn with the first. */
  second?: Sound;
  /** The caption, where the name would give the answer away. */
  caption?: string;
}

export type Side = string | Thing;

/** A picture alone; its name is only for the tips. */
export const icon = (picture: string, name: string): Thing => ({ picture, name });
/** A picture with words beside it; with a voice a tap reads them. */
export const labelled = (picture: string, words: string, voice?: Voice): Thing => ({
  picture,
  words,
  name: words,
  ...(voice ? { clip: say(words, voice) } : {}),
});
/** Words that a tap reads out. */
export const voiced = (words: string, voice: Voice): Thing => ({
  words,
  name: words,
  clip: say(words, voice),
});
/** A line to hear, or two that come in turn. */
export const spoken = (line: string, voice: Voice, second?: string): Thing => ({
  name: second ? `${line}，${second}` : line,
  clip: say(line, voice),
  ...(second ? { second: say(second, voice) } : {}),
});
/** A noise to hear, and how it would be written. */
export const heard = (
  sound: Parameters<typeof noise>[0],
  name: string,
  how: Parameters<typeof noise>[1] = {},
): Thing => ({ name, clip: noise(sound, how) });

/** The same, and how it is written can be read from the start. */
export const call = (words: string, sound: Parameters<typeof noise>[0]): Thing => ({
  name: words,
  words,
  clip: noise(sound),
});

export const read = (side: Side): Thing =>
  typeof side === 'string' ? { name: side.replace('\n', ''), words: side } : side;

/** What is written on it, if only for those who hear nothing. */
export const writtenOn = ({ words, clip, caption, name }: Thing): string =>
  words ?? caption ?? (clip ? name : '');

/** Nothing is written on it as long as it can be heard. */
export const isRiddle = ({ words, clip }: Thing): boolean => !words && Boolean(clip);

/** What hops along the line of a pair, where anything does. */
export const hopperOf = ([left, right, , hops]: Pair): string | undefined =>
  hops ?? read(right).picture ?? read(left).picture;
