// Presses and sales on the real rooms.
import { expect, test, vi } from 'vitest';
import { managers } from '../../engines/gameEngine';
import { Player, type Target } from '../../play/player';
import { drag, endingOf, pinch, swipe, waitFor } from '../../play/script';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { MoneyLevel } from './MoneyLevel';
import { MoneyThing } from './MoneyThing';
import { openRoom } from './open-room';

const player = new Player();
let level: MoneyLevel;

/**
 * The tests share one `level`, so a test calls this before it reads the level. The half second
 * lets the room settle before a finger comes down.
 */
async function open(folder: string): Promise<void> {
  level = (await openRoom(folder)) as MoneyLevel;
  await player.pass(0.5);
}
/**
 * The finger is lifted exactly where `down` put it, so a tap never counts as a slip. With no pause
 * the next step follows without time passing, which the ticket test needs.
 */
async function tap(name: string, pause = 0): Promise<void> {
  await player.up(await player.down(name));
  await player.pass(pause);
}

const fridge = 'bingxiang';

// The number is how many sales are expected, and the function ends the touch. A tremble of 12 and
// 9 units is a way of 15 and still sells, while 21 units sideways already pan.
test.each<[string, number, (x: number, y: number) => void]>([
  ['lifted where it came down', 1, (x, y) => stage.touch.up(1, { x, y })],
  ['that trembles', 1, (x, y) => stage.touch.up(1, { x: x + 12, y: y - 9 })],
  ['that pans', 0, (x, y) => stage.touch.up(1, { x: x + 21, y })],
  ['taken away by the phone', 0, () => stage.touch.cancel(1)],
  [
    'that a second one joins',
    0,
    (x, y) => {
      // The second finger comes down 300 units away while the first still rests, and it stays
      // down. The first is then lifted where it landed, which alone would have sold.
      stage.touch.down(2, { x: x + 300, y });
      stage.touch.up(1, { x, y });
    },
  ],
])('a finger %s sells %i', async (_, sold, lift) => {
  await open('lv00078');
  // The lift is told the point where the finger really landed, so its offsets are measured from
  // there.
  const { x, y } = await player.down(fridge);
  lift(x, y);
  await player.pass(0.1);
  expect(level.currentOkNum).toBe(sold);
});

// The slip is that of the resting thumb, not of the tapping finger. 40 units matter on the room,
// which they pan, but not on the strip.
test.each<[string, Target, number, number]>([
  ['a little on the room sells', 'huaping', 18, 1],
  ['on the strip sells', 'strip', 40, 1],
  ['so far on the room that it pans it sells nothing', 'huaping', 40, 0],
])('a tap beside a thumb that has slipped %s', async (_, place, slip, sold) => {
  await open('lv00078');
  const thumb = await player.place(place);
  await player.press(thumb);
  await player.move(0.1, [thumb, { x: thumb.x + slip, y: thumb.y }]);
  await player.pass(1);
  // The fridge is looked up after the slip, because a pan takes it along and an earlier point
  // could miss it. Finger 2 then taps while the thumb is still down.
  const goal = await player.place(fridge);
  await player.press(goal, 2);
  await player.up(goal, 2);
  expect(level.currentOkNum).toBe(sold);
});

// Both gestures start on things that can be pressed, so the count of 0 at the end shows that
// neither was taken for a tap. The bounds are loose: 60 units of swipe need to move the picture by
// more than 20.
test('a finger pans the room and two zoom it, from whatever they come down on', async () => {
  await open('lv00078');
  const picture = level.AMPNode as Node;
  await swipe(fridge, 60, 0).run(player);
  expect(picture.x).toBeGreaterThan(20);
  await pinch('huaping', 1.8).run(player);
  expect(picture.scaleX).toBeGreaterThan(1.5);
  expect(level.currentOkNum).toBe(0);
});

test('nothing is found below the strip, where nobody sees it', async () => {
  const room = await openRoom('lv00077');
  await player.pass(0.5);
  // Moving the picture down by 90 brings the thing behind the strip.
  (room.AMPNode as Node).y -= 90;
  const { x, y } = await player.place('yifu');
  // This checks the setup: the thing must really lie lower than the upper part of the strip, or
  // the count of 0 below would prove nothing about being covered.
  expect(y).toBeLessThan(room.node.child('strip').worldPosition.y + 131);
  await player.press({ x, y });
  await player.up({ x, y });
  expect(room.currentOkNum).toBe(0);
});

test('what is just being sold tells its line once a press', async () => {
  await open('lv00078');
  await tap(fridge, 0.1);
  // The spy comes after the sale, so the line spoken by the sale itself is not counted. What
  // follows is one press, held for 0.2 seconds, and neither its start nor its end may add a second
  // line.
  const say = vi.spyOn(level, 'say');
  const place = await player.down(fridge);
  await player.pass(0.2);
  await player.up(place);
  await player.pass(0.1);
  expect(say.mock.calls).toEqual([['bx']]);
});

