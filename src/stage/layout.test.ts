/*
 * Checks the positions that rows, grids and screen edges give to nodes, by running small scenes on
 * one shared stage. As that stage keeps its state, each test resets it before running its own
 * nodes. Changes among a row's children show only after a step, when the layout compares them with
 * what it saw before, whereas a resize places edge-bound nodes at once.
 */
import { expect, test } from 'vitest';
import { button } from './button';
import { corner, edge, Layout } from './layout';
import { at, node, scale, size, use } from './scene';
import { stage } from './stage';

const item = (name: string, width = 50) => node(name, size(width, 50));
const places = () => stage.world.child('row').children.map(({ x, y }) => [x, y]);

test('a row closes up when one goes, and takes in what comes', () => {
  stage.reset();
  stage.run([node('row', use(Layout, { spacing: 10 }), item('a'), item('b', 70)), item('c')]);
  const row = stage.world.child('row');
  expect([places(), row.width]).toEqual([
    [
      [-40, 0],
      [30, 0],
    ],
    130,
  ]);
  // Taking out 50 and adding 50 keeps the row 130 wide, so only the order moves things: b is
  // centred at -65 + 35 = -30, the guest at -65 + 80 + 25 = 40. Its own 300, 300 is overwritten.
  row.child('a').destroy();
  const guest = stage.world.child('c');
  guest.position = { x: 300, y: 300 };
  row.addChild(guest);
  stage.step(0.1);
  expect(places()).toEqual([
    [-30, 0],
    [40, 0],
  ]);
  row.child('b').active = false;
  stage.step(0.1);
  expect(guest.x).toBe(0);
});

test('a grid fills row by row', () => {
  stage.reset();
  const grid = use(Layout, {
    kind: 'grid',
    columns: 2,
    spacing: 10,
    rowSpacing: 20,
    align: 'start',
  });
  stage.run([node('row', grid, item('a'), item('b'), item('c'))]);
  // The grid is 120 high, so the row centres lie at 60 - 25 = 35 and 35 - 70 = -35. With 'centre'
  // the lone third child would be at x 0.
  expect(places()).toEqual([
    [-30, 35],
    [30, 35],
    [-30, -35],
  ]);
});

test('a distance to the edge counts from the notch, also after the phone was turned', () => {
  stage.reset();
  stage.resize(750, 1334, { top: 40 });
  const bar = edge({ top: 10, left: 20, right: 20 });
  stage.run([node('half', at(99, 99), scale(0.5), node('bar', size(0, 100), bar))]);
  const seen = () => {
    const { x, y, width, height } = stage.world.child('half/bar').ownBox;
    return [x, stage.visible.width - x - width, stage.visible.height - y - height].map(Math.round);
  };
  // The top distance is the notch of 40 plus 10.
  expect(seen()).toEqual([20, 20, 50]);
  // As a page does while it grows out of nothing.
  stage.world.child('half').scale = 0;
  // At scale 0 the bar cannot be placed, so this resize leaves its numbers untouched.
  stage.resize(1334, 750);
  stage.world.child('half').scale = 0.5;
  expect(seen()[2]).toBe(50);
  stage.resize(1334, 750, { left: 40 });
  expect([stage.visible.width, ...seen()]).toEqual([1000, 20, 20, 10]);
});

test('on a phone held sideways buttons have 40 points, from their side of the screen inwards', () => {
  stage.reset();
  const [pause, skip] = [at(210, 0), at(312, 0)].map((place, i) =>
    node(`${i}`, place, size(76, 76), corner({ bottom: 24 }), button()),
  );
  stage.run([pause, skip, node('inner', size(76, 76), button())]);
  const points = (width: number, height: number) => {
    stage.resize(width, height);
    const unit = Math.min(width / 750, height / 1334);
    return stage.world.children.map((one) => [one.touchSize * unit, one.width * one.scale * unit]);
  };
  const before = points(390, 844);
  const sideways = points(844, 390);
  for (const [area] of sideways) expect(area).toBeGreaterThanOrEqual(40);
  // The third button has no corner, so only its touch area is held to a minimum, not its drawn
  // width.
  for (const [, width] of sideways.slice(0, 2)) expect(width).toBeGreaterThan(34);
  const [first, second] = stage.world.children.map((one) => one.x);
  expect(second + 68 < stage.visible.width / 2 && second - first > 137).toBe(true);
  // Growth is reckoned from the x noted on load, so turning back and forth does not add up.
  expect(points(390, 844)).toEqual(before);
});
