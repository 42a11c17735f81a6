// Code of the game in one file, made anew when one of its files has changed.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import type { Rolldown } from 'vite';
import { keepFile } from '../keep';
import { root } from '../root';

interface Options {
  /** Packages that stay apart, and where the program finds them. */
  apart?: Record<string, string>;
  /** For Node in place of the browser. */
  ssr?: boolean;
}

const changedAt = (file: string): number => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** What the next server finds. */
interface Kept {
  files: string[];
  state: string;
  code: string;
}

export class Program {
  private files: string[] = [];
  private state = '';
  private made: Promise<string> | null = null;
  private readonly keptFile: string;

  constructor(
    private readonly entry: string,
    private readonly options: Options = {},
  ) {
    this.keptFile = `${root}built/looks/kept/${entry.replace(/\W+/g, '-')}.json`;
    if (!existsSync(this.keptFile)) return;
    const kept: Kept = JSON.parse(readFileSync(this.keptFile, 'utf8'));
    this.files = kept.files;
    this.state = kept.state;
    this.made = Promise.resolve(kept.code);
  }

  /** New files matter too: some are found by their names. */
  private stateNow(): string {
    const names = readdirSync(`${root}src`, { recursive: true });
    const state = [this.options, ...names.sort(), ...this.files.map(changedAt)];
    return createHash('md5').update(JSON.stringify(state)).digest('hex');
  }

  /** The code as the files are now. */
  code(): Promise<string> {
    const state = this.made && this.stateNow();
    if (this.made && state === this.state) return this.made;
    this.made = this.make();
    this.made.catch(() => {
      this.made = null;
    });
    return this.made;
  }

  private async make(): Promise<string> {
    const start = Date.now();
    const { apart = {}, ssr = false } = this.options;
    // Loading it takes longer than making the code, and often nothing has to be made.
    const { build } = await import('vite');
    const made = await build({
      root,
      configFile: false,
      publicDir: false,
      logLevel: 'silent',
      build: {
        write: false,
        ssr,
        target: 'esnext',
        minify: false,
        modulePreload: false,
        reportCompressedSize: false,
        rolldownOptions: {
          input: root + this.entry,
          external: Object.keys(apart),
          preserveEntrySignatures: 'strict',
          output: { codeSplitting: false, paths: apart },
        },
      },
    });
    const [{ output }] = [made].flat() as Rolldown.RolldownOutput[];
    this.files = output[0].moduleIds.filter((file) => file.startsWith(root));
    // What was saved meanwhile may be missing.
    const isLate = this.files.some((file) => changedAt(file) >= start);
    this.state = isLate ? '' : this.stateNow();
    const { code } = output[0];
    const kept: Kept = { files: this.files, state: this.state, code };
    keepFile(this.keptFile, Buffer.from(JSON.stringify(kept)));
    return code;
  }
}
