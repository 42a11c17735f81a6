// Makes sounds that no instrument has: a source, bent in pitch and loudness, through a filter or a
// mouth.
import { delay, mix, rate } from './wave';

/** Numbers along the sound: "400 900 300", or "0 1@0.1 0" with places between 0 and 1. */
export type Curve = string | number;

export interface Tone {
  wave: 'sine' | 'triangle' | 'saw' | 'square' | 'noise';
  seconds: number;
  /** Starts so many seconds after the whole. */
  at?: number;
  /** In hertz. */
  pitch?: Curve;
  loud?: Curve;
  /** Lets only what is near this pitch through; `narrow` says how near. */
  band?: Curve;
  narrow?: number;
  /** Vowels, one after the other: what animals and people do with their mouths. */
  mouth?: string;
  /** Small animals have small mouths: 1 is a grown man. */
  mouthSize?: number;
  /** Breath in a voice, 0 to 1. */
  breath?: number;
  /** Waves in the pitch, in hertz and in half tones. */
  vibrato?: [number, number];
  /** Waves in the loudness, in hertz and from 0 to 1. */
  tremble?: [number, number];
  /** The same again: how many times, how many seconds apart, how unevenly (0 to 1). */
  repeat?: [times: number, apart: number, uneven?: number];
}

export function readCurve(curve: Curve, round = false): (place: number) => number {
  const words = String(curve).trim().split(/\s+/);
  const points = words.map((word, i) => {
    const [value, place] = word.split('@').map(Number);
    return { value, place: place ?? (words.length > 1 ? i / (words.length - 1) : 0) };
  });
  if (points.some(({ value, place }) => Number.isNaN(value + place))) {
    throw new Error(`"${curve}" is no curve`);
  }
  return (place) => {
    const next = points.findIndex((point) => point.place >= place);
    if (next < 0) return points[points.length - 1].value;
    const [from, to] = [points[next - 1] ?? points[next], points[next]];
    const share = to.place === from.place ? 1 : (place - from.place) / (to.place - from.place);
    const turn = round ? share * share * (3 - 2 * share) : share;
    return from.value + (to.value - from.value) * turn;
  };
}

/** The same noise in every build, or unchanged sounds would change their files. */
function noiseFrom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) | 0;
    return state / 2_147_483_648;
  };
}

/** Lets through what lies around a pitch that may move. */
function bandFilter(): (input: number, pitch: number, narrow: number) => number {
  let low = 0;
  let band = 0;
  return (input, pitch, narrow) => {
    const g = Math.tan((Math.PI * Math.min(pitch, rate * 0.45)) / rate);
    const damping = 1 / narrow;
    const high = (input - (damping + g) * band - low) / (1 + g * (g + damping));
    const middle = g * high + band;
    band = g * high + middle;
    low = g * middle + (g * middle + low);
    return middle * damping;
  };
}

/** The three pitches at which a man's mouth rings, and how loud. */
const vowels: Record<string, [number, number, number, number]> = {
  a: [800, 1200, 2600, 1],
  e: [420, 2000, 2700, 0.9],
  i: [280, 2250, 3000, 0.8],
  o: [450, 800, 2700, 1],
  u: [320, 700, 2500, 0.9],
  m: [240, 900, 2200, 0.45],
};

function mouthFilter(said: string, size: number): (input: number, place: number) => number {
  const words = said.trim().split(/\s+/);
  const rings = [0, 1, 2].map((ring) =>
    readCurve(words.map((word) => vowels[word][ring]).join(' ')),
  );
  const loud = readCurve(words.map((word) => vowels[word][3]).join(' '));
  const filters = rings.map(bandFilter);
  return (input, place) => {
    const sum = filters.reduce(
      (total, filter, i) => total + filter(input, rings[i](place) / size, 4.5) / (1 + i * 0.6),
      0,
    );
    return sum * loud(place) * 2.5;
  };
}

const waves = {
  sine: (phase: number) => Math.sin(2 * Math.PI * phase),
  triangle: (phase: number) => 1 - 4 * Math.abs(phase - 0.5),
  saw: (phase: number) => 1 - 2 * phase,
  square: (phase: number) => (phase < 0.5 ? 0.7 : -0.7),
};

function makeOnce(tone: Tone, turn: number, higher: number): Float32Array {
  const { wave, seconds, narrow = 1.5, breath = 0, vibrato = [0, 0], tremble = [0, 0] } = tone;
  const pitch = readCurve(tone.pitch ?? 440, true);
  const loud = readCurve(tone.loud ?? '1 0');
  const center = tone.band === undefined ? null : readCurve(tone.band);
  const filter = bandFilter();
  const mouth = tone.mouth ? mouthFilter(tone.mouth, tone.mouthSize ?? 1) : null;
  const random = noiseFrom(Math.round(seconds * 1e5) + turn * 7919 + 7);
  const samples = new Float32Array(Math.round(seconds * rate));
  let phase = 0;
  let unsteady = 0;
  for (let i = 0; i < samples.length; i++) {
    const place = i / samples.length;
    const time = i / rate;
    const air = random();
    // Nothing alive holds a tone quite still.
    if (mouth) unsteady += (air * 0.6 - unsteady) * 0.002;
    const bend = (vibrato[1] / 12) * Math.sin(2 * Math.PI * vibrato[0] * time) + unsteady;
    phase = (phase + (higher * pitch(place) * 2 ** bend) / rate) % 1;
    let value = wave === 'noise' ? air : waves[wave](phase) * (1 - breath) + air * breath;
    if (center) value = filter(value, higher * center(place), narrow);
    if (mouth) value = mouth(value, place);
    const shake = 1 - tremble[1] * (0.5 + 0.5 * Math.sin(2 * Math.PI * tremble[0] * time));
    samples[i] = value * loud(place) * shake;
  }
  return samples;
}

export function makeTone(tone: Tone): Float32Array {
  const { at = 0, repeat: [times, apart, uneven = 0] = [1, 0] } = tone;
  const random = noiseFrom(times * 31);
  const turns = Array.from({ length: times }, (_, turn) => {
    const start = at + apart * (turn + (turn > 0 ? uneven * random() * 0.5 : 0));
    return delay(makeOnce(tone, turn, 1 + uneven * random() * 0.25), start);
  });
  return mix(turns);
}
