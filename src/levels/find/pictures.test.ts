// How single pictures answer fingers and the wheel, on their real scenes.
import { expect, test, vi } from 'vitest';
import { Player } from '../../play/player';
import { hold, pinch, swipe, tap } from '../../play/script';
import type { Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { levelFindSpriteBase } from './levelFindSpriteBase';
import { openRoom } from './open-room';

const player = new Player();
let level: levelFindSpriteBase;
let picture: Node;

/**
 * Fills the shared `level` and `picture`, so each test has to open its room before it uses them.
 */
async function open(name: string): Promise<void> {
  level = await openRoom(name);
  picture = level.AMPNode as Node;
  await player.pass(0.5);
}
/**
 * Adding 0 turns a rounded -0 into 0, which toEqual would otherwise tell apart.
 */
const place = () =>
  [picture.x, picture.y, picture.scaleX].map((n) => Math.round(n * 100) / 100 + 0);
const ground = { x: 100, y: -60 };
const sky = { x: 0, y: 300 };

test.each([
  ['level178', 1, 5],
  ['level114', 0.6, 3],
  ['level134', 0.9, 3],
  ['level168', 0.9, 3],
])(
  '%s is seen whole at first, gets as small as %d and as large as %i',
  async (name, least, most) => {
    await open(name);
    // At its first size the picture can't be panned, so the same swipe that moves it further down
    // has no effect here.
    await swipe(ground, 60, -50).run(player);
    expect(place()).toEqual([0, 0, 1]);
    // Repeated so that the limit is reached and then held. The place stays 0, 0 although the
    // fingers are off the middle.
    for (let i = 0; i < 8; i++) await pinch(ground, 2).run(player);
    expect(place()).toEqual([0, 0, most]);
    await swipe(ground, 60, -50).run(player);
    expect(place()).toEqual([60, -50, most]);
    // Shrinking about two points in turn must still bring the picture back to the middle.
    for (let i = 0; i < 16; i++) await pinch(i % 2 ? sky : ground, 0.4).run(player);
    expect(place()).toEqual([0, 0, least]);
  },
);

test('two fingers that move alike pan by less than they move', async () => {
  await open('level178');
  // Enlarged first, because a picture seen whole does not pan.
  await pinch(ground, 2).run(player);
  const way = (x: number): [Point, Point] => [
    { x: 300 + x, y: 900 },
    { x: 300 + x + 100, y: 900 },
  ];
  // Both fingers go 150 to the right and stay 100 apart, so there is nothing to zoom; the picture
  // follows by 80.
  const ways = [way(0), way(150)];
  for (const [i, [from]] of ways.entries()) await player.press(from, i + 1);
  await player.move(0.4, ...ways);
  expect(picture.x).toBeCloseTo(80);
});

test.each(['level178', 'level134', 'lv00072'])(
  '%s is panned by one finger while a thumb rests on it',
  async (name) => {
    await open(name);
    await pinch(ground, 1.5).run(player);
    const before = place();
    const change = () => place().map((now, i) => Math.round(now - before[i]));
    // The thumb has its own number, 9, and rests for half a second before the other finger comes,
    // so it counts as merely lying there.
    await player.press(await player.place(sky), 9);
    await player.pass(0.5);
    await swipe(ground, 60, -50).run(player);
    expect(change()).toEqual([60, -50, 0]);
    // Once it moves too, both zoom, and the picture does not leap.
    const [thumb, from] = [await player.place(sky), await player.down(ground)];
    // This finger goes 100 away from the thumb while it still pans alone. If that way counted once
    // the thumb moves by 24, the size would leap; the bound of 1.15 rules this out.
    stage.touch.move(1, { x: from.x, y: from.y - 100 });
    await player.pass(0.1);
    stage.touch.move(9, { x: thumb.x, y: thumb.y + 24 });
    await player.pass(0.1);
    expect(place()[2] / before[2]).toBeGreaterThan(1);
    expect(place()[2] / before[2]).toBeLessThan(1.15);
  },
);

test('a picture that is won rests, unless it is one of those that are only looked at', async () => {
  for (const [name, thing, isOpen] of [
    ['level114', '渔夫', false],
    ['level178', '花猫', true],
  ] as const) {
    await open(name);
    // One find is now enough to win, so the hold below ends the search.
    level.needCount = 1;
    await hold(thing, 0.6).run(player);
    await pinch(ground, 2).run(player);
    expect(picture.scaleX > 1).toBe(isOpen);
  }
});

// A slip of 24 is over the limit of 20 and spoils the find in level134 and level178, while
// level114 still finds its thing after 90. In the last row a second finger 300 higher joins in,
// and the first no longer means what lies under it.
test.each<[string, string, number, (from: Point) => void]>([
  ['level114', '渔夫', 1, ({ x, y }) => stage.touch.move(1, { x: x + 90, y })],
  ['level134', '鞭炮', 0, ({ x, y }) => stage.touch.move(1, { x: x + 24, y })],
  ['level178', '花猫', 0, ({ x, y }) => stage.touch.move(1, { x: x + 24, y })],
  ['level178', '花猫', 1, ({ x, y }) => stage.touch.down(2, { x, y: y + 300 })],
])(
  '%s: %s is found %i times by a finger that moves or is joined',
  async (name, thing, found, meanwhile) => {
    await open(name);
    const from = await player.down(thing);
    meanwhile(from);
    await player.pass(0.6);
    // The picture must not have been panned either, whether or not the thing was found.
    expect([level.currentOkNum, picture.x]).toEqual([found, 0]);
  },
);

test.each([
  ['level178', 0],
  ['level134', 1],
])('%s: another finger lifted from a thing leaves %i to be found', async (name, found) => {
  await open(name);
  // Level134 is told from level178 by its number of answers, as the two rooms hold different
  // things.
  const [one, other] = level.answerSprites.length > 6 ? ['鞭炮', '裤衩'] : ['花猫', '黑猫'];
  await player.down(one);
  const place = await player.place(other);
  await player.press(place, 2);
  await player.up(place, 2);
  // The first finger is still down and has now been held long enough to find its thing, if the
  // lifted one has not spoilt that.
  await player.pass(0.6);
  expect(level.currentOkNum).toBe(found);
});

test('a finger that came down while nothing could be found finds nothing as it goes on', async () => {
  await open('level114');
  // Set before the finger comes down and lifted halfway through its move: what counts is the state
  // at the touch, not the later one.
  level.canMove = false;
  const from = await player.down('渔夫');
  const to = { x: from.x + 40, y: from.y };
  await player.move(0.1, [from, to]);
  level.canMove = true;
  await player.move(0.1, [to, { x: to.x + 40, y: to.y }]);
  await player.pass(0.6);
  expect(level.currentOkNum).toBe(0);
});

test('a small shop is panned by its ground and not by its things, and the wheel leaves its place', async () => {
  await open('lv00072');
  // The counter is a thing, so a swipe that starts on it leaves the picture alone; the same swipe
  // from bare ground moves it by 90.
  await swipe('coop-counter', 0, 90).run(player);
  expect(place()).toEqual([0, 0, 0.75]);
  const bare = { x: 50, y: -240 };
  await swipe(bare, 0, 90).run(player);
  expect(place()).toEqual([0, 90, 0.75]);
  const { width, height } = stage.visible;
  const corner = { x: width - 10, y: height - 300 };
  // Far from the middle on purpose: zooming about this corner would shift the picture. A step of
  // 2500 adds 0.25 and leads from 0.75 to exactly 1, with the place kept.
  stage.touch.wheel(corner, 2500);
  await player.pass(0.1);
  expect(place()).toEqual([0, 90, 1]);
  stage.touch.wheel(corner, 500);
  await player.pass(0.1);
  expect(picture.scaleX).toBe(1.05);
  // From here on it zooms about the pointer.
  stage.touch.wheel(corner, 5000);
  expect(picture.x).toBeLessThan(-100);
});

// In level114 a touch on a thing shows no ripple, even on the dog, but one on the strip does; in
// level178 things ripple too.
test.each([
  ['level178', '花猫', 1],
  ['level178', 'grandpa', 1],
  ['level114', '渔夫', 0],
  ['level114', 'dog', 0],
  ['level114', 'strip', 1],
])('%s: a touch on %s shows %i ripples', async (name, where, ripples) => {
  await open(name);
  const ripple = vi.spyOn(level, 'touchScene');
  await tap([where, 0, 0]).run(player);
  expect(ripple).toHaveBeenCalledTimes(ripples);
});

test('what a tall screen shows below the picture zooms it, too', async () => {
  await open('level202');
  // Makes the window tall and narrow, so that the fingers at y -390 come down below the picture.
  stage.resize(390, 844);
  await player.pass(0.1);
  await pinch({ x: 0, y: -390 }, 2).run(player);
  expect(picture.scaleX).toBeGreaterThan(1.5);
});

test.each(['lv00072', 'lv00074'])(
  '%s: panned to its edge it covers a window that grows, and can still be panned',
  async (name) => {
    await open(name);
    stage.resize(390, 844);
    await player.pass(0.1);
    await pinch(ground, 1.8).run(player);
    // More swipes than the way needs, so that the picture ends up against its limit, with its
    // right and lower edges at those of the window.
    for (let i = 0; i < 9; i++) await swipe(ground, -250, 300).run(player);
    // Wider and lower than before, so the right edge is the one that could come away from the
    // window.
    stage.resize(844, 633);
    await player.pass(0.1);
    const [whole, window] = [picture.ownBox, (picture.parent as Node).ownBox];
    expect(whole.x + whole.width).toBeGreaterThanOrEqual(window.x + window.width - 0.01);
    expect(whole.y).toBeLessThanOrEqual(window.y + 0.01);
    // Swiping back towards the middle must move both axes; a place left outside the limits could
    // refuse every pan.
    const { x, y } = picture;
    await swipe(ground, 60, -60).run(player);
    expect([picture.x > x, picture.y < y]).toEqual([true, true]);
  },
);
