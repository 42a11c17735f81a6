import type { Pack } from '../../../stage/bundles';

/** What few players open. */
export const pack: Pack = {
  id: 'menus',
  prefabs: {
    'GameFrameBundle/Page/BuchangPage': async () => (await import('./scenes')).buchangPage,
    'GameFrameBundle/Page/ModeMenu': async () => (await import('../modeMenu/scene')).modeMenu,
    'xqModuleRes/preload/attention': async () =>
      (await import('../../addDestok/attention')).attentionBox,
    'xqModuleRes/preload/gameSetting': async () =>
      (await import('../../gameSetting/scene')).settingBox,
  },
};
