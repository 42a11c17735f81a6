/*
 * Describes the sounds of wonders as plain data: runs of notes on soft instruments, swept tones,
 * or both layered in one recipe. Nothing is played or computed here. Notes are timed in beats of
 * the recipe's tempo while tones are timed in seconds, so a change of tempo shifts the notes
 * against the tones.
 */
import type { Recipe } from '../recipe';

/**
 * In magic the harp plays 10 notes of 0.25 beats, so the celesta's after of 2.5 brings it in just
 * as the run ends; add a harp note and after must grow by 0.25. Two pairs are mirrors, appear with
 * vanish and grow with shrink: the same notes in reverse order, to be edited together.
 */
export const magic = {
  sparkle: {
    tempo: 300,
    seconds: 1.2,
    parts: [{ instrument: 'celesta', notes: 'E6 G6 C7 A6 D7 E7:2', beat: 0.3 }],
  },
  magic: {
    tempo: 300,
    seconds: 1.4,
    parts: [
      { instrument: 'harp', notes: 'C5 D5 E5 F#5 G#5 Bb5 C6 D6 E6 F#6', beat: 0.25, force: 90 },
      { instrument: 'celesta', notes: 'C7:2', after: 2.5, force: 80 },
    ],
  },
  merge: {
    tempo: 240,
    seconds: 0.9,
    parts: [{ instrument: 'glockenspiel', notes: 'C6+G6:2', after: 0.8, force: 100 }],
    playAt: 0.2,
    tones: [
      { wave: 'noise', seconds: 0.2, band: '800 3000', loud: '0 0.5 0' },
      { wave: 'sine', seconds: 0.2, pitch: '400 1050', loud: '0 0.6 0' },
    ],
  },
  appear: {
    tempo: 300,
    seconds: 0.8,
    parts: [{ instrument: 'celesta', notes: 'G5 C6 E6 G6:2', beat: 0.3, force: 95 }],
  },
  vanish: {
    tempo: 300,
    seconds: 0.9,
    parts: [{ instrument: 'celesta', notes: 'G6 E6 C6 G5:2', beat: 0.3, force: 90 }],
    tones: [{ wave: 'noise', seconds: 0.5, band: '3500 700', loud: '0 0.35 0' }],
  },
  grow: {
    tempo: 240,
    seconds: 1,
    parts: [
      { instrument: 'marimba', notes: 'C4 D4 E4 F#4 G#4 Bb4 C5 D5 E5', beat: 0.32, force: 95 },
    ],
  },
  shrink: {
    tempo: 240,
    seconds: 1,
    parts: [
      { instrument: 'marimba', notes: 'E5 D5 C5 Bb4 G#4 F#4 E4 D4 C4', beat: 0.32, force: 95 },
    ],
  },
  spell: {
    seconds: 1.5,
    parts: [{ instrument: 'choir', notes: 'A3+C4+E4:1.3', force: 90 }],
    tones: [
      {
        wave: 'triangle',
        seconds: 1.4,
        pitch: '220 440 880',
        loud: '0 0.25 0.4 0',
        vibrato: [9, 0.8],
      },
    ],
  },
  charge: {
    seconds: 1.1,
    tones: [
      {
        wave: 'saw',
        seconds: 1.1,
        pitch: '110 880',
        band: '500 3200',
        loud: '0 0.5 1 0',
        vibrato: [16, 0.4],
      },
      { wave: 'noise', seconds: 1.1, band: '600 5000', loud: '0 0.3 0' },
    ],
  },
  laser: { seconds: 0.35, dry: true, parts: [{ instrument: 'laser', notes: 'C4:0.4' }] },
} satisfies Record<string, Recipe>;
