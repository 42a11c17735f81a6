// What the game itself says: touches, answers, pages.
import type { Part } from '../notes';
import type { Recipe } from '../recipe';

/**
 * Wraps a single part in a recipe, for sounds that need one instrument and nothing else. Tempo and
 * seconds are both plain numbers, so swapping them still compiles; tempo comes first. It sets no
 * tones, volume, dry or playAt, so a sound that needs one of those is written out in full, as
 * slide and enter are. For tap, 0.2 beats at 240 is 0.2 * 60 / 240 = 0.05 seconds of note in a
 * recipe of 0.2, which leaves the rest for the sound to die away.
 */
const one = (tempo: number, seconds: number, part: Part): Recipe => ({
  tempo,
  seconds,
  parts: [part],
});

/**
 * Where parts are layered, after is the sum of the notes it waits for. In win the marimba plays
 * three notes of 0.5, so the other three parts enter at 1.5 beats, on its last note; in solved it
 * is 3 * 0.4 = 1.2. Change those lengths and after has to change as well.
 */
export const screen = {
  tap: one(240, 0.2, { instrument: 'woodblock', notes: 'C6', beat: 0.2 }),
  button: one(240, 0.35, { instrument: 'kalimba', notes: 'G5 C6', beat: 0.25 }),
  word: one(240, 0.28, { instrument: 'kalimba', notes: 'E6', beat: 0.25 }),
  slide: {
    seconds: 0.16,
    tones: [{ wave: 'sine', seconds: 0.16, pitch: '620 980', loud: '0 1@0.1 0' }],
  },
  roll: one(240, 0.5, { instrument: 'xylophone', notes: 'C5 E5 G5', beat: 0.28, force: 70 }),
  stretch: {
    seconds: 0.3,
    volume: 0.6,
    tones: [
      {
        wave: 'triangle',
        seconds: 0.3,
        pitch: '240 480',
        loud: '0 1@0.1 0.6 0',
        vibrato: [22, 0.6],
      },
    ],
  },
  right: one(240, 1.1, { instrument: 'glockenspiel', notes: 'G5:0.5 C6:0.5 E6:2' }),
  found: one(240, 0.8, { instrument: 'celesta', notes: 'E5:0.4 B5:1.6', force: 110 }),
  wrong: one(160, 0.7, { instrument: 'tuba', notes: 'Eb3:0.4 - A2:0.9', beat: 0.1, force: 110 }),
  nope: one(200, 0.5, { instrument: 'marimba', notes: 'Eb4 C4', beat: 0.4, force: 110 }),
  miss: one(240, 0.3, { instrument: 'woodblock', notes: 'C4 G3', beat: 0.35, force: 100 }),
  unlock: {
    tempo: 240,
    seconds: 1.3,
    parts: [
      { instrument: 'woodblock', notes: 'C5 G5', beat: 0.4, force: 110 },
      { instrument: 'harp', notes: 'C5 D5 E5 G5 A5 C6 D6 E6', beat: 0.2, after: 1 },
    ],
  },
  countdown: one(120, 0.7, { instrument: 'woodblock', notes: 'G5 C5', beat: 1, force: 100 }),
  enter: {
    tempo: 240,
    seconds: 0.9,
    parts: [{ instrument: 'marimba', notes: 'G4 C5 E5 G5:1', beat: 0.3, force: 90 }],
    tones: [{ wave: 'noise', seconds: 0.4, band: '500 2500', loud: '0 0.25 0' }],
  },
  win: {
    tempo: 200,
    seconds: 2.4,
    parts: [
      { instrument: 'marimba', notes: 'G4:0.5 C5:0.5 E5:0.5 G5:1.5' },
      { instrument: 'koto', notes: 'G4+C5+E5:2', after: 1.5 },
      { instrument: 'glockenspiel', notes: 'C6:0.5 G6:2', after: 1.5 },
      { instrument: 'drums', notes: 'C#3:2', after: 1.5, force: 70 },
    ],
  },
  solved: {
    tempo: 220,
    seconds: 1.5,
    parts: [
      { instrument: 'kalimba', notes: 'C5:0.4 E5:0.4 G5:0.4 C6:2', force: 110 },
      { instrument: 'glockenspiel', notes: 'E6:2', after: 1.2, force: 70 },
    ],
  },
  lose: one(140, 1.9, { instrument: 'clarinet', notes: 'G4:0.5 F#4:0.5 F4:0.5 E4:1.5' }),
  failed: {
    tempo: 200,
    seconds: 1.2,
    parts: [
      { instrument: 'bassoon', notes: 'E4:0.6 C4:0.6 G3:1.4', force: 105 },
      { instrument: 'pizzicato', notes: 'E4:0.6 C4:0.6 G3:1.4', force: 100 },
    ],
  },
} satisfies Record<string, Recipe>;
