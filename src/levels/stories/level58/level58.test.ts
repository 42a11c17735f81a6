import { expect, test } from 'vitest';
import { pinch, tap, wait } from '../../../play/script';
import { audio } from '../../../stage/audio';
import { after } from '../after';
import { widths } from './dragMen';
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

test('fingers that spread never push the door off the screen', async () => {
  const night = [tap('guan'), wait(1.6), tap('dark/kai'), wait(1.2)];
  const nights = [night, night, night, night].flat();
  const { level } = await after('level58', ...nights, pinch('Men', 1.8), pinch('Men', 3));
  expect(level.child('Men').width).toBeGreaterThan(widths.falling);
  expect(level.child('Men').width).toBeLessThanOrEqual(widths.open);
  expect(level.hadEnd).toBe(false);
});
