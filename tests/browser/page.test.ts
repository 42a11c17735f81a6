// The page around the game: its renderers, its text boxes, and browsers that forbid things.
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { see, touch } from '../../tools/visitor';
import { visitGame } from './visit';

const game = visitGame();
const viewport = { width: 390, height: 844 };

/** Opens the game for somebody who has agreed already, and collects what goes wrong. */
async function open(address: string, prepare: () => void = () => {}) {
  const page = await game.browser.newPage({ viewport });
  const troubles: string[] = [];
  page.on('pageerror', ({ message }) => troubles.push(message));
  page.on('console', (line) => line.type() === 'error' && troubles.push(line.text()));
  await page.addInitScript(prepare);
  await page.goto(game.address + address);
  return { page, troubles };
}

/** The mean difference of two pictures, from 0 to 255. */
async function apart(...pictures: Buffer[]): Promise<number> {
  const [a, b] = await Promise.all(
    pictures.map((one) => sharp(one).removeAlpha().resize(130).raw().toBuffer()),
  );
  return a.reduce((sum, value, i) => sum + Math.abs(value - b[i]), 0) / a.length;
}

async function levelBy(renderer: string): Promise<Page> {
  const agreed = () => localStorage.setItem('personalInfo', '1');
  const { page } = await open(`?stepped&level=level10&renderer=${renderer}`, agreed);
  await page.waitForFunction(() => window.tessarin);
  await page.evaluate(async () => {
    for (let i = 0; !window.tessarin.where('LevelNode') && i < 300; i++) {
      await window.tessarin.pass(0.1);
    }
    await window.tessarin.pass(3);
  });
  return page;
}

test('WebGL shows what the canvas shows, also after its context was lost', async () => {
  const [plain, page] = [await levelBy('canvas'), await levelBy('webgl')];
  const model = await plain.screenshot();
  expect(await apart(model, await page.screenshot())).toBeLessThan(2);
  const lost = await page.evaluateHandle(() => {
    const context = document.querySelector('canvas')?.getContext('webgl2');
    return context?.getExtension('WEBGL_lose_context') as WEBGL_lose_context;
  });
  await lost.evaluate((one) => one.loseContext());
  await page.waitForTimeout(100);
  expect(await apart(model, await page.screenshot())).toBeGreaterThan(20);
  await lost.evaluate((one) => one.restoreContext());
  await page.waitForTimeout(100);
  await page.evaluate(() => window.tessarin.pass(0));
  expect(await apart(model, await page.screenshot())).toBeLessThan(2);
  for (const one of [plain, page]) await one.close();
});

test('text boxes take finished characters, one box after the other', async () => {
  const { page, troubles } = await open('?renderer=canvas');
  await see(page, 'Personal');
  // The question for the resident number stands on the same scene.
  await page.evaluate(() => {
    const canvas = XqCore.Canvas();
    canvas?.child('Personal').destroy();
    Object.assign(canvas?.child('realName') ?? {}, { active: true });
  });
  const text = (box: string) =>
    page.evaluate((name) => {
      const node = XqCore.Canvas()?.child(`realName/panel/${name}`);
      return node?.components
        .map((one) => Reflect.get(one, 'text'))
        .find((one) => one !== undefined);
    }, box);
  await touch(page, 'realName/panel/eName');
  const wire = await page.context().newCDPSession(page);
  const composed = { text: 'xiao', selectionStart: 4, selectionEnd: 4 };
  await wire.send('Input.imeSetComposition', composed);
  expect(await text('eName')).toBe('');
  await wire.send('Input.insertText', { text: '小' });
  await touch(page, 'realName/panel/eCode');
  await page.keyboard.type('11010119900307741200');
  expect([await text('eName'), await text('eCode')]).toEqual(['小', '110101199003077412']);
  expect(troubles).toEqual([]);
  await page.close();
});

test('the game begins where storage is forbidden and no sound can be made', async () => {
  const { page, troubles } = await open('?renderer=canvas', () => {
    const refuse = () => {
      throw new DOMException('forbidden', 'SecurityError');
    };
    Object.defineProperty(window, 'localStorage', { get: refuse });
    Reflect.deleteProperty(window, 'AudioContext');
  });
  await see(page, 'Personal/window/checkNode');
  await page.waitForTimeout(600);
  await touch(page, 'Personal/window/checkNode');
  await touch(page, 'Personal/window/commit');
  await see(page, 'startBtnAni');
  expect(troubles).toEqual([]);
  await page.close();
});
