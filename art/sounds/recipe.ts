// What a sound is made of, as data, and how it is made.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { midi, type Part } from './notes';
import { makeTone, type Tone } from './tone';
import {
  cutDeep,
  delay,
  endAt,
  foldLoop,
  mix,
  rate,
  readWave,
  setLoudness,
  setPeak,
  trimStart,
} from './wave';

export interface Recipe {
  /** The sound fades out and ends here. */
  seconds: number;
  /** Beats in a minute. */
  tempo?: number;
  parts?: Part[];
  /** Seconds before the instruments begin. */
  playAt?: number;
  /** How loud each tone is beside the instruments stands in its own curve. */
  tones?: Tone[];
  /** Beside the other sounds, 1 being as loud as most. */
  volume?: number;
  /** Without the room around it. */
  dry?: boolean;
}

export interface Loop {
  tempo: number;
  beats: number;
  parts: Part[];
}

// Where Debian's packages put their instruments.
const folder = process.env.SOUNDFONTS ?? '/usr/share/sounds/sf2';
const fonts = ['FluidR3_GM.sf2', 'FluidR3_GS.sf2'].map((name) => join(folder, name));
const fontPackages = ['fluid-soundfont-gm', 'fluid-soundfont-gs'];

/** Debian packages that are needed and not here. */
export function missingTools(): string[] {
  const tools = ['fluidsynth', 'ffmpeg'].filter((tool) => spawnSync(tool, ['--version']).error);
  return [...tools, ...fontPackages.filter((_, i) => !existsSync(fonts[i]))];
}

function perform(tempo: number, parts: Part[], dry: boolean, workplace: string): Float32Array {
  const [notes, wave] = [join(workplace, 'notes.mid'), join(workplace, 'wave.wav')];
  writeFileSync(notes, midi(tempo, parts));
  const room = dry ? ['-R', '0', '-C', '0'] : [];
  const options = ['-ni', '-q', '-g', '0.5', ...room, '-r', String(rate), '-F', wave];
  execFileSync('fluidsynth', [...options, ...fonts, notes], { stdio: 'ignore' });
  return readWave(readFileSync(wave));
}

export function makeEffect(recipe: Recipe, workplace: string): Float32Array {
  const { seconds, tempo = 60, parts = [], tones = [], volume = 1, dry = false } = recipe;
  const layers = tones.map(makeTone);
  if (parts.length > 0) {
    const played = setPeak(trimStart(perform(tempo, parts, dry, workplace)), 1);
    layers.push(delay(played, recipe.playAt ?? 0));
  }
  const whole = trimStart(cutDeep(mix(layers)));
  // Instruments ring on, tones come to their own end.
  const ended = endAt(whole, seconds, parts.length > 0 ? 0.3 : 0.04);
  return setLoudness(ended, 0.14 * volume);
}

export function makeLoop({ tempo, beats, parts }: Loop, workplace: string): Float32Array {
  // Music stays behind the effects.
  return setLoudness(foldLoop(perform(tempo, parts, false, workplace), (beats * 60) / tempo), 0.07);
}
