/*
 * Checks how strokes are read against the real topics and stroke data. Strokes come from wayOf,
 * bent by `written`, or are laid by hand with `line`; `read` then gives a character, advice or
 * another right character. Points count from the middle of the pad, with y upwards. Widths differ,
 * 540 or 496, and the numbers of a row hold only for the width passed beside them.
 */
import { expect, test } from 'vitest';
import { ziManager } from '../../engines/managers/ziManager';
import type { Point } from '../../stage/geometry';
import { taught } from './characters';
import { evenly } from './evenly';
import { fightConfig } from './fightConfig';
import { norMalConfig } from './norMalConfig';
import { read, wayOf } from './reading';
import { shouShi_database } from './shouShi_database';
import { steady } from './steady';

const zi = taught(new ziManager());
const width = 540;
/**
 * One pair for each character a topic can become, so a topic with two answers is tried twice.
 */
const pairs = (topics: { id: string }[]) =>
  topics.flatMap(({ id }) => zi.getCanMakeDoZiIds(id).map((made): [string, string] => [id, made]));

/** Larger or smaller, turned by degrees and moved, around the middle of the stroke. */
function written(way: Point[], size = 1, degrees = 0, beside: Point = { x: 0, y: 0 }): Point[] {
  const points = evenly(way, 20);
  // About halfway along the stroke. Scaling and turning around it leave the place as it was, so
  // each hand tests one change.
  const middle = points[10];
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  return points.map(({ x, y }) => {
    const [dx, dy] = [(x - middle.x) * size, (y - middle.y) * size];
    // With y upwards, positive degrees lift the right end: a point 100 to the right of the middle
    // rises by about 14 at 8 degrees.
    return {
      x: middle.x + dx * cos - dy * sin + beside.x,
      y: middle.y + dx * sin + dy * cos + beside.y,
    };
  });
}

/**
 * All within what faultOf allows: a shift of 60 is under the reach of 95 or 125, and a straight
 * stroke of 200 written large moves each end by 35, where isLike permits 110.
 */
const hands: [string, (way: Point[]) => Point[]][] = [
  ['as a hand writes it', (way) => written(way)],
  ['small', (way) => written(way, 0.65)],
  ['large', (way) => written(way, 1.35)],
  ['slanted up', (way) => written(way, 1, 8)],
  ['slanted down', (way) => written(way, 1, -8)],
  ['too high', (way) => written(way, 1, 0, { x: 0, y: 60 })],
  ['too low', (way) => written(way, 1, 0, { x: 0, y: -60 })],
  ['too far to the left', (way) => written(way, 1, 0, { x: -60, y: 0 })],
  ['too far to the right', (way) => written(way, 1, 0, { x: 60, y: 0 })],
];

test.each(hands)('each topic of one character is solved by its stroke, written %s', (_, hand) => {
  // Collects the failures instead of stopping at the first, so one run names every pair that is
  // refused.
  const refused = pairs(norMalConfig()).filter(
    ([topic, made]) =>
      read(zi, topic, hand(wayOf(topic, made, width).points), width).result !== made,
  );
  expect(refused).toEqual([]);
});

test('each character of the other mode has a stroke that makes it', () => {
  const refused = pairs(fightConfig()).filter(
    ([topic, made]) =>
      read(zi, topic, written(wayOf(topic, made, width).points), width).result !== made,
  );
  expect(refused).toEqual([]);
});

/**
 * Two equal ends make a tap, and a third end makes a hook.
 */
const line = (...ends: [x: number, y: number][]) =>
  evenly(
    ends.map(([x, y]) => ({ x, y })),
    20,
  );

/** "0,60 0,-200": from one point to the next. */
const endsOf = (text: string) =>
  text.split(' ').map((end) => end.split(',').map(Number) as [number, number]);

// Advice names the way the stroke should move, so a dot too low gets "up". Length is judged before
// place: a dot of about 73 allows 2 × 73 + 60 = 206, so a line of 250 is "long" even far away.
test.each([
  ['a dot far below its place', '万', line([20, -210], [50, -240]), 'have', 'up'],
  ['a line across that has slipped to the right', '卜', line([150, 60], [260, 60]), 'have', 'left'],
  ['a line down where one across belongs', '卜', line([0, 250], [0, 60]), undefined, 'stroke'],
  ['a line across for one that falls', '小', line([-80, -110], [80, -105]), undefined, 'stroke'],
  ['a line beside the character', '大', line([-230, 170], [-230, -170]), 'have', 'right'],
  ['a long line where a dot belongs', '万', line([-125, 185], [125, 185]), 'have', 'long'],
  ['a long line far from the dot', '万', line([-125, -190], [125, -185]), 'have', 'long'],
  ['a tap where a line belongs', '卜', line([-6, 146], [-6, 146]), 'have', 'short'],
])('%s is told from a right one', (_, topic, drawn, result, advice) => {
  // A "have" also carries `meant`, which toMatchObject lets pass.
  expect(read(zi, topic, drawn, width)).toMatchObject({ result, advice });
});

