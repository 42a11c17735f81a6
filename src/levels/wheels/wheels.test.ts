/*
 * Runs real levels in simulated time: each test opens one, lets two seconds pass, presses btn_sure
 * through the script, and then checks sounds or fields after a further wait. The waits matter,
 * because what is expected holds only at that moment.
 */
import { expect, test, vi } from 'vitest';
import { managers } from '../../engines/gameEngine';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { tap } from '../../play/script';
import { Label } from '../../stage/looks';
import { levelSlideBase } from './levelSlideBase';
import { wordsOf } from './sentences';

test('four quick presses click four times and ask for one reply', async () => {
  await openForTest('level0034');
  const player = new Player();
  await player.pass(2);
  // Watched only from here on, so that sounds of the opening are not counted.
  const played = vi.spyOn(managers().soundMgr, 'playSound');
  await tap('btn_sure', 4, 0.1).run(player);
  await player.pass(8);
  const times = (wanted: string) => played.mock.calls.filter(([clip]) => clip === wanted).length;
  expect([times('mainSound/clickWord'), times('mainSound/error')]).toEqual([4, 1]);
});

test('a sentence that is not in the list is wrong, has no reply, and is soon taken back', async () => {
  const level = (await openForTest('level0043')).getBelow(levelSlideBase) as levelSlideBase;
  const player = new Player();
  await player.pass(2);
  const words = ['我', '天天', '没洗澡了'];
  // The level takes places on the wheels, not words; a word missing from its wheel would give -1.
  level.choose = wordsOf(level.data).map((wheel, i) => wheel.indexOf(words[i]));
  await tap('btn_sure', 1, 0).run(player);
  await player.pass(1.6);
  const shown = level.answerNodeList.filter(({ live }) => live);
  expect(shown.map((reply) => reply.child('bubble/words').get(Label)?.text)).toEqual(['......']);
  expect([level.labAnswer.text, level.isTijiao]).toEqual(['我天天没洗澡了!', true]);
  // The refusal still stands after 1.6 seconds and is gone by 2.3.
  await player.pass(0.7);
  expect([level.labAnswer.text, level.isTijiao, level.hadEnd]).toEqual([
    level.data.blank,
    false,
    false,
  ]);
});
