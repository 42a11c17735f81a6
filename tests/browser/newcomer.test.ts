// The way of a newcomer on a phone, with real touches in a real browser: first start, consent, menu,
// a won level, the next one, and the progress after the page was loaded anew.
import type { BrowserContext, CDPSession, Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import { see, touch } from '../../tools/visitor';
import { troublesOf, visitGame } from './visit';

const game = visitGame();
let context: BrowserContext;

beforeAll(async () => {
  context = await game.browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    // There every level can be chosen from the first day.
    userAgent:
      'Mozilla/5.0 (Linux; Android 13) AppleWebKit/537.36 Chrome/120.0 Mobile Safari/537.36',
  });
});

interface Place {
  x: number;
  y: number;
}

/** A finger that can rest on a thing and carry it. */
class Finger {
  constructor(
    private readonly page: Page,
    private readonly wire: CDPSession,
  ) {}

  private async tell(type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Place[]) {
    await this.wire.send('Input.dispatchTouchEvent', { type, touchPoints });
  }
  async place(name: string): Promise<Place> {
    await see(this.page, name);
    return (await this.page.evaluate((path) => window.tessarin.where(path), name)) as Place;
  }

  async hold(name: string, seconds: number): Promise<void> {
    await this.tell('touchStart', await this.place(name));
    await this.page.waitForTimeout(seconds * 1000);
    await this.tell('touchEnd');
  }
  async drag(name: string, goal: string): Promise<void> {
    const [from, to] = [await this.place(name), await this.place(goal)];
    await this.tell('touchStart', from);
    const steps = 12;
    for (let i = 1; i <= steps; i++) {
      const share = i / steps;
      const spot = { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
      await this.tell('touchMove', spot);
      await this.page.waitForTimeout(16);
    }
    await this.page.waitForTimeout(100);
    await this.tell('touchEnd');
  }
}

const open = (page: Page) => page.goto(`${game.address}?renderer=canvas`);
const savedProgress = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('level_Save_Content') ?? '{}')[2]);

/** Waits until a thing has come to rest, as a person does, and touches it. */
async function press(page: Page, name: string): Promise<void> {
  await see(page, name);
  await page.waitForTimeout(700);
  await touch(page, name);
}

test('from the first start to a won level and on', async () => {
  const page = await context.newPage();
  let isInTunnel = false;
  const troubles = troublesOf(page, () => isInTunnel);
  const finger = new Finger(page, await context.newCDPSession(page));
  await open(page);

  await press(page, 'checkNode');
  await press(page, 'commit');
  // The level menu of the little plays, and in it the dog that wants to eat.
  await press(page, 'mode2/levels');
  await press(page, 'Level_10');
  await see(page, 'LevelNode');
  // The train is in a tunnel.
  await context.setOffline(true);
  for (let i = 0; i < 4; i++) await press(page, 'Hua');
  await finger.hold('Hua', 1.2);
  await see(page, 'meat');
  await page.waitForTimeout(800);
  // A won level asks for the next one, which can't come here.
  isInTunnel = true;
  await finger.drag('meat', 'Gou');
  await see(page, 'WinPage');
  expect((await savedProgress(page)).passList).toHaveLength(1);
  await press(page, 'BtnNext');
  await see(page, 'xqMessageBox');
  await context.setOffline(false);
  await page.waitForFunction(() => !window.tessarin.where('xqMessageBox'));
  isInTunnel = false;

  await press(page, 'BtnNext');
  await page.waitForFunction(() => !window.tessarin.where('WinPage'));
  await see(page, 'LevelNode');
  await press(page, 'InGamePage/ButtonRoot/BtnExit');
  await press(page, 'LevelMenu/ButtonRoot/BtnClose');

  const before = await savedProgress(page);
  await open(page);
  await see(page, 'startBtnAni');
  expect(await savedProgress(page)).toEqual(before);
  expect(troubles).toEqual([]);
});
