import { beforeEach, expect, test, vi } from 'vitest';
import { gameEngine, managers } from '../../engines/gameEngine';
import { GAME_EVENT } from '../../Game/Enum';
import { packs } from '../../packs';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { playsOf } from '../../play/plays-of';
import { run, tap, trace, wait } from '../../play/script';
import { audio } from '../../stage/audio';
import { errors } from '../../stage/errors';
import { Label, Sprite } from '../../stage/looks';
import { stage } from '../../stage/stage';
import { FirstExample } from './FirstExample';
import { pitch } from './gridCell';
import { swipe } from './play';
import { pathsOf } from './read';
import { grids } from './tables';
import { wordGridLevel } from './wordGridLevel';

const player = new Player();
let level: wordGridLevel;

beforeEach(() => {
  FirstExample.isKnown = false;
  managers().soundMgr.setSoundEnabled(true);
});

async function open(name: string, host: string | null = null): Promise<void> {
  level = (await openForTest(name, host)).get(wordGridLevel) as wordGridLevel;
  await player.pass(0.5);
}
const find = (name: string, ...phrases: number[]) =>
  phrases.reduce(
    (before, index) => before.then(() => swipe(grids[name], index).run(player)),
    Promise.resolve(),
  );
/** The cells of a phrase in reading order. */
const cellsOf = (name: string, phrase: number) =>
  pathsOf(grids[name])[phrase].map(({ column, row }) => `cell ${column},${row}`);
const counter = () => player.find('count/number')?.get(Label)?.text;
const selected = () => level.selectList.map(({ node }) => node.name);

test.each(Object.keys(grids))('%s is won with the sound off', async (name) => {
  const [play] = await playsOf(name);
  managers().soundMgr.setSoundEnabled(false);
  await openForTest(name);
  await run(play);
  expect(errors.list).toEqual([]);
});

test.each(Object.keys(grids))('%s has all its letters in its pack', async (name) => {
  const letters = (await packs.find(({ id }) => id === name)?.letters?.()) ?? '';
  const missing = [...grids[name].grid].filter((letter) => !letters.includes(letter));
  expect(missing.filter((letter) => letter > '~')).toEqual([]);
});

test('a finger faster than the frames skips no cell', async () => {
  await open('level83');
  const row = Array.from({ length: 9 }, (_, i) => `cell ${i},4`);
  const [from, to] = [await player.place(row[0]), await player.place(row[8])];
  await player.press(from);
  stage.touch.move(1, to);
  await player.pass(0.02);
  expect(selected()).toEqual(row);
});

test('at ten frames a second a finger keeps its corners, also right after a word', async () => {
  await open('level83');
  const frames = async (count: number) => {
    for (let i = 0; i < count; i++) {
      await player.pass(0);
      stage.step(0.1);
    }
  };
  for (const phrase of [0, 1, 2]) {
    const way = await Promise.all(cellsOf('level83', phrase).map((cell) => player.place(cell)));
    stage.touch.down(1, way[0]);
    for (const [i, place] of way.entries()) {
      stage.touch.move(1, place);
      // Three cells in each frame.
      if (i % 3 === 2) await frames(1);
    }
    stage.touch.up(1, way[way.length - 1]);
    // The second one begins before the first is judged, the third when that has been said.
    await frames(phrase === 0 ? 1 : 40);
  }
  expect(counter()).toBe('3/12');
});

test('a finger that cuts a corner leaves the cell there alone', async () => {
  await open('level83');
  const from = await player
    .press(await player.place('cell 3,3'))
    .then(() => player.place('cell 3,3'));
  const to = await player.place('cell 4,4');
  await player.move(0.2, [from, to]);
  expect(selected()).toEqual(['cell 3,3', 'cell 4,4']);
});

test('a second finger changes nothing', async () => {
  await open('level70');
  await player.press(await player.place('cell 0,0'));
  const other = await player.place('cell 5,5');
  await player.press(other, 2);
  await player.up(other, 2);
  expect(selected()).toEqual(['cell 0,0']);
});

