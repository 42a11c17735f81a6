// The page around the game: its text boxes and its sound, and browsers that forbid things.
import { expect, test } from 'vitest';
import { see, touch } from '../../tools/visitor';
import { troublesOf, visitGame } from './visit';

/**
 * Each test opens a fresh page of the game and puts it into one awkward situation: an input method
 * at work, storage refused, a request that fails or never answers, files replaced on the server.
 * Pages come from `open`, which can prepare the window before the game starts, from `openBoxes`,
 * which brings up the two text boxes and returns ways to write in them, or are made in the test
 * itself when routes or a faked clock must be in place before loading. Many tests end by comparing
 * the list of troubles with an empty one, so an error that nobody sees on the screen still fails
 * them.
 */
const game = visitGame();

async function open(prepare: () => void = () => {}) {
  const page = await game.browser.newPage({ viewport: { width: 390, height: 844 } });
  const troubles = troublesOf(page);
  // Playwright sends the function to the page as source text, so `prepare` cannot use variables of
  // the test around it. It runs before the page's own scripts, and again at each later navigation
  // of the same page.
  await page.addInitScript(prepare);
  await page.goto(`${game.address}?renderer=canvas`);
  return { page, troubles };
}

/** The question for the resident number has two text boxes; it stands on the scene of the menu. */
async function openBoxes(hasTouch = false) {
  const page = await game.browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch });
  const troubles = troublesOf(page);
  await page.goto(`${game.address}?renderer=canvas`);
  await see(page, 'Personal');
  // The consent window goes and the question is switched on by hand, without playing up to it. The
  // boxes are recognised by having a `focus` member and are hung on `window`, because live objects
  // cannot be handed back to the test; `text` and `write` reach them there by name.
  await page.evaluate(() => {
    const canvas = XqCore.Canvas();
    canvas?.child('Personal').destroy();
    Object.assign(canvas?.child('realName') ?? {}, { active: true });
    const boxOf = (name: string) =>
      canvas?.child(`realName/panel/${name}`).components.find((one) => 'focus' in one);
    Object.assign(window, { eName: boxOf('eName'), eCode: boxOf('eCode') });
  });
  // The DevTools protocol can hold a composition open, which Playwright's keyboard cannot do. It
  // ties these tests to Chromium.
  const wire = await page.context().newCDPSession(page);
  return {
    page,
    troubles,
    text: (box: string) =>
      page.evaluate((name) => Reflect.get(Reflect.get(window, name), 'text'), box),
    /** What the game itself writes. */
    write: (words: string) =>
      page.evaluate((text) => void Object.assign(Reflect.get(window, 'eName'), { text }), words),
    /** What an input method does: letters on the way, then what they become. */
    compose: (text: string) =>
      wire.send('Input.imeSetComposition', {
        text,
        selectionStart: text.length,
        selectionEnd: text.length,
      }),
    finish: (text: string) => wire.send('Input.insertText', { text }),
  };
}

test('text boxes take finished characters, one box after the other', async () => {
  const { page, troubles, text, compose, finish } = await openBoxes();
  await touch(page, 'realName/panel/eName');
  await compose('xiao');
  expect(await text('eName')).toBe('');
  await finish('小');
  await touch(page, 'realName/panel/eCode');
  // Twenty digits are typed and eighteen must remain: the last two zeros are dropped.
  await page.keyboard.type('11010119900307741200');
  expect([await text('eName'), await text('eCode')]).toEqual(['小', '110101199003077412']);
  expect(troubles).toEqual([]);
  await page.close();
});

