/*
 * Maps the names of pages and scenes to functions that import them when called, so listing them
 * here loads none of them.
 */
import type { Pack } from '../../stage/bundles';

const result = () => import('./result/scenes');
/**
 * Four scene names share this one scene; what differs between those modes has to come from
 * elsewhere.
 */
const scene = async () => (await import('../../scenes/normalMode/scene')).normalMode;

/** What every level needs around it. */
export const pack: Pack = {
  id: 'pages',
  prefabs: {
    'GameFrameBundle/Page/InGamePage': async () => (await import('./inGame/scene')).inGamePage,
    'GameFrameBundle/Page/TipsShowPage': async () => (await import('./tips/scene')).tipsPage,
    'GameFrameBundle/Page/PausePage': async () => (await import('./pause/scene')).pausePage,
    'GameFrameBundle/Page/WinPage': async () => (await result()).winPage,
    'GameFrameBundle/Page/LosePage': async () => (await result()).losePage,
  },
  scenes: {
    'normalMode/normalMode': scene,
    'redBlock/redBlock': scene,
    'oneCharMode/oneCharMode': scene,
    'fightMode/fightMode': scene,
  },
};
