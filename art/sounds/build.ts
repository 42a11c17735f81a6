// Makes the mp3 files of all noises and music whose recipe changed, and the table of their lengths.
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { loops } from './music';
import { makeEffect, makeLoop, missingTools } from './recipe';
import { animals } from './recipes/animals';
import { clips } from './recipes/clips';
import { comic } from './recipes/comic';
import { magic } from './recipes/magic';
import { nature } from './recipes/nature';
import { people } from './recipes/people';
import { screen } from './recipes/screen';
import { things } from './recipes/things';
import { tools } from './recipes/tools';
import { tunes } from './recipes/tunes';
import { rate } from './wave';

/**
 * Paths start from the folder of this script, so it can be run from any directory.
 */
const here = fileURLToPath(new URL('.', import.meta.url));
const files = join(here, 'files');
const recipesFile = join(here, 'made.json');
const secondsFile = join(here, '../../src/kit/noise-seconds.json');

/**
 * Names must differ across these tables: of two equal ones the later silently replaces the
 * earlier.
 */
const effects = {
  ...screen,
  ...people,
  ...animals,
  ...nature,
  ...things,
  ...tools,
  ...comic,
  ...magic,
  ...tunes,
  ...clips,
};
/**
 * Effects and loops get one common form here, so the steps below need not tell them apart. The
 * prefix keeps a loop from taking the name of an effect.
 */
const all = [
  ...Object.entries(effects).map(([name, recipe]) => ({
    name,
    recipe,
    make: (workplace: string) => makeEffect(recipe, workplace),
  })),
  ...Object.entries(loops).map(([name, recipe]) => ({
    name: `music-${name}`,
    recipe,
    make: (workplace: string) => makeLoop(recipe, workplace),
  })),
];

type Table<T> = Record<string, T>;
/**
 * A table that does not exist yet counts as empty, which makes all sounds count as changed.
 */
const readTable = <T>(file: string): Table<T> =>
  existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
/**
 * Sorting by name keeps the file the same whatever order the sounds were made in.
 */
function writeTable<T>(file: string, table: Table<T>): void {
  const sorted = Object.fromEntries(Object.entries(table).sort(([a], [b]) => (a < b ? -1 : 1)));
  writeFileSync(file, `${JSON.stringify(sorted, null, 2)}\n`);
}

/**
 * The samples go to ffmpeg as raw 32-bit floats on one channel, so the rate has to be told. A
 * failing ffmpeg throws and ends the run.
 */
function writeMp3(file: string, samples: Float32Array): void {
  const input = ['-f', 'f32le', '-ar', String(rate), '-ac', '1', '-i', '-'];
  const output = ['-ar', '24000', '-b:a', '40k', '-map_metadata', '-1', '-id3v2_version', '0'];
  execFileSync('ffmpeg', ['-y', '-v', 'error', ...input, ...output, file], {
    input: Buffer.from(samples.buffer, samples.byteOffset, samples.byteLength),
  });
}

const made = readTable<string>(recipesFile);
const seconds = readTable<number>(secondsFile);
const known = new Set(all.map(({ name }) => name));
// Sounds without a recipe are forgotten in both tables, even if just one of them still lists the
// name.
for (const name of Object.keys({ ...made, ...seconds })) {
  if (known.has(name)) continue;
  delete made[name];
  delete seconds[name];
}
mkdirSync(files, { recursive: true });
for (const file of readdirSync(files)) {
  // Whatever in this folder does not belong to a known sound is deleted, so nothing else can be
  // kept there.
  if (!known.has(file.replace('.mp3', ''))) rmSync(join(files, file));
}

// Any change in these files, a word in a comment too, makes all sounds anew.
const engine = ['notes', 'recipe', 'tone', 'wave'].map((name) =>
  readFileSync(join(here, `${name}.ts`)),
);
/**
 * The hash covers the engine's source and the recipe as JSON, so reordering the keys of a recipe
 * changes it too. Loops arrive with their chords already written out as notes, so an edited chord
 * remakes the loops that use it.
 */
const hashOf = (recipe: unknown) =>
  createHash('sha256')
    .update(Buffer.concat(engine))
    .update(JSON.stringify(recipe))
    .digest('hex')
    .slice(0, 12);
const changed = all.filter(
  ({ name, recipe }) => made[name] !== hashOf(recipe) || !existsSync(join(files, `${name}.mp3`)),
);
/**
 * The tools are looked for just when there is something to make; with all sounds up to date
 * neither they nor the soundfonts are needed.
 */
const missing = changed.length > 0 ? missingTools() : [];
if (missing.length > 0) {
  const names = changed.map(({ name }) => name).join(', ');
  console.error(`To make ${names}: apt-get install ${missing.join(' ')}`);
  console.error('The committed files stay as they are.');
  process.exit(1);
}

/**
 * One folder serves all sounds in turn, each overwriting the notes and wave of the one before.
 */
const workplace = mkdtempSync(join(tmpdir(), 'sounds-'));
try {
  for (const { name, recipe, make } of changed) {
    const samples = make(workplace);
    writeMp3(join(files, `${name}.mp3`), samples);
    // The hash is noted after the mp3 is written, so a sound that fails is tried again next time.
    // The tables are written in the finally block, which keeps the sounds finished before a
    // failure.
    made[name] = hashOf(recipe);
    // Length in seconds to two places: 1.2345 becomes 1.23.
    seconds[name] = Math.round((samples.length / rate) * 100) / 100;
    console.log(`${name}: ${seconds[name]} s`);
  }
} finally {
  rmSync(workplace, { recursive: true });
  writeTable(recipesFile, made);
  writeTable(secondsFile, seconds);
}
console.log(`${changed.length} of ${all.length} sounds made`);
