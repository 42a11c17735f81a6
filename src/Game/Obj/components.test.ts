import { beforeEach, expect, test, vi } from 'vitest';
import { ChangeImgUtil } from '../../engines/components/ChangeImgUtil';
import type { Component } from '../../stage/component';
import { Sprite } from '../../stage/looks';
import { Node } from '../../stage/node';
import { pictures } from '../../stage/pictures';
import { at, instantiate, node } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { tweens } from '../../stage/tween';
import { Bezier } from './Bezier';
import { DragBase } from './DragBase';
import { Follow } from './Follow';
import { Mass } from './Mass';
import { TweenAction, TweenAnim } from './TweenAnim';

beforeEach(() => stage.reset());

function live<C extends Component>(type: new () => C, props: Partial<C> = {}): C {
  const holder = stage.world.addChild(new Node('holder'));
  return holder.add(type, props);
}
const pass = (seconds: number) => {
  for (let i = 0; i < Math.round(seconds * 60); i++) stage.step(1 / 60);
};

test('a flip-book plays the pictures between its first and last one, round after round', () => {
  const remove = pictures.add(() => ({ width: 10, height: 10 }));
  const book = live(ChangeImgUtil, { sfs: ['0', '1', '2', '3', '4', '5'] });
  book.sprite = book.node.add(Sprite);
  const shown: number[] = [];
  vi.spyOn(book, 'changeImgById').mockImplementation((index) => {
    book.nowIdx = index;
    shown.push(index);
  });
  book.onPlay(1, 0.5);
  for (let i = 0; i < 17; i++) stage.step(0.033);
  expect(shown.join('')).toBe('12341234123412312');
  book.onStop();
  stage.step(1);
  expect(shown).toHaveLength(17);
  remove();
});

test('a node follows a curve from end to end, and a stopped one tells nothing', () => {
  const path = instantiate(
    node(
      'path',
      at(100, 0),
      node('p1'),
      node('c1', at(0, 90)),
      node('c2', at(90, 90)),
      node('p2', at(90, 0)),
    ),
  );
  stage.world.addChild(path);
  const bezier = path.add(Bezier);
  const moved = stage.world.addChild(new Node('moved'));
  const arrived = vi.fn();
  bezier.startMove(moved, 1, arrived);
  expect(moved.position).toEqual({ x: 100, y: 0 });
  pass(0.5);
  expect(moved.x).toBeCloseTo(145);
  expect(moved.y).toBeCloseTo(67.5);
  pass(0.6);
  expect(moved.position).toEqual({ x: 190, y: 0 });
  expect(arrived).toHaveBeenCalledExactlyOnceWith(moved);

  bezier.startMove(moved, 1, arrived);
  pass(0.5);
  tweens.stop(moved);
  pass(1);
  expect(arrived).toHaveBeenCalledTimes(1);
});

test('a shaken node is upright again after each round, and a stopped one is as before', () => {
  const { node: shaken } = live(TweenAnim, { actionType: TweenAction.shake });
  pass(0.2);
  expect(shaken.angle).not.toBe(0);
  pass(0.9);
  expect(shaken.angle).toBeCloseTo(0);
  const breathing = live(TweenAnim, { actionType: TweenAction.scale });
  pass(0.3);
  breathing.onStop();
  expect(breathing.node.scale).toBe(1);
});

test('dragging goes on from where it ended, up to the edge of the screen', () => {
  const { node: dragged } = live(DragBase);
  Object.assign(dragged, { width: 100, height: 100 });
  pass(0.2);
  const drag = (from: number, to: number) => {
    stage.touch.down(1, { x: 375 + from, y: 667 });
    stage.touch.move(1, { x: 375 + to, y: 667 });
    stage.step(1 / 60);
    stage.touch.up(1, { x: 375 + to, y: 667 });
  };
  drag(0, 50);
  expect(dragged.x).toBe(50);
  drag(50, 90);
  expect(dragged.x).toBe(90);
  drag(90, 370);
  drag(370, 740);
  expect(dragged.x).toBe(375);
});

test('a follower keeps its distance, or is mirrored about its target', () => {
  const target = stage.world.addChild(new Node('target'));
  target.x = 100;
  const mirrored = live(Follow, { target });
  const beside = live(Follow, { target, old: false });
  stage.step(1 / 60);
  expect([mirrored.node.x, beside.node.x]).toEqual([200, 0]);
});

test('a force counts for one frame, and the air slows a mass down', () => {
  const mass = live(Mass, { iMass: 0.5 });
  mass.AddForce({ x: 10, y: 0 });
  stage.step(0.1);
  stage.step(0.1);
  expect(mass.velocity.x).toBeCloseTo(0.5);
  mass.airRatio = 0.5;
  mass.iMass = 1;
  mass.SetVelocity({ x: 10, y: 0 });
  stage.step(0.1);
  expect(mass.velocity.x).toBeCloseTo(9.75);
});
