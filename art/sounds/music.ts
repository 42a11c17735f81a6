// The music: loops that play on without a seam.
import type { Loop } from './recipe';

/** Root, fifth, octave and tenth of each chord. */
const chords: Record<string, string[]> = {
  C: ['C4', 'G4', 'C5', 'E5'],
  Am: ['A3', 'E4', 'A4', 'C5'],
  Dm: ['D4', 'A4', 'D5', 'F5'],
  F: ['F3', 'C4', 'F4', 'A4'],
  G: ['G3', 'D4', 'G4', 'B4'],
  Em: ['E3', 'B3', 'E4', 'G4'],
};
/**
 * Root and fifth for two beats each, which fills a bar of four. The keys must match those of the
 * chords: a chord missing here would turn into an empty bar text, and the bass would run a bar
 * ahead from there on.
 */
const basses: Record<string, string> = {
  C: 'C3:2 G2:2',
  Am: 'A2:2 E2:2',
  Dm: 'D3:2 A2:2',
  F: 'F2:2 C3:2',
  G: 'G2:2 D3:2',
  Em: 'E2:2 B2:2',
};

/** One bar for each chord; the pattern names the notes of the chord by number. */
const accompany = (harmony: string, pattern: string) =>
  harmony
    .split(' ')
    .map((chord) => pattern.replace(/\d/g, (i) => chords[chord][Number(i)]))
    .join(' ');
/**
 * "C Am" becomes "C3:2 G2:2 A2:2 E2:2". The lengths are written out, so a part that uses this
 * needs no beat of its own. Chords must be parted by exactly one space.
 */
const bassOf = (harmony: string) =>
  harmony
    .split(' ')
    .map((chord) => basses[chord])
    .join(' ');

/**
 * Eight notes, so a part needs a beat of 0.5 to fit them into a bar of four. For C they become C4
 * G4 E5 G4 C5 G4 E5 G4. The digits are replaced in a single pass, which leaves the octave numbers
 * of the inserted notes alone.
 */
const broken = '0 1 3 1 2 1 3 1';
/**
 * A chord lasts four beats, so the number of chords times four must equal the beats of the loop:
 * 16 chords for 64 beats here.
 */
const menuHarmony = 'C Am F G C Am Dm G F C G Am F C G C';
/**
 * Twelve chords for the 48 beats of the calm loop.
 */
const calmHarmony = 'C Em Am F C Em F G Am F C G';
/**
 * The ukulele's pattern for this has four words of one beat, a rest and a chord in turn, so it
 * strikes on the second and fourth beat and keeps the usual beat of 1.
 */
const strollHarmony = 'C C F G C Am Dm G F C Dm G C F G C';
const moonHarmony = 'Am F C G Am F Dm Em F C Dm Am';

/**
 * The keys give the file names, with "music-" before them. Parts start together unless "after"
 * holds one back: the flute of the menu waits 32 beats and plays eight bars of four, ending at 64
 * with the others. The beats and the tempo fix where the sound is folded into a loop, so 64 beats
 * at 112 give about 34.3 seconds, and a part that is longer would run past the seam. A part may
 * also end early, as the vibraphone of the moon does after beat 40. Bar lines are for the reader
 * and take no time.
 */
export const loops: Record<string, Loop> = {
  /** Cheerful; the melody is in the scale without half steps that Chinese tunes use. */
  menu: {
    tempo: 112,
    beats: 64,
    parts: [
      {
        instrument: 'koto',
        notes: `E5 G5 A5 G5 | E5 D5 C5:2 | C5 D5 A5 G5 | D5:3 - | E5 G5 A5 C6 | A5 G5 E5:2 |
          D5 E5 D5 A4 | D5:2 E5 D5 | - - - - | - - G5 E5 | D5:2 E5 G5 | A5:3 - |
          C6 A5 G5 E5 | G5 E5 D5 C5 | D5 E5 G5 D5 | C5:3 -`,
      },
      {
        instrument: 'flute',
        notes:
          'C6:2 A5:2 | G5 A5 G5 E5 | D5:2 E5 G5 | A5:3 - | C6:2 A5:2 | G5:4 | G5:2 D5:2 | E5:3 -',
        after: 32,
        force: 62,
      },
      { instrument: 'guitar', notes: accompany(menuHarmony, broken), beat: 0.5, force: 48 },
      { instrument: 'bass', notes: bassOf(menuHarmony), force: 78 },
      { instrument: 'drums', notes: 'C2 C#2 C2 C#2 '.repeat(16).trim(), force: 42 },
    ],
  },
  /** Sparse, so that it does not disturb the thinking. */
  calm: {
    tempo: 84,
    beats: 48,
    parts: [
      { instrument: 'harp', notes: accompany(calmHarmony, broken), beat: 0.5, force: 52 },
      { instrument: 'bass', notes: bassOf(calmHarmony), force: 60 },
      {
        instrument: 'kalimba',
        notes: `- - E5 G5 | - - D5 E5 | C5:3 - | - - - - | - - G5 A5 | - - E5 D5 |
          C5:2 A4:2 | D5:3 - | - - C5 E5 | - - A5 G5 | E5:3 - | D5:3 -`,
        force: 74,
      },
    ],
  },
  /** A walk with hands in the pockets: for jokes. */
  stroll: {
    tempo: 104,
    beats: 64,
    parts: [
      { instrument: 'ukulele', notes: accompany(strollHarmony, '- 1+2+3 - 1+2+3'), force: 40 },
      { instrument: 'pizzicato', notes: bassOf(strollHarmony), force: 78 },
      {
        instrument: 'clarinet',
        notes: `G4:0.5 A4:0.5 C5 - E5 | D5:0.5 C5:0.5 A4 - - | A4:0.5 C5:0.5 D5 - F5 |
          E5:0.5 D5:0.5 B4 - - | E5 - G5:0.5 E5:0.5 D5 | C5:2 - - | D5 - F5:0.5 D5:0.5 C5 |
          D5:2 - - | A4:0.5 C5:0.5 F5 - E5 | D5:0.5 E5:0.5 C5 - G4 | A4 - D5 C5 | B4 - D5 - |
          C5:2 - -`,
        force: 58,
      },
      {
        instrument: 'vibraphone',
        notes: '- - G5 E5 | - - A5 C6 | - - B5 G5 | E5:2 - -',
        after: 48,
        force: 62,
      },
      { instrument: 'woodblock', notes: '- - - C5 '.repeat(16).trim(), force: 34 },
    ],
  },
  /** Slow, for evenings and old stories. */
  moon: {
    tempo: 72,
    beats: 48,
    parts: [
      {
        instrument: 'koto',
        notes: accompany(moonHarmony, '0 1 2 3 2 1 2 1'),
        beat: 0.5,
        force: 44,
      },
      { instrument: 'bass', notes: bassOf(moonHarmony), force: 52 },
      {
        instrument: 'panFlute',
        notes: `- A4 C5 D5 | C5:3 - | - E5 G5 E5 | D5:3 - | - E5 A5:2 | G5 E5 C5:2 | D5:3 - |
          E5:3 - | - - - - | - - - - | - D5 C5 D5 | A4:3 -`,
        force: 56,
      },
      { instrument: 'vibraphone', notes: 'C6:2 A5:2 | G5:2 E5:2', after: 32, force: 48 },
    ],
  },
};
