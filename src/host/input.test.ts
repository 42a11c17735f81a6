// What a mouse does, in place of fingers.
import { expect, test } from 'vitest';
import { node, size } from '../stage/scene';
import { stage } from '../stage/stage';
import { find, listen, log, run } from '../stage/test-fingers';
import { listenToPage } from './input';
import type { Screen } from './screen';

/**
 * A bare EventTarget is enough: made events are not trusted, so the pointerdown handler skips
 * setPointerCapture, which it lacks.
 */
const canvas = new EventTarget();
listenToPage({ canvas, toStage: (x: number, y: number) => ({ x, y }) } as unknown as Screen);

/** On a page as large as the stage. */
function mouse(kind: string, clientX: number, clientY: number, more: object = {}): void {
  const event = new Event(kind, { cancelable: true });
  const hand = { pointerType: 'mouse', pointerId: 1, button: 0, buttons: 1, clientX, clientY };
  canvas.dispatchEvent(Object.assign(event, hand, more));
}

test('with the shift key a mouse has a second finger, opposite to the first', () => {
  run(node('map', size(700, 1300)));
  const apart: number[] = [];
  find('map').on('touchmove', ({ touches: [a, b] }) => apart.push(b.location.x - a.location.x));
  mouse('pointerdown', 300, 600, { shiftKey: true });
  mouse('pointermove', 200, 600);
  stage.step(0.1);
  // The mirrored finger is at 750 - 200 = 550, so 350 from the first; both moves arrive as a
  // single touchmove.
  expect(apart).toEqual([350]);
  mouse('pointerup', 200, 600);
  expect(stage.touch.touches).toEqual([]);
});

test('a press that ends in another window is taken away; only the main button presses', () => {
  run(node('map', size(700, 1300)));
  listen(find('map'));
  // Returns before any finger goes down, so the log has one start.
  mouse('pointerdown', 300, 600, { button: 2 });
  mouse('pointerdown', 300, 600);
  // With no button held the release was lost, so this move cancels the press.
  mouse('pointermove', 310, 600, { buttons: 0 });
  expect(log).toEqual(['map start 1', 'map gone 1']);
});

test('a notch of the wheel towards the player is about -500, in small steps', () => {
  run(node('map', size(700, 1300)));
  const steps: number[] = [];
  find('map').on('wheel', ({ scrollY }) => steps.push(scrollY));
  mouse('wheel', 300, 600, { deltaY: 100 });
  // A deltaY of 100 is cut into ceil(100 / 20) = 5 calls, each with -500 / 5 = -100.
  expect(steps).toEqual(Array(5).fill(-100));
});
