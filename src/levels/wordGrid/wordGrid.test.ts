import { beforeEach, expect, test, vi } from 'vitest';
import { isChain } from '../../../art/grids/dead-ends';
import { gameEngine, managers } from '../../engines/gameEngine';
import { GAME_EVENT } from '../../Game/Enum';
import { packs } from '../../packs';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { playsOf } from '../../play/plays-of';
import { run, tap, trace, wait } from '../../play/script';
import { audio } from '../../stage/audio';
import { errors } from '../../stage/errors';
import { Label } from '../../stage/looks';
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

test('a phrase is found by a hand that cuts its corner or comes down a cell too early', async () => {
  await open('level83');
  const isCorner = (path: string[], i: number) => {
    const [before, , after] = [i - 1, i, i + 1].map((at) =>
      level.cells.find(({ node }) => node.name === path[at]),
    );
    return before && after && before.posx !== after.posx && before.posy !== after.posy;
  };
  const paths = grids.level83.phrases
    .trim()
    .split(/\s+/)
    .map((_, i) => cellsOf('level83', i));
  const bent = paths.findIndex((path) => path.some((_, i) => isCorner(path, i)));
  const corner = paths[bent].findIndex((_, i) => isCorner(paths[bent], i));
  await trace(paths[bent].filter((_, i) => i !== corner)).run(player);
  const other = bent === 0 ? 1 : 0;
  const start = level.cells.find(({ node }) => node.name === paths[other][0]);
  const stray = level.cells.find(
    (cell) => start?.touches(cell) && !paths[other].includes(cell.node.name),
  );
  await trace([stray?.node.name ?? '', ...paths[other]]).run(player);
  await player.pass(2);
  expect([counter(), stray?.isSelect]).toEqual(['2/12', false]);
});

test('a second finger changes nothing', async () => {
  await open('level70');
  await player.press(await player.place('cell 0,0'));
  const other = await player.place('cell 5,5');
  await player.press(other, 2);
  await player.up(other, 2);
  expect(selected()).toEqual(['cell 0,0']);
});

