// The four waves as data: who stands where, and which shadows there are. A shadow has the shape of the
// one pose that fits it.

export interface Spot {
  name: string;
  /** The pose whose outline it has. */
  pose: string;
  x: number;
  y: number;
  /** As seen in a mirror: nobody fits. */
  mirrored?: boolean;
}

export interface WaveData {
  seconds: number;
  /** For each hero the forms that a tap goes through; the first one is there at the start. */
  forms: string[][];
  spots: Spot[];
  /** Where each hero can hide, and in which pose. */
  answer: [spot: string, pose: string][];
  /** The same in words. */
  told: string;
}

const foot = -62;
const spot = (name: string, pose: string, x: number, y = foot): Spot => ({ name, pose, x, y });

export const waves: Record<string, WaveData> = {
  wave1: {
    seconds: 25,
    forms: [['0a'], ['1a'], ['2a']],
    spots: [spot('seek0', '1a', -240), spot('seek3', '2a', 0), spot('seek4', '0a', 240)],
    answer: [
      ['seek4', '0a'],
      ['seek0', '1a'],
      ['seek3', '2a'],
    ],
    told: '对着影子的形状，把三人拖进红线里',
  },
  wave2: {
    seconds: 40,
    forms: [['0c'], ['1c'], ['2a', '2b']],
    spots: [spot('seek0', '0c', -250), spot('seek3', '2b', -4), spot('seek4', '1c', 226)],
    answer: [
      ['seek0', '0c'],
      ['seek4', '1c'],
      ['seek3', '2b'],
    ],
    told: '张飞拖到刘备身上，先把他压矮',
  },
  wave3: {
    seconds: 50,
    forms: [
      ['0a', '0c', '0b'],
      ['1a', '1b', '1c'],
      ['2a', '2d', '2c'],
    ],
    spots: [spot('seek0', '1b', -236), spot('seek3', '2c', 8), spot('seek4', '0b', 232)],
    answer: [
      ['seek4', '0b'],
      ['seek0', '1b'],
      ['seek3', '2c'],
    ],
    told: '点箭头换姿势：关羽横刀，刘备抱头，张飞单腿站',
  },
  wave4: {
    seconds: 50,
    forms: [['0d'], ['1a'], ['2e']],
    spots: [
      spot('seek0', '2e', -284),
      { ...spot('seek4', '1a', -64), mirrored: true },
      spot('seek5', '1a', 84, 0),
      spot('seek6', '0d', 268),
    ],
    answer: [
      ['seek6', '0d'],
      ['seek5', '1a'],
      ['seek0', '2e'],
    ],
    told: '关羽站上空石台，假装神像',
  },
};

/** Where the heroes stand at first. */
export const starts = [-236, 0, 236].map((x) => ({ x, y: -492 }));
