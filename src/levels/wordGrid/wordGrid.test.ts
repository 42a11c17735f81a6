/*
 * Plays the word grids through a simulated finger and checks what is selected, counted, heard and
 * timed. A test opens a level, which sets the shared variable that the helpers read, then swipes
 * and lets stage time pass. Most timings rest on one fact: the verdict on a swipe falls half a
 * second after the release, and what follows depends on the rules of the level. Some tests run
 * over every grid in the tables; the others pick levels whose rules or layout show one case.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gameEngine, managers } from '../../engines/gameEngine';
import { GAME_EVENT } from '../../Game/Enum';
import { packs } from '../../packs';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { playsOf } from '../../play/plays-of';
import { run, type Step, tap, trace, wait } from '../../play/script';
import { audio } from '../../stage/audio';
import { errors } from '../../stage/errors';
import { Label } from '../../stage/looks';
import { stage } from '../../stage/stage';
import { pitch } from './gridCell';
import { swipe } from './play';
import { pathsOf, phrasesOf } from './read';
import { grids } from './tables';
import { wordGridLevel } from './wordGridLevel';

const player = new Player();
/**
 * Replaced by each open(). Helpers such as selected, beside and touch read it, so they are of use
 * only after a level has been opened.
 */
let level: wordGridLevel;

// The sound manager outlives a test, and some tests switch it off. Without this the later ones
// would find nothing being said.
beforeEach(() => {
  managers().soundMgr.setSoundEnabled(true);
});

/**
 * The half second that passes here counts for the clock of a timed level as well.
 */
async function open(name: string, host: string | null = null): Promise<void> {
  level = (await openForTest(name, host)).get(wordGridLevel) as wordGridLevel;
  await player.pass(0.5);
}
/**
 * Swipes the phrases one after another, each waiting for the one before. It returns at the last
 * release, before the verdict, so the caller has to let time pass before it looks at the result.
 */
const find = (name: string, ...phrases: number[]) =>
  phrases.reduce(
    (before, index) => before.then(() => swipe(grids[name], index).run(player)),
    Promise.resolve(),
  );
/** The cells of a phrase in reading order. */
const cellsOf = (name: string, phrase: number) =>
  pathsOf(grids[name])[phrase].map(({ column, row }) => `cell ${column},${row}`);
/** On a cell, or in the gap to its right. */
async function touch(cell: string, isBeside = false): Promise<void> {
  // Half a pitch to the right of the middle lies the border with the next cell. The pitch is in
  // units of the grid, so it needs the scale of the grid node.
  const { x, y } = await player.place(cell);
  const place = { x: isBeside ? x + (level.gridNode.scale * pitch) / 2 : x, y };
  await player.press(place);
  await player.up(place);
}
/**
 * Found and total as text, such as '3/12'.
 */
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
  // Only characters beyond ASCII must be in the pack. Blanks, line breaks and Latin letters of the
  // grid drop out here.
  expect(missing.filter((letter) => letter > '~')).toEqual([]);
});

test('a finger faster than the frames skips no cell', async () => {
  await open('level83');
  const row = Array.from({ length: 9 }, (_, i) => `cell ${i},4`);
  const [from, to] = [await player.place(row[0]), await player.place(row[8])];
  await player.press(from);
  // A single move jumps from the first column to the last, so the seven cells between them are
  // never reported.
  stage.touch.move(1, to);
  await player.pass(0.02);
  expect(selected()).toEqual(row);
});

