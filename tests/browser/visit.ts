// What every test in a real browser begins with: the built game on an address, and Chromium.
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { openBrowser } from '../../tools/browser';
import { testSite } from '../../tools/site';
import { serveFolder } from '../../tools/static';

export interface Visit {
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

/** Collects what goes wrong on a page. What it logs while it `isExcused` does not count. */
export function troublesOf(page: Page, isExcused = () => false): string[] {
  const troubles: string[] = [];
  page.on('pageerror', ({ message }) => troubles.push(message));
  page.on('console', (line) => {
    if (line.type() === 'error' && !isExcused()) troubles.push(line.text());
  });
  return troubles;
}
