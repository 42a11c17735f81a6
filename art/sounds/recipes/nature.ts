// Water, sky, fire, and what breaks.
import type { Recipe } from '../recipe';

/**
 * Read repeat as a count and then a spacing in seconds, where the first sounding counts too. The
 * drops of splash start at 0.3, 0.4, 0.5 and 0.6, and the last ends at 0.67, inside the 0.8
 * seconds. Before raising a count, work out at + (count - 1) * spacing + the tone's seconds and
 * compare it with the recipe's seconds.
 */
export const nature = {
  splash: {
    seconds: 0.8,
    tones: [
      { wave: 'noise', seconds: 0.7, band: '900 3200@0.15 1600', loud: '0 1@0.06 0.45@0.3 0.15 0' },
      { wave: 'sine', seconds: 0.12, pitch: '260 120', loud: '0.8 0' },
      {
        wave: 'sine',
        seconds: 0.07,
        at: 0.3,
        pitch: '500 1100',
        loud: '0 0.25 0',
        repeat: [4, 0.1, 0.8],
      },
    ],
  },
  drip: {
    seconds: 0.2,
    tones: [{ wave: 'sine', seconds: 0.09, pitch: '900 700 1900', loud: '0 1@0.1 0.5 0' }],
  },
  pour: {
    seconds: 1.2,
    tones: [
      { wave: 'noise', seconds: 1.2, band: '1100 1500 2100', loud: '0 0.5 0.5 0' },
      { wave: 'sine', seconds: 0.06, pitch: '420 760', loud: '0 0.7 0', repeat: [11, 0.1, 0.8] },
      {
        wave: 'sine',
        seconds: 0.05,
        at: 0.04,
        pitch: '640 1150',
        loud: '0 0.5 0',
        repeat: [8, 0.137, 0.8],
      },
    ],
  },
  bubble: { seconds: 1.1, dry: true, parts: [{ instrument: 'bubble', notes: 'C4:1.1' }] },
  stream: { seconds: 2, dry: true, parts: [{ instrument: 'stream', notes: 'C4:2.4' }] },
  rain: { seconds: 2, dry: true, parts: [{ instrument: 'rain', notes: 'C4:2.4' }] },
  wind: {
    seconds: 2,
    tones: [
      {
        wave: 'noise',
        seconds: 2,
        band: '420 900@0.3 520 1150@0.7 450',
        narrow: 6,
        loud: '0 1@0.3 0.5 1@0.7 0',
      },
      { wave: 'noise', seconds: 2, band: '250 500 300', loud: '0 0.4 0.4 0' },
    ],
  },
  thunder: {
    seconds: 1.9,
    dry: true,
    parts: [{ instrument: 'thunder', notes: 'E4:2' }],
    tones: [
      {
        wave: 'noise',
        seconds: 0.35,
        band: '2600 500',
        loud: '1 0.3 0.6 0.1 0.3 0',
        tremble: [33, 0.6],
      },
    ],
  },
  zap: {
    seconds: 0.55,
    tones: [
      {
        wave: 'saw',
        seconds: 0.5,
        pitch: '100 96',
        band: '3000 1800',
        loud: '1 0.3 0.9 0.2 0.7 0',
        tremble: [47, 0.9],
      },
      { wave: 'noise', seconds: 0.5, band: 4500, loud: '0.8 0.1 0.6 0.1 0.4 0', tremble: [39, 1] },
    ],
  },
  fire: {
    seconds: 1.5,
    tones: [
      {
        wave: 'noise',
        seconds: 1.5,
        band: '240 380 260',
        loud: '0 0.8 0.5 0.8 0',
        tremble: [6, 0.4],
      },
      { wave: 'noise', seconds: 0.02, band: 3200, loud: '1 0', repeat: [9, 0.157, 0.8] },
      { wave: 'noise', seconds: 0.013, at: 0.06, band: 5200, loud: '1 0', repeat: [7, 0.213, 0.8] },
    ],
  },
  ignite: {
    seconds: 0.8,
    tones: [
      { wave: 'noise', seconds: 0.2, band: 4200, loud: '0 0.8 0.5', tremble: [90, 0.6] },
      { wave: 'noise', seconds: 0.6, at: 0.18, band: '500 1500@0.15 500', loud: '0 1@0.12 0.4 0' },
    ],
  },
  sizzle: {
    seconds: 1.2,
    volume: 0.6,
    tones: [
      {
        wave: 'noise',
        seconds: 1.2,
        band: '5000 4200',
        loud: '0 1@0.05 0.5 0.4 0',
        tremble: [23, 0.4],
      },
      { wave: 'noise', seconds: 0.015, band: 2200, loud: '1 0', repeat: [10, 0.109, 0.8] },
    ],
  },
  steam: {
    seconds: 0.8,
    volume: 0.65,
    tones: [{ wave: 'noise', seconds: 0.8, band: '3500 5500 3000', loud: '0 1@0.1 0.8 0' }],
  },
  explosion: {
    seconds: 1.4,
    dry: true,
    parts: [{ instrument: 'explosion', notes: 'C4:2' }],
    tones: [{ wave: 'sine', seconds: 0.5, pitch: '120 40', loud: '0.8 0' }],
  },
  firework: {
    seconds: 1.9,
    dry: true,
    parts: [{ instrument: 'explosion', notes: 'G4:1' }],
    playAt: 0.8,
    tones: [
      { wave: 'sine', seconds: 0.8, pitch: '700 2600', loud: '0 0.4 0.5 0', breath: 0.2 },
      {
        wave: 'noise',
        seconds: 0.02,
        at: 1.05,
        band: 5000,
        loud: '0.6 0',
        repeat: [11, 0.067, 0.8],
      },
    ],
  },
  crack: {
    seconds: 0.45,
    tones: [
      { wave: 'noise', seconds: 0.03, band: 2400, loud: '1 0' },
      { wave: 'noise', seconds: 0.02, at: 0.07, band: 3200, loud: '0.7 0' },
      { wave: 'noise', seconds: 0.12, at: 0.13, band: '1900 900', loud: '1 0', tremble: [95, 0.9] },
      { wave: 'noise', seconds: 0.015, at: 0.3, band: 3600, loud: '0.5 0' },
    ],
  },
  shatter: {
    seconds: 0.95,
    tones: [
      { wave: 'noise', seconds: 0.12, band: 5200, loud: '1 0' },
      { wave: 'sine', seconds: 0.16, pitch: 3150, loud: '0.6 0.1 0', repeat: [3, 0.11, 0.8] },
      {
        wave: 'sine',
        seconds: 0.2,
        at: 0.03,
        pitch: 4420,
        loud: '0.6 0.1 0',
        repeat: [5, 0.13, 0.8],
      },
      {
        wave: 'sine',
        seconds: 0.18,
        at: 0.07,
        pitch: 5870,
        loud: '0.5 0.1 0',
        repeat: [6, 0.117, 0.8],
      },
      {
        wave: 'sine',
        seconds: 0.15,
        at: 0.1,
        pitch: 7200,
        loud: '0.3 0.05 0',
        repeat: [5, 0.143, 0.8],
      },
    ],
  },
  crash: { seconds: 1.1, dry: true, parts: [{ instrument: 'carCrash', notes: 'C4:2' }] },
  crumble: {
    seconds: 1.1,
    tones: [
      { wave: 'noise', seconds: 1.1, band: '420 260', loud: '0 1@0.06 0.6 0', tremble: [17, 0.6] },
      { wave: 'noise', seconds: 0.05, band: 1100, loud: '0.9 0', repeat: [9, 0.103, 0.8] },
      {
        wave: 'triangle',
        seconds: 0.05,
        at: 0.05,
        pitch: '220 90',
        loud: '0.9 0',
        repeat: [6, 0.151, 0.8],
      },
    ],
  },
  thud: {
    seconds: 0.35,
    tones: [
      { wave: 'triangle', seconds: 0.3, pitch: '240 85', loud: '1 0.3 0' },
      { wave: 'noise', seconds: 0.08, band: '900 400', loud: '1 0' },
    ],
  },
  stomp: {
    seconds: 1,
    tones: [
      { wave: 'triangle', seconds: 0.34, pitch: '210 60', loud: '1 0.4 0', repeat: [2, 0.5, 0.3] },
      { wave: 'noise', seconds: 0.16, band: '800 250', loud: '1 0', repeat: [2, 0.5, 0.3] },
    ],
  },
  rustle: {
    seconds: 0.7,
    volume: 0.6,
    tones: [
      {
        wave: 'noise',
        seconds: 0.22,
        band: '3500 5200 3000',
        loud: '0 1 0.4 0',
        tremble: [31, 0.7],
        repeat: [3, 0.2, 0.3],
      },
    ],
  },
} satisfies Record<string, Recipe>;
