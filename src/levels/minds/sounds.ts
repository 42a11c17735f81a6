import { noise, type Sound, say, type Voice } from '../../kit/sounds';

/** What is heard wherever surnames are read, and every line of whoever reads them. */
export const tellerSounds = (
  words: Record<string, string>,
  voice: Voice,
  more: Record<string, Sound> = {},
): Record<string, Sound> => ({
  ...Object.fromEntries(Object.entries(words).map(([clip, line]) => [clip, say(line, voice)])),
  turns: noise('paper'),
  begins: noise('drum-roll'),
  runs: noise('magic'),
  found: noise('ta-da'),
  ...more,
});
