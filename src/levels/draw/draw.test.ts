/*
 * Opens real levels and works them with a played finger, then looks at the strokes on the surfaces
 * and at the number of the step. Before each test level171 is opened afresh, and the last test
 * swaps it for level214, which has colours. Several tests use a second finger, since the paper
 * listens to one at a time.
 */
import { beforeEach, expect, test } from 'vitest';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { type Step, swipe, tap, trace } from '../../play/script';
import { Pen } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { drawLevel } from './drawLevel';

let level: drawLevel;
const player = new Player();
const does = async (...steps: Step[]) => {
  for (const step of steps) await step.run(player);
};
/** How many strokes lie on each surface. */
const strokes = () => {
  // One number for each surface, in the order of the steps. A stroke counts from its first
  // movement on, also while it is still open.
  const surfaces = level.paper.node.children.filter(({ name }) => name.startsWith('DrawingBoard'));
  return surfaces.map(({ children }: Node) => children.length);
};

beforeEach(async () => {
  level = (await openForTest('level171')).get(drawLevel) as drawLevel;
  await player.pass(0.5);
});

test('only strokes of the open step can be taken back', async () => {
  const line = swipe('paper', 100, 40);
  await does(line, line, tap('nextLevel'), line, line);
  expect(strokes()).toEqual([2, 2, 0, 0]);
  // Two taps more than there are strokes: those find the surface of this step empty and must not
  // reach back to the first one.
  await does(tap('chehui', 4));
  expect(strokes()).toEqual([2, 0, 0, 0]);
});

test('a tap draws nothing, and is not yet the first step', async () => {
  // Coming down only notes the place; a stroke begins with the first movement. So the first step
  // still has no stroke, and the button warns instead of going on.
  await does(tap('paper'), tap('nextLevel'));
  expect(strokes()).toEqual([0, 0, 0, 0]);
  expect(level.currentTiMuNum).toBe(1);
  await does(swipe('paper', 60, 0), tap('nextLevel'));
  expect(level.currentTiMuNum).toBe(2);
});

test('a stroke ends where the finger leaves the sheet', async () => {
  await does(trace(['paper', ['paper', 330, 0], 'paper']));
  const [stroke] = level.drawingBoard.strokes;
  const inks = stroke.children.flatMap((ink) => ink.get(Pen)?.steps ?? []);
  // Each ribbon ends in a circle on the path of the finger, while the head and the tail have none,
  // so the circles tell how far the ink came.
  const xs = inks.flatMap((step) => (step.kind === 'circle' ? [step.x] : []));
  expect(Math.max(...xs)).toBeGreaterThan(150);
  expect(Math.max(...xs)).toBeLessThan(246);
  // On its way back the finger draws no more.
  expect(xs.at(-1)).toBe(Math.max(...xs));
});

test('another finger that takes back or goes on ends an open stroke', async () => {
  const place = await player.place('paper');
  // This finger stays down while another one taps the button. Taking back makes the paper let go
  // of it, so its later movement must draw nothing.
  await player.press(place, 2);
  await does(tap('chehui'));
  stage.touch.move(2, { x: place.x + 100, y: place.y });
  await player.up(place, 2);
  expect(strokes()).toEqual([0, 0, 0, 0]);
});

test('a double tap on the button goes on by one step only', async () => {
  // For a second after a step is told the button does nothing, unless a stroke ends before that.
  // So the second tap is lost, but the swipe below opens the way to step 3.
  await does(swipe('paper', 60, 0), tap('nextLevel', 2, 0.15));
  expect(level.currentTiMuNum).toBe(2);
  await does(swipe('paper', 60, 0), tap('nextLevel'));
  expect(level.currentTiMuNum).toBe(3);
});

test('a hand that rests on the paper leaves no dot', async () => {
  await player.press(await player.place(['paper', -200, -200]), 2);
  await player.pass(0.6);
  // The resting finger never moved and so has no stroke to give up; the one that counts is the
  // swipe.
  await does(swipe('paper', 60, 0));
  expect(strokes()[0]).toBe(1);
});

test('a new colour is for what comes; drawn again, a stroke has the one that it ended with', async () => {
  level = (await openForTest('level214')).get(drawLevel) as drawLevel;
  await player.pass(0.5);
  const colours = () =>
    level.drawingBoard.strokes.map(({ children }) => {
      const fills = children.flatMap((ink) => ink.get(Pen)?.steps ?? []);
      // Each colour once, in the order in which the stroke took it up.
      return [...new Set(fills.map((step) => ('fill' in step ? step.fill : '')))];
    });
  const [brown, yellow] = level.data.colours as string[];
  const place = await player.place('paper');
  const on = (x: number) => ({ x: place.x + x, y: place.y });
  await player.press(on(0));
  await player.move(0.2, [on(0), on(60)]);
  const pot = await player.place('colour2');
  // Finger 2 dips while the first still holds the stroke open: what is drawn stays brown, and the
  // rest goes on a new sheet in yellow.
  await player.press(pot, 2);
  await player.up(pot, 2);
  await player.move(0.2, [on(60), on(120)]);
  await player.up(on(120));
  await does(swipe(['paper', 0, 90], 80, 0));
  expect(colours()).toEqual([[brown, yellow], [yellow]]);
  await does(tap('chehui'));
  // Taking back the second stroke redraws the first, now all in the colour that it ended with.
  expect(colours()).toEqual([[yellow]]);
});
