// Tunes as text, and text as MIDI.
//   "C5 E5 G5:2 - C4+E4+G4"   notes, a note of two beats, a rest, a chord

/** Bank and number in the soundfonts. The later ones are recorded noises. */
export const instruments = {
  celesta: [0, 8],
  glockenspiel: [0, 9],
  musicBox: [0, 10],
  vibraphone: [0, 11],
  marimba: [0, 12],
  xylophone: [0, 13],
  tubularBells: [0, 14],
  accordion: [0, 21],
  guitar: [0, 24],
  banjo: [0, 105],
  bass: [0, 32],
  strings: [0, 48],
  tremolo: [0, 44],
  pizzicato: [0, 45],
  harp: [0, 46],
  timpani: [0, 47],
  choir: [0, 52],
  orchestraHit: [0, 55],
  trumpet: [0, 56],
  trombone: [0, 57],
  tuba: [0, 58],
  mutedTrumpet: [0, 59],
  brass: [0, 61],
  bassoon: [0, 70],
  clarinet: [0, 71],
  piccolo: [0, 72],
  flute: [0, 73],
  panFlute: [0, 75],
  koto: [0, 107],
  kalimba: [0, 108],
  fiddle: [0, 110],
  bells: [0, 112],
  woodblock: [0, 115],
  taiko: [0, 116],
  cymbalSwell: [0, 119],
  applause: [0, 126],
  gunshot: [0, 127],
  waves: [0, 122],
  bird: [0, 123],
  telephone: [0, 124],
  helicopter: [0, 125],
  fret: [0, 120],
  churchBell: [8, 14],
  ukulele: [8, 24],
  castanets: [8, 115],
  rain: [1, 122],
  dog: [1, 123],
  engine: [1, 125],
  laugh: [1, 126],
  thunder: [2, 122],
  gallop: [2, 123],
  doorCreak: [2, 124],
  brakes: [2, 125],
  scream: [2, 126],
  birdCall: [3, 123],
  doorSlam: [3, 124],
  punch: [3, 126],
  explosion: [3, 127],
  stream: [4, 122],
  scratch: [4, 124],
  carCrash: [4, 125],
  bubble: [5, 122],
  laser: [2, 127],
  windChimes: [5, 124],
  siren: [5, 125],
  train: [6, 125],
  drums: [128, 0],
  orchestraDrums: [128, 48],
  noises: [128, 56],
} as const;

/**
 * Instruments in this bank are drum kits and are sent to the drum channel instead of one of their
 * own.
 */
const drumBank = 128;

export interface Part {
  instrument: keyof typeof instruments;
  notes: string;
  /** Length of a note without its own, in beats. */
  beat?: number;
  /** How hard the notes are struck, 1 to 127. */
  force?: number;
  /** Beats before the first note. */
  after?: number;
}

/**
 * Start and length are in beats and become ticks in track(); the pitch is the MIDI key number.
 */
interface Note {
  start: number;
  length: number;
  pitch: number;
}

/**
 * Half steps above the C of the same octave.
 */
const steps: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** "C4" is 60, "Eb4" 63, "F#4" 66. */
function pitchOf(name: string): number {
  // The pattern must fit the whole name: a capital letter, at most one sign and one digit. The
  // empty list stands in when nothing fits, so that the next line can throw with the name in its
  // message.
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(name) ?? [];
  if (!letter) throw new Error(`"${name}" is no note`);
  // MIDI counts from an octave below C0, hence the added 1: "Bb3" is 11 - 1 + 12 * 4 = 58.
  return steps[letter] + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * (Number(octave) + 1);
}

/**
 * Walks through the words with a running start time. "C5 E5:2 - C4+E4" puts C5 at 0, E5 at 1, the
 * rest at 3 and both notes of the chord at 4.
 */
export function readNotes({ notes, beat = 1, after = 0 }: Part): Note[] {
  let start = after;
  const words = notes.split(/[\s|]+/).filter(Boolean);
  return words.flatMap((word) => {
    const [names, beats] = word.split(':');
    const length = beats ? Number(beats) : beat;
    const from = start;
    // Time moves on before the rest returns, or rests would take no time.
    start += length;
    if (names === '-') return [];
    return names.split('+').map((name) => ({ start: from, length, pitch: pitchOf(name) }));
  });
}

/**
 * Ticks in a beat. The header announces the same number, so half a beat is 240 in the whole file.
 */
const ticks = 480;

/** MIDI writes numbers of any size in groups of seven bits. */
function variable(value: number): number[] {
  // The last byte has its top bit clear, those before it have it set, which tells a reader where
  // the number ends. 480 becomes 131, 96, and 0 is a single 0.
  const bytes = [value & 127];
  for (let rest = value >> 7; rest > 0; rest >>= 7) bytes.unshift((rest & 127) | 128);
  return bytes;
}

/**
 * Highest byte first, as MIDI wants it: 480 in two bytes is 1, 224.
 */
const bytesOf = (value: number, count: number) =>
  Array.from({ length: count }, (_, i) => (value >> (8 * (count - 1 - i))) & 255);
/**
 * The length counts the data alone, without the name and the length itself.
 */
const chunk = (name: string, data: number[]) => [
  ...Buffer.from(name),
  ...bytesOf(data.length, 4),
  ...data,
];

function track(part: Part, index: number): number[] {
  const [bank, program] = instruments[part.instrument];
  // Other parts skip channel 9: the part with index 9 gets channel 10. MIDI has 16 channels, so at
  // most 15 such parts fit.
  const drums = bank === drumBank;
  // The tenth channel always plays drums.
  const channel = drums ? 9 : index < 9 ? index : index + 1;
  // A note is released one tick before its end. Of two equal notes in a row the first stops at 479
  // and the second starts at 480, so the release cannot silence the new one.
  const events = readNotes(part).flatMap(({ start, length, pitch }) => [
    { at: Math.round(start * ticks), data: [0x90 | channel, pitch, part.force ?? 90] },
    { at: Math.round((start + length) * ticks) - 1, data: [0x80 | channel, pitch, 0] },
  ]);
  // The notes of a chord come as on, off, on, off; they must be in order of time, because the
  // waits below cannot be negative.
  events.sort((a, b) => a.at - b.at);
  let now = 0;
  const data = events.flatMap(({ at, data }) => {
    // MIDI stores the wait since the previous event. A chord of one beat gives 0, 0, 479, 0.
    const wait = variable(at - now);
    now = at;
    return [...wait, ...data];
  });
  // The bank must be chosen before the program, and both before the first note. Drums send bank 0,
  // since their channel already makes them drums.
  const choose = [0, 0xb0 | channel, 0, drums ? 0 : bank, 0, 0xc0 | channel, program];
  return chunk('MTrk', [...choose, ...data, 0, 0xff, 0x2f, 0]);
}

export function midi(tempo: number, parts: Part[]): Buffer {
  // The tempo is written as microseconds in a beat: 112 beats a minute give 535714.
  const speed = [0, 0xff, 0x51, 3, ...bytesOf(Math.round(60_000_000 / tempo), 3)];
  // The first track holds nothing but the tempo. The others take their channel from their place in
  // the list.
  const tracks = [chunk('MTrk', [...speed, 0, 0xff, 0x2f, 0]), ...parts.map(track)];
  // Format 1, tracks that play together; their count includes the tempo track.
  const header = [...bytesOf(1, 2), ...bytesOf(tracks.length, 2), ...bytesOf(ticks, 2)];
  return Buffer.from([...chunk('MThd', header), ...tracks.flat()]);
}