// Each pair is one string, taken apart into its two characters by the destructuring.
test.each([
  ['卜下', [135, 169], [-125, 165]],
  ['万方', [19, 160], [-10, 227]],
  ['动劫', [-64, 25], [-62, 160]],
  ['大天', [125, 202], [-125, 198]],
] as const)('%s: a stroke counts also when it is written backwards', ([topic, made], from, to) => {
  expect(read(zi, topic, line([...from], [...to]), width).result).toBe(made);
});

// waysOf gives one candidate for each place, and either must do alone.
test.each([
  ['佯徉', '-87,208 -173,121', '-105,70 -190,-60'],
  ['干开', '-60,80 -110,-120', '86,110 86,-140'],
  ['刊刑', '-25,90 -20,-110', '-105,90 -140,-100'],
])('%s: the new stroke may lie in either of two places', ([topic, made], ...ways) => {
  for (const way of ways) {
    expect(read(zi, topic, line(...endsOf(way)), width).result).toBe(made);
  }
});

test.each(['卜上', '目且', '斤丘'])('%s: a right character that was not asked for', (pair) => {
  const [topic, also] = pair;
  // toEqual ignores an undefined result but would fail on any advice. The line lies in cells 7 to
  // 9, so rowOf gives 3 and the key is 卜3, 目3 or 斤3.
  expect(read(zi, topic, line([-150, -185], [150, -180]), width)).toEqual({ also });
});

// Starting at 165 instead of 100 sticks out above, ending at -170 instead of -78 sticks out below;
// the four mixes give four characters.
test.each([
  ['田', '0,100 2,-78'],
  ['由', '0,165 2,-78'],
  ['甲', '0,100 2,-170'],
  ['申', '0,165 2,-170'],
])('a line down on 日 makes %s, by where it begins and ends', (made, ends) => {
  expect(read(zi, '日', line(...endsOf(ends)), 496).result).toBe(made);
});

// isWrittenAs lets 丨 stand for 亅 in the first row, and a short stroke in any direction for a dot
// in the last.
test.each([
  ['一丁', 'a stem without its hook', '0,0 0,-150'],
  ['二工', 'a stem from line to line', '0,80 0,-100'],
  ['二三', 'the third line on top', '-100,150 100,150'],
  ['王主', 'a dot that falls straight', '0,160 0,110'],
])('%s: %s', ([topic, made], _, ends) => {
  expect(read(zi, topic, line(...endsOf(ends)), 496).result).toBe(made);
});

test.each([
  ['小不', '-100,150 100,155'],
  ['刀万', '-110,150 110,155'],
  ['汨沮', '-20,-150 130,-150'],
])('%s: right too, though another one is asked for', ([topic, also], ends) => {
  expect(read(zi, topic, line(...endsOf(ends)), width)).toEqual({ also });
});

test('无 is right too, though 兀 is asked for others', () => {
  expect(read(zi, '兀', line([-110, 30], [110, 35]), 496).also).toBe('无');
});

// The second row differs from the first only by its last bit, 28 left and 25 up. That hook is
// enough to turn a repeated 干 into 于.
test.each([
  ['the same again', '二', '0,60 0,-200', '干', '干'],
  ['with a small hook', '二', '0,60 0,-200 -28,-175', '干', '于'],
  ['on the way to another place', '日', '0,60 0,-190', '田', '甲'],
])('a stroke that was found already: %s', (_, topic, ends, found, made) => {
  expect(read(zi, topic, line(...endsOf(ends)), width, [found]).result).toBe(made);
});

test('shaky hands write the same strokes', () => {
  // A fixed seed makes each run tremble alike. The first step gives 7 × 16807 = 117649, a shift of
  // nearly -5; shifts stay between -5 and 5.
  let seed = 7;
  const tremble = () => {
    seed = (seed * 16807) % 2147483647;
    return (seed / 2147483647 - 0.5) * 10;
  };
  const dots = ['丶', '㇏', '一'];
  const all = pairs([...norMalConfig(), ...fightConfig()]).flatMap(([topic, made]) =>
    [20, 60, 200].map((count) => {
      // More points with the same tremble make a more jagged line, which `steady` has to smooth.
      const way = evenly(wayOf(topic, made, width).points, count);
      const meant = shouShi_database.getCalcSkillIdOfMap(steady(way));
      const shaky = way.map(({ x, y }) => ({ x: x + tremble(), y: y + tremble() }));
      const seen = shouShi_database.getCalcSkillIdOfMap(steady(shaky));
      // The kind is compared with that of the unshaken stroke, not with the data. A swap among the
      // three short kinds counts as the same.
      return seen === meant || (dots.includes(seen) && dots.includes(meant));
    }),
  );
  // Fewer than five in a hundred may differ. An empty list gives NaN and fails too.
  expect(all.filter((isSame) => isSame).length / all.length).toBeGreaterThan(0.95);
});
