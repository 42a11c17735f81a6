/*
 * Declares the level menu's bundle: a prefab imported only when it is asked for, and the
 * characters its captions need.
 */
import { levels } from '../../../levels/known';
import type { Pack } from '../../../stage/bundles';

export const pack: Pack = {
  id: 'level-menu',
  prefabs: { 'GameFrameBundle/Page/LevelMenu': async () => (await import('./scene')).levelMenu },
  // Titles under differs count too, since a caption may come from there.
  letters: async () =>
    Object.values(levels)
      .map(({ record, differs }) =>
        [record, ...Object.values(differs ?? {})].map(({ levelTitle }) => levelTitle).join(''),
      )
      .join(''),
};
