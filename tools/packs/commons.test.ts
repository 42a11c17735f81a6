/*
 * Splits sixteen made-up levels with findCommons and checks what lands in which pack. Each thing
 * in them is shared by a different number of levels, so both thresholds and the check for equal
 * pictures come into play.
 */
import { expect, test } from 'vitest';
import type { Sound } from '../../src/stage/audio';
import { findCommons } from './commons';
import type { Needs } from './needs';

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

test('a level finds all that it needs in its own pack and in common ones; the first one stands alone', () => {
  const levels = new Map(Array.from({ length: 16 }, (_, i) => [`level${i}`, needsOf(i)]));
  const { parts, of } = findCommons(levels, 'level3');
  const named = ({ drawings, sounds, letters }: Needs) => [
    ...drawings.map(([name, { svg }]) => `${name}: ${svg}`),
    ...sounds.map(({ file }) => file),
    ...letters,
  ];
  const held = (id: string) => named(parts.get(id) ?? (levels.get(id) as Needs));
  // All 16 levels ask for these, more than the 10 needed. The sun is asked for as often, but its
  // three versions differ.
  expect(held('usual').sort()).toEqual(['pop', 'star: star', '的']);
  // Without level3, seven levels play here, so at least four must share a thing. The star and pop
  // are already taken out by then.
  expect(held('backdrop-sea').sort()).toEqual(['backdrop-sea: backdrop-sea', 'crab: crab']);
  expect(of.level3).toBeUndefined();
  levels.forEach((needs, id) => {
    const all = [id, ...(of[id] ?? [])].flatMap(held);
    // Sorted lists, not sets: a thing packed twice would fail too.
    expect(all.sort()).toEqual(named(needs).sort());
  });
});
