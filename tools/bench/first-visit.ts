/*
 * Plays a newcomer on a slow line and prints what has come over the wire by the consent panel and
 * by the main menu. A listener adds up answers while the visit goes on, and the reports read those
 * running sums. Bytes, requests and seconds are never reset, so the menu's figures include the
 * panel's.
 */
import type { Browser } from 'playwright-core';
import { see, touch } from '../visitor';
import { kilobytes, line } from './figures';

/** Latency in ms, throughput in bytes a second. */
const phoneLine = {
  offline: false,
  latency: 150,
  downloadThroughput: 200_000,
  uploadThroughput: 100_000,
};

/** What a newcomer's browser fetches until it shows something to press. */
export async function firstVisit(
  browser: Browser,
  address: string,
  bars: { panel?: string; menu: string },
): Promise<void> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  let [bytes, requests] = [0, 0];
  page.on('response', async (answer) => {
    // Sizes can fail to arrive, for instance when a request is cut off; such an answer is left out
    // instead of ending the run.
    const size = await answer
      .request()
      .sizes()
      .catch(() => null);
    if (!size || answer.url().includes('/music/')) return;
    requests++;
    bytes += size.responseBodySize + size.responseHeadersSize;
  });
  const wire = await page.context().newCDPSession(page);
  // The slow line has to be set before the page is opened, or the first answers would come at full
  // speed.
  await wire.send('Network.emulateNetworkConditions', phoneLine);
  const start = performance.now();
  await page.goto(address);
  const report = async (words: string, bar?: string) => {
    if (!bar) return;
    // Taken before the wait below, so that this pause is not in the time printed.
    const seconds = ((performance.now() - start) / 1000).toFixed(1);
    // Answers are counted a moment after they have come.
    await page.waitForTimeout(300);
    line(`First visit ${words}, ${requests} requests, ${seconds} s`, kilobytes(bytes), bar);
  };
  await see(page, 'Personal');
  await report('to the consent panel', bars.panel);
  await touch(page, 'Personal/window/checkNode');
  await touch(page, 'Personal/window/commit');
  await see(page, 'startBtnAni');
  await report('to the main menu', bars.menu);
  await page.close();
}
