// Doors, tools, machines, money, paper, weapons.
import type { Recipe } from '../recipe';

/**
 * The square tones here set band to the same number as pitch, so change the two together. Pairs
 * are told apart by direction: switch-on and switch-off share the same click, then the pitch goes
 * from 900 up to 1300 or down to 420. Several sounds stack tones that start together to make a
 * chord: 392 and 494 in car-horn, 311, 370 and 466 in train. Those tones share their length,
 * loudness and repeat, since a difference would let one note stick out at the edges.
 */
export const things = {
  'door-open': { seconds: 1.2, dry: true, parts: [{ instrument: 'doorCreak', notes: 'C4:2' }] },
  'door-close': { seconds: 0.45, dry: true, parts: [{ instrument: 'doorSlam', notes: 'C4:1' }] },
  drawer: {
    seconds: 0.5,
    tones: [
      { wave: 'noise', seconds: 0.38, band: '600 1200', loud: '0 0.7 0.9 0', tremble: [26, 0.4] },
      { wave: 'triangle', seconds: 0.08, at: 0.36, pitch: '240 130', loud: '1 0' },
      { wave: 'noise', seconds: 0.04, at: 0.36, band: 1300, loud: '1 0' },
    ],
  },
  knock: {
    seconds: 0.65,
    dry: true,
    parts: [{ instrument: 'woodblock', notes: 'C3 C3 C3', beat: 0.19, force: 115 }],
  },
  key: {
    seconds: 0.6,
    tones: [
      { wave: 'sine', seconds: 0.07, pitch: 4100, loud: '0.7 0', repeat: [5, 0.09, 0.7] },
      { wave: 'sine', seconds: 0.06, at: 0.04, pitch: 5600, loud: '0.5 0', repeat: [5, 0.1, 0.7] },
      { wave: 'noise', seconds: 0.02, band: 4200, loud: '0.7 0', repeat: [6, 0.085, 0.7] },
    ],
  },
  click: {
    seconds: 0.1,
    tones: [
      { wave: 'noise', seconds: 0.015, band: 3000, loud: '1 0' },
      { wave: 'triangle', seconds: 0.025, at: 0.004, pitch: '1300 800', loud: '0.7 0' },
    ],
  },
  'switch-on': {
    seconds: 0.2,
    tones: [
      { wave: 'noise', seconds: 0.015, band: 2300, loud: '0.8 0' },
      { wave: 'triangle', seconds: 0.05, at: 0.05, pitch: '900 1300', loud: '1 0' },
    ],
  },
  'switch-off': {
    seconds: 0.2,
    tones: [
      { wave: 'noise', seconds: 0.015, band: 2300, loud: '0.8 0' },
      { wave: 'triangle', seconds: 0.06, at: 0.05, pitch: '900 420', loud: '1 0' },
    ],
  },
  beep: {
    seconds: 0.2,
    volume: 0.6,
    tones: [{ wave: 'square', seconds: 0.18, pitch: 1750, band: 1750, loud: '0 1@0.03 1@0.9 0' }],
  },
  scan: {
    seconds: 0.8,
    volume: 0.6,
    tones: [
      {
        wave: 'triangle',
        seconds: 0.55,
        pitch: '500 1200 500',
        loud: '0 0.5 0.5 0',
        vibrato: [28, 0.5],
      },
      { wave: 'square', seconds: 0.15, at: 0.6, pitch: 1900, band: 1900, loud: '0 1@0.05 1@0.9 0' },
    ],
  },
  'computer-start': {
    tempo: 120,
    seconds: 1.7,
    parts: [{ instrument: 'vibraphone', notes: 'Eb5:0.4 Bb4:0.4 F5:0.4 C6:2', force: 100 }],
    playAt: 0.3,
    tones: [
      { wave: 'square', seconds: 0.1, pitch: 1000, band: 1000, loud: '0 0.6@0.05 0.6@0.9 0' },
      { wave: 'noise', seconds: 1.4, band: '300 900', loud: '0 0.12 0' },
    ],
  },
  typing: {
    seconds: 0.9,
    tones: [
      { wave: 'noise', seconds: 0.02, band: 2600, loud: '1 0', repeat: [6, 0.147, 0.7] },
      {
        wave: 'noise',
        seconds: 0.025,
        at: 0.06,
        band: 1800,
        loud: '0.8 0',
        repeat: [5, 0.173, 0.7],
      },
    ],
  },
  machine: {
    seconds: 1.5,
    tones: [
      { wave: 'sine', seconds: 0.2, pitch: '260 90', loud: '1 0', repeat: [3, 0.5] },
      { wave: 'noise', seconds: 0.07, band: 1200, loud: '0.9 0', repeat: [3, 0.5] },
      {
        wave: 'noise',
        seconds: 0.2,
        at: 0.24,
        band: '4000 2600',
        loud: '0 0.35 0',
        repeat: [3, 0.5],
      },
    ],
  },
  engine: { seconds: 1.5, dry: true, parts: [{ instrument: 'engine', notes: 'C4:1.6' }] },
  brakes: { seconds: 1, dry: true, parts: [{ instrument: 'brakes', notes: 'C4:1.2' }] },
  'car-horn': {
    seconds: 0.6,
    tones: [
      {
        wave: 'saw',
        seconds: 0.2,
        pitch: 392,
        band: 1100,
        loud: '0 1@0.05 1@0.9 0',
        repeat: [2, 0.3],
      },
      {
        wave: 'saw',
        seconds: 0.2,
        pitch: 494,
        band: 1100,
        loud: '0 1@0.05 1@0.9 0',
        repeat: [2, 0.3],
      },
    ],
  },
  siren: {
    seconds: 1.9,
    volume: 0.6,
    tones: [
      {
        wave: 'triangle',
        seconds: 0.95,
        pitch: '650 1250@0.5 650',
        loud: '0.7 1 0.7',
        repeat: [2, 0.95],
      },
    ],
  },
  train: {
    seconds: 1.3,
    tones: [
      {
        wave: 'saw',
        seconds: 1.2,
        pitch: 311,
        band: 900,
        loud: '0 0.8@0.1 0.8@0.8 0',
        breath: 0.2,
      },
      {
        wave: 'saw',
        seconds: 1.2,
        pitch: 370,
        band: 900,
        loud: '0 0.8@0.1 0.8@0.8 0',
        breath: 0.2,
      },
      {
        wave: 'saw',
        seconds: 1.2,
        pitch: 466,
        band: 900,
        loud: '0 0.8@0.1 0.8@0.8 0',
        breath: 0.2,
      },
    ],
  },
  bell: {
    seconds: 0.9,
    tones: [
      { wave: 'sine', seconds: 0.5, pitch: 2100, loud: '1 0.4 0.15 0', repeat: [4, 0.12] },
      { wave: 'sine', seconds: 0.4, pitch: 5300, loud: '0.4 0.1 0', repeat: [4, 0.12] },
    ],
  },
  doorbell: {
    tempo: 120,
    seconds: 1.3,
    parts: [{ instrument: 'vibraphone', notes: 'E5 C5:2', force: 110 }],
  },
  ding: { seconds: 0.8, parts: [{ instrument: 'glockenspiel', notes: 'C6:0.8', force: 110 }] },
  'big-bell': { seconds: 2, parts: [{ instrument: 'churchBell', notes: 'C4:2', force: 120 }] },
  gong: {
    seconds: 2,
    tones: [
      { wave: 'sine', seconds: 2, pitch: '152 146', loud: '0.7 0.8@0.1 0.3 0.1 0' },
      { wave: 'sine', seconds: 1.9, pitch: '231 225', loud: '0.5 0.6@0.15 0.2 0' },
      { wave: 'sine', seconds: 1.7, pitch: 367, loud: '0.2 0.5@0.15 0.15 0', tremble: [5, 0.4] },
      { wave: 'sine', seconds: 1.4, pitch: 589, loud: '0 0.4@0.2 0.1 0', tremble: [7, 0.5] },
      { wave: 'noise', seconds: 1.4, band: '500 2600@0.2 1200', loud: '0.5 0.4@0.15 0.1 0' },
    ],
  },
  'drum-roll': {
    tempo: 120,
    seconds: 1.7,
    parts: [
      { instrument: 'drums', notes: 'D2 '.repeat(26).trim(), beat: 0.11, force: 62 },
      { instrument: 'drums', notes: 'C#3+C2:2', after: 2.9, force: 115 },
    ],
  },
  'clock-tick': {
    seconds: 1.1,
    dry: true,
    parts: [{ instrument: 'woodblock', notes: 'E6 A5', beat: 0.5, force: 80 }],
  },
  // It counts from ten to nothing, and holds its breath before the bang.
  'time-bomb': {
    seconds: 12.7,
    volume: 0.6,
    tones: [
      { wave: 'sine', seconds: 0.05, pitch: '2200 1500', loud: '1 0' },
      { wave: 'sine', seconds: 0.08, pitch: '2200 1300', loud: '1 0', at: 0.7, repeat: [11, 1] },
      { wave: 'sine', seconds: 0.05, pitch: '1300 900', loud: '0.6 0', at: 1.2, repeat: [10, 1] },
      { wave: 'square', seconds: 0.08, pitch: 1750, band: 1750, at: 11.2, repeat: [7, 0.2] },
    ],
  },
  'time-bomb-short': {
    seconds: 4,
    volume: 0.6,
    tones: [
      { wave: 'square', seconds: 0.1, pitch: 1750, band: 1750, repeat: [8, 0.25] },
      { wave: 'square', seconds: 0.07, pitch: 1750, band: 1750, at: 2, repeat: [15, 0.13] },
    ],
  },
  alarm: {
    seconds: 1.1,
    volume: 0.6,
    tones: [
      {
        wave: 'square',
        seconds: 0.09,
        pitch: 2000,
        band: 2000,
        loud: '0 1@0.05 1@0.9 0',
        repeat: [4, 0.13],
      },
      {
        wave: 'square',
        seconds: 0.09,
        at: 0.62,
        pitch: 2000,
        band: 2000,
        loud: '0 1@0.05 1@0.9 0',
        repeat: [4, 0.13],
      },
    ],
  },
  phone: {
    seconds: 1.2,
    volume: 0.6,
    tones: [
      { wave: 'sine', seconds: 1, pitch: 1320, loud: '0 1@0.02 1@0.9 0', tremble: [20, 1] },
      { wave: 'sine', seconds: 1, pitch: 1660, loud: '0 1@0.02 1@0.9 0', tremble: [20, 1] },
    ],
  },
  camera: {
    seconds: 0.35,
    tones: [
      { wave: 'noise', seconds: 0.03, band: 3400, loud: '1 0' },
      {
        wave: 'noise',
        seconds: 0.09,
        at: 0.06,
        band: '2200 3800',
        loud: '0 0.6 0',
        tremble: [120, 0.6],
      },
      { wave: 'noise', seconds: 0.035, at: 0.19, band: 2500, loud: '1 0' },
    ],
  },
} satisfies Record<string, Recipe>;
