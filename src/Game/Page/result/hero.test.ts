// Who stands on the win page: as in the level, and clear of what is there already.
import { expect, test } from 'vitest';
import { comSpSkeleton } from '../../../engines/components/comSpSkeleton';
import { openForTest } from '../../../play/open-for-test';
import { heroOfLevel } from './hero';

/** What is drawn of it at a moment of its clip, in units of the page. */
function drawnAt(hero: NonNullable<ReturnType<typeof heroOfLevel>>, moment: number) {
  const player = hero.get(comSpSkeleton);
  const clip = player?.figure?.clips[player.animation];
  if (clip) player?.dress()?.pose(clip, moment);
  Object.assign(hero, { width: 0, height: 0 });
  return hero.worldBox;
}

test.each([
  ['level51', 'Jiang', 'YuGan_Qi'],
  ['level10', 'Gou', 'Gou_Chi'],
])('in %s, %s fits between the party poppers, also while it does %s', async (level, who, clip) => {
  const scene = await openForTest(level);
  const player = scene.allBelow(comSpSkeleton).find(({ node }) => node.name === who);
  if (player) player.animation = clip;
  const hero = heroOfLevel(who);
  if (!hero) throw new Error('nobody is there');
  for (const moment of [0, 0.3, 0.5, 0.9]) {
    const { x, y, width, height } = drawnAt(hero, moment);
    expect(x).toBeGreaterThan(-120);
    expect(x + width).toBeLessThan(120);
    expect(y + height).toBeLessThan(95);
  }
});

test('whoever has dressed up stays so', async () => {
  const scene = await openForTest('level131');
  const luo = scene.allBelow(comSpSkeleton).find(({ node }) => node.name === 'luo');
  if (!luo) throw new Error('nobody is there');
  luo.node.active = true;
  luo.skin = 'liuBei';
  expect(heroOfLevel('luo')?.get(comSpSkeleton)?.skin).toBe('liuBei');
});
