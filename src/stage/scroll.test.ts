import { expect, test } from 'vitest';
import { EditBox } from './edit-box';
import { at, hidden, node, prefab, ref, size, use } from './scene';
import { PageView, ScrollView } from './scroll';
import { stage } from './stage';
import { find, from, listen, log, run, tap } from './test-fingers';

const item = (name: string, y: number) => node(name, at(0, y), size(200, 100));

test('a list takes over a finger that scrolls, and comes back from beyond its end', () => {
  const content = node('content', size(200, 600), item('a', 250), item('b', -250));
  run(node('list', size(200, 300), use(ScrollView, { content: ref('content') }), content));
  const list = find('list').get(ScrollView) as ScrollView;
  list.scrollToStart();
  expect(find('list/content').y).toBe(-150);
  listen(find('list/content/a'));
  const drag = (dy: number) => {
    stage.touch.down(1, from(0, 100));
    for (let i = 1; i <= 4; i++) {
      stage.touch.move(1, from(0, 100 + (dy * i) / 4));
      stage.step(0.02);
    }
    for (let i = 0; i < 20; i++) stage.step(0.02);
    stage.touch.up(1, from(0, 100 + dy));
    for (let i = 0; i < 40; i++) stage.step(0.02);
  };
  drag(8);
  expect(log.at(-1)).toBe('a end 1');
  drag(80);
  expect([log.at(-1), find('list/content').y > -90]).toEqual(['a cancel 1', true]);
  drag(-280);
  expect(find('list/content').y).toBe(-150);
});

/** Passes quickly over some places, one a frame. */
function swipe(...places: number[]): void {
  stage.touch.down(1, from(places[0], 0));
  for (const x of places) {
    stage.touch.move(1, from(x, 0));
    stage.step(0.02);
  }
  stage.touch.up(1, from(places.at(-1) ?? 0, 0));
}

test('pages turn one at a time, after a short flick too, and can be turned by code', () => {
  const pages = ['1', '2', '3'].map((name) => node(name, size(300, 300)));
  const book = use(PageView, { content: ref('pages'), indicator: ref('marks') });
  const marks = node('marks', ...pages.map(({ name }) => node(name)));
  run(node('book', size(300, 300), book, node('pages', ...pages), marks));
  const view = find('book').get(PageView) as PageView;
  const current = () =>
    find('book/marks').children.flatMap(({ opacity }, i) => (opacity === 255 ? [i] : []));
  swipe(100, 60, 0, -400);
  expect([view.page, current()]).toEqual([1, [1]]);
  for (let i = 0; i < 20; i++) stage.step(0.02);
  swipe(100, 80, 60);
  expect(view.page).toBe(2);
  view.turnTo(7);
  expect(view.page).toBe(2);
  view.turnTo(0, 0);
  expect([find('book/pages/1').worldPosition, current()]).toEqual([from(0, 0), [0]]);
  for (let i = 0; i < 5; i++) stage.touch.wheel(from(0, 0), -100);
  expect(view.page).toBe(1);
});

test('a tap in the middle of a turn leaves no half page', () => {
  const pages = ['1', '2'].map((name) => node(name, size(300, 300)));
  const book = use(PageView, { content: ref('pages') });
  run(node('book', size(300, 300), book, node('pages', ...pages)));
  swipe(100, 60, 0, -100);
  stage.step(0.05);
  tap(0, 0);
  for (let i = 0; i < 40; i++) stage.step(0.02);
  expect(find('book/pages/2').worldPosition).toEqual(from(0, 0));
});

test('a list follows the finger that began to scroll it, and the wheel, which moves nothing else', () => {
  const list = use(ScrollView, { content: ref('content') });
  run(
    node(
      'room',
      size(400, 400),
      prefab('list', size(200, 300), list, node('content', size(200, 2600))),
    ),
  );
  listen(find('room'), 'wheel');
  const content = find('room/list/content');
  stage.touch.down(1, from(0, 0));
  stage.touch.down(2, from(50, 0));
  stage.touch.move(2, from(50, 40));
  stage.step(0.02);
  stage.touch.move(1, from(0, -30));
  stage.touch.move(2, from(50, 60));
  stage.step(0.02);
  expect(content.y).toBe(60);
  stage.touch.wheel(from(0, 0), -500);
  expect([content.y, log]).toEqual([160, []]);
});

test.each([
  ['lifted in full motion lets the list run on', 0, true],
  ['that rested before leaves it where it is', 0.3, false],
])('a finger %s', (_, rest, runsOn) => {
  const content = node('content', size(200, 2600));
  run(node('list', size(200, 300), use(ScrollView, { content: ref('content') }), content));
  stage.touch.down(1, from(0, -100));
  for (let y = -100; y <= 100; y += 20) {
    stage.touch.move(1, from(0, y));
    stage.step(1 / 60);
  }
  for (let time = 0; time < rest; time += 0.1) stage.step(0.1);
  const before = find('list/content').y;
  stage.touch.up(1, from(0, 100));
  for (let i = 0; i < 60; i++) stage.step(1 / 60);
  expect(find('list/content').y > before + 100).toBe(runsOn);
});

