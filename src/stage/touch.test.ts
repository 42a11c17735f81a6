/*
 * Puts fingers on small scenes and compares what the nodes heard, as "name kind id", with the
 * whole expected log, so that an event too many fails as well. Starts and ends are told at once,
 * while moves are remembered until the next step or until the finger is lifted. Places count from
 * the middle of the screen, where a node without a place of its own lies. Running a scene through
 * the helper empties the log first.
 */
import { expect, test } from 'vitest';
import { at, layer, node, scale, size, thumb } from './scene';
import { stage } from './stage';
import { find, from, listen, log, run } from './test-fingers';

test('the topmost listening node takes the touch; it bubbles to ancestors, not to siblings', () => {
  run(node('Canvas', size(700, 700), node('low', size(99, 99)), node('high', size(99, 99))));
  const [canvas, low, high] = ['Canvas', 'Canvas/low', 'Canvas/high'].map(find);
  for (const one of [canvas, low, high]) listen(one, 'touchstart');
  // A node that cannot be seen still takes touches; one squeezed to no width, as below, lets them
  // through to its sibling.
  high.opacity = 0;
  stage.touch.down(1, from(0, 0));
  expect(log).toEqual(['high start 1', 'Canvas start 1']);
  high.scaleX = 0;
  stage.touch.down(2, from(0, 0));
  expect(log.slice(2)).toEqual(['low start 2', 'Canvas start 2']);
});

test('what is drawn in front takes the touch, wherever it stands among its siblings', () => {
  // The search goes through the children in drawing order from the back, so the layer counts here
  // and not the place in the list.
  run(node('first', layer(1), size(99, 99)), node('last', size(99, 99)));
  for (const name of ['first', 'last']) listen(find(name), 'touchstart');
  stage.touch.down(1, from(0, 0));
  expect(log).toEqual(['first start 1']);
});

test.each([
  ['lifted on the node', from(10, 0), 'a end 1'],
  ['lifted elsewhere', from(200, 0), 'a cancel 1'],
])('%s', (_, place, last) => {
  run(node('a', size(99, 99)));
  listen(find('a'));
  stage.touch.down(1, from(0, 0));
  // Lifting first moves the finger there and tells that move, hence "a move 1" before either
  // ending. The node reaches 49.5 to each side: 10 is still on it, 200 is not.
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
  // Two units are less than the 3 below which a finger still rests, so nothing is told and its
  // known place stays at -50.
  stage.touch.move(1, from(-48, 0));
  stage.step(0.01);
  expect(moves).toEqual([]);
  stage.touch.move(1, from(-60, 0));
  stage.touch.move(1, from(-70, 0));
  stage.touch.move(2, from(70, 0));
  stage.step(0.01);
  stage.step(0.01);
  // From -50 by way of -60 to -70 makes one delta of -20. The listener on "a" could hear of both
  // fingers, as the second bubbles up from "b", but is called once a frame; the last step has no
  // movement left to tell.
  expect([moves, log]).toEqual([[[-20, 20]], ['b move 2']]);
});

test('nobody has let go of a node that goes away, or falls asleep', () => {
  run(node('a', size(99, 99)));
  listen(find('a'));
  stage.touch.down(1, from(0, 0));
  find('a').active = false;
  stage.step(0.01);
  stage.touch.up(1, from(0, 0));
  find('a').active = true;
  stage.touch.down(2, from(0, 0));
  find('a').isAsleep = true;
  // Lifting looks first for nodes that are gone or asleep, so the touch ends as "gone" before it
  // could become an "end".
  stage.touch.up(2, from(0, 0));
  expect(log).toEqual(['a start 1', 'a gone 1', 'a start 2', 'a gone 2']);
});

test('stopping keeps out ancestors only; listeners can go during their own event', () => {
  run(node('a', size(99, 99), node('b', size(99, 99))));
  const b = find('a/b');
  const owner = {};
  b.on('touchstart', (event) => event.stopPropagation());
  // Removes the listener below before its turn has come, so "gone" is not logged even for the
  // first finger. Stopping, in the line above, does not keep the other listeners of the same node
  // from hearing the event.
  b.on('touchstart', () => b.off('touchstart', undefined, owner));
  b.on('touchstart', () => log.push('gone'), owner);
  b.once('touchstart', () => log.push('once'));
  listen(b, 'touchstart');
  listen(find('a'), 'touchstart');
  stage.touch.down(1, from(0, 0));
  stage.touch.down(2, from(0, 0));
  expect(log).toEqual(['once', 'b start 1', 'b start 2']);
});

test('with one finger allowed a second one is ignored to its end', () => {
  run(node('a', size(99, 99)));
  listen(find('a'));
  stage.touch.multiTouch = false;
  stage.touch.down(1, from(0, 0));
  stage.touch.down(2, from(0, 0));
  stage.touch.up(1, from(0, 0));
  // The second finger was not taken in when it came down, so there is nothing to end here.
  stage.touch.up(2, from(0, 0));
  expect(log).toEqual(['a start 1', 'a end 1']);
});

