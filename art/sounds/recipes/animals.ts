/*
 * Describes animal sounds as plain data, which the build turns into one mp3 for each key. Bark,
 * small-bark, gallop and chirp play instruments of the soundfonts through parts; the others are
 * shaped from tones, several of which may be mixed into one sound. Both ways end in makeEffect,
 * which mixes the layers, trims the silence at the start, fades the result out at the outer
 * "seconds" and sets its loudness. Because the recipe is part of the hash, editing one entry
 * remakes that sound alone, while renaming a key makes a new file and removes the old one.
 */
import type { Recipe } from '../recipe';

/**
 * None of these sets a tempo, so 60 holds and a beat is a second: the two notes of 0.3 in the bark
 * fill its 0.6 seconds, while the gallop's note of three beats is cut at 1.6. Sounds with parts
 * fade with 0.3, those of tones with 0.04. As loudness is set at the end, "volume" decides how
 * loud a sound is beside others, 0.14 * 0.7 = 0.098 for the hiss, and a tone's own curve matters
 * for shape and balance within it. The closing "satisfies" checks the recipes yet keeps the exact
 * names as keys.
 */
export const animals = {
  bark: { seconds: 0.6, dry: true, parts: [{ instrument: 'dog', notes: 'C4 D4', beat: 0.3 }] },
  'small-bark': {
    seconds: 0.4,
    dry: true,
    parts: [{ instrument: 'dog', notes: 'G4 A4', beat: 0.2 }],
  },
  growl: {
    seconds: 1.1,
    tones: [
      {
        wave: 'saw',
        seconds: 1.1,
        pitch: '72 95 80',
        mouth: 'o e o',
        mouthSize: 0.9,
        loud: '0 0.7 1 0',
        tremble: [29, 0.75],
        breath: 0.3,
      },
    ],
  },
  whimper: {
    seconds: 1,
    tones: [
      {
        wave: 'triangle',
        seconds: 0.28,
        pitch: '820 1350@0.3 760',
        mouth: 'u i u',
        mouthSize: 0.6,
        loud: '0 1 0.6 0',
        repeat: [3, 0.34, 0.25],
      },
    ],
  },
  howl: {
    seconds: 1.8,
    tones: [
      {
        wave: 'triangle',
        seconds: 1.8,
        pitch: '320 700@0.25 680@0.7 420',
        mouth: 'u o u',
        mouthSize: 0.85,
        loud: '0 0.9 1 0.8 0',
        vibrato: [5, 0.25],
      },
    ],
  },
  bite: {
    seconds: 0.3,
    tones: [
      { wave: 'noise', seconds: 0.05, band: 2600, loud: '1 0' },
      { wave: 'square', seconds: 0.03, pitch: '900 300', loud: '0.8 0' },
      {
        wave: 'noise',
        seconds: 0.16,
        at: 0.08,
        band: '1800 900',
        loud: '0.7 0',
        tremble: [60, 0.8],
      },
    ],
  },
  meow: {
    seconds: 0.9,
    tones: [
      {
        wave: 'saw',
        seconds: 0.9,
        pitch: '470 640@0.35 600@0.65 420',
        mouth: 'm i a a u',
        mouthSize: 0.66,
        loud: '0 0.5@0.12 1@0.4 0.8@0.7 0',
      },
    ],
  },
  'cat-scream': {
    seconds: 0.8,
    tones: [
      {
        wave: 'saw',
        seconds: 0.8,
        pitch: '600 1150@0.2 1050 700',
        mouth: 'i a a e',
        mouthSize: 0.6,
        loud: '0 1@0.06 0.9 0',
        tremble: [38, 0.5],
        breath: 0.15,
      },
    ],
  },
  hiss: {
    seconds: 0.6,
    volume: 0.7,
    tones: [{ wave: 'noise', seconds: 0.6, band: '5200 6500 4500', loud: '0 1@0.08 0.7 0' }],
  },
  purr: {
    seconds: 1.2,
    tones: [
      { wave: 'saw', seconds: 1.2, pitch: '27 25', mouth: 'm m', loud: '0 1 0.5 1 0', breath: 0.3 },
    ],
  },
  oink: {
    seconds: 0.85,
    tones: [
      {
        wave: 'saw',
        seconds: 0.19,
        pitch: '120 170 110',
        mouth: 'o a',
        mouthSize: 0.75,
        loud: '0 1@0.2 0.8@0.7 0',
        tremble: [52, 0.85],
        breath: 0.5,
        repeat: [2, 0.26, 0.25],
      },
      {
        wave: 'saw',
        seconds: 0.28,
        at: 0.54,
        pitch: '190 380@0.6 300',
        mouth: 'o e i',
        mouthSize: 0.75,
        loud: '0 1@0.25 0.7@0.8 0',
        tremble: [52, 0.5],
        breath: 0.25,
      },
    ],
  },
  moo: {
    seconds: 1.4,
    tones: [
      {
        wave: 'saw',
        seconds: 1.4,
        pitch: '105 120@0.3 165@0.5 160@0.8 110',
        mouth: 'm m o a o',
        mouthSize: 1.1,
        loud: '0 0.4@0.1 0.45@0.3 1@0.45 0.9@0.85 0',
        breath: 0.06,
      },
    ],
  },
  baa: {
    seconds: 1.05,
    tones: [
      {
        wave: 'saw',
        seconds: 1.05,
        pitch: '205 225@0.2 205@0.8 185',
        mouth: 'm e e e',
        mouthSize: 0.9,
        loud: '0 1@0.15 0.9@0.8 0',
        tremble: [8, 0.55],
        vibrato: [8, 0.35],
        breath: 0.05,
      },
    ],
  },
  neigh: {
    seconds: 1.3,
    tones: [
      {
        wave: 'saw',
        seconds: 1.3,
        pitch: '430 680@0.2 620@0.7 380',
        mouth: 'e e e a',
        mouthSize: 1.1,
        loud: '0 1@0.08 0.9@0.7 0',
        tremble: [12, 0.6],
        vibrato: [12, 0.9],
        breath: 0.22,
      },
    ],
  },
  gallop: { seconds: 1.6, dry: true, parts: [{ instrument: 'gallop', notes: 'C4:3' }] },
  rooster: {
    seconds: 1.6,
    tones: [
      {
        wave: 'saw',
        seconds: 0.16,
        pitch: '520 640',
        mouth: 'o u',
        mouthSize: 0.6,
        loud: '0 0.9 0',
      },
      {
        wave: 'saw',
        seconds: 0.16,
        at: 0.2,
        pitch: '680 760',
        mouth: 'o u',
        mouthSize: 0.6,
        loud: '0 0.9 0',
      },
      {
        wave: 'saw',
        seconds: 0.24,
        at: 0.4,
        pitch: '720 980',
        mouth: 'u o',
        mouthSize: 0.55,
        loud: '0 1 0.6 0',
      },
      {
        wave: 'saw',
        seconds: 0.85,
        at: 0.68,
        pitch: '900 1080@0.2 960@0.6 540',
        mouth: 'o a u',
        mouthSize: 0.55,
        loud: '0 1@0.1 0.9 0',
        vibrato: [11, 0.3],
      },
    ],
  },
  quack: {
    seconds: 0.62,
    tones: [
      {
        wave: 'saw',
        seconds: 0.19,
        pitch: '250 240 205',
        mouth: 'e a a',
        mouthSize: 0.62,
        loud: '0 1@0.12 0.9@0.8 0',
        breath: 0.12,
        repeat: [2, 0.3, 0.25],
      },
    ],
  },
  chirp: { seconds: 0.8, dry: true, parts: [{ instrument: 'bird', notes: 'C4 E4', beat: 0.4 }] },
  wings: {
    seconds: 0.75,
    tones: [
      { wave: 'noise', seconds: 0.1, band: '500 1300', loud: '0 1 0', repeat: [7, 0.1, 0.25] },
    ],
  },
  croak: {
    seconds: 0.75,
    tones: [
      {
        wave: 'saw',
        seconds: 0.26,
        pitch: '120 170',
        mouth: 'o a',
        mouthSize: 0.7,
        loud: '0 1 0.8 0',
        tremble: [40, 0.9],
        repeat: [2, 0.36, 0.25],
      },
    ],
  },
  squeak: {
    seconds: 0.42,
    tones: [
      {
        wave: 'triangle',
        seconds: 0.1,
        pitch: '2300 3300 2600',
        loud: '0 1 0',
        repeat: [3, 0.14, 0.25],
      },
    ],
  },
  mosquito: {
    seconds: 1.1,
    volume: 0.6,
    tones: [
      {
        wave: 'saw',
        seconds: 1.1,
        pitch: '560 680 600 720 590',
        band: 2400,
        loud: '0 1 0.4 1 0',
        vibrato: [7, 0.25],
      },
    ],
  },
  cricket: {
    seconds: 1,
    volume: 0.6,
    tones: [
      {
        wave: 'sine',
        seconds: 0.2,
        pitch: '4300 4400',
        loud: '0 1 1 0',
        tremble: [32, 1],
        repeat: [3, 0.33],
      },
    ],
  },
  roar: {
    seconds: 1.5,
    tones: [
      {
        wave: 'saw',
        seconds: 1.5,
        pitch: '85 150@0.3 120 65',
        mouth: 'o a a o',
        mouthSize: 1.35,
        loud: '0 1@0.2 0.9 0',
        tremble: [33, 0.5],
        breath: 0.35,
      },
      { wave: 'noise', seconds: 1.4, band: '300 700 250', loud: '0 0.35 0.3 0' },
    ],
  },
  owl: {
    seconds: 1.1,
    tones: [
      { wave: 'triangle', seconds: 0.22, pitch: '370 400 360', mouth: 'u u', loud: '0 1 0' },
      {
        wave: 'triangle',
        seconds: 0.6,
        at: 0.45,
        pitch: '360 410@0.3 330',
        mouth: 'u u',
        loud: '0 1 0.8 0',
        vibrato: [7, 0.3],
      },
    ],
  },
} satisfies Record<string, Recipe>;
