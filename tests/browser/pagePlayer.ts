// Plays by the same scripts as the player in Node, in a real browser: a real pointer, a real text box, and
// a clock that goes on only between the steps.
import { pinyin } from 'pinyin-pro';
import type { CDPSession, Page } from 'playwright-core';
import { Player, type Target } from '../../src/play/player';
import type { Point } from '../../src/stage/geometry';
import { troublesOf, type Visit } from './visit';

/** Half as large as the design, so that a pixel is two units. */
const viewport = { width: 375, height: 667 };
/** Between the page, whose y goes down, and the stage. */
const toPage = ({ x, y }: Point) => ({ x: x / 2, y: viewport.height - y / 2 });
const toStage = ({ x, y }: Point) => ({ x: x * 2, y: (viewport.height - y) * 2 });

export class PagePlayer extends Player {
  readonly troubles: string[];
  private wire: CDPSession | undefined;

  private constructor(private readonly page: Page) {
    super();
    this.troubles = troublesOf(page);
  }

  /** Opens a level of the built game. */
  static async open({ browser, address }: Visit, level: string): Promise<PagePlayer> {
    const page = await browser.newPage({ viewport, hasTouch: true });
    const player = new PagePlayer(page);
    await page.addInitScript(() => localStorage.setItem('personalInfo', '1'));
    await page.goto(`${address}?renderer=canvas&stepped&level=${level}`);
    await page.waitForFunction(() => window.tessarin);
    await player.see('LevelNode');
    return player;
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

  /** A finger, and all that a phone tells after it. */
  async touch(name: string): Promise<void> {
    const { x, y } = toPage(await this.see(name));
    await this.page.touchscreen.tap(x, y);
    await this.pass(0.3);
  }

  /** As an input method does: the sound in letters first, then the characters. */
  override async type(words: string): Promise<void> {
    await this.compose(pinyin(words, { toneType: 'none', separator: '' }));
    await this.wire?.send('Input.insertText', { text: words });
    await this.pass(0.02);
  }
  /** Letters that no character has come of yet. */
  async compose(text: string): Promise<void> {
    this.wire ??= await this.page.context().newCDPSession(this.page);
    const end = { selectionStart: text.length, selectionEnd: text.length };
    await this.wire.send('Input.imeSetComposition', { text, ...end });
    await this.pass(0.02);
  }
  override async enter(): Promise<void> {
    await this.page.keyboard.press('Enter');
    await this.pass(0.02);
  }

  /** Another window comes to the front: what has the focus is told so, and keeps it. */
  async looksAway(): Promise<void> {
    await this.page.evaluate(() => document.activeElement?.dispatchEvent(new FocusEvent('blur')));
    await this.pass(0.02);
  }

  /** A keyboard takes so many pixels from the window, as in some browsers. */
  async covers(pixels: number): Promise<void> {
    await this.page.setViewportSize({ ...viewport, height: viewport.height - pixels });
    await this.pass(0.3);
  }

  close(): Promise<void> {
    return this.page.close();
  }

  private point(place: Point): Promise<void> {
    const { x, y } = toPage(place);
    return this.page.mouse.move(x, y);
  }
}
