// What can go wrong between two fingers, a clock and a dead end.
import { afterEach, expect, test, vi } from 'vitest';
import { gameEngine } from '../../engines/gameEngine';
import { GAME_EVENT } from '../../Game/Enum';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { drag, endingOf, type Step, tap } from '../../play/script';
import { audio } from '../../stage/audio';
import { Plate } from '../../stage/looks';
import { stage } from '../../stage/stage';
import type { linkItem } from './linkItem';
import { linkLevel } from './linkLevel';
import { link } from './play';
import { tables } from './tables';

const player = new Player();
/**
 * The speaker found when the tests load. One test puts its own in place, and without this
 * hand-back the tests after it would go on filling that test's list.
 */
const silence = audio.speaker;
afterEach(() => {
  audio.speaker = silence;
});

/**
 * Tests that read or set the clock pass 'tt' as host. A scene without a linkLevel fails here with
 * its name, not later on an empty result.
 */
async function open(name: string, host?: string): Promise<linkLevel> {
  const level = (await openForTest(name, host ?? null)).get(linkLevel);
  if (!level) throw new Error(`${name} has no pairs`);
  await player.pass(0.2);
  return level;
}
/**
 * One step after the other, since each builds on the touches and choices that the step before it
 * left behind.
 */
async function follow(...steps: Step[]): Promise<void> {
  for (const step of steps) await step.run(player);
}
/**
 * Joins each pair's left end to its own right end. Where a test wants another right end, it calls
 * link itself with one more number.
 */
const linking = (name: string, ...pairs: number[]): Step[] =>
  pairs.flatMap((pair) => link(tables[name], name, pair));
/**
 * Both ends of a pair share a tagNum, so this finds the right end for a left item and gives a
 * right item back as itself. The cast holds as long as each tagNum has a right end.
 */
const partnerOf = (level: linkLevel, { tagNum }: linkItem): linkItem =>
  level.items.find((one) => one.side === 'right' && one.tagNum === tagNum) as linkItem;

test('a second finger neither moves nor judges the line of the first', async () => {
  const level = await open('level150');
  const [first, second] = level.items;
  const [from, goal] = [await player.down(first.node.name), partnerOf(level, first)];
  const to = await player.place(goal.node.name);
  await player.move(0.2, [from, to]);
  const other = await player.place(second.node.name);
  // The first line has gone further than 40 by now, so takeBack leaves it alone. As it is still
  // being drawn, start notes no press for finger 2, and end finds nothing to judge when that
  // finger lifts.
  await player.press(other, 2);
  await player.up(await player.place(partnerOf(level, second).node.name), 2);
  expect(level.currentYesNum).toBe(0);
  expect(level.afterSelectNode).toBe(goal);
  await player.up(to);
  expect([first, goal].map(({ isBuNengSelect }) => isBuNengSelect)).toEqual([true, true]);
  expect(level.currentYesNum).toBe(1);
});

test('a thumb that rests on a board is no hindrance', async () => {
  const level = await open('level150');
  await player.press(await player.place('SpriteLeft7'), 2);
  // This second makes the thumb count as resting. The next finger that comes down then lets start
  // lose its press, so two presses don't compete.
  await player.pass(1);
  await follow(...linking('level150', 0, 1));
  expect(level.currentYesNum).toBe(2);
});

test('a thumb that trembles beside the boards does not hold up a line that begins there', async () => {
  const level = await open('level150');
  const [one] = level.items;
  const thumb = await player.place({ x: 0, y: 0 });
  const beside = { x: thumb.x + 20, y: thumb.y };
  // 20 beyond the edge of the item and within its height, so distanceTo gives 20. That is less
  // than 66, and the line begins at this item though the finger is not on it.
  const from = await player.place([one.node.name, one.node.width / 2 + 20, 8]);
  const to = await player.place(partnerOf(level, one).node.name);
  await player.press(thumb, 1);
  await player.move(0.1, [thumb, beside]);
  await player.press(from, 2);
  await player.move(0.3, [beside, thumb], [from, to]);
  await player.up(to, 2);
  expect(level.currentYesNum).toBe(1);
});

test('the last pair in the last second wins, however long its words take', async () => {
  const level = await open('level150', 'tt');
  await follow(...linking('level150', 0, 1, 2, 3, 4, 5));
  // Six of the seven pairs are linked, and the last line has to be drawn within 0.6 seconds. The 8
  // seconds after it outlast the clock by far, so a clock that still counted would end the level
  // as lost.
  level.clock.left = 0.6;
  await follow(...linking('level150', 6));
  await player.pass(8);
  expect(endingOf(player)).toBe('won');
});