test('a ticket sold just before the television has won, also in the strip', async () => {
  await open('lv00079');
  // The order matters: the ticket is sold before the television is tapped, with no time between
  // them. The three seconds at the end let the win arrive.
  await tap('tvBtn');
  await tap('caipiao');
  await tap('dianshi', 3);
  // Turns the entries of the answer into pairs of name and value, so that one entry can be looked
  // for whatever stands around it.
  const entries = level.answerContent?.children.map((entry) =>
    ['name', 'value'].map((label) => entry.child(label).get(Label)?.text),
  );
  expect(entries).toContainEqual(['中奖彩票', '200000']);
  expect(level.child('mask/kuang/lab_gold').get(Label)?.text).toBe('38');
});

test.each([
  ['hammer', 'jinzhuan'],
  ['siwa', 'yuanweisiwa/yuanweisiwa'],
])('%s comes home from where it is of no use', async (name, hidden) => {
  await open('lv00078');
  const node = player.find(name) as Node;
  const home = node.position;
  await drag(name, 'huaping').run(player);
  // Straight after the drag the thing must still be away from home. Without this, a drag that
  // never moved it would pass as a return.
  expect(node.position).not.toEqual(home);
  await player.pass(0.12);
  expect(node.position).toEqual(home);
  expect(player.find(hidden)).toBeNull();
});

// The slides go different ways and from 60 to 120 units far. Afterwards the thing must still be
// there as it was, and what it could turn into must not have appeared.
test.each([
  [-60, 0],
  [-30, 60],
  [0, -90],
  [0, 90],
  [120, 0],
])('a finger that only slides over the fan by %i, %i gets nothing written on it', async (x, y) => {
  await open('lv00078');
  await swipe('siwa', x, y).run(player);
  await player.pass(0.2);
  expect(player.find('yuanweisiwa/yuanweisiwa')).toBeNull();
  expect(player.find('siwa')).not.toBeNull();
});

test('whoever leaves during the last words hears and sees no more of it', async () => {
  await open('lv00078');
  // The hammer is used first, so that what it brings to light is there to be sold with the rest.
  for (const step of [drag('hammer', 'floor'), waitFor('jinzhuan')]) await step.run(player);
  for (const thing of level.node.allBelow(MoneyThing)) {
    // Asked just before the tap, so that whatever is hidden or gone by then is passed over.
    if (thing.node.live) await tap(thing.node.name, 0.1);
  }
  await player.pass(1);
  // Something must be sounding at the moment of leaving, or the silence afterwards would prove
  // nothing.
  expect(level.isPlaySound).toBe(true);
  level.node.destroy();
  // Set after the level is destroyed, so it counts sounds begun from then on. The 12 seconds give
  // anything still waiting its time to come.
  const play = vi.spyOn(managers().soundMgr, 'playSound');
  await player.pass(12);
  expect(play).not.toHaveBeenCalled();
  expect(endingOf(player)).toBeNull();
});

test.each(['lv00078', 'lv00079'])('%s: a hammer that is only tapped wiggles', async (folder) => {
  await open(folder);
  const hammer = player.find('hammer') as Node;
  const home = hammer.position;
  await tap('hammer', 0.1);
  // The wiggle is caught after 0.1 seconds. A second later the angle must be exactly 0 again and
  // the hammer in its old place, still usable.
  expect(hammer.angle).not.toBe(0);
  await player.pass(1);
  expect([hammer.active, hammer.angle, hammer.position]).toEqual([true, 0, home]);
});

// The offsets are from where the hammer hangs. One flag stands for two things: a hammer that comes
// home is active at its old x, and one that was used is neither.
test.each([
  ['past the floor that it touches', 0, 60, true],
  ['away from it', -25, 0, true],
  ['onto it', 60, 0, false],
  ['beyond it by a thumb', 288, 0, false],
])('a hammer carried %s', async (_, x, y, comesHome) => {
  await open('lv00078');
  const hammer = player.find('hammer') as Node;
  const home = hammer.position;
  await swipe('hammer', x, y).run(player);
  await player.pass(2);
  expect([hammer.active, hammer.x === home.x]).toEqual([comesHome, comesHome]);
});

test('a hammer may be let go a thumb above the floor', async () => {
  await open('lv00079');
  await tap(fridge, 1);
  const { y, height } = (player.find('fangchanzheng/floor') as Node).ownBox;
  const middle = await player.place('fangchanzheng/floor');
  // The height of the drop over the middle of the floor. With a box from 100, 40 high, and its
  // middle at 120, it is 100 + 40 + 55 - 120 = 75: half the floor and 55 more.
  const above = y + height + 55 - middle.y;
  await drag('hammer', ['fangchanzheng/floor', 0, above]).run(player);
  // There is no `expect` here: the wait for what the hammer brings to light is the last step.
  await waitFor('fangchanzheng/fangchanzheng').run(player);
});
