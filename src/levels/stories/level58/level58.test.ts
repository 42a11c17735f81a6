/*
 * Plays level58 with scripted fingers and checks what the plays can't show by winning or losing
 * alone: the ghost's music and the width of the door. The door tests first go through four nights,
 * because the door can't be moved before darkShowTime is 4.
 */
import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { pinch, tap, wait } from '../../../play/script';
import { audio } from '../../../stage/audio';
import { stage } from '../../../stage/stage';
import { after } from '../after';
import { widths } from './dragMen';
import { sounds } from './sounds';

test('a ghost is heard in the dark only, and stays behind when the level is left', async () => {
  // The wait must be longer than 0.6 seconds, or clickKai would take the next tap for a double
  // tap.
  const { level } = await after('level58', tap('guan'), wait(1.2));
  expect(audio.musicPlaying).toMatchObject(sounds.ghost1);
  await after('level58', tap('guan'), wait(1.2), tap('dark/kai'));
  expect(audio.musicPlaying).toBeNull();
  const again = await after('level58', tap('guan'), wait(1.2));
  // Makes sure that the node destroyed below belongs to a fresh level and not to the first one.
  expect(again.level).not.toBe(level);
  again.level.node.destroy();
  expect(audio.musicPlaying).toBeNull();
});

/**
 * Both waits outlast the second for which a used switch stays off, so each night counts.
 */
const night = [tap('guan'), wait(1.6), tap('dark/kai'), wait(1.2)];
const nights = [night, night, night, night].flat();

test('a finger on a leaf that trembles leaves the door open, wherever others touch meanwhile', async () => {
  const { level } = await after('level58', ...nights);
  const player = new Player();
  const leaf = await player.place(['Men', 250, 0]);
  await player.press(leaf, 1);
  stage.touch.move(1, { x: leaf.x - 4, y: leaf.y });
  await player.pass(1);
  // The second finger goes halfway to the middle, from -200 to -100 for instance, while the first
  // only trembles by 4.
  for (const x of [0, -200, 60]) {
    const wall = await player.place({ x, y: 420 });
    await player.press(wall, 2);
    stage.touch.move(1, leaf);
    stage.touch.move(2, { x: wall.x - x / 2, y: wall.y });
    await player.pass(0.1);
    stage.touch.move(1, { x: leaf.x - 4, y: leaf.y });
    await player.pass(0.1);
    await player.up(wall, 2);
  }
  expect([level.hadEnd, level.child('Men').width > widths.open - 20]).toEqual([false, true]);
  await player.move(0.3, [leaf, { x: leaf.x - 180, y: leaf.y }]);
  expect(level.hadEnd).toBe(true);
});

test('fingers that spread never push the door off the screen', async () => {
  const { level } = await after('level58', ...nights, pinch('Men', 1.8), pinch('Men', 3));
  expect(level.child('Men').width).toBeGreaterThan(widths.falling);
  expect(level.child('Men').width).toBeLessThanOrEqual(widths.open);
  expect(level.hadEnd).toBe(false);
});
