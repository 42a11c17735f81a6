/*
 * Holds the table of noises, the computed lengths of lines and the recordings against each other.
 * Noise files are measured by walking through their frames, while spoken lines are gathered from
 * the sound tables of all packs and looked up by file name.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { recordingOf } from '../../art/sounds/recordings';
import { packs } from '../packs';
import noiseSeconds from './noise-seconds.json';
import { say } from './sounds';

const folder = new URL('../../art/sounds/files/', import.meta.url);

/** The length of an mp3 by counting its frames; the first one only describes the file. */
function secondsOf(data: Buffer): number {
  // Indexed by the upper four bits of a frame's third byte. An entry of 64 gives 72 * 64000 /
  // 24000 = 192 bytes to the next frame, plus one if the padding bit is set.
  const kilobits = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160];
  let at = 0;
  let frames = -1;
  while (at + 4 <= data.length) {
    if (data.readUInt16BE(at) >> 4 !== 0xfff) throw new Error(`no sound at byte ${at}`);
    const bits = kilobits[data[at + 2] >> 4] * 1000;
    at += Math.floor((72 * bits) / 24_000) + ((data[at + 2] >> 1) & 1);
    frames++;
  }
  return (frames * 576) / 24_000;
}

test('every noise has its file, as long as the table says', () => {
  const files = readdirSync(folder).map((file) => file.replace('.mp3', ''));
  expect(files.sort()).toEqual(Object.keys(noiseSeconds).sort());
  for (const [name, seconds] of Object.entries(noiseSeconds)) {
    const found = secondsOf(readFileSync(new URL(`${name}.mp3`, folder)));
    // The coder fills up the last frames.
    expect(found - seconds, name).toBeGreaterThan(-0.01);
    // A frame lasts 576 / 24000 = 0.024 seconds, so this leaves room for just under five extra
    // ones.
    expect(found - seconds, name).toBeLessThan(0.12);
  }
});

test('a line is long enough to say and to read, and each voice has its own recording', () => {
  const line = say('真好吃！', 'dog');
  expect(line.file).not.toBe(say('真好吃！', 'pig').file);
  // Three syllables and one pause at the dog's rate: (0.6 + 0.69 + 0.15) / 1.2 = 1.2 seconds. The
  // slow line below comes to 2.28 / 0.8 = 2.85.
  expect(line.seconds).toBeGreaterThan(0.7);
  expect(line.seconds).toBeLessThan(1.5);
  const slow = say('真好吃！真好吃！', 'grandpa');
  expect(slow.seconds).toBeGreaterThan(1.8 * line.seconds);
});

test('every spoken line has its recording', async () => {
  // Packs without sounds count as empty. The tables are functions that load, so they are called
  // before their sounds can be read.
  const tables = packs.flatMap(({ sounds = {} }) => Object.values(sounds));
  const missing = (await Promise.all(tables.map((load) => load())))
    .flatMap((sounds) => Object.values(sounds))
    .filter((sound) => 'text' in sound)
    .filter(({ file }) => !recordingOf(file));
  expect(
    missing.map(({ text }) => text),
    'npm run voices records them',
  ).toEqual([]);
});