test('at ten frames a second a finger keeps its corners, also right after a word', async () => {
  await open('level83');
  // Steps of 0.1 s, to be told apart from the finer passing of time by the player.
  const frames = async (count: number) => {
    for (let i = 0; i < count; i++) {
      await player.pass(0);
      stage.step(0.1);
    }
  };
  for (const phrase of [0, 1, 2]) {
    const way = await Promise.all(cellsOf('level83', phrase).map((cell) => player.place(cell)));
    stage.touch.down(1, way[0]);
    // The finger reports every cell, but a frame comes only after each third. The first phrase has
    // four cells, so its last one is still unseen by a frame when the finger lifts.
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
  // The straight way between the two middles runs through the point where four cells meet. Neither
  // cell 4,3 nor cell 3,4 may be taken.
  await player.move(0.2, [from, to]);
  expect(selected()).toEqual(['cell 3,3', 'cell 4,4']);
});

test('a phrase is found by a hand that cuts its corner', async () => {
  await open('level83');
  const path = cellsOf('level83', 0);
  // A bend is a cell whose neighbours on the path differ in both column and row. The ends have
  // only one neighbour and never count. In 刀下留人 it is cell 7,1, between 6,1 and 7,2.
  const corner = path.findIndex((_, i) => {
    const [before, after] = [path[i - 1], path[i + 1]].map((name) =>
      level.cells.find(({ node }) => node.name === name),
    );
    return before && after && before.posx !== after.posx && before.posy !== after.posy;
  });
  // Without a bend the index would be -1, the filter below would leave nothing out, and the test
  // would prove nothing.
  expect(corner).toBeGreaterThan(0);
  await trace(path.filter((_, i) => i !== corner)).run(player);
  await player.pass(2);
  expect(counter()).toBe('1/12');
});

// 大闹天宫 lies in a square, each cell 75 wide; places count from the middle of 大.
test.each<[string, string, [number, number][]]>([
  [
    'over the edges of both cells of its bend',
    '1',
    [
      [45, -20],
      [45, -55],
      [0, -75],
    ],
  ],
  [
    'around its last corner, and is lifted on the edge of the last cell',
    '1',
    [
      [75, 0],
      [30, -45],
    ],
  ],
  ['past its bend', '0', [[0, -75]]],
])('a finger that goes %s has found %s phrases', async (_, count, way) => {
  await open('level82');
  // Cells meet 37.5 from a middle: [45, -20] lies in 闹, [45, -55] in 天 and [30, -45] just inside
  // 宫.
  const [{ x, y }, { scale }] = [await player.place('cell 1,2'), level.gridNode];
  const places = [[0, 0], ...way].map(([dx, dy]) => ({ x: x + dx * scale, y: y + dy * scale }));
  await player.press(places[0]);
  // The first place is cut off, so i points at the place before the one that is moved to.
  for (const [i, place] of places.slice(1).entries()) await player.move(0.1, [places[i], place]);
  await player.up(places[places.length - 1]);
  await player.pass(2);
  expect(counter()?.split('/')[0]).toBe(count);
});

test('a second finger changes nothing', async () => {
  await open('level70');
  await player.press(await player.place('cell 0,0'));
  const other = await player.place('cell 5,5');
  // The number is the finger's own; the first one is still down on cell 0,0.
  await player.press(other, 2);
  await player.up(other, 2);
  expect(selected()).toEqual(['cell 0,0']);
});

test('a thumb that rests on the screen or on the grid is no hindrance', async () => {
  await open('level83');
  await player.press(await player.place({ x: -300, y: -600 }), 3);
  // One finger rests outside the grid and another on a cell, both for the whole swipe that
  // follows.
  await player.press(await player.place('cell 8,8'), 2);
  await player.pass(1);
  await trace(cellsOf('level83', 0), 0.03).run(player);
  await player.pass(2);
  expect([counter(), selected()]).toEqual(['1/12', []]);
});

test('what stands above a found phrase drops to the ground in its order', async () => {
  await open('level70');
  const [{ steps }] = await playsOf('level70');
  await steps[0].run(player);
  await player.pass(3);
  for (let column = 0; column < 9; column++) {
    const stack = level.cells.filter(({ posx }) => posx === column);
    // From top to bottom. The names end in the row in which a cell began, a single digit, so
    // sorting them as text gives the old order.
    const names = stack.sort((a, b) => b.node.y - a.node.y).map(({ node }) => node.name);
    expect(names).toEqual([...names].sort());
    // Nine rows lie around the middle, which puts the lowest four pitches below it. A column
    // without cells would fail here too.
    expect(stack.at(-1)?.node.y).toBeCloseTo(-4 * pitch);
  }
});

/** A cell that touches one of a phrase and belongs to another. */
const beside = (cell: string, path: string[]): string => {
  // An empty name comes back if each neighbour is on the path.
  const own = level.cells.find(({ node }) => node.name === cell);
  const next = level.cells.find((one) => own?.touches(one) && !path.includes(one.node.name));
  return next?.node.name ?? '';
};

test.each(Object.keys(grids))('%s: who slides too far, and back, has found it', async (name) => {
  await open(name);
  // The one that is asked for first, and lies in one piece.
  const path = cellsOf(name, 0);
  const end = path[path.length - 1];
  // The finger leaves the last cell for a foreign one and returns, which must take the foreign one
  // off again.
  await trace([...path, beside(end, path), end], 0.08).run(player);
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
  // This move goes from the third cell to the first in one stroke. The second one is passed on the
  // way, so two cells are taken off.
  await player.move(0.1, [places[2], places[0]]);
  expect(selected()).toEqual(row.slice(0, 1));
  await player.move(0.1, [places[0], places[1]]);
  expect(selected()).toEqual(row.slice(0, 2));
});

test.each<[string, string, string, (path: string[]) => string[]]>([
  [
    'from its middle to one end, and back to the other',
    'level83',
    '1',
    (path) => {
      // With four cells numbered from 0 the way is 2, 1, 0, 1, 2, 3: the way back must not end the
      // phrase.
      const [start, end] = [path.slice(0, 3).reverse(), path.slice(3)];
      return [...start, ...path.slice(1, 3), ...end];
    },
  ],
  ['without its first cell', 'level83', '0', (path) => path.slice(1)],
  ['with one cell more', 'level83', '0', (path) => [...path, beside(path[path.length - 1], path)]],
  ['with one cell more', 'level82', '1', (path) => [...path, beside(path[path.length - 1], path)]],
  ['from a cell beside it', 'level82', '0', (path) => [beside(path[0], path), ...path]],
])('a phrase that is swiped %s: of level %s %s is found', async (_, name, count, change) => {
  await open(name);
  await trace(change(cellsOf(name, 0))).run(player);
  await player.pass(2);
  expect(counter()?.split('/')[0]).toBe(count);
});

test('an equal character of another phrase is none of this one', async () => {
  await open('level89');
  // 叫花鸡 ends in cell 0,4. The 鸡 in cell 2,3 touches 花 as well, but belongs to 小鸡炖蘑菇.
  const way = cellsOf('level89', 1).map((cell) => (cell === 'cell 0,4' ? 'cell 2,3' : cell));
  await trace(way, 0.05).run(player);
  await player.pass(0.6);
  // The first value makes sure that the cell was really exchanged. If the grid is laid anew, the
  // names above no longer fit and this shows it.
  expect([way.includes('cell 2,3'), level.deletedNum, level.isInPlaySound]).toEqual([
    true,
    0,
    true,
  ]);
});

test.each([
  ['on another cell is a miss', 'level83', 'cell 0,7', false, true],
  ['where no cell too many joins, it is none', 'level82', 'cell 0,7', false, false],
  ['on the phrase is none', 'level83', cellsOf('level83', 0)[3], false, false],
  ['between two cells is none', 'level83', 'cell 0,0', true, false],
])('a tap before the verdict spoils no phrase; %s', async (_, name, cell, isBeside, isMiss) => {
  await open(name);
  await find(name, 0);
  // The phrase has been lifted but not judged yet, so the tap falls into the half second between.
  await touch(cell, isBeside);
  // Right after the tap only a miss makes the grid rest. The phrase itself counts in every case,
  // as the last line checks.
  expect(level.isInPlaySound).toBe(isMiss);
  await player.pass(2);
  expect(counter()?.split('/')[0]).toBe('1');
});

// ---- how long the grid rests

/** Until the grid listens, from now on. */
async function restOf(): Promise<number> {
  // Measured in stage time, not real time. It gives 0 if the grid is listening already.
  const start = stage.time;
  await player.until(
    () => !level.isInPlaySound,
    () => 'the grid still rests',
  );
  return stage.time - start;
}

test.each([
  ['level70', 2.5],
  ['level77', 0],
  ['level89', 0],
  ['level98', 1],
  ['level154', 1],
  ['level0049', 'said'],
  ['level82', 'said'],
  ['level99', 'said'],
  ['level129', 'said'],
])('%s: half a second after a swipe the verdict, then it rests: %s', async (name, rest) => {
  await open(name);
  await find(name, 0);
  await player.pass(0.45);
  expect([level.deletedNum, level.isInPlaySound]).toEqual([0, false]);
  // Now 0.55 s have passed since the release, 0.05 s of them after the verdict.
  await player.pass(0.1);
  expect(level.deletedNum).toBeGreaterThan(0);
  // Levels without a voice have nothing in the list, hence the default.
  const [{ seconds } = { seconds: 0 }] = audio.speaking;
  // Takes off the 0.05 s that the rest has already run: for level70 2.45 s are left. With a rest
  // of 0 this would be negative, so it is held at 0 below.
  const left = (rest === 'said' ? seconds : Number(rest)) - 0.05;
  expect(await restOf()).toBeCloseTo(Math.max(0, left), 1);
});

test.each([
  ['level82', 1],
  ['level157', 0],
])('%s: a tap beside all cells makes it rest for %d s', async (name, seconds) => {
  await open(name);
  await touch('cell 0,0', true);
  expect(await restOf()).toBeCloseTo(seconds, 1);
});

test.each<[string, (path: string[]) => string[], string]>([
  ['a whole phrase counts', (path) => path, '2/15'],
  ['a part of one is no miss', (path) => path.slice(1), '1/15'],
])('of what is swiped and lifted while the grid rests, %s', async (_, change, count) => {
  await open('level79');
  await find('level79', 0);
  // The verdict has fallen and the rest of 2.5 s has begun, so the next swipe is made and lifted
  // inside it.
  await player.pass(0.6);
  await trace(change(cellsOf('level79', 1)), 0.03).run(player);
  // The counter still shows nothing, though the first phrase has been judged: it goes up later
  // than the cells are deleted.
  expect([level.isInPlaySound, player.find('count/number')?.get(Label)?.text]).toEqual([
    true,
    '0/15',
  ]);
  await player.pass(2.4);
  // A found phrase makes it rest again, a miss would as well.
  expect(level.isInPlaySound).toBe(count === '2/15');
  await player.pass(2);
  expect(counter()).toBe(count);
});

test('a finger that is still down when the grid wakes has taken what it passed', async () => {
  await open('level79');
  await find('level79', 0);
  await player.pass(0.6);
  const path = cellsOf('level79', 1);
  const places = await Promise.all(path.map((cell) => player.place(cell)));
  await player.press(places[0]);
  for (let i = 1; i < places.length; i++) await player.move(0.05, [places[i - 1], places[i]]);
  const lit = () => level.cells.filter(({ isSelect }) => isSelect).length;
  // While the grid rests, the cells that the finger passes don't light up. They are made up for
  // when it wakes.
  expect(lit()).toBe(0);
  await player.pass(2.5);
  expect(lit()).toBe(path.length);
  await player.up(places[places.length - 1]);
  await player.pass(2);
  expect(counter()).toBe('2/15');
});

test.each([
  ['stays', 1, 8],
  ['falls', 10, 5],
])(
  'of what is swiped while the grid rests, what %s: phrase %i leaves %i cells gone',
  async (_, phrase, gone) => {
    await open('level70');
    await find('level70', 0);
    await player.pass(0.6);
    await trace(cellsOf('level70', phrase), 0.03).run(player);
    await player.pass(3);
    // The first phrase has five cells. Phrase 1 adds its three and makes eight; the cells of
    // phrase 10 have moved away from the swiped places, so five remain.
    expect(level.deletedNum).toBe(gone);
  },
);

// ---- the end, and a new beginning

test.each([
  ['level82', 2.78],
  ['level97', 4.28],
  ['level0041', 5.28],
  ['level129', 'said'],
  ['level154', 'said'],
])('%s: from the last swipe to the win page: %s', async (name, time) => {
  await open(name);
  const [{ steps }] = await playsOf(name);
  for (const step of steps) await step.run(player);
  // Counted from the release of the last swipe, so the half second up to the verdict is part of
  // each time in the table.
  const start = stage.time;
  await player.pass(0.55);
  // Read now, because the clip is gone from the list once it has ended.
  const [{ seconds }] = audio.speaking;
  await player.until(
    () => player.find('WinPage') !== null,
    () => 'nobody has won',
  );
  // For 'said' that is 0.5 s to the verdict, the clip, and one more second.
  expect(stage.time - start).toBeCloseTo(time === 'said' ? seconds + 1.5 : Number(time), 1);
});

test.each([0.2, 0.9, 2])(
  'a replay %d s after a phrase gives a whole grid that can be won',
  async (seconds) => {
    await open('level82');
    await find('level82', 0, 1);
    // After 0.2 s the second phrase is not judged yet; after 0.9 and 2 s it is. What was still due
    // must not touch the new grid.
    await player.pass(seconds);
    await tap('chongwan', 1, 0).run(player);
    // Long enough for anything left over from the old round to strike before the new grid is
    // looked at.
    await player.pass(3);
    expect([counter(), level.cells.length, level.deletedNum]).toEqual(['0/15', 64, 0]);
    await run((await playsOf('level82'))[0]);
    expect(errors.list).toEqual([]);
  },
);

test.each([
  ['level82', null],
  ['level98', null],
  ['level129', 'won'],
  ['level154', 'won'],
] as const)('%s: a replay right after the last phrase: %s', async (name, ends) => {
  const [{ steps }] = await playsOf(name);
  await open(name);
  // The tap comes after the last verdict but before the win page. Where null is expected, the
  // replay takes the win back; where 'won' is, the win stands.
  const again = [wait(0.6), tap('chongwan', 1, 0), wait(0.2)];
  await run({ name, ends, steps: [...steps, ...again] });
  expect(level.cells).toHaveLength(level.instantNum);
});

test('a replay while a phrase is said does not wake the grid', async () => {
  await open('level82');
  // The longest one.
  await find('level82', 14);
  await player.pass(0.6);
  const [{ seconds }] = audio.speaking;
  await tap('chongwan', 1, 0).run(player);
  expect(counter()).toBe('0/15');
  // Of the clip 0.1 s had been heard by the tap, as 0.6 s had passed and the verdict took 0.5. The
  // replay doesn't shorten the rest.
  expect(await restOf()).toBeCloseTo(seconds - 0.1, 1);
});

test('leaving in the middle of everything leaves nothing behind', async () => {
  await open('level154');
  await find('level154', 0);
  await player.pass(0.6);
  await openForTest('level70');
  // Whatever the left level still had running would strike now, on cells that are gone, and show
  // up as an error.
  await player.pass(5);
  expect(errors.list).toEqual([]);
});

// ---- what is heard

test('a found phrase says its own words, whatever was found before', async () => {
  await open('level82');
  // The later phrase goes first, so a clip chosen by the count of found phrases would be the wrong
  // one.
  for (const phrase of [5, 1]) {
    await find('level82', phrase);
    await player.pass(0.6);
    const { text } = phrasesOf(grids.level82)[phrase];
    expect(audio.speaking).toMatchObject([{ text }]);
  }
});

test('a phrase is not said behind the open tips', async () => {
  await open('level129');
  await find('level129', 0);
  await player.pass(0.6);
  gameEngine.emit(GAME_EVENT.GAME_PAUSE);
  await player.pass(10);
  // Ten seconds are longer than the clip. That it is still there shows that the pause holds both
  // the speech and the rest.
  expect([audio.speaking.length, level.isInPlaySound]).toEqual([1, true]);
  gameEngine.emit(GAME_EVENT.GAME_RESUME);
  await player.pass(10);
  expect([audio.speaking.length, level.isInPlaySound]).toEqual([0, false]);
});

/** Ways to be wrong: by the number of cells, which shows at the release, and by the cells. */
test.each<[string, number, (path: string[]) => string[]]>([
  ['a swipe that is too short', 0, (path) => path.slice(1)],
  [
    'as many cells of two phrases',
    1,
    (path) => [...path.slice(1), beside(path[path.length - 1], path)],
  ],
])('%s leaves %i phrases to be heard where a miss silences', async (_, count, change) => {
  await open('level162');
  // The second is long enough to be heard for longer than the grid rests.
  await find('level162', 0);
  // Half a second to the verdict and a second of rest are over: the grid listens while the clip
  // still runs.
  await player.pass(1.6);
  expect(audio.speaking).toHaveLength(1);
  // The short swipe is known as wrong at the release and cuts the clip off. The other has the
  // right ten cells in number, so only the verdict finds it wrong, and the clip goes on.
  await trace(change(cellsOf('level162', 5)), 0.01).run(player);
  await player.pass(0.6);
  expect([audio.speaking.length, level.isInPlaySound]).toEqual([count, true]);
});

test.each([
  ['level77', false],
  ['level89', true],
])('%s: a found phrase without a voice rings: %s', async (name, rings) => {
  await open(name);
  // Set after the level is open, so sounds from the opening are not counted. The manager is shared
  // by all tests, so the spy is taken off at the end.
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
  ['level0041', 1],
  ['level82', 0],
])('%s: a miss is felt %i times', async (name, times) => {
  await open(name);
  const felt = vi.spyOn(managers().soundMgr, 'playVibrate');
  // One lifted cell is a miss. The touch is the same in both levels; only their rules decide
  // whether it is felt.
  await tap('cell 0,0', 1, 0).run(player);
  expect(felt).toHaveBeenCalledTimes(times);
  felt.mockRestore();
});

// ---- phrases that are asked for

const label = () => player.find('soundTime')?.get(Label)?.text;

test('phrases are found in the order in which they are asked for', async () => {
  await open('level81');
  // This answers the second question while the first is still due, so it must not count.
  await find('level81', 1);
  await player.pass(2);
  expect(counter()).toBe('0/11');
  await tap('sound', 1, 0).run(player);
  expect(level.isInPlaySound).toBe(true);
  await find('level81', 0, 1);
  await player.pass(2);
  expect(counter()).toBe('2/11');
  await tap('chongwan').run(player);
  // A replay brings back all eleven questions, the two answered ones too.
  expect(level.prompts?.soundPlayList).toHaveLength(11);
});

const ask = tap('sound', 1, 0);
/**
 * Needs a clip that has just begun: it waits for the whole length less 0.35 s.
 */
const almostHeard: Step = {
  words: 'listen almost to the end',
  run: (player) => player.pass((audio.speaking.at(-1)?.seconds ?? 0) - 0.35),
};

test.each<[string, number, Step[]]>([
  ['at once', 0, []],
  ['so that the last one is lifted while the grid rests', 0.2, []],
  ['and the next question is asked for before the verdict on the first', 0.1, [ask]],
  ['and a question ends before the verdict on the second', 0, [wait(0.6), ask, almostHeard]],
])('answers that are swiped in a row are no miss: %s', async (_, pause, between) => {
  for (const name of ['level81', 'level99']) {
    await open(name);
    const answers = [0, 1, 2].map((phrase) => trace(cellsOf(name, phrase), 0.02));
    // Each answer is followed by its pause. The first stands apart so that the steps between go
    // directly after it, ahead of that pause.
    const [first, ...next] = answers.flatMap((answer) => [answer, wait(pause)]);
    // The level is a new one in each round, so the spy has to be set again.
    const miss = vi.spyOn(level, 'fail');
    for (const step of [first, ...between, ...next]) await step.run(player);
    await player.until(
      () => counter()?.[0] === '3',
      () => `${counter()} are found`,
    );
    expect(miss).not.toHaveBeenCalled();
  }
});

test('the next question comes when the answer to the one before has gone, or has been said', async () => {
  await open('level99');
  const asked = () => level.prompts?.soundPlayList[0].indexNum;
  await find('level99', 0);
  await player.pass(0.6);
  const [{ seconds }] = audio.speaking;
  // 0.1 s have run since the verdict. This stops 0.1 s short of the change: of the clip's end, or
  // of 1.28 s if the clip is longer.
  await player.pass(Math.min(1.28, seconds) - 0.2);
  expect(asked()).toBe('a0');
  await player.pass(0.2);
  expect(asked()).toBe('a1');
  await player.pass(2);
  // The end of a longer clip must not move the questions on a second time.
  expect(asked()).toBe('a1');
});

test.each([
  ['level81', 'plays'],
  ['level99', 'waits'],
])(
  '%s: while something is said the button that asks %s, and so does a replay',
  async (name, does) => {
    await open(name);
    await find(name, 0);
    await player.pass(0.6);
    await tap('sound', 1, 0).run(player);
    // The label still invites to play only if the tap has started no question, which is how
    // waiting shows.
    expect(label() === '点击播放').toBe(does === 'waits');
    await tap('chongwan', 1, 0).run(player);
    await player.pass(4);
    // In level81 the replay took effect and the count is 0. In level99 it was held back like the
    // question, so the found phrase stays.
    expect([counter()?.[0], label()]).toEqual([does === 'waits' ? '1' : '0', '点击播放']);
  },
);

test('who has switched the sound off reads what is asked for', async () => {
  managers().soundMgr.setSoundEnabled(false);
  // Opened with the sound already off, so the label has to show the first half of the phrase in
  // writing.
  await open('level99');
  await tap('sound', 1, 0).run(player);
  expect(label()).toBe('飞流直下三千尺');
});

// ---- against the clock

const seconds = () => Math.round(level.countdown?.left ?? 0);

test.each([
  ['level0041', 'ios', 120, 115],
  ['level98', 'tt', 80, 80],
])('%s: the clock holds while the tips are open', async (name, host, all, afterReplay) => {
  await open(name, host);
  await player.pass(3.5);
  gameEngine.emit(GAME_EVENT.GAME_PAUSE);
  await player.pass(10);
  // The half second of open() and these 3.5 s make four. The ten seconds under the tips cost
  // nothing.
  expect(seconds()).toBe(all - 4);
  gameEngine.emit(GAME_EVENT.GAME_RESUME);
  await player.pass(1);
  await tap('chongwan', 1, 0).run(player);
  // level0041 runs on through the replay, from 116 to 115; level98 begins again with its full 80.
  expect(seconds()).toBe(afterReplay);
});

test.each([
  ['level0041', null, undefined],
  ['level98', 'ios', '80'],
])('%s knows no hurry in host %s', async (name, host, time) => {
  await open(name, host);
  expect(player.find('lb_time')?.get(Label)?.text).toBe(time);
  // Longer than either time, 120 or 80 s, so a running clock would have ended the level.
  await player.pass(125);
  expect(level.hadEnd).toBe(false);
});

test.each([
  ['level0041', 117],
  ['level98', 79],
])('%s: after three seconds, most of them in one frame, %d are left', async (name, left) => {
  await open(name, 'tt');
  // With the half second of open() that is about three seconds. level0041 counts the long frame in
  // full, while level98 loses only about one second in all.
  stage.step(2.6);
  expect(seconds()).toBe(left);
});

test.each([
  ['level98', 80],
  ['level0041', null],
])('%s: the clock stops with the last swipe, and a replay starts it again', async (name, fresh) => {
  await open(name, 'tt');
  const [{ steps }] = await playsOf(name);
  for (const step of steps) await step.run(player);
  const left = level.countdown?.left ?? 0;
  await player.pass(1);
  // Compared exactly, not rounded: the clock must stand still from the last release on, before the
  // verdict.
  expect(level.countdown?.left).toBe(left);
  await tap('chongwan', 1, 0).run(player);
  await player.pass(2);
  // level98 starts from 80 again and level0041 from where it stopped; two seconds have run since.
  expect(seconds()).toBe(Math.round((fresh ?? left) - 2));
});
