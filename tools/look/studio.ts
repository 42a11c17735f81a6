// Takes pictures of scenes, each as soon as it can be seen.
import type { Browser, Page } from 'playwright-core';
import type { Looked, LookOrder } from '../../src/host/look';
import { Site } from './site';

export interface Shot {
  words: string;
  image: Buffer;
}
export interface Size {
  width: number;
  height: number;
}
type Seen = (shot: Shot) => void;

interface View {
  page: Page;
  size: Size;
  seen: Seen;
  /** How often it has got the code of the game; each time leaves a little behind. */
  copies: number;
  /** Whether that code is of now, and free to show something. */
  isReady: boolean;
}

/** Phones show several pixels where a page counts one. */
const ratioOf = ({ width }: Size) => (width < 500 ? 2 : 1);

export class Studio {
  private readonly site = new Site();
  private address: Promise<string> | null = null;
  private free: View[] = [];
  private readonly busy = new Map<View, (error: Error) => void>();

  constructor(private readonly browser: Promise<Browser>) {}

  /** Everything that is shown from now on is as it lies in the folders now. */
  async refresh(): Promise<void> {
    for (const view of this.free) view.isReady = false;
    // A page takes as long as the code that it will show.
    const page = this.free.length > 0 ? null : this.open({ width: 750, height: 1334 });
    const [view] = await Promise.all([page, this.site.refresh()]);
    if (view) this.free.push(view);
  }

  private async open(size: Size): Promise<View> {
    this.address ??= this.site.open();
    const browser = await this.browser;
    const page = await browser.newPage({ viewport: size, deviceScaleFactor: ratioOf(size) });
    const view: View = { page, size, seen: () => {}, copies: 0, isReady: false };
    await page.exposeFunction('shoot', (words: string, picture: string) =>
      view.seen({ words, image: Buffer.from(picture.slice(picture.indexOf(',') + 1), 'base64') }),
    );
    page.on('pageerror', (error) => this.busy.get(view)?.(error));
    page.on('crash', () => this.busy.get(view)?.(new Error('the page has crashed')));
    await page.goto(await this.address);
    return view;
  }

  /** A page of that size with the game in it. */
  private async viewOf(size: Size): Promise<View> {
    const fits = (view: View) => ratioOf(view.size) === ratioOf(size);
    const at = this.free.findIndex(fits);
    const view = at < 0 ? await this.open(size) : this.free.splice(at, 1)[0];
    if (view.size.width !== size.width || view.size.height !== size.height) {
      await view.page.setViewportSize(size);
      view.size = size;
    }
    if (!view.isReady) {
      await view.page.evaluate(
        async (copy) => {
          window.game?.leave();
          window.game = await import(`${location.href}look.js?${copy}`);
        },
        ++view.copies,
      );
      view.isReady = true;
    }
    return view;
  }

  async look(order: LookOrder, size: Size, seen: Seen): Promise<Looked> {
    const view = await this.viewOf(size);
    view.seen = seen;
    const broken = new Promise<never>((_, reject) => this.busy.set(view, reject));
    const looked = view.page.evaluate((it) => window.game?.look(it), order);
    try {
      const result = (await Promise.race([looked, broken])) as Looked;
      view.isReady = !result.isOver;
      this.free.push(view);
      return result;
    } catch (error) {
      await view.page.close();
      return { plays: [], error: (error as Error).message };
    } finally {
      this.busy.delete(view);
    }
  }

  /** Which levels there are, list by list in the order of play. */
  async lists(): Promise<Record<string, string[]>> {
    const view = await this.viewOf({ width: 750, height: 1334 });
    this.free.push(view);
    return (await view.page.evaluate(() => window.game?.lists())) ?? {};
  }

  /** Ends what is still being looked at, and keeps one page for the next look. */
  async clear(): Promise<void> {
    for (const end of this.busy.values()) end(new Error('given up'));
    const isGood = ({ copies, size }: View) => copies < 20 && ratioOf(size) === 1;
    const kept = this.free.find(isGood);
    const others = this.free.filter((view) => view !== kept);
    this.free = kept ? [kept] : [];
    await Promise.all(others.map(({ page }) => page.close()));
    await this.site.drawings.keep();
  }

  async close(): Promise<void> {
    await this.clear();
    await (await this.browser)?.close();
    this.site.close();
  }
}
