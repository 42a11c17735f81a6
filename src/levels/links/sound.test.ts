// Every level is won by its pairs whether it can be heard or not; what can't be heard is written.
import { afterEach, expect, test, vi } from 'vitest';
import { managers } from '../../engines/gameEngine';
import { menuMusic } from '../../engines/managers/soundManager';
import { openForTest } from '../../play/open-for-test';
import { levelsIn } from '../../play/play-all';
import { Player } from '../../play/player';
import { playsOf } from '../../play/plays-of';
import { drag, run, type Step, swipe, tap, trace } from '../../play/script';
import { audio, type Speaker } from '../../stage/audio';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { linkItem } from './linkItem';
import { linkLevel } from './linkLevel';
import { link } from './play';
import { tables } from './tables';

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
  level.data = { ...level.data, refusals: ['音不对，再听听！', '走错戏台啦！'] };
  const [one, other] = ['left', 'right'].map((side, i) =>
    level.items.find((item) => item.side === side && item.tagNum === i + 1),
  ) as [linkItem, linkItem];
  for (let i = 0; i < 2; i++) {
    level.judge(one, other);
    expect(says()).toBe('走错戏台啦！');
  }
});

const nowhere = { x: 0, y: -560 };
const slip = (name: string): Step => swipe(name, 24, 0);
const first = (name: string) => link(tables[name], name, 0);
const triedAgain = (name: string) => [...link(tables[name], name, 0, 1), tap('SpriteLeft1')];
const chosen = (clip: string) => [clip, 'clickWord'];
/** To the row of the first pair, which is linked by then. */
const toSolved = (name: string): Step => {
  const [{ words }] = first(name);
  return drag('SpriteLeft2', words.split(' to ')[1]);
};

test.each<[string, Step[], string[]]>([
  ['level88', [drag('SpriteLeft1', nowhere)], ['click']],
  ['level115', [...first('level115'), toSolved('level115'), tap('SpriteLeft1')], ['pvb1', 'error']],
  ['level116', [tap('SpriteRight1'), tap('SpriteLeft1', 2, 0.5)], ['renming_1']],
  ['level133', [tap('SpriteRight1'), tap('SpriteLeft1', 2, 0.5)], ['1_left_yuwen', 'clickWord']],
  // After a wrong partner the same item is heard anew.
  [
    'level133',
    triedAgain('level133'),
    [...chosen('1_left_yuwen'), 'error', ...chosen('1_left_yuwen')],
  ],
  // A thumb that slips still taps, and so does a finger that has thought better of its line.
  ['level133', [slip('SpriteRight1'), slip('SpriteLeft1')], ['1_left_yuwen', 'clickWord']],
  ['level116', [trace(['SpriteLeft1', nowhere, 'SpriteLeft1'])], ['renming_1']],
  ['level988', [tap('SpriteLeft1', 3, 0.5)], ['1_left', 'clickWord', '1_left', 'clickWord']],
  ['level139', [drag('SpriteLeft1', nowhere)], ['tuoline', 'error']],
  // It is heard again as long as the finger moves over an item.
  [
    'levelLianXian_1',
    [trace(['SpriteLeft1', 'SpriteRight1', ['SpriteRight1', 30, 0]], 0.5)],
    ['clickWord', 'clickWord', 'clickWord', 'error'],
  ],
  ['level140', [drag('SpriteLeft1', nowhere)], ['tuoline', 'tuoline']],
  ['level150', [tap('SpriteLeft1', 2)], []],
])('%s: what a finger is heard doing', async (name, steps, clips) => {
  await openForTest(name);
  const player = new Player();
  await player.pass(0.2);
  const played = vi.spyOn(managers().soundMgr, 'playSound').mockClear();
  for (const step of steps) await step.run(player);
  expect(played.mock.calls.map(([path]) => path.split('/').at(-1))).toEqual(clips);
});

test.each([
  ['level115', 'left', ['item', 'clock', 'music']],
  ['level148', 'left', ['item']],
  ['level148', 'right', ['item', 'clock', 'music']],
  ['level156', 'left', ['item', 'clock', 'music']],
  ['level988', 'left', []],
])('%s: a pair that is linked from the %s silences %s', async (name, side, silenced) => {
  const playing = new Map<number, string>();
  const stopped: (string | undefined)[] = [];
  audio.speaker = {
    ...loud,
    play: (id, { file }, isMusic) =>
      playing.set(id, isMusic ? 'music' : file === 'countdown' ? 'clock' : 'item'),
    stop: (id) => stopped.push(playing.get(id)),
  };
  const level = (await openForTest(name)).getBelow(linkLevel) as linkLevel;
  managers().soundMgr.m_soundEnabled = true;
  const player = new Player();
  await player.pass(0.2);
  // What greets the player.
  playing.clear();
  managers().soundMgr.playMusic(menuMusic);
  await tap('SpriteLeft2').run(player);
  void managers().soundMgr.playSound('mainSound/daojishi');
  await player.pass(0.1);
  const ends = level.items.filter(({ tagNum }) => tagNum === 1);
  if (side === 'right') ends.reverse();
  level.judge(ends[0], ends[1]);
  expect(stopped.filter(Boolean)).toEqual(silenced);
  expect(level.isPlaySoundNode === null).toBe(silenced.length > 0);
});
