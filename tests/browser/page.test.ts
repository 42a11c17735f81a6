// The page around the game: its text boxes and its sound, and browsers that forbid things.
import { expect, test } from 'vitest';
import { see, touch } from '../../tools/visitor';
import { troublesOf, visitGame } from './visit';

const game = visitGame();

async function open(prepare: () => void = () => {}) {
  const page = await game.browser.newPage({ viewport: { width: 390, height: 844 } });
  const troubles = troublesOf(page);
  await page.addInitScript(prepare);
  await page.goto(`${game.address}?renderer=canvas`);
  return { page, troubles };
}

test('text boxes take finished characters, one box after the other', async () => {
  const { page, troubles } = await open();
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

test('music plays from the first touch on and halts while nobody looks', async () => {
  const { page, troubles } = await open(() => {
    localStorage.setItem('personalInfo', '1');
    const { start } = AudioBufferSourceNode.prototype;
    AudioBufferSourceNode.prototype.start = function (...when) {
      if (this.loop) Object.assign(window, { music: this.context });
      start.apply(this, when);
    };
  });
  const musicIs = (state: AudioContextState) =>
    page.waitForFunction((wanted) => Reflect.get(window, 'music')?.state === wanted, state);
  await touch(page, 'startBtnAni');
  await musicIs('running');
  for (const isHidden of [true, false]) {
    await page.evaluate((hidden) => {
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, isHidden);
    await musicIs(isHidden ? 'suspended' : 'running');
  }
  expect(troubles).toEqual([]);
  await page.close();
});

test('the game begins where storage is forbidden and no sound can be made', async () => {
  const { page, troubles } = await open(() => {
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

test('the packs are those that belong to the code, not older ones that the browser has kept', async () => {
  const page = await game.browser.newPage();
  const asked = page.waitForRequest(/start\.pack/);
  await page.goto(game.address);
  const edition = await page.locator('meta[name=packs]').getAttribute('content');
  expect(edition).toMatch(/^\w{12}$/);
  expect((await asked).url()).toMatch(new RegExp(`\\?${edition}$`));
  await page.close();
});
