/*
 * Offers the shared clips as a pack, imported only when asked for.
 */
import type { Pack } from '../stage/bundles';

export const pack: Pack = {
  id: 'mainSound',
  sounds: { mainSound: async () => (await import('./sounds')).sounds },
};
