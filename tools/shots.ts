// Plays a scene in the browser and takes its pictures: at the start, after each step, at the end.
import type { Browser } from 'playwright-core';

export interface Shot {
  words: string;
  image: Buffer;
}
export interface Played {
  shots: Shot[];
  /** The names of all play scripts of the level. */
  plays: string[];
  error?: string;
}

/** `order` is what `look.html` is asked for. */
export async function takeShots(
  browser: Browser,
  address: string,
  size: { width: number; height: number },
  order: Record<string, string>,
): Promise<Played> {
  const page = await browser.newPage({ viewport: size });
  const shots: Shot[] = [];
  await page.exposeFunction('shoot', (words: string, picture: string) => {
    shots.push({ words, image: Buffer.from(picture.slice(picture.indexOf(',') + 1), 'base64') });
  });
  const report = new Promise<Omit<Played, 'shots'>>((resolve) => {
    void page.exposeFunction('report', resolve);
    page.on('pageerror', (error) => resolve({ plays: [], error: error.message }));
  });
  await page.goto(`${address}look.html?${new URLSearchParams(order)}`);
  const result = await report;
  await page.close();
  return { shots, ...result };
}