test('a text box that the game empties stays empty, and gives its last text when it closes', async () => {
  const { page, troubles, text, write, compose, finish } = await openBoxes();
  await touch(page, 'realName/panel/eName');
  await finish('你');
  // The game clears its own text while the page still has an open input. If that input kept 你, the
  // next character would give 你好 instead of 好.
  await write('');
  await finish('好');
  expect(await text('eName')).toBe('好');
  await compose('ma');
  // Here the clearing falls into an open composition. The letters must go too, or the text would
  // end as ma妈.
  await write('');
  await finish('妈');
  expect(await text('eName')).toBe('妈');
  // A tap elsewhere ends the composition as it is.
  await compose('he');
  await touch(page, 'realName/panel/why');
  expect(await text('eName')).toBe('妈he');
  await write('');
  await touch(page, 'realName/panel/eName');
  await compose('he');
  // The listener is added and `blur` called within one step in the page, and the list is returned
  // at once. So the event has to come during `blur` itself, and `box.text` must already hold the
  // unfinished letters by then.
  const ended = await page.evaluate(() => {
    const box = Reflect.get(window, 'eName');
    const texts: string[] = [];
    box.node.on('editing-ended', () => texts.push(box.text));
    box.blur();
    return texts;
  });
  expect(ended).toEqual(['he']);
  expect(await page.locator('input').count()).toBe(0);
  expect(troubles).toEqual([]);
  await page.close();
});

test('a text box keeps the keyboard when the tap that opened it was elsewhere', async () => {
  const { page, text } = await openBoxes(true);
  // Browsers send mouse events after the `touchend` of a tap, and their default action can move
  // the focus away from a box that was opened in that handler.
  await page.evaluate(() => {
    const box = Reflect.get(window, 'eName');
    XqCore.Canvas()
      ?.child('realName/panel/why')
      .on('touchend', () => box.focus());
  });
  await touch(page, 'realName/panel/why');
  await page.keyboard.type('ab');
  // The same tap once more closes nothing.
  await touch(page, 'realName/panel/why');
  await page.keyboard.type('c');
  expect(await text('eName')).toBe('abc');
  await page.close();
});

