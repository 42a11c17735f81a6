/*
 * Checks the tables of the stroke levels as plain data and then plays some levels on their scene.
 * The first test asks of each table that a finger can tell its strokes apart and that a group of
 * strokes names one character. The later ones mostly use opened, which starts a level, spies on
 * sounds and messages and moves the ways to their place on the stage. Its act runs steps and
 * returns what was heard and read; there a number is a part counted from 1.
 */
import { expect, test, vi } from 'vitest';
import { waysOf } from '../../../art/strokes/cut';
import { managers, modules } from '../../engines/gameEngine';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { type Step, tap, trace, wait } from '../../play/script';
import { between, distance } from '../../stage/geometry';
import { Label } from '../../stage/looks';
import { stage } from '../../stage/stage';
import { followed, middleOf, readWay, touched, turnedAt, type Way } from './fingers';
import { cutsOf, hiddenIn, writtenBy } from './read';
import { strokeLevel } from './strokeLevel';
import { tables } from './tables';
import type { StrokeData } from './types';
import allWays from './ways.json';

/**
 * Cut anew from the table, not read from the file, and scaled as strokeScene does. The points do
 * not yet include the place of the square on the stage.
 */
const waysIn = (data: StrokeData): Way[] =>
  waysOf(data).map((way) => readWay(way, data.square[0] / 1024));

/** What a finger takes that goes along the whole way. */
function swept(ways: Way[], way: Way): Set<number | undefined> {
  const lengths = new Map<number | undefined, number>();
  for (const [i, end] of way.slice(1).entries()) {
    const start = way[i];
    // Pieces of 12 at most: a stretch of 30 is walked in three steps of 10. Two equal points give
    // no step, so nothing is divided by zero.
    const steps = Math.ceil(distance(start, end) / 12);
    const at = (share: number) => ({
      x: start.x + (end.x - start.x) * share,
      y: start.y + (end.y - start.y) * share,
    });
    for (let step = 0; step < steps; step++) {
      const [from, to] = [at(step / steps), at((step + 1) / steps)];
      const part = followed(ways, from, to);
      lengths.set(part, (lengths.get(part) ?? 0) + distance(from, to));
    }
  }
  // Less than 22 in all counts as brushing past and is dropped, also for undefined, where no part
  // is followed.
  return new Set([...lengths].filter(([, length]) => length >= 22).map(([part]) => part));
}

test.each(Object.entries(tables))('%s: every group of strokes can be taken', (level, data) => {
  // The message names the command to run when the file no longer fits the table.
  expect((allWays as Record<string, string[]>)[level], 'npx tsx art/strokes/build.ts').toEqual(
    waysOf(data),
  );
  const ways = waysIn(data);
  const hidden = hiddenIn(data);
  expect(hidden.length).toBeGreaterThanOrEqual(data.goal);

  for (const [part, way] of ways.entries()) {
    expect(touched(ways, middleOf(way)), `a tap on part ${part + 1}`).toBe(part);
    expect([...swept(ways, way)], `a swipe along part ${part + 1}`).toEqual([part]);
  }
  const used = new Set<number>();
  for (const { character, sets } of hidden) {
    for (const set of sets) {
      // Fails when two characters share a group, since writtenBy can name only one of them.
      expect(writtenBy(hidden, set)?.character).toBe(character);
      // Groups are ascending and without doubles. The comparing function matters: a plain sort
      // would put 10 before 2.
      expect(set).toEqual([...new Set(set)].sort((a, b) => a - b));
      for (const part of set) used.add(part);
    }
  }
  // As many numbers must be used as there are cuts, so a stroke cut in vain shows up.
  expect(used.size).toBe(cutsOf(data).length);
});

test.each(Object.entries(tables))(
  '%s is won with as many as its title says',
  async (level, data) => {
    const script = (await openForTest(level)).getBelow(strokeLevel) as strokeLevel;
    // The title is the measure here, not goal, so the two cannot drift apart: 至少找到14个字 gives 14.
    const wanted = Number(/\d+/.exec(data.title));
    for (const { character } of hiddenIn(data).slice(0, wanted)) {
      expect(script.hadEnd, `with ${script.answerArray.length}`).toBe(false);
      script.judgeMethod(character);
    }
    expect(script.hadEnd).toBe(true);
  },
);

