// Takes pictures of scenes, each as soon as it can be seen.
import type { Browser, Page } from 'playwright-core';
import type { Looked, LookOrder } from '../../src/host/look';
import { openBrowser } from '../browser';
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

interface Set {
  page: Page;
  size: Size;
  seen: Seen;
}

export class Studio {
  private readonly site = new Site();
  private address = '';
  private browser: Promise<Browser> | null = null;
  private readonly free: Set[] = [];
  private readonly busy = new Map<Set, (error: Error) => void>();

  /** Everything that is shown from now on is as it lies in the folders now. */
  async refresh(): Promise<void> {
    this.browser ??= openBrowser();
    this.browser.catch(() => {
      this.browser = null;
    });
    this.address ||= await this.site.open();
    await Promise.all([this.browser, this.site.refresh()]);
    await this.clear();
  }

  private async open(size: Size): Promise<Set> {
    const at = this.free.findIndex(
      (one) => one.size.width === size.width && one.size.height === size.height,
    );
    if (at >= 0) return this.free.splice(at, 1)[0];
    const browser = await (this.browser ?? Promise.reject(new Error('refresh comes first')));
    // Phones show several pixels where a page counts one.
    const page = await browser.newPage({
      viewport: size,
      deviceScaleFactor: size.width < 500 ? 2 : 1,
    });
    const set: Set = { page, size, seen: () => {} };
    await page.exposeFunction('shoot', (words: string, picture: string) =>
      set.seen({ words, image: Buffer.from(picture.slice(picture.indexOf(',') + 1), 'base64') }),
    );
    page.on('pageerror', (error) => this.busy.get(set)?.(error));
    page.on('crash', () => this.busy.get(set)?.(new Error('the page has crashed')));
    await page.goto(this.address);
    return set;
  }

  async look(order: LookOrder, size: Size, seen: Seen): Promise<Looked> {
    const set = await this.open(size);
    set.seen = seen;
    const broken = new Promise<Looked>((resolve) => {
      this.busy.set(set, ({ message }) => resolve({ plays: [], isOver: true, error: message }));
    });
    const looked = await Promise.race([set.page.evaluate((it) => window.look(it), order), broken]);
    this.busy.delete(set);
    if (looked.isOver) await set.page.close();
    else this.free.push(set);
    return looked;
  }

  /** Which levels there are, list by list in the order of play. */
  async lists(): Promise<Record<string, string[]>> {
    const set = await this.open({ width: 375, height: 667 });
    this.free.push(set);
    return set.page.evaluate(() => window.lists());
  }

  /** Ends what is being looked at, and forgets pages with older code. */
  async clear(): Promise<void> {
    const pages = [...this.busy.keys(), ...this.free.splice(0)].map(({ page }) => page.close());
    for (const end of this.busy.values()) end(new Error('given up'));
    this.busy.clear();
    await Promise.all(pages);
    await this.site.drawings.keep();
  }

  async close(): Promise<void> {
    await this.clear();
    await (await this.browser)?.close();
    this.site.close();
  }
}
