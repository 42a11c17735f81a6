/*
 * Names the menu's scene and imports its code only when asked.
 */
import type { Pack } from '../../stage/bundles';

export const pack: Pack = {
  id: 'hall',
  scenes: { 'hall/hall': async () => (await import('./scene')).hall },
};
