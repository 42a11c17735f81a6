// The language of jokes, without a word.
import type { Recipe } from '../recipe';

/**
 * The keys double as the names of the sounds. With satisfies the entries are checked against
 * Recipe while the object keeps its own type, so keyof typeof comic is the exact list of names; an
 * annotation of Record<string, Recipe> would widen that to string. A tone without an at starts at
 * 0, so tones in one list sound together unless at moves them apart. Keep seconds at or above the
 * end of the last tone, which is its at plus its own seconds.
 */
export const comic = {
  boing: {
    seconds: 0.8,
    tones: [
      {
        wave: 'triangle',
        seconds: 0.8,
        pitch: '210 330@0.1 250 230',
        loud: '1 0.6 0.25 0',
        vibrato: [13, 3.2],
      },
    ],
  },
  pop: {
    seconds: 0.12,
    tones: [{ wave: 'sine', seconds: 0.08, pitch: '380 1250', loud: '0 1@0.15 0.7 0' }],
  },
  whoosh: {
    seconds: 0.55,
    tones: [
      {
        wave: 'noise',
        seconds: 0.55,
        band: '350 1700@0.5 500',
        narrow: 1.8,
        loud: '0 0.3 1@0.5 0.2 0',
      },
    ],
  },
  swish: {
    seconds: 0.24,
    tones: [
      { wave: 'noise', seconds: 0.24, band: '1500 4500@0.5 2500', narrow: 2, loud: '0 1@0.45 0' },
    ],
  },
  'slide-up': {
    seconds: 0.7,
    tones: [
      {
        wave: 'sine',
        seconds: 0.7,
        pitch: '480 1650',
        loud: '0 1@0.08 0.9 0',
        vibrato: [7, 0.2],
        breath: 0.04,
      },
    ],
  },
  'slide-down': {
    seconds: 0.8,
    tones: [
      {
        wave: 'sine',
        seconds: 0.8,
        pitch: '1500 380',
        loud: '0 1@0.08 0.9 0',
        vibrato: [7, 0.2],
        breath: 0.04,
      },
    ],
  },
  fall: {
    seconds: 1.5,
    tones: [
      { wave: 'sine', seconds: 1.15, pitch: '1900 420', loud: '0 0.7@0.1 0.6 0' },
      { wave: 'sine', seconds: 0.3, at: 1.17, pitch: '150 50', loud: '1 0' },
      { wave: 'noise', seconds: 0.12, at: 1.17, band: '900 400', loud: '0.9 0' },
    ],
  },
  wobble: {
    seconds: 0.9,
    tones: [
      {
        wave: 'triangle',
        seconds: 0.9,
        pitch: '300 260',
        loud: '0 1@0.1 0.7 0',
        vibrato: [6.5, 4],
      },
    ],
  },
  squish: {
    seconds: 0.35,
    tones: [
      {
        wave: 'noise',
        seconds: 0.3,
        band: '500 1500 700',
        narrow: 4,
        loud: '0 1 0.7 0',
        tremble: [42, 0.7],
      },
      { wave: 'sine', seconds: 0.14, pitch: '260 120', loud: '0 0.6 0' },
    ],
  },
  spring: {
    seconds: 0.6,
    tones: [
      { wave: 'triangle', seconds: 0.6, pitch: '300 1300', loud: '1 0.6 0', vibrato: [24, 1.6] },
    ],
  },
  rattle: {
    seconds: 0.7,
    dry: true,
    parts: [{ instrument: 'castanets', notes: 'C4 '.repeat(9).trim(), beat: 0.07, force: 95 }],
  },
  hit: { seconds: 0.3, dry: true, parts: [{ instrument: 'punch', notes: 'C4:1' }] },
  slap: {
    seconds: 0.25,
    dry: true,
    parts: [{ instrument: 'noises', notes: 'E2:0.5', force: 120 }],
  },
  kick: {
    seconds: 0.35,
    dry: true,
    parts: [{ instrument: 'punch', notes: 'G3:1' }],
    playAt: 0.1,
    tones: [{ wave: 'noise', seconds: 0.14, band: '900 2600', loud: '0 0.5 0' }],
  },
  fight: {
    seconds: 1.3,
    dry: true,
    parts: [{ instrument: 'punch', notes: 'C4:0.25 E4:0.17 C4:0.3 G4:0.16 D4:0.5' }],
    tones: [
      {
        wave: 'noise',
        seconds: 0.12,
        at: 0.1,
        band: '1200 3000',
        loud: '0 0.4 0',
        repeat: [4, 0.25],
      },
    ],
  },
  'ta-da': {
    tempo: 160,
    seconds: 1.4,
    parts: [
      { instrument: 'brass', notes: 'C4+E4+G4:0.4 C4+E4+G4+C5:2.2', force: 105 },
      { instrument: 'drums', notes: 'C#3:2', after: 0.4, force: 85 },
    ],
  },
  'sad-trombone': {
    seconds: 2,
    tones: [
      {
        wave: 'saw',
        seconds: 0.32,
        pitch: '294 290',
        band: '500 1500 500',
        narrow: 2.5,
        loud: '0 1 0.8 0',
      },
      {
        wave: 'saw',
        seconds: 0.32,
        at: 0.36,
        pitch: '277 273',
        band: '500 1500 500',
        narrow: 2.5,
        loud: '0 1 0.8 0',
      },
      {
        wave: 'saw',
        seconds: 0.32,
        at: 0.72,
        pitch: '262 258',
        band: '500 1500 500',
        narrow: 2.5,
        loud: '0 1 0.8 0',
      },
      {
        wave: 'saw',
        seconds: 0.9,
        at: 1.08,
        pitch: '247 240 205',
        band: '500 1500@0.2 900 450',
        narrow: 2.5,
        loud: '0 1@0.1 0.9 0',
        vibrato: [6, 0.7],
      },
    ],
  },
  surprise: {
    tempo: 120,
    seconds: 0.8,
    parts: [{ instrument: 'orchestraHit', notes: 'C4:1', force: 110 }],
  },
  love: {
    tempo: 150,
    seconds: 1.5,
    parts: [
      { instrument: 'harp', notes: 'C4 E4 G4 B4 D5 E5 G5', beat: 0.25, force: 95 },
      { instrument: 'strings', notes: 'E4+G4:3', force: 55 },
    ],
  },
} satisfies Record<string, Recipe>;
