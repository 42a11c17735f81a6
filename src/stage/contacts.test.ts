/*
 * Drives the stage in steps of 0.1 and checks which contacts the colliders report. Witness
 * components write each enter and exit into a shared log, which seen clears, fills by stepping and
 * returns. Every test but the last goes through that path, on the scene from beforeEach or one it
 * runs itself; the last calls polygonContains directly.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component } from './component';
import { Collider } from './contacts';
import { polygonContains } from './geometry';
import { anchor, at, instantiate, node, size } from './scene';
import { stage } from './stage';
import { tween } from './tween';
import { box, polygon } from './words';

let log: string[];
class Witness extends Component {
  override onCollisionEnter(other: Collider, own: Collider) {
    log.push(`${own.node.name}${own.tag} meets ${other.node.name}${other.tag}`);
  }
  override onCollisionExit(other: Collider, own: Collider) {
    log.push(`${own.node.name} leaves ${other.node.name}`);
  }
}
/**
 * The log starts empty on every call, so a contact made in an earlier call shows up again only if
 * it ends or begins anew.
 */
const seen = (steps = 1) => {
  log = [];
  for (let i = 0; i < steps; i++) stage.step(0.1);
  return log;
};
beforeEach(() => {
  stage.reset();
  stage.run([
    node('parent', node('a', Witness, size(40, 40), box(0))),
    node('b', Witness, at(100, 0), size(40, 40), box(7)),
  ]);
});

test('both nodes hear of it, whatever moves them; switched off areas end the contact', () => {
  const [a, b] = [stage.world.child('parent/a'), stage.world.child('b')];
  expect(seen()).toEqual([]);
  // Area a ends at x = 20 and b begins at 80, so moving the parent by 70 makes them overlap though
  // a itself never moves.
  tween(stage.world.child('parent')).to(0.2, { x: 70 }).start();
  expect(seen(3)).toEqual(['a0 meets b7', 'b7 meets a0']);
  b.active = false;
  expect(seen()).toEqual(['a leaves b', 'b leaves a']);
  b.active = true;
  expect(seen()).toEqual(['a0 meets b7', 'b7 meets a0']);
  // Scaled to 0.1, a reaches only 2 beyond its middle at 70, short of 80.
  a.scale = 0.1;
  expect(seen()).toEqual(['a leaves b', 'b leaves a']);
  a.scale = 1;
  // Takes in the new meeting, so that the next call holds just the exit.
  seen();
  a.get(Collider)?.destroy();
  expect(seen()).toEqual(['a leaves b', 'b leaves a']);
});

test('switched off and on again they meet anew; who goes at the first contact has no second', () => {
  const [a, b] = [stage.world.child('parent/a'), stage.world.child('b')];
  b.x = 10;
  seen();
  a.active = false;
  a.active = true;
  // Switching on gives a new number and a place at the end of the set: the old key is gone, hence
  // an exit first, and b now leads the pair.
  expect(seen()).toEqual(['a leaves b', 'b leaves a', 'b7 meets a0', 'a0 meets b7']);
  class Shy extends Component {
    override onCollisionEnter(other: Collider) {
      log.push(other.node.name);
      this.node.active = false;
    }
  }
  stage.run(['x', 'y'].map((name) => node(name, size(9, 9), box(1))));
  stage.world.addChild(instantiate(node('shy', Shy, size(9, 9), box(2))));
  // Shy switches itself off on meeting x, so its pair with y is dropped before anyone is told.
  expect(seen(2)).toEqual(['x']);
});

test('an area can lie beside its node; those of one node do not meet', () => {
  // The second area spans 10 to 50 and holds b at 43 to 47; the first ends at 20. The two overlap
  // each other without a report.
  const a = node('a', Witness, size(40, 40), box(1), box(2, 40, 40, 30, 0));
  stage.run([a, node('b', at(45, 0), size(4, 4), box(3))]);
  expect(seen()).toEqual(['a2 meets b3']);
});

test('an area is placed from the feet of who stands on its node', () => {
  // Measured from the feet, the area spans y 30 to 70 and reaches b at 33 to 37.
  const stands = node('a', Witness, size(40, 100), anchor(0.5, 0), box(1, 40, 40, 0, 50));
  stage.run([stands, node('b', at(0, 35), size(4, 4), box(3))]);
  expect(seen()).toEqual(['a1 meets b3']);
});

test('a thing in the hollow of a concave shape does not touch it', () => {
  const horseshoe = polygon(
    1,
    [0, 0],
    [90, 0],
    [90, 90],
    [80, 90],
    [80, 10],
    [10, 10],
    [10, 90],
    [0, 90],
  );
  stage.run([node('u', horseshoe), node('c', Witness, at(45, 50), size(30, 30), box(2))]);
  expect(seen()).toEqual([]);
  // The bounding boxes overlapped before too; now c spans 55 to 85 and crosses the right wall at
  // 80.
  stage.world.child('c').x = 70;
  expect(seen()).toEqual(['c2 meets u1']);
});

test('one shape inside another', () => {
  const square = (from: number, to: number) => [
    { x: from, y: from },
    { x: to, y: from },
    { x: to, y: to },
    { x: from, y: to },
  ];
  expect(polygonContains(square(0, 10), square(2, 8))).toBe(true);
  expect(polygonContains(square(0, 10), square(2, 12))).toBe(false);
});
