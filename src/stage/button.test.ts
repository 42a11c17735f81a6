/*
 * Checks buttons and blockers by sending fingers through stage.touch at small scenes. What a click
 * runs, and what a listening parent hears of a touch, ends up in one shared log, so an unwanted
 * entry there means that a touch got through. Steps of the stage drive the shrinking of a pressed
 * button.
 */
import { expect, test } from 'vitest';
import { Button, button, click, InputBlocker } from './button';
import { Component } from './component';
import { node, size } from './scene';
import { stage } from './stage';
import { find, from, listen, log, run, tap } from './test-fingers';
import { type TouchEvent, touchKinds } from './touch';
import { tween } from './tween';

/**
 * Stands above the buttons, where click() looks for it. Without a text the entry is "go " with a
 * space at its end.
 */
class Hall extends Component {
  press(event: TouchEvent, data: string) {
    log.push(`${event.target.name} ${data}`);
  }
}

test('a button clicks when lifted on it, names itself, and lets nothing through', () => {
  run(
    node('hall', Hall, size(700, 700), node('go', size(40, 40), button(click(Hall, 'press', '3')))),
  );
  listen(find('hall'));
  tap(43, 0); // beside the small picture, but a thumb is wide
  expect(log).toEqual(['go 3']);
  stage.touch.down(1, from(0, 0));
  // Lifted 90 units away, outside the button, the finger gives no click, but the size still has to
  // spring back to 1.
  stage.touch.up(1, from(90, 0));
  expect([log, find('hall/go').scale]).toEqual([['go 3'], 1]);
  // Switched off, the button no longer stops touches itself. The blocker takes over, so neither
  // the click nor the listening hall gets an entry.
  (find('hall/go').get(Button) as Button).enabled = false;
  find('hall/go').add(InputBlocker);
  tap(0, 0);
  expect(log).toEqual(['go 3']);
});

test('a blocker lets nothing of a finger or a wheel through', () => {
  run(node('hall', size(700, 700), node('veil', size(700, 700), InputBlocker)));
  // The hall lies beneath the veil and listens to every kind, so a single one that the blocker
  // missed would be logged.
  listen(find('hall'), ...touchKinds, 'wheel');
  stage.touch.down(1, from(0, 0));
  stage.touch.move(1, from(50, 0));
  stage.touch.up(1, from(50, 0));
  stage.touch.wheel(from(0, 0), 500);
  expect(log).toEqual([]);
});

test('a press at its very edge clicks, although it shrinks; switched off it does not', () => {
  run(node('hall', Hall, node('go', size(200, 90), button(click(Hall, 'press')))));
  // The edge is at 100 and moves in to 93 under a full press. The press adds a margin of 200 *
  // 0.04 = 8, so that a finger at 99 is still on the button.
  tap(99, 0);
  expect(log).toEqual(['go ']);
  (find('hall/go').get(Button) as Button).interactable = false;
  tap(99, 0);
  expect(log).toEqual(['go ']);
});

test('two fingers on a button are one click', () => {
  run(node('hall', Hall, node('go', size(90, 90), button(click(Hall, 'press')))));
  stage.touch.down(1, from(0, 0));
  // The first finger has not rested yet, so it keeps the press. The second never gets one, and
  // lifting it clicks nothing.
  stage.touch.down(2, from(9, 0));
  stage.touch.up(1, from(0, 0));
  stage.touch.up(2, from(9, 0));
  expect(log).toEqual(['go ']);
});

test('a thumb that only rests on a button leaves the click to the next finger', () => {
  run(node('hall', Hall, node('go', size(90, 90), button(click(Hall, 'press')))));
  stage.touch.down(1, from(0, 0));
  // After half a second the first finger counts as resting, so the next one takes the press over.
  // Lifting the first later finds no press of its own.
  stage.step(0.5);
  stage.touch.down(2, from(9, 0));
  stage.touch.up(2, from(9, 0));
  expect(log).toEqual(['go ']);
  stage.touch.up(1, from(0, 0));
  expect([log, find('hall/go').scale]).toEqual([['go '], 1]);
});

test('a press leaves the movements that others have begun on the button', async () => {
  run(node('go', size(90, 90), button()));
  const go = find('go');
  go.opacity = 0;
  const shown = tween(go).to(0.3, { opacity: 255 }).play();
  tap(0, 0);
  for (let i = 0; i < 3; i++) stage.step(0.1);
  await shown;
  expect([go.opacity, go.scale]).toEqual([255, 1]);
});

test('a button that is pressed while it pops up ends in its full size', () => {
  run(node('go', size(90, 90), button()));
  const go = find('go');
  go.scale = 0.5;
  tween(go).to(0.2, { scale: 1 }).start();
  stage.step(0.05);
  stage.touch.down(1, from(0, 0));
  // These 0.3 s outlast both the tween and the 0.06 s of the press. Each size that the tween sets
  // differs from the one last shown and is taken as the new whole one, so the button ends at 1 *
  // (1 - 0.07) = 0.93.
  for (let i = 0; i < 6; i++) stage.step(0.05);
  expect(go.scale).toBeCloseTo(0.93);
  stage.touch.up(1, from(0, 0));
  // Were the size at the touch restored instead, the button would stay at what the tween had
  // reached by then.
  expect(go.scale).toBe(1);
});
