import type { Pack } from '../../stage/bundles';

/** Two long texts that few players open. */
export const pack: Pack = {
  id: 'policy',
  prefabs: {
    'policy/privacy': async () => (await import('./scene')).privacyPage(),
    'policy/service': async () => (await import('./scene')).servicePage(),
  },
};