test('a node that is destroyed under the finger is gone for its ancestors', () => {
  run(node('list', size(99, 99), node('item', size(99, 99))));
  listen(find('list'), 'touchgone');
  // Only a node that listens can be the target. Without this empty listener "list" itself would
  // take the touch, and the test would say nothing about ancestors.
  find('list/item').on('touchstart', () => {});
  stage.touch.down(1, from(0, 0));
  // The path upwards can no longer be read from a destroyed node; the router uses the one it noted
  // when it last told of this touch.
  find('list/item').destroy();
  stage.step(0.01);
  stage.touch.up(1, from(0, 0));
  expect(log).toEqual(['list gone 1']);
});

test('a touch follows its node to another parent, and a new scene hears nothing of it', () => {
  run(node('a', node('x', size(99, 99))), node('b', at(40, 0)));
  const x = find('a/x');
  // Moves the node during its own event. Even 40 to the right it reaches 49.5 to each side and is
  // still under the finger, so lifting is an end and not a cancel.
  x.on('touchstart', () => find('b').addChild(x));
  x.on('touchend', () => {
    // Not the helper, which would empty the log. The new node lies right under the finger and must
    // not hear the rest of the old touch.
    stage.run([node('next', size(99, 99))]);
    listen(find('next'));
  });
  stage.touch.down(1, from(0, 0));
  stage.step(0.01);
  stage.touch.up(1, from(0, 0));
  stage.step(0.01);
  expect([log, stage.scene.map(({ name }) => name)]).toEqual([[], ['next']]);
});

test.each([
  ['lifted', () => stage.touch.up(1, from(0, 0))],
  ['taken away by the browser', () => stage.touch.cancel(1)],
])('a finger %s while the game stands still is gone, and that is told later', (_, leave) => {
  run(node('a', size(99, 99)));
  listen(find('a'));
  stage.touch.down(1, from(0, 0));
  stage.freeze();
  // Either way the finger is only marked as lost and stays on the list, as nothing may be told
  // while the game stands still.
  leave();
  stage.touch.down(2, from(0, 0));
  expect(log).toEqual(['a start 1']);
  stage.thaw();
  // A finger of the same id that is still on the list is ended before the new one starts, so
  // "gone" comes before the second "start".
  stage.touch.down(1, from(0, 0));
  expect(log).toEqual(['a start 1', 'a gone 1', 'a start 1']);
});

test('a finger whose end was never reported can touch again', () => {
  run(node('a', size(99, 99)));
  listen(find('a'));
  stage.touch.down(1, from(0, 0));
  stage.touch.down(1, from(5, 0));
  expect(log).toEqual(['a start 1', 'a gone 1', 'a start 1']);
});

test('a small thing has room for a thumb, however small its parent is shown', () => {
  run(node('a', scale(0.5), node('b', size(20, 20), thumb())));
  listen(find('a/b'), 'touchstart');
  // At half its size "b" reaches only 5 to each side. Its room for a thumb is measured on the
  // screen and not halved with the parent: 43 is within it, 45 is not.
  stage.touch.down(1, from(43, 0));
  stage.touch.down(2, from(45, 0));
  expect(log).toEqual(['b start 1']);
});

test('who takes the touches from a page takes them from all that lies in it, and from nothing else', () => {
  run(
    node('page', size(99, 99), node('button', size(99, 99))),
    node('level', at(200, 0), size(99, 99)),
  );
  for (const name of ['page/button', 'level']) listen(find(name), 'touchend', 'touchgone');
  stage.touch.down(1, from(0, 0));
  stage.touch.down(2, from(200, 0));
  stage.touch.takeFrom(find('page'));
  // This touch has already ended with the page, so lifting the finger tells nothing more.
  stage.touch.up(1, from(0, 0));
  stage.touch.up(2, from(200, 0));
  expect(log).toEqual(['button gone 1', 'level end 2']);
});

test('a thumb that has lain there for a while and has hardly moved only rests', () => {
  run(node('a', size(300, 300)));
  listen(find('a'), 'touchstart');
  for (const id of [1, 2]) stage.touch.down(id, from(0, 0));
  const rests = () => [1, 2, 3, null].map((id) => stage.touch.rests(id));
  expect(rests()).toEqual([false, false, false, false]);
  stage.touch.move(2, from(60, 0));
  // Back where it began, but the farthest distance is what counts, and that stays 60. So finger 2
  // does not rest after the half second, while finger 1 does; 3 and null belong to no finger.
  stage.touch.move(2, from(0, 0));
  stage.step(0.5);
  expect(rests()).toEqual([true, false, false, false]);
});