test('what stands above a found phrase drops to the ground in its order', async () => {
  await open('level70');
  const [{ steps }] = await playsOf('level70');
  await steps[0].run(player);
  await player.pass(3);
  for (let column = 0; column < 9; column++) {
    const stack = level.cells.filter(({ posx }) => posx === column);
    const names = stack.sort((a, b) => b.node.y - a.node.y).map(({ node }) => node.name);
    expect(names).toEqual([...names].sort());
    expect(stack.at(-1)?.node.y).toBeCloseTo(-4 * pitch);
  }
});

test.each([
  ['level82', 1],
  ['level83', 0],
])('%s: a swipe that runs on beyond its phrase finds %i', async (name, found) => {
  await open(name);
  const path = cellsOf(name, 0);
  const { posx, posy } = level.cells[path.length - 1];
  const next = level.cells.find(
    (cell) =>
      cell.type > 0 &&
      Math.abs(cell.posx - posx) + Math.abs(cell.posy - posy) === 1 &&
      !path.includes(cell.node.name),
  );
  await trace([...path, next?.node.name ?? '']).run(player);
  await player.pass(2);
  expect(counter()).toBe(`${found}/${grids[name].phrases.trim().split(/\s+/).length}`);
});

test('a miss costs a second, and a touch meanwhile does nothing', async () => {
  await open('level82');
  await trace(['cell 0,0', 'cell 1,0']).run(player);
  await tap('cell 3,3', 1, 0).run(player);
  expect(selected()).toEqual([]);
  await player.pass(1);
  await find('level82', 0);
  await player.pass(2);
  expect(counter()).toBe('1/15');
});

test('a touch after the release does not spoil the phrase', async () => {
  await open('level83');
  await find('level83', 0);
  await tap('cell 0,8', 1, 0).run(player);
  await player.pass(2);
  expect(counter()).toBe('1/12');
});

test('the next phrase can be swiped at once, also while the one before is judged and said', async () => {
  await open('level83');
  await find('level83', 0);
  await trace(cellsOf('level83', 1), 0.1).run(player);
  expect(level.isInPlaySound).toBe(true);
  await player.pass(3);
  expect(counter()).toBe('2/12');
});

test.each([
  ['after the grid has woken counts', 3, '2/15'],
  ['before does not', 0.2, '1/15'],
])('of a finger that came down while the grid rested, lifting it %s', async (_, seconds, count) => {
  await open('level79');
  await find('level79', 0);
  await player.pass(1);
  // One cell further than the phrase goes.
  const [first, ...others] = [...cellsOf('level79', 1), 'cell 7,7'];
  let place = await player.down(first);
  for (const cell of others) {
    const next = await player.place(cell);
    await player.move(0.05, [place, next]);
    place = next;
  }
  expect(selected()).toEqual([]);
  await player.pass(seconds);
  await player.up(place);
  await player.pass(4);
  const lit = level.cells.filter(
    ({ node }) => node.child('bg').get(Sprite)?.picture === 'tile-lit',
  );
  expect([counter(), level.isInPlaySound, lit]).toEqual([count, false, []]);
});

const remark = () => player.find('phrase/words')?.get(Label)?.text;

test.each([
  ['its end left out', 'level83', 1, (path: string[]) => path.slice(0, -1), '对，还没说完！'],
  ['its beginning left out', 'level83', 1, (path: string[]) => path.slice(2), '对，前面还有字！'],
  ['a character too many', 'level83', 1, (path: string[]) => [...path, 'cell 4,5'], '差一点！'],
  ['two characters alone', 'level83', 1, (path: string[]) => path.slice(4), undefined],
  ['not yet asked for', 'level81', 3, (path: string[]) => path, '先点播放听题'],
])('a phrase with %s is a miss that says so', async (_, name, phrase, part, words) => {
  await open(name);
  await trace(part(cellsOf(name, phrase))).run(player);
  await player.pass(0.7);
  expect([remark(), level.cells.length]).toEqual([words, level.instantNum]);
});

