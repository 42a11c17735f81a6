/*
 * Plays tiny scenes with simulated fingers and checks where a piece ends up, which node a finger
 * finds and which gestures run. Small subclasses of `ScenePiece` differ only in their rules, and
 * the callbacks in those write words into a shared log, which each test expects to be empty when
 * it starts. A test runs its scene first, then presses, moves, steps the stage and lets go. Time
 * passes by these steps, so a flight home or a long press needs enough of them before anything is
 * checked.
 */
import { expect, test } from 'vitest';
import { button } from '../../stage/button';
import { Sprite } from '../../stage/looks';
import type { ComponentClass, Node } from '../../stage/node';
import { pictures } from '../../stage/pictures';
import {
  at,
  instantiate,
  layer,
  type NodeData,
  node,
  size,
  type Trait,
  use,
} from '../../stage/scene';
import { stage } from '../../stage/stage';
import { find, from, log, run } from '../../stage/test-fingers';
import { box } from '../../stage/words';
import type { Gestures } from './gestures';
import { ScenePiece } from './ScenePiece';
import { StoryLevel } from './StoryLevel';

/**
 * Has no `stays`, so it flies home when it is let go, and no `tapTravel`, so even a long way still
 * ends in a tap.
 */
class Leaf extends ScenePiece {
  protected readonly rules: Record<string, Gestures> = { '*': { tap: () => log.push('tap') } };
}

/** Where the leaf is while a finger carries it, and what the finger has done in the end. */
function carry(before: Partial<StoryLevel>, meanwhile: Partial<StoryLevel> = {}) {
  run(node('level', StoryLevel, node('leaf', size(100, 100), Leaf)));
  const level = find('level').get(StoryLevel) as StoryLevel;
  Object.assign(level, before);
  stage.touch.down(1, from(0, 0));
  // Set while the finger is down: the lock or the end comes in the middle of a drag.
  Object.assign(level, meanwhile);
  stage.touch.move(1, from(20, 0));
  stage.step(0.1);
  // Read before the finger lifts, because letting go sends the leaf home.
  const { x } = find('level/leaf');
  stage.touch.up(1, from(20, 0));
  return [x, ...log];
}

test.each<[string, (number | string)[], Parameters<typeof carry>]>([
  ['follows the finger', [20, 'tap'], [{}]],
  ['rests in a locked level', [0], [{ canMove: false }]],
  ['rests when the level is over', [0], [{ hadEnd: true }]],
  ['stays where a lock finds it', [0], [{}, { canMove: false }]],
  ['stays where the end finds it', [0], [{}, { hadEnd: true }]],
  ['ignores a finger that came too early', [0], [{ canMove: false }, { canMove: true }]],
])('a piece %s', (_, outcome, how) => {
  expect(carry(...how)).toEqual(outcome);
});

test('a piece slips along with a tap, then comes to the finger and stays there', () => {
  run(node('level', StoryLevel, node('leaf', size(100, 100), Leaf)));
  stage.touch.down(1, from(0, 40));
  const heights = [34, 70, 100, 130, 50].map((y) => {
    stage.touch.move(1, from(0, y));
    stage.step(0.1);
    return Math.round(find('level/leaf').y);
  });
  // The leaf was taken 40 below the finger. After a travel of 6 and 30 it keeps that grip: 34 - 40
  // = -6 and 70 - 40 = 30. At 60 half the grip is left, 100 - 20 = 80, and at 90 none. The
  // farthest travel counts, so on the way back to 50 the grip does not return.
  expect(heights).toEqual([-6, 30, 80, 130, 50]);
});

test('a piece that was moved away from a finger that came too early comes to it at once', () => {
  run(node('level', StoryLevel, node('leaf', size(100, 100), Leaf)));
  const level = find('level').get(StoryLevel) as StoryLevel;
  level.canMove = false;
  stage.touch.down(1, from(0, 0));
  find('level/leaf').x = 300;
  level.canMove = true;
  stage.touch.move(1, from(40, 0));
  stage.step(0.1);
  // After a travel of only 40 most of a grip would still count, so exactly 40 shows that there is
  // none.
  expect(find('level/leaf').x).toBe(40);
});

/**
 * The same drop and tap under two names; only `loose` stays where it is let go.
 */
class Key extends ScenePiece {
  protected readonly rules: Record<string, Gestures> = {
    key: { drop: { 1: () => log.push('drop') }, tap: () => log.push('tap') },
    loose: { drop: { 1: () => log.push('drop') }, tap: () => log.push('tap'), stays: true },
  };
}