test('the clock begins with the first touch, and holds while the tips are open', async () => {
  const { clock } = await open('level150', 'tt');
  await player.pass(2);
  // Two seconds have passed without a touch, and all 45 are left.
  expect(clock.left).toBe(45);
  await follow(tap('SpriteLeft1'));
  await player.pass(2);
  const left = clock.left;
  // Two seconds from 45 leave about 43; the half second above that is slack for when the clock
  // starts.
  expect(left).toBeLessThan(43.5);
  gameEngine.emit(GAME_EVENT.GAME_PAUSE);
  await player.pass(5);
  gameEngine.emit(GAME_EVENT.GAME_RESUME);
  // Compared before any more time passes, so the value must be exactly the one from before the
  // pause.
  expect(clock.left).toBe(left);
});

test('what also fits is final until the button frees all of it', async () => {
  const name = 'level199';
  const level = await open(name);
  const pairs = tables[name].pairs.map(([left]) => left);
  const [hit, eat, sit] = ['打', '吃', '坐'].map((left) => pairs.indexOf(left));
  // The left end of hit takes the word of eat, which also fits. After that neither hit's own line
  // nor eat's can be made, as each has one end that is taken, and the count stays at 1.
  await follow(...link(tables[name], name, hit, eat), ...link(tables[name], name, hit));
  await follow(...link(tables[name], name, eat), tap(level.items[hit].node.name));
  expect(level.currentYesNum).toBe(1);
  await follow(tap('chongwan'), ...link(tables[name], name, hit));
  expect(level.currentYesNum).toBe(1);

  // Whoever is just drawing a line goes on.
  const [from, to] = [level.items[sit], partnerOf(level, level.items[sit])];
  const start = await player.down(from.node.name);
  const goal = await player.place(to.node.name);
  await player.move(0.1, [start, goal]);
  // Called directly while the finger is down, so no second touch mixes in. The pair linked before
  // is wiped, and the line in hand still finds its goal: 1 becomes 0 and then 1 again.
  level.reNewBtnEvent();
  await player.up(goal);
  await player.pass(0.1);
  expect([level.currentYesNum, from.isBuNengSelect]).toEqual([1, true]);
  await follow(tap('chongwan'), ...linking(name, ...pairs.keys()));
  await player.pass(4);
  expect(endingOf(player)).toBe('won');
});

test('after six seconds clues are heard in turn, one at a time, and also when they are solved', async () => {
  const heard: string[] = [];
  audio.speaker = {
    ...silence,
    // An item whose clip can't play for more than 0.15 seconds takes itself for deaf and shows its
    // caption. Saying yes here keeps the clues audible.
    canPlay: () => true,
    // Sounds without a text are left out, so the list holds clues and stops.
    play: (_, { text }) => void (text && heard.push(text)),
    pause: () => {},
    resume: () => {},
    stop: () => void heard.push('stop'),
    setVolume: () => {},
  };
  const level = await open('level161');
  await follow(tap('SpriteLeft1'));
  expect(heard).toEqual([]);
  await player.pass(6);
  // Emptied in place, because the speaker above pushes into this very array.
  heard.length = 0;
  await follow(tap('SpriteLeft1'), tap('SpriteLeft2'), tap('SpriteLeft1'));
  // Item 1 gives its first clue, item 2 cuts it off, and item 1 then goes on with its other clue,
  // since nextTurn is kept by each item for itself.
  expect(heard).toEqual(['上面小，下面大', 'stop', '太阳和月亮在一起', 'stop', '铅笔头的样子']);
  await follow(...linking('level161', 0));
  await player.pass(4);
  heard.length = 0;
  // The tap that stops a clue takes its turn.
  await follow(tap('SpriteLeft1', 3, 0.6), drag('SpriteLeft1', 'SpriteRight1'));
  // The first tap plays turn 1, the second stops it and uses up turn 2, the third is back at turn
  // 1. The drag adds nothing: a line can't be pulled from a taken item, and a touch that ends so
  // far from its start is no tap there.
  expect(heard).toEqual(['上面小，下面大', 'stop', '上面小，下面大']);
  expect(level.currentYesNum).toBe(1);
});

