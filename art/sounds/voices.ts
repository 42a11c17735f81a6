// Records a stand-in for every spoken line, for devices without a Mandarin voice:
//   npm run voices               what is missing anywhere, and throws away what nobody says any more
//   npm run voices -- level10    only what is missing there: a folder, a table or a part of a path
import { execFile } from 'node:child_process';
import { mkdirSync, readdirSync, renameSync, rmSync } from 'node:fs';
import { join, parse } from 'node:path';
import { promisify } from 'node:util';
import { pinyin } from 'pinyin-pro';
import { type Line, type Sound, type Voice, voices } from '../../src/kit/sounds';
import { openGame } from '../../tools/game';
import { recordings } from './recordings';
import { setPeak } from './wave';

const run = promisify(execFile);

/** What the throat alone does not do. */
const rooms: Partial<Record<Voice, string>> = {
  demon: 'aecho=1:0.9:60:0.4',
  ghost: 'aecho=1:0.9:110|190:0.4|0.25',
  robot: 'tremolo=f=55:d=0.7,volume=1.2',
};

/** Characters come out of the speaking program as gibberish, numbered syllables do not. */
function spell(text: string): string {
  const words = pinyin(text, { toneType: 'num', type: 'array', v: true, nonZh: 'consecutive' });
  return words
    .map((word) => word.replace(/^hng\d$/, 'heng1').replace(/^n(\d)$/, 'en$1'))
    .map((word) => word.replace(/^([a-z]+)0$/, '$15').replace(/\p{P}+/gu, ','))
    .join(' ');
}

const between = (value: number, least: number, most: number) =>
  Math.min(most, Math.max(least, value));

/** A small creature has a short throat too, so part of the pitch comes from playing it faster. */
function throat(voice: Voice): { options: string[]; faster: number } {
  const { pitch } = voices[voice];
  const faster = between(pitch, 0.4, 2) ** 0.35;
  const hertz = (200 * pitch) / faster;
  const female = pitch > 0.85;
  // From the lowest to the highest voice of the speaking program, which is about an octave.
  const height = Math.log2(hertz / (female ? 130 : 68)) * 72 + 10;
  const name = `cmn-latn-pinyin${female ? '+f2' : ''}`;
  return { options: ['-v', name, '-p', String(Math.round(between(height, 0, 99)))], faster };
}

const wordsRate = 22_050;

async function speak(text: string, options: string[], rate: number): Promise<Float32Array> {
  const speed = String(Math.round(190 * rate));
  const { stdout } = await run('espeak-ng', [...options, '-z', '-s', speed, '--stdout', text], {
    encoding: 'buffer',
    maxBuffer: 1e8,
  });
  const start = stdout.indexOf('data') + 8;
  const samples = new Float32Array((stdout.length - start) >> 1);
  for (let i = 0; i < samples.length; i++) {
    samples[i] = stdout.readInt16LE(start + i * 2) / 32_768;
  }
  const isLoud = (value: number) => Math.abs(value) > 0.01;
  const end = [...samples].reverse().findIndex(isLoud);
  const words = samples.slice(samples.findIndex(isLoud), samples.length - end);
  if (words.length < wordsRate / 20) throw new Error(`nothing to hear in "${text}"`);
  return setPeak(words, 0.8);
}

async function record({ text, voice, seconds, file, rate }: Line): Promise<void> {
  const { options, faster } = throat(voice);
  const words = await speak(spell(text), options, rate ?? 1);
  const spoken = words.length / wordsRate / faster;
  // A moment of silence stays after the last word, unless somebody waits for the end.
  const tempo = between(spoken / (seconds - (rate ? 0.05 : 0.4)), 0.7, 2);
  const filters = [`asetrate=${Math.round(wordsRate * faster)}`, `atempo=${tempo.toFixed(3)}`];
  const room = rooms[voice];
  if (room) filters.push(room);
  filters.push(`apad=whole_dur=${seconds}`, `atrim=0:${seconds}`);
  const path = join(recordings, `${file}.ogg`);
  // A run that is stopped must not leave half a recording under the final name.
  const unfinished = `${path}.${process.pid}`;
  const input = `-y -v error -f f32le -ar ${wordsRate} -ac 1 -i -`.split(' ');
  const coding = '-c:a libopus -application voip -b:a 10k -frame_duration 60';
  const output = `-ar 16000 ${coding} -fflags +bitexact -flags:a +bitexact -f ogg`.split(' ');
  const coder = run('ffmpeg', [...input, '-af', filters.join(), ...output, unfinished]);
  coder.child.stdin?.end(Buffer.from(words.buffer));
  await coder;
  renameSync(unfinished, path);
}

const wanted = process.argv[2] ?? '';
const game = await openGame();
const { folders, packFolders, packs } =
  await game.load<typeof import('../../src/packs')>('src/packs.ts');
const named = packs.filter(({ id }) => id === wanted);
const near = packs.filter(({ id }) =>
  `${folders[id] ?? packFolders[id]}/${id}`.includes(wanted.replace(/\/$/, '')),
);
const chosen = named.length > 0 ? named : near;
if (chosen.length === 0) {
  console.error(`No level is called "${wanted}".`);
  process.exit(1);
}

const nameOf = (file: string) => parse(file).name;

/** What they say. A level that can't be read yet is told of and left out. */
const lines = new Map<string, Line>();
let unread = 0;
for (const { id, sounds = {} } of chosen) {
  for (const load of Object.values(sounds)) {
    const found = await load().catch((error: Error) => {
      unread++;
      console.error(`${id}: ${error.message}`);
      return {} as Record<string, Sound>;
    });
    for (const line of Object.values(found)) {
      if (!('text' in line)) continue;
      const same = lines.get(line.file);
      if (same && same.text !== line.text) {
        throw new Error(`"${same.text}" and "${line.text}" share a name: change a word in one`);
      }
      lines.set(line.file, line as Line);
    }
  }
}
await game.close();

mkdirSync(recordings, { recursive: true });
const files = readdirSync(recordings);
const there = new Set(files.filter((file) => file.endsWith('.ogg')).map(nameOf));
const missing = [...lines.values()].filter(({ file }) => !there.has(file));
// What others say, or a table that can't be read, is not known here: then nothing is thrown away.
const stale = wanted || unread > 0 ? [] : files.filter((file) => !lines.has(nameOf(file)));

const queue = [...missing];
async function work(): Promise<void> {
  for (let line = queue.shift(); line; line = queue.shift()) await record(line);
}
await Promise.all(Array.from({ length: 8 }, work));
// An older recording in another form goes when there is a new one.
const older = files.filter((file) => file.endsWith('.mp3') && lines.has(nameOf(file)));
for (const file of [...stale, ...older]) rmSync(join(recordings, file));
const removed = wanted ? '' : `, ${stale.length} removed`;
console.log(`${lines.size} lines: ${missing.length} recorded${removed}`);
if (unread > 0) process.exitCode = 1;
