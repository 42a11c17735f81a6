/*
 * Names the two ad prefabs and imports their scenes only when one is asked for.
 */
import type { Pack } from '../../stage/bundles';

const scenes = () => import('./scenes');

export const pack: Pack = {
  id: 'oppo',
  prefabs: {
    'oppo/NativeViewPrefab': async () => (await scenes()).nativeView,
    'oppo/NativeIcon': async () => (await scenes()).nativeIcon,
  },
};
