/*
 * Taps the arrows as a player would, to check that they pan the picture and that at either end
 * only the one leading back stays. The 0.6 seconds after a tap outlast the 0.4-second slide.
 */
import { expect, test } from 'vitest';
import { Player } from '../../play/player';
import { stage } from '../../stage/stage';
import { openRoom } from './open-room';

test('a tap on an arrow shows what lies there', async () => {
  const level = await openRoom('lv00078');
  const player = new Player();
  await player.pass(0.6);
  const before = level.AMPNode?.x ?? 0;
  await player.up(await player.down('moreToSee/right'));
  await player.pass(0.6);
  expect(level.AMPNode?.x).toBeLessThan(before - 30);
});

test('at either end the arrow back stays and works', async () => {
  const level = await openRoom('lv00079');
  stage.resize(390, 844);
  const player = new Player();
  await player.pass(0.6);
  const seen = () => ['left', 'right'].filter((name) => level.child(`mask/moreToSee/${name}`).live);
  const goes = async (name: string) => {
    // Six taps at most: an arrow that stays fails the next check instead of looping forever.
    for (let i = 0; i < 6 && seen().includes(name); i++) {
      await player.up(await player.down(`moreToSee/${name}`));
      await player.pass(0.6);
    }
  };
  expect(seen()).toEqual(['left', 'right']);
  await goes('right');
  expect(seen()).toEqual(['left']);
  // Also while it does not beckon.
  await player.pass(6);
  await goes('left');
  expect(seen()).toEqual(['right']);
  // No tap on an arrow may count as a find.
  expect(level.currentOkNum).toBe(0);
});