test('a solved pair stays as it is, whatever is drawn to it or from it', async () => {
  const level = await open('level150');
  await follow(...linking('level150', 0));
  const solved = level.items.filter(({ isBuNengSelect }) => isBuNengSelect);
  const free = level.items.filter(({ isBuNengSelect }) => !isBuNengSelect);
  for (const one of solved) {
    // Picked from a list made before the loop. It stays right for both rounds only because none of
    // these drags links anything.
    const other = free.find(({ side }) => side !== one.side) as linkItem;
    // Two different refusals: isPull declines a line that begins at a taken item, and under passes
    // over taken items when it looks for the end of one.
    await follow(drag(one.node.name, other.node.name), drag(other.node.name, one.node.name));
    // Its own partner, once more.
    await follow(drag(solved[0].node.name, solved[1].node.name));
  }
  expect(level.currentYesNum).toBe(1);
  expect(level.items.filter(({ isBuNengSelect }) => isBuNengSelect)).toEqual(solved);
});

test('a story is told in turn, whichever pair comes first', async () => {
  const level = await open('level126');
  await follow(...linking('level126', 5));
  // Pair 5 is linked first and still brings the first part, so the text goes by how many pairs are
  // solved and not by which.
  expect(level.host.words.text).toContain('第一杯');
  await follow(...linking('level126', 2));
  expect(level.host.words.text).toContain('第二杯');
});

test('where pairs are not final, a new line takes the old one away and a wrong one costs time', async () => {
  const name = 'levelLianXian_1';
  const level = await open(name, 'tt');
  const pairs = tables[name].pairs.map(([left]) => left);
  const [cat, dog, pig] = ['一只', '一条', '一头'].map((left) => pairs.indexOf(left));
  // The cat is given the dog's word, which fits as well, and the pig its own: two pairs.
  await follow(...link(tables[name], name, cat, dog), ...link(tables[name], name, pig));
  expect(level.currentYesNum).toBe(2);
  // The dog goes to its own word, and the cat's is free again.
  await follow(...link(tables[name], name, dog));
  const isFree = (pair: number) =>
    level.items.filter(({ tagNum }) => tagNum === pair + 1).map((item) => !item.isBuNengSelect);
  // Still two, as the dog's new line replaces the cat's. Each isFree list has the left end and the
  // right end of one pair.
  expect([level.currentYesNum, isFree(cat), isFree(dog)]).toEqual([
    2,
    [true, true],
    [false, false],
  ]);
  const { left } = level.clock;
  await follow(...link(tables[name], name, cat, pig + 1));
  // At least 5, because the time that the drag takes is lost on top of the penalty.
  expect(left - level.clock.left).toBeGreaterThanOrEqual(5);
  await follow(...linking(name, ...pairs.keys()));
  await player.pass(8);
  expect(endingOf(player)).toBe('won');
});

test('an end that gets a new partner wears the colour of its new line, and no two pairs look alike', async () => {
  const name = 'levelLianXian_1';
  const level = await open(name);
  const pairs = tables[name].pairs.map(([left]) => left);
  const [cat, dog, pig] = ['一只', '一条', '一头'].map((left) => pairs.indexOf(left));
  // The spy still lets tie do its work and keeps what it returns: the colour of the line, which
  // dress then puts on the edge of both plates.
  const linked = vi.spyOn(level.cords, 'tie');
  await follow(...link(tables[name], name, cat, dog), ...link(tables[name], name, pig));
  await follow(...link(tables[name], name, dog));
  const worn = (pair: number) => level.items[pair].node.getBelow(Plate)?.paint.edge;
  const lines = linked.mock.results.map(({ value }) => value);
  // Three lines were tied: cat to the dog's word, pig, dog. The first is gone, so pig and dog must
  // wear the second and third colours.
  expect([worn(pig), worn(dog)]).toEqual(lines.slice(1));
  expect(new Set(lines).size).toBe(3);
});

test('where a wrong line costs time, taps neither link nor cost anything', async () => {
  const level = await open('levelLianXian_1', 'tt');
  const { left } = level.clock;
  const [one, , fish] = level.items;
  for (const { node } of [partnerOf(level, fish), partnerOf(level, one)]) {
    await follow(tap(one.node.name), tap(node.name));
  }
  // A wrong line would cost 5 seconds at once. The clock itself runs on during the taps, so the
  // test allows anything below that.
  expect(left - level.clock.left).toBeLessThan(5);
  expect(level.currentYesNum).toBe(0);
});

