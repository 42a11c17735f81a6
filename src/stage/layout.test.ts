import { expect, test } from 'vitest';
import { edge, Layout } from './layout';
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
  expect(seen()).toEqual([20, 20, 50]);
  // As a page does while it grows out of nothing.
  stage.world.child('half').scale = 0;
  stage.resize(1334, 750);
  stage.world.child('half').scale = 0.5;
  expect(seen()[2]).toBe(50);
  stage.resize(1334, 750, { left: 40 });
  expect([stage.visible.width, ...seen()]).toEqual([1000, 20, 20, 10]);
});
