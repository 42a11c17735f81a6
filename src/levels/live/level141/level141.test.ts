/*
 * Plays level 141 with two fingers at once, to pin down which of them leads her. In one test a
 * second finger taps while the first holds a button; in the other a thumb rests somewhere while
 * another finger walks her.
 */
import { expect, test } from 'vitest';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { level141 } from './level141';

const player = new Player();
async function open(): Promise<level141> {
  const level = (await openForTest('level141')).get(level141) as level141;
  await player.pass(0.1);
  return level;
}

test.each(['left', 'right', 'play/mouth'])(
  'who holds a button walks on after another finger has tapped on %s',
  async (other) => {
    const level = await open();
    await player.press(await player.place('right'), 1);
    await player.pass(1);
    const place = await player.place(other);
    await player.press(place, 2);
    await player.pass(0.1);
    await player.up(place, 2);
    const { x } = level.play;
    await player.pass(0.5);
    // Half a second at 125 units a second gives about 62, so 50 leaves some room.
    expect(level.play.x).toBeGreaterThan(x + 50);
  },
);

test.each(['left', 'play/mouth'])(
  'a thumb that lies on %s lets her walk, and stand still under the roof',
  async (thumb) => {
    const level = await open();
    await player.press(await player.place(thumb), 1);
    await player.pass(0.6);
    const right = await player.place('right');
    await player.press(right, 2);
    // 2.6 seconds at 125 make 325, which brings her from about -320 to the roof at 10; the later
    // wait outlasts the spikes.
    await player.pass(2.6);
    await player.up(right, 2);
    await player.pass(3);
    expect([Math.abs(level.play.x - level.titleNode.x) < 30, level.hadEnd]).toEqual([true, false]);
  },
);
