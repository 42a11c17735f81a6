import { expect, test, vi } from 'vitest';
import { managers } from '../../engines/gameEngine';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { tap } from '../../play/script';
import { Label } from '../../stage/looks';
import { levelSlideBase } from './levelSlideBase';
import { wordsOf } from './sentences';

test('four quick presses ask for one reply', async () => {
  await openForTest('level0034');
  const player = new Player();
  await player.pass(2);
  const played = vi.spyOn(managers().soundMgr, 'playSound');
  await tap('btn_sure', 4, 0.1).run(player);
  await player.pass(8);
  const refusals = played.mock.calls.filter(([clip]) => clip === 'mainSound/error');
  expect(refusals).toHaveLength(1);
});

test.each([
  ['猎人', '终于', '来抓你', '快！打包带走！'],
  ['你妈妈', '明天', '喊你回家', '妈！菜买好啦！'],
])('%s%s%s: a good idea gets its joke whatever stands between', async (...words) => {
  const joke = words.pop();
  const level = (await openForTest('level0043')).getBelow(levelSlideBase) as levelSlideBase;
  const player = new Player();
  await player.pass(2);
  level.choose = wordsOf(level.data).map((wheel, i) => wheel.indexOf(words[i]));
  await tap('btn_sure').run(player);
  await player.pass(1);
  const shown = level.answerNodeList.filter(({ live }) => live);
  expect(shown.map((reply) => reply.child('bubble/words').get(Label)?.text)).toEqual([joke]);
});

test.each(['level0034', 'level0047'])(
  '%s: a wrong sentence has its answer long enough to read it',
  async (name) => {
    const level = (await openForTest(name)).getBelow(levelSlideBase) as levelSlideBase;
    const player = new Player();
    await player.pass(2);
    await tap('btn_sure').run(player);
    await player.pass(3);
    expect(level.answerNodeList.some(({ live }) => live)).toBe(true);
    await player.pass(2.5);
    expect(level.answerNodeList.some(({ live }) => live)).toBe(false);
  },
);
