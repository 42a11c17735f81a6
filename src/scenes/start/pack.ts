import type { Pack } from '../../stage/bundles';

/** What every start shows first, the consent panel included. */
export const pack: Pack = {
  id: 'start',
  scenes: {
    'start/start': async () => (await import('./scene')).startScene,
    'start/loading': async () => (await import('../loading/scene')).loadingScene,
  },
};
