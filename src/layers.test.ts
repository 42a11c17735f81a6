// Who may know whom. Tests may know everything.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';
import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';

/** What the modules of a folder may import beside their own; a longer name counts before a shorter one. */
const layers: Record<string, string> = {
  sdk: '',
  stage: '',
  view: 'stage',
  engines: 'stage sdk',
  XqModuleRes: 'stage engines',
  OppoScripts: 'stage engines XqModuleRes',
  OvScripts: 'stage engines XqModuleRes',
  realName: 'stage engines XqModuleRes',
  'Game/Obj': 'stage engines',
  kit: 'stage engines XqModuleRes Game/Obj',
  'levels/known': 'levels/record',
  'levels/record': 'stage',
  Game: 'stage engines XqModuleRes OvScripts kit Game/Obj levels/known levels/record',
  levels: 'stage engines XqModuleRes kit Game Game/Obj levels/known levels/record play',
  scenes: 'stage engines XqModuleRes OppoScripts OvScripts realName Game Game/Obj',
};

const root = dirname(fileURLToPath(import.meta.url));
/**
 * Longer names first, so that a file in `Game/Obj` is not taken for one of `Game`.
 */
const names = Object.keys(layers).sort((a, b) => b.length - a.length);
/**
 * A folder without an entry goes by its first part, which puts it on no list of allowed layers but
 * leaves it unchecked itself.
 */
const layerOf = (file: string) =>
  names.find((name) => file.startsWith(`${name}/`) || file === name) ?? file.split('/')[0];

/** Tables of contents name what is fetched later, wherever it lies. */
const isContents = (file: string) => file.endsWith('/pack.ts');

function importsOf(file: string): string[] {
  const text = readFileSync(join(root, file), 'utf8');
  // For a table of contents only `from` counts, so its `import()` calls are left out.
  const named = isContents(file)
    ? /\bfrom '(\.[^']+)'/g
    : /\b(?:from |import\(|import )'(\.[^']+)'/g;
  // Paths become relative to the root, without an ending: '../stage/node' in `kit/person.ts` gives
  // `stage/node`.
  return [...text.matchAll(named)].map(([, path]) => normalize(join(dirname(file), path)));
}

const modules = readdirSync(root, { recursive: true, encoding: 'utf8' })
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => /(?<!\.test)\.ts$/.test(file));

test('no layer imports one above it', () => {
  const files = modules.filter((file) => layerOf(file) in layers);
  const faults = files.flatMap((file) => {
    // Without the ending a single module such as `levels/known.ts` matches its own entry instead
    // of `levels`.
    const own = layerOf(file.replace(/\.ts$/, ''));
    const allowed = [own, ...layers[own].split(' ')];
    // Paths that lead out of the root, such as those to the pictures, are not judged.
    return importsOf(file)
      .filter((path) => !path.startsWith('..') && !allowed.includes(layerOf(path)))
      .map((path) => `${file} imports ${path}`);
  });
  // Keeps the test from passing because hardly any files were found.
  expect(files.length).toBeGreaterThan(names.length);
  expect(faults).toEqual([]);
});

/** A class and its parts may know each other; a longer circle is a knot that nobody can take apart. */
test('no three modules hang in a circle', () => {
  const graph = new Map(
    modules.map((file) => {
      // Whole `import type` and `export type` statements are cut out first, as they are gone at
      // run time and tie no modules together.
      const text = readFileSync(join(root, file), 'utf8').replace(
        /(import|export) type [^;]+;/g,
        '',
      );
      const paths = [...text.matchAll(/\bfrom '(\.[^']+)'/g)];
      // The ending is put back so that the paths match the keys of the graph. What is no module
      // finds no entry there and leads nowhere.
      return [file, paths.map(([, path]) => `${normalize(join(dirname(file), path))}.ts`)];
    }),
  );
  // The start is not in the result unless some way leads back to it, and that is how a circle is
  // recognized below. Names already found are not queued again, so the walk ends in spite of
  // circles.
  const reach = (from: string): Set<string> => {
    const found = new Set<string>();
    const left = [from];
    for (let file = left.pop(); file; file = left.pop()) {
      for (const next of graph.get(file) ?? []) {
        if (!found.has(next)) left.push(next);
        found.add(next);
      }
    }
    return found;
  };
  const reached = new Map(modules.map((file) => [file, reach(file)]));
  // For each module on a circle, gathers all that it reaches and that reach it. Two that import
  // each other give a list of 2 and pass; a → b → c → a gives 3 and fails.
  const circles = modules
    .filter((file) => reached.get(file)?.has(file))
    .map((file) =>
      modules.filter((one) => reached.get(file)?.has(one) && reached.get(one)?.has(file)),
    );
  expect(circles.filter(({ length }) => length > 2)).toEqual([]);
});