test.each([
  ['key', 0],
  ['loose', 300],
])('a call that comes in neither drops nor taps: %s can be taken again', (name, lies) => {
  const lock = node('lock', at(300, 0), size(100, 100), box(1));
  run(node('level', StoryLevel, lock, node(name, size(100, 100), box(0), Key)));
  const carryTo = (end: () => void) => {
    stage.touch.down(1, from(find(`level/${name}`).x, 0));
    stage.touch.move(1, from(300, 0));
    stage.step(0.1);
    end();
    // Long enough for the 0.2 seconds of the way home.
    for (let i = 0; i < 4; i++) stage.step(0.1);
  };
  // A touch that is taken away only brings the piece to rest; drop and tap are looked up when a
  // finger lifts.
  carryTo(() => stage.touch.cancel(1));
  expect([find(`level/${name}`).x, log]).toEqual([lies, []]);
  stage.touch.down(1, from(lies, 0));
  stage.touch.cancel(1);
  expect(log).toEqual([]);
  // It still lies on the lock, and from 300 to 300 it would not be carried at all.
  if (name === 'loose') find('level/loose').x = 0;
  carryTo(() => stage.touch.up(1, from(300, 0)));
  expect(log).toEqual(['drop']);
});

class Bell extends ScenePiece {
  protected readonly rules: Record<string, Gestures> = {
    '*': { hold: { seconds: 1, run: () => log.push('held') }, tap: () => log.push('tap') },
  };
}

test('what is held on purpose is not taken out of the hand by a second finger', () => {
  run(node('level', StoryLevel, node('bell', size(200, 200), Bell)));
  stage.touch.down(1, from(0, 0));
  for (let i = 0; i < 6; i++) stage.step(0.1);
  stage.touch.down(2, from(30, 0));
  stage.touch.up(2, from(30, 0));
  expect(log).toEqual([]);
  // Six steps and these five make 1.1 seconds. Ten would not do, as 0.1 added ten times stays just
  // below 1.
  for (let i = 0; i < 5; i++) stage.step(0.1);
  expect(log).toEqual(['held']);
});

/**
 * Stays wherever it is let go, and has neither drop nor tap.
 */
class Stone extends ScenePiece {
  protected readonly rules: Record<string, Gestures> = { '*': { stays: true } };
}

/** Carries the stone there and lets it go. */
function carryStone(x: number, y: number, ...others: NodeData[]): Node {
  run(node('level', StoryLevel, node('stone', size(100, 100), Stone), ...others));
  stage.touch.down(1, from(0, 0));
  stage.touch.move(1, from(x, y));
  stage.step(0.1);
  stage.touch.up(1, from(x, y));
  for (let i = 0; i < 4; i++) stage.step(0.1);
  return find('level/stone');
}

test.each([
  ['where it is let go', [90, 100], [90, 100]],
  ['above the lower bar of the page', [0, -640], [0, -499]],
  ['on the screen', [380, 0], [331, 0]],
])('a piece that stays lies %s', (_, [x, y], [liesX, liesY]) => {
  const stone = carryStone(x, y);
  // The first place is within reach and is kept; from the other two the stone is pulled back in
  // the steps after the release.
  expect(stone.x).toBeCloseTo(liesX);
  expect(stone.y).toBeCloseTo(liesY);
});

test('a piece at the side of a phone is there when that is turned', () => {
  // It has to be carried by a finger once, since only a piece that is away from home is kept in
  // reach.
  const stone = carryStone(90, 0);
  stage.resize(1334, 750);
  stone.x = 440;
  for (let i = 0; i < 4; i++) stage.step(0.1);
  expect(stone.x).toBe(440);
  stage.resize(750, 1334);
  for (let i = 0; i < 4; i++) stage.step(0.1);
  expect(stone.x).toBeCloseTo(331);
});

test('what lies there does not follow a part that is carried to the edge', () => {
  const stone = carryStone(90, 0);
  // The stone itself can't be taken now, so the part is all that a finger can feel of it. While
  // that is held, the stone must not move.
  stone.get(Stone)?.setCanMove(false);
  const part = instantiate(node('part', size(100, 100), Leaf));
  stone.addChild(part);
  stage.step(0.1);
  stage.touch.down(1, from(90, 0));
  stage.touch.move(1, from(370, 0));
  for (let i = 0; i < 4; i++) stage.step(0.1);
  // The part is measured from the stone: 370 - 90 = 280.
  expect([stone.x, part.x]).toEqual([90, 280]);
});

test.each<[string, string, Trait | ComponentClass]>([
  ['a button', 'stone', button()],
  ['a piece that goes home', 'stone', Leaf],
  ['a piece that stays too', 'cover', Stone],
])('whatever comes over a piece that lies there, a finger finds it: %s', (_, found, kind) => {
  const cover = node('cover', at(0, -300), layer(2), size(200, 200), kind);
  carryStone(150, 150, cover);
  // Comes only after the stone has been laid down, so the stone must notice it by itself in the
  // next step.
  find('level/cover').position = { x: 150, y: 150 };
  stage.step(0.1);
  stage.touch.down(1, from(150, 150));
  expect(stage.touch.touches[0].target.name).toBe(found);
});

