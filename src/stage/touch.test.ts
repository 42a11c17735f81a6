import { beforeEach, expect, test } from 'vitest';
import { Button, button, click, InputBlocker } from './button';
import { Component } from './component';
import type { Node } from './node';
import { at, hidden, type NodeData, node, ref, size, use } from './scene';
import { PageView, ScrollView } from './scroll';
import { stage } from './stage';
import type { TouchEvent } from './touch';

let log: string[];
beforeEach(() => {
  stage.reset();
  log = [];
});
/** Places count from the middle of the screen, as in a scene. */
const from = (x: number, y: number) => ({ x: x + 375, y: y + 667 });
const run = (...scene: NodeData[]) => {
  stage.run(scene);
  stage.step(0.01);
};
const find = (path: string) => stage.world.child(path);
const listen = (target: Node, ...kinds: string[]) => {
  for (const kind of kinds) {
    target.on(kind, (event: TouchEvent) => {
      log.push(`${target.name} ${kind.replace('touch', '')} ${event.id}`);
    });
  }
};
const all = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];

test('the topmost listening node takes the touch; it bubbles to ancestors, not to siblings', () => {
  run(node('Canvas', size(700, 700), node('low', size(99, 99)), node('high', size(99, 99))));
  const [canvas, low, high] = ['Canvas', 'Canvas/low', 'Canvas/high'].map(find);
  for (const one of [canvas, low, high]) listen(one, 'touchstart');
  high.opacity = 0;
  stage.touch.down(1, from(0, 0));
  expect(log).toEqual(['high start 1', 'Canvas start 1']);
  high.scaleX = 0;
  stage.touch.down(2, from(0, 0));
  expect(log.slice(2)).toEqual(['low start 2', 'Canvas start 2']);
});

test.each([
  ['lifted on the node', from(10, 0), 'a end 1'],
  ['lifted elsewhere', from(200, 0), 'a cancel 1'],
])('%s', (_, place, last) => {
  run(node('a', size(99, 99)));
  listen(find('a'), ...all);
  stage.touch.down(1, from(0, 0));
  stage.touch.up(1, place);
  expect(log).toEqual(['a start 1', 'a move 1', last]);
});

test('a trembling finger rests; then each frame has one move event with all that happened', () => {
  run(node('a', size(300, 300), node('b', at(50, 0), size(50, 50))));
  const moves: number[][] = [];
  find('a').on('touchmove', (event) => moves.push(event.touches.map((one) => one.delta.x)));
  listen(find('a/b'), 'touchmove');
  stage.touch.down(1, from(-50, 0));
  stage.touch.down(2, from(50, 0));
  stage.touch.move(1, from(-48, 0));
  stage.step(0.01);
  expect(moves).toEqual([]);
  stage.touch.move(1, from(-60, 0));
  stage.touch.move(1, from(-70, 0));
  stage.touch.move(2, from(70, 0));
  stage.step(0.01);
  stage.step(0.01);
  expect([moves, log]).toEqual([[[-20, 20]], ['b move 2']]);
});

test('a touch whose node goes away ends with one cancel', () => {
  run(node('a', size(99, 99)));
  listen(find('a'), ...all);
  stage.touch.down(1, from(0, 0));
  find('a').active = false;
  stage.step(0.01);
  stage.touch.up(1, from(0, 0));
  expect(log).toEqual(['a start 1', 'a cancel 1']);
});

test('stopping keeps out ancestors only; listeners can go during their own event', () => {
  run(node('a', size(99, 99), node('b', size(99, 99))));
  const b = find('a/b');
  const owner = {};
  b.on('touchstart', (event) => event.stopPropagation());
  b.on('touchstart', () => b.off('touchstart', undefined, owner));
  b.on('touchstart', () => log.push('gone'), owner);
  listen(b, 'touchstart');
  listen(find('a'), 'touchstart');
  stage.touch.down(1, from(0, 0));
  expect(log).toEqual(['b start 1']);
});

test('with one finger allowed a second one is ignored to its end', () => {
  run(node('a', size(99, 99)));
  listen(find('a'), ...all);
  stage.touch.multiTouch = false;
  stage.touch.down(1, from(0, 0));
  stage.touch.down(2, from(0, 0));
  stage.touch.up(1, from(0, 0));
  stage.touch.up(2, from(0, 0));
  expect(log).toEqual(['a start 1', 'a end 1']);
});

class Hall extends Component {
  press(event: TouchEvent, data: string) {
    log.push(`${event.target.name} ${data}`);
  }
}

test('a button clicks when lifted on it, names itself, and lets nothing through', () => {
  run(
    node('hall', Hall, size(700, 700), node('go', size(40, 40), button(click(Hall, 'press', '3')))),
  );
  listen(find('hall'), ...all);
  const press = (x: number, y: number) => {
    stage.touch.down(1, from(x, y));
    stage.step(0.1);
    stage.touch.up(1, from(x, y));
  };
  press(43, 0); // beside the small picture, but a thumb is wide
  expect(log).toEqual(['go 3']);
  stage.touch.down(1, from(0, 0));
  stage.touch.up(1, from(90, 0));
  expect([log, find('hall/go').scale]).toEqual([['go 3'], 1]);
  (find('hall/go').get(Button) as Button).enabled = false;
  find('hall/go').add(InputBlocker);
  press(0, 0);
  expect(log).toEqual(['go 3']);
});

const item = (name: string, y: number) => node(name, at(0, y), size(200, 100));

test('a list takes over a finger that scrolls, and comes back from beyond its end', () => {
  const content = node('content', size(200, 600), item('a', 250), item('b', -250));
  run(node('list', size(200, 300), use(ScrollView, { content: ref('content') }), content));
  const list = find('list').get(ScrollView) as ScrollView;
  list.scrollToStart();
  expect(find('list/content').y).toBe(-150);
  listen(find('list/content/a'), ...all);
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

test('pages turn one at a time and can be turned by code', () => {
  const pages = ['1', '2', '3'].map((name) => node(name, size(300, 300)));
  run(
    node('book', size(300, 300), use(PageView, { content: ref('pages') }), node('pages', ...pages)),
  );
  const book = find('book').get(PageView) as PageView;
  stage.touch.down(1, from(100, 0));
  for (const x of [60, 0, -100]) {
    stage.touch.move(1, from(x, 0));
    stage.step(0.02);
  }
  stage.touch.up(1, from(-100, 0));
  expect(book.page).toBe(1);
  book.turnTo(7);
  expect(book.page).toBe(1);
  book.turnTo(2, 0);
  expect(find('book/pages/3').worldPosition).toEqual(from(0, 0));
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
