/** Fetches a thing and returns what gives its memory back. */
type Fetch = () => Promise<() => void>;

/** Fetches each thing once, and keeps only those asked for last. */
export class Latest {
  /** In the order of their last use. */
  private readonly things = new Map<string, Promise<() => void>>();

  constructor(
    private readonly most: number,
    /** Those that always stay are not counted. */
    private readonly passes: (name: string) => boolean = () => true,
  ) {}

  /** A failed one is fetched again when it is needed again. */
  async load(name: string, fetch: Fetch): Promise<void> {
    const thing = this.things.get(name) ?? fetch();
    thing.catch(() => {
      if (this.things.get(name) === thing) this.things.delete(name);
    });
    this.things.delete(name);
    this.things.set(name, thing);
    await thing;
    const passing = [...this.things.keys()].filter(this.passes);
    for (const old of passing.slice(0, -this.most)) {
      this.things.get(old)?.then(
        (forget) => forget(),
        () => {},
      );
      this.things.delete(old);
    }
  }
}
