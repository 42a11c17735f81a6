// Every level is won by its pairs whether it can be heard or not; what can't be heard is written.
import { afterEach, expect, test } from 'vitest';
import { managers } from '../../engines/gameEngine';
import { drawingsOf, openForTest } from '../../play/open-for-test';
import { openLevel } from '../../play/open-level';
import { levelsIn } from '../../play/play-all';
import { Player } from '../../play/player';
import { playsOf } from '../../play/plays-of';
import { run, tap } from '../../play/script';
import { audio, type Speaker } from '../../stage/audio';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { linkItem } from './linkItem';
import { linkLevel } from './linkLevel';

const silence = audio.speaker;
const nothing = () => {};
const loud: Speaker = {
  canPlay: () => true,
  play: nothing,
  pause: nothing,
  resume: nothing,
  stop: nothing,
  setVolume: nothing,
};

afterEach(() => {
  audio.speaker = silence;
});

function captions(level: Node): boolean[] {
  const items = level.children.flatMap((one) => one.get(linkItem) ?? []);
  return items.flatMap(({ caption }) => (caption ? [caption.active] : []));
}

test.each(
  levelsIn('links').flatMap(
    (level) =>
      [
        [level, true],
        [level, false],
      ] as const,
  ),
)('%s with sound: %s', async (name, isOn) => {
  audio.speaker = loud;
  const level = await openForTest(name);
  managers().soundMgr.m_soundEnabled = isOn;
  await new Player().pass(1.2);
  const shown = captions(level);
  expect(shown).toEqual(shown.map(() => !isOn));
  const asked = level.child('bubble/words').get(Label)?.text;
  expect(asked).not.toBe('');
  if (shown[0]) expect(asked).not.toMatch(/听|喇叭/);
  const [everyPair] = await playsOf(name);
  await run(everyPair);
});

test('who hears nothing is not asked to listen, neither at first nor after a mistake', async () => {
  audio.speaker = loud;
  const node = await openForTest('level116');
  managers().soundMgr.m_soundEnabled = false;
  const player = new Player();
  const says = () => node.child('bubble/words').get(Label)?.text ?? '';
  await player.pass(1.2);
  expect(says()).toBe('这是谁在说话？');
  const level = node.getBelow(linkLevel) as linkLevel;
  level.data = { ...level.data, nearly: {}, refusals: ['音不对，再听听！', '走错戏台啦！'] };
  const [one, other] = ['left', 'right'].map((side, i) =>
    level.items.find((item) => item.side === side && item.tagNum === i + 1),
  ) as [linkItem, linkItem];
  for (let i = 0; i < 2; i++) {
    level.judge(one, other);
    expect(says()).toBe('走错戏台啦！');
  }
});

test.each([
  [true, true],
  [false, false],
])('the first clip, sound %s: told where the words are: %s', async (isOn, isTold) => {
  audio.speaker = loud;
  const level = await openForTest('level198');
  managers().soundMgr.m_soundEnabled = isOn;
  const player = new Player();
  await player.pass(0.1);
  await tap('SpriteLeft1').run(player);
  const words = level.child('bubble/words').get(Label)?.text ?? '';
  expect(words.includes('关掉声音')).toBe(isTold);
});

test('where the words are is told in three levels', async () => {
  audio.speaker = loud;
  const hears = async (level: Node) => {
    managers().soundMgr.m_soundEnabled = true;
    const player = new Player();
    await player.pass(0.1);
    await tap('SpriteLeft1').run(player);
    return level.child('bubble/words').get(Label)?.text.includes('关掉声音');
  };
  expect(await hears(await openForTest('level198'))).toBe(true);
  for (const [name, isTold] of [
    ['level140', true],
    ['level155', true],
    ['level144', false],
  ] as const) {
    await drawingsOf(name);
    expect(await hears(await openLevel(name))).toBe(isTold);
  }
});
