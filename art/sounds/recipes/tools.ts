// What hands do: money, paper, tools, weapons, kitchen.
import type { Recipe } from '../recipe';

export const tools = {
  coin: {
    seconds: 0.6,
    tones: [
      { wave: 'sine', seconds: 0.08, pitch: 1975, loud: '0.9 0.5' },
      { wave: 'sine', seconds: 0.5, at: 0.08, pitch: 2637, loud: '1 0.3 0' },
      { wave: 'sine', seconds: 0.3, at: 0.08, pitch: 5280, loud: '0.3 0' },
    ],
  },
  coins: {
    seconds: 0.9,
    tones: [
      { wave: 'sine', seconds: 0.14, pitch: 3500, loud: '1 0.1 0', repeat: [6, 0.13, 0.8] },
      {
        wave: 'sine',
        seconds: 0.12,
        at: 0.05,
        pitch: 4650,
        loud: '0.8 0.1 0',
        repeat: [6, 0.117, 0.8],
      },
      {
        wave: 'sine',
        seconds: 0.1,
        at: 0.02,
        pitch: 6100,
        loud: '0.5 0.1 0',
        repeat: [7, 0.101, 0.8],
      },
      { wave: 'noise', seconds: 0.015, band: 5000, loud: '0.5 0', repeat: [7, 0.101, 0.8] },
    ],
  },
  cash: {
    seconds: 1,
    parts: [{ instrument: 'glockenspiel', notes: 'E7:0.8', force: 120 }],
    playAt: 0.22,
    tones: [
      { wave: 'noise', seconds: 0.04, band: 2000, loud: '0.9 0' },
      { wave: 'noise', seconds: 0.06, at: 0.1, band: 1100, loud: '0.9 0' },
      { wave: 'noise', seconds: 0.14, at: 0.34, band: '900 2200', loud: '0 0.4 0' },
    ],
  },
  paper: {
    seconds: 0.5,
    volume: 0.6,
    tones: [
      {
        wave: 'noise',
        seconds: 0.42,
        band: '2500 5500 3500',
        loud: '0 0.7 0.3 1 0',
        tremble: [27, 0.6],
      },
    ],
  },
  tear: {
    seconds: 0.6,
    tones: [
      {
        wave: 'noise',
        seconds: 0.55,
        band: '2200 4800',
        loud: '0 0.7@0.05 0.8 1 0',
        tremble: [75, 0.85],
      },
    ],
  },
  brush: {
    seconds: 0.55,
    volume: 0.6,
    tones: [
      {
        wave: 'noise',
        seconds: 0.24,
        band: '1600 3000 2000',
        loud: '0 1 0',
        repeat: [2, 0.28, 0.25],
      },
    ],
  },
  pencil: {
    seconds: 0.6,
    volume: 0.6,
    tones: [
      {
        wave: 'noise',
        seconds: 0.09,
        band: '3200 4600',
        narrow: 3,
        loud: '0 1 0.4 0',
        tremble: [90, 0.5],
        repeat: [5, 0.11, 0.25],
      },
    ],
  },
  stamp: {
    seconds: 0.3,
    tones: [
      { wave: 'triangle', seconds: 0.12, pitch: '230 90', loud: '1 0' },
      { wave: 'noise', seconds: 0.04, band: 1300, loud: '0.9 0' },
    ],
  },
  scratch: { seconds: 0.3, dry: true, parts: [{ instrument: 'scratch', notes: 'C4:1' }] },
  cut: {
    seconds: 0.35,
    tones: [
      { wave: 'noise', seconds: 0.13, band: '3500 6500', loud: '0 0.7 0.3' },
      { wave: 'noise', seconds: 0.02, at: 0.13, band: 3800, loud: '1 0' },
      { wave: 'sine', seconds: 0.08, at: 0.13, pitch: 4900, loud: '0.5 0' },
    ],
  },
  chop: {
    seconds: 0.85,
    tones: [
      { wave: 'noise', seconds: 0.025, band: 2600, loud: '1 0', repeat: [5, 0.16, 0.25] },
      { wave: 'triangle', seconds: 0.07, pitch: '330 190', loud: '1 0', repeat: [5, 0.16, 0.25] },
    ],
  },
  hammer: {
    seconds: 1,
    tones: [
      { wave: 'sine', seconds: 0.22, pitch: 1480, loud: '0.6 0.1 0', repeat: [3, 0.33] },
      { wave: 'sine', seconds: 0.15, pitch: 3730, loud: '0.4 0', repeat: [3, 0.33] },
      { wave: 'triangle', seconds: 0.08, pitch: '300 120', loud: '1 0', repeat: [3, 0.33] },
      { wave: 'noise', seconds: 0.02, band: 2500, loud: '1 0', repeat: [3, 0.33] },
    ],
  },
  saw: {
    seconds: 1.1,
    tones: [
      {
        wave: 'noise',
        seconds: 0.24,
        band: '1500 2700',
        narrow: 3,
        loud: '0 1 0.8 0',
        tremble: [62, 0.7],
        repeat: [2, 0.55, 0.25],
      },
      {
        wave: 'noise',
        seconds: 0.24,
        at: 0.28,
        band: '2300 1300',
        narrow: 3,
        loud: '0 0.8 0.6 0',
        tremble: [62, 0.7],
        repeat: [2, 0.55, 0.25],
      },
    ],
  },
  rope: {
    seconds: 0.8,
    tones: [
      {
        wave: 'saw',
        seconds: 0.75,
        pitch: '60 95 70',
        band: '700 1100 800',
        narrow: 5,
        loud: '0 1 0.4 0.9 0',
        breath: 0.2,
      },
    ],
  },
  sword: {
    seconds: 0.8,
    tones: [
      { wave: 'noise', seconds: 0.2, band: '2500 6500', loud: '0 0.7 0' },
      { wave: 'sine', seconds: 0.6, at: 0.14, pitch: 3320, loud: '0.7 0.3 0' },
      { wave: 'sine', seconds: 0.5, at: 0.14, pitch: 5210, loud: '0.5 0.2 0' },
    ],
  },
  clash: {
    seconds: 0.7,
    tones: [
      { wave: 'noise', seconds: 0.05, band: 4000, loud: '1 0' },
      { wave: 'sine', seconds: 0.6, pitch: 1870, loud: '0.7 0.2 0' },
      { wave: 'sine', seconds: 0.55, pitch: 2960, loud: '0.7 0.2 0' },
      { wave: 'sine', seconds: 0.45, pitch: 4610, loud: '0.5 0.1 0' },
    ],
  },
  bow: {
    seconds: 0.6,
    tones: [
      {
        wave: 'saw',
        seconds: 0.58,
        pitch: '45 90',
        band: '500 1000',
        narrow: 5,
        loud: '0 0.6 1 0',
        breath: 0.25,
      },
    ],
  },
  arrow: {
    seconds: 0.5,
    tones: [
      { wave: 'triangle', seconds: 0.12, pitch: '260 190', loud: '1 0', vibrato: [40, 1] },
      { wave: 'noise', seconds: 0.4, at: 0.03, band: '4200 1600', narrow: 3, loud: '0 0.9@0.15 0' },
    ],
  },
  glass: {
    seconds: 0.7,
    tones: [
      { wave: 'sine', seconds: 0.65, pitch: 2790, loud: '1 0.3 0.1 0' },
      { wave: 'sine', seconds: 0.4, pitch: 6480, loud: '0.4 0.1 0' },
      { wave: 'sine', seconds: 0.5, at: 0.03, pitch: 3120, loud: '0.6 0.2 0' },
    ],
  },
  pan: {
    seconds: 0.7,
    tones: [
      { wave: 'noise', seconds: 0.03, band: 2200, loud: '0.8 0' },
      { wave: 'sine', seconds: 0.65, pitch: 640, loud: '1 0.3 0' },
      { wave: 'sine', seconds: 0.55, pitch: 1570, loud: '0.8 0.2 0' },
      { wave: 'sine', seconds: 0.4, pitch: 2710, loud: '0.5 0.1 0' },
    ],
  },
  cork: {
    seconds: 0.5,
    tones: [
      { wave: 'sine', seconds: 0.07, pitch: '300 900', loud: '0 1@0.2 0' },
      { wave: 'noise', seconds: 0.03, band: 1500, loud: '0.7 0' },
      { wave: 'noise', seconds: 0.4, at: 0.06, band: 6000, loud: '0.3 0' },
    ],
  },
  zip: {
    seconds: 0.4,
    tones: [
      {
        wave: 'noise',
        seconds: 0.38,
        band: '1600 4800',
        narrow: 3,
        loud: '0 0.8 1 0',
        tremble: [85, 0.8],
      },
    ],
  },
} satisfies Record<string, Recipe>;
