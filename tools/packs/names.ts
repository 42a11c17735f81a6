// Sounds and clips that scripts ask for by name. A wrong name would only be noticed in play.
import { readdirSync, readFileSync } from 'node:fs';

const patterns = {
  sound: /\b(?:sound|playSound)(?:\(|: )'([^']+)'/g,
  clip: /\b(?:play|loop)\([^(),]+, '([^']+)'\)|\bplayAnimation\('([^']+)'\)|\b(?:clip|idle): '([^']+)'/g,
};
type Kind = keyof typeof patterns;

const isScript = (file: string) => /(?<!\.test|^play)\.ts$/.test(file);

/** Fails with the file and the name when a script of a folder asks for what is not there. */
export function checkNames(folder: string, isKnown: Record<Kind, (name: string) => boolean>): void {
  for (const file of readdirSync(folder).filter(isScript)) {
    const source = readFileSync(`${folder}/${file}`, 'utf8');
    for (const kind of Object.keys(patterns) as Kind[]) {
      for (const [, ...groups] of source.matchAll(patterns[kind])) {
        const name = groups.find((group) => group !== undefined) ?? '';
        if (!isKnown[kind](name)) throw new Error(`${file}: there is no ${kind} "${name}"`);
      }
    }
  }
}