const submit = tap('submitBtn', 1, 0.1);
const reset = tap('reStartBtn', 1, 0.1);

/** A level on its scene, and what its answers lead to. */
async function opened(level: string) {
  const root = await openForTest(level);
  const script = root.getBelow(strokeLevel) as strokeLevel;
  const heard = vi.spyOn(managers().soundMgr, 'playSound');
  const told = vi.spyOn(modules().uiControlModule, 'showMessageBox');
  const player = new Player();
  const { square, names } = tables[level];
  const ways = waysIn(tables[level]).map((way) =>
    way.map(({ x, y }) => ({ x: x + square[1], y: y + square[2] })),
  );

  /** Taps parts or does something else, and tells what is heard but for the reader, and read. */
  async function act(...steps: (Step | number)[]): Promise<string> {
    heard.mockClear();
    told.mockClear();
    for (const step of steps) {
      const own = typeof step === 'number' ? tap(middleOf(ways[step - 1]), 1, 0.26) : step;
      await own.run(player);
    }
    const clips = heard.mock.calls.map(([clip]) => clip.replace('mainSound/', ''));
    const words = told.mock.calls.map(([text]) => text);
    // Words follow sounds, whichever came first. The reader's clips are left out, as they change
    // with the character and the number of mistakes.
    return [...clips.filter((clip) => !/\/(opens|miss|read)/.test(clip)), ...words].join(' ');
  }

  /** Hands parts in: what is heard and seen of it at once, and what a second later. */
  async function handIn(...parts: number[]): Promise<string[]> {
    await act(...parts);
    const now = await act(submit);
    const marks = ['duiNode', 'cuoNode', 'loseNode', 'PinYinNode'].filter(
      (mark) => script.node.find(mark)?.active,
    );
    const first = script.child(`${names.parts}/${names.part}${parts[0]}`);
    const lit = first.active && first.opacity === 255 ? ['lit'] : [];
    // The list is filled from left to right, and the marks were read before this wait. Its 1.1
    // seconds outlast the one second of flash.
    return [now, [...marks, ...lit].join(' '), await act(wait(1.1))];
  }

  /** Goes along parts without lifting the finger. */
  const along = (...parts: number[]) =>
    trace(
      parts.flatMap((part) => ways[part - 1]),
      0.1,
    );
  return { script, player, ways, act, handIn, along };
}

// The columns are the first submit, a second one at once, and the restart. Level151 keeps silent
// the second time, level152 repeats itself.
test.each([
  ['level151', 'level151/sound/tuoline 请选中笔画', '', 'level151/sound/tuoline'],
  ['level80', 'level80/sound/tuoline 请选中笔画', '', 'level80/sound/tuoline'],
  ['level152', 'tuoline 请选中笔画', 'tuoline', 'tuoline'],
  ['level158', 'tuoline 请选中笔画', 'tuoline', 'tuoline'],
  ['level84', '', '', 'click'],
  ['level90', '', '', 'level90/click'],
  ['level121', '', '', 'level121/click'],
])('%s: nothing is taken', async (level, first, soonAgain, restarted) => {
  const { act } = await opened(level);
  expect([await act(submit), await act(submit), await act(reset)]).toEqual([
    first,
    soonAgain,
    restarted,
  ]);
  await act(wait(2));
  expect(await act(submit)).toBe(first);
});

/**
 * Each row is what handIn returns: heard and read at once, then the marks and whether the first
 * part is lit, then heard a second later.
 */