test('a call that comes in judges no line and costs no time', async () => {
  const level = await open('levelLianXian_1', 'tt');
  const [one] = level.items;
  const wrong = level.items.find(
    ({ side, tagNum }) => side === 'right' && tagNum === 5,
  ) as linkItem;
  const from = await player.down(one.node.name);
  const to = await player.place(wrong.node.name);
  await player.move(0.3, [from, to]);
  const { left } = level.clock;
  // Makes sure that the line really lies on a wrong item. Otherwise its end could cost nothing
  // anyway, and the test would prove nothing.
  expect(level.afterSelectNode).toBe(wrong);
  stage.touch.cancel(1);
  await player.pass(0.1);
  expect(left - level.clock.left).toBeLessThan(5);
  expect([level.currentSelectNode, level.afterSelectNode]).toEqual([null, null]);
  // Works only if the cancelled line was cleared away, since start takes no new press while one is
  // still drawing.
  await follow(...linking('levelLianXian_1', 0));
  expect(level.currentYesNum).toBe(1);
});

test('what a tap has chosen stays so when a call takes away the line that was drawn instead', async () => {
  const level = await open('level150');
  const [chosen, other] = level.items;
  await follow(tap(chosen.node.name));
  const from = await player.down(other.node.name);
  await player.move(0.2, [from, await player.place({ x: 0, y: 0 })]);
  // The pull has moved the choice to the other item and kept the tapped one in press.chosen, from
  // where lose hangs it up again.
  expect(level.currentSelectNode).toBe(other);
  stage.touch.cancel(1);
  expect(level.currentSelectNode).toBe(chosen);
  await follow(tap(partnerOf(level, chosen).node.name));
  expect(level.currentYesNum).toBe(1);
});

test('a wrong line that costs the last seconds ends the level at once', async () => {
  const level = await open('levelLianXian_1', 'tt');
  level.clock.left = 4;
  await follow(...link(tables.levelLianXian_1, 'levelLianXian_1', 0, 4));
  // 4 minus 5 stops at 0 and doesn't go below. No time is passed before this check, so the end
  // must come with the judgement itself.
  expect([level.clock.left, level.hadEnd]).toEqual([0, true]);
});

test.each(['level150', 'level133'])(
  'in %s a line begins a thumb beside its item, and two taps link as well',
  async (name) => {
    const level = await open(name);
    const [one, next, third] = level.items;
    const goal = (item: linkItem) => partnerOf(level, item).node.name;
    // Where the end of a solved line sits.
    const edge = one.node.width / 2;
    await follow(drag([one.node.name, edge + 20, 8], goal(one)));
    expect(level.currentYesNum).toBe(1);
    await follow(tap(next.node.name), tap(goal(next)));
    expect(level.currentYesNum).toBe(2);
    // Three taps in a row on one item: each tap on the chosen item leaves it chosen. Of the two on
    // its partner, the first links and the second meets a solved item.
    await follow(tap([third.node.name, edge + 20, -8]), tap(third.node.name, 2, 0.1));
    await follow(tap(goal(third), 2, 0.1));
    expect(level.currentYesNum).toBe(3);
  },
);

test.each(['level133', 'level150'])(
  '%s: a tap means the item under the finger, and a solved pair is not counted again',
  async (name) => {
    const level = await open(name);
    await follow(...linking(name, 0));
    const [solved, next] = level.items;
    const pair = [solved, partnerOf(level, solved)];
    // The second place is 6 from the hook, within the 26 of the knob. There a line would begin at
    // a free neighbour, but a tap goes by press.item, which is still the solved one.
    const tapPair = pair.flatMap(({ node, inward }) => [
      tap(node.name, 1, 0.1),
      // Where its line ends.
      tap([node.name, inward * (node.width / 2 - 4), -6], 2, 0.1),
    ]);
    await follow(...tapPair);
    expect([level.currentYesNum, level.currentSelectNode]).toEqual([1, null]);
    await follow(tap(next.node.name), ...tapPair);
    // Taps on solved ends return before anything is chosen or dropped, so next goes on waiting.
    expect([level.currentYesNum, level.currentSelectNode]).toEqual([1, next]);
    await follow(tap(partnerOf(level, next).node.name, 3, 0.1));
    expect(level.currentYesNum).toBe(2);
  },
);

