/*
 * Drives both writing modes with a simulated finger. One group checks what the pad reads from a
 * stroke, with the callback or the link to the fight mode taken away; the others play through the
 * mode and look at its answers, its end or its hints. All share one player, and each opens its
 * level anew.
 */
import { expect, test, vi } from 'vitest';
import { managers, services } from '../../engines/gameEngine';
import { data_control } from '../../engines/libs/data_control';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { type Step, tap, wait } from '../../play/script';
import type { Node } from '../../stage/node';
import { fightMode } from './fightMode/fightMode';
import { handwritingMode } from './handwritingMode';
import { strokeOf, write } from './play';

const player = new Player();
/**
 * Each step is awaited before the next begins, since a stroke counts only in the state that the
 * last one left.
 */
const does = async (...steps: Step[]) => {
  for (const step of steps) await step.run(player);
};
/**
 * Asking for the shared base class finds the component of either mode.
 */
const modeOf = (level: Node) => level.get(handwritingMode) as handwritingMode;

test.each([
  ['oneCharMode', 540],
  ['fightMode', 496],
])('%s: each topic can be written on its pad', async (level, side) => {
  const mode = modeOf(await openForTest(level));
  const last = mode.m_levelDataList.length - 1;
  // Opens all topics, as selectLevel refuses an index above this one.
  mode.m_currLockLevel = last;
  // Only what the pad reads counts here.
  mode.ziCom.fightModeSprite = undefined;
  const refused: string[] = [];
  for (let i = 0; i <= last; i++) {
    const { id } = mode.m_levelDataList[i];
    for (const made of managers().ziMgr.getCanMakeDoZiIds(id)) {
      mode.selectLevel(i);
      const judge = vi.fn();
      // A new mock for each stroke, so a verdict on the one before cannot be taken for this one.
      mode.ziCom.setWriteOverFunction(judge);
      await does(strokeOf(id, made, side));
      // Collected instead of expected at once, so that one run names all pairs that fail. A pad
      // that gives no verdict counts as well.
      if (judge.mock.lastCall?.[0] !== made) refused.push(`${id}: ${made}`);
    }
  }
  expect(refused).toEqual([]);
});

test('a thumb that rests on the sheet gives way to the finger that writes', async () => {
  const mode = modeOf(await openForTest('oneCharMode'));
  const { x, y } = await player.place('nineSpace');
  // At 240 from the middle the thumb lies on the sheet, whose half is 270, so it is not dropped as
  // a hand beside it.
  await player.press({ x: x - 240, y: y - 240 }, 2);
  await does(strokeOf('万', '方', 540));
  await player.up({ x: x - 240, y: y - 240 }, 2);
  expect(mode.m_currWriteOverZi).toBe('方');
});

test('the whole button feels a finger, also where the margin of the pad lies', async () => {
  const mode = modeOf(await openForTest('oneCharMode'));
  await does(strokeOf('万', '方', 540));
  await player.tap(['btOk', 0, 40]);
  expect(mode.hadEnd).toBe(true);
});

test('a topic that is not open yet is refused', async () => {
  const mode = modeOf(await openForTest('oneCharMode'));
  // Index 4 lies above m_currLockLevel, so the call returns before the topic changes.
  mode.selectLevel(4);
  expect(mode.getCurrZi().id).toBe('万');
});

test('the pad says what a stroke has made, and a tap is a stroke', async () => {
  const mode = modeOf(await openForTest('fightMode'));
  mode.ziCom.fightModeSprite = undefined;
  const line = (...way: [number, number][]) =>
    write(
      'write a line',
      way.map(([x, y]) => ({ x, y })),
    );
  mode.ziCom.setTopic('王');
  await does(tap('nineSpace'));
  expect(mode.lbDesc.text).toBe('你写的是:玉');
  mode.ziCom.setTopic('一');
  const said: string[] = [];
  for (const end of [
    [200, 200],
    [-200, -200],
    [0, 400],
  ] as const) {
    await does(line([-200, 200], [...end]));
    said.push(mode.lbDesc.text);
  }
  // The level line makes 二, the one down the left edge is a known stroke in the wrong place, and
  // the one slanting up fits nothing.
  expect(said).toEqual(['你写的是:二', '笔划对了', '完全不对']);
});

test('strokes count only when the last one has been answered', async () => {
  const mode = (await openForTest('fightMode')).get(fightMode) as fightMode;
  const found = () => mode.m_currLevelInfo.answerEdIdList.join('');
  const stroke = (made: string) => strokeOf('一', made, 496);
  // The button judges what was written last: nothing yet. The pad rests for a second.
  await does(tap('btOk'), stroke('十'), wait(1));
  // The button found no result and counted as a mistake, so 十 fell into the rest that follows.
  expect(found()).toBe('');
  await does(stroke('十'), stroke('二'), wait(1));
  // 二 came while 十 was still fading in, and is not kept for later.
  expect(found()).toBe('十');
  await does(stroke('二'), stroke('十'), wait(1));
  expect(found()).toBe('十二');
});

test('a hint names no character that is on its way, and the last one needs none', async () => {
  await openForTest('fightMode');
  const host = services().miniGameSrv.getAppApiInstance();
  const video = vi.spyOn(host, 'loadAndShowVideoAd').mockReturnValue();
  const choose = vi.spyOn(data_control, 'getRandItemOfArray').mockReturnValue('二');
  // Ends the video by hand and returns the list that the hint was picked from, or undefined if
  // none was picked.
  const watched = () => {
    const [earn, , end] = video.mock.lastCall ?? [];
    earn?.();
    end?.();
    return choose.mock.lastCall?.[0];
  };
  await does(strokeOf('一', '十', 496), tap('btTool'));
  // 十 is not stored yet but already left out.
  expect(watched()).toEqual(['二', '厂', '七', '丁', '乙']);
  for (const id of ['二', '厂', '七']) await does(wait(1), strokeOf('一', id, 496));
  await does(wait(1));
  choose.mockClear();
  video.mockClear();
  // The video ends after the last stroke, and nobody asks for another.
  await does(tap('btTool'), strokeOf('一', '丁', 496));
  // 丁 is the fifth of five, so the reward finds nothing left to tell.
  expect(watched()).toBeUndefined();
  await does(tap('btTool'));
  expect(video).toHaveBeenCalledTimes(1);
});
