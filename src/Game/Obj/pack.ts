import type { Pack } from '../../stage/bundles';

/** Small things that levels share. */
export const pack: Pack = {
  id: 'shared-objects',
  prefabs: { 'GameFrameBundle/Obj/quan': async () => (await import('./quan')).quan },
};
