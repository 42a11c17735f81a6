// A second game with copies of today's levels in the places of those to come, for measurements.
import { execFileSync } from 'node:child_process';
import {
  cpSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { basename, dirname } from 'node:path';
import { copied, modelOf } from './commons';
import { root } from './game';

const left = new Set(['.git', 'node_modules', 'built', 'dist']);

/** Every name and place that no two levels may share gets the copy's number. */
function renamed(file: string, id: string, copy: number): string {
  const source = readFileSync(file, 'utf8').replaceAll(`'${id}'`, `'${copied(id, copy)}'`);
  if (!/\/(record|tables\/\w+)\.ts$/.test(file)) return source;
  return source
    .replace(/\b(name|level|gameAloneBundle): '(\w+)'/g, (found, key, name) =>
      modelOf(name) === name ? `${key}: '${copied(name, copy)}'` : found,
    )
    .replace(/places: \{.*?\}/gs, (places) =>
      places.replace(/\d+/g, (place) => `${copy * 1000 + Number(place)}`),
    );
}

/** The folders and tables that are levels, one after the other family. */
function levelFiles(game: string): string[] {
  const levels = `${game}src/levels/`;
  return readdirSync(levels, { recursive: true, encoding: 'utf8' })
    .filter((file) => /^\w+\/(\w+\/record|tables\/\w+)\.ts$/.test(file))
    .map((file) => levels + file.replace(/\/record\.ts$/, ''))
    .sort();
}

/** Families keep what a command worked out for their levels in files of their own. */
function copyFindings(family: string, id: string, copy: string): void {
  for (const name of readdirSync(family).filter((one) => one.endsWith('.json'))) {
    const findings = JSON.parse(readFileSync(`${family}/${name}`, 'utf8'));
    if (!(id in findings)) continue;
    findings[copy] = findings[id];
    writeFileSync(`${family}/${name}`, JSON.stringify(findings));
  }
}

/** Writes the game with that many levels into a folder of its own. A fresh one has no packs yet. */
export function gameWithCopies(game: string, levels: number, { isFresh = false } = {}): void {
  rmSync(game, { recursive: true, force: true });
  for (const name of readdirSync(root).filter((one) => !left.has(one))) {
    cpSync(root + name, game + name, { recursive: true });
  }
  symlinkSync(`${root}node_modules`, `${game}node_modules`);
  // Packs that were made before are found by what they hold.
  mkdirSync(`${game}built`);
  for (const kept of isFresh ? [] : ['packs', 'fonts']) {
    mkdirSync(`${root}built/${kept}`, { recursive: true });
    symlinkSync(`${root}built/${kept}`, `${game}built/${kept}`);
  }
  const models = levelFiles(game);
  for (let i = models.length; i < levels; i++) {
    const model = models[i % models.length];
    const copy = Math.floor(i / models.length);
    const id = basename(model, '.ts');
    const target = model.replace(new RegExp(`${id}(\\.ts)?$`), `${copied(id, copy)}$1`);
    cpSync(model, target, { recursive: true });
    const files = model.endsWith('.ts')
      ? [target]
      : readdirSync(target).map((file) => `${target}/${file}`);
    for (const file of files) writeFileSync(file, renamed(file, id, copy));
    copyFindings(dirname(dirname(model)), id, copied(id, copy));
  }
  // Longer names break some lines anew.
  execFileSync('npx', ['biome', 'format', '--write', 'src'], { cwd: game, stdio: 'ignore' });
}