test('a phrase from before a replay does not wake the new grid', async () => {
  await open('level82');
  // The longest one.
  await find('level82', 14);
  await player.pass(0.6);
  await tap('chongwan', 1, 0).run(player);
  await find('level82', 14);
  await player.pass(0.6);
  const until = audio.speaking[0].seconds - 0.2;
  for (let time = 0; time < until; time += 0.1) {
    expect(level.isInPlaySound).toBe(true);
    await player.pass(0.1);
  }
});

test('a character that falls under a resting finger is not taken', async () => {
  await open('level70');
  const hole = await player.place('cell 2,8');
  const beside = await player.place('cell 3,8');
  await find('level70', 0);
  await player.pass(1);
  await player.press(hole);
  await player.pass(3);
  await player.move(0.1, [hole, { x: hole.x + 2, y: hole.y }]);
  expect(selected()).toEqual([]);
  await player.move(0.1, [hole, beside]);
  expect(selected()).toEqual(['cell 3,8']);
});

test.each([0.2, 0.9, 2])(
  'a replay %d s after a phrase gives a whole grid that can be won',
  async (seconds) => {
    await open('level82');
    await find('level82', 0, 1);
    await player.pass(seconds);
    await tap('chongwan', 1, 0).run(player);
    await player.pass(3);
    expect([counter(), level.cells.length, level.deletedNum]).toEqual(['0/15', 64, 0]);
    await run((await playsOf('level82'))[0]);
    expect(errors.list).toEqual([]);
  },
);

test('once the last phrase is found there is no way back', async () => {
  await open('level82');
  const [play] = await playsOf('level82');
  await run({ ...play, steps: [...play.steps, wait(0.6), tap('chongwan', 1, 0)] });
});

test.each([
  ['level82', true],
  ['level157', false],
])('%s: a tap between the cells is a miss, and there is a second try: %s', async (name, strict) => {
  await open(name);
  const [left, right] = [await player.place('cell 0,0'), await player.place('cell 1,0')];
  const gap = { x: (left.x + right.x) / 2, y: left.y };
  await player.press(gap);
  await player.up(gap);
  expect([level.isInPlaySound, player.find('chongwan') !== null]).toEqual([strict, strict]);
});

test('a phrase is not said behind the open tips', async () => {
  await open('level129');
  await find('level129', 0);
  await player.pass(1);
  gameEngine.emit(GAME_EVENT.GAME_PAUSE);
  await player.pass(10);
  expect(level.isInPlaySound).toBe(true);
  gameEngine.emit(GAME_EVENT.GAME_RESUME);
  await player.pass(10);
  expect(level.isInPlaySound).toBe(false);
});

test('one phrase is heard at a time where the grid does not wait for its end, and none after a miss', async () => {
  await open('level162');
  await find('level162', 0, 1);
  await player.pass(0.6);
  expect(audio.speaking).toHaveLength(1);
  await player.pass(1);
  await tap(level.cells[0].node.name, 1, 0).run(player);
  expect(audio.speaking).toEqual([]);
});

test('the last phrase wins although the one before is still leaving', async () => {
  await open('level129');
  // Without clips the grid rests no longer than a frame.
  managers().soundMgr.soundBundleMap.delete('level129');
  await run((await playsOf('level129'))[0]);
});

test('leaving in the middle of everything leaves nothing behind', async () => {
  await open('level154');
  await find('level154', 0);
  await player.pass(0.6);
  await openForTest('level70');
  await player.pass(5);
  expect(errors.list).toEqual([]);
  expect(stage.touch.multiTouch).toBe(true);
});

test('who answers another question than the one that was heard reads it', async () => {
  await open('level99');
  await tap('sound', 1, 0).run(player);
  await find('level99', 4);
  await player.pass(0.7);
  expect(remark()).toBe('问的是：飞流直下三千尺');
});

test('phrases are found in the order in which they are asked for', async () => {
  await open('level81');
  await find('level81', 1);
  await player.pass(2);
  expect(counter()).toBe('0/11');
  await tap('sound', 1, 0).run(player);
  expect(level.isInPlaySound).toBe(true);
  await find('level81', 0, 1);
  await player.pass(2);
  expect(counter()).toBe('2/11');
  await tap('chongwan').run(player);
  expect(level.prompts?.soundPlayList).toHaveLength(11);
});

