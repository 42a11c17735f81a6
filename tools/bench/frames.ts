// How many pictures a second a machine without a graphics chip shows.
import type { Browser, Page } from 'playwright-core';
import type { MainRoot } from '../../src/Game/MainRoot';
import type { DodgeLevel } from '../../src/levels/live/DodgeLevel';
import { see } from '../visitor';
import { line } from './figures';

interface Scene {
  /** A level by its folder; the menu without one. */
  level?: string;
  /** What happens before it is measured. */
  begin?: (page: Page) => Promise<unknown>;
  /** At least so many, with the processor as it is and slowed four times. */
  bars: [number, number];
}

/** The whole crowd of the last seconds, and a player whom nobody can touch. */
const amongAll = (page: Page) =>
  page.evaluate(() => {
    const { uiRoot } = Reflect.get(globalThis, 'mainRoot') as MainRoot;
    const found: DodgeLevel[] = [];
    uiRoot.parent?.walk(({ components }) => {
      for (const one of components) if ('game' in one) found.push(one as DodgeLevel);
    });
    const { game } = found[0];
    Object.assign(game.rules.reach, { x: 0, y: 0 });
    game.begin();
    for (let step = 0; step < 400; step++) game.update(0.1);
    // From one end of the park to the other, so that the camera moves all the time.
    game.heading = { x: 0.3, y: 0.95 };
    setInterval(() => {
      game.heading = { x: 0.3, y: game.player.y > 0 ? -0.95 : 0.95 };
    }, 1500);
  });

const scenes: Record<string, Scene> = {
  menu: { bars: [50, 30] },
  story: { level: 'level2', bars: [50, 30] },
  room: { level: 'lv00078', bars: [50, 30] },
  'word grid': { level: 'level154', bars: [50, 30] },
  'all worries of level 225': { level: 'level225', begin: amongAll, bars: [50, 50] },
};

export async function frames(browser: Browser, address: string): Promise<void> {
  for (const [what, { level, begin, bars }] of Object.entries(scenes)) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.addInitScript(() => localStorage.setItem('personalInfo', '1'));
    await page.goto(`${address}?renderer=canvas${level ? `&level=${level}` : ''}`);
    await see(page, level ? 'LevelNode' : 'startBtnAni');
    await page.waitForTimeout(1500);
    await begin?.(page);
    const wire = await page.context().newCDPSession(page);
    for (const [i, [rate, words]] of [
      [1, ''] as const,
      [4, ', four times slower'] as const,
    ].entries()) {
      await wire.send('Emulation.setCPUThrottlingRate', { rate });
      const perSecond = await page.evaluate(async () => {
        const start = performance.now();
        let [now, count] = [start, 0];
        for (; now - start < 3000; count++) {
          now = await new Promise<number>((shown) => requestAnimationFrame(shown));
        }
        return (count * 1000) / (now - start);
      });
      line(`Frames a second, ${what}${words}`, perSecond.toFixed(0), `${bars[i]}`, 'at least');
    }
    await page.close();
  }
}
