/*
 * Checks looks as plain data, without a stage or a view: the size a text or picture gives its
 * node, and the steps a pen records. The nodes stand alone, so sizes come from setters and direct
 * calls to fit.
 */
import { expect, onTestFinished, test } from 'vitest';
import { Label, Pen, Sprite } from './looks';
import { Node } from './node';
import { pictures } from './pictures';

test.each([
  ['as large as its letters', { text: '你好' }, 92, 65],
  ['broken into lines', { width: 150, text: '一二三四' }, 150, 130],
  ['in columns', { vertical: true, text: '上中下\n左右' }, 130, 150],
])('a text %s gives its node that size', (_, props, width, height) => {
  const node = new Node();
  node.add(Label, { size: 50, ...props }).fit();
  expect([node.width, node.height]).toEqual([width, height]);
});

test('a text too long for its place shrinks as little as it must', () => {
  const label = new Node().add(Label, { size: 50, width: 150, height: 100, text: '一二三四五六' });
  const high = (size: number) => label.lines(size).length * size * label.lineHeight;
  const size = label.fittedSize;
  expect([high(size) <= 100, high(size + 1) <= 100]).toEqual([true, false]);
});

test('a part of a figure lies where it was drawn', () => {
  const drawn = { width: 100, height: 40, x: 20, y: -15 };
  onTestFinished(pictures.add(() => drawn) as () => void);
  const node = new Node();
  node.add(Sprite, { placed: true, zoom: 2, picture: 'arm' });
  // The anchors become 0.5 - 20 / 100 = 0.3 and 0.5 + 15 / 40 = 0.875, hence -0.3 * 200 and -0.875
  // * 80.
  expect(node.ownBox).toEqual({ x: -60, y: -70, width: 200, height: 80 });
});

test('each stroke paints only what was added since the last', () => {
  const pen = new Pen();
  for (const x of [0, 10]) {
    pen.moveTo(x, 0);
    pen.lineTo(x, 5);
    pen.stroke();
  }
  // The path is empty by now, so this adds no step.
  pen.stroke();
  expect(pen.steps.map((step) => 'points' in step && step.points)).toEqual([
    [0, 0, 0, 5],
    [10, 0, 10, 5],
  ]);
});
