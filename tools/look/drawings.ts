// The drawings of the game for pictures of scenes: each is made when a scene asks for it, and kept.
import { type ChildProcess, fork } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import type { Drawing } from '../../art/pictures/svg';
import { keepFile } from '../keep';
import { root } from '../root';
import { Program } from './program';

/** What a scene has to know of a drawing before it is drawn. */
export interface Drawn extends Omit<Drawing, 'svg'> {
  hash: string;
}
/** That a drawing does not exist is known too. */
export type Known = Drawn | { error: string };

/** Asks what is known of some drawings, or for a picture of one in a file. */
export interface Order {
  folder: string;
  names: string[];
  picture?: { file: string; pixels: number };
}
type Answer = { known: Known[] } | { error: string };

/** All that a level has asked for so far, and the artist who knew it. */
interface Asked {
  edition: string;
  known: Record<string, Known>;
}

const kept = `${root}built/looks/kept/`;
const fileOf = (folder: string) => `${kept}${folder.replaceAll('/', '-') || 'shell'}.json`;

export class Drawings {
  private readonly program = new Program('tools/look/artist.ts', { ssr: true });
  private edition = '';
  private artist: ChildProcess | null = null;
  private earlier: Promise<unknown> = Promise.resolve();
  private readonly asked = new Map<string, Promise<Asked>>();
  private readonly changed = new Set<string>();

  private get artistFile(): string {
    return `${kept}artist-${this.edition}.mjs`;
  }

  /** Called before each look: what was drawn otherwise until now is forgotten. */
  async refresh(): Promise<void> {
    const code = await this.program.code();
    const edition = createHash('md5').update(code).digest('hex').slice(0, 12);
    if (edition === this.edition) return;
    this.close();
    this.asked.clear();
    this.edition = edition;
    keepFile(this.artistFile, Buffer.from(code));
  }

  private askedBy(folder: string): Promise<Asked> {
    const asked = this.asked.get(folder) ?? this.remember(folder);
    this.asked.set(folder, asked);
    return asked;
  }

  private async remember(folder: string): Promise<Asked> {
    const file = fileOf(folder);
    const { edition } = this;
    if (!existsSync(file)) return { edition, known: {} };
    const asked: Asked = JSON.parse(readFileSync(file, 'utf8'));
    if (asked.edition === edition) return asked;
    // It will want much the same again, and one question is answered sooner than two hundred.
    const names = Object.keys(asked.known);
    const answers = await this.ask({ folder, names });
    this.changed.add(folder);
    return { edition, known: Object.fromEntries(names.map((name, i) => [name, answers[i]])) };
  }

  async allOf(folder: string): Promise<Record<string, Known>> {
    return (await this.askedBy(folder)).known;
  }

  async find(folder: string, name: string): Promise<Known> {
    const known = await this.allOf(folder);
    if (!known[name]) {
      [known[name]] = await this.ask({ folder, names: [name] });
      this.changed.add(folder);
    }
    return known[name];
  }

  /** Called after each look, so that the next one need not ask again. */
  async keep(): Promise<void> {
    for (const folder of this.changed) {
      keepFile(fileOf(folder), Buffer.from(JSON.stringify(await this.askedBy(folder))));
    }
    this.changed.clear();
  }

  async picture(folder: string, name: string, pixels: number): Promise<[Drawn, Buffer]> {
    const drawn = await this.find(folder, name);
    if ('error' in drawn) throw new Error(drawn.error);
    const file = `${kept}pictures/${drawn.hash}-${pixels}.png`;
    if (!existsSync(file)) await this.ask({ folder, names: [name], picture: { file, pixels } });
    return [drawn, readFileSync(file)];
  }

  /** One after the other, so that it is known which one has ended the process. */
  private ask(order: Order): Promise<Known[]> {
    const answer = this.earlier.then(() => this.askNow(order));
    this.earlier = answer.catch(() => {});
    return answer;
  }

  private askNow(order: Order): Promise<Known[]> {
    this.artist ??= fork(this.artistFile, { cwd: root, execArgv: [] });
    const { artist } = this;
    return new Promise((resolve, reject) => {
      const broken = () => {
        this.artist = null;
        const [name, ...others] = order.names;
        const which = others.length > 0 ? 'a picture' : `picture "${name}"`;
        reject(new Error(`${which}: the drawing library breaks on it`));
      };
      artist.once('exit', broken);
      artist.once('message', (answer: Answer) => {
        artist.off('exit', broken);
        if ('error' in answer) reject(new Error(answer.error));
        else resolve(answer.known);
      });
      artist.send(order);
    });
  }

  close(): void {
    this.artist?.removeAllListeners('exit');
    this.artist?.kill();
    this.artist = null;
  }
}
