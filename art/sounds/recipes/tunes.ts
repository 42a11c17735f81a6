/*
 * Builds recipes for short melodies and counted drum strokes from strings of notes, for
 * instruments instead of bare tones. Two helpers run while the module loads: one gives the same
 * notes to two instruments at different force, the other writes one entry per stroke for taiko and
 * woodblock alike. The number after a colon is a length in beats, so the seconds of a melody have
 * to be kept in step with its notes and tempo by hand, while strokes works them out from the
 * count. The parts of a recipe run side by side and must add up to the same beats wherever they
 * should meet.
 */
import type { Recipe } from '../recipe';

/** Old melodies that everybody hums, each up to where the words would be known. */
const tune = (notes: string, tempo: number, seconds: number): Recipe => ({
  seconds,
  tempo,
  parts: [
    { instrument: 'musicBox', notes, force: 110 },
    { instrument: 'flute', notes, force: 70 },
  ],
});

/** Strokes to count, in groups of two so that nobody loses count. */
const strokes = (count: number): Recipe => ({
  seconds: count * 0.42 + Math.floor((count - 1) / 2) * 0.21 + 0.5,
  tempo: 60 / 0.42,
  parts: [
    {
      instrument: 'taiko',
      notes: Array.from({ length: count }, (_, i) => `C4:1${i % 2 ? ' -:0.5' : ''}`).join(' '),
      force: 120,
    },
    {
      instrument: 'woodblock',
      notes: Array.from({ length: count }, (_, i) => `G4:1${i % 2 ? ' -:0.5' : ''}`).join(' '),
      force: 80,
    },
  ],
});

/**
 * A note without a number lasts one beat: tune-birthday has 6 beats, which is 3 seconds at 120 a
 * minute, and 3.4 leaves time to ring. In tune-fate a rest of 0.2 fills each short trumpet note of
 * 0.3 up to half a beat, so that all three parts reach their long Eb after 1.5 beats. For drum-4
 * the strokes fall at 0, 0.42, 1.05 and 1.47 seconds, and the length is 4 * 0.42 + 0.21 + 0.5 =
 * 2.39: the rest written after the last pair is not counted, as nothing follows it.
 */
export const tunes = {
  'tune-birthday': tune('G4:0.75 G4:0.25 A4 G4 C5 B4:2', 120, 3.4),
  'tune-tigers': tune('C5 D5 E5 C5 C5 D5 E5 C5 E5 F5 G5:2', 170, 4.5),
  'tune-star': tune('C5 C5 G5 G5 A5 A5 G5:2', 130, 4),
  'tune-jasmine': tune(
    'E5 E5:0.5 G5:0.5 A5:0.5 C6:0.5 C6:0.5 A5:0.5 G5 G5:0.5 A5:0.5 G5:2',
    110,
    5.2,
  ),
  'tune-farewell': tune('G4 E4:0.5 G4:0.5 C5:2 A4 C5 G4:2', 110, 4.8),
  'tune-new-year': tune('F4:0.5 F4:0.5 F4 C4 A4:0.5 A4:0.5 A4 F4', 110, 3.7),
  'tune-sleigh': tune('E5 E5 E5:2 E5 E5 E5:2 E5 G5 C5:1.5 D5:0.5 E5:2', 190, 5),
  'tune-fate': {
    seconds: 2.6,
    tempo: 150,
    parts: [
      { instrument: 'trumpet', notes: 'G4:0.3 -:0.2 G4:0.3 -:0.2 G4:0.3 -:0.2 Eb4:3', force: 120 },
      { instrument: 'xylophone', notes: 'G5:0.5 G5:0.5 G5:0.5 Eb5:3', force: 127 },
      { instrument: 'timpani', notes: 'G2:0.5 G2:0.5 G2:0.5 Eb2:3', force: 110 },
    ],
  },
  /** Ticks along while somebody thinks. */
  'tune-quiz': {
    seconds: 19,
    tempo: 152,
    parts: [
      {
        instrument: 'pizzicato',
        notes: `${'C4 G4 E4 G4 C4 G4 E4 G4 D4 A4 F4 A4 G3 G4 B3 D4 '.repeat(3)}C4:2`,
        force: 78,
      },
      { instrument: 'woodblock', notes: 'G4 - - - '.repeat(12).trim(), force: 60 },
    ],
  },
  'drum-1': strokes(1),
  'drum-2': strokes(2),
  'drum-3': strokes(3),
  'drum-4': strokes(4),
  'drum-5': strokes(5),
  'drum-6': strokes(6),
  'drum-7': strokes(7),
  'drum-8': strokes(8),
} satisfies Record<string, Recipe>;