test('a list never leaves its axis, however slanted the flick', () => {
  const content = node('content', size(200, 2600));
  run(node('list', size(200, 300), use(ScrollView, { content: ref('content') }), content));
  for (const end of [90, -90, 90]) {
    stage.touch.down(1, from(0, -100));
    for (let i = 1; i <= 10; i++) {
      stage.touch.move(1, from((end * i) / 10, 20 * i - 100));
      stage.step(1 / 60);
    }
    stage.touch.up(1, from(end, 100));
    for (let i = 0; i < 30; i++) stage.step(1 / 60);
  }
  expect([find('list/content').x, find('list/content').y > 300]).toEqual([0, true]);
});

test('what a mask hides cannot be touched', () => {
  const far = node('far', at(0, 200), size(50, 50));
  run(
    node(
      'list',
      size(200, 300),
      use(ScrollView, { content: ref('c') }),
      node('c', far),
      node('x', hidden),
    ),
  );
  listen(find('list/c/far'), 'touchstart');
  stage.touch.down(1, from(0, 200));
  expect(log).toEqual([]);
});

test('a finger that rests on a list holds no page back that is turned by other means', () => {
  const pages = ['1', '2', '3'].map((name) =>
    node(name, size(300, 300), node(`on${name}`, size(90, 90))),
  );
  run(
    node('book', size(300, 300), use(PageView, { content: ref('pages') }), node('pages', ...pages)),
  );
  const view = find('book').get(PageView) as PageView;
  const rest = () => {
    for (let i = 0; i < 30; i++) stage.step(0.02);
    return [view.page, find(`book/pages/${view.page + 1}`).worldPosition];
  };
  // Lifted in the middle of the turn.
  listen(find('book/pages/1/on1'));
  stage.touch.down(1, from(0, 0));
  view.turnTo(2);
  stage.step(0.02);
  stage.touch.up(1, from(0, 0));
  expect(rest()).toEqual([2, from(0, 0)]);
  // The thing under the finger goes with its page.
  listen(find('book/pages/3/on3'));
  stage.touch.down(1, from(0, 0));
  view.turnTo(0);
  stage.step(0.02);
  find('book/pages/3/on3').destroy();
  expect(rest()).toEqual([0, from(0, 0)]);
  // A finger that had begun to turn the page itself has been overtaken.
  stage.touch.down(1, from(100, 0));
  stage.touch.move(1, from(60, 0));
  stage.step(0.02);
  view.turnTo(1);
  stage.touch.move(1, from(-80, 0));
  stage.step(0.02);
  stage.touch.up(1, from(140, 0));
  expect(rest()).toEqual([1, from(0, 0)]);
});

test('a phone that is turned leaves a list where it was under the finger', () => {
  const list = use(ScrollView, { content: ref('content') });
  run(node('list', size(200, 300), list, node('content', size(200, 2600))));
  const { content } = find('list').get(ScrollView) as ScrollView;
  stage.touch.down(1, from(0, 0));
  stage.touch.move(1, from(0, 40));
  stage.step(0.02);
  expect(content.y).toBe(40);
  stage.resize(1334, 750);
  // The same finger, in the middle of the wide screen.
  const { width, height } = stage.visible;
  const at = (y: number) => ({ x: width / 2, y: height / 2 + y });
  stage.touch.move(1, at(-300));
  stage.step(0.02);
  expect(content.y).toBe(40);
  stage.touch.move(1, at(-310));
  stage.step(0.02);
  expect(content.y).toBe(30);
  stage.touch.up(1, at(-310));
});

test('a list shows the box that is written in above the keyboard, also at its end, and comes back', () => {
  const box = node('box', at(0, -1200), size(180, 80), use(EditBox));
  const list = use(ScrollView, { content: ref('content') });
  run(node('list', size(200, 900), list, node('content', at(0, 850), size(200, 2600), box)));
  const written = find('list/content/box');
  const rest = () => {
    for (let i = 0; i < 40; i++) stage.step(0.02);
    return written.ownBox.y;
  };
  const before = rest();
  const keyboard = { height: 0, open() {}, write() {}, close() {} };
  EditBox.keyboard = keyboard;
  written.get(EditBox)?.focus();
  expect(rest()).toBe(before);
  keyboard.height = 600;
  const { y } = from(0, 0);
  expect(rest()).toBeGreaterThan(600);
  expect(written.ownBox.y).toBeLessThan(y + 200);
  // A finger that scrolls does not lose it under the keyboard either.
  stage.touch.down(1, from(0, 100));
  stage.touch.move(1, from(0, 140));
  stage.step(0.02);
  stage.touch.up(1, from(0, 140));
  expect(rest()).toBeGreaterThan(600);
  written.get(EditBox)?.blur();
  expect(rest()).toBe(before);
  EditBox.keyboard = null;
});
