// What the guide beside it offers is there.
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { places } from '../../art/pictures/places/places';
import { moons } from './hours';
import noiseSeconds from './noise-seconds.json';
import { voices } from './sounds';

const guide = readFileSync(new URL('README.md', import.meta.url), 'utf8');
/**
 * An empty or missing text still gives one empty word, which is too few for the count below.
 */
const words = (text = '') => text.trim().split(/\s+/);

/**
 * Takes only table rows whose first cell is one lowercase word, and captures the cell of names
 * after it.
 */
const noises = [...guide.split('## Noises')[1].matchAll(/^\| [a-z]+ \| (.+) \|$/gm)];

test.each([
  ['noise', noises.flatMap(([, names]) => words(names)), noiseSeconds],
  ['voice', words(/^Voices: (.+)\.$/m.exec(guide)?.[1]), voices],
  ['place with a moon', Object.keys(moons).map((name) => `backdrop-${name}`), places],
])('every %s has been made', (_, offered, made) => {
  // Guards against a guide whose layout no longer fits the patterns: an empty list would pass the
  // next check.
  expect(offered.length).toBeGreaterThan(10);
  expect(offered.filter((name) => !(name in made))).toEqual([]);
});