test('a button is pressed however far a finger slides on it', async () => {
  const level = await open('level133');
  const [one] = level.items;
  // The finger travels about 100, more than the 40 of a tap, but stays on the item. So isPull sees
  // no line, and isTap accepts it because its distance to the item is within 9.
  const slide = async ({ node }: linkItem) => {
    const from = await player.place([node.name, -50, 0]);
    const to = await player.place([node.name, 50, 10]);
    await player.press(from);
    await player.move(0.2, [from, to]);
    await player.up(to);
  };
  await slide(one);
  expect(level.currentSelectNode).toBe(one);
  await slide(partnerOf(level, one));
  expect(level.currentYesNum).toBe(1);
});

test.each(['level133', 'level150'])(
  '%s: two thumbs that take turns both tap, though the second is down before the first is lifted',
  async (name) => {
    const level = await open(name);
    const order = level.items.slice(0, 4).flatMap((one) => [one, partnerOf(level, one)]);
    const places = await Promise.all(order.map(({ node }) => player.place(node.name)));
    // Finger numbers follow the index: even places belong to finger 1, odd ones to finger 2, here
    // as in the loop.
    const rolls = async (i: number, by: number) => {
      stage.touch.move((i % 2) + 1, { x: places[i].x + by, y: places[i].y });
      await player.pass(0.05);
    };
    await player.press(places[0], 1);
    for (let i = 1; i < places.length; i++) {
      // The other thumb rolls a little, before this one comes or after it.
      if (i % 3 === 0) await rolls(i - 1, 12);
      // In level150 the roll of 12 at i = 3 has already begun a line, as that thumb was alone and
      // nothing was chosen. This press makes takeBack turn it into a tap again, because 12 is less
      // than 40.
      await player.press(places[i], (i % 2) + 1);
      await rolls(i - 1, 16);
      await player.up(places[i - 1], ((i - 1) % 2) + 1);
      await player.pass(0.1);
    }
    // Four pairs make eight places, so the last has index 7 and belongs to finger 2.
    await player.up(places[places.length - 1], 2);
    expect(level.currentYesNum).toBe(4);
  },
);

test('a pair that waits for its clip is linked once, whatever is touched meanwhile', async () => {
  const level = await open('level149');
  let begins = () => {};
  // The promise runs its function at once, so begins is the real one long before it is called.
  const loading = new Promise<number>((resolve) => {
    begins = () => resolve(1);
  });
  // Holds the judgement open between the choice of the pair and its line. Meanwhile the pair's
  // press stays in drawing, which is what turns the other fingers away.
  vi.spyOn(level, 'rightPlaySound').mockImplementation(async () => void (await loading));
  const tied = vi.spyOn(level.cords, 'tie');
  const [first, second, third] = level.items;
  await player.press(await player.place(third.node.name), 2);
  await follow(tap(first.node.name), tap(partnerOf(level, first).node.name, 2, 0.1));
  await player.up(await player.place(third.node.name), 2);
  await player.down(second.node.name);
  await player.move(0.2, [
    await player.place(second.node.name),
    await player.place({ x: 0, y: 0 }),
  ]);
  begins();
  await player.pass(0.1);
  expect([level.currentYesNum, tied.mock.calls.length]).toEqual([1, 1]);
  expect(level.items.filter(({ isBuNengSelect }) => isBuNengSelect)).toHaveLength(2);
  // The hooks are reckoned from where the items are at home, so they can be compared even while
  // the two swell.
  expect(tied.mock.calls[0].slice(0, 2)).toEqual([first.hook, partnerOf(level, first).hook]);
});

test('who grabs the end of a solved line wants the nearest item that is free', async () => {
  const level = await open('level150');
  await follow(...linking('level150', 0));
  const [solved, next] = level.items;
  const edge = solved.node.width / 2;
  // Only 6 from the hook, so this grabs the knob. The line then begins at the nearest free item
  // within 66, and the solved one keeps its own.
  await follow(drag([solved.node.name, edge - 4, -6], partnerOf(level, next).node.name));
  expect(level.currentYesNum).toBe(2);
});

test('the loose end of a tapped item can be carried on', async () => {
  const level = await open('level150');
  const [one] = level.items;
  await follow(tap(one.node.name));
  await player.pass(0.5);
  const { width } = one.node;
  // Exactly the loose end: the hook lies at width / 2 - 4, and 84 more make width / 2 + 80, with
  // 26 off the height. From the item's edge that is 80, too far for the 66 beside it, so only the
  // loose end can be meant.
  const from = await player.place([one.node.name, width / 2 + 80, -26]);
  const to = await player.place(partnerOf(level, one).node.name);
  await player.press(from);
  await player.move(0.3, [from, to]);
  await player.up(to);
  expect(level.currentYesNum).toBe(1);
});