const judged = {
  wrong: ['error', 'cuoNode lit', ''],
  found: ['pvb1', 'duiNode PinYinNode lit', ''],
  known: ['error error 重复回答', 'cuoNode lit', ''],
};
const cleared = {
  wrong: ['zaojulose', 'loseNode', ''],
  found: ['pvb1', 'PinYinNode lit', 'click'],
  known: ['', '', ''],
};
// The last group shows the same character as the one before, often by other strokes: in level151
// both 5 6 and 15 16 are 八.
test.each([
  ['level151', [3, 5], [5, 6], [15, 16], judged],
  ['level152', [2, 3], [3, 8], [1, 3], judged],
  [
    'level80',
    [1, 2],
    [4, 5],
    [6, 7],
    {
      wrong: ['error', 'lit', ''],
      found: ['pvb1', 'lit', ''],
      known: ['error error 重复回答', 'lit', ''],
    },
  ],
  [
    'level84',
    [1, 7],
    [4, 5],
    [3, 4],
    {
      wrong: ['zaojulose', '', ''],
      found: ['pvb1', 'lit', 'click'],
      known: ['error zaojulose 重复回答', '', ''],
    },
  ],
  ['level90', [1, 4], [5, 6], [5, 6], { ...cleared, found: ['pvb1 level90/click', '', ''] }],
  ['level122', [5, 6], [2, 4], [16, 17], cleared],
])('%s: what is wrong, found, and found again', async (level, wrong, one, again, expected) => {
  const { handIn, script } = await opened(level);
  // The three run in this order on one level, so the last can meet an answer already found.
  expect({
    wrong: await handIn(...wrong),
    found: await handIn(...one),
    known: await handIn(...again),
  }).toEqual(expected);
  expect(script.answerArray).toHaveLength(1);
  expect(script.parseArray()).toEqual([]);
});

test.each([
  ['level80', '十', [4, 5, 8, 9, 10, 11]],
  ['level84', '干', [3, 4, 6, 7]],
  ['level84', '二', [3, 5]],
  ['level121', '二', [5, 12]],
  ['level122', '干', [14, 17, 18]],
  ['level137', '二', [2, 3, 5, 6]],
  ['level137', '匚', [1, 2, 8]],
  ['level151', '土', [3, 4, 12, 13, 14]],
  ['level152', '二', [1, 8]],
])('%s: %s counts with whatever strokes show it plainly: %j', async (level, character, parts) => {
  const { act, script } = await opened(level);
  await act(...parts, submit);
  expect(script.answerArray).toEqual([character]);
});

test('while an answer is judged nothing is handed in or cleared; the next strokes can be taken', async () => {
  const { act, script } = await opened('level151');
  await act(5, 6, submit);
  // Submit and reset both return early while isPlaySound is set, hence the empty string. Part 3,
  // tapped meanwhile, has to outlive the end of the judging.
  expect(await act(submit, reset)).toBe('');
  await act(3, wait(1));
  expect(script.parseArray()).toEqual([3]);
});

test('level84: while an answer is judged no stroke can be taken, and all can be cleared', async () => {
  const { act, script } = await opened('level84');
  await act(4, 5, submit);
  expect(await act(3, submit, reset)).toBe('click');
  expect(script.parseArray()).toEqual([]);
});

test('a reading is shown with tones or without', async () => {
  const read = async (level: string, ...parts: number[]) => {
    const { act, script } = await opened(level);
    await act(...parts, submit);
    return script.child('PinYinNode').get(Label)?.text;
  };
  expect(await read('level151', 5, 6)).toBe('bā');
  expect(await read('level137', 6, 7)).toBe('bo');
});

test.each([
  ['level151', [7, 8, 9], [7, 9]],
  ['level80', [4, 5], [4]],
  // What is taken stays so.
  ['level84', [4], [4]],
  ['level90', [2], [2]],
  ['level121', [2], [2]],
  ['level137', [2, 3, 7], [2, 3, 7]],
])('%s: a swipe takes %j, and a tap on one of them leaves %j', async (level, swiped, left) => {
  const { act, along, script } = await opened(level);
  // On these levels the finger goes along two parts and takes only the first, so the route differs
  // from the expected result.
  const ways: Record<string, number[]> = { level84: [4, 5], level90: [2, 3], level121: [2, 3] };
  await act(along(...(ways[level] ?? swiped)));
  expect(script.parseArray()).toEqual(swiped);
  // Taps the second of several, or the only one. In level151 part 8 goes while 7 and 9 stay; in
  // level137 nothing goes.
  await act(wait(0.3), swiped.length > 1 ? swiped[1] : swiped[0]);
  expect(script.parseArray()).toEqual(left);
});

