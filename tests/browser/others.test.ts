// The way of a newcomer in other browsers than Chromium: first start, consent, menu, a won level.
import { readdirSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { afterAll, beforeAll, test } from 'vitest';
import { testSite } from '../../tools/site';
import { serveFolder } from '../../tools/static';
import { type OtherBrowser, openFirefox, openWebKit, type Place } from '../../tools/webdriver';

/** Runs before all else on the page. What it notes stays also when the page is loaded anew. */
function watch(): void {
  const note = (trouble: unknown) => {
    sessionStorage.troubles = `${sessionStorage.troubles ?? ''}${trouble}\n`;
  };
  const failed = ({ message, target }: ErrorEvent) =>
    note(message ?? `${(target as Element).outerHTML} has not come`);
  addEventListener('error', failed, true);
  addEventListener('unhandledrejection', ({ reason }) => note(reason));
  const { error } = console;
  console.error = (...words) => {
    note(words.join(' '));
    error(...words);
  };
}

/** Lets the browser read code that the page has not asked for. */
async function readCode(files: string[]): Promise<void> {
  // The tests themselves put something else in the place of a plain import.
  const read = new Function('file', 'return import(file)');
  await Promise.all(files.map((file) => read(new URL(`assets/${file}`, location.href).href)));
}

let site: Awaited<ReturnType<typeof serveFolder>>;
beforeAll(async () => {
  site = await serveFolder(testSite, `<script>(${watch})()</script>`);
});
afterAll(() => site.close());

/** A player who looks before each move, and makes it again when nothing has come of it. */
class Newcomer {
  constructor(private readonly browser: OtherBrowser) {}

  /** Whatever goes wrong on the page ends the visit. */
  async see(name: string): Promise<Place | null> {
    const [place, troubles] = await this.browser.run(
      (path) => [window.tessarin?.where(path) ?? null, sessionStorage.troubles] as const,
      name,
    );
    if (troubles) throw new Error(troubles);
    return place;
  }

  /** Presses a thing, or carries it to a goal or so many pixels below it, until the next thing is there. */
  async move(name: string, next: string, goal = name, below = 0): Promise<void> {
    for (let tries = 0; tries < 30; tries++) {
      const [from, to] = [await this.see(name), await this.see(goal)];
      if (from && to) await this.browser.drag(from, { x: to.x, y: to.y + below });
      for (let looks = 0; looks < 10; looks++) {
        if (await this.see(next)) return;
        await wait(200);
      }
    }
    throw new Error(`"${name}" never brought "${next}"`);
  }
}

test.concurrent.for([
  ['WebKit', openWebKit],
  ['Firefox', openFirefox],
] as const)(
  '%s: from the first start to a won level',
  async ([, openBrowser], { onTestFinished }) => {
    const browser = await openBrowser();
    onTestFinished(browser.close);
    await browser.open(site.address);
    const newcomer = new Newcomer(browser);
    await newcomer.move('checkNode', 'checkNode/gou');
    await newcomer.move('commit', 'startBtnAni');
    await newcomer.move('mode2', 'LevelNode');
    await newcomer.move('suo_2', 'bg', 'suo_2', 60);
    await newcomer.move('men_1', 'WinPage', 'bg');
    // Other levels may hold something that this browser does not understand.
    const code = readdirSync(`${testSite}/assets`).filter((file) => file.endsWith('.js'));
    await browser.run(readCode, code);
    await newcomer.see('WinPage');
  },
);
