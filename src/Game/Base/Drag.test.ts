/*
 * Plays simulated fingers against a Drag piece and checks where the piece ends up. Each test
 * builds a small scene, sends touches by finger number, and steps the stage so that time passes
 * before it looks at positions.
 */
import { expect, test } from 'vitest';
import { at, node, size } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { find, from, run } from '../../stage/test-fingers';
import { Drag } from './Drag';

test('a piece follows the finger that took it, whatever a second one does', () => {
  run(node('piece', size(300, 300), Drag));
  stage.touch.down(1, from(0, 0));
  stage.touch.down(2, from(90, 0));
  stage.touch.move(2, from(140, 0));
  stage.step(0.01);
  expect(find('piece').x).toBe(0);
  stage.touch.move(1, from(-50, 0));
  stage.touch.up(2, from(140, 0));
  // Finger 2 has lifted, but the piece ignores the end of a finger it does not follow, so finger 1
  // still drags.
  stage.touch.move(1, from(-80, 0));
  stage.step(0.01);
  expect(find('piece').x).toBe(-80);
});

test('a copy of a piece that is being dragged can be dragged itself', () => {
  run(node('piece', at(-200, 0), size(100, 100), Drag));
  stage.touch.down(1, from(-200, 0));
  // Cloned while finger 1 holds the original: a copy that took over the held finger would ignore
  // finger 2.
  const copy = find('piece').clone();
  stage.world.addChild(copy);
  copy.x = 200;
  stage.step(0.01);
  stage.touch.down(2, from(200, 0));
  stage.touch.move(2, from(200, 80));
  stage.step(0.01);
  expect(copy.y).toBe(80);
});

test('let go outside it returns, inside it settles for good; a locked one stays', () => {
  run(node('piece', size(100, 100), Drag));
  const piece = find('piece').get(Drag) as Drag;
  const carry = (x: number, y: number) => {
    stage.touch.down(1, from(piece.node.x, piece.node.y));
    stage.touch.move(1, from(x, y));
    stage.touch.up(1, from(x, y));
    // 0.3 seconds in all, enough for both the 0.2 second way home and the 0.1 second settling.
    for (let i = 0; i < 30; i++) stage.step(0.01);
    return piece.node.position;
  };
  piece.setPrePos({ x: 0, y: 0 });
  piece.setTargetPos({ x: 150, y: 20 });
  expect(carry(100, 100)).toEqual({ x: 0, y: 0 });
  piece.setCanMove(false);
  expect(carry(100, 100)).toEqual({ x: 0, y: 0 });
  piece.setCanMove(true);
  piece.setIsInArea(true);
  // Let go at 160, 0, it still ends exactly on the target.
  expect(carry(160, 0)).toEqual({ x: 150, y: 20 });
  // Settling removed its touch handlers, so this carry finds nothing to move.
  expect(carry(0, 0)).toEqual({ x: 150, y: 20 });
});

test('a thumb that only rests on a piece gives way to the finger that plays', () => {
  run(node('piece', size(300, 300), Drag));
  stage.touch.down(1, from(0, 0));
  stage.step(0.5);
  stage.touch.down(2, from(90, 0));
  stage.touch.move(2, from(140, 0));
  stage.step(0.01);
  expect(find('piece').x).toBe(140);
});

test('a drag that came too early counts as soon as the piece can be moved, a tap does not', () => {
  run(node('piece', size(300, 300), Drag));
  const piece = find('piece').get(Drag) as Drag;
  const goesTo = (x: number) => {
    stage.touch.move(1, from(x, 0));
    stage.step(0.01);
    return piece.node.x;
  };
  piece.setCanMove(false);
  stage.touch.down(1, from(0, 0));
  expect(goesTo(60)).toBe(0);
  piece.setCanMove(true);
  // 25 is within the slip of 30 and still a tap; 80 exceeds it and starts the drag. After that the
  // limit no longer applies, so 10 is followed too.
  expect([goesTo(25), goesTo(80), goesTo(10)]).toEqual([0, 80, 10]);
});

test('once another finger has carried it, one that came too early counts no more', () => {
  run(node('piece', size(300, 300), Drag));
  const piece = find('piece').get(Drag) as Drag;
  piece.setCanMove(false);
  stage.touch.down(1, from(0, 0));
  piece.setCanMove(true);
  // Taking finger 2 makes the piece forget the early finger 1, so the later move to 90 starts
  // nothing, though it is well beyond the slip.
  stage.touch.down(2, from(20, 0));
  stage.touch.up(2, from(20, 0));
  stage.touch.move(1, from(90, 0));
  stage.step(0.01);
  expect(piece.node.x).toBe(0);
});