test('once around is no way back', () => {
  const line = (x: number, y: number, dx: number, dy: number) =>
    Array.from({ length: 10 }, (_, i) => ({ x: x + dx * i, y: y + dy * i }));
  const [across, down] = [line(0, 0, 12, 0), line(120, 0, 0, -12)];
  // Four sides of ten points, 12 apart, that end 12 short of where they began: near the start, but
  // never back along themselves.
  const around = [...across, ...down, ...line(120, -120, -12, 0), ...line(0, -120, 0, 12)];
  expect([turnedAt([...across, ...down]), turnedAt(around)]).toEqual([20, 40]);
  // Down and back up by the same points leaves 10, as many as the stretch across has; without a
  // turn the full number comes back.
  expect(turnedAt([...across, ...down, ...[...down].reverse()])).toBe(10);
});

test.each(['level151', 'level152', 'level158', 'level80'])(
  '%s: a drag that begins on a taken stroke and crosses others leaves it taken',
  async (level) => {
    const { act, script, ways } = await opened(level);
    const lost: number[] = [];
    for (const [i, way] of ways.entries()) {
      const [middle, end] = [middleOf(way), way[way.length - 1]];
      const length = distance(middle, end) || 1;
      const [x, y] = [(end.x - middle.x) / length, (end.y - middle.y) / length];
      await act(reset, i + 1);
      // Turning (x, y) into (-y, x) gives a right angle: on a stroke that runs along x, the finger
      // goes 90 straight off in y.
      await act(trace([middle, { x: middle.x - y * 90, y: middle.y + x * 90 }], 0.2));
      // Other strokes may be taken on the way. The lost ones are collected, so that a failure
      // names them together.
      if (!script.parseArray().includes(i + 1)) lost.push(i + 1);
    }
    expect(lost).toEqual([]);
  },
);

test.each(['level151', 'level84', 'level90', 'level137'])(
  '%s: two thumbs that take turns both tap, though the second is down before the first is lifted',
  async (level) => {
    const { script, player, ways } = await opened(level);
    const places = await Promise.all(ways.map((way) => player.place(middleOf(way))));
    const rolled = await Promise.all(
      ways.map((way) => {
        const [middle, end] = [middleOf(way), way[way.length - 1]];
        // 24 along from the middle, or the end if that is nearer: with 60 to go the share is 0.4.
        return player.place(between(middle, end, Math.min(1, 24 / distance(middle, end))));
      }),
    );
    await player.press(places[0], 1);
    // Fingers 1 and 2 take turns. In the first round finger 2 presses part 2 before finger 1
    // leaves part 1, so the two touches overlap.
    for (let i = 1; i < places.length; i++) {
      // The other thumb rolls a little along its stroke.
      stage.touch.move(((i - 1) % 2) + 1, rolled[i - 1]);
      await player.pass(0.05);
      await player.press(places[i], (i % 2) + 1);
      await player.up(places[i - 1], ((i - 1) % 2) + 1);
      await player.pass(0.25);
    }
    await player.up(places[places.length - 1], ((places.length - 1) % 2) + 1);
    expect(script.parseArray()).toHaveLength(ways.length);
  },
);

test('a palm that lies on a stroke while a finger swipes takes none', async () => {
  const { script, player, ways } = await opened('level151');
  const [from, to] = [await player.place(ways[2][0]), await player.place(middleOf(ways[2]))];
  const palm = await player.place(middleOf(ways[14]));
  // Finger 1 swipes along part 3. The palm comes down on part 15 as finger 2 in the middle of the
  // swipe and is lifted first.
  await player.press(from, 1);
  await player.move(0.2, [from, to]);
  await player.press(palm, 2);
  await player.move(0.6, [to, from]);
  await player.up(palm, 2);
  await player.up(from, 1);
  expect(script.parseArray()).toEqual([3]);
});
