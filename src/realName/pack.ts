/*
 * Names the prefab of the realName box and imports its scene only when asked.
 */
import type { Pack } from '../stage/bundles';

export const pack: Pack = {
  id: 'realName',
  prefabs: { 'realName/realName': async () => (await import('./scene')).realNameBox },
};
