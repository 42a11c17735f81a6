// Names under which the game finds prefabs, scenes and sounds. The index of all of them is part of
// the first download; what they hold comes when it is asked for, one pack a folder.
import type { Sound } from './audio';
import { Latest } from './latest';
import type { NodeData } from './scene';
import { every } from './time';

type Load<T> = () => Promise<T>;

/** What one folder gives. Its pictures, letters and sounds come as one file named after it. */
export interface Pack {
  id: string;
  /** Other packs that it can't do without, and that others need as well. */
  commons?: string[];
  /** By bundle and path, such as "normalMode/Level/Level_10". */
  prefabs?: Record<string, Load<NodeData>>;
  /** By bundle and name, such as "hall/hall". */
  scenes?: Record<string, Load<NodeData[]>>;
  /** Tables of clips, by the bundle that gives them its name. */
  sounds?: Record<string, Load<Record<string, Sound>>>;
  /** Characters that it shows and that stand in no file of its own; asked for by the build. */
  letters?: Load<string>;
  /** Only the last few of these stay in memory: an evening has many levels. */
  isPassing?: boolean;
}

/** The one that is played, the next one, and one to go back to. */
const mostPassing = 3;

/** The host half fetches packs, and returns what gives their memory back. */
export type FetchPack = (id: string, progress: (share: number) => void) => Promise<() => void>;

/** When nothing at all comes for so many seconds, code that was asked for will not come either. */
const patience = 15;

export class Silence extends Error {}

type Progress = (finished: number, total: number) => void;

interface Item {
  pack: string;
  load: Load<unknown>;
}

const within = (bundle: string, path: string) => `${bundle}/${path}`;

export class Bundle {
  /** The clips, once the bundle is loaded. */
  readonly sounds = new Map<string, Sound>();

  constructor(readonly name: string) {}

  loadPrefab(path: string): Promise<NodeData> {
    return bundles.item<NodeData>('prefab', within(this.name, path));
  }

  loadScene(name: string): Promise<NodeData[]> {
    return bundles.item<NodeData[]>('scene', within(this.name, name));
  }

  /** Loads everything below a path ahead of its use. */
  async loadFolder(path: string, progress: Progress = () => {}): Promise<void> {
    const start = path ? within(this.name, path) : this.name;
    const names = bundles.names('prefab').filter((name) => name.startsWith(`${start}/`));
    let finished = 0;
    progress(finished, names.length);
    for (const name of names) {
      await bundles.item('prefab', name);
      progress(++finished, names.length);
    }
  }

  async preloadScene(name: string, progress: Progress = () => {}): Promise<void> {
    const total = 100;
    await bundles.item('scene', within(this.name, name), (share) =>
      progress(Math.round(share * total), total),
    );
    progress(total, total);
  }
}

class Bundles {
  fetchPack: FetchPack = async () => () => {};
  /** Loads under way. A stepped clock waits for them, or two runs would differ. */
  loading = 0;
  /** Code that was asked for and never came. A page can't ask for it again. */
  private lacking = 0;
  /** Grows with everything that comes. */
  private signs = 0;
  private readonly items = { prefab: new Map<string, Item>(), scene: new Map<string, Item>() };
  private readonly clips = new Map<string, Item[]>();
  private readonly known = new Set<string>();
  private readonly loaded = new Map<string, Bundle>();
  private readonly passing = new Set<string>();
  /** The pack of the level on the screen, which stays whatever else comes. */
  private standing = '';
  private readonly packs = new Latest(
    mostPassing,
    (id) => this.passing.has(id) && id !== this.standing,
  );
  private readonly commonsOf = new Map<string, string[]>();
  /** One that all need, and one a place. */
  private readonly commons = new Latest(
    mostPassing + 1,
    (id) => !this.commonsOf.get(this.standing)?.includes(id),
  );

  define(pack: Pack): void {
    const add = (kind: 'prefab' | 'scene', table: Record<string, Load<unknown>> = {}) => {
      for (const [name, load] of Object.entries(table)) {
        if (this.items[kind].has(name)) throw new Error(`${kind} "${name}" is there twice`);
        this.items[kind].set(name, { pack: pack.id, load });
        this.known.add(name.split('/')[0]);
      }
    };
    if (pack.isPassing) this.passing.add(pack.id);
    if (pack.commons) this.commonsOf.set(pack.id, pack.commons);
    add('prefab', pack.prefabs);
    add('scene', pack.scenes);
    for (const [bundle, load] of Object.entries(pack.sounds ?? {})) {
      this.known.add(bundle);
      this.clips.set(bundle, [...(this.clips.get(bundle) ?? []), { pack: pack.id, load }]);
    }
  }