test('music plays from the first touch on and halts while nobody looks', async () => {
  const { page, troubles } = await open(() => {
    localStorage.setItem('personalInfo', '1');
    // Music is told from other sounds by its `loop` flag. Its audio context is kept on `window` so
    // that the test can watch the state, and the real `start` still runs with the same arguments.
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
      // `document.hidden` is normally an inherited getter, so an own property covers it. It has to
      // be configurable, since the second round of the loop defines it again. Changing it fires
      // nothing, therefore the event is sent by hand.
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
    // The getter throws on mere access to `localStorage`, as browsers do when storage is blocked,
    // so a check for `undefined` in the game would not be enough.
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
  // The waiting starts before `goto`, otherwise the request could be over before anyone listens.
  // It is awaited only further down.
  const asked = page.waitForRequest(/start\.pack/);
  await page.goto(game.address);
  const edition = await page.locator('meta[name=packs]').getAttribute('content');
  expect(edition).toMatch(/^\w{12}$/);
  // The request must end in the edition named by the page: with `abc123def456` in the meta tag,
  // the address ends in `?abc123def456`.
  expect((await asked).url()).toMatch(new RegExp(`\\?${edition}$`));
  await page.close();
});

test('a line that says nothing: after 20 s the page offers to try again', async () => {
  const page = await game.browser.newPage();
  await page.clock.install();
  let isSilent = true;
  // A handler that returns without continuing, fulfilling or aborting leaves the request hanging,
  // which is neither an answer nor an error.
  await page.route('**/assets/pixi*', (route) => (isSilent ? undefined : route.continue()));
  // With a script that hangs, the load event would not come, so `goto` waits only until the
  // navigation is committed.
  await page.goto(game.address, { waitUntil: 'commit' });
  await page.getByText('正在打开').waitFor();
  // The limit is held from both sides: after 19 s the page still says that it is opening, after 21
  // s it makes its offer.
  await page.clock.runFor(19_000);
  await page.getByText('正在打开').waitFor();
  await page.clock.runFor(2000);
  await page.getByText('没打开，点一下再试').waitFor();
  isSilent = false;
  await page.clock.resume();
  await page.getByText('没打开，点一下再试').click();
  await see(page, 'Personal');
  await page.close();
});

test('a line that breaks while the page opens: it tries again by itself once, then it offers to', async () => {
  const page = await game.browser.newPage();
  let visits = 0;
  page.on('request', (request) => {
    if (request.isNavigationRequest()) visits++;
  });
  // Visits 1 and 2 lose the script and visit 3 gets it, as 3 % 3 is 0. Visit 1 is the `goto`,
  // visit 2 the page's own new try, visit 3 the click. If the page tried twice by itself, the game
  // would open without the offer and the click would find nothing.
  await page.route('**/assets/game*', (route) =>
    visits % 3 > 0 ? route.abort() : route.continue(),
  );
  await page.goto(game.address, { waitUntil: 'commit' });
  await page.getByText('没打开，点一下再试').click();
  await see(page, 'Personal');
  expect(visits).toBe(3);
  await page.close();
});

test.each([
  ['a file', '**/packs/hall.pack*'],
  ['a script', '**/assets/scene-*'],
])('%s of the menu that never answers is asked for anew', async (_, address) => {
  const page = await game.browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript(() => localStorage.setItem('personalInfo', '1'));
  await page.clock.install();
  let asked = 0;
  // Only the first request is left hanging; from the second on they go through.
  await page.route(address, (route) => {
    asked++;
    if (asked > 1) return route.continue();
  });
  await page.goto(`${game.address}?renderer=canvas`, { waitUntil: 'commit' });
  // Each poll moves the page's clock on by a second and then reports the count, so the page's
  // patience runs out without a real wait of that length.
  const wait = async () => {
    await page.clock.runFor(1000);
    return asked;
  };
  await expect.poll(wait, { timeout: 60_000 }).toBe(2);
  await page.clock.resume();
  await see(page, 'startBtnAni');
  await page.close();
});

test('after an update a won level stands, and its button leads to the next one on a new page', async () => {
  const { page } = await open(() => localStorage.setItem('personalInfo', '1'));
  await touch(page, 'startBtnAni');
  await see(page, 'LevelNode');
  await page.waitForTimeout(700);
  // Until the page navigates, the route plays a server that has been updated; afterwards requests
  // pass untouched, so the new page can load. It is set up only when the level is there, since it
  // refuses the old files.
  let isNew = false;
  await page.route('**/*', async (route) => {
    const request = route.request();
    if (request.isNavigationRequest()) isNew = true;
    if (isNew) return route.continue();
    // What the server holds now names other files.
    if (!/\/(assets|packs)\//.test(request.url())) {
      // The real answer is fetched and only the name of its main script changed, for example
      // `index-Ab12.js` to `index-later.js`, so the page can find out that it is out of date.
      const answer = await route.fetch();
      const body = (await answer.text()).replace(/index-[\w-]+\.js/, 'index-later.js');
      return route.fulfill({ response: answer, body });
    }
    return route.fulfill({ status: 404 });
  });
  await page.evaluate(() => {
    // The level is won by calling `Win` on the component that has `hadEnd`, without playing it.
    const level = XqCore.Canvas()?.child('GamePlayLayer/LevelNode');
    const script = level?.components.find((one) => 'hadEnd' in one);
    Reflect.get(script ?? {}, 'Win').call(script, 0.1);
  });
  await see(page, 'WinPage');
  // Time for a reload that comes too early to show itself: the won level must stand until the
  // button is pressed.
  await page.waitForTimeout(1500);
  expect(isNew).toBe(false);
  await touch(page, 'BtnNext');
  await expect.poll(() => isNew, { timeout: 20_000 }).toBe(true);
  await see(page, 'LevelNode');
  expect(await page.evaluate(() => localStorage.getItem('go-on'))).toBe('');
  await page.close();
});
