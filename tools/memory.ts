// What was worked out from files stays true until one of them changes, also for the next command.
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { relative } from 'node:path';
import { keepFile } from './keep';

interface Finding<T> {
  /** Can be written as JSON. */
  value: T;
  /** Whole paths of all files that it depends on. */
  files: Iterable<string>;
}
/** `given` is what it depends on besides files. */
export type Remember = <T>(
  name: string,
  given: unknown,
  find: () => Promise<Finding<T>>,
) => Promise<T>;

interface Note {
  given: string;
  files: string[];
  hash: string;
  value: unknown;
}

/** For as long as the files are as they were at its start: later ones ask for a new memory. */
export function memory(root: string): Remember {
  const start = Date.now();
  const hashes = new Map<string, string>();
  const hashOf = (file: string): string => {
    const hash =
      hashes.get(file) ??
      (existsSync(root + file)
        ? createHash('md5')
            .update(readFileSync(root + file))
            .digest('base64')
        : '');
    hashes.set(file, hash);
    return hash;
  };
  const hashOfAll = (files: string[]) =>
    createHash('md5').update(files.map(hashOf).join()).digest('hex');

  return async (name, given, find) => {
    const path = `${root}built/known/${name}.json`;
    const givenNow = createHash('md5').update(JSON.stringify(given)).digest('hex');
    if (existsSync(path)) {
      const note = JSON.parse(readFileSync(path, 'utf8')) as Note;
      if (note.given === givenNow && note.hash === hashOfAll(note.files)) {
        return note.value as Awaited<ReturnType<typeof find>>['value'];
      }
    }
    const { value, files: found } = await find();
    const files = [...found].map((file) => relative(root, file)).sort();
    // What changed while it was read may have been read before.
    const isSure = files.every(
      (file) => existsSync(root + file) && statSync(root + file).mtimeMs < start,
    );
    if (isSure) {
      const note: Note = { given: givenNow, files, hash: hashOfAll(files), value };
      keepFile(path, Buffer.from(JSON.stringify(note)));
    }
    return value;
  };
}
