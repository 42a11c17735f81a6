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

test('a text box keeps the keyboard when the tap that opened it was elsewhere', async () => {
  const page = await game.browser.newPage({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
  });
  await page.goto(`${game.address}?renderer=canvas`);
  await see(page, 'Personal');
  await page.evaluate(() => {
    const canvas = XqCore.Canvas();
    canvas?.child('Personal').destroy();
    Object.assign(canvas?.child('realName') ?? {}, { active: true });
    const box = canvas?.child('realName/panel/eName').components.find((one) => 'focus' in one);
    canvas
      ?.child('realName/panel/why')
      .on('touchend', () => Reflect.get(box ?? {}, 'focus').call(box));
  });
  await touch(page, 'realName/panel/why');
  await page.keyboard.type('abc');
  expect(await page.evaluate(() => document.querySelector('input')?.value)).toBe('abc');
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

test('a line that says nothing: after 20 s the page offers to try again', async () => {
  const page = await game.browser.newPage();
  await page.clock.install();
  await page.route('**/assets/pixi*', () => {});
  await page.goto(game.address, { waitUntil: 'commit' });
  await page.getByText('正在打开').waitFor();
  await page.clock.runFor(19_000);
  await page.getByText('正在打开').waitFor();
  await page.clock.runFor(2000);
  await page.getByText('没打开，点一下再试').waitFor();
  await page.unroute('**/assets/pixi*');
  await page.clock.resume();
  await page.getByText('没打开，点一下再试').click();
  await see(page, 'Personal');
  await page.close();
});

test('a page left open over an update is loaded anew when it asks for files that are gone', async () => {
  const { page } = await open(() => localStorage.setItem('personalInfo', '1'));
  await see(page, 'startBtnAni');
  let isNew = false;
  await page.route('**/*', async (route) => {
    const request = route.request();
    if (request.isNavigationRequest()) isNew = true;
    if (isNew) return route.continue();
    // What the server holds now names other files.
    if (!/\/(assets|packs)\//.test(request.url())) {
      const answer = await route.fetch();
      const body = (await answer.text()).replace(/index-[\w-]+\.js/, 'index-later.js');
      return route.fulfill({ response: answer, body });
    }
    return route.fulfill({ status: 404 });
  });
  await touch(page, 'startBtnAni');
  await expect.poll(() => isNew, { timeout: 20_000 }).toBe(true);
  await see(page, 'startBtnAni');
  await page.close();
});
