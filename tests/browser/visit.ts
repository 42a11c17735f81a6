// What every test in a real browser begins with: the built game on an address, and Chromium.
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { openBrowser } from '../../tools/browser';
import { testSite } from '../../tools/site';
import { serveFolder } from '../../tools/static';

interface Visit {
  address: string;
  browser: Browser;
}

/** Both are there while the tests of the file run. */
export function visitGame(): Visit {
  const visit = {} as Visit;
  let close = () => {};
  beforeAll(async () => {
    const site = await serveFolder(testSite);
    close = site.close;
    visit.address = site.address;
    visit.browser = await openBrowser();
  });
  afterAll(async () => {
    await visit.browser?.close();
    close();
  });
  return visit;
}
