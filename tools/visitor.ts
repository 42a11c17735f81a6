// A player in a real browser: finds things by their names and puts a finger on them.
import type { Page } from 'playwright-core';

/** Waits until a thing is there. */
export async function see(page: Page, name: string, timeout = 60_000): Promise<void> {
  await page.waitForFunction((path) => window.tessarin?.where(path) ?? null, name, { timeout });
}

/** A real touch on a thing, where the page can feel touches, else a click. */
export async function touch(page: Page, name: string): Promise<void> {
  await see(page, name);
  const place = await page.evaluate((path) => window.tessarin.where(path), name);
  if (!place) throw new Error(`"${name}" has gone`);
  const { x, y } = place;
  if (await page.evaluate(() => navigator.maxTouchPoints > 0)) await page.touchscreen.tap(x, y);
  else await page.mouse.click(x, y);
}
