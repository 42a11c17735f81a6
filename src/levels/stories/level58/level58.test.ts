import { expect, test } from 'vitest';
import { tap, wait } from '../../../play/script';
import { audio } from '../../../stage/audio';
import { after } from '../after';
import { sounds } from './sounds';

test('a ghost is heard in the dark only, and stays behind when the level is left', async () => {
  const { level } = await after('level58', tap('guan'), wait(1.2));
  expect(audio.musicPlaying).toMatchObject(sounds.ghost1);
  await after('level58', tap('guan'), wait(1.2), tap('dark/kai'));
  expect(audio.musicPlaying).toBeNull();
  const again = await after('level58', tap('guan'), wait(1.2));
  expect(again.level).not.toBe(level);
  again.level.node.destroy();
  expect(audio.musicPlaying).toBeNull();
});
