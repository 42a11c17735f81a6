// Which files a program is made of, so that it is started anew only when one of them changes.
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';

/** Changes with the files and with all that they import from this project. */
export function editionOf(files: string[]): string {
  const hash = createHash('md5');
  const seen = new Set<string>();
  const visit = (file: string) => {
    if (seen.has(file) || !existsSync(file)) return;
    seen.add(file);
    const source = readFileSync(file, 'utf8');
    hash.update(file).update(source);
    const imports = /(?:^(?:import|export) (?!type )[^;']*|await import\()'(\.[^']+)'/gm;
    for (const [, path] of source.matchAll(imports)) {
      visit(resolve(dirname(file), /\.(ts|mjs|json)$/.test(path) ? path : `${path}.ts`));
    }
  };
  for (const file of files) visit(file);
  return hash.digest('hex');
}