test.each([
  ['level81', 'begins anew'],
  ['level99', 'goes on'],
])('%s: what is being said %s with a second tap on its button', async (name, effect) => {
  await open(name);
  const words = () => player.find('soundTime')?.get(Label)?.text;
  await tap('sound', 1, 0).run(player);
  expect(words()).toMatch(/^\d\.\d\d"$/);
  const seconds = Number.parseFloat(words() ?? '');
  await player.pass(seconds - 0.5);
  await tap('sound', 1, 0).run(player);
  await player.pass(1);
  expect(words() === '点击播放').toBe(effect === 'goes on');
  await player.pass(seconds);
  expect([words(), level.isInPlaySound]).toEqual(['点击播放', false]);
});

test('who does nothing is shown a first phrase, and whoever has found one never again', async () => {
  await open('level82');
  const hand = () => player.find('hand')?.opacity ?? 0;
  await player.pass(5);
  expect(hand()).toBe(255);
  await tap('cell 0,0', 1, 0).run(player);
  expect(hand()).toBe(0);
  await player.pass(1.5);
  expect(hand()).toBe(255);
  await find('level82', 0);
  await player.pass(10);
  expect(hand()).toBe(0);
});

test('who has switched the sound off reads what is asked for', async () => {
  managers().soundMgr.setSoundEnabled(false);
  await open('level99');
  await tap('sound', 1, 0).run(player);
  expect(player.find('soundTime')?.get(Label)?.text).toBe('飞流直下三千尺');
});

const seconds = () => Math.round(level.countdown?.left ?? 0);

test.each([
  ['level0041', 'ios', 120, 115],
  ['level98', 'tt', 80, 80],
])('%s: the clock holds while the tips are open', async (name, host, all, afterReplay) => {
  await open(name, host);
  await player.pass(3.5);
  gameEngine.emit(GAME_EVENT.GAME_PAUSE);
  await player.pass(10);
  expect(seconds()).toBe(all - 4);
  gameEngine.emit(GAME_EVENT.GAME_RESUME);
  await player.pass(1);
  await tap('chongwan', 1, 0).run(player);
  expect(seconds()).toBe(afterReplay);
});

test.each([
  ['level0041', null, undefined],
  ['level98', 'ios', '80秒'],
])('%s knows no hurry in host %s', async (name, host, time) => {
  await open(name, host);
  expect(player.find('lb_time')?.get(Label)?.text).toBe(time);
  await player.pass(125);
  expect(level.hadEnd).toBe(false);
});

test('the clock stands still once the last phrase has won', async () => {
  await open('level98', 'tt');
  await run((await playsOf('level98'))[0]);
  const left = level.countdown?.left;
  await player.pass(3);
  expect(level.countdown?.left).toBe(left);
});

test.each([
  ['level0041', 1],
  ['level82', 0],
])('%s: a miss is felt %i times', async (name, times) => {
  await open(name);
  const felt = vi.spyOn(managers().soundMgr, 'playVibrate');
  await tap('cell 0,0', 1, 0).run(player);
  expect(felt).toHaveBeenCalledTimes(times);
  felt.mockRestore();
});

test.each([
  ['level77', false],
  ['level89', true],
])('%s: a found phrase without a voice rings: %s', async (name, rings) => {
  await open(name);
  const sound = vi.spyOn(managers().soundMgr, 'playSound');
  await find(name, 0);
  await player.pass(2);
  expect([counter()?.[0], sound.mock.calls.flat().includes('mainSound/pvb1')]).toEqual([
    '1',
    rings,
  ]);
  sound.mockRestore();
});

test.each([
  ['level81', '0/11'],
  ['level99', '1/5'],
])('%s: after a replay while a phrase is said %s are found', async (name, count) => {
  await open(name);
  await find(name, 0);
  await player.pass(0.7);
  await tap('chongwan', 1, 0).run(player);
  await player.pass(3);
  expect(counter()).toBe(count);
});