test('a thumb that rests on the screen or on the grid is no hindrance', async () => {
  await open('level83');
  await player.press(await player.place({ x: -300, y: -600 }), 3);
  await player.press(await player.place('cell 8,8'), 2);
  await player.pass(1);
  await find('level83', 0);
  await player.pass(1);
  expect([counter(), selected()]).toEqual(['1/12', []]);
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

const besideEnd = (name: string, phrase: number): string => {
  const path = cellsOf(name, phrase);
  const end = level.cells.find(({ node }) => node.name === path.at(-1));
  const next = level.cells.find((cell) => end?.touches(cell) && !path.includes(cell.node.name));
  return next?.node.name ?? '';
};

test.each(Object.keys(grids))('%s: who slides too far, and back, has found it', async (name) => {
  await open(name);
  // The one that is asked for first, and lies in one piece.
  const path = cellsOf(name, 0);
  await trace([...path, besideEnd(name, 0), path[path.length - 1]], 0.08).run(player);
  await player.pass(2);
  expect([counter()?.split('/')[0], level.selectList]).toEqual(['1', []]);
});

test('who comes back takes off what was passed last', async () => {
  await open('level83');
  const row = ['cell 0,4', 'cell 1,4', 'cell 2,4', 'cell 3,4'];
  const places = await Promise.all(row.map((cell) => player.place(cell)));
  await player.press(places[0]);
  for (const i of [1, 2]) await player.move(0.1, [places[i - 1], places[i]]);
  expect(selected()).toEqual(row.slice(0, 3));
  await player.move(0.1, [places[2], places[0]]);
  expect(selected()).toEqual(row.slice(0, 1));
  await player.move(0.1, [places[0], places[1]]);
  expect(selected()).toEqual(row.slice(0, 2));
});

test('right after a miss the next swipe counts, also over the same characters', async () => {
  await open('level82');
  const path = cellsOf('level82', 0);
  await trace(path.slice(0, -1), 0.03).run(player);
  await trace(path, 0.03).run(player);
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

test.each(Object.keys(grids))('%s: no swipe after a found phrase is lost', async (name) => {
  await open(name);
  const left = () => level.instantNum - level.deletedNum;
  const lengths = pathsOf(grids[name]).map(({ length }) => length);
  const together = lengths.map((_, i) => i).filter((i) => isChain(pathsOf(grids[name])[i]));
  const three = level.prompts ? [0, 1, 2] : together.slice(0, 3);
  for (const phrase of three) await trace(cellsOf(name, phrase), 0.03).run(player);
  expect(left()).toBe(level.instantNum - three.reduce((sum, i) => sum + lengths[i], 0));
});

test('nothing falls away under a finger', async () => {
  await open('level70');
  await find('level70', 0);
  const above = level.cells.find(({ posx, posy }) => posx === 2 && posy === 8);
  const place = await player.place(above?.node.name ?? '');
  await player.press(place);
  await player.pass(2);
  expect(await player.place(above?.node.name ?? '')).toEqual(place);
  await player.up(place);
  await player.pass(1);
  expect(await player.place(above?.node.name ?? '')).not.toEqual(place);
});

const remark = () => player.find('phrase/words')?.get(Label)?.text;

test.each([
  ['its end left out', 'level83', 1, (path: string[]) => path.slice(0, -1), '对，还没说完！'],
  ['its beginning left out', 'level83', 1, (path: string[]) => path.slice(2), '对，前面还有字！'],
  [
    'its middle left out',
    'level129',
    13,
    (path: string[]) => [...path.slice(0, 2), ...path.slice(4)],
    '对，中间还有字！',
  ],
  ['only its last word', 'level89', 14, (path: string[]) => path.slice(2), '对，前面还有字！'],
  [
    'two characters out of its middle',
    'level83',
    1,
    (path: string[]) => path.slice(2, 4),
    undefined,
  ],
  [
    'its beginning, through an equal character further on',
    'level86',
    2,
    (path: string[]) => [path[3], path[4], path[2]],
    '对，还没说完！',
  ],
  [
    'its first word left out and a strange one at its end',
    'level83',
    1,
    (path: string[]) => [...path.slice(1), 'cell 3,6'],
    '差一点！',
  ],
  ['not yet asked for', 'level81', 3, (path: string[]) => path, '先点播放听题'],
])('a phrase with %s is a miss that says so', async (_, name, phrase, part, words) => {
  await open(name);
  await trace(part(cellsOf(name, phrase))).run(player);
  await player.pass(0.7);
  expect([remark(), level.cells.length]).toEqual([words, level.instantNum]);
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

test('a tap between the cells is no miss', async () => {
  await open('level82');
  const [left, right] = [await player.place('cell 0,0'), await player.place('cell 1,0')];
  const missed = vi.spyOn(managers().soundMgr, 'playSound');
  const gap = { x: (left.x + right.x) / 2, y: left.y };
  await player.press(gap);
  await player.up(gap);
  expect(missed).not.toHaveBeenCalled();
  missed.mockRestore();
});

test('a phrase is not said behind the open tips', async () => {
  await open('level129');
  await find('level129', 0);
  gameEngine.emit(GAME_EVENT.GAME_PAUSE);
  await player.pass(10);
  expect(audio.speaking).toHaveLength(1);
  gameEngine.emit(GAME_EVENT.GAME_RESUME);
  await player.pass(10);
  expect(audio.speaking).toEqual([]);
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
  await find('level81', 0, 1);
  await player.pass(2);
  expect(counter()).toBe('2/11');
  await tap('chongwan').run(player);
  expect(level.prompts?.soundPlayList).toHaveLength(11);
});

test('what is being said begins anew with a second tap on its button', async () => {
  await open('level81');
  const words = () => player.find('soundTime')?.get(Label)?.text;
  await tap('sound', 1, 0).run(player);
  expect(words()).toMatch(/^\d\.\d\d"$/);
  const seconds = Number.parseFloat(words() ?? '');
  await player.pass(seconds - 0.5);
  await tap('sound', 1, 0).run(player);
  await player.pass(1);
  expect(words()).not.toBe('点击播放');
  await player.pass(seconds);
  expect(words()).toBe('点击播放');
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
  ['level98', 'tt', 120, 120],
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
  ['level98', 'ios', '120秒'],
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
  ['level99', '0/5'],
])('%s: after a replay while a phrase is said %s are found', async (name, count) => {
  await open(name);
  await find(name, 0);
  await player.pass(0.7);
  await tap('chongwan', 1, 0).run(player);
  await player.pass(3);
  expect(counter()).toBe(count);
});

test.each([
  ['level70', 12, 'cell 1,4', 'cell 0,4', 14],
  ['level0041', 0, 'cell 0,4', 'cell 1,4', 4],
  ['level89', 1, 'cell 0,4', 'cell 2,3', 8],
])(
  '%s: phrase %i is found with an equal character nearby, which keeps the other one whole',
  async (name, phrase, own, other, owner) => {
    await open(name);
    const way = cellsOf(name, phrase).map((cell) => (cell === own ? other : cell));
    expect(way).toContain(other);
    await trace(way, 0.05).run(player);
    await player.pass(1.5);
    expect(counter()).toMatch(/^1/);
    expect(player.find(own)).toBeNull();
    await find(name, owner);
    await player.pass(1.5);
    expect(counter()).toMatch(/^2/);
  },
);
