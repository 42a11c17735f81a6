// What can be said of one end of a pair: plain words, or one of these.
import { noise, type Sound, say, type Voice } from '../../kit/sounds';

export interface Thing {
  /** How the tips call it. */
  name: string;
  /** What is written on it. */
  words?: string;
  picture?: string;
  /** What a tap plays. Its name is the caption for those who hear nothing. */
  clip?: Sound;
}

export type Side = string | Thing;

/** A picture alone; its name is only for the tips. */
export const icon = (picture: string, name: string): Thing => ({ picture, name });
/** A picture with words beside it. */
export const labelled = (picture: string, words: string): Thing => ({
  picture,
  words,
  name: words,
});
/** A line to hear. */
export const spoken = (line: string, voice: Voice): Thing => ({
  name: line,
  clip: say(line, voice),
});
/** A noise to hear, and how it would be written. */
export const heard = (
  sound: Parameters<typeof noise>[0],
  name: string,
  how: Parameters<typeof noise>[1] = {},
): Thing => ({ name, clip: noise(sound, how) });

export const read = (side: Side): Thing =>
  typeof side === 'string' ? { name: side, words: side } : side;
