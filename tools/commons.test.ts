/*
 * Checks how findCommons spreads the needs of sixteen made-up levels over packs. Even and odd
 * numbers give two backdrops, and small helpers build the drawings and sounds. The test compares
 * the two kinds of common pack with fixed lists, then puts together the three packs of each level
 * and looks for gaps and repeats.
 */
import { expect, test } from 'vitest';
import type { Sound } from '../src/stage/audio';
import { findCommons } from './commons';
import type { Needs } from './needs';

/**
 * The picture's text is its name unless given, so held() shows a plain star as "starstar".
 */
const drawing = (name: string, svg = name): Needs['drawings'][number] => [
  name,
  { svg, width: 1, height: 1 },
];
const sound = (file: string) => ({ name: file, file, seconds: 1 }) as Sound & { name: string };

/** Two places with eight levels each; the same star everywhere, and a sun that looks different here and there. */
const needsOf = (i: number): Needs => ({
  drawings: [
    drawing(i % 2 ? 'backdrop-sea' : 'backdrop-hill'),
    drawing('star'),
    drawing('sun', `sun ${i % 3}`),
    drawing(`own-${i}`),
    ...(i % 2 ? [drawing('crab')] : []),
  ],
  sounds: [sound('pop'), sound(`noise-${i}`)],
  letters: ['的', String.fromCodePoint(0x5000 + i)],
  bookLetters: [],
});

test('a level finds all that it needs in its own pack, that of its place and that of the pages', () => {
  const levels = new Map(Array.from({ length: 16 }, (_, i) => [`level${i}`, needsOf(i)]));
  const pages: Needs = { drawings: [drawing('cup')], sounds: [], letters: ['赢'], bookLetters: [] };
  const { parts, of } = findCommons(levels, 'pages', pages);
  const held = (id: string) => {
    const { drawings, sounds, letters } = parts.get(id) as Needs;
    return [
      ...drawings.map(([name, { svg }]) => name + svg),
      ...sounds.map(({ file }) => file),
      ...letters,
    ];
  };
  // Star, pop and 的 are needed by all 16 levels, above the bar of 10. The sun is too, but its
  // three looks keep it out. Cup and 赢 are the pages' own.
  expect(held('pages').sort()).toEqual(['cupcup', 'pop', 'starstar', '的', '赢'].sort());
  // Eight levels are too few for the pages, but more than half of this place, where 5 are enough.
  expect(held('backdrop-sea').sort()).toEqual(['backdrop-seabackdrop-sea', 'crabcrab']);
  levels.forEach(({ drawings, sounds, letters }, id) => {
    const all = [...held(id), ...held(of[id]), ...held('pages')].sort();
    const needed = [
      ...drawings.map(([name, { svg }]) => name + svg),
      ...sounds.map(({ file }) => file),
      ...letters,
    ];
    expect(all).toEqual(expect.arrayContaining(needed));
    // A set drops repeats, so equal sizes mean that no thing is carried in two of the three packs.
    expect(new Set(all).size).toBe(all.length);
  });
});
