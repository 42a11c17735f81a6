// A story level in a real browser: its play script moves a real pointer, and the page's clock goes on
// only between the moves.
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { plays } from '../../src/levels/stories/level12/play';
import { Player, type Target } from '../../src/play/player';
import type { Point } from '../../src/stage/geometry';
import { troublesOf, visitGame } from './visit';

const game = visitGame();

/** Half as large as the design, so that a pixel is two units. */
const viewport = { width: 375, height: 667 };
/** Between the page, whose y goes down, and the stage. */
const toPage = ({ x, y }: Point) => ({ x: x / 2, y: viewport.height - y / 2 });
const toStage = ({ x, y }: Point) => ({ x: x * 2, y: (viewport.height - y) * 2 });

class PagePlayer extends Player {
  constructor(private readonly page: Page) {
    super();
  }

  override pass(seconds: number): Promise<void> {
    return this.page.evaluate((time) => window.tessarin.pass(time), seconds);
  }

  async see(name: string, seconds = 10): Promise<Point> {
    for (let time = 0; time < seconds; time += 0.2) {
      const place = await this.page.evaluate((path) => window.tessarin.where(path), name);
      if (place) return toStage(place);
      await this.pass(0.2);
    }
    throw new Error(`after ${seconds} s there is no "${name}"`);
  }

  override async down(target: Target): Promise<Point> {
    if (typeof target !== 'string')
      throw new Error('only things with names can be found in a page');
    const place = await this.see(target);
    await this.point(place);
    await this.page.mouse.down();
    await this.pass(0.02);
    return place;
  }
  override place(target: Target): Promise<Point> {
    return this.see(String(target));
  }
  override async move(seconds: number, [from, to]: [from: Point, to: Point]): Promise<void> {
    const steps = 10;
    for (let i = 1; i <= steps; i++) {
      const share = i / steps;
      const [x, y] = [from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share];
      await this.point({ x, y });
      await this.pass(seconds / steps);
    }
  }
  override async up(): Promise<void> {
    await this.page.mouse.up();
    await this.pass(0.02);
  }

  private point(place: Point): Promise<void> {
    const { x, y } = toPage(place);
    return this.page.mouse.move(x, y);
  }
}

test('a story level is won by its play script', async () => {
  const page = await game.browser.newPage({ viewport });
  const troubles = troublesOf(page);
  await page.addInitScript(() => localStorage.setItem('personalInfo', '1'));
  await page.goto(`${game.address}?renderer=canvas&stepped&level=level12`);
  await page.waitForFunction(() => window.tessarin);

  const player = new PagePlayer(page);
  await player.see('LevelNode');
  for (const step of plays[0].steps) await step.run(player);
  await player.see('WinPage');
  expect(troubles).toEqual([]);
});
