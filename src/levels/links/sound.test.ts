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
  await new Player().pass(0.1);
  const shown = captions(level);
  expect(shown).toEqual(shown.map(() => !isOn));
  const [everyPair] = await playsOf(name);
  await run(everyPair);
});

test.each([
  [true, true],
  [false, false],
])('a second clip in a row, sound %s: told where the words are: %s', async (isOn, isTold) => {
  audio.speaker = loud;
  const level = await openForTest('level198');
  managers().soundMgr.m_soundEnabled = isOn;
  const player = new Player();
  await player.pass(0.1);
  for (const name of ['SpriteLeft1', 'SpriteLeft2']) await tap(name).run(player);
  const words = level.child('bubble/words').get(Label)?.text ?? '';
  expect(words.includes('关掉声音')).toBe(isTold);
});

test('where the words are is told once a player', async () => {
  audio.speaker = loud;
  const hears = async (level: Node) => {
    managers().soundMgr.m_soundEnabled = true;
    const player = new Player();
    await player.pass(0.1);
    for (const item of ['SpriteLeft1', 'SpriteLeft2']) await tap(item).run(player);
    return level.child('bubble/words').get(Label)?.text.includes('关掉声音');
  };
  expect(await hears(await openForTest('level198'))).toBe(true);
  await drawingsOf('level140');
  expect(await hears(await openLevel('level140'))).toBe(false);
});
