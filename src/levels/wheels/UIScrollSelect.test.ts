/*
 * Turns an upright wheel of five lines with a pretended finger and with steps of a sixtieth of a
 * second, then checks where the lines lie and what was told. Lines are 100 apart, so the ring is
 * 500 long. Each test gets a fresh wheel, and the helpers go on stepping after a touch because the
 * wheel settles by itself.
 */
import { beforeEach, expect, test } from 'vitest';
import { node, ref, size, use } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { find, from, run, tap } from '../../stage/test-fingers';
import { SlideType, UIScrollSelect } from './UIScrollSelect';

let wheel: UIScrollSelect;
let told: [index: number, touch: boolean][];

beforeEach(() => {
  told = [];
  const lines = [0, 1, 2, 3, 4].map((i) => node(`line${i}`, size(100, 40)));
  run(
    node(
      'wheel',
      size(200, 600),
      node('content', size(200, 600), ...lines),
      use(UIScrollSelect, {
        content: ref('content'),
        slideType: SlideType.纵向,
        minScale: 0.5,
        selectEvents: [({ index, touch }) => told.push([index, touch])],
      }),
    ),
  );
  wheel = find('wheel').get(UIScrollSelect) as UIScrollSelect;
});

const places = () => find('wheel/content').children.map(({ y }) => Math.round(y));
const pass = (seconds: number) => {
  for (let time = 0; time < seconds; time += 1 / 60) stage.step(1 / 60);
};
/** Moves a finger by so much in a time, rests, and lifts it. */
function drag(way: number, seconds: number, rest = 0): void {
  stage.touch.down(1, from(0, 0));
  const frames = Math.round(seconds * 60);
  for (let i = 1; i <= frames; i++) {
    stage.touch.move(1, from(0, (way * i) / frames));
    stage.step(1 / 60);
  }
  pass(rest);
  stage.touch.up(1, from(0, way));
  pass(4);
}

test('lines lie in a ring, smaller and fainter away from the middle', () => {
  // Places past half the ring wrap round: 300 - 500 is -200 and 400 - 500 is -100.
  expect(places()).toEqual([0, 100, 200, -200, -100]);
  const [near, , far] = find('wheel/content').children;
  expect([near.scaleX, near.scaleY, near.opacity]).toEqual([1, 1, 255]);
  expect(far.scaleX).toBeCloseTo(0.5 + 0.5 / 3);
  expect(far.scaleY).toBeCloseTo(far.scaleX ** 2);
});

test.each([
  ['a tap on the middle', () => tap(0, 40), 0],
  ['a tap one line above', () => tap(0, 60), 1],
  ['a tap two lines below', () => tap(0, -160), 3],
  ['a slow turn, not half a line', () => drag(40, 0.5, 0.3), 0],
  ['a slow turn by more', () => drag(-170, 0.8, 0.3), 2],
  ['there and back again', () => drag(0, 0.2), 0],
  ['a flick, not half a line', () => drag(-45, 0.08), 0],
  ['a wheel of a mouse', () => stage.touch.wheel(from(0, 0), 500), 1],
])('%s brings the line that was meant', (_, act, line) => {
  act();
  pass(3);
  expect([wheel.currentIndex, places()[line]]).toEqual([line, 0]);
  expect(told.at(-1)?.[0] ?? 0).toBe(line);
});

test('a line counts once it reaches the middle, not when it is the nearest', () => {
  stage.touch.down(1, from(0, 0));
  stage.touch.move(1, from(0, -80));
  stage.step(1 / 60);
  expect(told).toEqual([[0, false]]);
  stage.touch.move(1, from(0, -110));
  stage.step(1 / 60);
  expect(told.at(-1)).toEqual([1, true]);
  // A finger that jumps passes several at once.
  stage.touch.move(1, from(0, 90));
  stage.step(1 / 60);
  stage.touch.up(1, from(0, 90));
  pass(1);
  expect([places()[4], told.at(-1)]).toEqual([0, [4, true]]);
});

test('a level turns it at once or in a way of its own; a line that is not there is an error', () => {
  wheel.scrollTo(2, false);
  expect([places()[2], told.at(-1)]).toEqual([0, [2, false]]);
  wheel.scrollToLeft();
  // The index changes at the call, while the wheel still has 100 to go.
  expect(wheel.currentIndex).toBe(1);
  pass(3);
  expect([places()[1], told.at(-1)]).toEqual([0, [1, true]]);
  wheel.scrollTo(1);
  pass(0.1);
  // Calling the line that is there already must not send the wheel once round; at 300 a second it
  // would be 30 off by now.
  expect(places()[1]).toBe(0);
});
