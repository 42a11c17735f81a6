// What people do with mouth, heart and feet. Words are lines, not noises.
import type { Recipe } from '../recipe';

/**
 * Voices are a saw or noise tone with a mouth, a row of vowels or an m that the sound moves
 * through; other noises are shaped with band instead, and no tone here sets both. A mouthSize
 * below 1 goes with the higher voices and one above 1 with the deep evil-laugh. In cheer the voice
 * that starts at 410 has 0.75, the one at 300 has 0.9, and the one at 190 leaves it out. Change
 * pitch and mouthSize together, or the voice stops matching its size.
 */
export const people = {
  munch: {
    seconds: 1,
    tones: [
      {
        wave: 'noise',
        seconds: 0.11,
        band: '2600 1100',
        loud: '0 1@0.08 0.25 0.5 0',
        tremble: [70, 0.7],
        repeat: [4, 0.25, 0.25],
      },
      {
        wave: 'noise',
        seconds: 0.09,
        at: 0.12,
        mouth: 'm a',
        loud: '0 0.5 0',
        repeat: [4, 0.25, 0.25],
      },
    ],
  },
  crunch: {
    seconds: 0.3,
    tones: [
      {
        wave: 'noise',
        seconds: 0.28,
        band: '3200 1400',
        loud: '1 0.3 0.8 0.2 0.4 0',
        tremble: [85, 0.9],
      },
      { wave: 'triangle', seconds: 0.05, pitch: '300 120', loud: '0.7 0' },
    ],
  },
  gulp: {
    seconds: 0.3,
    tones: [
      { wave: 'sine', seconds: 0.14, pitch: '190 120 420', loud: '0 1@0.2 0.8 0' },
      { wave: 'noise', seconds: 0.06, at: 0.12, band: 700, loud: '0 0.4 0' },
    ],
  },
  slurp: {
    seconds: 0.7,
    volume: 1.7,
    tones: [
      {
        wave: 'noise',
        seconds: 0.6,
        band: '700 1300 3200',
        narrow: 4,
        loud: '0 0.6 1 0',
        tremble: [34, 0.8],
      },
      { wave: 'sine', seconds: 0.07, at: 0.58, pitch: '500 1500', loud: '0 0.8 0' },
    ],
  },
  sniff: {
    seconds: 0.62,
    tones: [
      {
        wave: 'noise',
        seconds: 0.2,
        band: '1900 3400',
        narrow: 2,
        loud: '0 0.5 1 0',
        repeat: [3, 0.21, 0.25],
      },
    ],
  },
  burp: {
    seconds: 0.6,
    tones: [
      {
        wave: 'saw',
        seconds: 0.6,
        pitch: '95 130 80',
        mouth: 'o a o',
        loud: '0 1@0.1 0.9 0',
        tremble: [31, 0.7],
        breath: 0.12,
      },
    ],
  },
  spit: {
    seconds: 0.28,
    tones: [
      { wave: 'noise', seconds: 0.04, band: 900, loud: '1 0' },
      { wave: 'noise', seconds: 0.2, at: 0.03, band: '5000 2600', loud: '0.6 0' },
    ],
  },
  kiss: {
    seconds: 0.32,
    volume: 1.6,
    tones: [
      {
        wave: 'noise',
        seconds: 0.2,
        band: '2200 4200',
        narrow: 5,
        loud: '0 0.5 0.8',
        tremble: [60, 0.6],
      },
      { wave: 'sine', seconds: 0.06, at: 0.19, pitch: '700 1900', loud: '1 0' },
    ],
  },
  laugh: { seconds: 1.05, volume: 1.6, dry: true, parts: [{ instrument: 'laugh', notes: 'C4:2' }] },
  giggle: {
    seconds: 0.75,
    volume: 1.6,
    dry: true,
    parts: [{ instrument: 'laugh', notes: 'A4:2' }],
  },
  'evil-laugh': {
    seconds: 1.7,
    tones: [
      {
        wave: 'saw',
        seconds: 0.2,
        pitch: '150 105',
        mouth: 'a a',
        mouthSize: 1.15,
        loud: '0 1@0.2 0.7 0',
        breath: 0.18,
        repeat: [4, 0.25, 0.25],
      },
      {
        wave: 'saw',
        seconds: 0.6,
        at: 1,
        pitch: '150 90',
        mouth: 'a a o',
        mouthSize: 1.15,
        loud: '0 1@0.1 0.7 0',
        breath: 0.18,
        tremble: [9, 0.6],
      },
    ],
  },
  cry: {
    seconds: 1.6,
    tones: [
      {
        wave: 'saw',
        seconds: 0.75,
        pitch: '420 620@0.2 560 380',
        mouth: 'u a a',
        mouthSize: 0.72,
        loud: '0 1@0.15 0.8 0',
        vibrato: [7, 0.7],
        breath: 0.1,
        repeat: [2, 0.82, 0.25],
      },
    ],
  },
  scream: {
    seconds: 0.9,
    volume: 0.75,
    dry: true,
    parts: [{ instrument: 'scream', notes: 'E4:0.8' }],
  },
  gasp: {
    seconds: 0.42,
    tones: [{ wave: 'noise', seconds: 0.4, mouth: 'u a', mouthSize: 0.8, loud: '0 0.4 1 0' }],
  },
  ouch: {
    seconds: 0.45,
    tones: [
      {
        wave: 'saw',
        seconds: 0.44,
        pitch: '260 430@0.3 220',
        mouth: 'a a u',
        mouthSize: 0.85,
        loud: '0 1@0.08 0.8 0',
        breath: 0.08,
      },
    ],
  },
  effort: {
    seconds: 0.6,
    tones: [
      {
        wave: 'saw',
        seconds: 0.58,
        pitch: '120 165 130',
        mouth: 'm e e',
        loud: '0 0.8@0.2 1@0.8 0',
        tremble: [24, 0.45],
        breath: 0.15,
      },
    ],
  },
  sneeze: {
    seconds: 0.95,
    tones: [
      {
        wave: 'saw',
        seconds: 0.4,
        pitch: '220 330',
        mouth: 'a a',
        mouthSize: 0.9,
        loud: '0 0.3 0.45 0',
        breath: 0.55,
      },
      { wave: 'noise', seconds: 0.38, at: 0.5, band: '4200 1800', loud: '0 1@0.06 0.5 0' },
      { wave: 'saw', seconds: 0.25, at: 0.52, pitch: '300 190', mouth: 'i u', loud: '1 0' },
    ],
  },
  cough: {
    seconds: 0.62,
    tones: [
      { wave: 'noise', seconds: 0.2, mouth: 'a o', loud: '0 1@0.08 0.3 0', repeat: [2, 0.3, 0.25] },
      {
        wave: 'saw',
        seconds: 0.14,
        pitch: '170 110',
        mouth: 'a o',
        loud: '0 0.7@0.1 0',
        repeat: [2, 0.3, 0.25],
      },
    ],
  },
  yawn: {
    seconds: 1.4,
    tones: [
      {
        wave: 'saw',
        seconds: 1.4,
        pitch: '190 290@0.4 120',
        mouth: 'a a o u',
        loud: '0 0.7 1 0.5 0',
        breath: 0.3,
      },
    ],
  },
  snore: {
    seconds: 1.9,
    tones: [
      {
        wave: 'saw',
        seconds: 0.9,
        pitch: '62 78 60',
        mouth: 'o a o',
        loud: '0 0.7 1 0',
        tremble: [27, 0.85],
        breath: 0.35,
      },
      { wave: 'noise', seconds: 0.8, at: 1.05, band: '1500 900', narrow: 7, loud: '0 0.45 0' },
    ],
  },
  heartbeat: {
    seconds: 1.3,
    tones: [
      { wave: 'triangle', seconds: 0.14, pitch: '190 90', loud: '0 1@0.1 0', repeat: [2, 0.8] },
      {
        wave: 'triangle',
        seconds: 0.16,
        at: 0.2,
        pitch: '240 110',
        loud: '0 1@0.1 0',
        repeat: [2, 0.8],
      },
    ],
  },
  applause: { seconds: 2, dry: true, parts: [{ instrument: 'applause', notes: 'C4:2' }] },
  cheer: {
    seconds: 1.7,
    dry: true,
    parts: [{ instrument: 'applause', notes: 'E4:1.7' }],
    tones: [
      {
        wave: 'saw',
        seconds: 1.3,
        pitch: '300 420 380',
        mouth: 'e a a',
        mouthSize: 0.9,
        loud: '0 1 0.8 0',
        breath: 0.2,
      },
      {
        wave: 'saw',
        seconds: 1.2,
        at: 0.08,
        pitch: '410 560 500',
        mouth: 'e a a',
        mouthSize: 0.75,
        loud: '0 0.8 0.8 0',
        breath: 0.2,
      },
      {
        wave: 'saw',
        seconds: 1.3,
        at: 0.15,
        pitch: '190 260 230',
        mouth: 'e a a',
        loud: '0 1 0.8 0',
        breath: 0.2,
      },
    ],
  },
  footsteps: {
    seconds: 1.5,
    tones: [
      { wave: 'triangle', seconds: 0.08, pitch: '230 110', loud: '1 0', repeat: [4, 0.42, 0.25] },
      { wave: 'noise', seconds: 0.05, band: '1700 800', loud: '0.8 0', repeat: [4, 0.42, 0.25] },
      {
        wave: 'noise',
        seconds: 0.07,
        at: 0.07,
        band: 2600,
        loud: '0 0.35 0',
        repeat: [4, 0.42, 0.25],
      },
    ],
  },
  run: {
    seconds: 1.15,
    tones: [
      { wave: 'triangle', seconds: 0.06, pitch: '270 140', loud: '1 0', repeat: [7, 0.16, 0.25] },
      { wave: 'noise', seconds: 0.05, band: '1900 900', loud: '0.8 0', repeat: [7, 0.16, 0.25] },
    ],
  },
  climb: {
    seconds: 1.5,
    dry: true,
    parts: [{ instrument: 'woodblock', notes: 'C4 D4 E4 F4 G4 A4', beat: 0.24, force: 90 }],
  },
  hiccup: {
    seconds: 0.35,
    tones: [
      {
        wave: 'saw',
        seconds: 0.13,
        pitch: '260 520',
        mouth: 'i u',
        mouthSize: 0.85,
        loud: '0 1@0.2 0.8 0',
        breath: 0.1,
      },
      { wave: 'noise', seconds: 0.03, at: 0.12, band: 1400, loud: '0.6 0' },
    ],
  },
  toot: {
    seconds: 0.75,
    tones: [
      {
        wave: 'saw',
        seconds: 0.75,
        pitch: '105 135@0.3 90@0.7 170',
        band: '420 700 380 800',
        narrow: 1.2,
        loud: '0 1@0.05 0.8 0.9 0',
        tremble: [37, 0.7],
        vibrato: [17, 0.8],
      },
    ],
  },
} satisfies Record<string, Recipe>;