test('what lay over a button, and then lies elsewhere, is under a finger again what it was', () => {
  const cover = node('cover', at(200, 200), layer(2), size(100, 100), button());
  // It stays where it is let go and can be carried off, so the stone has no need to rise above it.
  const knife = node('knife', at(-200, -200), layer(1), size(100, 100), Stone);
  const stone = carryStone(200, 200, cover, knife);
  expect(stone.zIndex).toBeGreaterThan(2);
  stage.touch.down(1, from(200, 200));
  stage.touch.move(1, from(-200, -200));
  stage.step(0.1);
  // Letting go takes back what raised the stone over the button. Otherwise it would cover the
  // knife, which lies on a lower layer.
  stage.touch.up(1, from(-200, -200));
  for (let i = 0; i < 4; i++) stage.step(0.1);
  stage.touch.down(1, from(-200, -200));
  expect(stage.touch.touches[0].target.name).toBe('knife');
});

test('nothing that lies there comes over what a finger takes from beneath it', () => {
  const leaf = node('leaf', at(100, 0), layer(1), size(100, 100), Leaf);
  carryStone(60, 60, leaf);
  // This point is on the leaf, which reaches from 50 to 150 and down to -50, but beside the stone,
  // which ends at 110 and 10.
  stage.touch.down(1, from(140, -40));
  stage.step(0.1);
  stage.touch.move(1, from(60, 60));
  stage.step(0.1);
  stage.touch.down(2, from(60, 60));
  expect(stage.touch.touches[1].target.name).toBe('leaf');
});

class Fish extends ScenePiece {
  protected readonly rules: Record<string, Gestures> = {
    '*': {
      drop: { 1: () => log.push('cat'), 2: () => log.push('dog') },
      joins: true,
      // Counts below a travel of 30: let go 20 from its start the fish is tapped, at 60 it is not.
      tap: () => log.push('tap'),
      tapTravel: 30,
    },
  };
}

test.each<[string, [x: number, y: number], string[]]>([
  ['on the picture, beside its area', [90, 100], ['cat']],
  ['a thumb beside the picture', [-40, 200], ['cat']],
  ['further away', [-60, 200], []],
  ['between two, nearer to the second', [230, 200], ['dog']],
  ['on its own place, near the first', [20, 0], ['tap']],
])('let go %s', (_, [x, y], heard) => {
  const look = use(Sprite, {});
  run(
    node(
      'level',
      StoryLevel,
      node('cat', at(100, 200), look, size(200, 300), box(1, 40, 40)),
      node('dog', at(320, 200), look, size(200, 300), box(2, 40, 40)),
      node('fish', size(60, 60), box(0, 10, 10), Fish),
    ),
  );
  stage.touch.down(1, from(0, 0));
  stage.touch.move(1, from(x, y));
  stage.step(0.1);
  stage.touch.up(1, from(x, y));
  // The cat's picture spans 0 to 200 across and 50 to 350 up, its area only the middle 40. A
  // finger 40 beside the picture still counts, one 60 beside it does not. At 230 it is on the
  // dog's picture, which begins at 220.
  expect(log).toEqual(heard);
});

test.each<[string, string, [x: number, y: number], string[]]>([
  ['beside another one', 'loose:日', [170, 200], ['cat']],
  ['beside a thing', 'cat', [170, 200], []],
  ['near its own place', 'loose:日', [60, 0], []],
])('a character let go %s', (_, picture, [x, y], heard) => {
  // Gives every picture the same size, so that the distances below are known.
  const forget = pictures.add(() => ({ width: 100, height: 100 }));
  run(
    node(
      'level',
      StoryLevel,
      node('cat', at(300, 200), use(Sprite, { picture }), box(1, 40, 40)),
      node('fish', use(Sprite, { picture: 'loose:月' }), box(0, 10, 10), Fish),
    ),
  );
  forget();
  stage.touch.down(1, from(0, 0));
  stage.touch.move(1, from(x, y));
  stage.step(0.1);
  stage.touch.up(1, from(x, y));
  // At 170 the finger is 80 from the cat's edge at 250. That is too far for a thing, yet near
  // enough between two characters.
  expect(log).toEqual(heard);
});

test('who has no use for a piece shakes the head, and not the shadow', () => {
  const look = use(Sprite, {});
  const shadow = node('shadow', look, size(200, 60));
  run(
    node(
      'level',
      StoryLevel,
      node('cow', at(0, 300), look, size(200, 300), shadow),
      node('fish', size(60, 60), box(0, 10, 10), Fish),
    ),
  );
  stage.touch.down(1, from(0, 0));
  stage.touch.move(1, from(0, 300));
  stage.step(0.1);
  stage.touch.up(1, from(0, 300));
  // A short step, to look while the head still shakes.
  stage.step(0.05);
  expect(find('level/cow').angle).not.toBe(0);
  // The shadow lies under the finger as well, from 270 to 330, but the cow is the one to answer.
  expect(find('level/cow/shadow').angle).toBe(0);
});
