// Code of the game in one file, made anew when one of its files has changed.
import { readdirSync, statSync } from 'node:fs';
import { build, type Rolldown } from 'vite';
import { root } from '../game';

interface Options {
  /** Packages that stay apart, and where the program finds them. */
  apart?: Record<string, string>;
  /** For Node in place of the browser. */
  ssr?: boolean;
}

const changedAt = (file: string): number => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

export class Program {
  private files: string[] = [];
  private state = '';
  private made: Promise<string> | null = null;

  constructor(
    private readonly entry: string,
    private readonly options: Options = {},
  ) {}

  /** New files matter too: some are found by their names. */
  private stateNow(): string {
    const names = readdirSync(`${root}src`, { recursive: true });
    return [...names.sort(), ...this.files.map(changedAt)].join();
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
    return output[0].code;
  }
}
