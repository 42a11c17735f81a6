/*
 * Maps the paths by which prefabs are asked for to functions that deliver them. Those of the
 * frame, the log and the shortcut page are imported on demand, while those from control are
 * imported together with this module and merely wrapped in a promise.
 */
import type { Pack } from '../stage/bundles';
import { getPower, infinityOffer, powerWidget, rewardView } from './control/scenes';

/**
 * Four entries share this import; the module is evaluated once, however many of them are asked
 * for.
 */
const frame = () => import('./frame/scenes');

export const pack: Pack = {
  id: 'frame',
  prefabs: {
    'xqModuleRes/preload/frame/xqMessageBox': async () => (await frame()).messageBox,
    'xqModuleRes/preload/frame/xqDialogBox': async () => (await frame()).dialogBox,
    'xqModuleRes/preload/frame/xqLoading': async () => (await frame()).loading,
    'xqModuleRes/preload/frame/xqNotice': async () => (await frame()).notice,
    'xqModuleRes/preload/frame/logScreen': async () =>
      (await import('./frame/logScreen')).logScreen,
    'xqModuleRes/preload/frame/addDestokPage': async () =>
      (await import('../Game/addDestok/scene')).addDestokPage,
    'xqModuleRes/preload/control/RewardView': async () => rewardView,
    'xqModuleRes/preload/control/addUserProp': async () => getPower,
    'xqModuleRes/preload/control/power': async () => powerWidget('AddpowerBtn'),
    'xqModuleRes/preload/infinitypower': async () => infinityOffer,
  },
  // Bundles that every start loads, also while nothing lies in them.
  sounds: { gameBundle: async () => ({}), GameFrameBundle: async () => ({}) },
};