  names(kind: 'prefab' | 'scene'): string[] {
    return [...this.items[kind].keys()];
  }

  /** The loaded bundle of that name; never starts a load. */
  get(name: string): Bundle | undefined {
    return this.loaded.get(name);
  }

  /**
   * Fetches what a bundle holds of clips; its prefabs and scenes come when they are asked for. Levels
   * can share one: with the name of a level's prefab only that level's clips come.
   */
  load(name: string, prefab = ''): Promise<Bundle> {
    return this.counted(this.loadBundle(name, this.items.prefab.get(prefab)?.pack));
  }

  private async loadBundle(name: string, owner?: string): Promise<Bundle> {
    const ready = this.loaded.get(name);
    if (ready && !owner) return ready;
    if (!this.known.has(name)) throw new Error(`no bundle "${name}"`);
    const sources = (this.clips.get(name) ?? []).filter(({ pack }) => !owner || pack === owner);
    const clips: [string, Sound][] = [];
    for (const { pack, load } of sources) {
      const [table] = await Promise.all([
        this.code(load as Load<Record<string, Sound>>),
        this.fetch(pack),
      ]);
      clips.push(...Object.entries(table));
    }
    const bundle = this.loaded.get(name) ?? new Bundle(name);
    for (const [clip, sound] of clips) bundle.sounds.set(clip, sound);
    this.loaded.set(name, bundle);
    return bundle;
  }

  /** That prefab is on the screen now, until another one is. */
  stand(prefab: string): void {
    this.standing = this.items.prefab.get(prefab)?.pack ?? '';
  }

  item<T>(
    kind: 'prefab' | 'scene',
    name: string,
    progress: (share: number) => void = () => {},
  ): Promise<T> {
    return this.counted(this.loadItem<T>(kind, name, progress));
  }

  private async counted<T>(load: Promise<T>): Promise<T> {
    this.loading++;
    try {
      return await load;
    } finally {
      this.loading--;
    }
  }

  private async loadItem<T>(
    kind: 'prefab' | 'scene',
    name: string,
    progress: (share: number) => void,
  ): Promise<T> {
    const item = this.items[kind].get(name);
    if (!item) throw new Error(`no ${kind} "${name}"`);
    const [data] = await Promise.all([this.code(item.load), this.fetch(item.pack, progress)]);
    return data as T;
  }

  get lacksCode(): boolean {
    return this.lacking > 0;
  }

  /** Browsers wait for a script for ever; this does not. */
  code<T>(load: Load<T>): Promise<T> {
    let [seen, quiet] = [this.signs, 0];
    return new Promise((resolve, reject) => {
      const watch = every(1, () => {
        quiet = this.signs === seen ? quiet + 1 : 0;
        seen = this.signs;
        if (quiet < patience) return;
        this.lacking++;
        watch.cancel();
        reject(new Silence(`code that says nothing for ${patience} s`));
      });
      load()
        .then(resolve, reject)
        .finally(() => {
          this.signs++;
          if (quiet >= patience) this.lacking--;
          watch.cancel();
        });
    });
  }

  /** Gets a prefab ready that may soon be needed. No clock waits for it, and a failure is tried again. */
  prefabAhead(name: string): void {
    this.loadItem('prefab', name, () => {}).catch(() => {});
  }

  /** Gets a pack ready before its use. Whoever needs one that failed asks again. */
  fetchAhead(id: string): void {
    this.counted(this.fetch(id)).catch(() => {});
  }

  private async fetch(id: string, progress: (share: number) => void = () => {}): Promise<void> {
    const heard = (share: number) => {
      this.signs++;
      progress(share);
    };
    await Promise.all([
      this.packs.load(id, () => this.fetchPack(id, heard)),
      ...(this.commonsOf.get(id) ?? []).map((common) =>
        this.commons.load(common, () => this.fetchPack(common, () => this.signs++)),
      ),
    ]);
  }
}

export const bundles = new Bundles();
