// How many pictures a second a machine without a graphics chip shows.
import type { Browser } from 'playwright-core';
import type { MainRoot } from '../src/Game/MainRoot';
import { line } from './figures';
import { see } from './visitor';

/** What is looked at, and the mode whose first level it is. */
const scenes: Record<string, number | null> = { menu: null, story: 2, room: 0, 'word grid': 4 };

/** With the processor as it is, and slowed four times. */
export async function frames(browser: Browser, address: string): Promise<void> {
  for (const [what, mode] of Object.entries(scenes)) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.addInitScript(() => localStorage.setItem('personalInfo', '1'));
    await page.goto(`${address}?renderer=canvas`);
    await see(page, 'startBtnAni');
    if (mode !== null) {
      await page.evaluate(async (mode) => {
        await (Reflect.get(globalThis, 'mainRoot') as MainRoot).levelSystem.open(mode, 1);
      }, mode);
    }
    await page.waitForTimeout(1500);
    const wire = await page.context().newCDPSession(page);
    for (const [rate, words, bar] of [
      [1, '', '50'],
      [4, ', four times slower', '30'],
    ] as const) {
      await wire.send('Emulation.setCPUThrottlingRate', { rate });
      const perSecond = await page.evaluate(async () => {
        const start = performance.now();
        let [now, count] = [start, 0];
        for (; now - start < 3000; count++) {
          now = await new Promise<number>((shown) => requestAnimationFrame(shown));
        }
        return (count * 1000) / (now - start);
      });
      line(`Frames a second, ${what}${words}`, perSecond.toFixed(0), bar, 'at least');
    }
    await page.close();
  }
}
